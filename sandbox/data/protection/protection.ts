import { createHash } from "node:crypto";
import type {
  RingmoatSettingsToggleAction as CallAction,
  MobileSecurityDeviceStatus,
} from "@quarvel/features/security/names";
import { dayOf } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import { defineAccountShare, type World } from "../../frame/world";
import { allLinesOf, lineState, type WirelessLine } from "../wireless/lines";

/** What the network does with a line's unwanted calls. */
export interface CallSettings {
  Spam: CallAction;
  Fraud: CallAction;
}

/** How one phone is protected. */
export interface Protection {
  /** Only an enrolled line's calls are looked at. */
  isEnrolled: boolean;
  calls: CallSettings;
  /** Each change, with the day from which on calls were treated so; the newest last. */
  history: { since: string; calls?: CallSettings }[];
  status: MobileSecurityDeviceStatus;
  /** The advanced protection belongs to the plan, and costs nothing more. */
  isUnlimited: boolean;
}

const ALL_BLOCKED: CallSettings = { Spam: "Block", Fraud: "Block" };

type Story = Partial<Omit<Protection, "calls" | "history">> & { calls?: Partial<CallSettings> };

/** What sets a demo phone apart, by its number. */
const stories: Record<string, Story> = {
  "5550100143": { calls: { Spam: "Allow" }, status: "PLUS_NOT_ACTIVE", isUnlimited: true },
  "5550100182": { calls: { Spam: "Voicemail" } },
  "5550100191": { status: "PLUS_ACTIVE", isUnlimited: true },
  // Enrolled, the customer still has to say what is to be blocked.
  "5550100192": { isEnrolled: false, calls: { Spam: "Allow", Fraud: "Allow" } },
  "5550100193": { status: "BASIC_NOT_ACTIVE" },
};

const seed = ({ ctn }: WirelessLine): Protection => {
  const { calls, ...story } = stories[ctn] ?? {};
  const settings = { ...ALL_BLOCKED, ...calls };
  const isEnrolled = story.isEnrolled ?? true;
  return {
    status: "BASIC_ACTIVE",
    isUnlimited: false,
    ...story,
    isEnrolled,
    calls: settings,
    history: [{ since: "", calls: isEnrolled ? { ...settings } : undefined }],
  };
};

const shareOf = defineAccountShare(() => new Map<string, Protection>());

export function protectionOf(world: World, line: WirelessLine): Protection {
  const share = shareOf(world, ownAccount(world.customer, line.ban));
  const protection = share.get(line.ctn) ?? seed(line);
  share.set(line.ctn, protection);
  return protection;
}

/** On whichever account. A tablet gets no calls. While a line is suspended, its phone keeps its settings. */
export const allPhonesOf = (world: World): WirelessLine[] =>
  allLinesOf(world).filter(
    (line) => line.device.category === "phone" && lineState(world, line) !== "notActivated",
  );

/** The phones in use. */
export const phonesOf = (world: World): WirelessLine[] =>
  allPhonesOf(world).filter((line) => lineState(world, line) === "active");

export function treatCalls(world: World, line: WirelessLine, change: Partial<CallSettings>): void {
  const protection = protectionOf(world, line);
  Object.assign(protection.calls, change);
  noteSettings(world, protection);
}

export function enroll(world: World, line: WirelessLine): void {
  const protection = protectionOf(world, line);
  protection.isEnrolled = true;
  noteSettings(world, protection);
}

function noteSettings(world: World, { calls, history }: Protection): void {
  history.push({ since: dayOf(world), calls: { ...calls } });
}

/** Turns on what the phone may have: its basic protection, or the advanced one. */
export function protect(world: World, line: WirelessLine, isAdvanced: boolean): void {
  protectionOf(world, line).status = isAdvanced ? "PLUS_ACTIVE" : "BASIC_ACTIVE";
}

export const isProtected = ({ status }: Protection) => status === "BASIC_ACTIVE" || status === "PLUS_ACTIVE";

export const blocksCalls = ({ isEnrolled, calls }: Protection) =>
  isEnrolled && calls.Spam !== "Allow" && calls.Fraud !== "Allow";

export interface BlockedCalls {
  spam: number;
  fraud: number;
  sales: number;
}

/** Chance gives each day less than this many calls of a kind: two, one or none. */
const CALLS_BELOW: BlockedCalls = { spam: 2.5, fraud: 1.7, sales: 1.25 };
const KINDS = Object.keys(CALLS_BELOW) as (keyof BlockedCalls)[];

/** What a phone was spared on a day: the same whoever asks, by the settings of that day. */
function blockedOn(line: WirelessLine, { history }: Protection, day: string): BlockedCalls {
  const calls = history.findLast(({ since }) => since <= day)?.calls;
  const chances = createHash("sha1").update(`calls ${line.ctn} ${day}`).digest();
  const count = (kind: keyof BlockedCalls, index: number) => {
    const setting = kind === "fraud" ? calls?.Fraud : calls?.Spam;
    if (!setting || setting === "Allow") return 0;
    return Math.floor(((chances[index] ?? 0) / 256) * CALLS_BELOW[kind]);
  };
  return { spam: count("spam", 0), fraud: count("fraud", 1), sales: count("sales", 2) };
}

/** Of the days from `first` to `last`, counted from today: 0 is today, -1 yesterday. */
export function blockedCalls(world: World, line: WirelessLine, first: number, last = 0): BlockedCalls {
  const protection = protectionOf(world, line);
  const total: BlockedCalls = { spam: 0, fraud: 0, sales: 0 };
  for (let day = first; day <= last; day++) {
    const blocked = blockedOn(line, protection, dayOf(world, day));
    for (const kind of KINDS) total[kind] += blocked[kind];
  }
  return total;
}

export const sumOf = ({ spam, fraud, sales }: BlockedCalls) => spam + fraud + sales;
