export { AppCover } from "./AppCover";
export { inSightDuring } from "./systemQuestion";
