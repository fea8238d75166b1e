/*
 * Draws a pressable row with a title and a chevron, parted from what is above it by a top border.
 * It has no destination of its own: the caller's `onPress` decides what a press does.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";

interface ActionRowProps {
  title?: string;
  onPress: () => void;
  /** On a gradient. */
  isInverse?: boolean;
  testID?: string;
}

/** A way on at a card's end, under a hairline. */
export function ActionRow({ title, onPress, isInverse, testID }: ActionRowProps) {
  const styles = useStyles();
  return (
    <PressableSurface
      testID={testID}
      onPress={onPress}
      style={(pressed) => [styles.row, isInverse && styles.inverseRow, pressed && styles.pressed]}
    >
      <Text
        styleName="bodyBaseMedium"
        text={title}
        customStyle={[styles.title, isInverse && styles.inverseTitle]}
      />
      <ChevronRightSvg size={IconSize._MD} colorKey={isInverse ? "fixedIconsInverseNeutral" : "iconLink"} />
    </PressableSurface>
  );
}

/**
 * The inverse styles hold nothing but a colour and rely on coming after the base style in the
 * array, where later entries win. `flex: 1` on the title pushes the chevron to the far edge. The
 * height is a minimum, so a title that wraps can make the row taller.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: Space._4Xl,
    paddingVertical: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpacity,
  },
  inverseRow: { borderColor: colors.fixedGraysWhite40 },
  pressed: { opacity: Opacity._80 },
  title: { flex: 1, color: colors.textHeading },
  inverseTitle: { color: colors.fixedTextInverseBody },
}));
