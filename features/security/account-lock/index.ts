export type { LockData } from "./lockData";
export { WALLockInfo } from "./WALLockInfo";
