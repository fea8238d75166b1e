export { NumberPortInCard } from "./cards/NumberPortInCard";
export { NumberPortInFSCardNew } from "./cards/NumberPortInFSCardNew";
export { AGNOSTIC_NUMBER_PORT_IN_TEST_ID, NUMBER_PORT_IN_CARD, NumberPortInModals } from "./names";
export type { NumberPortInCardData, NumberPortInCardProps } from "./numberCard";
export type { PortInOffer } from "./numberOptions";
export type { MarketAreaCodes, PlacesAnswer, PortInEligibility } from "./numberService";
export type { NumberPortInCardAnalytics } from "./reports";
