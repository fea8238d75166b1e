export const SessionState = { SUCCESS: "SUCCESS", FAILED: "FAILED", CANCELLED: "CANCELLED" } as const;
export type SessionState = (typeof SessionState)[keyof typeof SessionState];

export const SUCCESS_STATUS_CODE = "0";

export interface SessionResult {
  sessionState: SessionState;
  /** `SUCCESS_STATUS_CODE`, or the code that support staff ask for. */
  errorCode: string;
  /** The site has said no to one of its requests, and not only for now. */
  isRefused?: boolean;
}
