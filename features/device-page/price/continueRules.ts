import { featureFlagsManager } from "@quarvel/core/flags";
import {
  AgnosticIntent,
  DEEP_LINK_PPO,
  DEEP_LINK_PPO_AAL,
  NumberPortInSelectionEnum,
  SelectedInstallment,
} from "@quarvel/features/buying/names";
import { getVariantPriceDetails, isDeviceAvailableBySaleStatus } from "@quarvel/features/buying/price";
import { missingCards } from "@quarvel/frame/pages/skeleton-page/context";
import type { DevicePageState, PriceSummaryCardData } from "../devicePage";
import { AgnosticCardNames } from "../names";

interface Purchasable {
  isAALIntent: boolean;
  saleStatus: string | undefined;
  /** The action of the link that led to a new line, and of one that led to an upgrade. */
  allDeepLinkAction?: string;
  upgradeDeepLinkAction?: string;
}

export function isAgnosticDeviceAvailableForPurchase({
  isAALIntent,
  saleStatus,
  allDeepLinkAction,
  upgradeDeepLinkAction,
}: Purchasable): boolean {
  const hasEarlyOrderLink = isAALIntent
    ? allDeepLinkAction === DEEP_LINK_PPO_AAL
    : upgradeDeepLinkAction === DEEP_LINK_PPO;
  const isFiltered = featureFlagsManager.getFeatureFlag(
    isAALIntent ? "SVC_ENABLE_FILTER_AAL_DEVICE_SALE_STATUS" : "SVC_ENABLE_FILTER_UPGRADE_DEVICE_SALE_STATUS",
  );
  return !isFiltered || isDeviceAvailableBySaleStatus(hasEarlyOrderLink, saleStatus);
}

export const isOnSaleFor = (
  { agnosticIntent, deepLinkAction }: DevicePageState,
  saleStatus: string | undefined,
): boolean =>
  isAgnosticDeviceAvailableForPurchase({
    isAALIntent: agnosticIntent === AgnosticIntent.AAL,
    saleStatus,
    allDeepLinkAction: deepLinkAction,
    upgradeDeepLinkAction: deepLinkAction,
  });

/**
 * Whether everything is settled that Continue needs. The shop has a rule of its own for each product page: on this one
 * who has wireless service may leave a new line's number open, on the others who has none yet.
 */
export function getAgnosticIsButtonEnabled(
  needsNumber: boolean,
  isAvailable: boolean,
  hasError: boolean,
  numberOption: string | undefined,
  isPaidMonthly: boolean,
  isWirelessUser: boolean,
  isTradeInAnswered: boolean,
  isTradeInOffered: boolean,
): boolean {
  if (isPaidMonthly && isTradeInOffered && !isTradeInAnswered) return false;
  if (!isAvailable || hasError) return false;
  if (!needsNumber) return true;
  const isOn = featureFlagsManager.getFeatureFlag.bind(featureFlagsManager);
  return (
    (isWirelessUser && isOn("SVC_NUMBER_PORT_IN_IS_WIRELESS_CHECK")) ||
    numberOption !== NumberPortInSelectionEnum.NOTHING_SELECTED ||
    !isOn("SVC_NUMBER_PORT_IN")
  );
}

/** What keeps a customer from going on, in the order in which it is worth telling. */
export type Obstacle =
  "notOnSale" | "noIntent" | "noLine" | "notLoaded" | "noPrice" | "soldOut" | "tradeInOpen" | "numberOpen";

export function obstacleOf(
  page: DevicePageState,
  { variants, saleStatus, soldOut = [] }: PriceSummaryCardData,
  numberOption: string | undefined,
): Obstacle | undefined {
  const { agnosticIntent, selectedSku, isTradeInOffered = false } = page;
  const isAALIntent = agnosticIntent === AgnosticIntent.AAL;
  const isAvailable = isOnSaleFor(page, saleStatus);
  const error = errorOf();
  const isTradeInAnswered = !!page.isAnyTradeInOptionSelected;
  const isPaidMonthly = page.selectedInstallment === SelectedInstallment.MONTHLY;
  // Without its card nobody can choose one.
  const isNumberMissing = missingCards(page, [AgnosticCardNames.AGNOSTIC_NUMBER_PORT_IN_CARD]).length > 0;
  const isEnabled = getAgnosticIsButtonEnabled(
    isAALIntent && !isNumberMissing,
    isAvailable,
    !!error,
    numberOption,
    isPaidMonthly,
    !!page.isWirelessUser,
    isTradeInAnswered,
    isTradeInOffered,
  );
  if (isEnabled) return undefined;
  if (!isAvailable) return "notOnSale";
  return error ?? (isPaidMonthly && isTradeInOffered && !isTradeInAnswered ? "tradeInOpen" : "numberOpen");

  function errorOf(): Obstacle | undefined {
    if (!agnosticIntent) return "noIntent";
    if (!isAALIntent && !(page.ban && page.subscriber)) return "noLine";
    // The card that chooses a color has failed.
    if (!selectedSku) return "notLoaded";
    const chosen = getVariantPriceDetails(
      variants,
      selectedSku,
      page.selectedInstallment,
      page.selectedTrevant,
    );
    if (chosen?.price === undefined) return "noPrice";
    return soldOut.includes(selectedSku) ? "soldOut" : undefined;
  }
}
