import { hasContent, type ListItem } from "./listItems";

export interface ListSection {
  id: string;
  title: string;
  data: ListItem[];
}

interface SectionSeparator {
  section: ListSection;
  type: "header" | "footer";
}

export type ListRow = ListItem | SectionSeparator;

export const isSeparator = (row: ListRow): row is SectionSeparator => "section" in row;

export const sectionHasItems = ({ data }: ListSection): boolean => data.some(hasContent);

/** Neighbours of one section id stand together; the same id further down begins a new section. */
export function toSections(items: ListItem[]): ListSection[] {
  const sections: ListSection[] = [];
  for (const item of items) {
    const { sectionId: id = "", sectionTitle: title = "" } = item;
    const last = sections.at(-1);
    if (last?.id === id) last.data.push(item);
    else sections.push({ id, title, data: [item] });
  }
  return sections;
}

/** The rows of the list: only titled sections have a header and a footer. */
export const toRows = (sections: ListSection[]): ListRow[] =>
  sections.flatMap((section) =>
    section.title
      ? [{ section, type: "header" as const }, ...section.data, { section, type: "footer" as const }]
      : section.data,
  );

export const getSectionSeparatorKeyIfNeeded = (row: ListRow): string | undefined =>
  isSeparator(row) ? `section ${row.type} ${row.section.id}` : undefined;

/** One key for each row, also where the server names a section or a card twice. */
export function keysOf(rows: ListRow[]): string[] {
  const seen = new Map<string, number>();
  return rows.map((row) => {
    const key = getSectionSeparatorKeyIfNeeded(row) ?? (row as ListItem).name;
    const occurrence = (seen.get(key) ?? 0) + 1;
    seen.set(key, occurrence);
    return occurrence === 1 ? key : `${key} ${occurrence}`;
  });
}
