import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { getImageUrl } from "@quarvel/core/utils/urls";
import { useFontScale } from "@quarvel/platform/appearance";
import { useCallback, useMemo, useState } from "react";

export const useImageUrl = <Url extends string | undefined>(url: Url): Url =>
  useMemo(() => getImageUrl(url), [url]);

const barePage = (html: string, fontScale: number) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=100%, initial-scale=${fontScale} maximum-scale=2.0"></head><body>${html}</body></html>`;

/** Makes a whole page of a piece of HTML, for a web view. */
export function useHtmlWrapper({
  html,
  customHtmlWrapper,
}: {
  html: string;
  customHtmlWrapper?: string;
}): string {
  const fontScale = useFontScale();
  const wrapper = customHtmlWrapper ?? mobileConfigManager.getConfigValue<string>("htmlWrapper");
  return useMemo(() => {
    if (!wrapper) return barePage(html, fontScale);
    // Functions, since "$&" and its like mean something in a replacement text.
    return wrapper
      .replace("FONT_SCALE_PLACE_HOLDER", () => String(fontScale))
      .replace("BODY_HTML_PLACE_HOLDER", () => html);
  }, [html, wrapper, fontScale]);
}

/** After so many tries a card stops offering to refresh: the fault will not go away by itself. */
const REFRESHES = 3;

export function useHandleRefreshClicked(refetch: () => void) {
  const [clicks, setClicks] = useState(0);
  const handleRefreshClicked = useCallback(() => {
    setClicks((before) => before + 1);
    refetch();
  }, [refetch]);
  return { showRefreshButton: clicks < REFRESHES, handleRefreshClicked };
}
