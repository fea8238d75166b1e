export type { FiberLumaroProDetailsRecord } from "./details/FiberLumaroProDetailsCard";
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
export type {
  FiberAddonRecord,
  FiberAddonsCostRecord,
  FiberHomeTechProtectionRecord,
  FiberVexlonRecord,
} from "./records";
