import { useMemo, useState } from "react";

export interface CardField {
  id: string;
  value: string;
  isRequired?: boolean;
  regex?: string;
}

export interface CardForm {
  /** Notes what a field holds now and takes its error away. Typing draws nothing but the field. */
  change(field: CardField): void;
  /** Shows the error of one field, if it has one. */
  check(id: string): void;
  /** The noted values by id; nothing when one of them is invalid, whose error then shows. */
  submit(): Record<string, string> | undefined;
  hasError(id: string): boolean;
}

/** The inputs of one card. It knows only the fields that were noted, and judges them by its dialect's rule. */
export function useCardForm(isValid: (field: CardField) => boolean): CardForm {
  const [fields] = useState(() => new Map<string, CardField>());
  const [errors, setErrors] = useState<string[]>([]);

  return useMemo(
    () => ({
      change(field) {
        // Keyboards leave a blank after a word, which no pattern expects.
        fields.set(field.id, { ...field, value: field.value.trim() });
        setErrors((ids) => (ids.includes(field.id) ? ids.filter((id) => id !== field.id) : ids));
      },
      check(id) {
        const field = fields.get(id);
        if (field && !isValid(field)) setErrors((ids) => [...ids, id]);
      },
      submit() {
        const all = [...fields.values()];
        const invalid = all.filter((field) => !isValid(field)).map(({ id }) => id);
        setErrors(invalid);
        return invalid.length > 0 ? undefined : Object.fromEntries(all.map(({ id, value }) => [id, value]));
      },
      hasError: (id) => errors.includes(id),
    }),
    [fields, errors, isValid],
  );
}
