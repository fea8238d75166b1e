/*
 * Tells which addresses get a network trial and which are refused, as plain text.
 */
import type { TryOut } from "../../frame/tryOuts";

export default {
  title: "Addresses for a trial of the network",
  entries: [
    ["Any street in Terlingua, TX 79852", "refused: our network does not reach it"],
    ["Any other address", "a trial whose eSIM is ready some seconds later"],
  ],
} satisfies TryOut;
