/*
 * Shows the shop's own PIN constant, so the hint follows its value.
 */
import type { TryOut } from "../../frame/tryOuts";
import { DEMO_PIN } from "../shop/demoPin";

export default {
  title: "The PIN that a message brings",
  entries: [[DEMO_PIN, "proves any email address or number"]],
} satisfies TryOut;
