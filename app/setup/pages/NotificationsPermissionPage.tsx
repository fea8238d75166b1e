/*
 * Explains the use of notifications, then lets the customer go on with or without the system's
 * question. The primary button waits for the system's answer, reports it and leaves; the secondary
 * one leaves at once. Either way the click is reported under the label shown, and goToNextScreen
 * picks what follows.
 */
import { logger } from "@quarvel/core/logger";
import { requestNotificationPermission } from "@quarvel/frame/prompts/permissions";
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { translate } from "../texts";
import { notificationsModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { SetupPage } from "./SetupPage";
import { sendLinkClickAnalytics, sendNotificationPermissionRequestResultAnalytics } from "./setupAnalytics";
import { testIds } from "./testIds";

/** Says what notifications are for before the system asks about them. */
export function NotificationsPermissionPage({ navigation }: SetupPageScreenProps) {
  // Reports before navigating, while this page is still the current one, and returns the promise
  // that SetupPage waits for.
  const leave = (label: string) => {
    sendLinkClickAnalytics(label, notificationsModel());
    return goToNextScreen(navigation, SetupFlowScreenName.NOTIFICATIONS_PERMISSION);
  };
  const allow = translate("notificationsPage.allow");
  const notNow = translate("notificationsPage.notNow");

  async function ask() {
    // An error while asking is only logged: the first run must not end at a question that the
    // system cannot put.
    try {
      sendNotificationPermissionRequestResultAnalytics(await requestNotificationPermission());
    } catch (error) {
      logger.error("The notification permission could not be asked for", error);
    }
    await leave(allow);
  }

  return (
    <SetupPage
      pictogram="Bell"
      title={translate("notificationsPage.title")}
      message={translate("notificationsPage.message")}
      model={notificationsModel}
      primary={{ label: allow, testID: testIds.pageButtonTestId, onPress: ask }}
      secondary={{ label: notNow, onPress: () => leave(notNow) }}
      testID={testIds.viewTestId}
    />
  );
}
