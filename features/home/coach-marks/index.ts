export { CoachMarkOverlayProvider, useCoachMarkOverlay } from "./CoachMarkOverlayProvider";
export type { CoachMarkStep } from "./coachMarkStep";
