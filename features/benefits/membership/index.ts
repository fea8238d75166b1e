export {
  type FanDetail,
  KindrelAppreciationType,
  KindrelSubscriptionType,
  membershipOf,
  programmeIconName,
} from "./membership";
export { noMembershipText } from "./texts";
export { useMembership } from "./useMembership";
