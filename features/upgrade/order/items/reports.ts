/*
 * Reports the two "Continue" presses of the upgrade: the one that picks a line and the one that
 * settles on a new phone. Each builds its items into one data object, with JSON texts, the product
 * text and the raw items side by side, and `reportContinue` submits it under the page's name. A
 * press on a link to legal terms is reported apart, as a click without such data.
 */
import {
  analyticsHandler,
  FlowCodeValues,
  LinkPosition,
  type OptionalData,
  OptionalDataFields,
  PageName,
  SuccessfulStatusCodeAndFlag,
} from "@quarvel/core/analytics";
import type { DeviceSelectionItem, PriceEntry, SelectedDeviceParams } from "@quarvel/features/upgrade/state";
import type { UpgradeAnalyticsItem } from "./analyticsItems";
import { analyticAddToCartPageUrl, deviceUpgrade } from "./pages";
import { getProductValue } from "./productString";

const analyticUpgradeEventCode = "myQuarvel_Upgrade_Continue_Submit";

const CONTINUE = { linkName: "Continue", linkPosition: LinkPosition.FOOTER };

/** The way to a price's full terms was pressed. */
export const reportLegalLink = (linkName: string): void =>
  analyticsHandler.trackLinkClick(
    { linkName, linkPosition: LinkPosition.BODY },
    {},
    deviceUpgrade({ pageName: PageName.CHOOSE_NEW_DEVICE }),
  );

/**
 * The page name goes in twice, by itself and through the page model, so both have to come from the
 * same argument.
 */
const reportContinue = (pageName: string, data: OptionalData) =>
  analyticsHandler.trackSubmitEvent(
    CONTINUE,
    data,
    pageName,
    analyticAddToCartPageUrl,
    [],
    analyticUpgradeEventCode,
    deviceUpgrade({ pageName }),
  );

/**
 * Serves the picked line and the other lines alike. A line without a SKU keeps its item, with an
 * empty `itemSku`.
 */
const itemOfLine = ({
  skuId = "",
  deviceDisplayName,
  eligible,
}: SelectedDeviceParams): UpgradeAnalyticsItem => ({
  itemQty: "1",
  itemSku: skuId,
  itemName: deviceDisplayName,
  itemCategory: "device",
  itemUpgradeTypeSelected: eligible,
});

/**
 * The product text is made from `items` alone; existing lines appear only in their own array and
 * in the raw data.
 */
const getOptionalDataAnalyticObject = (
  items: UpgradeAnalyticsItem[],
  existingItems: UpgradeAnalyticsItem[],
  linkDestinationUrl: string,
): OptionalData => ({
  ...SuccessfulStatusCodeAndFlag,
  itemsArray: JSON.stringify(items),
  existingItemsArray: JSON.stringify(existingItems),
  accountType: "Consumer",
  linkDestinationUrl,
  product: getProductValue({ items }),
  morvaskOptionalData: { items, existingItems },
});

/** A line was picked; `lines` are all that could be. */
export function sendAnalyticForTheCurrentDeviceNextButton(
  picked: SelectedDeviceParams,
  lines: DeviceSelectionItem[],
  destinationUrl = analyticAddToCartPageUrl,
): void {
  // Lines are compared by subscriber number, since two lines can have the same phone. Of three
  // lines with one picked, two are reported as existing.
  const others = lines.filter(({ subscriberNumber }) => subscriberNumber !== picked.subscriberNumber);
  reportContinue(
    PageName.CHOOSE_CURRENT_DEVICE,
    getOptionalDataAnalyticObject([itemOfLine(picked)], others.map(itemOfLine), destinationUrl),
  );
}

interface NewDeviceReport {
  items: UpgradeAnalyticsItem[];
  trevantItems?: UpgradeAnalyticsItem[];
  cpopOfferId?: string;
  price: PriceEntry;
  /** What the customer hands in. */
  tradeIn?: { make?: string; model?: string; value?: number; capacity?: string; condition?: unknown };
}

/**
 * The arrays merge the programme's items with the ordinary ones, but `getProductValue` takes the
 * report itself: it writes the two kinds in different formats and has to get them apart.
 */
function getNewDeviceOptionalDataAnalyticObject(report: NewDeviceReport): OptionalData {
  const { items, trevantItems = [], price, tradeIn } = report;
  const all = [...items, ...trevantItems];
  // `tradeInFlag` is "1" as soon as there is a trade-in, while its details need a make, a model
  // and a value. A trade-in worth 0 is therefore flagged but not described. A missing term length
  // becomes an empty text instead of "undefined".
  return {
    ...SuccessfulStatusCodeAndFlag,
    itemsArray: JSON.stringify(all),
    contractType: price.commitmentTerm,
    contractLength: String(price.termLength ?? ""),
    linkDestinationUrl: analyticAddToCartPageUrl,
    promotionCode: price.promoReference,
    [OptionalDataFields.FLOW_CODE]: FlowCodeValues.DSUP,
    product: getProductValue(report),
    tradeInFlag: tradeIn ? "1" : "0",
    morvaskOptionalData: { items: all },
    ...(tradeIn?.make &&
      tradeIn.model &&
      tradeIn.value && {
        tradeInDeviceMake: tradeIn.make,
        tradeInDeviceModel: tradeIn.model,
        tradeInValue: tradeIn.value,
        tradeInDeviceCapacity: tradeIn.capacity,
        tradeInDeviceCondition: tradeIn.condition,
      }),
  };
}

/** The new phone was chosen, and all that comes with it. */
export const sendAnalyticForTheNewDevice = (report: NewDeviceReport): void =>
  reportContinue(PageName.CHOOSE_NEW_DEVICE, getNewDeviceOptionalDataAnalyticObject(report));
