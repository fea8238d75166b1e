export {
  type FanDetail,
  KindrelAppreciationType,
  KindrelSubscriptionType,
  programmeIconName,
} from "./membership";
export { useMembership } from "./useMembership";
