import type { Contact } from "@quarvel/platform/contacts";
import type { ContactRow, UploadedContact } from "./records";

/** "+15551234567" for ten digits; what is written with "+" keeps it, and the rest has none. */
export function formatContactListNumber(raw: string | undefined = ""): string {
  const digits = raw.replace(/[^0-9]/g, "");
  if (raw.startsWith("+")) return `+${digits}`;
  return digits.length === 10 ? `+1${digits}` : digits;
}

/** Of a contact that was handed over: the back end may write the country's 1 without its "+". */
export const keptNumber = (raw: string) => formatContactListNumber(raw).replace(/^(?=1\d{10}$)/, "+");

/** The first number that can be called from anywhere, as it was written. */
export function findFirstAvailableNumber(phoneNumbers: readonly { number: string }[] = []): string {
  const usable = phoneNumbers.find(({ number }) => {
    const normalised = formatContactListNumber(number);
    return normalised.startsWith("+") || normalised.length === 12;
  });
  return usable?.number ?? "";
}

type Names = Pick<ContactRow, "displayName" | "givenName" | "middleName" | "familyName">;

export function buildDisplayName({ displayName, givenName, middleName, familyName }: Names): string {
  if (displayName) return displayName;
  if (!givenName && !middleName && !familyName) return "";
  return `${givenName ?? ""} ${middleName ?? ""} ${familyName ?? ""}`;
}

/** The letters come as the contacts do, and digits before them. */
export function groupContactsByFirstLetter<Row extends Names>(contacts: readonly Row[]): Map<string, Row[]> {
  const groups = new Map<string, Row[]>();
  for (const contact of contacts) {
    const letter = [...(contact.givenName ?? "")][0]?.toUpperCase() ?? "";
    const group = groups.get(letter);
    if (group) group.push(contact);
    else groups.set(letter, [contact]);
  }
  const isDigit = (key: string) => /^[0-9]$/.test(key);
  const digits = [...groups.keys()].filter(isDigit).sort();
  const others = [...groups.keys()].filter((key) => !isDigit(key));
  return new Map([...digits, ...others].map((key) => [key, groups.get(key) ?? []]));
}

/** Without accents and capitals: "jose" finds José. */
const searchable = (text = "") => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

/** Looks at the given names alone. */
export function getContactsFilteredBySearchValue<Section extends { data: readonly Names[] }>(
  searchValue: string,
  sections: readonly Section[],
): Section[] {
  const wanted = searchable(searchValue).trim();
  return sections
    .map((section) => ({
      ...section,
      data: section.data.filter(({ givenName }) => givenName && searchable(givenName).startsWith(wanted)),
    }))
    .filter(({ data }) => data.length > 0);
}

/** Numbers at home are also written with the country's 1 and without "+". */
function findNumberWithCountry(phoneNumbers: readonly { number: string }[] = []): string {
  const usable = phoneNumbers.find(({ number }) => /^1\d{10}$/.test(formatContactListNumber(number)));
  return usable ? `+${usable.number}` : "";
}

/** Whoever has no number that the assistant could know cannot be handed over. */
export function rowsOf(contacts: readonly Contact[]): ContactRow[] {
  return contacts
    .map(({ id, name, firstName, middleName, lastName, phoneNumbers }) => ({
      recordID: id,
      displayName: name,
      givenName: firstName,
      middleName,
      familyName: lastName,
      phoneNumber: findFirstAvailableNumber(phoneNumbers) || findNumberWithCountry(phoneNumbers),
    }))
    .filter(({ phoneNumber }) => phoneNumber);
}

/** As the headings have them; those without a first name come last. */
export function sortByFirstName<Row extends Names>(contacts: readonly Row[]): Row[] {
  const keyed = contacts.map((contact) => ({ contact, key: searchable(contact.givenName) }));
  keyed.sort((one, other) =>
    !one.key || !other.key ? +!one.key - +!other.key : one.key < other.key ? -1 : 1,
  );
  return keyed.map(({ contact }) => contact);
}

export const uploadOf = (row: ContactRow): UploadedContact => ({
  recordID: row.recordID ?? "",
  displayName: buildDisplayName(row),
  phoneNumber: formatContactListNumber(row.phoneNumber),
});

/** Contacts travel in the address, of which servers take some eight thousand signs. */
const LONGEST_PARAMETER = 6000;

export function inPortions(contacts: readonly UploadedContact[]): UploadedContact[][] {
  const portions: UploadedContact[][] = [];
  let room = 0;
  for (const contact of contacts) {
    const length = encodeURIComponent(`${JSON.stringify(contact)},`).length;
    if (length > room) {
      portions.push([]);
      room = LONGEST_PARAMETER;
    }
    portions.at(-1)?.push(contact);
    room -= length;
  }
  return portions;
}
