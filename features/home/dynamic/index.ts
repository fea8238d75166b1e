export type { ForYouCard } from "./for-you/ForYouGenericCard";
export type { ForYouIntro } from "./for-you/ForYouIntroCard";
export { isPrefetchFinished, useIsHomeUnauthPrefetchFinished } from "./prefetch";
export { useIsDynamicHome } from "./useIsDynamicHome";
