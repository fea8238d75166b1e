/*
 * Gives the blocks of an answer their shared spacing, panel and link button. Spacing needs no
 * colours and is a static sheet; what depends on colours comes from a hook and can be read only
 * while a component draws.
 */
import { Button, type TextButtonProps } from "@quarvel/ui/design-system/button";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View, type ViewProps } from "react-native";

export const layout = StyleSheet.create({
  blocks: { gap: Space.md },
  column: { gap: Space.sm },
  lines: { gap: Space._3Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  chips: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.xs, rowGap: Space.sm },
  centred: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: Space.md },
  sheet: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  fill: { flex: 1 },
  button: { maxWidth: "100%" },
});

/** The outlined ground of a card or a form. */
export function Panel({ isTinted = false, ...props }: ViewProps & { isTinted?: boolean }) {
  const styles = useStyles();
  // The style stands after the spread props, so the panel keeps its look whatever `style` is
  // passed.
  return <View {...props} style={[styles.panel, isTinted && styles.tinted]} />;
}

/** A frameless button that lines up with the text around it. */
export function LinkButton(props: TextButtonProps) {
  const styles = useStyles();
  // Here the props come last: a caller's `style` or `textStyle` replaces the link's own and is not
  // merged with it.
  return <Button variant="frameless" style={styles.link} textStyle={styles.linkText} {...props} />;
}

/**
 * `tinted` is laid over `panel` and takes its border away. `link` drops the padding so that its
 * words start at the edge, but keeps a height of 44 to press.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  tinted: { borderWidth: BorderWidth.none, backgroundColor: colors.uiContainersNestedGray },
  link: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    minHeight: 44,
    paddingHorizontal: 0,
    paddingVertical: 0,
  },
  linkText: { textAlign: "left", color: colors.textLink },
}));
