/*
 * Supplies the inner content of an extra's button: name and price for one that can be chosen, name
 * and labels for one that comes along. The included kind exists in two designs that take the same
 * props, so a caller can swap one for the other. Both get their mode label from one helper, which
 * keeps the default wording the same in the two designs. Nothing here handles presses or holds
 * state.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Words } from "@quarvel/ui/page-pieces";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { text } from "../texts";
import { IncludedRow } from "./IncludedRow";

interface SelectableContentProps {
  addonName: string;
  formattedPrice: string;
  recurrenceLabel: string;
}

/** An extra that can be chosen, in the classic design. */
export function FiberAddonButtonSelectableContent(props: SelectableContentProps) {
  // Colours come from the theme, so the styles are made by a hook and have to be read inside the
  // component.
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.inset]}>
      <TextWithStyle styleName="subtitleMedium" text={props.addonName} customStyle={styles.name} />
      <View style={styles.end}>
        <TextWithStyle styleName="bodyMedium" text={props.formattedPrice} customStyle={styles.price} />
        <TextWithStyle styleName="bodyXsRegular" text={props.recurrenceLabel} customStyle={styles.quiet} />
      </View>
    </View>
  );
}

/**
 * Shared by the classic and the newer included content; a prop added here reaches both.
 */
interface IncludedContentProps {
  addonName: string;
  /** Of its own it says "Included". */
  modeLabel?: string;
  /** "with Lumaro Pro" */
  bundleLabel?: string;
  disclaimerLabel?: string;
}

/**
 * `||` and not `??`, so an empty label from the record also turns into the translated "Included".
 * The bundle and disclaimer labels have no such default.
 */
const modeLabelOf = ({ modeLabel }: IncludedContentProps) => modeLabel || text("fiberAddOns.included");

/** An extra that comes along, in the classic design. */
export function FiberAddonButtonNonSelectableContent(props: IncludedContentProps) {
  // Unlike the selectable row this one has no horizontal inset, and its end column may shrink, as
  // a bundle label can be much longer than a price.
  const styles = useStyles();
  return (
    <View>
      <View style={styles.row}>
        <TextWithStyle styleName="subtitleMedium" text={props.addonName} customStyle={styles.name} />
        <View style={[styles.end, styles.shrinking]}>
          <TextWithStyle styleName="bodyXsRegular" text={modeLabelOf(props)} customStyle={styles.quiet} />
          <TextWithStyle styleName="bodyXsRegular" text={props.bundleLabel} customStyle={styles.quiet} />
        </View>
      </View>
      <View style={styles.line} />
      <TextWithStyle styleName="legalRegular" text={props.disclaimerLabel} customStyle={styles.disclaimer} />
    </View>
  );
}

/** The same in the newer design. */
export function FiberAddonsExtendersIncludedWithLumaroProContent(props: IncludedContentProps) {
  // The row is given no description, so its start column carries the name alone; the disclaimer
  // goes below the row across the full width.
  return (
    <View style={{ gap: Space.lg }}>
      <IncludedRow title={props.addonName} modeLabel={modeLabelOf(props)} bundleLabel={props.bundleLabel} />
      <Words styleName="legalRegular" color="textLegal" text={props.disclaimerLabel} />
    </View>
  );
}

/**
 * `name` may shrink, so a long name wraps within the row. The price column has no `flexShrink` and
 * keeps its width beside it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.M,
    marginVertical: Spacing.L,
  },
  inset: { marginHorizontal: Spacing.M },
  name: { flexShrink: 1, color: colors.HIGH_EMPHASIS },
  end: { alignItems: "flex-end" },
  shrinking: { flexShrink: 1 },
  price: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  line: { height: 1, backgroundColor: colors.GRAY_300 },
  disclaimer: { marginTop: Spacing.M, marginBottom: Spacing.L, color: colors.MEDIUM_EMPHASIS },
}));
