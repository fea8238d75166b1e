import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";
import type { LockDevice, WalStatus } from "@quarvel/features/wireless/account-lock";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { linesOf } from "../wireless/lines";
import { canBeLocked, lockOf } from "../wireless/lock";

export const statusOf = (call: Call, account: Account): WalStatus =>
  lockOf(call, account).isLocked ? "Y" : "N";

/** The lander asks for no proof, so it serves accounts in good standing alone. */
export const landerStatusOf = (call: Call) =>
  canBeLocked(call.account) ? statusOf(call, call.account) : undefined;

/** With an empty `site` the pictures' addresses are paths. */
export const devicesOf = (call: Call, account: Account, site: string): LockDevice[] =>
  linesOf(call, account).map(({ ctn, name, device }) => ({
    ctn: getFormattedUSSubscriberPhoneNumber(ctn),
    nickName: name,
    deviceName: device.name,
    imageUrl: devicePictureUrl({ site }, device),
  }));
