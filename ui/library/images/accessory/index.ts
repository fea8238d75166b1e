export { AccessoryCategory } from "./accessoryCategory";
export { FallBackImage, type FallBackImageProps } from "./FallBackImage";
