export { DebugApisScreen } from "./DebugApisScreen";
export { DebugConsoleScreen } from "./DebugConsoleScreen";
export { CallAssistantScreen, KobrixScreen, MessagesScreen } from "./featureScreens";
export { DeepLinkListScreen, DeferredLinkScreen } from "./linkScreens";
export { NetworkMapScreen } from "./NetworkMapScreen";
export { WebViewEntryScreen } from "./WebViewEntryScreen";
