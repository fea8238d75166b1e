/*
 * Runs the form of a step: gives each field its text, tells its problem and, on submit, saves the
 * answers and leads on. A field's text is what was typed on this step, else the saved answer, else
 * the first of its options. submit does not save by itself but hands saveAll to goOn together with
 * the destination.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { CaseCreationInputFieldId, type FormField } from "@quarvel/features/support/case-names";
import { useState } from "react";
import type { Answer } from "../answers";
import {
  clearFormFieldUserSelectionTracking,
  clearTyped,
  saveAnswer,
  selectTypedOnStep,
  setTyped,
} from "../state";
import type { StepContext } from "../useStep";
import { useWayOn } from "../useWayOn";
import { getShownValue, getUnformattedValue, isSecret, problemOf } from "./fields";

function typedBefore(field: FormField, answer: Answer | undefined): string {
  if (!answer) return field.languageOptions?.[0]?.id ?? "";
  // A secret's title is masked and a choice's title is not its id, so both are refilled from the
  // saved value. Other fields take the title, which keeps the typed form: $1,234.00 and not
  // 1234.00.
  return isSecret(field) || field.languageOptions ? String(answer.value) : (answer.title ?? "");
}

export function useStepForm(context: StepContext) {
  const { step, here, answers } = context;
  const { fields = [], destination } = step;
  const dispatch = useAppDispatch();
  const { goOn, isLoading, isLeaving } = useWayOn(context);
  // Not the screen's own: it must still be there after a look at the step before.
  const typed = useAppSelector(selectTypedOnStep(here.paramsKey));
  const [visited, setVisited] = useState<string[]>([]);

  // Uses ?? so that a field the user has emptied stays empty instead of filling up again from the
  // saved answer.
  const textOf = (field: FormField) => typed?.[field.id] ?? typedBefore(field, answers.get(field.id));
  const cardField = fields.find(({ id }) => id === CaseCreationInputFieldId.CREDIT_CARD_NUMBER);
  const cardNumber = cardField && textOf(cardField);
  const problemIn = (field: FormField) => problemOf(field, textOf(field), cardNumber, Tempo.today());

  function save(field: FormField) {
    const value = getUnformattedValue(field, textOf(field));
    // A field left empty must also lose its earlier answer, or the old value would stay in the
    // form data.
    if (!value) return dispatch(clearFormFieldUserSelectionTracking(field.id));
    dispatch(saveAnswer(field.id, { title: getShownValue(field, textOf(field)), destination: here }, value));
  }

  function saveAll() {
    for (const field of fields) save(field);
    dispatch(clearTyped(here.paramsKey));
  }

  function submit() {
    if (isLeaving()) return;
    // Marks untouched fields as visited too, so that a refused submit shows what is wrong with
    // them.
    setVisited(fields.map(({ id }) => id));
    if (destination && !fields.some(problemIn)) goOn({ destination, save: saveAll });
  }

  return {
    cardNumber,
    textOf,
    /** Told once the field was left, or the form sent. */
    shownProblem: (field: FormField) => (visited.includes(field.id) ? problemIn(field) : undefined),
    change: ({ id }: FormField, text: string) => dispatch(setTyped({ step: here.paramsKey, id, text })),
    // May add the same id twice, which does no harm: the list is only searched with includes.
    leave: ({ id }: FormField) => setVisited((before) => [...before, id]),
    isLoading,
    submit,
  };
}
