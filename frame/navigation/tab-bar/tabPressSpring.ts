/** How a tab gives way under the finger. */
export const TabPressSpring = {
  DAMPING: 5,
  STIFFNESS: 150,
  MASS: 0.3,
  REST_DISPLACEMENT_THRESHOLD: 0.0001,
  REST_SPEED_THRESHOLD: 0.0001,
  VELOCITY: 0,
  SCALE_START: 1,
  SCALE_END: 0.85,
  OPACITY_DURATION: 150,
} as const;
