export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Position {
  coords: Coordinates & { accuracy: number | null };
  timestamp: number;
}

export const PositionErrorCode = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 } as const;

export interface PositionError {
  code: (typeof PositionErrorCode)[keyof typeof PositionErrorCode];
  message: string;
}

export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds to wait for an answer. */
  timeout?: number;
  /** Only after a press: Android then asks to switch location on, and the waiting begins with the answer. */
  mayAskToSwitchOn?: boolean;
  /** How old, in milliseconds, a known position may be. */
  maximumAge?: number;
}
