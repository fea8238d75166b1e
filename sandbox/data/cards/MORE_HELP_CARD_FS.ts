import type { Card } from "../../frame/pages";
import { moreHelp } from "../support/moreHelp";

const card: Card = () => ({ data: moreHelp("askZelvo", "chat", "findAStore", "phone", "troubleshoot") });

export default card;
