export type { IOTExceptionList } from "./IOTServices";
