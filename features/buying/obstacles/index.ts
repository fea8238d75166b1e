export { ComingSoonCard } from "./ComingSoonCard";
export { type ComingSoon, tellComingSoon } from "./comingSoon";
export { tellObstacle, tellPhoneObstacle, useObstacle } from "./tellObstacle";
export { hasPassed, type MissedCards, useNothingMissing } from "./useNothingMissing";
