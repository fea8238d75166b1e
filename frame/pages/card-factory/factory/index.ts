export { type CardErrorGenerator, type CardGenerator, cardFactory } from "./cardFactory";
