export { KindrelBenefitsCardSkeleton } from "./KindrelBenefitsCardSkeleton";
