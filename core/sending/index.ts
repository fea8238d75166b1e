export { oneAtATime } from "./oneAtATime";
export { type SendOptions, type SendState, useSend } from "./useSend";
