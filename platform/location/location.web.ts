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
  if (typeof navigator === "undefined" || !navigator.geolocation) {
    onError({ code: PositionErrorCode.POSITION_UNAVAILABLE, message: "This browser knows no position" });
    return;
  }
  navigator.geolocation.getCurrentPosition(
    onPosition,
    ({ code, message }) => onError({ code: code as PositionError["code"], message }),
    options,
  );
}

/** Browsers know no addresses; the sandbox knows some. Any other site tells nothing. */
export async function findPlaces(address: string): Promise<Coordinates[]> {
  try {
    const answer = await fetch(`/sandbox/places?address=${encodeURIComponent(address)}`);
    return answer.ok ? await answer.json() : [];
  } catch {
    return [];
  }
}
