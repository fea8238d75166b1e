export { findPlaces, getCurrentPosition, mayFindPlaces, nameOfPlace } from "./location";
export type { Coordinates, Position, PositionError, PositionOptions } from "./types";
export { PositionErrorCode } from "./types";
