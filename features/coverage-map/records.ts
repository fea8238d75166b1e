/*
 * Describes the data that the map feature passes around: markers with the request and answer that
 * bring them, tray contents, the server's texts and analytics, and recommendations. The literal
 * type field tells towers, Wi-Fi spots and a plain location apart, so a check on it narrows a
 * union to one shape. Much of what the server sends is optional, and its readers have to cope with
 * gaps.
 */
import type { FormResponse, LinkClick, PageLoad, SystemEvent } from "@quarvel/core/analytics";
import type { DataMarker } from "@quarvel/features/map";
import type { MapPoint } from "@quarvel/platform/map";

export const CELL_TOWER = "cellTower";
export const WIFI = "wifi";
export const LOCATION = "location";

export interface CellTower
  extends DataMarker<{ name?: string; technologies?: string[]; distanceMiles?: number }> {
  type: typeof CELL_TOWER;
}

export interface WifiSpot
  extends DataMarker<{
    name?: string;
    provider?: string;
    network?: string;
    isFree?: boolean;
    isTrusted?: boolean;
    address?: string;
  }> {
  type: typeof WIFI;
}

export type MapItem = CellTower | WifiSpot;

export interface MapDataRequest extends MapPoint {
  /**
   * Taken from the union, so a kind of marker added to MapItem becomes a valid layer by itself.
   */
  layer: MapItem["type"];
  radiusMiles: number;
  /** Only where the phone stands is a tower marked as the one in use. */
  isAtPhone?: boolean;
}

export interface MapDataAnswer {
  /** The Wi-Fi layer's count stands in the same field. */
  metadata?: { totalCellsTower?: number };
  /** Nearest first. It may be missing where there is nothing. */
  networkInfo?: MapItem[];
}

/**
 * The answer once its list is certain to be there: getMapData puts in an empty one where the
 * server sent none.
 */
export type MapData = Required<Pick<MapDataAnswer, "networkInfo">> & MapDataAnswer;

/** Where the network believes the phone to be. */
export interface CellLocation {
  coordinate?: Partial<MapPoint>;
  accuracyMeters?: number;
}

/**
 * A marker gains isActive here, while a location has an address instead; check type before reading
 * either.
 */
export type ModalContent = (MapItem & { isActive: boolean }) | { type: typeof LOCATION; address: string };

export interface SearchError {
  title: string;
  subtitle: string;
}

/**
 * Key limits the names and each of them may be missing, so Texts<"title"> accepts {} as well as {
 * title: "Map" }.
 */
type Texts<Key extends string> = Partial<Record<Key, string>>;

export interface NetworkMapTexts {
  wifiModal?: Texts<
    | "title"
    | "provider"
    | "network"
    | "wifiLocationDetails"
    | "free"
    | "paid"
    | "trusted"
    | "untrusted"
    | "getDirections"
    | "note"
  >;
  cellTowerCard?: Texts<"title" | "disclaimer">;
  searchResultAddressCard?: Texts<"addressTitle" | "addressLabel" | "disclaimer">;
  /**
   * The error keys hold a title and a subtitle, and either may be missing. They have to match the
   * problems that useLocationSearch returns, because the search sheet indexes this object with
   * them.
   */
  networkSearchLocation?: Texts<"title" | "searchHint" | "recentTopTab" | "keyboardSearchLabel"> &
    Partial<
      Record<
        "errorAddressNotFound" | "errorAddressToCoordinates" | "errorAutoCompleteService",
        Partial<SearchError>
      >
    >;
}

export interface TrayAnalytics {
  pageLoad?: PageLoad;
  xClick?: LinkClick;
  drawerClose?: LinkClick;
}

export interface NetworkMapAnalytics {
  networkMapPage?: {
    pageLoad?: PageLoad;
    searchClick?: LinkClick;
    searchThisAreaClick?: LinkClick;
    recenterClick?: LinkClick;
    markerClick?: LinkClick;
    networkMapDataSystemEvent?: SystemEvent;
  };
  publicWifiModal?: TrayAnalytics & { getDirectionsClick?: LinkClick };
  availableCellTowerModal?: TrayAnalytics & { activePageLoad?: PageLoad };
  yourSearchModalPage?: TrayAnalytics;
  connectionStatusModal?: TrayAnalytics;
  searchLocationModal?: { addressAutoCompleteFormResponse?: FormResponse };
}

/**
 * Either half may be missing; useMapExtendedData fills in a default, so its callers get both.
 */
export interface MapExtendedData {
  texts?: NetworkMapTexts;
  analytics?: NetworkMapAnalytics;
}

export interface RecommendationActivity {
  id: string;
  action: "followed" | "dismissed";
  /** Milliseconds since 1970. */
  timestamp: number;
}

export interface RecommendationRequest {
  isConnected?: boolean;
  connectionType?: string;
  carrier?: string;
  uniqueId?: string;
  cellularGeneration?: string | null;
  /**
   * Null is allowed because getWifiConnectionStrength gives it when there is no Wi-Fi figure, as
   * on a cellular connection.
   */
  wifiConnectionStrength?: number | null;
  isAirplaneMode?: boolean;
  /** Of the latest speed test, in Mbps. */
  downloadSpeed?: number;
  isTryQuarvelActivatedBefore?: boolean;
  isSearch?: boolean;
  isLocationDenied?: boolean;
  firstCellTower?: MapItem;
  cardsActivityHistory?: RecommendationActivity[];
}

export interface Recommendation {
  id: string;
  categoryText: string;
  body: string;
  categoryStyle?: { icon?: string };
  cta: { title: string; url: string };
}

export interface Recommendations {
  title?: string;
  cards: Recommendation[];
}
