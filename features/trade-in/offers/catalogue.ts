/*
 * Looks up a brand's models and a model's capacity variant in the partner's catalogue, giving an
 * empty list or undefined where nothing matches.
 */
import type { HylaBrand, HylaModel, TradeInModelDetails } from "./types";

export const getModelsList = (brands: HylaBrand[] | undefined, brandName: string): HylaModel[] =>
  brands?.find((brand) => brand.brandName === brandName)?.models ?? [];

/** "128" and "1" stand for 128GB and 1TB. */
function withUnit(capacity: string): string {
  // Any "B" counts as a unit already. Below 2 means terabytes: "1" gives "1TB", but "2" gives
  // "2GB".
  if (capacity.includes("B")) return capacity;
  return `${capacity}${Number.parseInt(capacity, 10) < 2 ? "TB" : "GB"}`;
}

export const getHylaDeviceDataByModel = (
  capacity: string | number,
  model: HylaModel | undefined,
): TradeInModelDetails | undefined => {
  const written = (text: string) => model?.productFamily?.find((variant) => variant.capacity === text);
  // Old phones and watches may have "N/A" there.
  return written(String(capacity)) ?? written(withUnit(String(capacity)));
};
