// A room of its own, since the app's first scripts hold placeholders and nothing else of these pages.
export { BroadbandAddonDetailsPageSkeletonLoader } from "./BroadbandAddonDetailsPageSkeletonLoader";
