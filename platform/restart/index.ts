export { restartApp } from "./restart";
