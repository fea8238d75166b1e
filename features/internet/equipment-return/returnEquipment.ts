import type { FormResponse, LinkClick, PageLoad } from "@quarvel/core/analytics";
import { wordsOver } from "@quarvel/core/i18n";
import type { Help } from "@quarvel/features/internet/page";
import { ownPages } from "./texts";

interface Titled {
  title?: string;
  description?: string;
}

export interface PageHeader extends Titled {
  imageUrlLightMode?: string;
  imageUrlDarkMode?: string;
}

interface Reported {
  analytics?: { pageLoad?: { data?: PageLoad }; backClick?: LinkClick };
}

export interface EquipmentItem {
  /** Items with the same one are shown as one. */
  icon: string;
  serial: string | string[];
  name?: string;
  description?: string;
  imageUrl?: string;
}

/** A page that is confirmed with a swipe. */
export interface Review extends Reported {
  header?: PageHeader;
  notes?: Titled[];
  subnote?: string;
  swipeLabel?: string;
  submittingLabel?: string;
}

export interface Confirmation extends Titled, Reported {
  upNext?: Titled & { heading?: string };
  location?: { name?: string; address?: string; latitude?: string; longitude?: string };
  help?: Help;
  doneLabel?: string;
}

/** All pages of a return or a cancellation. It travels from one to the next. */
export interface ReturnEquipmentInfo {
  equipment?: EquipmentItem[];
  getStarted?: Reported & {
    header?: PageHeader;
    returnOption?: Titled;
    cancelOption?: Titled;
    nothingLeft?: Titled;
  };
  /** There only when the home has something to return. */
  createReturn?: {
    simpleReturn?: Reported & { header?: PageHeader; instructions?: Titled[]; continueLabel?: string };
    returnEquipment?: Review & { chooseFirst?: string };
  };
  /** There only when the home has coverage to cancel. */
  cancelEWCSReview?: Review;
  confirmation?: Confirmation;
  cancelEWCSConfirmation?: Confirmation;
  analytics?: {
    closeX?: LinkClick;
    swipeSubmit?: { data?: FormResponse };
    swipeEWCSCancel?: { data?: FormResponse };
  };
}

/** Ours stand under those of the answer. A page that it leaves out stays away, unless there is something to return. */
export function withOwnWords(info: ReturnEquipmentInfo): ReturnEquipmentInfo {
  const own = ownPages();
  const { createReturn, cancelEWCSReview } = info;
  return {
    ...info,
    getStarted: wordsOver(own.getStarted, info.getStarted),
    createReturn: createReturn || canReturn(info) ? wordsOver(own.createReturn, createReturn) : undefined,
    cancelEWCSReview: cancelEWCSReview && wordsOver(own.cancelEWCSReview, cancelEWCSReview),
    confirmation: wordsOver(own.confirmation, info.confirmation),
    cancelEWCSConfirmation: wordsOver(own.cancelEWCSConfirmation, info.cancelEWCSConfirmation),
  };
}

export const canReturn = ({ equipment }: ReturnEquipmentInfo) => !!equipment?.length;

export const canCancel = ({ cancelEWCSReview }: ReturnEquipmentInfo) => !!cancelEWCSReview;

export const serialsOf = (items: EquipmentItem[]) => items.flatMap(({ serial }) => serial);

/** The first item of each icon, with the serial numbers of all of them. */
export const groupEquipmentsByIcon = (items: EquipmentItem[]) =>
  items
    .filter((item, index) => items.findIndex(({ icon }) => icon === item.icon) === index)
    .map((first) => ({ ...first, serial: serialsOf(items.filter(({ icon }) => icon === first.icon)) }));

const MIN_HEIGHT = 64;
const MAX_HEIGHT = 128;

/** Of a picture that grows with the text. */
export const getHeight = (fontScale: number) =>
  Math.min(MIN_HEIGHT + (MAX_HEIGHT - MIN_HEIGHT) * (fontScale - 1), MAX_HEIGHT);
