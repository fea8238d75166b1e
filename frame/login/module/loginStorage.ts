import { storage, useStoredBoolean } from "@quarvel/core/storage";
import { TimeInMs } from "@quarvel/core/utils/pure";

const LAST_USER = "LOGIN_LAST_USER";
const IS_NOT_GUEST = "LOGIN_IS_NOT_GUEST";
/** Also read by the feedback prompt. */
const SUCCESSFUL_LOGINS = "SUCCESSFUL_LOGINS_NUMBER";
const LAST_LOGIN_TIME = "LOGIN_LAST_SUCCESS_TIME";
const SESSION_OWNER = "LOGIN_SESSION_OWNER";

const SESSION_LENGTH_MS = 30 * TimeInMs.MINUTE;

interface StoredUser {
  userId: string | null;
  isAutoLoginPossible: boolean;
}

let newSession: Promise<boolean> | undefined;

/** What the device remembers of sign-ins between launches. Tokens are kept by the native side alone. */
export const loginStorage = {
  /** Decides whether this launch is a new session, before a login changes the answer. */
  init() {
    newSession ??= isLastLoginOld();
  },

  isNewSession: (): Promise<boolean> => {
    newSession ??= isLastLoginOld();
    return newSession;
  },

  guestMode: {
    /** True until somebody has signed in on this device. */
    useIsGuest(): boolean {
      const [isNotGuest] = useStoredBoolean(IS_NOT_GUEST);
      return !isNotGuest;
    },
  },
  setIsNotGuest: () => storage.set(IS_NOT_GUEST, true),

  getUserInfo: async (): Promise<StoredUser> =>
    (await storage.get<StoredUser>(LAST_USER)) ?? { userId: null, isAutoLoginPossible: false },
  getUserId: async (): Promise<string> => (await loginStorage.getUserInfo()).userId ?? "",
  saveUserInfo: (user: StoredUser) => storage.set(LAST_USER, user),
  /** The customer who may be signed in without being asked, if any. */
  getAutoLoginUserId: async (): Promise<string | undefined> => {
    const { userId, isAutoLoginPossible } = await loginStorage.getUserInfo();
    return userId && isAutoLoginPossible ? userId : undefined;
  },
  forbidAutoLogin: async () =>
    loginStorage.saveUserInfo({ ...(await loginStorage.getUserInfo()), isAutoLoginPossible: false }),

  getSuccessfulLoginsNumber: () => storage.getNumber(SUCCESSFUL_LOGINS, 0),
  increaseSuccessfulLoginsNumber: async () =>
    storage.set(SUCCESSFUL_LOGINS, (await loginStorage.getSuccessfulLoginsNumber()) + 1),
  saveSuccessfulLoginLastTime: (time: number) => storage.set(LAST_LOGIN_TIME, time),

  /** Whose session the cookie jar may hold; outlives the app, as the jar does. */
  getSessionOwner: () => storage.getString(SESSION_OWNER),
  setSessionOwner: (userId: string | undefined) => storage.set(SESSION_OWNER, userId),
};

async function isLastLoginOld(): Promise<boolean> {
  return Date.now() - (await storage.getNumber(LAST_LOGIN_TIME, 0)) > SESSION_LENGTH_MS;
}
