export { type CardGenerator, cardFactory } from "./cardFactory";
export { lazyCard } from "./lazyCard";
export { tellUnknownCard } from "./unknownCards";
