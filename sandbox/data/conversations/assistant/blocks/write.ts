/*
 * Gives the shapes in which the assistant's scripts hand over their blocks, so that each script
 * states only the content.
 */
import type { DialogEntries } from "@quarvel/features/assistant/blocks";
import type { SalesComponent } from "@quarvel/features/assistant/conversation";
import type { Turn } from "../../script";
import { SUBJECTS, type Subject } from "../../subjects";

/**
 * The type serves both as a value and as the key of the content: a "Tip" has its values under
 * `Tip`.
 */
export const block = <Type extends keyof DialogEntries>(
  componentType: Type,
  ...values: DialogEntries[Type][]
) => ({
  componentType,
  [componentType]: { values },
});

type Block = ReturnType<typeof block>;

/**
 * Drops false and undefined, which lets callers write a condition directly before a block.
 */
export const withBlocks = (...components: (Block | false | undefined)[]) => ({
  isSanity: true,
  components: components.filter((component) => !!component),
});

export const withSalesBlocks = (...components: SalesComponent[]) => ({ isSalesFlow: true, components });

/** Chips that start these subjects. */
export const subjectChips = (
  { call }: Pick<Turn<{ language: "en" | "es" }>, "call">,
  ...subjects: Subject[]
) => block("button", { labels: subjects.map((subject) => SUBJECTS[subject].title[call.language]) });
