/*
 * Mounts the system answers of a conversation in the app's test setup, without the customer's own
 * messages. `renderAnswer` renders first and fills the conversation afterwards, by sending a
 * question or dispatching a ready answer, and `Answers` gets the result through its store
 * selector.
 */
import { useAppSelector } from "@quarvel/core/store";
import { Summary } from "@quarvel/features/assistant/bubbles";
import {
  type AssistantAnswer,
  addConversation,
  ConversationReqType,
  ConversationType,
  getSystemConversation,
  selectConversationResults,
  sendText,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { AnswerBlocks } from "./AnswerBlocks";

/** The answers alone. A press on "scrollAway" unmounts and mounts them, as the conversation's list does. */
function Answers({ newest }: { newest: number }) {
  // The full list is kept beside the `newest` slice, so `isLastItem` is judged against the whole
  // conversation.
  const answers = useAppSelector(selectConversationResults).filter(
    (item) => item.type === ConversationType.SYSTEM,
  );
  // This count is part of every row's key: a press turns "5/0" into "5/1", so React drops the row
  // and builds it anew, losing its plain component state.
  const [mounting, setMounting] = useState(0);
  return (
    <ScrollView style={{ backgroundColor: useColors("uiRibbonBackgroundWhite") }}>
      <Pressable testID="scrollAway" style={{ height: Space.xs }} onPress={() => setMounting(mounting + 1)} />
      {answers.slice(-newest).map((item) => (
        <View key={`${item.id}/${mounting}`} style={{ gap: Space.md, padding: Space.lg }}>
          <Summary text={item.response.errorMessage ?? item.response.summary.join("\n")} />
          <AnswerBlocks item={item} isLastItem={item === answers.at(-1)} />
        </View>
      ))}
    </ScrollView>
  );
}

/** For tests and sheets: a conversation that begins with a question to the sandbox, or with a given answer. */
export async function renderAnswer(
  start: string | AssistantAnswer,
  { newest = Number.POSITIVE_INFINITY, ...situation }: Situation & { newest?: number } = {},
) {
  // The customer stands before the spread, so a situation can replace it. Without `newest`,
  // slicing from minus infinity keeps all answers.
  const app = await renderInApp(<Answers newest={newest} />, { customer: "jane", ...situation });
  if (typeof start === "string") await sendText(start);
  else
    vozidiDispatch(
      addConversation(getSystemConversation("", ConversationReqType.QUESTION, { agentResponse: start })),
    );
  return app;
}
