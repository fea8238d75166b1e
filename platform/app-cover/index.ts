export { AppCover } from "./AppCover";
