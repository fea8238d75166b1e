export { AnimatedDigit, type AnimatedDigitProps } from "./AnimatedDigit";
export { Countdown, type CountdownProps } from "./Countdown";
export { CountdownTimer, type CountdownTimerProps } from "./CountdownTimer";
export { CountdownTimerSeparator } from "./CountdownTimerSeparator";
export { generateCountdownSequences } from "./generateCountdownSequences";
