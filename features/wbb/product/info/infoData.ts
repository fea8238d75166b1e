import type {
  PdpInfoData,
  PdpInfoDescription,
  PdpInfoListCard,
  PdpInfoWarningCard,
} from "@quarvel/features/wbb/names";
import { paragraphsOf, SUPERSCRIPT, SUPERSCRIPT_TEXT } from "../feedText";

export const isWbbPdpInfoDescription = (data: PdpInfoData): data is PdpInfoDescription =>
  !Array.isArray(data);

/** The first card tells for all. */
export const isWbbPdpInfoWarningCards = (
  data: PdpInfoWarningCard[] | PdpInfoListCard[],
): data is PdpInfoWarningCard[] => {
  const [first] = data;
  return !!first && "iconType" in first && typeof first.iconType === "string";
};

/** The lines of a plain card, in each of which one service mark may stand. */
export const cardLines = (description: string | undefined): string[] =>
  paragraphsOf(description).map((line) => line.replace(SUPERSCRIPT_TEXT, SUPERSCRIPT));
