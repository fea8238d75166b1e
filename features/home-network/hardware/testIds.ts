/*
 * Builds the test ids of three components, one map each, from part names and the component's name.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const ExtenderCardEnumTestIds = createIdsMap(["imageContainer", "wifiIconContainer"], "ExtenderCard");
export const IBTooltipTestIds = createIdsMap(["container"], "IBTooltip");
export const AccountSelectorTextTestIds = createIdsMap(["button"], "AccountSelectorText");
