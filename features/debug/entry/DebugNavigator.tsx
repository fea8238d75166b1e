import { ConfigScreen, MockKobrixCtnScreen } from "@quarvel/features/debug/environment";
import { type DebugScreenName, DebugScreenNames as Names } from "@quarvel/features/debug/navigation";
import {
  ExperimentsScreen,
  FeatureFlagsScreen,
  RealTimeUpdateScreen,
  TryQuarvelDebugScreen,
} from "@quarvel/features/debug/overrides";
import {
  CallAssistantScreen,
  DebugApisScreen,
  DebugConsoleScreen,
  DeepLinkListScreen,
  DeferredLinkScreen,
  KobrixScreen,
  MessagesScreen,
  NetworkMapScreen,
  WebViewEntryScreen,
} from "@quarvel/features/debug/tools";
import { toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import type { ComponentType } from "react";
import { debugTitles } from "./debugTitles";
import { RuntimeScreen } from "./RuntimeScreen";

const SCREENS: Record<DebugScreenName, ComponentType> = {
  [Names.CONFIG]: ConfigScreen,
  [Names.RUNTIME]: RuntimeScreen,
  [Names.FEATURE_FLAGS]: FeatureFlagsScreen,
  [Names.EXPERIMENTS]: ExperimentsScreen,
  [Names.WEB_VIEW_URL_ENTRY]: WebViewEntryScreen,
  [Names.REAL_TIME_UPDATE]: RealTimeUpdateScreen,
  [Names.DEBUG_CONSOLE]: DebugConsoleScreen,
  [Names.DEEP_LINK_DB]: DeepLinkListScreen,
  [Names.TRY_QUARVEL]: TryQuarvelDebugScreen,
  [Names.NETWORK_MAP_RECOMMENDATION]: NetworkMapScreen,
  [Names.DEFERRED_LINK]: DeferredLinkScreen,
  [Names.KOBRIX_VIEW]: KobrixScreen,
  [Names.PA]: CallAssistantScreen,
  [Names.DEBUG_APIS]: DebugApisScreen,
  [Names.USE_MOCK_KOBRIX_CTN]: MockKobrixCtnScreen,
  [Names.MESSAGE_CENTER]: MessagesScreen,
};

const Stack = createAppStackNavigator();

const hiddenButtons = { hideAllButtons: true };

export function DebugNavigator() {
  usePageColor("uiRibbonBackgroundWhite");
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: true, headerBackButtonShown: true, headerButtonsOptions: hiddenButtons }}
    >
      {toScreenElements(
        Stack,
        (Object.keys(SCREENS) as DebugScreenName[]).map((name) => ({
          name,
          component: SCREENS[name],
          options: { title: debugTitles[name] },
        })),
      )}
    </Stack.Navigator>
  );
}
