export {
  calendarNewIcon,
  caseManagementIcon,
  giftIcon,
  HeartsIcon,
  internetIcon,
  noWifiIcon,
  thumbsUpIcon,
  vanIcon,
  wrenchIcon,
} from "./icons";
export { getStatusIcon, StatusIcon } from "./StatusIcon";
