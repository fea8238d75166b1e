export { type ExploreMoreData, ExploreMoreServicesCard } from "./ExploreMoreServicesCard";
export type { FlagshipData } from "./flagship";
export { MoreServicesCard } from "./MoreServicesCard";
export type { MoreService } from "./MoreServicesDetailsCard";
export { PrepaidZidaruduCard } from "./PrepaidZidaruduCard";
export { SmbZidaruduCard } from "./SmbZidaruduCard";
export { SupportUpsellCard, type SupportUpsellData } from "./SupportUpsellCard";
export { TessalyZidaruduCard } from "./TessalyZidaruduCard";
