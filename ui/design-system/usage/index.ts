export { useRelativeLocations } from "./relativeLocations";
export {
  gradientUsageIndicatorTestIds,
  UsageIndicator,
  UsageIndicatorBackplate,
  type UsageIndicatorProps,
  usageIndicatorTestIds,
} from "./UsageIndicator";
