import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { useState } from "react";
import { isUnsent, type MissedAdd } from "./sendToCart";

/** One press, one answer: the button waits until the customer has seen what became of the last one. */
export function useAdd<Added>(
  add: () => Promise<ServiceResult<Added, MissedAdd>>,
  tell: (missed: MissedAdd, onGone: () => void) => void,
) {
  const [isHalted, setIsHalted] = useState(false);
  const { send, isSending } = useSend(add, {
    onFailed(missed) {
      setIsHalted(!isUnsent(missed));
      tell(missed, () => setIsHalted(false));
    },
  });
  return { send, isSending, isHalted };
}
