/*
 * Draws the header of the older card from the same props, forms and words as
 * ServiceFactSheetFSHeader, so both agree on what counts as a short address. It differs in layout:
 * the label gets no colon here, and the link is not held to one line.
 */
import { ExclamationTriangleFilledOrangeSvg } from "@quarvel/ui/icons/exclamation";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { useSfsIds } from "../ids";
import type { ServiceFactSheetHeaderProps } from "../types";
import { headerFormOf, headerWordsOf } from "./headerForm";

/** Where the fact sheet holds, and the way to another address. */
export function ServiceFactSheetHeader(props: ServiceFactSheetHeaderProps) {
  const styles = useStyles();
  const ids = useSfsIds();
  const form = headerFormOf(props);
  const words = headerWordsOf(props);
  // Label and link are built once and then placed in one of two layouts. For a short address the
  // label's text is set to the right, next to the link.
  const label = (
    <TextWithStyle
      styleName="bodySmRegular"
      text={words.label}
      customStyle={[styles.label, form === "shortAddress" && styles.left]}
    />
  );
  // The handler is looked up at the press; without one, pressing does nothing.
  const link = (
    <ButtonWithStyle
      variant="btnDefLink"
      text={words.link}
      onPress={() => props.sfsHeaderButtonOnPress?.()}
    />
  );
  // Without the row style the header is a column, which puts a long address below its label.
  // Without an address, label and link share one view, so that they stack beside the icon and
  // don't line up with it as three parts of a row.
  return (
    <View testID={ids.header} style={[styles.header, form !== "longAddress" && styles.row]}>
      {form === "noAddress" && (
        <View testID={ids.headerIcon}>
          <ExclamationTriangleFilledOrangeSvg />
        </View>
      )}
      {form === "noAddress" ? (
        <View style={styles.words}>
          {label}
          {link}
        </View>
      ) : (
        <>
          <View style={styles.part}>{label}</View>
          <View style={styles.part}>{link}</View>
        </>
      )}
    </View>
  );
}

/**
 * The parts may shrink, so long words wrap within the row and don't push past its edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: { alignItems: "center", padding: Spacing.XS, backgroundColor: colors.NESTED_CARD_FL },
  row: { flexDirection: "row", justifyContent: "center", gap: Spacing.XS },
  words: { flexShrink: 1, alignItems: "center" },
  part: { flexShrink: 1 },
  label: { textAlign: "center", color: colors.MEDIUM_EMPHASIS },
  left: { textAlign: "right" },
}));
