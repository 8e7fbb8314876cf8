import widths from './letters.json' with { type: 'json' };

export type Weight = 500 | 600 | 700;

/** Width of a line in px. The table holds thousandths of the letter size. */
export function widthOf(text: string, size: number, weight: Weight = 500): number {
  const table: Record<string, number> = widths[weight];
  let sum = 0;
  for (const letter of text) sum += table[letter] ?? table.n;
  return (sum * size) / 1000;
}

/** Breaks a text into lines that fit, at spaces. Line breaks in the text stay. */
export function wrapText(text: string, width: number, size: number, weight: Weight = 500): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines: string[] = [];
    let line = '';
    for (const word of paragraph.split(' ')) {
      const longer = line ? `${line} ${word}` : word;
      if (line && widthOf(longer, size, weight) > width) {
        lines.push(line);
        line = word;
      } else line = longer;
    }
    return [...lines, line];
  });
}
