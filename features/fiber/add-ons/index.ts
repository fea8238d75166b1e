export {
  FiberAddonsIncludedLumaroProPage,
  FiberAddonsNoLumaroProPage,
  FiberAddonsOptionalLumaroProPage,
} from "./FiberAddonsPage";
export {
  FiberExtendersDetailsPage,
  FiberLumaroProDetailsPage,
  FiberVexlonDetailsPage,
} from "./FiberDetailsPages";
