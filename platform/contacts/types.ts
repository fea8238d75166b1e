export interface Contact {
  id: string;
  name: string;
  firstName?: string;
  lastName?: string;
  phoneNumbers: { label?: string; number: string }[];
  emails: string[];
  imageUri?: string;
}
