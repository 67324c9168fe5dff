/** The bundle that a picture travels in. */
export type Bundle = 'resources' | 'home' | 'game' | 'maps' | 'animations';

/** One picture of the game, drawn as SVG. The art build rasters it, trims it and packs it into its bundle's atlas. */
export interface Picture {
  bundle: Bundle;
  /** The path by which the game asks for it, such as "texture/foodIcon/food_1001". */
  path: string;
  /** Size in design points. */
  width: number;
  height: number;
  /** The inside of the svg element; its view box is 0 0 width height, y down. */
  svg: string;
  /** Left, top, right and bottom borders that keep their size when the picture is stretched. */
  slice?: [number, number, number, number];
  /** Pictures of one group lie on one atlas page: all parts of a figure must. */
  group?: string;
}
