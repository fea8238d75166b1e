export { AOLinkingService, type LinkingService } from "./AOLinkingService";
export {
  AbsoluteUrlCommand,
  ActionCommand,
  DomivoCommand,
  NavigationCommand,
  RelativeUrlCommand,
} from "./commands";
export { DestLinkCommandCreator } from "./DestLinkCommandCreator";
export {
  DOMIVO_APPSTORE_LINK_IOS,
  DOMIVO_GOOGLE_PLAY_LINK_ANDROID,
  deepLinkDomivoNavigation,
} from "./deepLinkDomivoNavigation";
export {
  type DestLink,
  DestLinkCommandType,
  DestLinkNavigation,
  DOMIVO_DEEP_LINK_URL,
  Scheme,
} from "./destLink";
export { LinkableView, type LinkableViewProps } from "./LinkableView";
export { MultipleLinkableViews } from "./MultipleLinkableViews";
export { templateView } from "./templateView";
