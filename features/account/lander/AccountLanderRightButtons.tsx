/*
 * Draws the account page's header buttons, a message center button if one is registered and the
 * settings gear. Both get the same tint, taken from the header's context. Pressing the gear
 * navigates to the settings and then reports the click.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { translate } from "@quarvel/core/tab-titles";
import { NativeUrl } from "@quarvel/core/types";
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { BaseHeaderButton, type HeaderButtonOptions } from "@quarvel/frame/navigation/headers/buttons";
import { getRegisteredHeaderButtons } from "@quarvel/frame/navigation/headers/registry";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";

/**
 * One url serves the navigation and the report, so the two name the same destination. The link
 * name is a fixed English string and does not follow the app's language.
 */
function openSettings() {
  const url = NativeUrl.ACCOUNT_SETTINGS;
  urlNavigationHandler.handleNavigate({
    url,
    type: LinkType.NATIVE,
    pageParams: {},
    isDeepLink: false,
    requiresAuth: true,
  });
  AnalyticsManager.sendRNLinkClick({
    linkName: "Account Settings Gear Icon",
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl: url,
  });
}

/** The bell and the gear, in the colour of whichever header they stand on. */
export default function AccountLanderRightButtons() {
  const { color } = useContext(HeaderLookContext);
  // A header that gives no colour leaves the icons in the BLACK handed to the style builder. Size
  // and colour take separate paths: the gear's size is in its default options, the tint in the
  // options.
  const tint: HeaderButtonOptions = { styleBuilder: ({ BLACK }) => ({ icon: { color: color ?? BLACK } }) };
  // Looked up on each render and not at load, so a button registered later is found the next time
  // this renders. Without one, the gear stands alone.
  const MessageCenterButton = getRegisteredHeaderButtons().messageCenter?.ButtonComponent;
  return (
    <View style={styles.row}>
      {MessageCenterButton && <MessageCenterButton {...tint} />}
      <BaseHeaderButton
        options={tint}
        defaultOptions={{
          Icon: MyQuarvelIcons.Gear,
          style: { icon: { width: Space.lg, height: Space.lg } },
          accessibilityLabel: translate("tabsAccessibilityLabels.Settings"),
          pressHandler: openSettings,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: Space._3Xs, marginRight: 6 } });
