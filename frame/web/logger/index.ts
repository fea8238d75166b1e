export { webLogger } from "./webLogger";
