export type { GroupLabelKey, GroupLabels } from "./labels";
export {
  ActionLabels,
  DEFAULT_GROUP_IMAGE,
  type DeviceDetails,
  type DeviceGroupsAnswer,
  type Group,
  type GroupDevice,
  type GroupsCta,
  MAX_DEVICE_GROUPS_TO_SHOW,
  MAX_DEVICES_IN_GROUP,
  type NewGroup,
} from "./records";
export {
  DeviceGroupCards,
  DeviceGroupsStackScreenName,
  HOME_DEVICE_GROUPS_CARD,
  SourceScreenForAnalytics,
} from "./screens";
