/*
 * Holds the test ids of the product pages in one place, so that components and tests can name the
 * same element without repeating strings. Most are built by helpers from a name and the component
 * or group it belongs to.
 */
import { createIdsMap, getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";

/**
 * The names are looked up as written, and their capitals vary: "pdpCardTestId" but
 * "PdpInfoItemTestId".
 */
export const productTestIds = createIdsMap(
  [
    "pdpTitleViewTestId",
    "pdpContentFlatListTestId",
    "pdpCardTestId",
    "pdpCardVideoTestId",
    "PdpInfoItemTestId",
    "pdpCheckBackLaterRootContainerTestId",
    "pdpCheckBackLaterTextContainerTestId",
    "pdpFooterPriceSummaryTestId",
    "pdpLegalsContainerTestId",
    "serviceAddressHeaderTestId",
    "serviceAddressTestId",
    "serviceAddressViewTestId",
    "WbbPdpInfoPageFlatListTestId",
    "pdpInfoDescriptionCardTestId",
    "pdpInfoWarningCardsTestId",
    "pdpInfoListCardsTestId",
    "pdpInfoListCardDescriptionTestId",
    "wbbSpecificationsFlatListTestId",
    "wbbSpecificationsItemTestId",
    "wbbSpecificationsBottomLabelTestId",
  ],
  "Wbb",
);

export const wbbSfsId = "wbb";
export const wbbWebViewScrollViewTestId = setTestID("wbb", "htmlModal", "webViewScrollView");
export const wbbHtmlScrollViewTestId = setTestID("wbb", "htmlModal", "htmlScrollView");
/**
 * A plain string, not built by a helper: what stands here is the whole id.
 */
export const actionSheetContentTestId = "actionSheetContentTestId";

export const rewardBannerTestIds = {
  bannerTestId: setTestID("banner", "RewardBanner"),
  eyebrowTestId: setTestID("eyebrow", "RewardBanner"),
  headerTestId: setTestID("header", "RewardBanner", "header"),
};

/**
 * reward and rewardLegal mark the two faces of one sheet, so only one of them is on the screen at
 * a time.
 */
export const rewardDynamicModalTestsIds = {
  reward: getGeneratedTestID("reward", "RewardDynamicModal"),
  rewardLegal: getGeneratedTestID("rewardLegal", "RewardDynamicModal"),
  closeButton: getGeneratedTestID("closeBtn", "RewardDynamicModal"),
};
