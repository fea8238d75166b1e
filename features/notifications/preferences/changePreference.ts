import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { oneAtATime } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { type AccountPreference, linkNameOf, type ToggleChange } from "./preferences";
import { notificationService } from "./services/notificationService";
import { showPreference } from "./state";
import { text } from "./texts";

/**
 * Shows the change at once, and takes it back unless it was saved. Answers with the state that the toggle ends in.
 * The lock is here as well as in the toggle, which forgets its own when the customer looks at another account.
 */
export const changePreference = oneAtATime(
  async (change: ToggleChange, accounts: readonly AccountPreference[]): Promise<boolean> => {
    const { accountId, accountType, categoryId, newState, linkClick } = change;
    showPreference(change, newState);
    // What the last try said no longer holds, and a success says nothing.
    showToast({ show: false });
    const [isOpen, isSaved] = await until(
      notificationService.updateNotificationCategorySettings({
        deviceToken: appConfig.deviceToken,
        accountId,
        accountType,
        categoryId,
        preference: newState,
      }),
    );

    // Also when it was saved: a second visit may have loaded the settings before that.
    showPreference(change, isSaved ? newState : !newState);
    if (!isSaved) {
      showToast({
        iconType: ToastIconType.INFO,
        title: text("notificationSettings.refused.title"),
        text: text(isOpen ? "notificationSettings.refused.notKnown" : "notificationSettings.refused.text"),
      });
      return !newState;
    }
    if (linkClick) AnalyticsManager.sendRNLinkClick({ ...linkClick, linkName: linkNameOf(change, accounts) });
    return newState;
  },
  ({ accountId, categoryId }) => `${accountId} ${categoryId}`,
);
