export { setClipboard } from "./clipboard";
