export { selectCards, upsertCard, useRibbonMirror } from "./cardPositions";
