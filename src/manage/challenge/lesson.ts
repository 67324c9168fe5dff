/** The steps of the first challenge's lesson. */
export enum Step {
  welcome = 1001,
  combo = 1002,
  tool = 1003,
  shown = 1004,
  three = 1005,
  rating = 1006,
  drag = 1007,
  end = 1008,
}
