import { NotConfirmed, type RequestOptions, tell } from "@quarvel/core/network";
import { keepConfirmed, sendOrLook } from "@quarvel/core/sending";
import { type ServiceResult, sameWord } from "@quarvel/core/utils/pure";
import {
  getHome,
  type HomeThing,
  readingOfHome,
  refreshDeviceAndProfileData,
} from "@quarvel/features/home-network/household";
import {
  ConnectedDeviceStatus,
  type ConnectedDevices,
  UNTIL_RESUMED,
} from "@quarvel/features/home-network/names";
import { ASK_AGAIN, keepChanged } from "./keepChanged";

/** What changes in a home, and what it looks like there. */
export interface Proof<Thing> {
  ban: string;
  /** Which setting of which device, line or profile, that by its id. What is new is a thing of its own. */
  thing: string;
  /** A home that does not know the thing says nothing about its change. */
  find: (home: ConnectedDevices) => Thing | undefined;
  /** `before` is the thing as it was before the first try. */
  isMade: (thing: Thing, before?: Thing) => boolean | undefined;
  before?: Thing;
  /** A second sending would make it twice. */
  once?: boolean;
  /** What the change makes of it, with its id. The home may tell of that later. */
  changed?: Partial<Thing> & HomeThing;
  /** Has what tells of it besides lists and cards ask anew, if the home does so later. */
  askOthers?: () => unknown;
}

interface HomeChange<Payload, Thing, Shown> extends Proof<Thing> {
  /** All that is asked of the thing: the route with the whole request. */
  wish: unknown;
  send: () => Promise<ServiceResult<Payload>>;
  /** Says what the home shows as the back end would have answered; else it is the thing. */
  answerOf?: (thing: Thing, before?: Thing) => Shown;
  /** For a service that says no within a success. */
  isRefusal?: (answer: Payload) => boolean;
  /** A home with the change in it, where more than the thing itself changes. */
  lay?: (home: ConnectedDevices, answer: Payload | Shown) => ConnectedDevices;
}

/** The back end has said no within a success. It is told like any other refusal. */
export class Refused extends Error {
  override name = "Refused";
  readonly status = 400;
}

/** By which a change is known outside its home. */
export const thingInHome = (ban: string, thing: string) => `${ban} ${thing}`;

/** Changes a device, a line or a profile. If the answer is lost, the home of its account tells what became of it. */
export async function changeInHome<Payload, Thing, Shown = Thing>({
  ban,
  thing,
  wish,
  send,
  find,
  isRefusal,
  changed,
  askOthers,
  lay,
  ...proof
}: HomeChange<Payload, Thing, Shown>): Promise<ServiceResult<Payload | Shown>> {
  async function look(): Promise<ServiceResult<Thing>> {
    const [error, home] = await getHome(ban);
    if (error) return [error, undefined];
    const found = find(home);
    return found ? [undefined, found] : [new Error("The home does not know it"), undefined];
  }

  async function sendAndRead(): Promise<ServiceResult<Payload>> {
    const result = await send();
    if (result[0] || !isRefusal?.(result[1])) return result;
    // The client repeats such a request by itself, and the second may be refused because the first has done it.
    const [error, found] = await look();
    const isMade = error ? undefined : proof.isMade(found, proof.before);
    if (isMade) return result;
    return [isMade === undefined ? new NotConfirmed() : new Refused(), undefined];
  }

  const name = { thing: thingInHome(ban, thing), wish };
  const result = await sendOrLook({
    ...proof,
    name,
    send: sendAndRead,
    look,
    renew: refreshDeviceAndProfileData,
  });
  const [error, answer] = result;
  if (!error && changed) keepChanged({ thing: name.thing, ban, isMade: proof.isMade, changed, askOthers });
  if (!error && lay)
    void keepConfirmed<ConnectedDevices>({
      thing: name.thing,
      reading: readingOfHome(ban),
      isMade(home) {
        const found = find(home);
        return found && proof.isMade(found, proof.before);
      },
      lay: (home) => lay(home, answer as Payload | Shown),
      askAgain: ASK_AGAIN.home,
    });
  return result;
}

/** For pauses and blocks, which the back end refuses with an empty 200. Any other failure rejects. */
export async function isAccepted<Thing>(
  route: string,
  queryParams: RequestOptions["queryParams"],
  proof: Proof<Thing>,
): Promise<boolean> {
  const options = { queryParams, parseResponseAsText: true, retryCount: 1 };
  const [error] = await changeInHome({
    ...proof,
    wish: [route, queryParams],
    send: () => tell(route, options),
    isRefusal: (answer) => !answer,
  });
  if (error && !(error instanceof Refused)) throw error;
  return !error;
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

interface Pausable {
  status: string;
  pausedUntil?: number;
}

/** A home may write a status in other letters. */
const stands = ({ status }: Pausable, wanted: ConnectedDeviceStatus) =>
  sameWord(ConnectedDeviceStatus, status) === wanted;

/** Whether something stands as a pause or a resume has wished. A pause with an end doesn't last until the customer resumes. */
export const isPauseMade = (isPause: boolean, duration?: number | "") => (thing: Pausable) =>
  stands(thing, ConnectedDeviceStatus.PAUSED) === isPause &&
  !(duration === UNTIL_RESUMED && thing.pausedUntil);

export const isBlocked = (isBlock: boolean) => (thing: Pausable) =>
  stands(thing, ConnectedDeviceStatus.BLOCKED) === isBlock;

/** How the back end is told to switch something on or off. */
export type Switch = "true" | "false";
