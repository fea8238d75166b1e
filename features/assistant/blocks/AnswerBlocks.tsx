/*
 * Draws the blocks of one assistant answer in a fixed order: adaptive cards, the sales part, then
 * the content components. The outer component only decides whether there is anything to draw, so
 * an answer of words alone runs no selector and no timer. The inner one works out whether the
 * answer is still current and hands that down through context, with a reply function bound to the
 * answer's id.
 */
import { useAppSelector } from "@quarvel/core/store";
import { type SystemItem, selectConversationResults } from "@quarvel/features/assistant/conversation";
import { memo, useMemo } from "react";
import { View } from "react-native";
import { AdaptiveCardRenderer } from "./adaptive/AdaptiveCardRenderer";
import { useResponseTimer } from "./adaptive/useResponseTimer";
import { AnswerContext } from "./answer/AnswerContext";
import { layout } from "./answer/layout";
import { isCurrentAnswer, replyToAssistant } from "./answer/replyToAssistant";
import { VozidiErrorBoundary } from "./answer/VozidiErrorBoundary";
import { SanityCard } from "./content/SanityCard";
import { SalesUIRenderer } from "./sales/SalesUIRenderer";

interface AnswerBlocksProps {
  item: SystemItem;
  /** Nothing but a loading item follows. */
  isLastItem: boolean;
}

/** The cards, forms and chips of an answer; nothing for one that is only words. */
export const AnswerBlocks = memo(function AnswerBlocks(props: AnswerBlocksProps) {
  const { adaptiveCards, isSalesFlow, sanityComponents } = props.item.response;
  return adaptiveCards?.length || isSalesFlow || sanityComponents?.length ? <Blocks {...props} /> : null;
});

function Blocks({ item, isLastItem }: AnswerBlocksProps) {
  const { id, askedAt } = item;
  const {
    adaptiveCards,
    isSalesFlow,
    salesComponents,
    sanityComponents = [],
    paymentDue: due,
  } = item.response;
  // The selector yields a boolean, so a new item in the conversation does not by itself redraw
  // these blocks unless the answer's standing changes.
  const isCurrent = useAppSelector((state) => isCurrentAnswer(selectConversationResults(state), id));
  // Memoised because readers of the context redraw whenever this object changes identity.
  const answer = useMemo(
    () => ({ id, isCurrent, due, askedAt, reply: replyToAssistant.bind(undefined, id) }),
    [isCurrent, due, askedAt, id],
  );
  useResponseTimer(item, isLastItem);

  // Cards and sales each have a boundary of their own, so one that throws while drawing leaves the
  // other standing.
  return (
    <AnswerContext value={answer}>
      <View style={layout.blocks}>
        {Array.isArray(adaptiveCards) && adaptiveCards.length > 0 && (
          <VozidiErrorBoundary record={adaptiveCards}>
            <AdaptiveCardRenderer adaptiveCards={adaptiveCards} />
          </VozidiErrorBoundary>
        )}
        {isSalesFlow && salesComponents && (
          <VozidiErrorBoundary record={salesComponents}>
            <SalesUIRenderer sales={salesComponents} />
          </VozidiErrorBoundary>
        )}
        <SanityCard components={sanityComponents} />
      </View>
    </AnswerContext>
  );
}
