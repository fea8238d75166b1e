export const PULL_TO_REFRESH_ACTIVATION_MIN_DISTANCE_PX = 8;
export const PULL_TO_REFRESH_ACTIVATION_MAX_HORIZONTAL_DRIFT_PX = 12;

/** Whether a touch that has moved this far is a pull. One that goes sideways belongs to a row or a carousel. */
export const shouldActivateForPullDown = (sideways: number, down: number): boolean =>
  down > PULL_TO_REFRESH_ACTIVATION_MIN_DISTANCE_PX &&
  Math.abs(sideways) < PULL_TO_REFRESH_ACTIVATION_MAX_HORIZONTAL_DRIFT_PX;
