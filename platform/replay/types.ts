/** The session-replay library of the phone's host. */
export interface SessionReplay {
  init(): void;
  sendNewPageNamed(name: string): void;
  sendEvent(eventId: number, value: string): void;
}
