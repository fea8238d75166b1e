/*
 * Shows the upgrade options of one line. The line is read from the route, its feed is fetched, and
 * the page shows the feed, a loading placeholder or an error. `Feed` draws the sections in a fixed
 * order, leaving out those without data, and keeps the upgrade button below the scrolling part.
 * Whether the programme card is selected is state of `Feed`, and it joins the link's parameters
 * when the button is pressed.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { SelectedTrevant } from "@quarvel/features/buying/names";
import { TrevantAnytimeCard } from "@quarvel/features/upgrade/trevant";
import { getLinkClickParams, HubText, LineHeader } from "@quarvel/features/wireless/hub-parts";
import { lineOfParams } from "@quarvel/features/wireless/line";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { type PageSubject, subjectOf } from "@quarvel/frame/pages/subject";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { SingleLineProgressBarWithSeparators } from "@quarvel/ui/library/usage-bars";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { InstallmentsAndUpgrade } from "./InstallmentsAndUpgrade";
import { createItemArray, getProgressItems, type OfferFeed, type UpgradeOffer } from "./offerFeed";
import { SpecialOffers } from "./SpecialOffers";
import { useGetTrevantOffersDataQuery } from "./state";
import { installmentsIds } from "./testIds";
import { text } from "./texts";

/** How far a line's installments have come, and what it may upgrade to. */
export function TrevantOffers({ route }: ScreenProps<"DeviceTrevantOffersPage">) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  const clearOfTabs = useBottomPaddingStyle();
  const line = subjectOf({ ...lineOfParams(route.params) });
  // Without a line number nothing is requested: `feed` stays undefined and `isFetching` false, so
  // `content` ends at the error. `currentData` belongs to the present line only, whereas RTK
  // Query's `data` would keep the previous line's offers while new ones load.
  const {
    currentData: feed,
    error,
    isFetching,
    refetch,
  } = useGetTrevantOffersDataQuery(line, { skip: !line.lineNumber });

  // The order of the checks matters. Data at hand is looked at before `isFetching`, so a refetch
  // of the same line does not replace the page with the placeholder. A reply without `device`
  // counts as not loaded.
  function content() {
    // A new subscriber number remounts `Feed` and so clears the selection held there; without the
    // key, a choice made for one line would carry over to the next.
    if (feed?.device) return <Feed key={feed.device.subscriberNumber} {...feed} line={line} />;
    if (isFetching) return <TrevantOffersLoading />;
    // RTK Query cannot refetch a query that was never started, so a retry is offered only when
    // there is a line number.
    return (
      <PageError
        title={text("upgradeOffers.notLoaded")}
        error={error}
        onRetry={line.lineNumber ? refetch : undefined}
      />
    );
  }

  return (
    <View testID={installmentsIds.trevantOffersPage} style={[{ flex: 1, backgroundColor }, clearOfTabs]}>
      {content()}
    </View>
  );
}

/**
 * The props are partial because the reply is, so every section here has to cope with its data
 * being absent.
 */
function Feed({
  device,
  installments,
  deviceProgress,
  specialOfferBanner,
  offers,
  trevant,
  upgrade,
  line,
}: Partial<OfferFeed> & { line: PageSubject }) {
  // Kept here and not in the card, because the button in the footer needs it as well. It starts
  // unselected on each mount.
  const [isTrevantSelected, setIsTrevantSelected] = useState(false);
  // `!!` turns the number of offers into a boolean; a bare 0 would be rendered as text outside a
  // `Text`, which React Native rejects. The footer stands outside the `ScrollView`, so the button
  // stays in view while the sections scroll.
  return (
    <>
      <ScrollView>
        <LineHeader {...device} />
        <View style={styles.sections}>
          {installments && <InstallmentsAndUpgrade {...installments} line={line} />}
          {deviceProgress && <DeviceProgress {...deviceProgress} />}
          {!!offers?.length && <SpecialOffers banner={specialOfferBanner} offers={offers} line={line} />}
          {trevant && (
            <TrevantAnytimeCard
              {...trevant}
              isTrevantSelected={isTrevantSelected}
              onSelect={setIsTrevantSelected}
            />
          )}
        </View>
      </ScrollView>
      {upgrade?.callToAction && (
        <ScreenFooter style={styles.footer}>
          <ButtonWithStyle
            variant="btnDefPrimaryFW"
            text={upgrade.callToAction.title}
            onPress={() => startUpgrade(upgrade, line, isTrevantSelected)}
          />
        </ScreenFooter>
      )}
    </>
  );
}

/** The page of the next phone begins with what was chosen here. */
function startUpgrade(offer: UpgradeOffer, line: PageSubject, isTrevantSelected: boolean) {
  // The click is reported before the navigation starts, and both are built from the same link.
  const { callToAction } = offer;
  const click = getLinkClickParams(callToAction.adb_reporting);
  // `items` from `createItemArray` is spread last and replaces an `items` that the click may bring
  // along; its other optional data is kept.
  AnalyticsManager.sendRNLinkClick({
    ...click,
    optionalData: { ...click.optionalData, ...createItemArray(offer) },
  });
  // Later spreads win: fields of the link override fields of the line with the same name, and the
  // choice made here overrides a `selectedTrevant` in the link's own `pageParams`. When nothing is
  // selected, `false` is spread, which adds no key. With `{ a: 1 }` in the link and the card
  // selected, the next page gets `a` and `selectedTrevant`.
  nativeFlowNavigationHandler.navigate({
    ...line,
    ...callToAction,
    pageParams: {
      ...callToAction.pageParams,
      ...(isTrevantSelected && { selectedTrevant: SelectedTrevant.TREVANT }),
    },
  });
}

/**
 * Unlike the installments bar with its many segments, this one is a single stretch; without a
 * `lengthPercent` it is drawn at 0.
 */
function DeviceProgress(progress: NonNullable<OfferFeed["deviceProgress"]>) {
  return (
    <View style={styles.progress}>
      <HubText text={progress.title} styleName="headingSmBold" accessibilityRole="header" />
      <HubText text={progress.paymentsDescription} styleName="bodySmRegular" colorKey="MEDIUM_EMPHASIS" />
      <View style={styles.row}>
        <MyQuarvelIcons.SmartphoneTradeIn size={24} colorKey="iconNeutral" />
        <View style={styles.bar}>
          <SingleLineProgressBarWithSeparators progressItems={getProgressItems(progress)} />
        </View>
      </View>
    </View>
  );
}

/**
 * At a width of 94% and centred, each block leaves 3% free on either side.
 */
const TrevantOffersLoading = () => (
  <View testID={installmentsIds.trevantOffersLoading}>
    <ShimmerEffect>
      <Block height={56} width="94%" radius="S" style={styles.placeholder} />
      <Block height={28} width="94%" radius="S" style={styles.placeholder} />
    </ShimmerEffect>
  </View>
);

const styles = StyleSheet.create({
  sections: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  progress: { gap: Spacing.XS },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  bar: { flex: 1 },
  footer: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.S },
  placeholder: { alignSelf: "center", marginTop: Spacing.M },
});
