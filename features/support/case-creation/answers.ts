import { setAtPath } from "@quarvel/core/utils/pure";
import type { Decoration, Destination, Facts } from "@quarvel/features/support/case-names";

/** What was chosen or typed, as it may be shown. */
export interface Tracked extends Decoration {
  /** The step that asked for it. */
  destination?: Destination;
  facts?: Facts;
}

export interface Answer extends Tracked {
  /** As it is submitted. */
  value?: unknown;
}

/** By field id, in the order in which they were asked. */
export type Answers = Map<string, Answer>;

/** The answers of these steps. Those of a branch that the customer has backed out of are not among them. */
export function answersOn(
  path: string[],
  tracking: Record<string, Tracked>,
  formData: Record<string, unknown>,
): Answers {
  const tracked = Object.entries(tracking);
  return new Map(
    path.flatMap((key) =>
      tracked
        .filter(([, { destination }]) => destination?.paramsKey === key)
        .map(([id, shown]): [string, Answer] => [id, { ...shown, value: formData[id] }]),
    ),
  );
}

export const factsOf = (answers: Answers): Facts =>
  Object.assign({}, ...[...answers.values()].map(({ facts }) => facts));

/** The case to submit: each value at the path that the back end gave its field, or else under the field's id. */
export function caseOf(answers: Answers, casePaths: Record<string, string>, base: object): object {
  return [...answers].reduce(
    (built, [id, { value }]) => (value === undefined ? built : setAtPath(built, casePaths[id] ?? id, value)),
    base,
  );
}
