/*
 * Builds the ids by which tests find elements of the device page. Fixed names go through
 * createIdsMap, which gives an object keyed by those names; ids that depend on a row or a state
 * come from functions. The page and its tests have to take an id from the same export, as a
 * group's name or an element's name is part of what the id is made from.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const agnosticPdpTestIds = createIdsMap(
  ["DeviceDetailsCard", "ColorCapacityCard", "ViewDeviceDetailsLink", "LegalDetails"],
  "AgnosticPdpDeviceDetailsCard",
);
export const agnosticPdpFSCardTestId = createIdsMap(["color", "capacity"], "AgnosticPdpFSCard");
export const colorCardId = createIdsMap(["title", "colorName"], "ColorCard");
export const capacityCardId = createIdsMap(["title"], "CapacityCard");

/**
 * The selection is part of the id: row 2 passes "selected_2" while chosen and "_2" otherwise, so a
 * test has to look the row up again after pressing it.
 */
export const getAgnosticPdpFSCardItemTestId = (index: number, isSelected = false): string =>
  getGeneratedTestID("item", "AgnosticPdpFSCard", `${isSelected ? "selected" : ""}_${index}`);

const detailsIds = createIdsMap(
  [
    "OverviewAccordion",
    "SpecificationsAccordion",
    "InTheBoxAccordion",
    "WarningsAccordion",
    "DeviceDetailsLoading",
    "DeviceDetailsError",
    "WarningsFS",
    "FeaturesFS",
    "AllSpecsBottomSheet",
    "ViewAllSpecsButton",
    "SpecsFS",
    "SpecsFSGroup",
    "SpecsFSRow",
    "SpecIcon",
    "DeviceDetailsModal",
    "KeyFeaturesList",
    "eSimLabel",
    "AgnosticDeviceDetailsInTheBoxFS",
    "InTheBoxItem",
    "InTheBoxSubtitle",
  ],
  "AgnosticPdpDeviceDetailsFSCard",
);
/**
 * Two ids can be reached under two keys each: ESimLabel and InTheBoxFS repeat the values of
 * eSimLabel and AgnosticDeviceDetailsInTheBoxFS. Renaming either of those in the list above breaks
 * its alias here.
 */
export const agnosticPdpDeviceDetailsFSCardTestIds = {
  ...detailsIds,
  ESimLabel: detailsIds.eSimLabel,
  InTheBoxFS: detailsIds.AgnosticDeviceDetailsInTheBoxFS,
};

/**
 * Binds the group, so that the entries below can't drift into different ones.
 */
const price = (name: string) => getGeneratedTestID(name, "AgnosticPdpPriceSummaryCard");
export const agnosticPdpPriceSummaryTestIds = {
  wrapper: price("wrapper"),
  price: price("price"),
  label: price("label"),
  taxesLabel: price("taxesLabel"),
  button: price("button"),
};

const MODELS = "AgnosticModelDevicesList";
const MODEL = "AgnosticModelDeviceCard";

/** The older list of models. */
export const deviceModelFlatListId = getGeneratedTestID("deviceModelFlatListID", MODELS);
export const deviceModelTitleId = getGeneratedTestID("title", MODELS);
export const deviceModelItemId = (index = 0) => getGeneratedTestID(`touchableOpacity_${index}`, MODEL);
export const getDeviceCardWrapperIdByIndex = (index = 0) => getGeneratedTestID(`cardWrapper_${index}`, MODEL);
/**
 * Unlike its neighbours, this one passes the index as a separate third argument and not inside the
 * name.
 */
export const getDeviceTextTestIds = (index = 0) => getGeneratedTestID("text", MODEL, String(index));
export const olderCatalogID = getGeneratedTestID("deviceCarouselCatalogID", "NativePdpFullCatalog");

/** The newer one. */
export const deviceModelListId = getGeneratedTestID("deviceModelListID", "list");
/**
 * Shares its group with the older list's cards; only the prefix keeps row 2 apart, List_2 against
 * touchableOpacity_2.
 */
export const deviceModelTestId = (index: number) => getGeneratedTestID(`List_${index}`, MODEL);
/**
 * Has the same element name as olderCatalogID, so the group alone tells the two catalogs apart.
 */
export const deviceModelCatalogID = getGeneratedTestID(
  "deviceCarouselCatalogID",
  "AgnosticDevicesFullCatalog",
);

export const IntentOptionIds = createIdsMap(
  ["wrapper", "title", "cardContainer", "cardValue", "cardPrice"],
  "IntentOption",
);
export const getIntentRowLinkTestID = (name = "title") => getGeneratedTestID(name, "IntentOption", "RowLink");

export const trevantAnytimeFSCardTestIds = createIdsMap(
  [
    "container",
    "confirmBtn",
    "noThanksBtn",
    "linkDescriptionModal",
    "whatsNewModalActionSheet",
    "whatsNewModalOpenCloseBtn",
    "whatsNewModalSectionTitle",
    "title",
    "bodyText",
    "subText",
  ],
  "trevantAnytimeFS",
);
export const agnosticLegalFSTestIds = createIdsMap(
  ["LegalDetails", "LongLegalModal", "OfferLegalText"],
  "AgnosticLegalFSCardV2",
);
