export { type PhoneSituation, phoneSituation } from "./phoneSituation";
