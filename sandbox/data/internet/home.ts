import { ownAccount } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { defineAccountShare, type World } from "../../frame/world";
import { homeOf } from "../household/households";
import type { Home } from "../household/model";
import { linkClick } from "../services/reports";
import { internetExtras } from "../shop/catalogue/internet";

/** The home that a request names, else the customer's first. */
export const askedHome = (call: Call) => homeOf(call, call.account);

export const addressOf = ({ customer }: World, { ban }: Home) => ownAccount(customer, ban).internet?.address;

export const COVERAGE_EXTRAS: string[] = [internetExtras.veloraBooster.id, internetExtras.extender.id];

/** Extenders come with a monthly service, which outlasts their return until it is cancelled. */
const coverage = defineAccountShare((world, account) => ({
  isActive:
    homeOf(world, account).extenders.length > 0 ||
    Boolean(account.internet?.extras?.some((id) => COVERAGE_EXTRAS.includes(id))),
}));

export const coverageOf = (world: World, { ban }: Home) => coverage(world, ownAccount(world.customer, ban));

/** The analytics of a press, under its English name in either language. */
export const clicked = (linkName: string, path: string) => ({
  analytics: { linkClick: linkClick(linkName, `/myquarvelapp/virtual/${path}`) },
});

export function helpOptions(call: Call) {
  const say = speaking(call);
  return {
    title: say("Need help?", "¿Necesitas ayuda?"),
    chatMessage: say("Chat with us", "Chatea con nosotros"),
    callUsMessage: say("Call us", "Llámanos"),
    phoneNumber: "800-555-0142",
  };
}
