export { type CardGenerator, cardFactory } from "./cardFactory";
export { lazyCard } from "./lazyCard";
