/*
 * Builds the component tree that holds the whole app. The providers for gestures, safe areas,
 * toasts and popups lie outside; the navigator and the windows over it are siblings inside them,
 * so that pages and windows alike can use all four. The windows come after the navigator, which
 * draws them above its pages. Which navigator that is depends on whether start-up has set up the
 * navigation package.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { messageCenterModule } from "@quarvel/features/notifications/messages/module";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginAnimationLoader } from "@quarvel/frame/login/screens";
import { DeeplinkLoader } from "@quarvel/frame/navigation/deep-link-loader";
import { screenOptionsBuilder } from "@quarvel/frame/navigation/headers/builders";
import { appNavigationManager, useRootScreens } from "@quarvel/frame/navigation/root";
import { onUnhandledNavigation } from "@quarvel/frame/navigation/url-handler";
import { LoadingIndicator, LoadingIndicatorVariations } from "@quarvel/ui/design-system/animation";
import { QuarvelErrorToast } from "@quarvel/ui/library/error-toast";
import { setUiHost } from "@quarvel/ui/library/host";
import { PopupStateProvider } from "@quarvel/ui/library/popup";
import { SafeAreaProviderCompat } from "@react-navigation/elements";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { splashScreenProps } from "../startup";
import { ApplicationErrorHandler } from "./ApplicationErrorHandler";
import { DefaultSetupMain } from "./DefaultSetupMain";
import { FullScreenLoader } from "./FullScreenLoader";
import { GestureRoot } from "./GestureRoot";
import { LaterOverlays } from "./LaterOverlays";
import { RootToasts } from "./RootToasts";
import { navigationForUi } from "./uiHost";

// Runs when this module loads, before anything is rendered, so that the component kit has its
// navigation by the time one of its parts asks for it.
setUiHost(navigationForUi);

const SPINNER_SIZE = 64;

/** The root layout: what forwards the app's state, the root navigator, and the overlays that any screen may ask for. */
export function SetupMain() {
  // The three listeners hang on the root, which stays mounted while screens come and go, so the
  // session, the flags and the messages hear of the app's state whichever page is open.
  useAppStateListener(loginModule.sessionExpirationHandler.sessionsManagerEventListener);
  useAppStateListener(featureFlagsManager.stateListener);
  useAppStateListener(messageCenterModule.appStateHandler);

  // With initial metrics the safe area provider can draw its children at once instead of waiting
  // for a measurement. In a browser initialWindowMetrics is null, so the values of the navigation
  // library stand in. FullScreenLoader gets its spinner as a child and decides by itself when it
  // shows.
  return (
    <GestureRoot style={{ flex: 1 }}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? SafeAreaProviderCompat.initialMetrics}>
        <RootToasts>
          <PopupStateProvider>
            <ApplicationErrorHandler />
            <RootNavigator />
            <DeeplinkLoader />
            <FullScreenLoader>
              <LoadingIndicator size={SPINNER_SIZE} variation={LoadingIndicatorVariations.SPINNER} />
            </FullScreenLoader>
            <LoginAnimationLoader />
            <QuarvelErrorToast />
            <LaterOverlays />
          </PopupStateProvider>
        </RootToasts>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

// Start-up chose one of the two for the whole run: only the package road has a navigation manager.
function RootNavigator() {
  // Called before the early return, because hooks must run in the same order at each render. The
  // list is used only for the package's navigator; on the other road RootStackManager fetches it
  // itself.
  const screens = useRootScreens();
  // Undefined leads to DefaultSetupMain. The answer must stay the same during a run: another
  // component type in this place would unmount all open pages.
  const PackageNavigator = appNavigationManager.rootStackManager?.RootNavigator;
  if (!PackageNavigator) return <DefaultSetupMain />;
  return (
    <PackageNavigator
      initialRouteName={splashScreenProps.name}
      initialScreens={screens}
      screenOptionsBuilder={screenOptionsBuilder}
      onUnhandledAction={onUnhandledNavigation}
    />
  );
}
