/*
 * Holds three sample layouts as plain data: one asks a hook, one reacts to its own state, and one
 * draws a choice between two cards. Nothing runs here; the texts and action lists get their
 * meaning when the engine evaluates them. textOf wraps an expression in the signs that mark it
 * inside a text, while conditions and dependencies are written bare.
 */
import type { ComponentNode } from "./layoutTypes";

// What the server's layouts are written after. They use every kind of thing that a layout can do.

const textOf = (expression: string) => `\${${expression}}$`;

/**
 * The hook has no keyName, so the text and the condition read its answer under the hook's own
 * name.
 */
export const layoutWithHooks: ComponentNode = {
  tag: "ButtonWithStyle",
  passDataToChildren: true,
  hooks: [{ hook: "useFeatureFlagEnabled", args: { flagName: "SVC_NUMBER_PORT_IN" } }],
  props: {
    variant: "btnDefPrimary",
    text: `Layout with hooks ${textOf("useFeatureFlagEnabled")}`,
    onPress: [{ action: "default", condition: "!useFeatureFlagEnabled" }],
  },
};

/**
 * A press merges "loading" over "initial" in the node's layout data. That changes the text and the
 * dependency of the second side effect; the first has no dependencies and runs once.
 */
export const layoutWithSideEffects: ComponentNode = {
  tag: "ButtonWithStyle",
  initialStateData: { status: "initial" },
  props: {
    variant: "btnDefPrimary",
    text: `Layout with side effects ${textOf("layoutData.status")}`,
    onPress: [{ action: "setLayoutData", args: { status: "loading" } }],
  },
  sideEffects: [
    { actions: [{ action: "default" }] },
    { dependencies: ["layoutData.status"], actions: [{ action: "default" }] },
  ],
};

const selectionCard = (text: string, linkName: string) => ({
  componentTree: { tag: "TextWithStyle", props: { styleName: "bodyMedium", text } },
  linkClickAnalytics: {
    linkName,
    linkDestinationUrl: "/myquarvelapp/virtual/buy/byod/productdetails",
    linkPosition: "Body",
  },
});

/**
 * Shared by the plain and the selected look, so a selection changes colours but not the size of
 * the card.
 */
const cardBody = { width: "100%", borderWidth: 1.5, borderRadius: 8 };

/**
 * The selector yields an item only if its first path segment is the key of a registered card;
 * otherwise selectData leaves it out. The titles come from props in the data handed to the card,
 * and eventCallbackData is what the list passes when the selection changes.
 */
export const numberPortInLayout: ComponentNode = {
  tag: "View",
  passDataToChildren: true,
  selectors: [{ path: "serverDrivenUIReducer.item", keyName: "item" }],
  children: [
    {
      tag: "View",
      children: [
        { tag: "TextWithStyle", props: { styleName: "headingMdBold", text: textOf("props.title") } },
        { tag: "TextWithStyle", props: { styleName: "bodyRegular", text: textOf("props.subtitle") } },
        {
          tag: "SelectionScrollCards",
          props: {
            multiSelect: false,
            horizontal: false,
            data: [
              selectionCard(textOf("props.keepNumber"), "I'm bringing my own number"),
              selectionCard(textOf("props.newNumber"), "I need a new number"),
            ],
            cardProps: { cardContentCustomStyle: { ...cardBody, borderColor: "GRAY_300" } },
            selectedCardProps: {
              cardContentCustomStyle: { ...cardBody, borderColor: "BLUE", backgroundColor: "UTILITY_BLUE" },
            },
            onChangeIndex: [
              {
                action: "onNumberPortInSelectionChanged",
                args: { selectedIndex: textOf("eventCallbackData") },
              },
            ],
          },
        },
      ],
    },
  ],
};
