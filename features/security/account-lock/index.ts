export type { LockData } from "./lockData";
