import { phoneSituation } from "@quarvel/platform/phone-situation";
import type { Contact, ContactDetail } from "./types";

/** Those of the phone that the sandbox plays. */
export const allContacts = async (_details: readonly ContactDetail[]): Promise<Contact[]> =>
  (await phoneSituation()).contacts ?? [];

export const hasSomeContactsOnly = async (): Promise<boolean> => false;
