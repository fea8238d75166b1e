/*
 * Draws the header of the newer card: a label and a pressable address, or a warning that asks for
 * one. headerFormOf picks the form from the props and headerWordsOf the words; the rest is layout
 * that follows from the form. A short address stands beside its label, a long one below it on a
 * single line, and without an address an icon stands beside the stacked words.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { useSfsIds } from "../ids";
import type { ServiceFactSheetHeaderProps } from "../types";
import { headerFormOf, headerWordsOf } from "./headerForm";

/** Where the fact sheet holds, and the way to another address. */
export function ServiceFactSheetFSHeader(props: ServiceFactSheetHeaderProps) {
  const styles = useStyles();
  const ids = useSfsIds();
  // All the layout below hangs on this one value, so a new form has to be followed through each
  // comparison.
  const form = headerFormOf(props);
  // The label comes without its colon, which is added below when an address follows: "For" becomes
  // "For:". Without an address the label is a sentence and stays as it is.
  const { label, link } = headerWordsOf(props);
  // For a short address, label and link take equal halves, the label set to the right and the link
  // to the left, so that they meet in the middle whatever their lengths.
  const isShort = form === "shortAddress";
  return (
    <View testID={ids.header} style={[styles.header, form !== "longAddress" && styles.row]}>
      {form === "noAddress" && (
        <View testID={ids.headerIcon}>
          <MyQuarvelIcons.ExclamationTriangleFilled size={IconSize._MD} colorKey="fixedSurfaceWarning" />
        </View>
      )}
      <View style={[styles.words, isShort && [styles.row, styles.half]]}>
        <Text
          styleName="bodySmRegular"
          text={form === "noAddress" ? label : `${label}:`}
          customStyle={[styles.label, isShort && styles.half, isShort && styles.right]}
        />
        <PressableSurface
          onPress={() => props.sfsHeaderButtonOnPress?.()}
          style={(pressed) => [isShort && styles.half, pressed && styles.pressed]}
        >
          <Text
            styleName="bodySmMedium"
            numberOfLines={form === "longAddress" ? 1 : undefined}
            text={link}
            customStyle={[styles.link, isShort && styles.left]}
          />
        </PressableSurface>
      </View>
    </View>
  );
}

/**
 * Later styles win in a list, so right and left have to come after label and link, which centre
 * their text. The lower corners stay square, as the card follows directly beneath.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: {
    minHeight: 53,
    alignItems: "center",
    justifyContent: "center",
    padding: Space.xs,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Space.xs },
  words: { flexShrink: 1 },
  half: { flex: 1 },
  label: { textAlign: "center", color: colors.textHeading },
  right: { textAlign: "right" },
  left: { textAlign: "left" },
  link: { textAlign: "center", textDecorationLine: "underline", color: colors.textLink },
  pressed: { opacity: Opacity._80 },
}));
