import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";

interface AreaCodeProps {
  areaCode: string;
  /** Fills the row. */
  isSingleAreaCode: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** An area code, and dots for the digits that nobody knows yet. */
export function AreaCode({ areaCode, isSingleAreaCode, isSelected, onPress }: AreaCodeProps) {
  const styles = useStyles();
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      accessibilityLabel={areaCode}
      onPress={onPress}
      style={[styles.tile, isSingleAreaCode && styles.wide, isSelected && styles.selected]}
    >
      <TextWithStyle styleName="bodyRegular" text={areaCode} customStyle={styles.code} />
      <TextWithStyle
        styleName="bodyRegular"
        text=" ••• ••••"
        customStyle={[styles.rest, isSelected && styles.code]}
      />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  tile: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "center",
    // Two stand in a row.
    width: "48.5%",
    minHeight: 72,
    marginBottom: Spacing.XS,
    borderWidth: 2,
    borderRadius: BorderRadius.M,
    borderColor: colors.OUTLINE,
    backgroundColor: colors.FLOATING_CARD,
  },
  wide: { width: "100%" },
  selected: { borderColor: colors.BLUE, backgroundColor: colors.UTILITY_BLUE },
  code: { color: colors.HIGH_EMPHASIS, fontWeight: "500" },
  rest: { color: colors.GRAY_500, fontWeight: "500" },
}));
