/*
 * Registers both languages behind text() and combines the labels of a case list answer with the
 * app's own words.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { CaseFeedbackLabels, CaseListAnswer, CasePageLabels } from "@quarvel/features/support/state";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

export interface CaseWords {
  pageLabels: CasePageLabels;
  feedbackLabels: CaseFeedbackLabels;
}

/**
 * Without an answer both label groups are undefined, which leaves the translated words.
 */
export const caseWords = ({ pageLabels, feedbackLabels }: CaseListAnswer = {}): CaseWords =>
  wordsOver(translate<CaseWords>("caseWords"), { pageLabels, feedbackLabels });
