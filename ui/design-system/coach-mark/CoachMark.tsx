import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CoachMarkBtnManager, type CoachMarkBtnManagerProps } from "./CoachMarkBtnManager";
import { BEAK, CoachMarkAsset, type CoachMarkPosition } from "./coachMarkAssets";
import { CoachMarkConstants } from "./coachMarkConstants";
import { translate } from "./texts";

const { Spacing, Description, HeaderSpacing, CountIndicator } = CoachMarkConstants;

/** Where the bubble points. Those at the top stand under their target, the others over it. */
export const Directions = {
  TopRight: "topRight",
  TopRightEdge: "topRightEdge",
  BottomLeft: "bottomLeft",
  BottomMiddle: "bottomMiddle",
  BottomRightEdge: "bottomRightEdge",
} as const satisfies Record<string, CoachMarkPosition>;
export type Directions = (typeof Directions)[keyof typeof Directions];

type CoachMarkProps = Omit<CoachMarkBtnManagerProps, "styles"> & {
  title?: string;
  description?: string;
  icon?: ReactNode;
  direction?: Directions;
  /** Moves the beak along its edge, from 0 at the left to 1 at the right. */
  beakAt?: number;
  /** The upper and lower edge of what is pointed at; without it the bubble stands where its parent puts it. */
  target?: { y: number; height: number };
  customStyle?: StyleProp<ViewStyle>;
};

/** One step of a tour through a screen: a bubble that points at what it tells about. */
export function CoachMark({
  title,
  description,
  icon,
  direction = Directions.BottomMiddle,
  beakAt,
  target,
  customStyle,
  ...progress
}: CoachMarkProps) {
  const styles = useStyles();
  const isDarkMode = useIsDarkMode();
  const isUnderTarget = direction.startsWith("top");
  const { currentStep, totalSteps } = progress;

  return (
    <View
      aria-live="polite"
      style={[
        isUnderTarget ? styles.beakAbove : styles.beakBelow,
        target && styles.placed,
        target && (isUnderTarget ? { top: target.y + target.height } : [styles.above, { top: target.y }]),
        customStyle,
      ]}
    >
      <View style={StyleSheet.absoluteFill}>{CoachMarkAsset(direction, isDarkMode, beakAt)}</View>
      <View style={styles.content}>
        <View style={styles.header}>
          {icon && <View style={styles.icon}>{icon}</View>}
          <View style={styles.texts}>
            <Text accessibilityRole="header" styleName="headingXsMedium" text={title} />
            <Text styleName="bodySmRegular" text={description} />
          </View>
        </View>
        <View style={styles.footer}>
          <View style={[styles.count, !!icon && styles.countUnderText]}>
            {totalSteps > 1 && (
              <Text
                styleName="bodyXxsRegular"
                text={translate("coachMark.step", { currentStep, totalSteps })}
              />
            )}
          </View>
          <CoachMarkBtnManager {...progress} styles={styles} />
        </View>
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors, fontScale) => ({
  placed: { position: "absolute", left: Spacing.HorizontalPadding, right: Spacing.HorizontalPadding },
  above: { transform: [{ translateY: "-100%" }] },
  // The beak grows with the bubble, and that with its texts.
  beakAbove: { paddingTop: BEAK * fontScale },
  beakBelow: { paddingBottom: BEAK * fontScale },
  content: { paddingHorizontal: Spacing.HorizontalPadding, paddingVertical: Spacing.VerticalPadding },
  header: { flexDirection: "row", minHeight: Description.Wrapper.MinHeight },
  icon: { width: Description.Wrapper.MarginLeftSmall - Spacing.HorizontalPadding },
  texts: { flex: 1, gap: HeaderSpacing.ExtraSmall },
  footer: { flexDirection: "row", alignItems: "center", gap: 12, marginTop: Spacing.VerticalPadding },
  count: { flex: 1 },
  countUnderText: {
    marginLeft: CountIndicator.WrapperSpacing.MarginLeftLarge - Spacing.HorizontalPadding,
  },
  iconInnerStyle: { color: colors.iconInverseNeutral },
}));
