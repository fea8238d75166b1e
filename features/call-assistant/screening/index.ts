export { CallScreening } from "./CallScreening";
export type { CallSession, TakeoverAnswer, TranscriptEntry } from "./records";
