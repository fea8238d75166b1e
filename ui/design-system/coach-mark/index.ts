export { ArrowLeft, ArrowRight } from "./arrows";
export { CoachMark, Directions } from "./CoachMark";
export {
  CoachMarkBtnManager,
  type CoachMarkBtnManagerProps,
  type CoachMarkProgress,
} from "./CoachMarkBtnManager";
export { CoachMarkAsset, type CoachMarkPosition, coachMarkAssets } from "./coachMarkAssets";
export { CoachMarkConstants } from "./coachMarkConstants";
