export { failureWords, type Reason, refusalLine } from "./failureWords";
