import { phoneSituation } from "@quarvel/platform/phone-situation";
import type { Contact, ContactDetail } from "./types";

interface ContactsManager {
  select(fields: string[]): Promise<{ name: string[]; tel: string[]; email: string[] }[]>;
}

/** Browsers on phones offer the choice, others know no contacts. */
export async function pickContact(): Promise<Contact | null> {
  const { contacts } = navigator as Navigator & { contacts?: ContactsManager };
  const [chosen] = (await contacts?.select(["name", "tel", "email"]).catch(() => [])) ?? [];
  if (!chosen) return null;
  const name = chosen.name[0] ?? "";
  return { id: name, name, phoneNumbers: chosen.tel.map((number) => ({ number })), emails: chosen.email };
}

/** Those of the phone that the sandbox plays. */
export const allContacts = async (_details: readonly ContactDetail[]): Promise<Contact[]> =>
  (await phoneSituation()).contacts ?? [];

export const hasSomeContactsOnly = async (): Promise<boolean> => false;
