import type { EsimPlan } from "./types";

const SETUP_MS = 1500;

/** A browser has no SIM. So that the trial can be tried, it behaves like a phone on which all goes well. */
export async function isEsimSupported(): Promise<boolean> {
  return true;
}

export async function setupEsim({ matchingId, confirmationCode }: EsimPlan): Promise<boolean> {
  await new Promise((done) => setTimeout(done, SETUP_MS));
  return Boolean(matchingId || confirmationCode);
}
