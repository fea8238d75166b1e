export { AnswerBlocks } from "./AnswerBlocks";
export type {
  DialogEntries,
  FormInput,
  FormRecord,
  ListCardRecord,
  ModalRecord,
} from "./records";
