/**
 * Tells TypeScript what importing a font or picture yields.
 */
declare module "*.ttf" {
  const font: string;
  export default font;
}

declare module "*.woff2" {
  const address: string;
  export default address;
}

/**
 * The import stays inside the block: at the top level it would turn these ambient declarations
 * into augmentations.
 */
declare module "*.png" {
  import type { ImageSourcePropType } from "react-native";

  const image: ImageSourcePropType;
  export default image;
}
