export { allContacts, pickContact } from "./contacts";
export type { Contact } from "./types";
