export { openPrivacyPolicy, TryQuarvelDisclaimer } from "./TryQuarvelDisclaimer";
export { text as disclaimerText } from "./texts";
