import '@fontsource/barlow-condensed/latin-500.css';
import '@fontsource/barlow-condensed/latin-600.css';
import '@fontsource/barlow-condensed/latin-700.css';
import { CanvasTextMetrics, type Text, TextStyle } from 'pixi.js';
import { wrapText } from '../engine/letters.ts';
import type { Words } from '../engine/thing.ts';

const FAMILY = 'Barlow Condensed';
/** Height of a capital letter, as a share of the letter size. */
const CAPITAL = 0.7;
const EDGE = '#14202c';
const CREAM = '#fff4d8';

/** Letters that do not arrive are replaced by the browser's own. */
export const loadLetters = (): Promise<unknown> =>
  Promise.allSettled([500, 600, 700].map((weight) => document.fonts.load(`${weight} 28px "${FAMILY}"`)));

const styles = new Map<string, TextStyle>();

function styleOf({ size, weight = 500, colour = CREAM, align = 'left', leading }: Words): TextStyle {
  const key = [size, weight, colour, align, leading].join();
  const known = styles.get(key);
  if (known) return known;
  const style = new TextStyle({
    fontFamily: FAMILY,
    fontSize: size,
    fontWeight: `${weight}`,
    fill: colour,
    align,
    lineHeight: leading ?? size * 1.15,
    stroke: { color: EDGE, width: Math.max(3, size * 0.14), join: 'round' },
    padding: 4,
  });
  styles.set(key, style);
  return style;
}

/** Where the first capital letters begin, below the top of the drawn text. */
function capitalTop(text: string, style: TextStyle, size: number): number {
  const { fontProperties, lineHeight } = CanvasTextMetrics.measureText(text, style);
  const edge = (style.stroke as { width: number }).width / 2;
  const shift = Math.max(0, (lineHeight - fontProperties.fontSize) / 2);
  return edge + shift + fontProperties.ascent - size * CAPITAL;
}

/** Lays words so that their capital letters begin at y. Lines break as the rules have counted them. */
export function layWords(text: Text, words: Words, resolution: number): void {
  const { x = 0, y = 0, size, weight = 500, wrap, align = 'left' } = words;
  const style = styleOf(words);
  const lines = wrap ? wrapText(words.text, wrap, size, weight) : [words.text];
  text.text = lines.join('\n');
  text.style = style;
  text.resolution = resolution;
  const edge = (style.stroke as { width: number }).width / 2;
  text.anchor.set({ left: 0, center: 0.5, right: 1 }[align], 0);
  text.position.set(x - (align === 'left' ? edge : 0), y - capitalTop(text.text, style, size));
}
