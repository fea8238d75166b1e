import {
  calculateSafeGuardAnimationIn,
  calculateSafeGuardAnimationOut,
} from "@quarvel/features/security/account-lock";
import type { GroupAnimation } from "@quarvel/features/security/modal-group";

/** Of the dashboard's windows. */
export const GROUP_ANIMATION: GroupAnimation = {
  animationInTiming: 300,
  animationOutTiming: 150,
  calculateAnimationIn: calculateSafeGuardAnimationIn,
  calculateAnimationOut: calculateSafeGuardAnimationOut,
};
