export type { NetworkMapCardData } from "./NetworkMapCard";
export { NetworkMapScreenName } from "./names";
export type {
  CellLocation,
  CellTower,
  MapData,
  MapExtendedData,
  NetworkMapAnalytics,
  NetworkMapTexts,
  Recommendation,
  RecommendationRequest,
  Recommendations,
  WifiSpot,
} from "./records";
