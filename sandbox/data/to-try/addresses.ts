/*
 * Lists the known addresses with what is sold at each. The two records are keyed by the whole
 * union, so a new coverage or peculiarity does not compile until it has words.
 */
import type { TryOut } from "../../frame/tryOuts";
import { type Coverage, inOneLine, knownAddresses, type Peculiarity } from "../shop/addresses";

const SOLD: Record<Coverage, string> = {
  fiber: "fiber",
  partnerFiber: "fiber of a partner",
  fixedWireless: "Velora",
  none: "nothing yet",
};

const PECULIARITIES: Record<Peculiarity, string> = {
  cellFull: "but its cell is full",
  noBooster: "without a booster",
  needsTechnician: "installed by a technician",
  localPricing: "at local prices",
  onSiteOnly: "on the site alone",
};

export default {
  title: "Addresses, and the internet that is sold there",
  entries: knownAddresses.map((address) => {
    const { coverage, peculiarity } = address;
    // Without a peculiarity the second item is undefined, and the filter drops it before the join.
    const sold = [SOLD[coverage], peculiarity && PECULIARITIES[peculiarity]].filter(Boolean);
    return [inOneLine(address), sold.join(", ")];
  }),
} satisfies TryOut;
