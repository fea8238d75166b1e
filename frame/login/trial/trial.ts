import type { ComponentType } from "react";

/** What the sign-in needs of the product trial, a feature that stands above it and hands itself in. */
export interface Trial {
  /** While a trial runs, the headers that the account request carries. */
  getTrialData: () => Promise<{ inTrial: boolean; headers?: Record<string, string> }>;
  useHasTrialActivated: () => boolean;
  /** Whether this phone can begin one, which it tells after a while. */
  useIsOffered: () => boolean;
  Dashboard: ComponentType;
  openDashboard: () => void;
  /** Starts the way into a trial. */
  start: () => void;
  /** The dashboard's address and flow in analytics. */
  dashboardPageUrl: string;
  flowCode: string;
}

const noTrial: Trial = {
  getTrialData: async () => ({ inTrial: false }),
  useHasTrialActivated: () => false,
  useIsOffered: () => false,
  Dashboard: () => null,
  openDashboard: () => {},
  start: () => {},
  dashboardPageUrl: "",
  flowCode: "",
};

let registered = noTrial;

/** Called while the app starts, before anything is drawn. */
export function registerTrial(offered: Trial) {
  registered = offered;
}

export const trial = (): Trial => registered;
