/*
 * Draws a floating card that invites the user to upgrade the device, with a title, a body and an
 * optional button. What the button does is chosen at render from `walStatus`: it follows the link
 * for the page's line, or calls `offerToUnlock`, which shows a toast leading to the account lock
 * screens.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { WirelessAccountLockStackScreenName } from "@quarvel/features/wireless/account-lock";
import { FloatingCard, followLink, type HubLink, HubText } from "@quarvel/features/wireless/hub-parts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

export interface DeviceUpgradeData {
  title?: string;
  body?: string;
  /**
   * Without it the card is still drawn, but offers nothing to press.
   */
  button?: HubLink;
  /** Nothing can be bought on a locked account. */
  walStatus?: "LOCKED" | "UNLOCKED";
}

const deviceUpgradeCardTestIds = createIdsMap(
  ["cardContainer", "title", "body", "button"],
  "deviceUpgradeCard",
);

/**
 * Just "LOCKED" diverts the press. An undefined `walStatus` behaves like "UNLOCKED", so a status
 * that isn't told doesn't block the upgrade.
 */
export default function DeviceUpgradeCard({ title, body, button, walStatus }: DeviceUpgradeData) {
  const line = usePageSubject();
  return (
    <FloatingCard testID={deviceUpgradeCardTestIds.cardContainer} style={styles.card}>
      <HubText
        testID={deviceUpgradeCardTestIds.title}
        text={title}
        styleName="headingSmMedium"
        accessibilityRole="header"
      />
      <HubText
        testID={deviceUpgradeCardTestIds.body}
        text={body}
        styleName="bodySmRegular"
        colorKey="MEDIUM_EMPHASIS"
      />
      {button && (
        <View style={styles.button}>
          <ButtonWithStyle
            testID={deviceUpgradeCardTestIds.button}
            variant="btnDefSecondaryFW"
            text={button.title}
            onPress={walStatus === "LOCKED" ? offerToUnlock : () => followLink(button, line)}
          />
        </View>
      )}
    </FloatingCard>
  );
}

/**
 * Doesn't navigate by itself: the user stays on the page until the toast's own button is pressed.
 */
function offerToUnlock() {
  showToast({
    title: text("deviceHub.walToast.title"),
    text: text("deviceHub.walToast.text"),
    iconType: ToastIconType.WARNING,
    actionButtonLabel: text("deviceHub.walToast.cta"),
    // Runs on that later press, so the entry point reported is the route location at that moment,
    // not the one when the toast appeared.
    action: () =>
      rootNavigation.navigate(WirelessAccountLockStackScreenName.WAL_STACK_NAVIGATOR, {
        bottomTabBarHeight: 0,
        entrypointLocation: AnalyticsManager.getLatestRouteLocation(),
      }),
  });
}

const styles = StyleSheet.create({ card: { gap: Spacing["2XS"] }, button: { marginTop: Spacing.S } });
