/*
 * Turns a raw choice into what the chat shows, says and submits, with the mappings telling which
 * of its fields fills which slot. Values pass through shown, so anything but a string or number
 * becomes empty text.
 */
import { getValueMapping, type Mappings } from "@quarvel/features/dialog";
import type { Choice } from "../contents";
import { shown } from "../shown";

/**
 * Lines appear in this order. Empty ones are dropped, but a numeric 0 stays, since it is already
 * the text "0" when filtered.
 */
const DATA_SLOTS = ["service", "ctn", "accountNumber", "number", "date", "status", "description"];

/** A slot shows only what the mappings name for it. */
export function slotsOf(choice: Choice, mappings: Mappings = {}) {
  const slot = (name: string) => shown(choice[mappings[name] ?? ""]);
  return { title: slot("displayName"), lines: DATA_SLOTS.map(slot).filter(Boolean), amount: slot("amount") };
}

export const submitValueOf = (choice: Choice, mappings: Mappings | undefined): string =>
  shown(getValueMapping(choice, mappings, "submitValue"));

/** What the customer's bubble says of a choice. */
export function wordsOf(choice: Choice, mappings: Mappings | undefined): string {
  // The title comes first, then the first filled line, then the submitted value.
  const { title, lines } = slotsOf(choice, mappings);
  return title || lines[0] || submitValueOf(choice, mappings);
}

const ICONS = "/zavozudevevezo/global/icons/svg";

/** On the asset host. */
export function serviceIconPath(service: string | undefined): string {
  if (service === "Quarvel Wireless") return `${ICONS}/data-network/functional-icon_wireless-network_32.svg`;
  if (service === "Quarvel Internet") return `${ICONS}/data-network/functional-icon_wifi_32.svg`;
  return `${ICONS}/documents/functional-icon_bill_32.svg`;
}
