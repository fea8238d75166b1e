export { PROGRESS_STEPPER_VARIANTS, ProgressStepper, ProgressStepperVariant } from "./ProgressStepper";
export type { ProgressStepperProps } from "./ProgressStepperContainer";
