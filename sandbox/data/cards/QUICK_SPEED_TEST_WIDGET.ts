import type { Card } from "../../frame/pages";
import { linkClick } from "../services/reports";

const analytics = { linkClick: linkClick("Run_Speed_Test", "/myquarvelapp/virtual/speedtest/device") };

/** The phone measures the rest. The page builder reads the fields themselves, skeleton pages their `data`. */
const card: Card = ({ customer }) =>
  customer.accounts.some(({ status, lines }) => status === "active" && lines.length > 0)
    ? { analytics, data: { analytics } }
    : undefined;

export default card;
