import { withoutNulls } from "@quarvel/core/network";
import { isBlank, isRecord } from "@quarvel/core/utils/pure";
import { defaultConfigurations, type MobileConfiguration } from "./defaultConfigurations";

/** Below a second a request would end before it could be answered. */
const LEAST: Partial<Record<keyof MobileConfiguration, number>> = {
  defaultTimeout: 1000,
  togglesTimeout: 1000,
};

/** Blank, they turn something off. */
const MAY_BE_BLANK: (keyof MobileConfiguration)[] = ["mapTilesUrl", "mapTilesCredit"];

function parsed(text: string): unknown {
  try {
    return withoutNulls(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** Each link's action is compared with the others': one entry without any would cost them all. */
const isDeepLink = (entry: unknown) => isRecord(entry) && typeof entry.actionType === "string";

/** A setting as the app reads it; nothing for one that would break what it is for. */
function fitting(key: keyof MobileConfiguration, value: unknown): unknown {
  const builtIn: unknown = defaultConfigurations[key];
  if (builtIn === undefined) return value;
  if (typeof builtIn === "string")
    return typeof value === "string" && (!isBlank(value) || MAY_BE_BLANK.includes(key)) ? value : undefined;

  const read = typeof value === "string" ? parsed(value) : value;
  if (typeof builtIn === "number")
    return typeof read === "number" && read >= (LEAST[key] ?? 0) ? read : undefined;
  // The deep links are the only list.
  if (Array.isArray(builtIn)) return Array.isArray(read) ? read.filter(isDeepLink) : undefined;
  return isRecord(read) ? read : undefined;
}

/** What fits of the carrier's settings. They are changed by hand, and on all phones at once. */
export const fittingOf = (values: Partial<MobileConfiguration>): Partial<MobileConfiguration> =>
  Object.fromEntries(
    Object.entries(values).flatMap(([key, value]) => {
      const read = fitting(key as keyof MobileConfiguration, value);
      return read === undefined ? [] : [[key, read]];
    }),
  );
