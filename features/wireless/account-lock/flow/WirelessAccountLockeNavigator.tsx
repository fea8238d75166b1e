/*
 * Sets up the stack of the flow, which begins at the introduction. The stack's own header is off
 * because each step draws one with progress and a cancel button. The chosen change travels between
 * the screens through the store and not in route params, so this component also clears the flow's
 * state when it goes away.
 */
import { useAppDispatch } from "@quarvel/core/store";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useEffect } from "react";
import { WirelessAccountLockStackScreenName as Names } from "../names";
import { clearWal } from "../state";
import { LockUnlockAccount } from "./LockUnlockAccount";
import { TermsAndConditions } from "./TermsAndConditions";
import { WirelessAccountLockIntro } from "./WirelessAccountLockIntro";
import { WirelessAccountsList } from "./WirelessAccountsList";

const Stack = createAppStackNavigator();

export default function WirelessAccountLockeNavigator({ route }: ScreenProps<"WalStackNavigator">) {
  // Passed on to the confirm step alone, which hands them to changeLock with the change.
  const { bottomTabBarHeight, entrypointLocation } = route.params ?? {};
  // Used only by the cleanup below. The effect does nothing on mount, and since dispatch stays the
  // same between renders, the state is cleared on unmount and not before.
  const dispatch = useAppDispatch();
  // A passed check holds for one visit.
  useEffect(() => () => void dispatch(clearWal()), [dispatch]);

  return (
    <Stack.Navigator
      initialRouteName={Names.WIRELESS_ACCOUNT_LOCK_INTRO}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={Names.WIRELESS_ACCOUNT_LOCK_INTRO} component={WirelessAccountLockIntro} />
      <Stack.Screen name={Names.WAL_ACCOUNT_SELECTION} component={WirelessAccountsList} />
      <Stack.Screen
        name={Names.WAL_LOCK_UNLOCK}
        component={LockUnlockAccount}
        initialParams={{ bottomTabBarHeight, entrypointLocation }}
      />
      <Stack.Screen name={Names.WAL_TERMS_AND_CONDITIONS} component={TermsAndConditions} />
    </Stack.Navigator>
  );
}
