/*
 * Picks one of three components by `variation` and hands it the props unchanged. An unknown name
 * falls back to the inline message.
 */
import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ComponentType } from "react";
import { InlineMessage, type InlineMessageProps } from "./InlineMessage";
import { Snackbar, type SnackbarProps } from "./snackbar/Snackbar";
import { Toast, type ToastProps } from "./toast/Toast";

const variationsMap = { inline: InlineMessage, snackbar: Snackbar, toast: Toast };

type MessageVariation = keyof typeof variationsMap;

/**
 * Follows the map's keys, so a new entry shows up here by itself.
 */
export const MESSAGE_VARIANTS = Object.keys(variationsMap) as MessageVariation[];

export type MessageProps =
  | ({ variation?: "inline" } & Omit<InlineMessageProps, "variation">)
  | ({ variation: "snackbar" } & SnackbarProps)
  | ({ variation: "toast" } & ToastProps);

/** Tells the customer something: in the page, or for a while above it. */
export function Message(props: MessageProps) {
  // The cast is needed because TypeScript can't tie the picked component to the matching member of
  // the props union.
  const Variation = pickVariation(variationsMap, props.variation, "inline") as ComponentType<MessageProps>;
  return <Variation {...props} />;
}
