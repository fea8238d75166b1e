/*
 * Lays out a title and a value as one row on a pressable surface, with optional small lines under
 * either. The text-size setting decides the arrangement: normally the two stand side by side with
 * the value aligned right, and with large text they follow one another at full width. Props that
 * the row doesn't name go straight on to the surface, and an onPress among them also brings the
 * chevron.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";

/**
 * Entries may be undefined, so a caller can list optional fields without checking them first.
 */
type Lines = (string | undefined)[];

interface DetailRowProps {
  title: string;
  value?: string;
  /** Small lines under the title, and under the value. */
  titleDetails?: Lines;
  valueDetails?: Lines;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  textTestIDs?: { title?: string; value?: string; details?: string };
}

/**
 * Drops undefined and empty entries before joining, so no blank line is left between the others:
 * "a", undefined, "b" becomes two lines, and a missing list becomes an empty string.
 */
const joined = (lines: Lines = []) => lines.filter(Boolean).join("\n");

/** One fact of a case, over a hairline. With large text the value moves under the title. */
export function DetailRow({
  title,
  value,
  titleDetails,
  valueDetails,
  textTestIDs: ids,
  ...press
}: DetailRowProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // Empty when there is nothing to tell, and the text element under the value is then not rendered
  // at all.
  const details = joined(valueDetails);
  // With large text this is false, which a style array ignores, so the value keeps its default
  // alignment under the title.
  const side = !isTextLarge && styles.right;
  return (
    <PressableSurface {...press} style={(pressed) => [styles.row, pressed && styles.pressed]}>
      <View style={[styles.words, !isTextLarge && styles.sideBySide]}>
        <View style={!isTextLarge && styles.title}>
          <Words testID={ids?.title} styleName="bodyBaseRegular" color="textBodySubtle" text={title} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={joined(titleDetails)} />
        </View>
        <View style={!isTextLarge && styles.values}>
          <Text
            testID={ids?.value}
            styleName="bodyBaseMedium"
            text={value}
            customStyle={[styles.value, side]}
          />
          {!!details && (
            <Text
              testID={ids?.details}
              styleName="bodySmRegular"
              text={details}
              customStyle={[styles.detail, side]}
            />
          )}
        </View>
      </View>
      {press.onPress && <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />}
    </PressableSurface>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingVertical: Space.sm,
    borderBottomWidth: BorderWidth.md,
    borderBottomColor: colors.uiContainersStroke,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, columnGap: Space.md },
  sideBySide: { flexDirection: "row" },
  title: { maxWidth: "50%" },
  values: { flex: 1 },
  value: { color: colors.textHeading },
  detail: { color: colors.textBodySubtle },
  right: { textAlign: "right" },
}));
