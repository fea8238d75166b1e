export { AnimatedDigit } from "./AnimatedDigit";
export { Countdown } from "./Countdown";
export { CountdownTimer, type CountdownTimerProps } from "./CountdownTimer";
export { CountdownTimerSeparator } from "./CountdownTimerSeparator";
export { generateCountdownSequences } from "./generateCountdownSequences";
