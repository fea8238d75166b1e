export type { AccountLockData, AccountService, BanInFocusData } from "./cardData";
