export { Band } from "./Band";
export { banOfLink } from "./banOfLink";
export { finishFlow } from "./finishFlow";
export { type Help, HelpOptions } from "./HelpOptions";
export { LinkedText } from "./LinkedText";
export { SwipeToSend } from "./SwipeToSend";
export { useHomeBan } from "./useHomeBan";
