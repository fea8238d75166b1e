export {
  duringSession,
  endSession,
  holdBack,
  onSessionEnd,
  type SessionEnd,
  sendHeldBack,
  sessionDelay,
  sessionSignal,
  sessionTimeout,
  sessionValue,
} from "./session";
