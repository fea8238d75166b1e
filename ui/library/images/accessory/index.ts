export { AccessoryCategory } from "./accessoryCategory";
export { FallBackImage } from "./FallBackImage";
