export { queueItReferralFlow } from "./constants";
export { QueueItHandler } from "./QueueItHandler";
export type { WaitingRoomStatus } from "./waitingRoomService";
