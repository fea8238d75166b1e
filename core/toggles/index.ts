export { Toggles } from "./Toggles";
export { toBool } from "./toBool";
export type { ExperimentValues, FlagValues, ServiceData } from "./types";
