export { pickVariation } from "./pickVariation";
