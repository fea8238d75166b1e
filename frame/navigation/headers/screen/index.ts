export { toStackOptions } from "./stackOptions";
