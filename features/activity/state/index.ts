export { type CardPosition, selectCards, upsertCard, useRibbonMirror } from "./cardPositions";
