/*
 * Registers both languages and offers their words to the pages, singly through `text` or as whole
 * blocks that answers are laid over.
 */
import { registerTexts, translate } from "@quarvel/core/i18n";
import type { CallHistoryDay, CallHistorySummary } from "./records";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

/** What the pages say where the back end says nothing. */
export const ownDay = () =>
  translate<Pick<CallHistoryDay, "header" | "labels" | "feedbackSheet">>("callAssistantHistory.day");
/**
 * A function, so the words are looked up at each call and not once at import.
 */
export const ownSummary = () =>
  translate<Pick<CallHistorySummary, "title" | "noCalls">>("callAssistantHistory.summary");
