// One door for the whole company: a room tints it and adds a pictogram.
import { type Picture, type Piece, still } from '../core/picture.ts';
import { THING_SPRITES } from './corridor-things.ts';

const { door, reader, readerOpen, plateMan, plateWoman, plateCup, plateBroom, plateTub, plateWay } =
  THING_SPRITES;

export const DOOR_SPRITES = {
  door,
  reader,
  readerOpen,
  plateMan,
  plateWoman,
  plateCup,
  plateBroom,
  plateTub,
  plateWay,
};

type Plate = Extract<keyof typeof DOOR_SPRITES, `plate${string}`>;

export const doorWith = (plate: Plate, tint: string): Piece[] => [
  { sprite: 'door', x: 0, y: 0, tint },
  { sprite: plate, x: 42, y: 54 },
];

export const drawDoorWith = (plate: Plate, tint: string): Picture => still(150, 380, doorWith(plate, tint));

/** The same door from the inside of a room: its handle is on the other side, and a sign shows the way out. */
export const doorToCorridor = (tint: string): Picture =>
  still(150, 380, [
    { sprite: 'door', x: 0, y: 0, mirror: true, tint },
    { sprite: 'plateWay', x: 42, y: 54 },
  ]);
