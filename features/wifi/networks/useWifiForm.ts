import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { withPlainSigns } from "@quarvel/core/utils/pure";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { selectStatusByBan } from "@quarvel/features/support/state";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { Keyboard } from "react-native";
import { customFormRules, problemOf, type TakenNames } from "./formRules";
import { useManageWifiLabels } from "./labels";
import { saveWifi, switchGuestWifi } from "./saveWifi";
import { text } from "./texts";

interface WifiFormOptions {
  ban: string;
  network: WifiNetwork;
  /** False while the guest network is being created. */
  isEdit: boolean;
  report: (isAccepted: boolean) => void;
  onSaved: () => void;
}

const keepPlain = (set: (value: string) => void) => (typed: string) => set(withPlainSigns(typed));

/** Devices that know the one would join the other. The home's two bands may well share a name. */
function useTakenNames(ban: string, { guest }: WifiNetwork): TakenNames {
  const networks = useAppSelector(selectStatusByBan)[ban]?.networks ?? {};
  return {
    names: Object.values(networks)
      .filter((other) => other.guest !== guest)
      .map(({ ssid }) => ssid),
    message: text(guest ? "wifiNetworks.nameOfHome" : "wifiNetworks.nameOfGuests"),
  };
}

export function useWifiForm({ ban, network, isEdit, report, onSaved }: WifiFormOptions) {
  const rules = customFormRules(useManageWifiLabels(), useTakenNames(ban, network));
  const [typed, setTyped] = useState(network.ssid);
  // Keyboards add a blank behind a suggested word. One that the network has had all along belongs to its name.
  const name = typed === network.ssid ? typed : typed.trim();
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
    {
      isFinal: true,
      onSent(saved) {
        onSaved();
        // Phones show each network name another address, and come back as strangers.
        if (saved.ssid && !network.guest)
          showToast({
            title: text("wifiNetworks.phonesAreNew.title"),
            text: text("wifiNetworks.phonesAreNew.text"),
            iconType: ToastIconType.INFO,
          });
        // The page shows a new name, and hides the password.
        if (isEdit && !saved.ssid)
          showToast({ title: text("wifiNetworks.passwordSaved"), iconType: ToastIconType.SUCCESS });
      },
      onFailed: () => setLastTry(change),
    },
  );

  // What stays as it is breaks no rule: a network may be open, or have a blank in its name.
  const nameProblem = isEdit && !("ssid" in change) ? undefined : problemOf(name, rules.nameRules);
  const passwordProblem =
    isEdit && !("passphrase" in change) ? undefined : problemOf(password, rules.passwordRules);
  const isValid = nameProblem === undefined && passwordProblem === undefined;
  const canSave = isValid && Object.keys(change).length > 0;
  return {
    name: { value: typed, onChangeText: keepPlain(setTyped), problem: nameProblem },
    password: { value: password, onChangeText: keepPlain(setPassword), problem: passwordProblem },
    passwordHints: rules.passwordHints,
    state,
    error,
    canSave,
    save: () => void (canSave && send()),
  };
}

export type WifiForm = ReturnType<typeof useWifiForm>;
