export type { BdrDetails } from "./visit";
