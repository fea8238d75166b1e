import { useSend } from "@quarvel/core/sending";
import { addFlow } from "@quarvel/features/payments/add-flow";
import type { TypedMethod } from "@quarvel/features/payments/model";
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Keyboard } from "react-native";
import { leaveAddFlow, type StepNavigation } from "../leaveAddFlow";
import { useLabel } from "../useLabel";
import { nicknameProblem, type Problem } from "./fieldRules";
import {
  handleAddPaymentMethodError,
  onSubmitAddPaymentMethod,
  updateNewPaymentMethod,
} from "./onSubmitAddPaymentMethod";

interface MethodFormOptions<Name extends string> {
  method: TypedMethod;
  /** Of the form's own fields. */
  problems: Record<Name, Problem>;
  firstNickname?: string;
  /** What is sent after the method, and only when that was taken. */
  afterSave?: (nickname: string | undefined) => Promise<void>;
}

/** What the three forms share: the choice to store, which problems show, and saving once. */
export function useMethodForm<Name extends string>(options: MethodFormOptions<Name>) {
  type FieldName = Name | "storePayment" | "nickname";
  const flow = addFlow.useValue();
  const navigation = useNavigation() as StepNavigation;
  const label = useLabel();
  const [storePayment, setStorePayment] = useState(flow.isStoringRequired);
  const [nickname, setNickname] = useState(options.firstNickname ?? "");
  const [visited, setVisited] = useState<FieldName[] | "all">(["storePayment"]);

  const problems: Record<FieldName, Problem> = {
    ...options.problems,
    storePayment: flow.isStoringRequired && !storePayment ? "validationTextRequired" : undefined,
    nickname: storePayment ? nicknameProblem(nickname) : undefined,
  };
  const isValid = !Object.values(problems).some(Boolean);

  const { send, isSending } = useSend(
    async () => {
      const name = storePayment ? nickname.trim() : undefined;
      const outcome = await onSubmitAddPaymentMethod(flow, options.method, name);
      if (!outcome[0]) await options.afterSave?.(name);
      return outcome;
    },
    {
      isFinal: true,
      onFailed: handleAddPaymentMethodError,
      onSent(added) {
        // The customer has cancelled meanwhile, and the form is on its way out.
        if (!navigation.isFocused()) return;
        updateNewPaymentMethod(added);
        leaveAddFlow(navigation);
        flow.onSuccess?.(added.selection);
      },
    },
  );

  function submit() {
    Keyboard.dismiss();
    setVisited("all");
    if (isValid) void send();
  }

  /** A field is judged once it was left, and all are when the customer tries to save. */
  function field(name: FieldName) {
    const problem = (visited === "all" || visited.includes(name)) && problems[name];
    return {
      error: problem ? label(problem) : undefined,
      disabled: isSending,
      onBlur: () => setVisited((before) => (before === "all" ? before : [...before, name])),
    };
  }

  return { storePayment, setStorePayment, nickname, setNickname, field, isValid, isSending, submit };
}

export type MethodForm = ReturnType<typeof useMethodForm<never>>;
