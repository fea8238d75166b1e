/**
 * What the app can be; browsers tell only "active" and "background".
 */
export type AppState = "active" | "inactive" | "background";
