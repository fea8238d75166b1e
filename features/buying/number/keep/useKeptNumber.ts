import { logger } from "@quarvel/core/logger";
import { getErrorCode, getStatusCode, HttpStatusCode, isClientErrorStatusCode } from "@quarvel/core/network";
import { useAppSelector } from "@quarvel/core/store";
import {
  type KeepMyNumberPortInDetails,
  selectPurchaseOf,
  updatePortInKeepMyNumberSelection,
} from "@quarvel/features/buying/choice";
import { loginModule } from "@quarvel/frame/login/module";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { cannotMoveMessage, ErrorProps, tryAgainErrorProps } from "../modalLabels";
import type { NumberModalProps } from "../numberCard";
import { discountOf } from "../numberOptions";
import { checkPhoneNumberEligibilityForPortIn } from "../numberService";
import { sendSubmitEvent } from "../reports";
import { text } from "../texts";
import { useNewestAnswer } from "../useNewestAnswer";

export const PHONE_NUMBER_LENGTH = 10;
const MOST_RETRIES = 2;

/** The answer belongs to the number in the field: whoever types on is without one. */
type Check =
  | { state: "incomplete" | "checking" | "cannotMove" | "failed" }
  | { state: "canMove"; details: KeepMyNumberPortInDetails };

const digitsOf = (number = "") => number.replace(/\D/g, "");

/** A number that the back end looks at as soon as it is whole, and that can be saved once it may move. */
export function useKeptNumber(
  { screenName, offer, labels, analytics, updatePriceContext }: NumberModalProps,
  onSaved: () => void,
) {
  const stored = useAppSelector(selectPurchaseOf(screenName)).keepMyNumberPortInDetails;
  const [value, setValue] = useState("");
  const [check, setCheck] = useState<Check>({ state: "incomplete" });
  const newest = useRef(value);
  const retries = useRef(0);
  const eligibility = useNewestAnswer(checkPhoneNumberEligibilityForPortIn);
  const { genericShowToast } = useToastMessage();

  async function performCheckEligibility() {
    eligibility.forget();
    genericShowToast({ show: false });
    const ctn = digitsOf(newest.current);
    if (ctn.length !== PHONE_NUMBER_LENGTH) return setCheck({ state: "incomplete" });
    if (stored && ctn === digitsOf(stored.ctn)) return setCheck({ state: "canMove", details: stored });

    setCheck({ state: "checking" });
    const result = await eligibility.ask(ctn);
    if (!result) return;
    const [error, answer] = result;
    if (error) return handleBEError(error);
    sendSubmitEvent(analytics?.keepMyNumberFormResponse);
    setCheck(
      answer?.portEligibilityInd === "Y"
        ? { state: "canMove", details: { ...answer, ctn } }
        : { state: "cannotMove" },
    );
  }

  function handleBEError(error: Error) {
    logger.error("The check of a number to keep failed", getErrorCode(error, "PORT_IN"));
    const status = getStatusCode(error) || -1;
    sendSubmitEvent(analytics?.keepMyNumberFormResponse, status, cannotMoveMessage(labels));
    if (status === HttpStatusCode.BAD_REQUEST_400) return setCheck({ state: "cannotMove" });

    setCheck({ state: "failed" });
    const isFinal = isClientErrorStatusCode(status) || retries.current >= MOST_RETRIES;
    genericShowToast(isFinal ? ErrorProps(labels) : tryAgainErrorProps(labels, tryAgain));
  }

  function tryAgain() {
    retries.current++;
    void performCheckEligibility();
  }

  function change(next: string) {
    if (next === newest.current) return;
    newest.current = next;
    retries.current = 0;
    setValue(next);
    void performCheckEligibility();
  }

  function save() {
    if (check.state !== "canMove") return;
    updatePortInKeepMyNumberSelection(check.details, screenName, offer?.promoOfferId);
    updatePriceContext(discountOf(offer));
    reportClick(analytics?.keepMyNumberSaveLinkClick?.data);
    onSaved();
  }

  const messages = {
    cannotMove: loginModule.getAccountId(digitsOf(value))
      ? text("buyingNumber.isOwn")
      : cannotMoveMessage(labels),
    failed: text("buyingNumber.notChecked"),
  } as Partial<Record<Check["state"], string>>;
  return {
    value,
    change,
    save,
    /** There after a failure: the toast that offers it can be closed. */
    tryAgain: check.state === "failed" ? tryAgain : undefined,
    isChecking: check.state === "checking",
    canSave: check.state === "canMove",
    problem: messages[check.state],
    note: check.state === "canMove" ? text("buyingNumber.canMove") : undefined,
  };
}
