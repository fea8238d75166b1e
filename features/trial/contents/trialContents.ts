import type { LegalData, TrialFeed } from "@quarvel/features/trial/names";
import { en } from "./contents.en";
import { es } from "./contents.es";
import { withReports } from "./withReports";

interface Audience {
  isSpanish: boolean;
  /** The older pages mark a link in a legal text in another way. */
  isNewer: boolean;
  /** How long a trial lasts. */
  days: number;
}

/** What the trial's pages say as long as the trial service says nothing else. */
export function trialContents({ isSpanish, isNewer, days }: Audience): TrialFeed {
  const feed = withReports((isSpanish ? es : en)(days));
  if (isNewer) return feed;
  const { confirmRegistrationPage: page } = feed;
  return { ...feed, confirmRegistrationPage: { ...page, legal: withPlaces(page.legal) } };
}

function withPlaces({ text, linkUrl = "" }: LegalData): LegalData {
  const [, before = "", link = "", after = ""] = /^(.*)\[\[(.+)\]\](.*)$/.exec(text) ?? [];
  return { text: `${before}{{l1}}${after}`, linkTexts: [{ id: "l1", text: link, linkUrl }] };
}
