export {
  checkCircleFilledIcon,
  EditIcon,
  GuestWifiPlusIcon,
  getStarIcon,
  socialShareIcon,
  wifiExtenderIcon,
  wifiIcon,
  wiredIcon,
} from "./icons";
