/*
 * Registers the finder's words in both languages, then combines the translated ones with the data
 * sent for the card.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { en } from "./texts.en";
import { es } from "./texts.es";

// Runs on import, so the words are registered before withOwnWords can be called.
registerTexts({ en, es });

export const withOwnWords = (data: StoreFinderData | undefined) =>
  wordsOver(translate<StoreFinderData>("storeFinder"), data);
