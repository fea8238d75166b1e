import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import { type CoachMarkStep, useCoachMarkOverlay } from "@quarvel/features/home/coach-marks";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { AccountOverviewRoute } from "@quarvel/frame/navigation/screen-names";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect } from "react";
import { text } from "./texts";

const TOOLTIP_ICON_NAMES = ["AppsSM", "CheckShieldSM", "QuestionsBaloons", "BellSM", "PersonalCircleSM"];

const JustForYouTooltipIcons = TOOLTIP_ICON_NAMES.map((name, index) => (
  <MyQuarvelIconByName key={`${name}-${index}`} name={name} size={24} colorKey="iconLink" />
));

/** A link may come before the home page is there to play it. */
const askedSteps = sessionValue<CoachMarkStep[] | undefined>(() => undefined);

async function fetchWalkthrough(path: string) {
  const answer = await network.sendRequest<{ steps?: CoachMarkStep[] }>(appConfig.brenlowBaseUrl, path);
  return answer.payload;
}

const fetchWalkthroughContent = () => fetchWalkthrough(API_ROUTES.ONBOARDING_FLOW.toolTipUrl);

/** Leads to the home page and has it play the tour of the app. */
export async function openWalkthrough(): Promise<void> {
  const [error, content] = await until(fetchWalkthroughContent());
  if (error) logger.error("openWalkthrough failed", getErrorMessage(error));
  const steps = content?.steps;
  if (!steps?.length || !steps.every((step) => step?.target)) {
    showToast({
      title: text("homeTour.notLoaded"),
      text: text("homeTour.tryLater"),
      iconType: ToastIconType.WARNING,
    });
    return;
  }
  rootNavigation.navigate(AccountOverviewRoute.MainFeed);
  askedSteps.value = steps;
}

export function usePlayWalkthrough(): void {
  const steps = askedSteps.useValue();
  const { showToolTip } = useCoachMarkOverlay();
  useEffect(() => {
    if (!steps) return;
    showToolTip(steps, JustForYouTooltipIcons);
    askedSteps.value = undefined;
  }, [steps, showToolTip]);
}
