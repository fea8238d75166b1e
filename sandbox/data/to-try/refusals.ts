/*
 * Names a user ID whose rights stop at looking.
 */
import type { TryOut } from "../../frame/tryOuts";

export default {
  title: "User IDs that the carrier refuses",
  entries: [["kim", "may look at two phones and a home, but not pay or change anything"]],
} satisfies TryOut;
