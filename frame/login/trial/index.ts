export { registerTrial, type Trial, trial } from "./trial";
