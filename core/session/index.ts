export {
  duringSession,
  endSession,
  holdBack,
  onSessionEnd,
  sendHeldBack,
  sessionDelay,
  sessionSignal,
  sessionTimeout,
  sessionValue,
} from "./session";
