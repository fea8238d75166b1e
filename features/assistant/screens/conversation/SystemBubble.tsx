/*
 * Lays out one answer from its response, each part drawn only if the response has something for
 * it. Failure and ChatDecisionPrompt add the choices that a failed request or a newly arrived
 * question calls for, and pass the whole item on to the conversation's functions. What would carry
 * the talk on, such as the call to action or another try, is offered under the last item only.
 */
import { AnswerBlocks } from "@quarvel/features/assistant/blocks";
import { Summary, SystemBubbleHeader } from "@quarvel/features/assistant/bubbles";
import { type SystemItem, sendAgain, sendText } from "@quarvel/features/assistant/conversation";
import { answerChatDecision } from "@quarvel/features/assistant/entry";
import { VOZIDI_HEADER_TITLE } from "@quarvel/features/assistant/names";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { editMessage } from "../input/editMessage";
import { text } from "../texts";
import { CitationsList, NavigationLink, OrganicResult } from "./answerLinks";
import { Promotion } from "./Promotion";
import { RelatedQuestions } from "./RelatedQuestions";

/** An answer of the assistant: its words first, then what can be done, asked and read next. */
export function SystemBubble({ item, isLastItem }: { item: SystemItem; isLastItem: boolean }) {
  const { response } = item;
  // Kept in a const so that the check further down also holds inside the press handler, where
  // TypeScript would forget what it had learnt about a property. The same words are the button's
  // label and the message that is sent.
  const { callToAction } = response;
  // One citation or one search result is enough for the header to say that something was found.
  // With no citations and no result list, the second part is false and the header shows the
  // assistant's title. Citations must be an array, while the search results may be missing.
  const hasSearched = response.citations.length > 0 || !!response.organicSearchResults?.length;
  // The five link blocks share one boundary. The words, the failure, the decision and the button
  // stand outside it. Lines of the summary may repeat, so they are keyed by position.
  return (
    <View style={styles.answer}>
      <View style={styles.words}>
        <SystemBubbleHeader
          text={hasSearched ? text("assistantScreens.answer.found") : VOZIDI_HEADER_TITLE}
        />
        {response.summary.map((line, index) => (
          <Summary key={index} text={line} />
        ))}
      </View>
      {!!response.errorMessage && <Failure item={item} isLastItem={isLastItem} />}
      {response.chatDecision && <ChatDecisionPrompt item={item} />}
      <AnswerBlocks item={item} isLastItem={isLastItem} />
      <DrawBoundary what="The links of an answer" data={item}>
        <RelatedQuestions questions={response.relatedQuestions} />
        <NavigationLink links={response.navigationalLinks} />
        <Promotion promo={response.promoDetails} />
        <OrganicResult results={response.organicSearchResults} />
        <CitationsList citations={response.citations} />
      </DrawBoundary>
      <Summary text={response.outro} />
      {isLastItem && !!callToAction && (
        <Button
          variant="secondary"
          label={callToAction}
          onPress={() => sendText(callToAction)}
          style={styles.centred}
        />
      )}
    </View>
  );
}

/**
 * The warning stays under an older answer, but its buttons go once another item follows, so an old
 * failure can be read and no longer sent again. Without a failedRequest there is nothing to repeat
 * and only the warning is shown. Editing needs canEdit as well.
 */
function Failure({ item, isLastItem }: { item: SystemItem; isLastItem: boolean }) {
  return (
    <>
      <InlineMessage preset="warning" showBackplate message={item.response.errorMessage} />
      {isLastItem && item.failedRequest && (
        <View style={styles.ways}>
          <Button
            variant="secondary"
            label={text("assistantScreens.answer.tryAgain")}
            onPress={() => sendAgain(item)}
          />
          {item.canEdit && (
            <Button
              variant="secondary"
              label={text("assistantScreens.answer.edit")}
              onPress={() => editMessage(item)}
            />
          )}
        </View>
      )}
    </>
  );
}

/** A link has brought a new question while a chat was open. */
function ChatDecisionPrompt({ item }: { item: SystemItem }) {
  // The question may come without words of its own. Then the line that names the topic is left
  // out, as it would have nothing to fill its place with.
  const topic = item.searchTerm;
  // Both buttons answer through the same function and hand over the item itself, so the choice
  // stays tied to the prompt it was made in.
  return (
    <View style={styles.words}>
      <Summary text={text("assistantScreens.decision.question")} />
      {topic !== "" && (
        <Text styleName="bodyBaseMedium" text={text("assistantScreens.decision.about", { topic })} />
      )}
      <Button
        label={text("assistantScreens.decision.startNew")}
        onPress={() => answerChatDecision(item, "new")}
      />
      <Button
        variant="secondary"
        label={text("assistantScreens.decision.keep")}
        onPress={() => answerChatDecision(item, "keep")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { gap: Space.md },
  words: { gap: Space.sm },
  ways: { flexDirection: "row", flexWrap: "wrap", gap: Space.sm },
  centred: { alignSelf: "center" },
});
