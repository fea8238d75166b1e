/*
 * Gives the details of three fiber extras a page each, all drawn by the broadband details page.
 * `DetailsPage` joins a screen, whose parameters it reads, to the skeleton page that fills it.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { BroadbandAddonDetailsPage } from "@quarvel/features/broadband/pieces";
import {
  FiberExtenderDetailsSkeletonPageName,
  FiberLumaroProDetailsSkeletonPageName,
  FiberVexlonDetailsSkeletonPageName,
} from "@quarvel/features/fiber/names";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import type { FiberDetailsScreen } from "./openDetails";

/**
 * Reported for the close button when whoever opened the details gave no analytics.
 */
const defaultCloseButtonLinkClickAnalytics = {
  linkName: "Close_x",
  linkPosition: LinkPosition.HEADER,
  linkDestinationUrl: "/myquarvelapp/virtual/buy/internet/productdetails",
};

/**
 * `screen` and `page` must belong to the same extra: the type of `page` is a plain string, so the
 * compiler accepts a mismatch.
 */
function DetailsPage({ screen, page }: { screen: FiberDetailsScreen; page: string }) {
  // There may be no parameters at all; the default below covers that case too.
  const params = useScreenParams(screen);
  return (
    <BroadbandAddonDetailsPage
      skeletonPageId={page}
      skeletonPageName={page}
      linkClickAnalytics={params?.closeButtonLinkClickAnalytics ?? defaultCloseButtonLinkClickAnalytics}
    />
  );
}

export const FiberLumaroProDetailsPage = () => (
  <DetailsPage
    screen="FiberLumaroProDetails"
    page={FiberLumaroProDetailsSkeletonPageName.FIBER_LUMARO_PRO_DETAILS_PAGE}
  />
);
export const FiberVexlonDetailsPage = () => (
  <DetailsPage
    screen="FiberVexlonDetails"
    page={FiberVexlonDetailsSkeletonPageName.FIBER_VEXLON_DETAILS_PAGE}
  />
);
export const FiberExtendersDetailsPage = () => (
  <DetailsPage
    screen="FiberExtenderDetails"
    page={FiberExtenderDetailsSkeletonPageName.FIBER_EXTENDER_DETAILS_PAGE}
  />
);
