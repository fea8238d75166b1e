import { MarkerImage } from "@quarvel/core/types";
import type { ThemePictogramName } from "@quarvel/ui/icons/theme";
import { text } from "./texts";
import type { AccessibilityLabelTexts, UserMarkerType } from "./types";

const LABELLED = ["userLocation", "searchedLocation", ...Object.values(MarkerImage)] as const;

/** What a marker is called when its caller has no word for it; read in the language of the moment. */
export const accessibilityFallbackTexts: AccessibilityLabelTexts = Object.defineProperties(
  {},
  Object.fromEntries(LABELLED.map((name) => [name, { enumerable: true, get: () => text(`map.${name}`) }])),
);

const USER_MARKERS = {
  default: { pictogram: "CustomUserLocationMarker", label: "userLocation" },
  defaultNonQuarvelUser: { pictogram: "CustomUserLocationMarker", label: "userLocation" },
  custom: { pictogram: "CustomLocationSearchedMarker", label: "searchedLocation" },
  billAddress: { pictogram: "HomeMapMarker", label: "billAddress" },
} as const satisfies Record<UserMarkerType, { pictogram: ThemePictogramName; label: string }>;

const userMarker = (markerType: UserMarkerType = "default") =>
  USER_MARKERS[markerType] ?? USER_MARKERS.default;

export const getPictogramByType = (markerType?: UserMarkerType) => userMarker(markerType).pictogram;

export function getUserLocationLabel(markerType?: UserMarkerType, texts?: AccessibilityLabelTexts): string {
  const given = markerType === "custom" ? texts?.searchedLocation : texts?.userLocation;
  return given || text(`map.${userMarker(markerType).label}`);
}

export function getAccessibilityLabelForMarker(
  image: MarkerImage,
  markerType?: UserMarkerType,
  texts?: AccessibilityLabelTexts,
): string {
  // Nobody is connected to a tower at a place that they only searched for.
  const kind =
    image === MarkerImage.CELL_TOWER_ACTIVE && markerType === "custom" ? MarkerImage.CELL_TOWER : image;
  return texts?.[kind] || accessibilityFallbackTexts[kind] || "";
}

/** Android's maps tell screen readers, and tests, nothing of a marker but its description. */
export const getMarkerDescription = (testID: string | undefined, label: string): string =>
  label || testID || "";
