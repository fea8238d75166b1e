import { Live } from "@quarvel/core/config";

/** What the customer has to be told about their sign-in; the login's screens show it. */
export type LoginMessage =
  | {
      /** "offline" where the phone is, "unreachable" where nobody has answered it. */
      kind: "loginFailed" | "offline" | "unreachable" | "sessionExpired";
      /** What support staff ask for. */
      code?: string;
      /** The next sign-in asks for no password: whoever has another account needs a way past it. */
      isSaved?: boolean;
    }
  /** The customer ends the session by hand; `onEnd` runs when they do. */
  | { kind: "redButton"; onEnd: () => void };

export const loginMessages = new Live<LoginMessage | undefined>(undefined);
