import { asZipCode } from "@quarvel/core/utils/pure";
import { type CardNode, matchesPattern, recordOf, textOf } from "@quarvel/frame/adaptive-cards";

export const ElementsType = {
  AdaptiveCard: "AdaptiveCard",
  Container: "Container",
  ActionSet: "ActionSet",
  TextBlock: "TextBlock",
  Image: "Image",
  Media: "Media",
  InputText: "Input.Text",
  InputChoiceSet: "Input.ChoiceSet",
  ActionSubmit: "Action.Submit",
  ActionOpenUrl: "Action.OpenUrl",
  ActionExecute: "Action.Execute",
} as const;

/** By an input's id, what was entered. */
export type Entered = Record<string, string>;

/** Only those that are drawn: an input in an unknown element must not stop a submit unseen. */
export function inputsOf(node: CardNode | undefined): CardNode[] {
  if (node?.type === ElementsType.AdaptiveCard) return node.body?.flatMap(inputsOf) ?? [];
  if (node?.type === ElementsType.Container) return node.items?.flatMap(inputsOf) ?? [];
  return node?.type === ElementsType.InputText || node?.type === ElementsType.InputChoiceSet ? [node] : [];
}

export const inputValue = ({ id = "", value }: CardNode, entered: Entered): string =>
  textOf(entered[id]) ?? textOf(value) ?? "";

export const isValidInput = (input: CardNode, value: string): boolean =>
  value.trim() ? matchesPattern(value.trim(), input.regex) : !input.isRequired;

/** Keyboards leave a blank after a word. A choice is sent letter for letter. */
function sentValue(input: CardNode, entered: Entered): string {
  const value = inputValue(input, entered);
  return input.type === ElementsType.InputText ? value.trim() : value;
}

/** The action with the inputs' values in its data; they win over members of the same name. */
export function withFormData(action: CardNode, inputs: CardNode[], entered: Entered): CardNode {
  if (inputs.length === 0) return action;
  const values = inputs.map((input) => [input.id, sentValue(input, entered)]);
  return { ...action, data: { ...recordOf(action.data), ...Object.fromEntries(values) } };
}

/** A list of dates is one button that opens them. */
export function actionsOfSet({ style, actions = [] }: CardNode, selectTime: string): CardNode[] {
  if (style !== "dateList") return actions;
  const choices = actions
    .filter(({ type }) => type === ElementsType.ActionSubmit)
    .map(({ title, data }) => ({ title, value: data }));
  return [{ type: ElementsType.ActionExecute, title: selectTime, data: { choices } }];
}

const asksForZipCode = ({ hint }: CardNode) => /zip code/i.test(textOf(hint) ?? "");

export const takesDigits = (input: CardNode) => input.id === "formFieldMakeNumber" || asksForZipCode(input);

/** How an input's field is filled in and cleaned. */
export const traitsOf = (input: CardNode) =>
  asksForZipCode(input) ? { type: "zipCode", clean: asZipCode } : undefined;
