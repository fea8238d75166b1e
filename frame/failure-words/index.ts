export { failureWords } from "./failureWords";
