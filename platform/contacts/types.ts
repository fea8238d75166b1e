export interface Contact {
  id: string;
  name: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  phoneNumbers: { label?: string; number: string }[];
  emails: string[];
  imageUri?: string;
}

/** What is read of each contact beside its names: pictures and addresses of a whole book take their time. */
export type ContactDetail = "phoneNumbers" | "emails" | "image";
