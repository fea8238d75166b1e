export { BgAnimation } from "./BgAnimation";
