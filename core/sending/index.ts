export { type Confirmed, dropConfirmed, isLagging, keepConfirmed, withConfirmed } from "./confirmed";
export { lookUntil } from "./lookUntil";
export { oneAtATime } from "./oneAtATime";
export { type ChangeName, hasEnded, sendOrLook, settle } from "./sendOrLook";
export { type SendOptions, type SendState, useSend } from "./useSend";
