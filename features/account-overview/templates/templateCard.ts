import type { TemplateClick } from "@quarvel/features/account-overview/analytics";
import type { DestLink } from "@quarvel/features/account-overview/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import type { ReactNode } from "react";

interface Reported {
  adb_reporting?: { gbl_click?: TemplateClick };
}

interface TemplateText {
  /** "[[name]]" stands for the substitution of that name. */
  text?: string;
  text_substitution?: Record<string, string | number | undefined>;
}

export interface TemplateContent {
  /** May hold one raised piece between "[sup]" and "[/sup]". */
  card_eyebrow?: { text?: string };
  card_title?: TemplateText;
  card_content?: TemplateText;
  /** One of the app's own pictures, or an address. */
  card_image?: string;
  dest_link?: DestLink;
  /** Labelled links below the texts, for a card that leads to more than one place. */
  dest_links?: DestLink[];
}

/** A card whose whole content comes from the server. */
export interface TemplateCard<Content = TemplateContent> extends CmsCard<Content>, Reported {
  card_name?: string;
  drawSurroundChild?: () => ReactNode;
}

export interface Promo extends DestLink, Reported {}

export interface UpgradeDevice extends Reported {
  device_ban: string;
  device_name?: string;
  /** Whose line it is. */
  device_owner?: string;
  device_image?: string;
  device_status?: string;
  dest_link?: DestLink;
}

/** A placeholder without a substitution leaves nothing behind. */
export const replaceParametersWithText = (text = "", substitutions: TemplateText["text_substitution"] = {}) =>
  text.replace(/\[\[(\w+)\]\]/g, (_, name: string) =>
    Object.hasOwn(substitutions, name) ? String(substitutions[name] ?? "") : "",
  );

/** Only the first raised piece counts, and a second one ends the text. */
export function splitAtSuperscript(text: string) {
  const [before = "", rest] = text.split("[sup]");
  if (rest === undefined) return undefined;
  const [tagged = "", after = ""] = rest.split("[/sup]");
  return { before, tagged, after };
}
