/*
 * Holds the small parts from which card rows are built: names, values, statuses, dividers and the
 * block for a service with its total. They keep no state and take their look from one shared style
 * hook that follows the theme's colours. Those that show a single text return nothing when it is
 * missing, so callers can place them without checks. `Pair` sets the layout of name and value,
 * both for ordinary rows and for the service block.
 */
import { type ListRow, type TotalRecord, withDollar } from "@quarvel/features/dialog";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  FontFamily,
  FontWeight,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { layout } from "../answer/layout";

/** A name and its value; with large text the value moves under the name. */
export function Pair({ name, value }: { name: ReactNode; value: ReactNode }) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  // With large text both styles drop out as `false`, and the views fall back to React Native's
  // default column, which puts the value below the name.
  return (
    <View style={!isStacked && styles.pair}>
      <View style={!isStacked && styles.name}>{name}</View>
      <View style={!isStacked && styles.value}>{value}</View>
    </View>
  );
}

interface DisplayNameProps {
  displayName?: string;
  showBold?: boolean;
  /** Makes the name a link. */
  onPress?: () => void;
}

/**
 * The styles are read before the early return, because a hook may not be skipped when the name is
 * missing on some renders. `onPress` decides both the underline and the wrapper: without it the
 * bare text is returned, with no button role.
 */
export function DisplayName({ displayName, showBold, onPress }: DisplayNameProps) {
  const styles = useStyles();
  if (!displayName) return null;
  const style = [!showBold && styles.regular, onPress && styles.underlined];
  const name = <Text styleName="headingXsMedium" text={displayName} customStyle={style} />;
  if (!onPress) return name;
  return (
    <Pressable testID="display-name" role="button" hitSlop={Space.sm} onPress={onPress}>
      {name}
    </Pressable>
  );
}

/**
 * The row style goes on the outer element in both forms, so the whole width of a clickable row can
 * be tapped, not just its name. A row without `onPress` keeps the height and the line below but
 * gets no chevron.
 */
export function DisplayNameWithArrows(props: DisplayNameProps & { showDivider: boolean }) {
  const { displayName, showBold, onPress, showDivider } = props;
  const styles = useStyles();
  if (!displayName) return null;
  const row = [layout.row, styles.arrowRow, showDivider && styles.ruled];
  const style = [layout.fill, !showBold && styles.regular, onPress && styles.link];
  const name = <Text styleName="headingSmMedium" text={displayName} customStyle={style} />;
  if (!onPress) return <View style={row}>{name}</View>;
  return (
    <Pressable testID="display-name-with-arrow" role="button" onPress={onPress} style={row}>
      {name}
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </Pressable>
  );
}

export function DisplayText({ value }: { value?: string | number }) {
  const styles = useStyles();
  // The test names undefined and empty text instead of checking for a falsy value, so an amount of
  // 0 is still drawn, as "0".
  if (value === undefined || value === "") return null;
  const style = typeof value === "number" && styles.regular;
  return <Text styleName="headingXsMedium" text={String(value)} customStyle={[styles.figures, style]} />;
}

export function DisplayStatus({ displayStatus }: { displayStatus?: string }) {
  if (!displayStatus) return null;
  // The words are matched anywhere and in any case: "Cancelled" and "COMPLETED" get the medium
  // weight, "Pending" the regular one.
  const isFinal = /cancel|complete/i.test(displayStatus);
  return <Text styleName={isFinal ? "bodySmMedium" : "bodySmRegular"} text={displayStatus} />;
}

export function SubDescriptionBox({ words }: { words: string }) {
  const styles = useStyles();
  return words ? <Text styleName="bodyBaseRegular" text={words} customStyle={styles.subtle} /> : null;
}

/**
 * The default for `total` covers a card that has none: label and total are then undefined, and the
 * service's own line is still drawn.
 */
export function ServiceList({ listItem, total = {} }: { listItem: ListRow; total?: TotalRecord }) {
  const line = (words?: string) => <Text styleName="bodySmMedium" text={words} />;
  // An undefined `footerLabelTotal` leaves the value side empty, so `withDollar` is never called
  // with it.
  const { footerLabel, footerLabelTotal, terms } = total;
  return (
    <View style={layout.lines}>
      <Pair name={line(listItem.serviceName)} value={line(withDollar(listItem.devicePlanCost ?? ""))} />
      <SmallDivider />
      <Pair
        name={line(footerLabel)}
        value={footerLabelTotal !== undefined && line(withDollar(footerLabelTotal))}
      />
      {!!terms && <Text styleName="bodyXsMedium" text={terms} />}
    </View>
  );
}

export function SmallDivider() {
  return <View testID="small-divider" style={useStyles().smallDivider} />;
}

export function LargeDivider() {
  return <View testID="large-divider" style={useStyles().largeDivider} />;
}

/**
 * In `Pair` the name may shrink and the value takes at most 60% of the width, so a long text on
 * either side wraps and does not push the other out. `figures` gives digits equal widths, which
 * keeps amounts in a column aligned.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  pair: { flexDirection: "row", justifyContent: "space-between", gap: Space.sm },
  name: { flexShrink: 1 },
  value: { maxWidth: "60%" },
  regular: { fontFamily: FontFamily.sansRegular, fontWeight: FontWeight.regular },
  figures: { fontVariant: ["tabular-nums"] },
  underlined: { textDecorationLine: "underline" },
  link: { color: colors.textLink },
  subtle: { color: colors.textBodySubtle },
  arrowRow: { minHeight: 44 },
  ruled: {
    paddingBottom: Space.xs,
    borderBottomWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
  },
  smallDivider: { height: Space._3Xs, marginVertical: Space._2Xs, backgroundColor: colors.fixedBrandBlue },
  largeDivider: { height: Space.md, marginVertical: Space.md, backgroundColor: colors.fixedBrandBlue },
}));
