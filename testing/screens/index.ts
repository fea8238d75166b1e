export type { Situation } from "../world";
export { renderBuilderCard, renderCard } from "./renderCard";
export { type Bench, closeApp, renderInApp, renderScreen, type Scenes, untilQuiet } from "./renderScreen";
