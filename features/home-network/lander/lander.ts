/*
 * Describes what the server sends for a home's internet page and decides which of its cards must
 * be held back. `switchesOf` reduces the account and gateway status to a few booleans, and
 * `isWithheld` applies them to a card's name. `entriesOf` cleans the lists on the way to the
 * screen.
 */
import { sameWord } from "@quarvel/core/utils/pure";
import type { AssociatedPlanCardProps, CardAction, GenericCard } from "@quarvel/features/home-network/cards";
import type { FooterContent, WifiEquipmentCardProps } from "@quarvel/features/home-network/support-cards";

export interface GatewayCardData {
  ban?: string;
  title?: string;
  subtitle?: string;
  online?: boolean;
  /** Why the home is not simply online. */
  notice?: string;
  /** Leads to more about the notice. */
  noticeCta?: { label?: string; action: CardAction };
  /** Shown instead until the gateway is installed. */
  setup?: { title?: string; label?: string; action?: CardAction };
}

interface SupportTool {
  icon?: string;
  label: string;
  /** One of `SupportToolsActionType`. */
  type: string;
}

export interface SupportTools {
  eyebrow?: string;
  items?: SupportTool[] | null;
}

export type Offer = Pick<GenericCard, "id" | "title" | "description" | "iconName" | "action">;

/**
 * Ties a card's name to the shape of its data; `never` marks cards that carry none and are drawn
 * from the home's identifiers instead.
 */
interface CardData {
  INTERNET_GATEWAY_CARD: GatewayCardData;
  ASSOCIATED_PLAN_CARD: AssociatedPlanCardProps;
  WIFI_EQUIPMENT_CARD: WifiEquipmentCardProps;
  CONTROL_CENTER_CARD: { eyebrow?: string; items?: GenericCard[] | null };
  SPEED_TEST_CARD: never;
  SUPPORT_TOOLS_CARD: SupportTools;
  SUPPORT_FOOTER_CARD: FooterContent;
  INTERNET_FOR_YOU: { cards?: Offer[] | null };
  SERVICE_CHECKUP_CARD: never;
  NETWORK_DATA_USAGE_CARD: never;
  USAGE_METER_CARD: never;
}

export type InternetLanderCardName = keyof CardData;

/**
 * Indexing the mapped type by its own names yields a union with one member to a name, so a check
 * on `name` also narrows `data`.
 */
export type LanderCard = {
  [Name in InternetLanderCardName]: { name: Name; data?: CardData[Name] | null; heading?: string };
}[InternetLanderCardName];

export interface InternetLander {
  accountStatus?: "active" | "preInstall" | "suspended";
  gatewayStatus?: "online" | "offline";
  cards?: LanderCard[] | null;
}

export interface Switches {
  hideServiceCards: boolean;
  isOffline: boolean;
  isPreinstall: boolean;
  useUsagePreviewCard: boolean;
  showUsageMeter: boolean;
}

/** What else the carrier may call an account is one in service. */
const OutOfService = { PREINSTALL: "preInstall", SUSPENDED: "suspended" } as const;

/** The meter stands beside the classic usage card, under the same conditions. */
export function switchesOf(
  { accountStatus, gatewayStatus }: InternetLander,
  useUsagePreviewCard: boolean,
): Switches {
  // "Suspended" gives "suspended", while "open" or a missing status gives undefined and leaves the
  // service cards in place.
  const outOfService = sameWord(OutOfService, accountStatus);
  const hideServiceCards = outOfService !== undefined;
  // A missing gateway status does not count as offline.
  const isOffline = gatewayStatus === "offline";
  return {
    hideServiceCards,
    isOffline,
    isPreinstall: outOfService === "preInstall",
    useUsagePreviewCard,
    showUsageMeter: !useUsagePreviewCard && !hideServiceCards && !isOffline,
  };
}

export function isWithheld(
  name: InternetLanderCardName,
  { hideServiceCards, isOffline, showUsageMeter }: Switches,
): boolean {
  switch (name) {
    case "WIFI_EQUIPMENT_CARD":
      return isOffline;
    case "CONTROL_CENTER_CARD":
    case "SUPPORT_TOOLS_CARD":
    case "SERVICE_CHECKUP_CARD":
      return hideServiceCards;
    case "SPEED_TEST_CARD":
    case "NETWORK_DATA_USAGE_CARD":
      return hideServiceCards || isOffline;
    case "USAGE_METER_CARD":
      // The conditions are already joined in `showUsageMeter`: with the preview card off, an
      // active account and an offline gateway, it is false and the meter is withheld.
      return !showUsageMeter;
    // Gateway, plan, footer and offer cards pass in any state, and so do unknown names, which are
    // left for the renderer to drop.
    default:
      return false;
  }
}

/** The server's lists come with gaps, and sometimes as no list at all. */
export const entriesOf = <Entry>(list?: Entry[] | null): Entry[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
