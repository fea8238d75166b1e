/*
 * Turns the raw cards of one answer into elements and sends what was typed into them. Cards that
 * `readCard` gives nothing for are dropped, text inputs are gathered across the remaining ones,
 * and `draw` descends through containers and action sets. The typed text and the refusal are
 * remembered against the `adaptiveCards` array itself, so another array starts an empty form. A
 * submit action checks the inputs first and then goes through `useSubmission`, whose state locks
 * the form.
 */
import { openUrl } from "@quarvel/features/assistant/conversation";
import { type CardNode, nodesOf, readCard, recordOf, textOf } from "@quarvel/frame/adaptive-cards";
import { Fragment, type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { layout } from "../answer/layout";
import { useRemembered } from "../answer/useRemembered";
import { useSubmission } from "../answer/useSubmission";
import { checkInput } from "./checkInput";
import { ActionButton, actionTitle, Container, ImageBlock, InputText, TextBlock } from "./elements";

/** The cards of one answer. They are one form: an action sends the inputs of all. */
export function AdaptiveCardRenderer({ adaptiveCards }: { adaptiveCards: unknown[] }) {
  const cards = useMemo(() => adaptiveCards.flatMap((card) => readCard(card) ?? []), [adaptiveCards]);
  const [typed, setTyped] = useRemembered<Record<string, string>>(adaptiveCards, "typed", () => ({}));
  const [wasRefused, setWasRefused] = useRemembered(adaptiveCards, "wasRefused", () => false);
  const { submit, state } = useSubmission(adaptiveCards);
  const isLocked = state !== "open";

  const inputs = cards.flatMap(nodesOf).filter(({ type }) => type === "Input.Text");
  // An input without an id is known by its place among the inputs of all cards, so the second one
  // is "1". The place is found by identity, not by content.
  const idOf = (input: CardNode) => input.id ?? String(inputs.indexOf(input));
  // Typed text wins even when it is empty, so a prefilled value can be cleared.
  const textIn = (input: CardNode) => typed[idOf(input)] ?? textOf(input.value) ?? "";

  function send(action: CardNode) {
    const asked = action.associatedInputs === "none" ? [] : inputs;
    // From the first refusal on, `draw` shows each input's message. It checks the current text, so
    // a message goes as soon as its input is put right.
    if (asked.some((input) => !checkInput(input, textIn(input)).valid)) return setWasRefused(true);
    const values = Object.fromEntries(asked.map((input) => [idOf(input), textIn(input).trim()]));
    const { data } = action;
    // The action's own data is spread first, so an `inputs` key in it gives way to the typed
    // values.
    void submit(actionTitle(action), { ...recordOf(data), inputs: values }, { draft: typed, button: data });
  }

  function drawAll(nodes: CardNode[] = []): ReactNode {
    return nodes.map((node, index) => <Fragment key={index}>{draw(node)}</Fragment>);
  }

  function draw(node: CardNode): ReactNode {
    switch (node.type) {
      case "TextBlock":
        return <TextBlock element={node} />;
      case "Image":
        return <ImageBlock element={node} />;
      case "Container":
        return <Container>{drawAll(node.items)}</Container>;
      case "Input.Text":
        return (
          <InputText
            element={node}
            value={textIn(node)}
            onChange={(value) => setTyped({ ...typed, [idOf(node)]: value })}
            error={wasRefused ? checkInput(node, textIn(node)).message : undefined}
            disabled={isLocked}
          />
        );
      case "ActionSet":
        return drawAll(node.actions);
      case "Action.OpenUrl":
        // Opening a link sends no reply, so it works on a locked form too.
        return <ActionButton action={node} onPress={() => node.url && openUrl(node.url)} disabled={false} />;
      case "Action.Submit":
      case "Action.Execute":
        return <ActionButton action={node} onPress={() => send(node)} disabled={isLocked} />;
      default:
        return null;
    }
  }

  return (
    <View style={layout.column}>
      {drawAll(cards.flatMap(({ body = [], actions = [] }) => [...body, ...actions]))}
    </View>
  );
}
