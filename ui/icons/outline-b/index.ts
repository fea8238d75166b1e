/*
 * Gathers the folder's documents, plain icons and registry under one entry point, with the
 * registry's entries also exported by name.
 */
import { registryEntries } from "./icons";

export { iconData, KindrelIcon, phoneXml } from "./documents";
export { AccountTabSvg, ChatWithUs, EmptyHeart, FilledHeart, HighMeterIcon, HomeTabSvg, LocationPinPointIcon, Message2Icon, MessageIcon, PersonalDeliveryIcon, personIcon, PiggyBankAccountIcon, RetailStoreIcon, ShareIcon, ShoppingBagIcon, ShoppingCartIcon } from "./plainIcons";
export { registryEntries };

/**
 * Phone here is the registry's entry. The Phone component in documents is left out above, as both
 * cannot share the name.
 */
export const {
  Gear,
  GeneralSecurity,
  Gift,
  Heart,
  Hotspot,
  IdBadge,
  InfoIcon,
  KindrelFilledIcon,
  LightsOn,
  Mail,
  Message3,
  More,
  Offer,
  PauseCircle,
  Pencil,
  PersonPlus,
  Phone,
  PhonePlans,
  Photo,
  PinpointArea,
  PlusCircle,
  QuestionCircle,
  ResidentialGateway,
  Restricted,
  SmartHomeDevice,
  Sync,
  ThumbsDown,
  ThumbsUp,
  TrendingDown,
  TrendingUp,
  Wifi,
  WifiOff,
  Wireless,
  Wrench,
} = registryEntries;
