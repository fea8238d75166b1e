/** Stands in for the code that a message brings. It is published, so it is no secret. */
export const DEMO_PIN = "246810";
