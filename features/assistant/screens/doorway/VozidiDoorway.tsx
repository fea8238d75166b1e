/*
 * Puts together the page on which a chat begins and leads each way of beginning through one
 * function, which sends first and then shows the conversation. A typed question goes as text,
 * while a topic or the wish for an agent goes as a ready request. Whether the customer is signed
 * in decides between earlier chats and an invitation to sign in, and also which topics are loaded.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { AssistantIcon, doorwayTestIds, SectionListWrapper } from "@quarvel/features/assistant/bubbles";
import {
  ConversationReqType,
  type ConversationRequest,
  connectRequest,
  SearchLinkClickTypes,
  sendMessage,
  sendText,
} from "@quarvel/features/assistant/conversation";
import { Gradient } from "@quarvel/platform/gradient";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { ScrollView, View, type ViewStyle } from "react-native";
import { ConversationHistory } from "../history/ConversationHistory";
import { UserTextInput } from "../input/UserTextInput";
import { AssistantPage } from "../shell/AssistantPage";
import { useGreeting, useIsSignedIn } from "../shell/customer";
import { reportPage } from "../shell/reportPage";
import { SignInInvitation } from "../shell/SignInInvitation";
import { showConversation } from "../shell/ways";
import { text } from "../texts";
import { ForYouTopics } from "./ForYouTopics";
import { TypingText } from "./TypingText";

/** Where a chat begins: with a question, a suggested topic, an earlier chat or an agent. */
export function VozidiDoorway() {
  const styles = useStyles();
  const navigation = useNavigation();
  const isSignedIn = useIsSignedIn();
  useReportPageOnFocus(() => reportPage("Doorway"));

  // The result of send is not awaited, so the conversation opens at once and does not wait for the
  // message to get through. The focus check comes before both steps: a tap that is too late
  // neither sends a second message nor navigates again.
  function begin(send: () => unknown) {
    // The second of two quick taps finds the doorway covered.
    if (!navigation.isFocused()) return;
    send();
    showConversation();
  }
  const beginWith = (request: ConversationRequest) => begin(() => sendMessage(request));

  // The input is handed to the page and not placed in the scroll view, so it does not scroll away
  // with the topics.
  const input = (
    <View testID={doorwayTestIds.VozidiChat}>
      <UserTextInput onSend={(question) => begin(() => sendText(question))} />
    </View>
  );
  // With "handled", a tap on a topic while the keyboard is open reaches the topic instead of only
  // closing the keyboard. The key on ForYouTopics makes signing in or out mount it anew: its state
  // starts at loading again, and a request still under way is aborted.
  return (
    <AssistantPage testID={doorwayTestIds.VozidiDoorway} input={input}>
      <ScrollView
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      >
        <Intro />
        <SectionListWrapper
          testID={doorwayTestIds.ForYouSection}
          title={text("assistantScreens.doorway.forYou")}
        >
          <ForYouTopics
            // A customer's topics are not a guest's.
            key={String(isSignedIn)}
            onChoose={(searchTerm) => beginWith({ searchTerm, requestType: ConversationReqType.FOR_YOU })}
          />
        </SectionListWrapper>
        <View testID={doorwayTestIds.PersonalisedComponent}>
          {isSignedIn ? (
            <SectionListWrapper
              testID={doorwayTestIds.ConversationHistorySection}
              title={text("assistantScreens.history.title")}
            >
              <ConversationHistory clickType={SearchLinkClickTypes.DOORWAY_HISTORY_COMPONENT} />
            </SectionListWrapper>
          ) : (
            <SignInInvitation />
          )}
        </View>
        <Button
          testID={doorwayTestIds.LiveAgentLink}
          variant="frameless"
          label={text("assistantScreens.doorway.liveAgent")}
          onPress={() => beginWith(connectRequest())}
        />
      </ScrollView>
      <Fade />
    </AssistantPage>
  );
}

/** The page goes on below the input. */
function Fade() {
  // The two added digits are the alpha of a hex colour: "#ffffff" becomes "#ffffff00", the same
  // colour fully clear. The token must therefore be a hex colour of six digits. One that has its
  // own alpha, or is written as rgb(), would give no valid colour here.
  const ground = useColors("uiRibbonBackgroundWhite");
  return <Gradient colors={[`${ground}00`, ground]} style={fadeStyle} />;
}

/**
 * The gradient lies over the end of the scroll view, so it must let touches through, or it would
 * take the taps meant for what is below it.
 */
const fadeStyle: ViewStyle = {
  position: "absolute",
  left: 0,
  right: 0,
  bottom: 0,
  height: Space._2Xl,
  pointerEvents: "none",
};

/**
 * The greeting types itself at 20 ms a character, so 30 characters take at least 600 ms. With
 * reduced motion it is there at once.
 */
function Intro() {
  const styles = useStyles();
  const greeting = useGreeting();
  return (
    <View testID={doorwayTestIds.IntroComponent} style={styles.intro}>
      <AssistantIcon size={IconSize._XL} />
      <View testID={doorwayTestIds.Greeting} style={styles.greeting}>
        <TypingText text={greeting} />
      </View>
      <Text
        styleName="bodyBaseRegular"
        text={text("assistantScreens.doorway.intro")}
        customStyle={styles.subtle}
      />
    </View>
  );
}

/**
 * The bottom padding of the page equals the height of the fade, so the last button can be scrolled
 * clear of it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { gap: Space.lg, padding: Space.lg, paddingBottom: Space._2Xl },
  intro: { gap: Space._2Xs },
  greeting: { marginTop: Space.xs },
  subtle: { color: colors.textBodySubtle },
}));
