/** As the lock's services spell it. The `WalStatus` of core/types, which lines carry, has other values. */
export const WalStatus = { LOCKED: "Y", UNLOCKED: "N", UNKNOWN: "UNKNOWN" } as const;
export type WalStatus = (typeof WalStatus)[keyof typeof WalStatus];

/** An account with the state that its lock has, or is to take. */
export interface AccountLock {
  ban: string;
  status: WalStatus;
}

export interface LockDevice {
  ctn: string;
  nickName?: string;
  deviceName?: string;
  imageUrl?: string;
}

export interface WirelessAccount extends AccountLock {
  devices?: LockDevice[];
}

/** What a failed change says: the 400 texts after a refusal, the 500 texts after anything else. */
export interface LockLabels {
  toastError400Title?: string;
  toastError400Subtitle?: string;
  toastError500Title?: string;
  toastError500Subtitle?: string;
}

export interface LockTerms {
  title: string;
  /** HTML */
  content: string;
}

export interface IntroText {
  body: string;
  bulletPoints?: string[];
}

export interface IntroItem {
  title: string;
  iconUrl?: string;
  texts?: IntroText[];
}

export interface LockIntro {
  /** The back end knows well enough who the customer is. */
  isEligible?: boolean;
  title?: string;
  items?: IntroItem[];
}

export interface LockStatusAnswer extends Pick<LockIntro, "isEligible"> {
  accounts?: WirelessAccount[];
  terms?: LockTerms;
  labels?: LockLabels;
}

/** The change that an account offers. One whose state is not known offers none. */
export function offeredChange({ ban, status }: AccountLock): AccountLock | undefined {
  if (status === WalStatus.LOCKED) return { ban, status: WalStatus.UNLOCKED };
  if (status === WalStatus.UNLOCKED) return { ban, status: WalStatus.LOCKED };
  return undefined;
}

/** The word under which a change's texts are found. */
export const verbOf = ({ status }: AccountLock) => (status === WalStatus.LOCKED ? "lock" : "unlock");
