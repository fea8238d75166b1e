/*
 * Offers the way from the app's settings to those for e-mails and text messages. The card only
 * draws and calls `onPress`; the press itself is handled by `onEmailAndSMSSettingsPress`, which
 * the page passes in. Both work without page content, with a text and a path of their own to fall
 * back on.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { appConfig } from "@quarvel/core/config";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { Card } from "@quarvel/ui/design-system/card";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { NotificationSettingsPage } from "../services/settingsPage";
import { text } from "../texts";
import { NotificationScreenTestIds } from "./testIds";

const COMMUNICATIONS_PATH = "/acctmgmt/myprofile/overview?flow=communications";

interface EmailAndSMSCardProps extends Pick<NotificationSettingsPage, "emailAndSMSSettings"> {
  onPress: () => void;
}

export function EmailAndSMSCard({ emailAndSMSSettings, onPress }: EmailAndSMSCardProps) {
  const { uiRibbonBackgroundBlue, iconNeutral } = useColors();
  // `||` and not `??`, so that an empty title also gets the app's own text.
  const title = emailAndSMSSettings?.title || text("notificationSettings.emailAndSMS");
  return (
    <Card
      variation="horizontal"
      size="small"
      testID={NotificationScreenTestIds.card}
      graphic={{
        variation: "icon",
        iconName: "Message4",
        graphicShape: "round",
        color: iconNeutral,
        backgroundColor: uiRibbonBackgroundBlue,
      }}
      content={{ items: [{ inputType: "text", text: title, styleName: "subtitleMedium" }] }}
      trailing={{ variation: "chevronRight" }}
      onPress={onPress}
    />
  );
}

/** E-mails and text messages are chosen on the site. */
export function onEmailAndSMSSettingsPress(page: NotificationSettingsPage | undefined): void {
  // The link is added to the base URL as it stands, so it has to be a path with a leading slash,
  // like the one to fall back on.
  const url = appConfig.brenlowBaseUrl + (page?.pushNotificationTitle?.link || COMMUNICATIONS_PATH);
  // The click is reported before the customer leaves, with the same URL that is opened next.
  AnalyticsManager.sendRNLinkClick({
    linkName: page?.emailAndSMSSettings?.analytics?.linkClick?.linkName ?? "EmailAndSMSSettings",
    linkDestinationUrl: url,
    linkPosition: LinkPosition.BODY,
  });
  nativeFlowNavigationHandler.navigate({ url });
}
