import { onSessionEnd } from "@quarvel/core/session";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { useEffect, useState } from "react";

interface Dialogs {
  /** `isEdit` is false while the guest network is being created. */
  edited?: { network: WifiNetwork; isEdit: boolean };
  /** Stays while its sheet slides away. */
  shared?: WifiNetwork;
  isSharing?: boolean;
}

/** The form and the share sheet of a Wi-Fi page. Both hold a password, so they end with the session. */
export function useWifiDialogs() {
  const [{ edited, shared, isSharing = false }, setDialogs] = useState<Dialogs>({});
  useEffect(() => onSessionEnd(() => setDialogs({})), []);
  return {
    edited,
    edit: (network: WifiNetwork, isEdit = true) => setDialogs({ edited: { network, isEdit } }),
    closeForm: () => setDialogs((dialogs) => ({ ...dialogs, edited: undefined })),
    share: (network: WifiNetwork) => setDialogs({ shared: network, isSharing: true }),
    shareModal: {
      isVisible: isSharing,
      onClose: () => setDialogs({ shared }),
      wifiName: shared?.ssid,
      wifiPassword: shared?.passphrase,
      wifiAuthenticationType: shared?.authenticationType,
    },
  };
}
