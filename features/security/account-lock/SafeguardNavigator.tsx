/*
 * Loads the phones, the words and the accepted terms, then shows the lock's steps in a stack of
 * their own, or leads back out when there is nothing to lock. SafeGuardProvider stands around the
 * whole stack, so edits survive the way between the list and the terms and are dropped when the
 * stack is left.
 */
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { loadMsdbData, readTermsAndConditionsAccepted } from "@quarvel/features/security/state";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { Fetched, useFetchAll } from "@quarvel/frame/pages/plain-page";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect } from "react";
import { AccountListModalContent } from "./AccountListModalContent";
import { IntroInfoModalContent } from "./IntroInfoModalContent";
import { MoreInfoModalContent } from "./MoreInfoModalContent";
import { firstSafeguardStep, isSafeguardFlagsEnabled } from "./rules";
import { SafeGuardProvider } from "./SafeGuardProvider";
import { TermsAndConditionsModalContent } from "./TermsAndConditionsModalContent";
import { text } from "./texts";

const Stack = createAppStackNavigator();

/** Locks accounts over the newer dashboard, which does not load the phones and the words for it. */
export default function SafeguardNavigator() {
  const fetching = useFetchAll([
    async () => {
      // An answer of no data becomes an error, so that it ends in the error page like a failed
      // request and not in steps without phones.
      if (!(await loadMsdbData())) throw new Error("No phones to lock");
    },
    readTermsAndConditionsAccepted,
  ]);
  return (
    <Fetched fetching={fetching} errorTitle={text("safeguard.notLoaded")}>
      {() => (isSafeguardFlagsEnabled() ? <Steps /> : <LeadBack />)}
    </Fetched>
  );
}

/** Only now it is known that no line of the customer's may be locked. */
function LeadBack() {
  const { close } = useOwnPage();
  // Closing and the toast wait for an effect, because navigation must not change while React is
  // still rendering.
  useEffect(() => {
    close();
    showToast({ title: text("safeguard.none"), iconType: ToastIconType.INFO });
  }, [close]);
  return null;
}

/**
 * The first step is chosen when the navigator mounts; a different answer from firstSafeguardStep
 * later does not move the customer. gestureEnabled takes the swipe back from the account list
 * alone, which can still be left by its close button and the back key.
 */
const Steps = () => (
  <SafeGuardProvider>
    <Stack.Navigator initialRouteName={firstSafeguardStep()} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Names.SAFEGUARD_INTRO} component={IntroInfoModalContent} />
      <Stack.Screen
        name={Names.SAFEGUARD_ACCOUNT_LIST}
        component={AccountListModalContent}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={Names.SAFEGUARD_MORE_INFO} component={MoreInfoModalContent} />
      <Stack.Screen name={Names.SAFEGUARD_TERMS_AND_CONDITIONS} component={TermsAndConditionsModalContent} />
    </Stack.Navigator>
  </SafeGuardProvider>
);
