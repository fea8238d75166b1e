import { ContactField, Contact as NativeContact } from "expo-contacts";
import type { Contact } from "./types";

const FIELDS = [
  ContactField.FULL_NAME,
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  ContactField.EMAILS,
  ContactField.THUMBNAIL,
] as const;

type Details = Awaited<ReturnType<typeof NativeContact.getAllDetails<typeof FIELDS>>>[number];

function contactOf({ id, fullName, givenName, familyName, phones, emails, thumbnail }: Details): Contact {
  const numbers = (phones ?? []).map(({ label, number }) => ({
    label: label ?? undefined,
    number: number ?? "",
  }));
  return {
    id,
    name: fullName ?? "",
    firstName: givenName ?? undefined,
    lastName: familyName ?? undefined,
    phoneNumbers: numbers.filter(({ number }) => number),
    emails: (emails ?? []).flatMap(({ address }) => address ?? []),
    imageUri: thumbnail ?? undefined,
  };
}

/** Lets the customer choose one contact; null when they choose none. */
export async function pickContact(): Promise<Contact | null> {
  const chosen = await NativeContact.presentPicker();
  return chosen && contactOf((await chosen.getDetails(FIELDS)) as Details);
}

export async function allContacts(): Promise<Contact[]> {
  return (await NativeContact.getAllDetails(FIELDS)).map(contactOf);
}
