import { settings } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import { canOpen, open } from "@quarvel/platform/links";
import { sayNotOpened } from "@quarvel/ui/library/other-apps";
import { Platform } from "react-native";
import { type Destination, directionLinks } from "./directionLinks";
import { type MapPlace, mapLinks } from "./mapLinks";

/** Shows a place in the phone's map app, else on a map in the browser. Answers whether either opened. */
export function openMap(place: MapPlace = {}): Promise<boolean> {
  const { native, webQuery } = mapLinks(place, Platform.OS === "ios");
  return openFirst(native, [`${settings.webMapSearchUrl}?api=1&query=${webQuery}`]);
}

/** The same for the way there. Never rejects. */
export async function openAddressDirections(destination: Destination): Promise<void> {
  const [native, ...web] = directionLinks(destination, Platform.OS === "ios", settings);
  const { address, latitude, longitude } = destination;
  const hasCoords = latitude !== undefined && longitude !== undefined;
  if (native) await openFirst(native, web, { hasAddress: Boolean(address?.trim()), hasCoords });
}

async function openFirst(native: string, web: string[], forLog = {}): Promise<boolean> {
  for (const url of native && (await canOpen(native)) ? [native, ...web] : web) {
    const [error] = await until(open(url));
    if (!error) return true;
  }
  // Without the address, which may be somebody's whereabouts.
  logger.error("All attempts to open directions failed (primary + fallbacks)", forLog);
  sayNotOpened();
  return false;
}
