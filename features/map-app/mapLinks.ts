export interface MapPlace {
  latitude?: number | string;
  longitude?: number | string;
  /** Searched for when there is no position. */
  address?: string;
  /** The name on the pin of a position. */
  label?: string;
}

/** The address of a place in the phone's map app, and the query that finds it on the web. */
export function mapLinks(place: MapPlace, isIOS: boolean): { native: string; webQuery: string } {
  const { latitude = "", longitude = "", address = "", label = "Quarvel" } = place;
  const scheme = isIOS ? "maps:0,0?q=" : "geo:0,0?q=";
  if (latitude !== "" && longitude !== "") {
    const position = [latitude, longitude].map(encodeURIComponent).join(",");
    const name = encodeURIComponent(label);
    return { native: scheme + (isIOS ? `${name}@${position}` : `${position}(${name})`), webQuery: position };
  }
  if (!address) return { native: "", webQuery: "" };
  const query = encodeURIComponent(address);
  return { native: scheme + (isIOS ? query : `(${query})`), webQuery: query };
}
