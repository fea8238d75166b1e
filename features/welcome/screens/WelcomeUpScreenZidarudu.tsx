/*
 * Shows the newer greeting: mark, title, subtitle and sign-in button over the wave. It frees the
 * cards right after mounting. onCardsEnter serves as the effect itself, so it must return nothing,
 * or React would treat the result as a cleanup.
 */
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { QuarvelMark } from "@quarvel/ui/brand";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";
import { SearchButton } from "./SearchButton";
import { SignInButton } from "./SignInButton";
import { newWelcomeTestIds, newWelcomeZidaruduTestIds } from "./testIds";
import { WAVE_HEIGHT, WelcomeWave } from "./WelcomeWave";

/** The brand's greeting on the ribbon, with the one action that matters here. */
export function WelcomeUpScreenZidarudu({ onCardsEnter }: { onCardsEnter: () => void }) {
  // It has no entrance for the cards to wait for.
  useEffect(onCardsEnter, [onCardsEnter]);
  const { colorWhite: color } = useColors();
  // The top inset is used twice, in the hero's padding and as the search button's offset, so both
  // stay clear of the status bar.
  const { top } = useSafeAreaInsets();
  // Without a navigation object the greeting counts as focused. The status bar signs are drawn
  // only in front, so a covered page doesn't set them for another.
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  return (
    <View style={[styles.hero, { paddingTop: top + Space._5Xl }]}>
      {isInFront && <StatusBarSigns isOnDark />}
      <WelcomeWave />
      <SearchButton style={[styles.search, { top }]} />
      <QuarvelMark />
      <Text
        styleName="headingXlBold"
        text={text("welcome.welcomeQuarvel")}
        {...pageTitle}
        accessibilityRole="header"
        testID={newWelcomeTestIds.welcomeTitleText}
        customStyle={[styles.text, styles.title, { color }]}
      />
      <Text
        styleName="bodyBaseRegular"
        text={text("welcome.welcomeQuarvelSubText")}
        testID={newWelcomeTestIds.welcomeSubTitleText}
        customStyle={[styles.text, { color }]}
      />
      <SignInButton testID={newWelcomeZidaruduTestIds.signInBtn} />
    </View>
  );
}

/**
 * The bottom padding includes the wave's 110 points, which keeps the sign-in button above the
 * curve. WelcomeWave is absolute and adds no height itself.
 */
const styles = StyleSheet.create({
  hero: {
    alignItems: "center",
    paddingHorizontal: Space.xl,
    paddingBottom: WAVE_HEIGHT + Space._2Xs,
  },
  search: { position: "absolute", right: Space.sm },
  text: { textAlign: "center" },
  title: { marginTop: Space.lg, marginBottom: Space.xs },
});
