/*
 * Defines one sheet that collects a customer's contact details and two notices that are answered
 * with a button. The sheet's blank values, fields, schema and record share the same four names, so
 * what is typed is checked and sent under them. The notices carry a finished record in each answer
 * and have nothing to check. Texts are read inside functions, when a caller asks for them.
 */
import { asPhoneDigits } from "@quarvel/core/utils/pure";
import { isFilled, matches, type Problem, type Rule, schemaOf } from "./schema";
import { type AgentRecord, emptyValues, type SheetForm, USER_CANCELLED } from "./sheetForm";
import { text } from "./texts";

const NO_CONTACT = emptyValues("first_name", "last_name", "cell_number", "issue");

/**
 * The first rule that fails gives the message, so an empty name counts as missing although the
 * letters pattern would refuse it too. 141 letters give "nameLength", and "Lee_" gives
 * "lettersOnly".
 */
const nameRules = (missing: Problem): Rule<unknown>[] => [
  [isFilled, missing],
  [(name) => name.length <= 140, "nameLength"],
  [matches(/^[a-zA-Z\s]+$/), "lettersOnly"],
];

/**
 * The order of the phone rules picks the message: "12345.6789" stops at "phoneNumber", while
 * "0550100142" is all digits and fails only at "phoneLength", which wants ten digits with no
 * leading zero.
 */
export const DispatchForm1Schema = schemaOf<typeof NO_CONTACT>({
  first_name: nameRules("enterFirstName"),
  last_name: nameRules("enterLastName"),
  cell_number: [
    [isFilled, "enterPhone"],
    [matches(/^\d+$/), "phoneNumber"],
    [matches(/^[1-9]\d{9}$/), "phoneLength"],
  ],
  issue: [[isFilled, "enterIssue"]],
});

export const DispatchForm1: SheetForm<typeof NO_CONTACT> = {
  words: () => ({
    title: text("agentForms.dispatch.title"),
    header: text("agentForms.dispatch.header"),
    subHeader: text("agentForms.dispatch.subHeader"),
  }),
  empty: NO_CONTACT,
  fields: () => [
    {
      name: "first_name",
      title: text("agentForms.dispatch.firstName"),
      input: { autoCapitalize: "words", autoComplete: "given-name" },
    },
    {
      name: "last_name",
      title: text("agentForms.dispatch.lastName"),
      input: { autoCapitalize: "words", autoComplete: "family-name" },
    },
    {
      name: "cell_number",
      title: text("agentForms.dispatch.cellNumber"),
      input: {
        // Not "phoneNumber", which would be written with dots.
        fieldKey: "phoneNumber",
        keyboardType: "number-pad",
        placeholder: text("agentForms.dispatch.cellHint"),
      },
      format: asPhoneDigits,
    },
    {
      name: "issue",
      kind: "multiLine",
      title: text("agentForms.dispatch.issue"),
      placeholder: text("agentForms.dispatch.issueHint"),
    },
  ],
  schema: DispatchForm1Schema,
  // The values go out unchanged, so renaming a field here also renames it in the record.
  record: (values) => values,
  cancelRecord: USER_CANCELLED,
};

/** A form without fields: a text, and a button for each answer. */
export interface NoticeForm {
  words: () => { title: string; body: string };
  answers: () => { label: string; record: AgentRecord; isDecline?: boolean }[];
}

export const DispatchForm2: NoticeForm = {
  words: () => ({ title: text("agentForms.agreement.title"), body: text("agentForms.agreement.body") }),
  answers: () => [
    { label: text("agentForms.agreement.accept"), record: { agreement: "accepted" } },
    { label: text("agentForms.agreement.decline"), record: { agreement: "declined" }, isDecline: true },
  ],
};

export const DispatchForm3: NoticeForm = {
  words: () => ({ title: text("agentForms.preparation.title"), body: text("agentForms.preparation.body") }),
  answers: () => [{ label: text("agentForms.preparation.understood"), record: { notice: "read" } }],
};
