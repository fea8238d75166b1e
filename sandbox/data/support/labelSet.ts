import type { SupportLabels } from "@quarvel/features/support/state";
import type { Language } from "../../frame/language";

type Whole<Labels> = Labels extends string | unknown[]
  ? Labels
  : { [Key in keyof Labels]-?: Whole<NonNullable<Labels[Key]>> };

/** A file of `data/support-labels`, named after its set. A text that one language lacks does not compile. */
export type LabelSet<Name extends keyof SupportLabels> = Record<
  Language,
  Whole<NonNullable<SupportLabels[Name]>>
>;
