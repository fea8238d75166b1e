/*
 * Shows the chosen plan's offers as rows with an icon, texts and a link that opens the details.
 * The plan id selects both the offers and their analytics, which are matched by position. Each row
 * reports its own impression and clicks and keeps its own open state, while the sheet's reports
 * are handed on to the sheet.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { getGeneratedTestID, plainText } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { Words } from "@quarvel/ui/page-pieces";
import { useColors as useThemeColors } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useFollowedPlanId } from "../plan/useFollowedPlanId";
import type { FiberOffer, FiberOfferAnalytics, RewardsCard } from "../records";
import { text } from "../texts";
import { OfferDetailsSheet } from "./OfferDetailsSheet";

export const fiberPdpRewardsTitleTestId = getGeneratedTestID("fiber", "pdpRewards", "title");
export const generateFiberPdpRewardsItemLinkTestId = (position: number) =>
  getGeneratedTestID("fiber", "pdpRewards", `item_link_${position}`);

/** The offers that come with the chosen plan; a plan without any has no such card. */
export function FiberPdpRewardsCard({ cardData, cardLabels, cardAnalytics }: RewardsCard) {
  const styles = useStyles();
  const planId = useFollowedPlanId();
  // A plan without an entry gives an empty list, which ends in no card.
  const offers = cardData?.specialOffers?.[planId] ?? [];
  // Runs parallel to the offers: entry 1 belongs to offer 1, so neither list may be filtered or
  // sorted alone. A shorter list leaves the later offers without reports. The plan id in the rows'
  // keys makes another plan's rows mount afresh, with their sheets closed and their impressions
  // sent.
  const analytics = cardAnalytics?.specialOffers?.[planId] ?? [];
  if (offers.length === 0) return null;
  return (
    <View style={styles.card}>
      <Words isTitle testID={fiberPdpRewardsTitleTestId} styleName="headingSmBold" text={cardLabels?.title} />
      {offers.map((offer, index) => (
        <Reward key={`${planId} ${index}`} offer={offer} analytics={analytics[index]} position={index} />
      ))}
    </View>
  );
}

interface RewardProps {
  offer: FiberOffer;
  analytics?: FiberOfferAnalytics;
  position: number;
}

/**
 * The default covers an offer without analytics, which then shows and opens as usual but reports
 * nothing.
 */
function Reward({ offer, analytics = {}, position }: RewardProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const { impressionEvent, impressionClick } = analytics;
  // Sent after mounting, and again only if another event object arrives; opening or closing the
  // sheet does not repeat it.
  useEffect(() => {
    if (impressionEvent) AnalyticsManager.sendRNImpression(impressionEvent);
  }, [impressionEvent]);

  // Reports each press, not just the first, and then opens the sheet. The sheet opens whether or
  // not there is an event to send.
  function open() {
    if (impressionClick) AnalyticsManager.sendRNImpressionClick(impressionClick);
    setIsOpen(true);
  }
  return (
    <View style={styles.reward}>
      <FiberPdpRewardItemIcon iconUri={offer.offerDetailsIconUrl} />
      <View style={styles.words}>
        <Words styleName="headingXsMedium" text={offer.title} />
        <Words styleName="legalRegular" color="textLegal" text={plainText(offer.shortLegal)} />
        <Text
          testID={generateFiberPdpRewardsItemLinkTestId(position)}
          accessibilityRole="button"
          styleName="bodySmMedium"
          text={offer.offerDetailsLinkLabel || text("fiberProduct.offerDetails")}
          onPress={open}
          customStyle={styles.link}
        />
      </View>
      <OfferDetailsSheet
        offer={offer}
        reports={analytics.promoDetailsPage}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

function FiberPdpRewardItemIcon({ iconUri }: { iconUri?: string }) {
  const { BLUE } = useThemeColors();
  // An empty address counts as none and gets the packaged icon, in the same size and colour as a
  // remote one.
  if (!iconUri) return <MyQuarvelIcons.RewardCard1 size={IconSize._LG} color={BLUE} />;
  return <SvgUriSupportFallback uri={iconUri} fill={BLUE} width={IconSize._LG} height={IconSize._LG} />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    gap: Space.md,
    paddingHorizontal: Space.lg,
    paddingVertical: Space.lg,
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
  reward: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  link: { paddingVertical: Space.xs, color: colors.textLink },
}));
