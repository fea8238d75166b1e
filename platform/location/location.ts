import type { Coordinates, Position, PositionError, PositionOptions } from "./types";

export declare function getCurrentPosition(
  onPosition: (position: Position) => void,
  onError: (error: PositionError) => void,
  options?: PositionOptions,
): void;
/** False while the phone's location is switched off altogether. */
export declare function isLocationOn(): Promise<boolean>;
/** The places that an address text may mean, best first. */
export declare function findPlaces(address: string): Promise<Coordinates[]>;
