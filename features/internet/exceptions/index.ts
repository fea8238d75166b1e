export type { IOTException } from "./IOTServices";
