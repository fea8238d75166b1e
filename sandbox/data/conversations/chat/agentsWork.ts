export { default } from "./agent";
