export { getClipboard, setClipboard } from "./clipboard";
