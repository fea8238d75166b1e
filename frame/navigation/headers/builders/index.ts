export { screenOptionsBuilder } from "./screenOptionsBuilder";
