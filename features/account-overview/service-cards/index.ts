export type { CardLink } from "./cardLinks";
export { type InterstitialCardProps, PrepaidCard, SmbCard } from "./InterstitialCard";
export type { WbbCardData } from "./WbbCard";
