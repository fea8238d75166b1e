import { NotConfirmed } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { useState } from "react";
import { Keyboard } from "react-native";
import { customFormRules, problemOf } from "./formRules";
import { useManageWifiLabels } from "./labels";
import { saveWifi, switchGuestWifi } from "./saveWifi";

interface WifiFormOptions {
  ban: string;
  network: WifiNetwork;
  /** False while the guest network is being created. */
  isEdit: boolean;
  report: (isAccepted: boolean) => void;
  onSaved: () => void;
}

export function useWifiForm({ ban, network, isEdit, report, onSaved }: WifiFormOptions) {
  const rules = customFormRules(useManageWifiLabels());
  const [name, setName] = useState(network.ssid);
  const [password, setPassword] = useState(network.passphrase);
  // Nobody knows how much of a failed save the gateway took: all of it is sent again.
  const [lastTry, setLastTry] = useState({});
  const change = {
    ...((name !== network.ssid || "ssid" in lastTry) && { ssid: name }),
    ...((password !== network.passphrase || "passphrase" in lastTry) && { passphrase: password }),
  };

  const { send, state, error } = useSend(
    async () => {
      Keyboard.dismiss();
      const outcome = await saveWifi(ban, network, change);
      const [error] = outcome;
      // Where this fails the page shows the new network with its switch off.
      if (!error && !isEdit) await switchGuestWifi(ban, true);
      report(!error);
      return outcome;
    },
    { onSent: onSaved, onFailed: () => setLastTry(change), isFinal: true },
  );

  // What stays as it is breaks no rule: a network may be open, or have a blank in its name.
  const nameProblem = isEdit && !("ssid" in change) ? undefined : problemOf(name, rules.nameRules);
  const passwordProblem =
    isEdit && !("passphrase" in change) ? undefined : problemOf(password, rules.passwordRules);
  const isValid = nameProblem === undefined && passwordProblem === undefined;
  const canSave = isValid && Object.keys(change).length > 0;
  return {
    name: { value: name, onChangeText: setName, problem: nameProblem },
    password: { value: password, onChangeText: setPassword, problem: passwordProblem },
    passwordHints: rules.passwordHints,
    state,
    /** The last save got no answer, and the gateway could not be asked what became of it. */
    isUnsure: error instanceof NotConfirmed,
    canSave,
    save: () => void (canSave && send()),
  };
}

export type WifiForm = ReturnType<typeof useWifiForm>;
