import { Live } from "@quarvel/core/config";

/** What the customer has to be told about their sign-in; the login's screens show it. */
export type LoginMessage =
  | { kind: "loginFailed" }
  | { kind: "offline" }
  | { kind: "sessionExpired" }
  /** The customer ends the session by hand; `onEnd` runs when they do. */
  | { kind: "redButton"; onEnd: () => void };

export const loginMessages = new Live<LoginMessage | undefined>(undefined);
