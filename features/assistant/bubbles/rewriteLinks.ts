const LINK = /\[([^\]]+)\]\(([^)]*)\)/g;

/** Turns each "[label](address)" into the design system's "[[label]]", and lists the addresses in their order. */
export function rewriteLinks(source: string): { text: string; urls: string[] } {
  const urls: string[] = [];
  const text = source.replace(LINK, (_, label: string, url: string) => {
    urls.push(url.trim());
    return `[[${label}]]`;
  });
  return { text, urls };
}
