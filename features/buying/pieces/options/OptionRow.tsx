import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";

export interface OptionRowProps {
  title: string;
  subtitle?: string;
  /** What the choice costs, or takes off. */
  price?: string;
  /** "per month" */
  priceNote?: string;
  isSaving?: boolean;
  isChosen: boolean;
  /** Struck through in its place; it can still be looked at. */
  isSoldOut?: boolean;
  /** For what can't be chosen at all. */
  isDisabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of several choices with its price: a capacity, a way to pay, a trade-in. */
export function OptionRow({
  title,
  subtitle,
  price,
  priceNote,
  isSaving = false,
  isChosen,
  isSoldOut = false,
  isDisabled = false,
  onPress,
  testID,
}: OptionRowProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  const isDim = isSoldOut || isDisabled;
  return (
    <ChoicePressable
      kind="radio"
      isOn={isChosen}
      testID={testID}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isChosen && styles.chosen,
        pressed && styles.pressed,
        isDim && styles.dim,
      ]}
    >
      <View style={[styles.mark, isChosen && styles.chosenMark]} />
      <View style={[styles.words, !isTextLarge && styles.beside]}>
        <View style={styles.body}>
          <Words styleName="headingXsMedium" text={title} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={subtitle} />
        </View>
        <View style={!isTextLarge && styles.price}>
          <Words styleName="headingXsMedium" color={isSaving ? "textSuccess" : "textHeading"} text={price} />
          <Words styleName="bodyXsRegular" color="textBodySubtle" text={price && priceNote} />
        </View>
      </View>
      {isSoldOut && <View style={styles.strike} />}
    </ChoicePressable>
  );
}

const MARK = 20;

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: 60,
    paddingHorizontal: Space.md,
    paddingVertical: Space.xs,
    overflow: "hidden",
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiListBackplate,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  dim: { opacity: Opacity._60 },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  chosenMark: { borderWidth: 6, borderColor: colors.surfaceActive, backgroundColor: colors.uiListBackplate },
  words: { flex: 1, gap: Space._3Xs },
  beside: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  body: { flexShrink: 1, flexGrow: 1 },
  price: { alignItems: "flex-end" },
  strike: {
    position: "absolute",
    left: Space.md,
    right: Space.md,
    top: "50%",
    height: BorderWidth.md,
    backgroundColor: colors.iconNeutral,
  },
}));
