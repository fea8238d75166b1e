export { AnswerBlocks } from "./AnswerBlocks";
export type {
  ButtonEntry,
  DialogEntries,
  FormInput,
  FormRecord,
  ListCardRecord,
  ModalRecord,
} from "./records";
