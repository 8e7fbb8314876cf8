import { type Line, withNumber } from '../content/line.ts';

const find = (id: string): HTMLElement => document.getElementById(id) as HTMLElement;

/** Plain words of the page itself, for moments in which the game cannot speak. */
export class Notices {
  private readonly notice = find('notice');
  private readonly loading = find('loading');

  constructor(private readonly read: (line: Line) => string) {}

  /** Fills the page with words. With a way out, the next press takes it. */
  say(words: string, next?: () => void): void {
    find('notice-words').textContent = words;
    this.notice.hidden = false;
    if (!next) return;
    const press = new AbortController();
    const goOn = () => {
      press.abort();
      this.notice.hidden = true;
      next();
    };
    for (const kind of ['pointerdown', 'keydown']) {
      window.addEventListener(kind, goOn, { signal: press.signal });
    }
  }

  /** Tells how much has arrived. The page shows it only to those who have to wait. */
  showLoading(line: Line, share: number): void {
    this.loading.hidden = false;
    const percentage = Math.round(share * 100);
    this.loading.textContent = withNumber(this.read(line), percentage);
    this.loading.style.setProperty('--arrived', `${percentage}%`);
  }

  hideLoading(): void {
    this.loading.hidden = true;
  }

  /** Asks to turn a phone that is held upright; a press on the request turns the picture. The game waits meanwhile. */
  watchOrientation(line: Line, hold: (isUpright: boolean) => void, turnPicture: () => void): void {
    const upright = matchMedia('(orientation: portrait) and (pointer: coarse)');
    const turn = find('turn');
    const follow = () => {
      find('turn-words').textContent = this.read(line);
      turn.hidden = !upright.matches;
      hold(upright.matches);
    };
    upright.addEventListener('change', follow);
    turn.addEventListener('click', turnPicture);
    follow();
  }
}
