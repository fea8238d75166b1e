/*
 * Takes the position from the browser's geolocation, and places and their names from the sandbox's
 * routes. Lookups that fail give an empty list, so callers see no error from them.
 */
import {
  type Coordinates,
  type Position,
  type PositionError,
  PositionErrorCode,
  type PositionOptions,
} from "./types";

export function getCurrentPosition(
  onPosition: (position: Position) => void,
  onError: (error: PositionError) => void,
  options?: PositionOptions,
): void {
  // Without a browser, as when rendering on a server, there is no `navigator` at all.
  if (typeof navigator === "undefined" || !navigator.geolocation) {
    onError({ code: PositionErrorCode.POSITION_UNAVAILABLE, message: "This browser knows no position" });
    return;
  }
  // The browser's error codes are the same 1 to 3 as `PositionErrorCode`, so they pass unchanged.
  // It ignores `mayAskToSwitchOn`.
  navigator.geolocation.getCurrentPosition(
    onPosition,
    ({ code, message }) => onError({ code: code as PositionError["code"], message }),
    options,
  );
}

export const mayFindPlaces = async () => true;

export const findPlaces = (address: string) => askSandbox<Coordinates>("places", { address });

export async function nameOfPlace({ latitude, longitude }: Coordinates): Promise<string | undefined> {
  const [name] = await askSandbox<string>("place-names", {
    latitude: `${latitude}`,
    longitude: `${longitude}`,
  });
  // Undefined when the list is empty.
  return name;
}

/** Browsers know no addresses; the sandbox knows some. Any other site tells nothing. */
async function askSandbox<Found>(route: string, query: Record<string, string>): Promise<Found[]> {
  try {
    const answer = await fetch(`/sandbox/${route}?${new URLSearchParams(query)}`);
    // Awaited inside the `try`, so that a body that is not JSON also gives an empty list.
    return answer.ok ? await answer.json() : [];
  } catch {
    return [];
  }
}
