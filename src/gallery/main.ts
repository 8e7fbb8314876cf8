// For developers: every picture with its animations running, and every sound at a touch. It does not ship.
import pictures from '../content/pictures.json' with { type: 'json' };
import sounds from '../content/sounds.json' with { type: 'json' };
import type { PictureFacts } from '../engine/thing.ts';
import type { LaidSprite, SheetTable } from '../platform/sheet-format.ts';

const LARGEST = 420;
const MARGIN = 30;

const shelf = document.getElementById('pictures') as HTMLElement;
let running = 0;

async function loadImage(file: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = `/pictures/${file}`;
  await image.decode();
  return image;
}

function drawFrame(
  pen: CanvasRenderingContext2D,
  sheets: HTMLImageElement[],
  frame: readonly LaidSprite[],
): void {
  for (const { sheet, cut, x, y, width, height, opacity = 1 } of frame) {
    pen.globalAlpha = opacity;
    pen.drawImage(sheets[sheet], ...cut, x, y, width, height);
  }
}

async function showArea(name: string): Promise<void> {
  const turn = ++running;
  shelf.replaceChildren();
  const table: SheetTable = await (await fetch(`/pictures/${name}.json`)).json();
  const sheets = await Promise.all(table.sheets.map(({ file }) => loadImage(file)));
  const facts = (pictures as unknown as Record<string, Record<string, PictureFacts>>)[name];
  const players = Object.entries(table.pictures).flatMap(
    ([
      picture,
      {
        size: [width, height],
        animations,
      },
    ]) =>
      Object.entries(animations).map(([number, frames]) => {
        const scale = Math.min(1, LARGEST / width, LARGEST / height);
        const canvas = document.createElement('canvas');
        canvas.width = (width + 2 * MARGIN) * scale;
        canvas.height = (height + 2 * MARGIN) * scale;
        const figure = document.createElement('figure');
        const caption = document.createElement('figcaption');
        caption.textContent = `${picture} ${number}`;
        figure.append(canvas, caption);
        shelf.append(figure);
        const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
        const seconds = facts[picture].animations[number].seconds || 1;
        return (now: number) => {
          pen.setTransform(1, 0, 0, 1, 0, 0);
          pen.globalAlpha = 1;
          pen.clearRect(0, 0, canvas.width, canvas.height);
          pen.setTransform(scale, 0, 0, scale, MARGIN * scale, MARGIN * scale);
          const frame = frames[Math.floor((now / 1000 / seconds) * frames.length) % frames.length];
          drawFrame(pen, sheets, frame ?? []);
        };
      }),
  );
  const play = (now: number) => {
    if (turn !== running) return;
    for (const player of players) player(now);
    requestAnimationFrame(play);
  };
  requestAnimationFrame(play);
}

function button(text: string, press: () => void): HTMLButtonElement {
  const made = document.createElement('button');
  made.textContent = text;
  made.addEventListener('click', press);
  return made;
}

document
  .querySelector('nav')
  ?.append(...Object.keys(pictures).map((name) => button(name, () => showArea(name))));

const player = new Audio();
const play = (file: string) => {
  player.src = `/sounds/${encodeURIComponent(file)}`;
  void player.play();
};
document.getElementById('sounds')?.append(
  button('silence', () => player.pause()),
  ...Object.keys(sounds).map((file) => button(file, () => play(file))),
);
