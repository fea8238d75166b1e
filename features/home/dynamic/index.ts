export type { ForYouCard } from "./for-you/ForYouGenericCard";
export type { ForYouIntro } from "./for-you/ForYouIntroCard";
export { useIsDynamicHome } from "./useIsDynamicHome";
