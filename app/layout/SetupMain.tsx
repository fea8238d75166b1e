import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginAnimationLoader } from "@quarvel/frame/login/screens";
import { DeeplinkLoader } from "@quarvel/frame/navigation/deep-link-loader";
import { screenOptionsBuilder } from "@quarvel/frame/navigation/headers/builders";
import { appNavigationManager } from "@quarvel/frame/navigation/root";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { DefaultSetupMain } from "./DefaultSetupMain";

/** The root layout: what forwards the app's state, the root navigator, and the overlays that any screen may ask for. */
export function SetupMain() {
  useAppStateListener(loginModule.sessionExpirationHandler.sessionsManagerEventListener);
  useAppStateListener(featureFlagsManager.stateListener);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RootNavigator />
      <DeeplinkLoader />
      <LoginAnimationLoader />
    </SafeAreaProvider>
  );
}

// Start-up chose one of the two for the whole run: only the package road has a navigation manager.
function RootNavigator() {
  const Navigator = appNavigationManager.rootStackManager?.RootNavigator;
  if (!Navigator) return <DefaultSetupMain />;
  return <Navigator initialRouteName="Splash" screenOptionsBuilder={screenOptionsBuilder} />;
}
