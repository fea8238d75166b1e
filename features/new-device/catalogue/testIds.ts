/*
 * Names the elements of the catalogue pages for tests, so that components and tests share one
 * constant instead of repeating strings. Apart from getPageTitleTestId, the ids are fixed when the
 * module loads.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const deviceSelectionTestId = getGeneratedTestID("deviceSelection");
export const deviceListTestId = getGeneratedTestID("DeviceList");
export const deviceSelectionSectionListTestId = getGeneratedTestID("deviceSelectionSectionList");
/**
 * A plain string, used as it stands, while its neighbours pass through getGeneratedTestID.
 */
export const deviceSelectionSkeletonTestId = "deviceSelectionSkeleton";
/**
 * Without an argument the id is built from "title"; another name gives another id within the same
 * "DeviceCategories" group.
 */
export const getPageTitleTestId = (name = "title") => getGeneratedTestID(name, "DeviceCategories");

export const devicesContainerTestId = getGeneratedTestID("DeviceCatalogList", "Container");
export const catalogItemContainerTestId = getGeneratedTestID("DeviceCatalogList", "Item", "Container_");
export const catalogItemTestId = getGeneratedTestID("DeviceCatalogList", "Item_");
export const deviceCatalogListLayoutToggleTestId = getGeneratedTestID("DeviceCatalogList", "LayoutToggle");
export const deviceCatalogItemImageTestId = getGeneratedTestID("DeviceCatalogItem", "Image");
export const deviceCatalogItemBrandTestId = getGeneratedTestID("DeviceCatalogItem", "Brand");
export const deviceCatalogItemNameTestId = getGeneratedTestID("DeviceCatalogItem", "Name");
export const deviceCatalogItemPriceTestId = getGeneratedTestID("DeviceCatalogItem", "Price");
export const deviceCatalogItemBadgeTestId = getGeneratedTestID("DeviceCatalogItem", "Badge");
export const deviceCatalogItemColorsTestId = getGeneratedTestID("DeviceCatalogItem", "Colors");
