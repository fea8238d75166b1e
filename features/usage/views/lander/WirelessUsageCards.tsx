/*
 * Draws the hotspot, calls and texts cards for the line or account picked on the wireless lander.
 * Totals arrive already summed by the caller; the only figure looked up here is the hotspot
 * allowance, which decides whether the hotspot card appears and how its text and bar read. One
 * inner helper gives the cards their title and press handler, so a press on any of them goes
 * through handleWirelessCardPress with the card's own type. With large system text the calls and
 * texts cards stand one above the other, otherwise they share a row.
 */
import {
  ACCOUNT_CTN_HOUSE,
  dataPointInfoText,
  getHotSpotAllowanceByTimeRange,
  hotspotPercent,
  type TimeRangeSelection,
  UNLIMITED_ALLOCATION,
  type UsageTotals,
} from "@quarvel/features/usage/calculations";
import type { WirelessUsage } from "@quarvel/features/usage/state";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "../texts";
import { handleWirelessCardPress } from "./wirelessCardPress";

/**
 * The totals must belong to the same lineId and range that are passed beside them. Nothing here
 * checks that, and a mismatch would set one line's bytes against another line's allowance.
 */
interface WirelessUsageCardsProps {
  usage: WirelessUsage;
  ban: string;
  lineId: string;
  range: TimeRangeSelection;
  totals: UsageTotals;
}

/** A line's hotspot, calls and texts, or the whole account's. */
export function WirelessUsageCards({ usage, ban, lineId, range, totals }: WirelessUsageCardsProps) {
  const styles = useStyles();
  const isTextLarge = useIsTextLarge();
  // A single line shows its hotspot card as soon as an allowance is found, even with 0 bytes used.
  // The whole account shows it only once some hotspot data was used.
  const allowance = getHotSpotAllowanceByTimeRange(usage.hotspotAllocation, range, lineId);
  // Allowances are each line's own, so the account's hotspot has none.
  const isHotSpotAvailable = lineId === ACCOUNT_CTN_HOUSE ? totals.hotspot > 0 : allowance !== undefined;

  // Builds the props that the cards have in common, to be spread into each one. The type picks the
  // title's label and is also what the press handler reports.
  function card(type: "hotspot" | "calls" | "texts") {
    const title = text(`dataUsage.${type}`);
    // Stays undefined when no carousel entry has this id or the entry has no lineNumber; the press
    // handler accepts that.
    const ctn = usage.carousel.find(({ id }) => id === lineId)?.lineNumber;
    const { detailsUrl: url, analytics } = usage;
    return {
      title,
      // Only the site's page shows more.
      onPress: url ? () => handleWirelessCardPress({ type, title, url, ban, ctn, analytics }) : undefined,
    };
  }

  // Call time is rounded to whole minutes, so 12.4 reads as 12 and 12.5 as 13.
  return (
    <View style={styles.cards}>
      {isHotSpotAvailable && (
        <WirelessHotSpotUsageCard {...card("hotspot")} bytes={totals.hotspot} allowance={allowance} />
      )}
      <View style={isTextLarge ? styles.stacked : styles.pair}>
        <WirelessUsageDetailCard
          {...card("calls")}
          icon="Phone"
          value={text("dataUsage.minutes", { minutes: Math.round(totals.callDuration) })}
        />
        <WirelessUsageDetailCard {...card("texts")} icon="Message2" value={String(totals.textCount)} />
      </View>
    </View>
  );
}

interface CardProps {
  title: string;
  onPress?(): void;
}

/**
 * With an allowance the text reads as used out of that amount, and without one it is the used
 * amount alone. The unlimited marker has to be tested first, or it could be printed as if it were
 * an amount.
 */
function hotspotText(bytes: number, allowance?: string) {
  const used = dataPointInfoText(bytes);
  if (allowance === UNLIMITED_ALLOCATION) return text("dataUsage.usedOfUnlimited", { used });
  return allowance ? text("dataUsage.usedOfAllowance", { used, allowance }) : used;
}

/**
 * The bar needs a finite allowance to measure against, so an unlimited or absent one leaves the
 * text alone on the card.
 */
function WirelessHotSpotUsageCard({
  title,
  onPress,
  bytes,
  allowance,
}: CardProps & { bytes: number; allowance?: string }) {
  const styles = useStyles();
  return (
    <CardContainer onPress={onPress}>
      <View style={styles.card}>
        <View style={styles.hotspot}>
          <MyQuarvelIconByName name="Hotspot" size={IconSize._MD} colorKey="iconNeutral" />
          <Text styleName="headingXsMedium" text={title} customStyle={styles.title} />
          <Text styleName="bodySmRegular" text={hotspotText(bytes, allowance)} customStyle={styles.subtle} />
        </View>
        {allowance && allowance !== UNLIMITED_ALLOCATION ? (
          <UsageIndicator value={hotspotPercent(bytes, allowance)} />
        ) : null}
      </View>
    </CardContainer>
  );
}

/**
 * The hook inside the JSX runs on every render, as React requires. With large text the style
 * becomes false, which React Native ignores, and the card keeps its full width.
 */
function WirelessUsageDetailCard({
  title,
  onPress,
  icon,
  value,
}: CardProps & { icon: IconName; value: string }) {
  const styles = useStyles();
  return (
    <View style={!useIsTextLarge() && styles.half}>
      <CardContainer onPress={onPress}>
        <View style={styles.card}>
          <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconNeutral" />
          <View>
            <Text styleName="headingMdMedium" text={value} customStyle={styles.title} />
            <Text styleName="bodySmRegular" text={title} customStyle={styles.subtle} />
          </View>
        </View>
      </CardContainer>
    </View>
  );
}

/**
 * Two halves with flex 1 split the row evenly. In the stacked column the same flex would act on
 * height instead of width, so it is left off there.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  cards: { paddingHorizontal: Space.lg, gap: Space.sm },
  pair: { flexDirection: "row", gap: Space.sm },
  stacked: { gap: Space.sm },
  half: { flex: 1 },
  card: { padding: Space.md, gap: Space.sm },
  hotspot: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Space.xs },
  title: { flexGrow: 1, color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
}));
