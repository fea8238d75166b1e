export { allContacts, hasSomeContactsOnly } from "./contacts";
export type { Contact, ContactDetail } from "./types";
