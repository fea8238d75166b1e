/*
 * Turns an adaptive card's payload into a tree of nodes and draws it through RenderNode. What the
 * customer enters and which inputs were refused are held here, and the elements reach both through
 * RendererContext. A submit is checked against the drawn inputs first, and goes on to onAction
 * only if all of them are valid.
 */
import { useCardMemory } from "@quarvel/features/chat/conversation";
import { useAdaptiveCardActions } from "@quarvel/features/chat/dialogs";
import { readCard } from "@quarvel/frame/adaptive-cards";
import { useMemo, useState } from "react";
import type { CardProps } from "../CardPlace";
import { ElementsType, type Entered, inputsOf, inputValue, isValidInput, withFormData } from "./cardRules";
import { RenderNode } from "./elements";
import { RendererContext, type RendererContextValue } from "./rendererContext";

export function AdaptiveCardRenderer({ content, place }: CardProps<"AdaptiveCard">) {
  // The card keeps its nulls, so that its actions send back what they were given.
  const payload = content.payload ?? content;
  const dataContext = content.dataContext ?? place.answer.processingRules;
  // Parsed again only when the payload is another object, not at each keystroke.
  const card = useMemo(() => readCard(payload), [payload]);
  const { onAction, dateSelector } = useAdaptiveCardActions();
  // The memoryId holds the answer and the slot, so two cards of one answer keep their entries
  // apart.
  const [entered, setEntered] = useCardMemory<Entered>(place.memoryId, {});
  // Only a refused submit shows an error; the first good value takes it away.
  const [refused, setRefused] = useState<(string | undefined)[]>([]);
  // Stands below the hooks, which must run in the same order on every render.
  if (!card) return null;

  const context: RendererContextValue = {
    showAdaptiveCardActions: place.isCurrent,
    dispatchAction(action) {
      // Actions other than a submit get no inputs, so nothing can refuse them and withFormData
      // returns them unchanged.
      const inputs = action.type === ElementsType.ActionSubmit ? inputsOf(card) : [];
      const invalid = inputs.filter((input) => !isValidInput(input, inputValue(input, entered)));
      if (invalid.length > 0) setRefused(invalid.map(({ id }) => id));
      else onAction(withFormData(action, inputs, entered), dataContext);
    },
    fieldOf: (input) => ({
      value: inputValue(input, entered),
      hasError: refused.includes(input.id),
      change(value) {
        // An input without an id is kept under the empty string, the same key that inputValue
        // falls back to.
        setEntered({ ...entered, [input.id ?? ""]: value });
        if (isValidInput(input, value)) setRefused(refused.filter((id) => id !== input.id));
      },
    }),
  };

  return (
    <RendererContext value={context}>
      <RenderNode data={card} />
      {dateSelector}
    </RendererContext>
  );
}
