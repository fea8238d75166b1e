import { phoneSituation } from "@quarvel/platform/phone-situation";
import type { EsimPlan } from "./types";

const SETUP_MS = 1500;

/** A browser has no SIM. So that the trial can be tried, it behaves like the phone that the sandbox describes. */
const situation = async () => (await phoneSituation()).esim ?? "installs";

export const isEsimSupported = async (): Promise<boolean> => (await situation()) !== "none";

export async function setupEsim({ matchingId, confirmationCode }: EsimPlan): Promise<boolean> {
  await new Promise((done) => setTimeout(done, SETUP_MS));
  return (await situation()) === "installs" && Boolean(matchingId || confirmationCode);
}
