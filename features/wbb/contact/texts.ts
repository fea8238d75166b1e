import { registerTexts } from "@quarvel/core/i18n";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { en } from "./texts.en";
import { es } from "./texts.es";

export const text = registerTexts({ en, es });

export type ContactLabel = keyof typeof en.wbbMissingInfo;

/** The form's words: the feed's where it has them. */
export function useContactLabels(): (key: ContactLabel, own?: string) => string {
  const labels = useTolerantWbbFeed()?.labels?.missingInfo;
  return (key, own = text(`wbbMissingInfo.${key}`)) => labels?.[key] || own;
}
