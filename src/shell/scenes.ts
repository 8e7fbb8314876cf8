import { Chapter1Scene } from '../chapters/chapter1/chapter1.ts';
import { Chapter2Scene } from '../chapters/chapter2/chapter2.ts';
import { Chapter3Scene } from '../chapters/chapter3/chapter3.ts';
import { Chapter4Scene } from '../chapters/chapter4/chapter4.ts';
import { Chapter5Scene } from '../chapters/chapter5/chapter5.ts';
import { Chapter6Scene } from '../chapters/chapter6/chapter6.ts';
import { Chapter7 } from '../chapters/chapter7/chapter7.ts';
import { Street } from '../chapters/street/street.ts';
import { TutorialScene } from '../chapters/tutorial/tutorial.ts';
import { Credits } from './credits.ts';
import { Loading } from './loading.ts';
import { Menu } from './menu.ts';
import { Ending, Introduction } from './story-screen.ts';
import { Title } from './title.ts';

/** Every scene of the game, by the name under which others lead to it. */
export const SCENES = {
  CARICAMENTO: Loading,
  Titolo: Title,
  MENU: Menu,
  INTRO: Introduction,
  TUTORIAL: TutorialScene,
  CHAPTER1: Chapter1Scene,
  CHAPTER2: Chapter2Scene,
  CHAPTER3: Chapter3Scene,
  CHAPTER4: Chapter4Scene,
  CHAPTER5: Chapter5Scene,
  CHAPTER6: Chapter6Scene,
  CHAPTER7: Chapter7,
  FINALE: Ending,
  CREDITI: Credits,
  STREET: Street,
};
