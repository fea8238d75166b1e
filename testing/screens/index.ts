export type { Situation } from "../world";
export { comeBackAfter } from "./comeBackAfter";
export { holdNavigation } from "./holdNavigation";
export { holdRequests } from "./holdRequests";
export { hurry, hurryUntil, takeOverTimers } from "./hurry";
export { loseConnection } from "./loseConnection";
export { renderBuilderCard, renderCard } from "./renderCard";
export { type Bench, closeApp, renderInApp, renderScreen, type Scenes, untilQuiet } from "./renderScreen";
export { austin, standAt } from "./standAt";
