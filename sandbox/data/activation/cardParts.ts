/*
 * Small builders for the nodes that the setup cards are made of, returning new plain objects or
 * lists of them and keeping no state. Text, images and buttons are the leaves, and containers,
 * columns and rows nest them.
 */
import type { ActionData, CardNode } from "@quarvel/features/self-setup";

// The activation service's dialect of cards.

export const container = (id: string | undefined, ...items: CardNode[]): CardNode => ({
  type: "Container",
  id,
  items,
});

/**
 * The extras are spread last, so they can replace the style or text as well as add keys.
 */
export const words = (style: string, text: string, more?: object): CardNode => ({
  type: "TextBlock",
  style,
  text,
  ...more,
});

export const heading = (title: string, description: string): CardNode[] => [
  words("title", title, { horizontalAlignment: "Center" }),
  words("description", description, { horizontalAlignment: "Center" }),
];

export const numbered = (...texts: string[]) => texts.map((text) => words("inlineNumberBadge", text));

export const image = (url: string, more?: object): CardNode => ({
  type: "Image",
  url,
  size: "large",
  ...more,
});

export const column = (items: CardNode[], more?: object): CardNode => ({ type: "Column", items, ...more });

export const columns = (...all: CardNode[]): CardNode => ({ type: "ColumnSet", columns: all });

export const besideIcon = (icon: CardNode, ...items: CardNode[]) =>
  columns(column([icon], { style: "icon", width: "auto" }), column(items));

/**
 * takeAnswer drops an answer whose step is not the current one, so data that is posted to it must
 * name the step.
 */
export const button = (title: string, data: ActionData, style = "button-primary"): CardNode => ({
  type: "Action.Submit",
  title,
  style,
  data,
});

export const tray = (title: string, body: CardNode[]): CardNode => ({
  type: "Action.ShowCard",
  title,
  style: "link",
  data: { uiData: { analyticsId: "help" } },
  card: { type: "AdaptiveCard", body },
});

export const row = (...actions: CardNode[]): CardNode => ({ type: "ActionSet", actions });
