import { createIdsMap } from "@quarvel/core/utils/pure";

export const supportCardsTestIds = createIdsMap(["footerLayoutContainer"], "SupportCards");
