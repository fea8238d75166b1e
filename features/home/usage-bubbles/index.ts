export { BubbleCluster } from "./BubbleCluster";
export { type BubbleKind, BubbleState, type UsageBubble } from "./bubbles";
export type { WirelessUsageData } from "./WirelessDataUsageWidget";
