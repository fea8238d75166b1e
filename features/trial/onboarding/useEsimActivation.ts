import { activateEsim } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useEffect } from "react";

const analyticsSystemEvent = {
  eventCode: "myQuarvel_Native_System_TryQuarvel_eSIM_Activate_Display",
  successFlag: 1,
  statusCode: "0",
};

/** Installs the eSIM, and goes on to what came of it unless the customer has stepped back meanwhile. */
export function useEsimActivation({
  navigation,
  route,
}: ScreenProps<"TryQuarvelEsimActivationLoader">): void {
  const linkName = route.params?.linkName;
  useEffect(() => {
    let isOpen = true;
    void activateEsim({ analyticsSystemEvent, linkName }).then((result) => {
      if (!isOpen) return;
      // No step leads back from an installed eSIM.
      if (result.success)
        return navigation.reset({ index: 0, routes: [{ name: Screen.TRYQUARVEL_SUCCESS }] });
      const { canRetry: isRetryEnabled, isInstallationError } = result;
      navigation.replace(Screen.TRYQUARVEL_ESIM_ACTIVATION_ERROR, { isRetryEnabled, isInstallationError });
    });
    return () => {
      isOpen = false;
    };
  }, [linkName, navigation]);
}
