import { ExtenderModel } from "@quarvel/features/home-network/names";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { defineAccountShare, type World } from "../../frame/world";
import { homeOf, homesOf } from "../household/households";
import type { Home } from "../household/model";
import { addExtender } from "../household/seeds/emptyHome";
import { ledgerOf } from "../ledger/ledger";
import { internetExtras } from "../shop/catalogue/internet";

/** A gateway that hangs on an Ethernet cable has its optical terminal set up on the way. */
export const ROADS = {
  GATEWAY: ["welcome", "cable", "serial", "photo", "activating", "online"],
  ONT: ["terminal", "terminalLights", "activating", "online"],
  EXTENDER: ["extender", "placement", "activating", "done"],
} as const;
const ETHERNET_ROAD = ["welcome", "cable", "terminal", "terminalLights", ...ROADS.GATEWAY.slice(2)] as const;

export type SetupType = keyof typeof ROADS;
export type StepName = (typeof ROADS)[SetupType][number] | "support";
export type Problem = "noCable" | "noSerial";

export const SERIAL_PATTERN = "^\\s*[Qq]\\d{10}\\s*$";
const POLLS_WHILE_ACTIVATING = 2;
/** Where the customer puts the extender, scan after scan: too far, too close, just right. */
const SPOTS_DBM = [-82, -35, -58];
const READINGS_PER_SCAN = 3;

export interface Activation {
  type: SetupType;
  road: readonly StepName[];
  position: number;
  /** The customer has turned aside to ask for help. */
  isAtSupport?: boolean;
  /** Why the last answer was refused. */
  problem?: Problem;
  /** How often the waiting step has been sent. */
  waits: number;
  /** How often the gateway was asked about the extender that is being placed. */
  readings: number;
}

const begin = (type: SetupType): Activation => ({
  type,
  road: ROADS[type],
  position: 0,
  waits: 0,
  readings: 0,
});

/** The running setup of an account. It remembers its type, which a post need not name. */
const setupOf = defineAccountShare((): { activation: Activation } => ({ activation: begin("GATEWAY") }));

/** An extender that was delivered and is still in its box. A technician leaves none there. */
export const deliveryOf = defineAccountShare((world: World, { ban, internet, awaitsTechnician }) => ({
  hasExtender:
    (world.customer.userId === "jane" && homesOf(world)[0]?.ban === ban) ||
    (!awaitsTechnician && Boolean(internet?.extras?.includes(internetExtras.extender.id))),
}));

export const stepOf = ({ road, position, isAtSupport }: Activation): StepName =>
  isAtSupport ? "support" : (road[position] ?? "done");

/** Where the setup stands. Asking is also what moves the waiting step on. */
export function askStatus(call: Call): Activation {
  const setup = setupOf(call, call.account);
  const type = (Object.keys(ROADS) as SetupType[]).find((known) => known === call.query.type) ?? "GATEWAY";
  if (setup.activation.type !== type) setup.activation = begin(type);

  const { activation } = setup;
  if (stepOf(activation) === "activating" && activation.waits++ >= POLLS_WHILE_ACTIVATING) {
    install(call, homeOf(call, call.account), type);
    activation.position++;
  }
  return activation;
}

/** How well the gateway hears the extender that is being placed, if there is one. Asking is what moves it. */
export function readNewExtender(call: Call, home: Home): number | undefined {
  const { activation } = setupOf(call, ownAccount(call.customer, home.ban));
  if (stepOf(activation) !== "placement") return undefined;
  const scan = Math.floor(activation.readings++ / READINGS_PER_SCAN);
  return SPOTS_DBM[Math.min(scan, SPOTS_DBM.length - 1)];
}

interface Answer {
  /** The step that it answers: one that comes twice or late changes nothing. */
  step?: string;
  event?: "NEXT" | "BACK" | "HELP" | "EXIT" | "CALL_SUPPORT";
  selectedItems?: string[];
  cable?: string;
  serialNumber?: string;
  placement?: string;
}

export function takeAnswer(call: Call, answer: Answer) {
  const setup = setupOf(call, call.account);
  const { activation } = setup;
  const step = stepOf(activation);
  if (answer.step !== step) return;
  activation.problem = undefined;

  // A scan that comes without its result was given up.
  const isGivenUp = step === "placement" && answer.event === "NEXT" && !answer.placement;
  if (answer.event === "EXIT" || answer.event === "CALL_SUPPORT" || isGivenUp) {
    setup.activation = begin(activation.type);
  } else if (answer.event === "HELP" || step === "support") {
    activation.isAtSupport = answer.event === "HELP";
  } else if (answer.event === "BACK") {
    activation.position = Math.max(activation.position - 1, 0);
  } else goOn(activation, step, answer);
}

function goOn(
  activation: Activation,
  step: StepName,
  { selectedItems, cable = selectedItems?.[0], serialNumber = "" }: Answer,
) {
  if (step === "cable" && !cable) activation.problem = "noCable";
  if (step === "serial" && !new RegExp(SERIAL_PATTERN).test(serialNumber)) activation.problem = "noSerial";
  if (activation.problem) return;
  if (step === "cable") activation.road = cable === "ethernet" ? ETHERNET_ROAD : ROADS.GATEWAY;
  activation.position++;
}

function install(call: Call, home: Home, type: SetupType) {
  if (type === "EXTENDER") {
    addExtender(home, "New extender", ExtenderModel.EXTENDER_4991);
    deliveryOf(call, call.account).hasExtender = false;
    return;
  }
  // Opened while the account is still new, its ledger has no past bills.
  ledgerOf(call, call.account);
  if (call.account.status === "awaitsInstallation")
    Object.assign(call.account, { status: "active", startsAt: call.now() });
  home.speedTests.unshift({
    id: `gateway-${home.ban}-installed-${call.now()}`,
    at: call.now(),
    isNetworkRun: true,
    downloadMbps: Math.round(home.site.downloadMbps * 0.948),
    uploadMbps: Math.round(home.site.uploadMbps * 0.921),
    latencyMs: 5,
  });
}
