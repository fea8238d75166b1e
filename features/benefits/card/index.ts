export { KindrelBenefitsCardContent, type Memberships } from "./KindrelBenefitsCardContent";
