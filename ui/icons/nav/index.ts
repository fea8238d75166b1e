export {
  CartIcon,
  ChatFilledIcon,
  ChatIcon,
  HistorySvgIcon,
  iconData,
  MoreIcon,
  OverviewIcon,
  SearchIcon,
  ShopIcon,
  SupportIcon,
  svgTestIds,
} from "./icons";
