/*
 * Shows the chosen plan's offers in a carousel on a coloured ribbon band. The plan id selects the
 * offers, each is wrapped as the props of one carousel item, and the item opens its own details
 * sheet. Without offers there is no band either.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import { useFollowedPlanId } from "../plan/useFollowedPlanId";
import type { FiberOffer, SpecialOffersCard } from "../records";
import { OfferDetailsSheet } from "./OfferDetailsSheet";

export const specialOfferItemViewTestId = getGeneratedTestID("fiberPdp", "View", "FiberPdpSpecialOfferItem");

export const FiberPdpSpecialOfferItemIconName = {
  PIGGY_BANK: "PiggyBank",
  OFFER: "Offer",
  REWARD_CARD: "RewardCard1",
  CHECK: "Check",
} as const;

/** By the names that their pictures have on the carrier's site. */
const ICONS: [file: string, icon: string][] = [
  ["piggy-bank", FiberPdpSpecialOfferItemIconName.PIGGY_BANK],
  ["icon_offer", FiberPdpSpecialOfferItemIconName.OFFER],
  ["reward-card", FiberPdpSpecialOfferItemIconName.REWARD_CARD],
];

/**
 * The first entry whose name occurs anywhere in the address wins, and case matters. An address
 * that ends in reward-card.svg gives RewardCard1; an unlisted picture, or none, gives Check.
 */
const iconOf = ({ offerDetailsIconUrl = "" }: FiberOffer) =>
  ICONS.find(([file]) => offerDetailsIconUrl.includes(file))?.[1] ?? FiberPdpSpecialOfferItemIconName.CHECK;

/** The next offer peeks in beside the first. */
const MULTIPLE_ITEM_WIDTH_RATIO = 0.8;

/** The offers that come with the chosen plan; a plan without any has no such card. */
export function FiberPdpSpecialOffersCardFs({ specialOffers, index = 0 }: SpecialOffersCard) {
  const color = useColors("uiRibbonBackgroundBlue");
  // Each item carries Space.sm as padding on its right, which is added to the page width so that
  // the visible part of a lone offer leaves equal margins. If Space.lg were 16 and Space.sm 8, a
  // window of 390 would give 366, of which 358 show; with two offers a page takes 80 percent,
  // 292.8.
  const { width } = useWindowSize();
  const planId = useFollowedPlanId();
  const offers = specialOffers?.[planId];
  // The carousel hands each entry to its item as props, hence the wrapping object. The memo keeps
  // the array the same until the plan's offers change.
  const itemData = useMemo(() => offers?.map((item) => ({ item })) ?? [], [offers]);
  if (itemData.length === 0) return null;
  // An offer brings the space beside it.
  const room = width - 2 * Space.lg + Space.sm;
  return (
    <FiberCardFsRibbonContainer background={{ color }} cardSkeletonIndex={index}>
      <View style={styles.offers}>
        <Carousel
          // Another plan's offers begin with the first.
          key={planId}
          item={FiberPdpSpecialOfferItem}
          itemData={itemData}
          pageWidth={itemData.length > 1 ? room * MULTIPLE_ITEM_WIDTH_RATIO : room}
        />
      </View>
    </FiberCardFsRibbonContainer>
  );
}

/**
 * The open state belongs to the item, so one offer's sheet opens without touching the others. No
 * reports are passed to the sheet here.
 */
function FiberPdpSpecialOfferItem({ item }: { item: FiberOffer }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View testID={specialOfferItemViewTestId} style={styles.item}>
      <Rows>
        <Row
          icon={<MyQuarvelIconByName name={iconOf(item)} size={IconSize._LG} colorKey="iconActive" />}
          title={item.title}
          description={item.shortLegal}
          onPress={() => setIsOpen(true)}
        />
      </Rows>
      <OfferDetailsSheet offer={item} isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

/**
 * The band's content has a margin on the left but none on the right, which leaves room for the
 * next offer at that edge.
 */
const styles = StyleSheet.create({
  offers: { marginLeft: Space.lg, marginVertical: Space.lg },
  item: { flexGrow: 1, paddingRight: Space.sm, paddingVertical: Space._3Xs },
});
