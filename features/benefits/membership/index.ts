export {
  type FanDetail,
  KindrelAppreciationType,
  KindrelSubscriptionType,
  membershipOf,
  programmeIconName,
} from "./membership";
export { useMembership } from "./useMembership";
