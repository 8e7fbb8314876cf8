/*
 * Plays the training from its first page to the end with nothing but touches on a phone's screen.
 * One page lives through the whole file, and the list of thumbs remembers what is pressed between
 * the calls. The touches go in through the browser's own protocol, then play() moves the game on
 * by a number of steps and reads the state back. Nothing happens between two calls of play(), so a
 * touch has to be followed by one to have an effect.
 */
import type { CDPSession, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Tutorial } from '../../src/chapters/tutorial/memory.ts';
import type { Runner } from '../../src/platform/run.ts';
import { type GamePage, openGame } from '../../tools/browser.ts';

const PHONE = { width: 800, height: 360 };
/** The view of 1280 x 720 lies in the middle of the phone's screen. */
const SCALE = PHONE.height / 720;
/**
 * Here the scale is 360 / 720 = 0.5 and the margin (800 - 640) / 2 = 80, so ACT at (1180, 660) is
 * touched at (670, 330).
 */
const LEFT = (PHONE.width - 1280 * SCALE) / 2;

const ARROW_LEFT = [100, 660];
const ARROW_RIGHT = [300, 660];
const RUN = [830, 660];
const JUMP = [1005, 660];
const ACT = [1180, 660];
const NEXT_PAGE = [640, 535];
const FIRST_ITEM = [60, 50];

let game: GamePage;
let page: Page;
let touch: CDPSession;
let thumbs: number[][] = [];

beforeAll(async () => {
  game = await openGame('?scene=TUTORIAL&hold', { ...PHONE, isPhone: true });
  page = game.page;
  touch = await page.context().newCDPSession(page);
  await page.waitForFunction('window.runner');
}, 60_000);

afterAll(() => game?.close());

/** Lays the thumbs on these places of the view, and lifts them from all others. */
async function lay(...places: number[][]): Promise<void> {
  const touchPoints = places.map(([x, y], id) => ({ x: LEFT + x * SCALE, y: y * SCALE, id }));
  // All thumbs are lifted before the new ones are laid down, so a place that stays pressed is let
  // go and touched anew.
  if (thumbs.length) await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  if (places.length) await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  thumbs = places;
}

/** Lets the game run on, without waiting for the clock, and tells where things stand. */
const play = (seconds: number) =>
  page.evaluate((steps) => {
    const { runner } = window as unknown as { runner: Runner };
    runner.advance(steps);
    const town = runner.game.scene as unknown as Tutorial;
    return {
      mission: town.NUMMISSIONE,
      isDone: town.things.MISSIONEBASE.first?.animation === 1,
      x: town.avatar.middle[0],
      isComplete: town.isComplete,
    };
  }, seconds * 60);

async function tap(place: number[]): Promise<void> {
  await lay(place);
  // 0.05 seconds are 3 steps: enough for the game to see the thumb down, and after it is lifted to
  // see it up, so that the next tap counts as a new one.
  await play(0.05);
  await lay();
  await play(0.05);
}

/** Holds the thumbs there until Tolvan has come to an x of the street. */
async function go(to: number, ...places: number[][]): Promise<void> {
  // Zero seconds only read the position. It decides which way he has to pass the goal.
  const start = (await play(0)).x;
  await lay(...places);
  // At most 200 times 0.1 seconds, or 20 seconds of the game. If he gets stuck before that, the
  // loop just ends, and an expectation further down fails.
  for (let tries = 0; tries < 200; tries++) {
    const { x } = await play(0.1);
    if (start < to ? x >= to : x <= to) break;
  }
  await lay();
  // He gets 0.4 seconds to come to rest before the next touch.
  await play(0.4);
}

test('the training can be finished on a phone by touches alone', async () => {
  await play(2);
  for (let turned = 0; turned < 7; turned++) await tap(NEXT_PAGE);
  await go(1760, ARROW_RIGHT);
  await play(2.5);
  await go(250, ARROW_LEFT, RUN);
  await play(2.5);
  await go(1060, ARROW_RIGHT);
  await tap(JUMP);
  expect((await play(4)).mission).toBe(4);
  await go(770, ARROW_LEFT);
  await tap(ACT);
  await play(1.5);
  await go(1390, ARROW_RIGHT);
  await tap(ACT);
  await play(3);
  await go(1760, ARROW_RIGHT);
  await tap(FIRST_ITEM);
  await tap(ACT);
  expect((await play(3)).mission).toBe(6);
  await go(250, ARROW_LEFT);
  await tap(FIRST_ITEM);
  await tap(JUMP);
  // The action comes 0.3 seconds after the jump, without waiting for him to land.
  await play(0.3);
  await tap(ACT);
  expect((await play(1)).isComplete).toBe(true);
  expect(game.complaints).toEqual([]);
});
