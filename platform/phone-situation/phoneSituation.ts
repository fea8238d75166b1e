import type { Contact } from "@quarvel/platform/contacts";
import type { PermissionStatus } from "@quarvel/platform/permissions";

/** What a phone knows of itself and a browser does not. An empty text stands for "unknown". */
export interface PhoneSituation {
  ownNumber: string;
  connection: "wifi" | "cellular" | "none";
  wifiName?: string;
  ipAddress: string;
  pushToken: string;
  /** What the phone does with an eSIM. */
  esim: "installs" | "refuses" | "none";
  contacts: Contact[];
  contactsPermission: PermissionStatus;
}

/** The twins and the host's stand-in take it from the sandbox. Any other site tells nothing. */
export async function phoneSituation(site = ""): Promise<Partial<PhoneSituation>> {
  try {
    const answer = await fetch(`${site}/sandbox/phone`);
    return (answer.ok && (await answer.json())) || {};
  } catch {
    return {};
  }
}
