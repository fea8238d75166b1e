export {
  duringSession,
  endSession,
  onSessionEnd,
  sessionDelay,
  sessionSignal,
  sessionTimeout,
  sessionValue,
} from "./session";
