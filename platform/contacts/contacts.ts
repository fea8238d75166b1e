/*
 * Reads the phone's contacts and turns them into the app's own shape. The names are read for every
 * request, the costlier details just when the caller lists them. What the library leaves null or
 * out becomes undefined, an empty text or an empty list.
 */
import { ContactField, getPermissionsAsync, Contact as NativeContact } from "expo-contacts";
import type { Contact, ContactDetail } from "./types";

const NAMES = [
  ContactField.FULL_NAME,
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
] as const;

const DETAILS = {
  phoneNumbers: ContactField.PHONES,
  emails: ContactField.EMAILS,
  image: ContactField.THUMBNAIL,
} as const satisfies Record<ContactDetail, ContactField>;

/**
 * Serves the type below, which describes a contact read with all its fields.
 */
const ALL_FIELDS = [...NAMES, ...Object.values(DETAILS)] as const;

type Details = Awaited<ReturnType<typeof NativeContact.getAllDetails<typeof ALL_FIELDS>>>[number];

function contactOf(details: Details): Contact {
  const { id, fullName, givenName, middleName, familyName, phones, emails, thumbnail } = details;
  // A missing number becomes an empty text here, and the filter below drops it, so callers get no
  // entry without a number.
  const numbers = (phones ?? []).map(({ label, number }) => ({
    label: label ?? undefined,
    number: number ?? "",
  }));
  // For emails, flatMap does both steps at once: an address that is null gives an empty list,
  // which leaves no entry.
  return {
    id,
    name: fullName ?? "",
    firstName: givenName ?? undefined,
    middleName: middleName ?? undefined,
    lastName: familyName ?? undefined,
    phoneNumbers: numbers.filter(({ number }) => number),
    emails: (emails ?? []).flatMap(({ address }) => address ?? []),
    imageUri: thumbnail ?? undefined,
  };
}

export async function allContacts(details: readonly ContactDetail[]): Promise<Contact[]> {
  const fields = [...NAMES, ...details.map((detail) => DETAILS[detail])];
  // The cast claims all fields, though those not asked for are missing. It holds because contactOf
  // has a fallback for each detail.
  return ((await NativeContact.getAllDetails(fields)) as Details[]).map(contactOf);
}

/** iOS may hand out only the contacts that the customer chose. */
export async function hasSomeContactsOnly(): Promise<boolean> {
  const { accessPrivileges } = await getPermissionsAsync();
  return accessPrivileges === "limited";
}
