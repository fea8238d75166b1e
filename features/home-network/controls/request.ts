import { mayHaveArrived, type RequestOptions, tell } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { getHome, refreshDeviceAndProfileData } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus, type ConnectedDevices } from "@quarvel/features/home-network/names";

/** Where a change can be seen, and what it looks like there. */
export interface Proof<Thing> {
  ban: string;
  /** A home that does not know the thing says nothing about its change. */
  find: (home: ConnectedDevices) => Thing | undefined;
  isMade: (thing: Thing) => boolean;
  /** Names what a second sending would make twice. */
  once?: string;
}

let changes = 0;

/** Changes a device, a line or a profile. If the answer is lost, the home of its account tells what became of it. */
export async function changeInHome<Payload, Thing>(
  send: () => Promise<ServiceResult<Payload>>,
  { ban, find, isMade, once }: Proof<Thing>,
): Promise<ServiceResult<Payload | Thing>> {
  async function look(): Promise<ServiceResult<Thing>> {
    const [error, home] = await getHome(ban);
    if (error) return [error, undefined];
    const thing = find(home);
    return thing ? [undefined, thing] : [new Error("The home does not know it"), undefined];
  }
  const result = await sendOrLook({
    name: { thing: once ?? `${ban} ${++changes}`, wish: "" },
    send,
    look,
    isMade,
    once: !!once,
  });
  // It may still be made: the lists will tell.
  if (result[0] && mayHaveArrived(result[0])) void refreshDeviceAndProfileData();
  return result;
}

/** For pauses and blocks, which the back end refuses with an empty 200. A failure rejects. */
export async function isAccepted<Thing>(
  route: string,
  queryParams: RequestOptions["queryParams"],
  proof: Proof<Thing>,
): Promise<boolean> {
  const options = { queryParams, parseResponseAsText: true, retryCount: 1 };
  const [error, answer] = await changeInHome(() => tell(route, options), proof);
  if (error) throw error;
  return Boolean(answer);
}

export const deviceIn =
  (macId: string) =>
  ({ devices }: ConnectedDevices) =>
    devices?.find((device) => device.macId === macId);

export const lineIn =
  (ctn: string) =>
  ({ mobilityDevices }: ConnectedDevices) =>
    mobilityDevices?.find((line) => line.ctn === ctn);

export const profileIn =
  (id: string) =>
  ({ profiles }: ConnectedDevices) =>
    profiles?.find((profile) => profile.id === id);

const hasStatus =
  (wanted: ConnectedDeviceStatus) =>
  (isOn: boolean) =>
  ({ status }: { status: string }) =>
    (status === wanted) === isOn;

export const isPaused = hasStatus(ConnectedDeviceStatus.PAUSED);
export const isBlocked = hasStatus(ConnectedDeviceStatus.BLOCKED);

/** How the back end is told to switch something on or off. */
export type Switch = "true" | "false";
