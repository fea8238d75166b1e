import type { TryOut } from "../../frame/tryOuts";
import { type Coverage, inOneLine, knownAddresses } from "../shop/addresses";

const SOLD: Record<Coverage, string> = {
  fiber: "fiber",
  partnerFiber: "fiber of a partner",
  fixedWireless: "Velora",
  none: "nothing yet",
};

export default {
  title: "Addresses, and the internet that is sold there",
  entries: knownAddresses.map((address) => [inOneLine(address), SOLD[address.coverage]]),
} satisfies TryOut;
