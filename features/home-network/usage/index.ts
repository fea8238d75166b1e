export { NetworkUsageCard } from "./cards/NetworkUsageCard";
export { NetworkUsagePreviewCard } from "./cards/NetworkUsagePreviewCard";
export { UsageMeter } from "./charts/UsageMeter";
export { NetworkUsageScreenName } from "./names";
