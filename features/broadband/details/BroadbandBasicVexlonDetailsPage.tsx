/*
 * Renders the add-on details page under one skeleton page key, used as both its id and its name,
 * and settles which record goes along for the close button's click.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { VeloraVexlonDetailsSkeletonPageName } from "@quarvel/features/broadband/names";
import { BroadbandAddonDetailsPage } from "@quarvel/features/broadband/pieces";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";

const { VELORA_VEXLON_DETAILS_PAGE } = VeloraVexlonDetailsSkeletonPageName;

const defaultCloseButtonLinkClickAnalytics = {
  linkName: "Close_x",
  linkPosition: LinkPosition.HEADER,
  linkDestinationUrl: "/myquarvelapp/virtual/buy/internet/productdetails",
};

/**
 * The caller's record wins. The default steps in when the screen was opened without params, or
 * with params that leave the record out.
 */
export const BroadbandBasicVexlonDetailsPage = ({ route }: ScreenProps<"BasicVexlonDetails">) => (
  <BroadbandAddonDetailsPage
    skeletonPageId={VELORA_VEXLON_DETAILS_PAGE}
    skeletonPageName={VELORA_VEXLON_DETAILS_PAGE}
    linkClickAnalytics={route.params?.closeButtonLinkClickAnalytics ?? defaultCloseButtonLinkClickAnalytics}
  />
);
