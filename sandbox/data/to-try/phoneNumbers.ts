/*
 * Pairs sample numbers with what happens when one is moved to a new line. The first three come
 * from the shop's constants, the last is written out here.
 */
import type { TryOut } from "../../frame/tryOuts";
import { PORT_NUMBERS } from "../shop/numbers";

export default {
  title: "Numbers to keep on a new line",
  entries: [
    [PORT_NUMBERS.canMove, "can move, as any other number that is not listed here"],
    [PORT_NUMBERS.isLocked, "its carrier does not let it go"],
    [PORT_NUMBERS.isLandline, "a landline, cannot move"],
    ["5550100191", "is with Quarvel already"],
  ],
} satisfies TryOut;
