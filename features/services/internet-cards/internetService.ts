import type { PageLoad } from "@quarvel/core/analytics";
import type { CardAction, CommonCardCtaProps } from "@quarvel/features/home-network/cards";
import type { ConnectedDevicesTexts, DeviceFilter } from "@quarvel/features/home-network/device-list";
import type { NetworkDevice, Told } from "@quarvel/features/home-network/names";
import type { OutageArea } from "@quarvel/features/support/outage-area";

/** The server's names for what a service's card is about. Those without a look of their own get the common one. */
export type InternetServiceCardName =
  | "SUSPENDED_CARD"
  | "PRE_INSTALL_CARD"
  | "CSI_READY"
  | "OFFLINE_CARD"
  | "SPEED_TEST_SERVICE_CARD"
  | "RECEIVED_EXTENDER"
  | "INTERNET_BACKUP_CARD"
  | "USAGE_TREND"
  | "INTERNET_USAGE_CAPS"
  | "DATA_USAGE_CARD"
  | "OUTAGE_DETAILS_CARD";

type InternetCta = Pick<
  CommonCardCtaProps,
  "label" | "iconName" | "action" | "navParams" | "onPress" | "showSpinner"
>;

export interface InternetService {
  cardName?: InternetServiceCardName;
  /** The account number. */
  id?: string;
  serviceType?: string;
  content?: string;
  badgeInfo?: string;
  badgeVariant?: string;
  /** The address of the equipment's picture. */
  fiberHub?: string;
  action?: CardAction;
  contentNavParams?: object;
  ctas?: (InternetCta | undefined)[];
  cta?: InternetCta;
  secondaryCta?: InternetCta;
  tertiaryCta?: InternetCta;
  outageArea?: OutageArea;
  planName?: string;
  recentTest?: { downloadSpeed?: number; uploadSpeed?: number; date?: string };
  devicesConnected?: number;
  devices?: Told<NetworkDevice>[];
  deviceTypes?: DeviceFilter[];
  modal?: ConnectedDevicesTexts;
  labels?: { numberDeviceCountLabel?: string };
  analytics?: { pageLoad?: PageLoad };
}
