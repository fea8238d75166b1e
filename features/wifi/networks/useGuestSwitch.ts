import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { switchGuestWifi } from "./saveWifi";
import { text } from "./texts";

/** The switch moves at once, and springs back when the gateway refuses. */
export function useGuestSwitch(
  ban: string,
  enabled: boolean,
  report: (isAccepted: boolean, isTurnedOff: boolean) => void,
) {
  // Its own memory, since the record changes before the sending has ended.
  const [chosen, setChosen] = useState(enabled);
  const { send, isSending } = useSend(async (isOn: boolean) => {
    setChosen(isOn);
    // What the last try said no longer holds, and a success says nothing.
    showToast({ show: false });
    const outcome = await switchGuestWifi(ban, isOn);
    const [error] = outcome;
    report(!error, !isOn);
    if (error) {
      const what = mayHaveArrived(error) ? "switchUnknown" : "notSwitched";
      showToast({
        title: text(`wifiNetworks.${what}.title`),
        text: text(`wifiNetworks.${what}.text`),
        ...failureWords("refused", error),
        iconType: ToastIconType.ERROR,
      });
    }
    return outcome;
  });
  return { enabled: isSending ? chosen : enabled, disabled: isSending, onToggle: send };
}
