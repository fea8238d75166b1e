/*
 * Offers the help options that moreHelp picks for this call.
 */
import type { Card } from "../../frame/pages";
import { homesOf } from "../household/households";
import { moreHelp } from "../support/moreHelp";

const card: Card = (call) => {
  const { troubleshoot, ...data } = moreHelp(call, "askZelvo", "chat", "findAStore", "phone", "troubleshoot");
  const homes = homesOf(call);
  // The home of the current account wins, then the first home; without homes, ban stays undefined.
  const { ban } = homes.find((home) => home.ban === call.account.ban) ?? homes[0] ?? {};
  return { data: { ...data, troubleshoot: troubleshoot && { ...troubleshoot, ban } } };
};

export default card;
