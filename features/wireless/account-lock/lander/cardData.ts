/*
 * Describes the data that the lander's cards receive; the fields at the top of each shape are
 * optional, so the cards supply their own defaults.
 */
import type { Impression, LinkClick } from "@quarvel/core/analytics";
import type { LockDevice, WalStatus } from "../lock";

export interface TopSectionData {
  ban?: string;
  /** Unknown where the account cannot be locked here. */
  status?: WalStatus;
  /**
   * Keyed by the status values: `Y` holds the words for a locked account. A status may be left
   * out.
   */
  words?: Partial<Record<WalStatus, { title: string; subTitle: string }>>;
}

export interface Advantage {
  title?: string;
  subTitle?: string;
  iconUrl?: string;
  /** The words of `subTitle` that open `link`. */
  linkTitle?: string;
  link?: string;
  linkClick?: LinkClick;
}

export interface FocusedAdvantagesData {
  title?: string;
  data?: Pick<Advantage, "title" | "subTitle">[];
}

export interface ListAdvantagesData {
  data?: Advantage[];
}

export interface DevicesData {
  title?: string;
  devices?: LockDevice[];
}

export interface SwipeCardData {
  termsAndCondition?: { title?: string; linkTitle?: string };
  page?: { analytics?: { impression?: Impression } };
}
