export { trialContents } from "./trialContents";
