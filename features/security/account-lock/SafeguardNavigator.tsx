import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { loadMsdbData, readTermsAndConditionsAccepted } from "@quarvel/features/security/state";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { Fetched, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { AccountListModalContent } from "./AccountListModalContent";
import { IntroInfoModalContent } from "./IntroInfoModalContent";
import { MoreInfoModalContent } from "./MoreInfoModalContent";
import { firstSafeguardStep } from "./rules";
import { SafeGuardProvider } from "./SafeGuardProvider";
import { TermsAndConditionsModalContent } from "./TermsAndConditionsModalContent";
import { text } from "./texts";

const Stack = createAppStackNavigator();

/** Locks accounts over the newer dashboard, which does not load the phones and the words for it. */
export default function SafeguardNavigator() {
  const fetching = useFetchAll([
    async () => {
      if (!(await loadMsdbData())) throw new Error("No phones to lock");
    },
    readTermsAndConditionsAccepted,
  ]);
  return (
    <Fetched fetching={fetching} errorTitle={text("safeguard.notLoaded")}>
      {() => (
        <SafeGuardProvider>
          <Stack.Navigator initialRouteName={firstSafeguardStep()} screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Names.SAFEGUARD_INTRO} component={IntroInfoModalContent} />
            <Stack.Screen
              name={Names.SAFEGUARD_ACCOUNT_LIST}
              component={AccountListModalContent}
              options={{ gestureEnabled: false }}
            />
            <Stack.Screen name={Names.SAFEGUARD_MORE_INFO} component={MoreInfoModalContent} />
            <Stack.Screen
              name={Names.SAFEGUARD_TERMS_AND_CONDITIONS}
              component={TermsAndConditionsModalContent}
            />
          </Stack.Navigator>
        </SafeGuardProvider>
      )}
    </Fetched>
  );
}
