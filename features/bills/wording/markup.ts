import { parseHtmlEntities } from "@quarvel/core/utils/pure";

export interface Run {
  words: string;
  isBold: boolean;
  isUrgent: boolean;
}

/** A status text knows paragraphs, bold, and a span for what is urgent. Other tags leave only their words. */
export function runsOf(html: string): Run[] {
  const open = { b: false, span: false };
  const runs: Run[] = [];
  for (const [, closing, tag, words] of html
    .replace(/<\/p>\s*<p[^>]*>|<br\s*\/?>/g, "\n")
    .matchAll(/<(\/?)(\w+)[^>]*>|([^<]+)/g)) {
    if (words) runs.push({ words: parseHtmlEntities(words), isBold: open.b, isUrgent: open.span });
    else if (tag === "b" || tag === "span") open[tag] = !closing;
  }
  return runs;
}
