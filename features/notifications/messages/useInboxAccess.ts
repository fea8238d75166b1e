import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { handlePollingLoopByScreenFocus } from "./unreadPolling";
import { useHasInbox } from "./useHasInbox";

/** For both message screens: whether they may show. They leave when they may not, and rest the polling in front. */
export function useInboxAccess(): boolean {
  const isAllowed = useHasInbox();
  const navigation = useNavigation();

  useFocusEffect(handlePollingLoopByScreenFocus);
  useFocusEffect(
    useCallback(() => {
      if (isAllowed) return;
      if (navigation.canGoBack()) navigation.goBack();
      else rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);
    }, [isAllowed, navigation]),
  );
  return isAllowed;
}
