import { replay } from "@quarvel/platform/replay";

/** The session-replay library of the phone's host. Its session id arrives with the other native ids. */
export const QuantumMetricLibrary = {
  init(): void {
    replay.init();
  },
  /** Names the page for the library's heat maps. */
  sendNewPageNamed(name: string): void {
    replay.sendNewPageNamed(name);
  },
};
