import type { LinkClick } from "@quarvel/core/analytics";
import { DAYS_IN_HISTORY, getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import {
  IMenuButtonTypes,
  PersonalAssistantPreferencesNavigatorScreens,
  PersonalAssistantScreens,
  RejectedCallsSheetHolderPage,
  RejectedCallsSheetsIds,
} from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { SheetManager } from "@quarvel/ui/library/sheet";

const ACTIONS: Partial<Record<IMenuButtonTypes, () => unknown>> = {
  [IMenuButtonTypes.VIEW_ALL_REPORTS]: () =>
    rootNavigation.navigate(
      PersonalAssistantScreens.PERSONAL_ASSISTANT_ALL_CALLS_HISTORY,
      getBeforeAndAfterTime(DAYS_IN_HISTORY),
    ),
  [IMenuButtonTypes.MANAGE_TOPICS]: () =>
    SheetManager.show(RejectedCallsSheetsIds.REJECTED_CALLS, {
      openedFromScreen: RejectedCallsSheetHolderPage.LANDER,
    }),
  [IMenuButtonTypes.EDIT_PREFERENCES]: () =>
    rootNavigation.navigate(PersonalAssistantPreferencesNavigatorScreens.ROOT),
};

/** Does what an entry of the lander's menu says. The lander's other buttons are its own affair. */
export function menuButtonsNavigationHandler(buttonId: IMenuButtonTypes, linkClick?: LinkClick): void {
  const act = ACTIONS[buttonId];
  if (!act) return;
  reportClick(linkClick);
  void act();
}
