import type { FormInput } from "../records";

/** The amount that stands on a form: typed into its field, or chosen from a list. Nothing where the form names none. */
export function amountOnForm(inputs: FormInput[]): { val?: FormInput["val"] } | undefined {
  const field = inputs.find(({ type }) => type === "amount");
  if (field) return field;
  const amounts = inputs
    .filter(({ type, case: purpose }) => type === "optionList" && purpose === "payments")
    .flatMap(({ list }) => list?.values ?? [])
    .filter(({ amount }) => amount !== undefined);
  if (amounts.length === 0) return undefined;
  const [chosen, ...others] = amounts.filter(({ expand }) => expand);
  return { val: others.length === 0 ? chosen?.amount : undefined };
}
