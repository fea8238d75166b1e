import type { PhoneSituation } from "@quarvel/platform/phone-situation";
import type { GuestCall } from "../frame/routes";

/** Without a `wifiName` it is in the network of the customer's first home. */
export const PHONE_AT_HOME: Readonly<PhoneSituation> = {
  ownNumber: "",
  connection: "wifi",
  ipAddress: "192.168.1.64",
  pushToken: "push-token-of-this-browser",
};

/** What the browser is to the app: a phone with a number, somewhere. */
export const phoneOf = ({ state }: Pick<GuestCall, "state">) =>
  state<PhoneSituation>("phone", () => ({ ...PHONE_AT_HOME }));
