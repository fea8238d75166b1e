export type { MapPlace } from "./mapLinks";
export { openAddressDirections, openMap } from "./openMap";
