export { ExtenderDetailsPage } from "./ExtenderDetailsPage";
export { ExtenderImage } from "./ExtenderImage";
export { NetworkExtender } from "./NetworkExtender";
export { type HardwareCardData, NetworkHardwareCard } from "./NetworkHardwareCard";
export { statusOf, UnitStatus } from "./UnitStatus";
