/*
 * Draws the back button and decides what a press does: without a handler it goes back through the
 * root navigation, with one the handler takes over. The header around it may set the label's
 * colour or replace the icon, and its own icon brings no label along. The button is also the
 * screen reader's way back.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";

import type { HeaderBackButtonOptions } from "@quarvel/frame/navigation/headers/registry";
import { type LinkClickData, rootNavigation } from "@quarvel/frame/navigation/root";
import { Text } from "@quarvel/ui/design-system/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { HeaderBackButtonIcon } from "./HeaderBackButtonIcon";
import { HeaderLookContext } from "./headerLook";
import { appHeaderTestIds, headerTestIds } from "./headerTestIds";
import { useReaderPlace } from "./ReaderGuide";
import { text } from "./texts";

type HeaderBackButtonProps = HeaderBackButtonOptions;

export function HeaderBackButton({
  labelVisible,
  linkClickData,
  onPress,
  style,
  tintColor,
}: HeaderBackButtonProps) {
  const { GRAY_800 } = useColors();
  // The theme's grey serves where the header sets no colour. For the label `tintColor` beats both.
  const { color = GRAY_800, BackIcon } = useContext(HeaderLookContext);
  const label = text("appHeader.back");

  function press() {
    // Here the click data is passed to `goBack` and not sent by this button.
    if (!onPress) return rootNavigation.goBack({ linkClickData });
    // `goBack` isn't called on this path, so the click is sent here, before a handler that may
    // leave the screen.
    if (linkClickData) AnalyticsManager.sendRNLinkClick(linkClickData);
    onPress();
  }

  // The label is read out even when it isn't drawn. Only an explicit `labelVisible: false` or a
  // `BackIcon` hides its text: undefined shows it.
  return (
    <Pressable
      ref={useReaderPlace("wayBack")}
      testID={appHeaderTestIds.backButton}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={press}
      style={[styles.button, style]}
    >
      {BackIcon ? <BackIcon /> : <HeaderBackButtonIcon color={tintColor} />}
      {labelVisible !== false && !BackIcon && (
        <Text
          testID={headerTestIds.backButtonLabel(label)}
          styleName="bodyBaseMedium"
          maxFontSizeMultiplier={1}
          text={label}
          customStyle={{ color: tintColor ?? color }}
        />
      )}
    </Pressable>
  );
}

/** A back button for a screen's `headerLeft`. */
export const getHeaderLeftButton = ({ linkClickData }: { linkClickData?: LinkClickData } = {}) =>
  function HeaderLeftButton() {
    // Without an `onPress` the press goes back through `rootNavigation`, and the click data, if
    // given, goes with it.
    return <HeaderBackButton linkClickData={linkClickData} labelVisible={false} />;
  };

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.XS,
    minWidth: 44,
    minHeight: 44,
    marginLeft: Spacing.S,
  },
});
