import { appConfig } from "@quarvel/core/config";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/core/types";
import { capitalize } from "@quarvel/core/utils/pure";
import { chatState, endChat, finishChat, isTrue, useChatSelector } from "@quarvel/features/chat/conversation";
import {
  type ChatHost,
  type ChatParams,
  hostServices,
  type NativeFlowPageId,
  NativeFlowPageIds,
  selectZelvoChatAnalytics,
  setHasUnreadMessage,
  updateChatState,
  ZelvoChatModalStackScreenName,
} from "@quarvel/features/chat/entry";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import { CommonHeaderCancelButton } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { LeaveDialog } from "./LeaveDialog";
import { text } from "./texts";
import { ZelvoChatBot } from "./ZelvoChatBot";

const Stack = createAppStackNavigator();

export const ZelvoChatNavigator = () => (
  // Around the header too: the view measures its distance from the keyboard within its parent.
  <KeyboardAvoidingView behavior="padding" style={styles.fill}>
    <Stack.Navigator>
      <Stack.Screen name={ZelvoChatModalStackScreenName.ZELVO_CHAT_MODAL} component={ZelvoChatModal} />
    </Stack.Navigator>
  </KeyboardAvoidingView>
);

function ZelvoChatModal({ route, navigation }: ScreenProps<"ZELVO_CHAT_MODAL">) {
  const host = useChatHost(route.params);
  const isSearch = isTrue(route.params?.vozidiSearch);
  const isSurvey = useChatSelector(({ chat }) => chat.isSurvey) && !isSearch;
  const hasEnded = useChatSelector(({ chat }) => chat.isEndChatSession);
  const { backgroundColor } = useThemeContext().colors;
  const [isLeaving, setIsLeaving] = useState(false);
  const { close: closeOwn } = useOwnPage();

  useLayoutEffect(() => {
    function close() {
      if (isSearch) navigateToPage(NativeFlowPageIds.SEARCH_STACK_NAME);
      else if (isSurvey) finishChat();
      else closeModal();
    }
    const end = { text: text("chatPage.end"), onPress: () => setIsLeaving(true), style: styles.end };
    navigation.setOptions({
      // It shows beside the ribbon's curve.
      cardStyle: { flex: 1, backgroundColor },
      headerLeft: () => <CommonHeaderCancelButton cancelText={text("chatPage.close")} onPress={close} />,
      headerButtonsOptions: { hideAllButtons: true, customButton: isSearch || isSurvey ? undefined : end },
    } satisfies HeaderOptions as object);
  }, [navigation, isSearch, isSurvey, backgroundColor]);

  useFocusEffect(
    useCallback(() => {
      const dispatch = getAppDispatch();
      dispatch(updateChatState(isSearch ? { isOpen: false } : { isOpen: true, keepAlive: true }));
      if (!isSearch) dispatch(setHasUnreadMessage(false));
      return () => void dispatch(updateChatState({ isOpen: false }));
    }, [isSearch]),
  );

  // The chat may be opened again while the one that has ended still slides away.
  useLayoutEffect(clearEndedChat, []);
  useEffect(() => {
    if (!hasEnded || !chatState().isEndChatSession) return;
    getAppDispatch()(updateChatState({ keepAlive: false }));
    closeOwn();
    // The page keeps its words until it has slid away.
    return clearEndedChat;
  }, [hasEnded, closeOwn]);

  return (
    <>
      <ZelvoChatBot host={host} onChatChosen={() => navigation.setParams({ vozidiSearch: false })} />
      <LeaveDialog visible={isLeaving} onRequestClose={() => setIsLeaving(false)} />
    </>
  );
}

function clearEndedChat() {
  if (chatState().isEndChatSession) endChat();
}

const closeModal = () => rootNavigation.goBack();

function navigateToPage(page: NativeFlowPageId) {
  const isSpeedTest = page === NativeFlowPageIds.SPEED_TEST;
  // Without a home there is only the phone's own test, which lies over the chat.
  if (isSpeedTest && !getAppSelector(selectInternetAccount))
    return urlNavigationHandler.navigateToURL(NativeUrl.SPEED_TEST);
  closeModal();
  if (isSpeedTest) return rootNavigation.navigate("SpeedTestScreen", { fromZelvo: true });
  // The newer search has a stack of its own.
  if (rootNavigation.getCurrentRoute()?.name !== "ZIDARUDU_SEARCH_BOX")
    rootNavigation.navigate("SEARCH_STACK_NAME", { screen: "SEARCH_BOX" });
}

function useChatHost(params: ChatParams | undefined): ChatHost {
  return useMemo(() => {
    const firstName = loginModule.getUserProfileAccounts()?.profile?.firstName;
    const linkDesintationUrl = getAppSelector(selectZelvoChatAnalytics).pageUrl;
    return {
      ...hostServices,
      domain: appConfig.brenlowBaseUrl,
      deepLinkParams: { params },
      pageAttributes: {
        userLevelAttributes: { id: loginModule.getCredentials().userId, linkDesintationUrl },
      },
      userFirstName: firstName && capitalize(firstName),
      navigateToPage,
    };
  }, [params]);
}

const styles = StyleSheet.create({ fill: { flex: 1 }, end: { paddingVertical: 10 } });
