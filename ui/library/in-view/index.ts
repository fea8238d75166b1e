export { InView } from "./InView";
