import { featureFlagsManager } from "@quarvel/core/flags";
import { CoachMarkOverlayProvider } from "@quarvel/features/home/coach-marks";
import { loginModule, loginStorage } from "@quarvel/frame/login/module";
import { LoginStackScreen } from "@quarvel/frame/login/screens";
import { NATIVE_FLOW_ID, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { useEffect, useState } from "react";
import { getGuestScreens } from "./guestScreens";
import { MainPageTabsScreen } from "./MainPageTabsScreen";
import { useMainPagePresented } from "./useMainPagePresented";

interface MainPageProps {
  route?: { params?: { nativeFlowId?: string } & Record<string, unknown> };
}

/** Where everyday use happens: the bottom tabs, or the sign-in stack for a guest who has no home tab. */
export function MainPage({ route }: MainPageProps) {
  // Chosen once: a flag that changes under an open page must not swap the whole app.
  const [hasHomeForGuests] = useState(() =>
    featureFlagsManager.getFeatureFlag("SVC_UNAUTHENTICATED_HOME_TAB"),
  );
  const isGuest = loginStorage.guestMode.useIsGuest() ?? false;
  useMainPagePresented();

  const params = route?.params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: acted on once for each flow asked for
  useEffect(() => {
    if (!params?.nativeFlowId) return;
    if (params.nativeFlowId === NATIVE_FLOW_ID.signin) loginModule.startLoginSequence();
    else
      nativeFlowNavigationHandler.navigate({
        ...params,
        nativeFlowId: params.nativeFlowId,
        isFromAnywhere: true,
      });
  }, [params?.nativeFlowId]);

  if (isGuest && !hasHomeForGuests) return <LoginStackScreen getStackScreens={getGuestScreens} />;
  return (
    <CoachMarkOverlayProvider>
      <MainPageTabsScreen />
    </CoachMarkOverlayProvider>
  );
}
