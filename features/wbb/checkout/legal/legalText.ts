import { parseHtmlEntities } from "@quarvel/core/utils/pure";

/** Also what an unclosed tag leaves. */
export const clearHtmlTags = (text: string) => parseHtmlEntities(text.replace(/<[^>]*(>|$)/g, ""));

interface SplitTitle {
  titlePrefix?: string;
  linkText: string;
  titleSuffix?: string;
}

/** Where the words of the link stand within a title. Unless something comes before them, all of it is the link. */
export function getTextWrapLink(title: string, markedLink = ""): SplitTitle {
  const link = parseHtmlEntities(markedLink);
  const cleaned = clearHtmlTags(title);
  const start = link ? cleaned.toLowerCase().indexOf(link.toLowerCase()) : -1;
  if (start <= 0) return { linkText: cleaned };
  return {
    titlePrefix: cleaned.slice(0, start),
    linkText: link,
    titleSuffix: cleaned.slice(start + link.length),
  };
}
