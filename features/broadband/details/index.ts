export { BroadbandExtendersDetailsCard } from "./BroadbandExtendersDetailsCard";
export { BroadbandProductDetailsPage } from "./BroadbandProductDetailsPage";
export { BroadbandVexlonDetailsCard } from "./BroadbandVexlonDetailsCard";
export { resolveOfferMediaItemFallbackSvgXml } from "./featureDrawings";
export type { BroadbandExtendersDetailsCardProps, BroadbandVexlonDetailsCardProps } from "./records";
