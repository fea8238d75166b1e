export { ContactsEntryPoint } from "./ContactsEntryPoint";
export type { BlockedCallers, ContactsLabels, HandedContact, UploadedContact } from "./records";
