export type { QuarvelGuaranteeData, RecommendationsData } from "./cards/cardData";
export type { NetworkHealthRating, RatingRequest, StatusEntry } from "./rating";
