/*
 * Frames an onboarding page as a panel with rounded upper corners and a close button above the
 * page's content. The background is drawn first and so lies beneath the button and the content.
 * Closing calls `leaveFlow` directly, so the pages inside need no handler for it.
 */
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { BorderRadius } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "./texts";

interface OnBoardingPanelProps {
  /** Lies behind the content. */
  background?: ReactNode;
  children: ReactNode;
}

/** A page of the onboarding: it leaves a strip of the screen beneath in view. */
export function OnBoardingPanel({ background, children }: OnBoardingPanelProps) {
  const styles = useStyles();
  // The upper inset goes into a margin, so the panel starts below the status bar and leaves the
  // screen beneath in view. The lower one goes into the padding: the panel's colour reaches the
  // edge, while the content keeps clear of it.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { marginTop: top + Space.xl, paddingBottom: bottom + Space.md }]}>
      {background}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text("callAssistantOnboarding.close")}
        onPress={leaveFlow}
        style={styles.close}
      >
        <MyQuarvelIcons.Close size={IconSize._MD} colorKey="iconLink" />
      </Pressable>
      {children}
    </View>
  );
}

/**
 * `overflow` cuts a background that fills the panel to the rounded corners. The close button is 44
 * by 44 whatever the size of its icon, to be easy to hit.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: BorderRadius.XL,
    borderTopRightRadius: BorderRadius.XL,
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
  close: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    margin: Space.xs,
    alignItems: "center",
    justifyContent: "center",
  },
}));
