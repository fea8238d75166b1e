export { startAs } from "./startAs";
