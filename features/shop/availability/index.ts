export { type AvailabilityResult, CheckAvailabilityModal } from "./CheckAvailabilityModal";
export type { CheckAvailabilityPageData } from "./state";
