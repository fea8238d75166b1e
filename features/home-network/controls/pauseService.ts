import { API_ROUTES } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import { getAccountInfo, selectSelectedBan } from "@quarvel/features/home-network/household";
import { deviceIn, isAccepted, isPauseMade, lineIn, profileIn, type Switch } from "./changeInHome";

/** Minutes, `UNTIL_RESUMED`, or nothing for a resume. */
export type PauseDuration = number | "";

/** Without the device's home, the one that is chosen. */
export function pauseDevice(
  data: Switch,
  macId: string,
  duration: PauseDuration = "",
  home = "",
): Promise<boolean> {
  const ban = home || getAppSelector(selectSelectedBan) || getAccountInfo().internetAccountBan;
  return isAccepted(
    API_ROUTES.DOMIVO.pauseDevice,
    { data, id: macId, duration, ban, reset: false },
    {
      ban,
      thing: `pause of device ${macId}`,
      find: deviceIn(macId),
      isMade: isPauseMade(data === "true", duration),
    },
  );
}

export function pauseCellularDevice(
  pause: boolean,
  ctn: string,
  duration: PauseDuration = "",
): Promise<boolean> {
  const ban = getAppSelector(selectSelectedBan) || getAccountInfo().wirelessAccountBan;
  return isAccepted(
    API_ROUTES.DOMIVO.pauseCellularDevice,
    { data: pause, ctn, ban, duration, reset: false },
    { ban, thing: `pause of line ${ctn}`, find: lineIn(ctn), isMade: isPauseMade(pause, duration) },
  );
}

export function advancedPauseProfile(
  data: Switch,
  id: string,
  duration: PauseDuration = "",
  home = "",
): Promise<boolean> {
  const { accountBan, isWirelessOnlyAccount } = getAccountInfo();
  const routes = isWirelessOnlyAccount ? API_ROUTES.WIRELESS_ONLY_PROFILE : API_ROUTES.ADVANCED_PROFILE;
  const ban = home || accountBan;
  return isAccepted(
    routes.pauseProfile,
    { data, id, duration, ban },
    {
      ban,
      thing: `pause of profile ${id}`,
      find: profileIn(id),
      isMade: isPauseMade(data === "true", duration),
    },
  );
}
