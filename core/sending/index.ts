export { oneAtATime } from "./oneAtATime";
export { sendOrLook } from "./sendOrLook";
export { type SendOptions, type SendState, useSend } from "./useSend";
