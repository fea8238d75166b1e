export { uuid } from "./uuid";
