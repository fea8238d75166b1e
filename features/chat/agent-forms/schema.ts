import type { en } from "./texts.en";

export type Problem = keyof typeof en.agentForms.problems;

/** A test of one value, and what is wrong with a value that fails it. */
export type Rule<Values> = [passes: (value: string, values: Values) => boolean, problem: Problem];

/** What is wrong with each field; nothing when the form may be sent. */
export type Schema<Values> = (values: Values) => Partial<Record<keyof Values, Problem>>;

export const isFilled = (value: string) => value.trim() !== "";

export const matches = (pattern: RegExp) => (value: string) => pattern.test(value);

/** Of a field's rules the first that fails speaks. */
export const schemaOf =
  <Values extends Record<string, string>>(
    rules: { [Name in keyof Values]?: Rule<Values>[] },
  ): Schema<Values> =>
  (values) => {
    const problems: Partial<Record<keyof Values, Problem>> = {};
    for (const name in rules) {
      const broken = rules[name]?.find(([passes]) => !passes(values[name] ?? "", values));
      if (broken) problems[name] = broken[1];
    }
    return problems;
  };
