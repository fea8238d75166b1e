const LINK = /\[([^\]]+)\]\(([^)]*)\)/g;
const HEADING = /^ {0,3}#{1,6} +(.+)$/gm;
const BOLD = /\*\*(.+?)\*\*/gs;

const withoutBold = (words: string) => words.replaceAll("**", "");

/** Headings become bold words, and links stand in no bold ones: a text is either, and a link in bold can't be pressed. */
const apart = (source: string): string =>
  source
    .replace(HEADING, (_, words: string) => `**${withoutBold(words)}**`)
    .replace(LINK, (_, label: string, url: string) => `[${withoutBold(label)}](${url})`)
    .replace(BOLD, (bold, words: string) => (words.search(LINK) < 0 ? bold : words));

/** Turns each "[label](address)" into the design system's "[[label]]", and lists the addresses in their order. */
export function rewriteLinks(source: string): { text: string; urls: string[] } {
  const urls: string[] = [];
  const text = apart(source).replace(LINK, (_, label: string, url: string) => {
    urls.push(url.trim());
    return `[[${label}]]`;
  });
  return { text, urls };
}
