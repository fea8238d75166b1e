import type { TrialCardLink } from "@quarvel/features/trial/names";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { reportClick } from "@quarvel/frame/pages/plain-page";

/** Where a trial leads, nobody has to sign in. */
export function openLink(cta: TrialCardLink): void {
  reportClick(cta.analyticsLinkClick);
  nativeFlowNavigationHandler.navigate({ ...cta, requiresAuth: false });
}
