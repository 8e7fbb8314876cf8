import { Chapter1Scene } from '../chapters/chapter1/chapter1.ts';
import { TutorialScene } from '../chapters/tutorial/tutorial.ts';
import { Unbuilt } from './unbuilt.ts';

/** Every scene of the game, by the name under which others lead to it. */
export const SCENES = {
  MENU: Unbuilt,
  TUTORIAL: TutorialScene,
  CHAPTER1: Chapter1Scene,
  CHAPTER2: Unbuilt,
  CHAPTER3: Unbuilt,
  CHAPTER4: Unbuilt,
  CHAPTER5: Unbuilt,
  CHAPTER6: Unbuilt,
};
