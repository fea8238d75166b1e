export { Initializer } from "./Initializer";
export { type StartupState, useStartupState } from "./startupState";
