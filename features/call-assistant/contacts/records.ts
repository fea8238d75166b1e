import type { ButtonRecord, PageAnalytics } from "@quarvel/features/call-assistant/common";

/** A contact of the phone, or one that was handed over. */
export interface ContactRow {
  recordID?: string;
  givenName?: string;
  middleName?: string;
  familyName?: string;
  displayName?: string;
  phoneNumber: string;
  /** Only what was handed over has it, and can be deleted. */
  id?: string;
}

/** One that the back end keeps. */
export interface HandedContact {
  id: string;
  recordID: string;
  displayName: string;
  phoneNumber: string;
}

export interface BlockedCallers {
  contacts: HandedContact[];
}

/** The parameter of an upload, as JSON. The number is normalised. */
export type UploadedContact = Omit<HandedContact, "id">;

export interface EmptyContactsLabels {
  title: string;
  description: string;
  ctaImportContacts?: ButtonRecord;
  ctaSkip?: ButtonRecord;
}

export interface SelectedContactsLabels {
  title: string;
  description: string;
  /** Holds "[[numOfImportedContacts]]". */
  listHeaderTitle?: string;
  ctaAddMore?: ButtonRecord;
  ctaNext?: ButtonRecord;
}

export interface ContactsLabels {
  empty: EmptyContactsLabels;
  contactsListScreen: SelectedContactsLabels & PageAnalytics;
  contactsListModal: PageAnalytics & {
    cancel: string;
    title: string;
    done: string;
    search: { icon?: string; placeholder: string };
  };
}
