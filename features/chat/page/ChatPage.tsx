/*
 * Chooses what the chat screen shows from the shared chat state: a failure with its retry, the
 * survey, or the conversation above the input bar. Until the chat has begun, a greeting and a
 * loader stand in for the transcript and the bar can't send. Two hooks also answer flags in that
 * state, one by starting a new chat and one by playing a tone.
 */
import {
  chatAction,
  chatDispatch,
  chatState,
  handleConnectToLiveAgent,
  openChat,
  startChat,
  useChatSelector,
} from "@quarvel/features/chat/conversation";
import { playMessageTone } from "@quarvel/features/chat/tone";
import { returnWords } from "@quarvel/features/dialog";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { showToast } from "@quarvel/ui/library/toast";
import { useEffect, useRef, useState } from "react";
import { type FlatList, StyleSheet, View } from "react-native";
import { DevToolsButton } from "./DevToolsModal";
import { ErrorMessage } from "./ErrorMessage";
import { draft, Footer } from "./Footer";
import { SparklingAnimation } from "./SparklingAnimation";
import { Survey } from "./survey/Survey";
import { text } from "./texts";
import { GreetingMessage } from "./transcript/GreetingMessage";
import { Transcript } from "./transcript/Transcript";

export function ChatPage({ userFirstName }: { userFirstName?: string }) {
  const failedStep = useChatSelector(({ chat }) => chat.failedStep);
  const isSurvey = useChatSelector(({ chat }) => chat.isSurvey);
  const hasBegun = useChatSelector(({ chat }) => chat.chatInProgress && !chat.chatInitializing);
  const list = useRef<FlatList>(null);
  const [isScrolledBack, setIsScrolledBack] = useState(false);
  // The empty list makes this run when the page mounts, not at each render.
  useEffect(openChat, []);
  // These hooks stand before the early returns because React needs the same hooks at each render,
  // and so they also work while an error or the survey is shown.
  useFreshStart();
  useMessageTone();

  if (failedStep === "start") return <ErrorMessage onRetry={startChat} />;
  if (failedStep === "handOver")
    return <ErrorMessage onRetry={handleConnectToLiveAgent} onBack={forgetFailure} />;
  if (isSurvey) return <Survey />;
  // isScrolledBack outlives the transcript that reported it, so it is joined with hasBegun to keep
  // the arrow away while the loader is shown.
  return (
    <>
      {hasBegun ? (
        <HiddenFromReplay style={styles.fill}>
          <Transcript list={list} userFirstName={userFirstName} onScrolledBack={setIsScrolledBack} />
        </HiddenFromReplay>
      ) : (
        <View style={styles.fill}>
          <GreetingMessage userFirstName={userFirstName} />
          <SparklingAnimation transitionScreenStyle={styles.fill} />
        </View>
      )}
      <DevToolsButton />
      <Footer
        canSend={hasBegun}
        isScrolledBack={hasBegun && isScrolledBack}
        onShowNewest={() => list.current?.scrollToOffset({ offset: 0 })}
      />
    </>
  );
}

/**
 * Clearing the failed step lets the page fall through to the survey or the conversation.
 */
const forgetFailure = () => void chatDispatch(chatAction.setFailedStep(null));

/** A chat that the service has given up is begun anew; what it refused returns to the input bar. */
function useFreshStart() {
  const mustReset = useChatSelector(({ chat }) => chat.resetChat);
  useEffect(() => {
    if (!mustReset) return;
    // An entry without an error, or without words of the user, yields an empty array, which
    // flatMap drops. Two refused messages "a" and "b" come back on two lines.
    const refused = chatState().chatTranscript.flatMap(
      (entry) => (entry.hasError && entry.userMessage) || [],
    );
    // The words are saved before startChat, so nothing it does to the transcript can lose them.
    returnWords(draft, refused.join("\n"));
    showToast({ text: text("chatPage.expired") });
    void startChat();
  }, [mustReset]);
}

function useMessageTone() {
  const playSound = useChatSelector(({ chat }) => chat.playSound);
  useEffect(() => {
    if (!playSound) return;
    playMessageTone();
    // The flag must go back to false: the effect runs on a change, so a flag left at true would
    // keep the next message silent.
    chatDispatch(chatAction.setPlaySound(false));
  }, [playSound]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
