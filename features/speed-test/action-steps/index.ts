export { InternalActions, mapActionsSteps } from "./actionSteps";
export { SpeedUseCases } from "./SpeedUseCases";
