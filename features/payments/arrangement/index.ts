export type { ArrangementParams } from "./names";
