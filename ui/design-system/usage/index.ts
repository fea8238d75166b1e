export { useRelativeLocations } from "./relativeLocations";
export {
  gradientUsageIndicatorTestIds,
  UsageIndicator,
  UsageIndicatorBackplate,
  usageIndicatorTestIds,
} from "./UsageIndicator";
