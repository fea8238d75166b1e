/*
 * Turns loose input, be it unknown values, a half-filled object or a typed address, into points
 * for the map. One path fills each unusable half from a fallback, the other answers undefined, and
 * an address lookup ends in that second, stricter check.
 */
import { findPlaces } from "@quarvel/platform/location";
import type { MapPoint } from "@quarvel/platform/map";

/** The middle of the United States. */
const FALLBACK_CENTER: MapPoint = { latitude: 39.8283, longitude: -98.5795 };

export const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value);

export const toSafeLatLong = (
  latitude: unknown,
  longitude: unknown,
  fallback = FALLBACK_CENTER,
): MapPoint => ({
  latitude: isFiniteNumber(latitude) ? latitude : fallback.latitude,
  longitude: isFiniteNumber(longitude) ? longitude : fallback.longitude,
});

/** The place to draw, if it is one on this earth. */
export function validateCoordinate(
  coordinate: { latitude?: unknown; longitude?: unknown } | null | undefined,
): MapPoint | undefined {
  const { latitude, longitude } = coordinate ?? {};
  if (!isFiniteNumber(latitude) || !isFiniteNumber(longitude)) return undefined;
  // Both limits count as valid, so latitude 90 passes, while 90.3 yields undefined instead of
  // being clamped.
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : undefined;
}

export async function convertAddressToCoordinates(address: string): Promise<MapPoint | undefined> {
  if (!address.trim()) return undefined;
  const [best] = await findPlaces(address);
  // With no match, best is undefined, which validateCoordinate accepts and hands back as
  // undefined.
  return validateCoordinate(best);
}
