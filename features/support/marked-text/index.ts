export { MarkedText } from "./MarkedText";
export { markedRuns } from "./markedRuns";
