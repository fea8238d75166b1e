/*
 * Puts the product page together from the address, the title, the product cards, the legal block
 * and a footer with the price and the button. Each scroll of the card list goes to two helpers:
 * one fades the title into the header, the other notes whether the legal block has been read. A
 * press on the button runs through goOn, which asks the customer to read first, opens the
 * booster's configuration or moves to the checkout. With large text the footer leaves the screen's
 * edge and becomes the end of the list.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { deviceConfig } from "@quarvel/core/config";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { boosterOf, type ProductCard, useCachedWbbFeed } from "@quarvel/features/wbb/feed";
import {
  CheckoutNavigationSource,
  WbbAnalyticsComponentIds,
  WbbAnalyticsPageIds,
  WbbStackScreenName,
} from "@quarvel/features/wbb/names";
import { useMoveToCheckout } from "@quarvel/features/wbb/to-checkout";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { type ScrollView, View } from "react-native";
import { openSupport } from "../address/openSupport";
import { ServiceAddress } from "../address/ServiceAddress";
import {
  createPDPDisabledLetsGoLinkClickAnalyticIDs,
  createPDPLetsGoLinkClickAnalyticIDs,
  createPDPPageLoadAnalyticIDs,
  createRewardBannerLinkClickAnalyticIDs,
} from "../analyticsIds";
import { ProductDetailsCardList } from "../cards/ProductDetailsCardList";
import { PdpLegals } from "../legal/PdpLegals";
import { WbbFooterPriceSummary } from "../price/WbbFooterPriceSummary";
import { RewardBanner } from "../reward/RewardBanner";
import { RewardDynamicModal } from "../reward/RewardDynamicModal";
import { text } from "../texts";
import { PdpHeader } from "./PdpHeader";
import { useCheckoutLoadSpinner } from "./useCheckoutLoadSpinner";
import { useFadingTitle } from "./useFadingTitle";
import { useLegals } from "./useLegals";

const CHANGE_ADDRESS_SHEET = "wbbProductChangeAddress";
/** In seconds. */
const TOAST_TIMEOUT = 3;
/**
 * Two seconds more while a screen reader is on, since the toast's action has to be reached before
 * it goes.
 */
const ACCESSIBILITY_TOAST_TIMEOUT = 5;
/**
 * One array for all renders, so that a feed without cards does not hand the list a new one each
 * time.
 */
const NO_CARDS: ProductCard[] = [];

/** Velora as it is offered at one address. */
export function ProductDetailsPage() {
  // The labels fall back to an empty object within the selector, so the code below has to guard
  // only against missing parts of them.
  const {
    productCards = NO_CARDS,
    labels,
    hasBooster,
  } = useCachedWbbFeed((feed) => ({
    productCards: feed.productCards,
    labels: feed.labels?.productDetailsPage ?? {},
    hasBooster: !!boosterOf(feed.productsAndOffers),
  }));
  const { pageLoad, linkClick } = useWbbAnalytics();
  const { showToastInfoWithAction } = useToastMessage();
  const isScreenReaderOn = deviceConfig.useScreenReaderEnabled();
  const list = useRef<ScrollView>(null);
  const title = useFadingTitle();
  // The URL decides two things that must go together: whether the sheet is shown and whether the
  // button waits for it. Without a URL nobody is kept waiting for a sheet that never loads.
  const factSheetUrl = labels.serviceFactSheet?.url;
  const legals = useLegals(!!factSheetUrl);
  const { loadingState, moveToCheckout, drawer } = useMoveToCheckout(CheckoutNavigationSource.LETS_GO);
  // Not the same as loadingState: the spinner stays on after loading has ended, until the move
  // fails or the page gets the focus again.
  const isMoving = useCheckoutLoadSpinner(loadingState);
  const [isRewardOpen, setIsRewardOpen] = useState(false);
  const isTextLarge = useIsTextLarge();
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  usePageColor("uiRibbonBackgroundWhite");
  useReportPageOnFocus(() => pageLoad(createPDPPageLoadAnalyticIDs()), []);

  function goOn() {
    // An incomplete button still takes presses, so this check is what holds the customer back.
    // Such a press is reported under an ID of its own and not as a step forward.
    if (!legals.areRead) return askToRead();
    linkClick(createPDPLetsGoLinkClickAnalyticIDs());
    // With a booster on offer the configuration comes first and no checkout is started here.
    // Otherwise the promise is not awaited, because progress and failure arrive through
    // loadingState.
    if (hasBooster) rootNavigation.navigate(WbbStackScreenName.WBB_CONFIGURATION);
    else void moveToCheckout();
  }

  function askToRead() {
    // An empty label from the feed gives way to the app's own text too, which ?? would not do. The
    // target of the scroll is worked out when the action is pressed, so a layout that changed
    // while the toast was up is taken into account.
    showToastInfoWithAction({
      text: labels.serviceFactSheet?.toastMessageLabel || text("wbbProduct.readFirst"),
      actionButtonLabel: labels.serviceFactSheet?.toastCtaLabel || text("wbbProduct.showMe"),
      action: () => list.current?.scrollTo({ y: legals.top() }),
      // Whoever can't see it would not know why nothing happens.
      shouldFocusUsingAccessibility: true,
      toastCustomTimeout: isScreenReaderOn ? ACCESSIBILITY_TOAST_TIMEOUT : TOAST_TIMEOUT,
    });
    linkClick(createPDPDisabledLetsGoLinkClickAnalyticIDs());
  }

  // Stands in one of two places: below the list, or with large text inside it. The view around the
  // inner place is there in both cases and reports its height to legals. On a page 1600 long with
  // a legal block of 400, an empty view puts the block's top at 1200, and a footer of 200 inside
  // it at 1000.
  const footer = (
    <WbbFooterPriceSummary
      buttonLabel={text("wbbProduct.letsGo")}
      isBusy={isMoving}
      isIncomplete={!legals.areRead}
      onPress={goOn}
    >
      <RewardBanner
        {...labels.rewardBanner}
        onPress={() => {
          linkClick(createRewardBannerLinkClickAnalyticIDs());
          setIsRewardOpen(true);
        }}
      />
    </WbbFooterPriceSummary>
  );

  return (
    <View style={{ flex: 1, backgroundColor }}>
      <ProductDetailsCardList
        pdpListRef={list}
        feedCards={productCards}
        onScroll={(view, pageHeight) => {
          // The title needs only the scroll position. The legal block needs the page's length as
          // well, because its place is counted from the page's end.
          title.fade(view.top);
          legals.look(view, pageHeight);
        }}
        headerComponent={
          <>
            <ServiceAddress
              actionSheetId={CHANGE_ADDRESS_SHEET}
              analyticsPageId={WbbAnalyticsPageIds.PDP}
              analyticsServiceAddressButtonComponentId={WbbAnalyticsComponentIds.PDP.ServiceAddress}
              onContactSupport={openSupport}
            />
            <PdpHeader {...title.receivers} />
          </>
        }
        footerComponent={
          <>
            <PdpLegals
              shouldDisplaySFS={!!factSheetUrl}
              shouldDisplayTerms
              serviceFactSheetLabels={{ htmlContentUrl: factSheetUrl }}
              {...legals.receivers}
            />
            <View onLayout={legals.measureBelow}>{isTextLarge && footer}</View>
          </>
        }
      />
      {!isTextLarge && footer}
      <RewardDynamicModal
        isVisible={isRewardOpen}
        labels={labels.rewardBanner}
        analyticsPageId={WbbAnalyticsPageIds.PDP}
        onClose={() => setIsRewardOpen(false)}
      />
      {drawer}
    </View>
  );
}
