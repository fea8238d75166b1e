import { mayHaveArrived } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { GeneratePinAppStatusMsg, useGeneratePinMutation } from "@quarvel/features/wbb/feed";

type CodeFailure = "tooManyCodes" | "maybeSent" | "notSent";

/** Has a code sent to the e-mail address that it is to prove. */
export function useSendCode() {
  const [generatePin] = useGeneratePinMutation();
  return async (emailAddress: string): Promise<ServiceResult<{ emailAddress: string }, CodeFailure>> => {
    const { data, error } = await generatePin({ emailAddress });
    if (data?.appStatusMsg === GeneratePinAppStatusMsg.ERR_MAX_CODES_ACTIVE) {
      return ["tooManyCodes", undefined];
    }
    if (error) return [mayHaveArrived(error) ? "maybeSent" : "notSent", undefined];
    return [undefined, { emailAddress }];
  };
}
