// The smallest thing that is painted: a drawing that knows its size. Pictures lay one or many of them.
export interface Drawing {
  width: number;
  height: number;
  content: string;
  /** Pixels for each unit. Soft things need few; the game stretches them. */
  detail?: number;
}
