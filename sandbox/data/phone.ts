import type { PhoneSituation } from "@quarvel/platform/phone-situation";
import type { GuestCall } from "../frame/routes";

const contact = (id: string, firstName: string, lastName: string, ...numbers: string[]) => ({
  id,
  name: `${firstName} ${lastName}`.trim(),
  firstName,
  lastName,
  phoneNumbers: numbers.map((number) => ({ number })),
  emails: [],
});

/** Phones hand it out by last names, or in no order at all. */
const ADDRESS_BOOK: PhoneSituation["contacts"] = [
  contact("c09", "Grandma", "", "(555) 010-0209"),
  contact("c13", "Voicemail", "", "86"),
  contact("c12", "Theo", "Alder", "(555) 010-0143"),
  contact("c01", "Ana", "Castillo", "(555) 010-0201"),
  contact("c03", "Bruno", "Hale", "+1 555 010 0203"),
  contact("c04", "Béa", "Laurent", "+33 1 99 00 12 34"),
  contact("c02", "Ann", "Lee", "123", "(555) 010-0202"),
  contact("c08", "Farid", "Nazari", "(555) 010-0208"),
  contact("c05", "Chidi", "Okafor", "555.010.0205"),
  contact("c06", "Dr. Imani", "Osei", "(555) 010-0352"),
  contact("c11", "Mateo", "Ruiz", "(555) 010-0211"),
  contact("c10", "Hana", "Sato", "(555) 010-0210"),
  contact("c07", "Eleanor", "Whitcombe-Harrington", "(555) 010-0207"),
];

/** Without a `wifiName` it is in the network of the customer's first home. */
export const PHONE_AT_HOME: Readonly<PhoneSituation> = {
  ownNumber: "",
  connection: "wifi",
  ipAddress: "192.168.1.64",
  pushToken: "push-token-of-this-browser",
  esim: "installs",
  contacts: ADDRESS_BOOK,
  contactsPermission: "granted",
};

/** What the browser is to the app: a phone with a number, somewhere. */
export const phoneOf = ({ state }: Pick<GuestCall, "state">) =>
  state<PhoneSituation>("phone", () => ({ ...PHONE_AT_HOME }));
