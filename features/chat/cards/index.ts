export { AnswerCards, hasOnlyNewerCards } from "./AnswerCards";
export type { CardContents, FormField, FormRecord, ModalContent } from "./contents";
