import type { NewNumberPortInDetails } from "@quarvel/features/buying/choice";
import type { ServiceArea } from "../numberService";

/** How the customer named the place, as it is reported. */
export const SearchMethod = { ZIPCODE: "Zipcode", CITY: "City~State" } as const;
export type SearchMethod = (typeof SearchMethod)[keyof typeof SearchMethod];

export interface Place {
  zipCode: string;
  /** Unknown when the customer typed the ZIP code alone. */
  city?: string;
}

const CITY_AND_STATE = /^[A-Za-z .'-]+, [A-Z]{2}$/;
const ZIP_FORM = /^[A-Za-z0-9 -]{3,10}$/;
const WHOLE_ZIP = /^\d{5}(-?\d{4})?$/;

export const validateZipOrCity = (text: string, message: string) =>
  CITY_AND_STATE.test(text) || ZIP_FORM.test(text) ? { valid: true } : { valid: false, message };

export const isWholeZip = (text: string) => WHOLE_ZIP.test(text.trim());

/** "Austin, TX 78704" names both; an entry without digits names no place to look up. */
export function placeOf(entry: string): Place | undefined {
  const zipCode = entry.replace(/\D/g, "").slice(0, 5);
  if (!zipCode) return undefined;
  return /[A-Za-z]/.test(entry) ? { zipCode, city: entry.split(",")[0]?.trim() } : { zipCode };
}

/** What the cart is told of a new number: its area code and where it is at home. */
export const getNewNumberPortInModalStoreData = (
  { zipCode, city }: Place,
  areaCode: string,
  [serviceArea]: ServiceArea[] = [],
): NewNumberPortInDetails => ({
  areaCode,
  serviceAreaId: serviceArea?.serviceAreaId,
  city: city ?? serviceArea?.city,
  zipCode,
});
