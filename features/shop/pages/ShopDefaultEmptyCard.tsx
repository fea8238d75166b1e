/*
 * Draws the shop's animated ground, with the given content on top and, if asked for, a button that
 * goes back. The animation is a layer that fills the card and comes first among its children, so
 * the content and the button are painted over it. It plays once and stops.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { lightModeColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { background } from "./animations";
import { shopMakeoverTestIds } from "./testIds";
import { text } from "./texts";

interface ShopDefaultEmptyCardProps {
  /**
   * Goes to the animation; the outer view has a fixed id of its own.
   */
  testID?: string;
  /** For a page without a header. */
  closeButton?: boolean;
  children?: ReactNode;
}

/** The shop's ground, which fills its parent. */
export function ShopDefaultEmptyCard({ testID, closeButton = false, children }: ShopDefaultEmptyCardProps) {
  return (
    <View testID={shopMakeoverTestIds.ShopDefaultEmptyCard} style={styles.card}>
      <AppLottieView
        {...background}
        autoPlay
        loop={false}
        resizeMode="cover"
        testID={testID}
        style={StyleSheet.absoluteFill}
      />
      {children}
      {closeButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text("shopPages.close")}
          hitSlop={Space._3Xs}
          onPress={() => rootNavigation.goBack()}
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
        >
          <MyQuarvelIcons.Close size={18} color={lightModeColors.ALWAYS_WHITE} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `overflow` cuts off what the animation, scaled to cover, has beyond the card's edges. The close
 * button is positioned absolutely, so it takes no room and the children stay centred. Its box of
 * 40 leaves 11 on each side of the icon of 18.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: "center", overflow: "hidden" },
  close: {
    position: "absolute",
    top: Space.md,
    left: Space.md,
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: lightModeColors.ALWAYS_TRANSP_BLACK_20,
  },
  pressed: { opacity: 0.2 },
});
