/*
 * Draws a card that acts as a radio button, with free content and a tick at its end. It keeps no
 * state: the caller says through isChosen whether it is taken, and changes that in onPress. So the
 * caller also sees to it that one card of a group is chosen at a time.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";

interface ChoiceCardProps {
  isChosen: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  children: ReactNode;
}

/** One of several cards, of which the customer takes one. */
export function ChoiceCard({ isChosen, children, ...press }: ChoiceCardProps) {
  const styles = useStyles();
  // Later styles win: a chosen card replaces the border and ground colours of the plain one, while
  // a press changes only the opacity and so shows on both.
  return (
    <ChoicePressable
      kind="radio"
      isOn={isChosen}
      {...press}
      style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed]}
    >
      <View style={styles.words}>{children}</View>
      <View style={styles.mark}>
        {isChosen && <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconActive" />}
      </View>
    </ChoicePressable>
  );
}

/**
 * The place of the tick keeps the icon's width while it is empty. Without it the words would get
 * narrower, and might wrap anew, when the card is chosen.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  mark: { width: IconSize._MD },
}));
