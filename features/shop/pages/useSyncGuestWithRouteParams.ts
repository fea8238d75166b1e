import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { type NavigationProp, useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/** A header is built from its route: this tells the landing page's whether a guest is looking. */
export function useSyncGuestWithRouteParams(): void {
  const navigation = useNavigation<NavigationProp<{ landing: { isGuest: boolean } }>>();
  const isGuest = loginModule.useLoginState() !== LoginState.LOGGED_IN;
  // What is set while a link opens another page on top gets lost.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) navigation.setParams({ isGuest });
  }, [navigation, isGuest, isInFront]);
}
