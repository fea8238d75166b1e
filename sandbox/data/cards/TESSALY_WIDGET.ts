import type { Card } from "../../frame/pages";
import { homesOf } from "../household/households";
import { serviceStateOf } from "../household/status";

/** The widget asks the smart home for the rest. */
const card: Card = (call) =>
  homesOf(call).some((home) => serviceStateOf(call, home) !== "preInstall")
    ? { data: { isOffered: true } }
    : undefined;

export default card;
