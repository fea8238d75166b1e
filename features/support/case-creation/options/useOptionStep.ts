import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/features/internet/page";
import type { CaseFlow, Destination, StepOption } from "@quarvel/features/support/case-names";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import {
  clearFormFieldUserSelectionTracking,
  fetchSuppportCaseCreation,
  saveAnswer,
  setSupportCaseCreationUserSel,
} from "../state";
import { text } from "../texts";
import { isKnownScreen, type StepContext } from "../useStep";

interface Choice {
  option: StepOption;
  destination: Destination;
  optionIndex?: number;
}

const tellNotLoaded = () =>
  showToast({ text: text("caseCreation.stepNotLoaded"), iconType: ToastIconType.ERROR_ALERT_ICON });

/** What a press on an answer does. It is saved once the next step is there: a failure leaves the case as it was. */
export function useOptionStep(context: StepContext) {
  const { step, here, answers, account } = context;
  const dispatch = useAppDispatch();
  const [marked, setMarked] = useState<number>();
  const saved = [...answers.values()].find(({ destination }) => destination?.paramsKey === here.paramsKey);

  const banOf = (option: StepOption) => (option.facts?.account ?? account)?.ban;

  function save({ option, optionIndex }: Choice) {
    for (const { id } of step.options ?? []) if (id) dispatch(clearFormFieldUserSelectionTracking(id));
    const { id, title, subtitle, icon, facts } = option;
    if (!id) return;
    dispatch(saveAnswer(id, { title, subtitle, icon, facts, optionIndex, destination: here }, option[id]));
    setMarked(undefined);
  }

  function moveOn(choice: Choice) {
    save(choice);
    context.caseCreationNavigator(choice.destination);
  }

  const loading = useSend(
    async (choice: Choice): Promise<ServiceResult<{ flow: CaseFlow; choice: Choice }>> => {
      const [error, flow] = await fetchSuppportCaseCreation(
        choice.destination.paramsKey,
        banOf(choice.option),
      );
      return error ? [error, undefined] : [undefined, { flow, choice }];
    },
    {
      onSent({ flow, choice }) {
        dispatch(setSupportCaseCreationUserSel(flow));
        moveOn(choice);
      },
      onFailed: tellNotLoaded,
    },
  );

  function choose(option: StepOption, optionIndex?: number) {
    if (loading.isSending) return;
    const { destination } = option;
    setMarked(optionIndex);
    if (!destination) return;
    if (!isKnownScreen(destination)) return tellNotLoaded();

    reportClick(option.analytics?.linkClick?.data);
    const choice = { option, destination, optionIndex };
    // With another account the later answers are no longer true.
    if (context.leadsToSummary(destination) && banOf(option) === account?.ban) {
      save(choice);
      context.returnToSummary();
    } else if (destination.isDynamic) void loading.send(choice);
    else moveOn(choice);
  }

  return {
    selected: marked ?? saved?.optionIndex,
    isLoading: loading.isSending,
    choose,
  };
}
