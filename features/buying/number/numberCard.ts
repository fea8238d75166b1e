import type { PortInDiscount } from "@quarvel/features/buying/choice";
import type { NumberPortInLegal } from "./legal/NumberPortInShortLegal";
import type { NumberModalLabels } from "./modalLabels";
import type { NumberOptionTexts, PortInOffer } from "./numberOptions";
import type { NumberPortInCardAnalytics } from "./reports";

export interface NumberPortInCardData {
  title?: string;
  subtitle?: string;
  keepMyNumber?: NumberOptionTexts;
  newNumber?: NumberOptionTexts;
  offer?: PortInOffer;
  /** Of the offer. */
  legal?: NumberPortInLegal;
  modalData?: NumberModalLabels;
}

export interface NumberPortInCardProps {
  /** The phone that the offer is for, on a page that can turn to another one. */
  productKey?: string;
  data?: NumberPortInCardData;
  analytics?: NumberPortInCardAnalytics;
  /** Told what the choice takes off the price. Without it the page reads `portInDiscount` of its purchase. */
  updatePriceContext?: (discount: PortInDiscount) => void;
}

/** What the two modals are given by their card. */
export interface NumberModalProps {
  /** The product page whose purchase gets the number. */
  screenName: string;
  offer?: PortInOffer;
  labels?: NumberModalLabels;
  analytics?: NumberPortInCardAnalytics;
  updatePriceContext: (discount: PortInDiscount) => void;
}
