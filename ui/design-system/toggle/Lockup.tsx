/*
 * Draws the title and subtitle that stand beside a switch, or nothing when both are missing. The
 * hook decides whether there is content and prepares a drawing function for each line, and the
 * component only places them in a column. The styles are passed in, so another component can use
 * the hook with styles of the same shape.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { isOnBlue, type ToggleVariation } from "./toggleVariations";

type LockupProps = { title?: string; subtitle?: string; variation?: ToggleVariation };

/**
 * Holds for the title and the subtitle separately, so together they may take six lines.
 */
const MAX_LINES = 3;

/** What the switch is for. */
export function Lockup({ title, subtitle, variation }: LockupProps) {
  const styles = useStyles();
  const { hasContent, renderTitle, renderSubtitle } = useLockup(title, subtitle, variation, styles);
  // An empty column would still be a child of the row in ToggleBase and take part in its spacing.
  if (!hasContent) return null;
  return (
    <View style={styles.column}>
      {renderTitle()}
      {renderSubtitle()}
    </View>
  );
}

type LockupStyles = ReturnType<typeof useStyles>;

export function useLockup(
  title: string | undefined,
  subtitle: string | undefined,
  variation: ToggleVariation | undefined,
  styles: LockupStyles,
) {
  // Any variation but the blue one, an unknown word included, gets the ordinary colours.
  const inverse = isOnBlue(variation);
  return {
    hasContent: !!title || !!subtitle,
    // Needs no check of its own: Text draws nothing for a missing title, so a subtitle can stand
    // alone.
    renderTitle: () => (
      <Text
        text={title}
        styleName="subtitleMedium"
        numberOfLines={MAX_LINES}
        customStyle={inverse ? styles.titleOnBlue : styles.title}
      />
    ),
    renderSubtitle: () => (
      <Text
        text={subtitle}
        styleName="bodySmRegular"
        numberOfLines={MAX_LINES}
        customStyle={inverse ? styles.subtitleOnBlue : styles.subtitle}
      />
    ),
  };
}

/**
 * The column may shrink while the switch beside it may not, so a long title wraps instead of
 * pushing the switch out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  column: { flexShrink: 1, alignItems: "flex-start" },
  title: { color: colors.textBody },
  subtitle: { color: colors.textBodySubtle },
  titleOnBlue: { color: colors.fixedTextInverseBody },
  subtitleOnBlue: { color: colors.fixedTextInverseBodySubtle },
}));
