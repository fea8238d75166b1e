/**
 * Turns a destination into links to try in order: the map app first, then web searches by position
 * and by address, then the plain web map.
 */
export interface Destination {
  address?: string;
  latitude?: number;
  longitude?: number;
}

interface WebMaps {
  webMapSearchUrl: string;
  webMapUrl: string;
}

/** The addresses that lead to a place, best first; none when nothing is known of it. */
export function directionLinks(
  { address = "", latitude, longitude }: Destination,
  isIOS: boolean,
  { webMapSearchUrl, webMapUrl }: WebMaps,
): string[] {
  const street = encodeURIComponent(address.trim());
  // Compared with undefined, so that 0,0 remains a position; one coordinate alone counts as none.
  const position = latitude === undefined || longitude === undefined ? "" : `${latitude},${longitude}`;
  if (!position && !street) return [];

  // With both known, the encoded address follows the position in parentheses.
  const geo = position ? `geo:${position}?q=${position}${street && `(${street})`}` : `geo:0,0?q=${street}`;
  return [
    isIOS ? `maps:?daddr=${position || street}` : geo,
    position && `${webMapSearchUrl}?api=1&query=${position}`,
    street && `${webMapSearchUrl}?api=1&query=${street}`,
    street && `${webMapUrl}?q=${street}`,
  ].filter(Boolean);
}
