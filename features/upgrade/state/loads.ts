import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import { createAsyncThunk } from "@reduxjs/toolkit";
import type { SelectedDeviceParams } from "./lines";
import type { DeviceRecord, DeviceUpgradePayload } from "./payload";
import { type PayloadFlags, payloadFlags, readDeviceUpgradePayload } from "./payloadChecks";

/** Which of the two loads asks for details. */
export const SelectDeviceMode = { USER_DEVICE: "userDevice", UPGRADE_DEVICE: "upgradeDevice" } as const;
export type SelectDeviceMode = (typeof SelectDeviceMode)[keyof typeof SelectDeviceMode];

type UpgradedLine = Pick<SelectedDeviceParams, "ban" | "subscriberNumber" | "skuId">;

/** What both loads ask with. */
interface DeviceDetailsQuery {
  mode: SelectDeviceMode;
  ban: string;
  ctn: string;
  /** The phone that the line has now. */
  skuId?: string;
  /** Of the phone to be looked at. */
  productKey?: string;
}

interface UserDeviceLoad {
  line: UpgradedLine;
}

interface UpgradeDeviceLoad {
  line: UpgradedLine;
  /** Product key of the phone to be looked at. */
  pkeyId: string;
  /** The phone as it is shown so far. */
  existingDevice?: DeviceRecord;
  accessoriesOn?: boolean;
  /** The phone is there, but perhaps at an old price: it stays until the answer comes, and if none does. */
  isRenewal?: boolean;
}

/** All phones that are offered for a line, the first of them with all that there is to know. */
export const getDeviceDetailsWithUserDevice = createAsyncThunk(
  "upgradeDevice/userDevice",
  async ({
    line,
  }: UserDeviceLoad): Promise<{ response: DeviceUpgradePayload; featureFlags: PayloadFlags }> => ({
    response: await loadDetails({ mode: SelectDeviceMode.USER_DEVICE, ...lineOf(line) }),
    featureFlags: payloadFlags(),
  }),
);

/** All that there is to know about one more phone. */
export const getDeviceDetailsWithUpgradeDevice = createAsyncThunk(
  "upgradeDevice/upgradeDevice",
  async ({ line, pkeyId, existingDevice, accessoriesOn = false }: UpgradeDeviceLoad) => ({
    response: await loadPhone(line, pkeyId),
    pkeyId,
    existingDevice,
    accessoriesOn,
  }),
);

const lineOf = ({ ban, subscriberNumber, skuId }: UpgradedLine) => ({ ban, ctn: subscriberNumber, skuId });

async function loadDetails(query: DeviceDetailsQuery): Promise<DeviceUpgradePayload> {
  const { baseUrl, getDeviceDetailsInfo } = API_ROUTES.DEVICE_UPGRADE;
  const [error, answer] = await ask(`${baseUrl}/${getDeviceDetailsInfo}`, { queryParams: { ...query } });
  if (error) throw error;
  const { labels = {}, content, ...rest } = readDeviceUpgradePayload(answer);
  return { ...rest, labels, content: { wireless: { devices: {}, reference: [], ...content.wireless } } };
}

/** One phone as it is sold to a line. */
export async function loadPhone(line: UpgradedLine, productKey: string): Promise<DeviceUpgradePayload> {
  const details = await loadDetails({ mode: SelectDeviceMode.UPGRADE_DEVICE, ...lineOf(line), productKey });
  if (!details.content.wireless.devices[productKey]) throw new Error("The phone is not in its details");
  return details;
}
