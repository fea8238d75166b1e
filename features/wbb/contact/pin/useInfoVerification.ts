import { useSend } from "@quarvel/core/sending";
import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { sendNewCodeLinkClick, useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useValidatePinMutation, ValidatePinAppStatusMsg } from "@quarvel/features/wbb/feed";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { createInfoVerificationSubmitEventAnalyticIDs } from "../analyticsIds";
import type { MissingInfoScreenProps } from "../step";
import { text } from "../texts";
import { useSendCode } from "../useSendCode";

export const PIN_CODE_CELL_COUNT = 6;

export const PinCodeVerificationState = {
  NOT_PERFORMED: 0,
  PENDING: 1,
  WRONG_PIN_CODE: 2,
  FATAL_ERROR: 3,
} as const;
type PinCodeVerificationState = (typeof PinCodeVerificationState)[keyof typeof PinCodeVerificationState];

const { NOT_PERFORMED, PENDING, WRONG_PIN_CODE, FATAL_ERROR } = PinCodeVerificationState;

/** Long enough to see which digits were wrong. */
const SHOWN_MS = 1000;

type Refusal = "wrong" | "locked" | "notChecked";

const REFUSALS: Record<string, Refusal | undefined> = {
  [ValidatePinAppStatusMsg.ERR_INCORRECT_CODE]: "wrong",
  [ValidatePinAppStatusMsg.ERR_ACCOUNT_LOCKOUT]: "locked",
};

export function useInfoVerification({ route, navigation }: MissingInfoScreenProps<"PinVerification">) {
  const { emailAddress } = route.params;
  const { submitEvent } = useWbbAnalytics();
  const { setSafeTimeout } = useSafeTimeout();
  const [validatePin] = useValidatePinMutation();
  const [pin, setPin] = useState("");
  const [problem, setProblem] = useState<Refusal>();

  const check = useSend(
    async (typed: string): Promise<ServiceResult<string, Refusal>> => {
      const { data } = await validatePin({ emailAddress, pin: typed });
      const status = data?.appStatusMsg ?? "";
      if (status === ValidatePinAppStatusMsg.SUCCESS) return [undefined, status];
      return [REFUSALS[status] ?? "notChecked", undefined];
    },
    {
      isFinal: true,
      onSent() {
        submitEvent(createInfoVerificationSubmitEventAnalyticIDs(true, true));
        // The form registers the address that has been proved, whatever stands in its field by now.
        navigation.popTo("MissingInfo", { pinCodeVerified: true, emailAddress });
      },
      onFailed(refusal) {
        submitEvent(createInfoVerificationSubmitEventAnalyticIDs(false, false));
        setProblem(refusal);
        if (refusal !== "locked") setSafeTimeout(() => setPin((now) => (now === pin ? "" : now)), SHOWN_MS);
      },
    },
  );

  const newCode = useNewCode();

  function onPinChange(typed: string) {
    setProblem(undefined);
    setPin(typed);
    if (typed.length === PIN_CODE_CELL_COUNT) void check.send(typed);
  }

  return {
    state: stateOf(check.isSending, problem),
    pin,
    problem,
    onPinChange,
    sendNewCode() {
      sendNewCodeLinkClick();
      void newCode.send(emailAddress);
    },
    isSendingCode: newCode.isSending,
  };
}

function stateOf(isChecking: boolean, problem: Refusal | undefined): PinCodeVerificationState {
  if (isChecking) return PENDING;
  if (problem === "locked") return FATAL_ERROR;
  return problem ? WRONG_PIN_CODE : NOT_PERFORMED;
}

function useNewCode() {
  return useSend(useSendCode(), {
    onSent: () =>
      showToast({
        title: text("wbbMissingInfoVerification.newCode"),
        text: "",
        iconType: ToastIconType.SUCCESS,
      }),
    onFailed: (reason) =>
      showToast({
        title: text(`wbbMissingInfoVerification.${reason}`),
        text: reason === "tooManyCodes" ? text("wbbMissingInfoVerification.useLast") : "",
        iconType: ToastIconType.ERROR_ALERT_ICON,
      }),
  });
}
