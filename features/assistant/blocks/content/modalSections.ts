import { getValueMapping } from "@quarvel/features/dialog";
import { textOf } from "@quarvel/frame/adaptive-cards";
import type { ModalEntry, ModalRecord } from "../records";

export interface ModalLine {
  header: string;
  descriptiveText: string;
  /** What a press on the header answers; nothing for one that takes no press. */
  selectionValue?: string;
  isOpenAtFirst: boolean;
}

interface ModalSection {
  isAccordion: boolean;
  lines: ModalLine[];
}

/** The list, the plan details and the form list of a modal, each of which names its two lines differently. */
export function sectionsOf({ list, listType, viewType, formData, mappings }: ModalRecord): ModalSection[] {
  const read = (entry: ModalEntry, field: string) =>
    textOf(getValueMapping(entry, mappings, field, "yields")) ?? "";
  const line = (entry: ModalEntry, header: string, ...details: string[]): ModalLine => ({
    header,
    descriptiveText: details
      .map((field) => read(entry, field))
      .filter(Boolean)
      .join(" "),
    selectionValue: entry.clickable ? read(entry, "selectionValue") : undefined,
    isOpenAtFirst: !!entry.expand,
  });
  const section = (type: string | undefined, lines: ModalLine[] = []) =>
    lines.length > 0 ? [{ isAccordion: type === "accordion", lines }] : [];

  const listed = list?.values?.map((entry) =>
    line({ ...entry, clickable: false }, entry.title || read(entry, "headingText"), "displayName"),
  );
  const planDetails = formData?.planMoreDetailsAndDescription?.map((entry) =>
    line(entry, entry.title || read(entry, "displayText"), "description", "selectionValue"),
  );
  const formList = formData?.list?.map((entry) =>
    line(entry, read(entry, "displayName"), "displayText", "description"),
  );
  return [
    ...section(listType, listed),
    ...section(viewType, planDetails),
    ...section(formData?.listType, formList),
  ];
}
