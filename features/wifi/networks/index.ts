// What both generations of the Wi-Fi page share: the networks, the rules, the one save and the form's fields.
export { getWifiLabel, useManageWifiLabels, useWifiLabels } from "./labels";
export { PasswordEye } from "./PasswordEye";
export { NEW_GUEST_NETWORK } from "./saveWifi";
export { useGuestSwitch } from "./useGuestSwitch";
export { useWifiDialogs } from "./useWifiDialogs";
export { useWifiForm, type WifiForm } from "./useWifiForm";
export { useWifiBan, useWifiNetworks, type WifiOfHome } from "./useWifiNetworks";
export { WifiFields } from "./WifiFields";
export { WifiPage } from "./WifiPage";
