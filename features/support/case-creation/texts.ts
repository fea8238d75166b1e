/*
 * Registers the English and Spanish texts, and makes a step's label lookup from its own pageLabels
 * and the registered labels.
 */
import { labelsOver, registerTexts } from "@quarvel/core/i18n";
import type { Step } from "@quarvel/features/support/case-names";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

export const stepLabels = ({ pageLabels }: Step) => labelsOver(text, "caseCreation.labels", pageLabels);
export type StepLabel = ReturnType<typeof stepLabels>;
