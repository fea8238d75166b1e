export { allContacts, hasSomeContactsOnly, pickContact } from "./contacts";
export type { Contact, ContactDetail } from "./types";
