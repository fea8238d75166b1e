import type { Impression, ImpressionClick } from "@quarvel/core/analytics";
import type { NavigationAction } from "@quarvel/frame/navigation/url-handler";
import type { ReactElement } from "react";
import type { StyleProp, TextStyle } from "react-native";

export interface DestLinkRecord {
  href?: string;
  /** The name of a web target. */
  action_type?: string;
  /** The hand-off kind, in any letter case. */
  hand_off_app?: string;
  /** "name=value" pairs joined by "&". */
  qparams?: string;
  /** Steps to run instead of opening one address. */
  actions?: NavigationAction[];
}

/** Where a press on a card leads: an address, a path of the site, a native URL, or a record of the back end. */
export type DestLink = string | DestLinkRecord;

export interface CardAnalytics {
  linkClick?: ImpressionClick;
  impressionView?: Impression;
  impressionClick?: ImpressionClick;
  /** Handed to the screen that the card opens. */
  otherAnalytics?: Record<string, unknown>;
}

/** What the page adds to a card's record. */
export interface CardPageProps {
  /** The card's place in the page's list, counted from 1. */
  positionIndex?: number;
  isViewable?: boolean;
  refetchCard?: () => void;
  /** Merges values into the record that the page's cards share. */
  updateContextWithCardData?: (values: Record<string, unknown>) => void;
  /** Asks to be taken out of the list once the customer has moved on. */
  setDismissibleCard?: () => void;
  /** Takes the card off the page at once. */
  onRemove?: () => void;
  onDismiss?: () => void;
  index?: number;
  isError?: boolean;
}

/** One card as the server sends it. Fields beyond these belong to the feature that draws the card. */
// biome-ignore lint/suspicious/noExplicitAny: each card says what its data are
export interface CmsCard<Data = any> extends CardPageProps {
  name: string;
  /** Draws the card when nothing is registered under its name. */
  template?: string;
  destLink?: DestLink;
  alwaysUseFirstTimeUrl?: boolean;
  analytics?: CardAnalytics;
  testID?: string;
  iosAppUrl?: string;
  androidAppUrl?: string;
  onPress?: () => void;
  iconUrl?: string;
  title?: string;
  subtitle?: string;
  description?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionIcon?: ReactElement;
  data?: Data;
  templateIndex?: number | string;
}
