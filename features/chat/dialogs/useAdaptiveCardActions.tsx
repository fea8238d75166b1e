/*
 * Handles a card's actions by their type: a submit goes out as a message, a link is opened, and a
 * DISPATCH task opens the time sheet, whose choice is then sent as a message. The hook holds the
 * sheet's state but returns the sheet as an element, so it appears only where the caller renders
 * it.
 */
import { isRecord } from "@quarvel/core/utils/pure";
import { handleHyperLinkClick, sendMessage } from "@quarvel/features/chat/conversation";
import { useRef, useState } from "react";
import { type DateChoice, DateSelector } from "./DateSelector";

export interface CardAction {
  type?: string;
  title?: string;
  data?: unknown;
  url?: string;
}

/**
 * Entries without a title are dropped, and data of another shape gives an empty list.
 */
const choicesIn = (data: unknown): DateChoice[] =>
  isRecord(data) && Array.isArray(data.choices) ? data.choices.filter((choice) => choice?.title) : [];

/** Turns an adaptive card's actions into messages and links. The card draws `dateSelector` among its elements. */
export function useAdaptiveCardActions() {
  const [selector, setSelector] = useState({ visible: false, choices: [] as DateChoice[] });
  // The sheet takes presses while it slides away.
  const hasChosen = useRef(false);
  // Keeps the choices, so the list does not empty while the sheet slides away.
  const close = () => setSelector((shown) => ({ ...shown, visible: false }));

  function onAction({ type, title = "", data, url }: CardAction, dataContext: unknown = data) {
    if (type === "Action.Submit") void sendMessage(title, data);
    if (type === "Action.OpenUrl" && url) handleHyperLinkClick(url, {}, title);
    if (type === "Action.Execute" && isRecord(dataContext) && dataContext.taskName === "DISPATCH") {
      // Each opening allows one choice again; without this, the second sheet would ignore its
      // presses.
      hasChosen.current = false;
      setSelector({ visible: true, choices: choicesIn(data) });
    }
  }

  function choose({ title, value }: DateChoice) {
    if (hasChosen.current) return;
    hasChosen.current = true;
    close();
    void sendMessage(title, value);
  }

  return { onAction, dateSelector: <DateSelector {...selector} onChoose={choose} onRequestClose={close} /> };
}
