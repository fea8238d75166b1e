export { QuarvelMark } from "./QuarvelMark";
