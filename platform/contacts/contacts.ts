import type { Contact } from "./types";

/** Lets the customer choose one contact; null when they choose none. */
export declare function pickContact(): Promise<Contact | null>;
export declare function allContacts(): Promise<Contact[]>;
