// npm run look -- out.png AREA [NAME ...]                   every frame of these pictures, or of all in the area
// npm run look -- out.png AREA --room NAME@x,y NAME:3@x,y   things at their places in a view of 1280 x 720;
//                                                           :3 is the animation, --left 640 moves the view
// AREA may be several, joined by commas: chapter1,tolvan
import { box, words } from '../core/drawing.ts';
import { type Area, type Frame, marginOf, type Picture } from '../core/picture.ts';
import { blank, blit, draw, type Sprite, save } from './pixels.ts';

const [out, areaNames = '', ...rest] = process.argv.slice(2);
const areas: Area[] = [];
// The areas load one after another, so the list keeps the order in which they were named. The
// merge of the pictures below depends on that order.
for (const name of areaNames.split(',')) areas.push((await import(`../areas/${name}.ts`)).default);

/**
 * Later sources overwrite earlier ones in Object.assign, so the list is reversed: when two areas
 * have a picture of the same name, the area named first wins.
 */
const pictures = Object.assign({}, ...areas.map((area) => area.pictures).reverse()) as Record<
  string,
  Picture
>;
const sprites = Object.assign({}, ...areas.map((area) => area.sprites ?? {}));

function pictureOf(name: string): Picture {
  if (!pictures[name]) throw new Error(`There is no "${name}" in ${areaNames}.`);
  return pictures[name];
}

const VIEW = { width: 1280, height: 720 };

/** Draws a frame as the game would lay it. What lies behind a window is cut out and follows the camera. */
function lay(target: Sprite, picture: Picture, frame: Frame, x: number, y: number, scale = 1): void {
  const margin = marginOf(picture);
  // A frame is one drawing or a list of pieces, laid in order, so later pieces cover earlier ones.
  // An empty string draws nothing.
  for (const piece of typeof frame === 'string' ? [frame] : frame) {
    if (typeof piece !== 'string') {
      const drawing = sprites[piece.sprite];
      const { width = drawing.width, height = drawing.height, behind } = piece;
      // At rate 1 the piece moves with its window, at rate 0 it stands still in the view. With x
      // 0, a window at 100 that is 200 wide and rate 0.25, the lag is (640 - 100 - 100) * 0.75 =
      // 330.
      const lag = behind ? (VIEW.width / 2 - x - behind.x - behind.width / 2) * (1 - behind.rate) : 0;
      const place = { x: x + (piece.x + lag) * scale, y: y + piece.y * scale };
      const size = { width: width * scale, height: height * scale };
      const clip = behind && {
        x: x + behind.x * scale,
        y: y + behind.y * scale,
        width: behind.width * scale,
        height: behind.height * scale,
      };
      const sprite = draw(drawing.width, drawing.height, drawing.content, drawing.detail ?? 1);
      // The order of the spreads matters: the scaled place and size must replace those of the
      // piece, while its other options pass through.
      blit(target, sprite, { ...piece, ...place, ...size, clip });
    } else if (piece) {
      const [width, height] = picture.size.map((side) => side + 2 * margin);
      const content = `<g transform="translate(${margin} ${margin})">${piece}</g>`;
      // The canvas is larger by the margin on each side, so the picture goes back by as much and
      // its own corner lands on x, y.
      blit(target, draw(width, height, content, scale), { x: x - margin * scale, y: y - margin * scale });
    }
  }
}

const label = (target: Sprite, text: string, x: number, y: number) =>
  blit(target, draw(400, 18, words(0, 13, text, { size: 13, anchor: 'start', colour: '#203040' })), { x, y });

function contactSheet(names: string[]): Sprite {
  const cells = names.flatMap((name) => {
    const picture = pictureOf(name);
    // Large pictures shrink to fit 1500 x 700, small ones are never enlarged: one of 3000 x 700
    // gets 0.5.
    const scale = Math.min(1, 1500 / picture.size[0], 700 / picture.size[1]);
    const [width, height] = picture.size.map((side) => (side + 2 * Math.min(marginOf(picture), 40)) * scale);
    return Object.entries(picture.animations).flatMap(([number, { frames }]) =>
      frames.map((frame, i) => ({ text: `${name} ${number}.${i}`, picture, frame, scale, width, height })),
    );
  });
  let [x, y, row] = [10, 10, 0];
  const placed = cells.map((cell) => {
    const width = Math.max(cell.width, cell.text.length * 7.5) + 12;
    // A full row starts a new one below its tallest cell. The check on x keeps a cell wider than
    // the sheet from leaving an empty row before it.
    if (x + width > 1600 && x > 10) [x, y, row] = [10, y + row, 0];
    const place = { ...cell, x, y };
    x += width;
    row = Math.max(row, cell.height + 30);
    return place;
  });
  // The sheet can be made only now, since its height follows from the last row.
  const target = draw(1600, Math.ceil(y + row + 10), box(0, 0, 1600, y + row + 10, '#b9c6c4'));
  for (const { text, picture, frame, scale, x, y } of placed) {
    const inset = Math.min(marginOf(picture), 40) * scale;
    label(target, text, x, y);
    lay(target, picture, frame, x + inset, y + 20 + inset, scale);
  }
  return target;
}

function room(words: string[]): Sprite {
  const target = blank(VIEW.width, VIEW.height);
  const left = words.includes('--left') ? Number(words[words.indexOf('--left') + 1]) : 0;
  for (const word of words) {
    // "lamp:3.1@200,-40" is frame 1 of animation 3 at 200, -40; both numbers are 0 when left out.
    // Words of another form, such as --left and its value, are skipped without a message.
    const match = /^(\w+)(?::(\d+))?(?:\.(\d+))?@(-?[\d.]+),(-?[\d.]+)$/.exec(word);
    if (!match) continue;
    const [, name, animation = '0', frame = '0', x, y] = match;
    const picture = pictureOf(name);
    lay(
      target,
      picture,
      picture.animations[Number(animation)].frames[Number(frame)],
      Number(x) - left,
      Number(y),
    );
  }
  return target;
}

const isRoom = rest[0] === '--room';
await save(out, isRoom ? room(rest.slice(1)) : contactSheet(rest.length ? rest : Object.keys(pictures)));
