import type { PickerOption, SingleLineTextInputProps } from "@quarvel/features/chat/fields";
import type { Schema } from "./schema";

/** What goes to the agent. Its names, and its blanks too, are what the agent's desk reads. */
export type AgentRecord = Record<string, string>;

type InputDetails = Omit<SingleLineTextInputProps, "title" | "value" | "changeHandler" | "errorText">;

export type FieldSpec<Name = string> = { name: Name; title: string } & (
  | { kind: "picker"; options: PickerOption[] }
  | { kind: "multiLine"; placeholder: string }
  | { kind?: "secure"; input?: InputDetails; format?: (typed: string) => string }
);

/** All that tells one of the agent's sheets from the others. Its texts are read while it is drawn. */
export interface SheetForm<Values extends Record<string, string>> {
  words: () => { title: string; header?: string; subHeader?: string };
  empty: Values;
  /** The fields that these values ask for. Those in a list of their own stand side by side. */
  fields: (values: Values) => (FieldSpec<keyof Values & string> | FieldSpec<keyof Values & string>[])[];
  schema: Schema<Values>;
  record: (values: Values) => AgentRecord;
  cancelRecord: AgentRecord;
  isPayment?: boolean;
  testID?: string;
}

export const USER_CANCELLED: AgentRecord = { cancelled: "user cancelled form" };

export const emptyValues = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, ""])) as Record<Name, string>;
