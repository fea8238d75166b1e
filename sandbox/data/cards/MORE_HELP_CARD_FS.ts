import type { Card } from "../../frame/pages";
import { moreHelp } from "../support/moreHelp";

const card: Card = (call) => ({
  data: moreHelp(call, "askZelvo", "chat", "findAStore", "phone", "troubleshoot"),
});

export default card;
