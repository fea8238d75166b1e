export type { NetworkMapCardData } from "./NetworkMapCard";
export { NetworkMapScreenName } from "./names";
export type {
  CellLocation,
  CellTower,
  MapDataAnswer,
  MapExtendedData,
  NetworkMapTexts,
  Recommendation,
  RecommendationRequest,
  Recommendations,
  WifiSpot,
} from "./records";
