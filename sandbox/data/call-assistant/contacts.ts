/*
 * Lists, adds and deletes the contacts of the caller's own assistant, and answers each time with
 * the full list that results.
 */
import type { BlockedCallers, UploadedContact } from "@quarvel/features/call-assistant/contacts";
import { own } from "../../frame/guards";
import { type Call, refuse } from "../../frame/routes";
import { ownAssistant } from "./lines";

/** Servers in the field refuse longer addresses. */
const LONGEST_QUERY = 8000;

export const handedContacts = (call: Call): BlockedCallers => ({ contacts: ownAssistant(call).contacts });

/** A contact whose number is there already is not kept twice. */
export function uploadContacts(call: Call): BlockedCallers {
  if (new URLSearchParams(call.query).toString().length > LONGEST_QUERY) {
    refuse(414, { message: "The address is too long: send fewer contacts at a time" });
  }
  const { contacts } = ownAssistant(call);
  const uploaded: UploadedContact[] = JSON.parse(call.query.contacts ?? "[]");
  for (const contact of uploaded) {
    const known = contacts.find(({ phoneNumber }) => phoneNumber === contact.phoneNumber);
    // A match keeps its stored fields unless the upload overwrites them. Otherwise the fresh id
    // comes after the spread and so wins over an uploaded one. The push is seen by later rounds,
    // so a number repeated within one upload is merged, too.
    if (known) Object.assign(known, contact);
    else contacts.push({ ...contact, id: crypto.randomUUID() });
  }
  return { contacts };
}

export function deleteContact(call: Call): BlockedCallers {
  const assistant = ownAssistant(call);
  const { id } = own(assistant.contacts.find((contact) => contact.id === call.query.id));
  assistant.contacts = assistant.contacts.filter((contact) => contact.id !== id);
  return { contacts: assistant.contacts };
}
