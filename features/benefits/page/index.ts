export type { AppliedTo } from "./cards/KindrelBenefitsAppliedToCard";
export type { MembershipPerks } from "./cards/KindrelBenefitsMembershipPerksCard";
export { KindrelBenefitsPages } from "./names";
export { openBenefitsPage } from "./openBenefitsPage";
