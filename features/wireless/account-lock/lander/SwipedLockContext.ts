import { createContext } from "react";
import type { AccountLock } from "../lock";

/** The lock as the swipe card knows it, which is newer than a page that was still on its way during the swipe. */
export const SwipedLockContext = createContext<AccountLock | undefined>(undefined);
