export { Toggles } from "./Toggles";
export { toBool } from "./toBool";
export type { Allocation, ExperimentValues, FlagValues, ServiceData } from "./types";
