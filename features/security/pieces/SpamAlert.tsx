/*
 * Draws a closable row that leads the eye to the spam settings. Whether it shows hangs on one flag
 * in the store: mounting copies the device's stored value into it, and pressing the cross sets it
 * in the store and on the device, which takes the row away at once.
 */
import { translate } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import {
  noteSpamSettingsVisited,
  readSpamSettingsVisited,
  selectMsdbDeviceDetails,
} from "@quarvel/features/security/state";
import { closeIcon } from "@quarvel/ui/icons/chevrons";
import { circleInfoIcon } from "@quarvel/ui/icons/info";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useIsDarkMode } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { Pressable, View } from "react-native";
import { mobileSecurityTestIds } from "./testIds";

interface SpamAlertProps {
  /**
   * The words come from the caller; while they are missing or empty, no row is drawn.
   */
  label?: string;
  testID?: string;
}

/** Points out the settings for spam calls, until it is closed or somebody has seen them. */
export function SpamAlert({
  label,
  testID = mobileSecurityTestIds.MobileSecurityOverviewSpamAlert,
}: SpamAlertProps) {
  const styles = useStyles();
  const isDark = useIsDarkMode();
  const isHidden = useAppSelector((state) => selectMsdbDeviceDetails(state).hasVisitedSpamBlockSettings);
  // `void` makes the effect return undefined: React would take a returned promise for a cleanup
  // function. The read runs even while there is no label, as the effect stands before the early
  // return.
  useEffect(() => void readSpamSettingsVisited(), []);

  // Has to stay below the hooks, which React needs to be called in the same order at each drawing.
  if (!label || isHidden) return null;
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.icon}>{circleInfoIcon(isDark, 16, 16)}</View>
      <View style={styles.words}>
        <TextWithStyle text={label} styleName="bodyXsRegular" customStyle={styles.text} />
      </View>
      <Pressable
        testID={mobileSecurityTestIds.SpamAlertCloseIcon}
        accessibilityRole="button"
        accessibilityLabel={translate("genericTexts.closeText")}
        onPress={noteSpamSettingsVisited}
        hitSlop={Spacing.M}
        style={styles.close}
      >
        {closeIcon(7, 7)}
      </Pressable>
    </View>
  );
}

/**
 * The widths of icon, words and cross add up to 100% (9 + 85 + 6), so what one gains another has
 * to give.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    padding: Spacing.S,
    borderWidth: 1,
    borderColor: colors.OUTLINE,
    borderRadius: BorderRadius.M,
    backgroundColor: colors.FLOATING_CARD,
  },
  icon: { width: "9%", paddingTop: Spacing["3XS"] },
  words: { width: "85%" },
  text: { color: colors.HIGH_EMPHASIS },
  close: { width: "6%", minHeight: Spacing.L, alignItems: "flex-end", paddingTop: Spacing["2XS"] },
}));
