export type { MapPlace } from "./mapLinks";
export { openMap } from "./openMap";
