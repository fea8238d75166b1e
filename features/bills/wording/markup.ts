import { parseHtmlEntities } from "@quarvel/core/utils/pure";

export interface Run {
  words: string;
  isBold: boolean;
  isUrgent: boolean;
  /** Where the words lead. */
  url?: string;
}

/** A status text knows paragraphs, bold, links, and a span for what is urgent. Other tags leave only their words. */
export function runsOf(html: string): Run[] {
  const open = { b: false, span: false };
  const runs: Run[] = [];
  let url: string | undefined;
  for (const [, closing, tag, attributes = "", words] of html
    .replace(/<\/p>\s*<p[^>]*>|<br\s*\/?>/g, "\n")
    .matchAll(/<(\/?)(\w+)([^>]*)>|([^<]+)/g)) {
    if (words)
      runs.push({
        words: parseHtmlEntities(words),
        isBold: open.b,
        isUrgent: open.span,
        ...(url && { url }),
      });
    else if (tag === "a") url = parseHtmlEntities(/href="([^"]*)"/.exec(attributes)?.[1] ?? "");
    else if (tag === "b" || tag === "span") open[tag] = !closing;
  }
  return runs;
}
