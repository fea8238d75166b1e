import type { HeaderButtonsMap } from "@quarvel/frame/navigation/headers/registry";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";

export const PromotionModalStatus = { ACTIVE: "ACTIVE", INACTIVE: "INACTIVE" } as const;
export type PromotionModalStatus = keyof typeof PromotionModalStatus;

export const PromotionType = { MODAL: "MODAL", TILE: "TILE" } as const;
export type PromotionType = keyof typeof PromotionType;

export const CloseReason = {
  SECONDARY_BUTTON: "SECONDARY_BUTTON",
  PRIMARY_BUTTON: "PRIMARY_BUTTON",
  /** A tap beside the modal. */
  BACKDROP: "BACKDROP",
  /** The close icon. */
  ICON: "ICON",
} as const;
export type CloseReason = keyof typeof CloseReason;

/** A marketing message. While there is none the record is empty. */
export interface PromotionInfo {
  type?: PromotionType;
  /** How often one device shows it. */
  displayLimit?: number;
  title?: string;
  body?: string;
  /** The name of a pictogram. */
  iconName?: string;
  primaryButton?: NativeFlowRequest;
  secondaryButtonText?: string;
  highlightedHeaderButtonInfo?: {
    key?: HeaderButtonsMap;
    iconUrl?: string;
    darkIconUrl?: string;
    /** What a screen reader says of the icon. */
    ruduText?: string;
  };
}
