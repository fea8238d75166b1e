/*
 * Holds the choice to store and the nickname, joins their problems to those of the form's own
 * fields, and runs the saving. `submit` marks the fields as judged and sends if nothing is wrong;
 * the method goes first, then `afterSave`. On success the store is updated, the flow is left and
 * the opener gets the selection. On failure the form stays and the error is explained.
 */
import { useSend } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { addFlow } from "@quarvel/features/payments/add-flow";
import type { TypedMethod } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { leaveAddFlow, type StepNavigation } from "../leaveAddFlow";
import { useLabel } from "../useLabel";
import { nicknameProblem, type Problem } from "./fieldRules";
import {
  type AddedMethod,
  handleAddPaymentMethodError,
  onSubmitAddPaymentMethod,
  updateNewPaymentMethod,
} from "./onSubmitAddPaymentMethod";
import { useJudgedFields } from "./useJudgedFields";

interface MethodFormOptions<Name extends string> {
  method: TypedMethod;
  /** Of the form's own fields. */
  problems: Record<Name, Problem>;
  firstNickname?: string;
  /** What is sent after the method, and only when that was taken. Answers with a warning when it has failed. */
  afterSave?: (nickname: string | undefined) => Promise<string | undefined>;
}

/** A method that is on its way cannot be called back, so its form cannot be left. */
const isSaving = sessionValue(() => false);

/** What the three forms share: the choice to store, which problems show, and saving once. */
export function useMethodForm<Name extends string>(options: MethodFormOptions<Name>) {
  type FieldName = Name | "storePayment" | "nickname";
  const flow = addFlow.useValue();
  const navigation = useNavigation() as StepNavigation;
  const { goOnInFront } = useOwnPage();
  const label = useLabel();
  const [storePayment, setStorePayment] = useState(flow.isStoringRequired);
  const [nickname, setNickname] = useState(options.firstNickname ?? "");
  const { isJudged, judgeAll, handlersOf } = useJudgedFields<FieldName>();

  // The nickname is judged only while the method is to be stored, so a bad one left in the field
  // does not hold up a single use. The choice to store is a problem only where the flow requires
  // it.
  const problems: Record<FieldName, Problem> = {
    ...options.problems,
    storePayment: flow.isStoringRequired && !storePayment ? "validationTextRequired" : undefined,
    nickname: storePayment ? nicknameProblem(nickname) : undefined,
  };
  // Counts problems that are not shown yet, so it can be false while no field has an error under
  // it.
  const isValid = !Object.values(problems).some(Boolean);

  // The flag is read when the event comes, not when the listener is added, so one listener serves
  // the screen through idle and saving times.
  useEffect(
    () => navigation.addListener("beforeRemove", (event) => isSaving.value && event.preventDefault()),
    [navigation],
  );

  const { send, isSending } = useSend(
    async (): Promise<ServiceResult<AddedMethod & { warning?: string }>> => {
      // Undefined is what tells `onSubmitAddPaymentMethod` not to store, so the name is left out
      // whenever storing is not chosen, whatever the field holds.
      const name = storePayment ? nickname.trim() : undefined;
      isSaving.value = true;
      try {
        const [error, added] = await onSubmitAddPaymentMethod(flow, options.method, name);
        return error
          ? [error, undefined]
          : [undefined, { ...added, warning: await options.afterSave?.(name) }];
      } finally {
        // Falls before the promise settles, so the leaving in `onSent` is not held back by the
        // listener above. Being in `finally`, it also frees the form after a throw. Until here it
        // covers `afterSave` as well.
        isSaving.value = false;
      }
    },
    {
      isFinal: true,
      onFailed: (error) => handleAddPaymentMethodError(error, flow, storePayment),
      onSent({ warning, ...added }) {
        updateNewPaymentMethod(added);
        goOnInFront(() => leaveAddFlow(navigation));
        flow.onSuccess?.(added.selection);
        // Last, or the opener's toast would replace it.
        if (warning) showPaymentToast("warning", { title: warning });
      },
    },
  );

  function submit() {
    Keyboard.dismiss();
    // Judging comes before the check, so that a press on an incomplete form shows what is missing
    // even in fields never entered.
    judgeAll();
    if (isValid) void send();
  }

  function field(name: FieldName) {
    // The choice to store shows its problem at once; the other fields wait until they are judged.
    const problem = (name === "storePayment" || isJudged(name)) && problems[name];
    return { error: problem ? label(problem) : undefined, disabled: isSending, ...handlersOf(name) };
  }

  return { storePayment, setStorePayment, nickname, setNickname, field, isValid, isSending, submit };
}

/**
 * With `never` for the form's own names, `field` takes just "storePayment" and "nickname", the two
 * that the hook itself adds.
 */
export type MethodForm = ReturnType<typeof useMethodForm<never>>;
