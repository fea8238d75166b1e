/*
 * Marks one option of a step and, when it is pressed, saves it and leads on. The pressed option is
 * held in local state until the save that goOn was given has run; after that the mark comes from
 * the answers in the store.
 */
import { useAppDispatch } from "@quarvel/core/store";
import type { StepOption } from "@quarvel/features/support/case-names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useState } from "react";
import { settledBy } from "../settledBy";
import { clearFormFieldUserSelectionTracking, saveAnswer } from "../state";
import type { StepContext } from "../useStep";
import { useWayOn } from "../useWayOn";

/** Which answer is marked, and what a press on one does. */
export function useOptionStep(context: StepContext) {
  const { step, here, answers } = context;
  const { options = [] } = step;
  const dispatch = useAppDispatch();
  const { goOn, isLoading, isLeaving } = useWayOn(context);
  const [pressed, setPressed] = useState<StepOption>();

  // By what it says, not by its place: for another account the same step lists other payments.
  function isSaved({ id = "", title, ...option }: StepOption) {
    const answer = answers.get(id);
    // An option carries its value under a key named by its own id, so the id is needed to read it.
    return !!answer && answer.title === title && answer.value === option[id];
  }

  function save(option: StepOption) {
    // The options of one step can have different ids. Clearing just the new one would leave the
    // earlier choice in the form data.
    for (const { id } of options) if (id) dispatch(clearFormFieldUserSelectionTracking(id));
    const { id, title, subtitle, icon } = option;
    // A link in the step's message arrives as an option with only a destination: it clears the
    // answers but saves none.
    if (!id) return;
    const facts = settledBy(option);
    dispatch(saveAnswer(id, { title, subtitle, icon, facts, destination: here }, option[id]));
    setPressed(undefined);
  }

  function choose(option: StepOption) {
    if (isLeaving()) return;
    const { destination, analytics } = option;
    setPressed(option);
    // An option that leads nowhere is marked but not saved.
    if (!destination) return;
    reportClick(analytics?.linkClick?.data);
    goOn({ destination, ban: settledBy(option)?.account?.ban, save: () => save(option) });
  }

  return { selected: pressed ?? options.find(isSaved), isLoading, choose };
}
