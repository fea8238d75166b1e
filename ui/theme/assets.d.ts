// A number on phones, an address in browsers.
declare module "*.ttf" {
  const font: string;
  export default font;
}

declare module "*.png" {
  import type { ImageSourcePropType } from "react-native";

  const image: ImageSourcePropType;
  export default image;
}
