/*
 * Builds the success step on the device, in the same shape as a step read from the service. The
 * template function fixes an opening and returns a builder that still wants the network's
 * authentication type, which yields two variants of one card. wifiSuccessStep calls the variant it
 * is handed and only then fills the keys with the network's details and the labels. Filling works
 * on a copy, so the openings, which are shared between calls, keep their keys.
 */
import { FlowCodeValues, LineOfBusinessValues, PageFunctionCategoryName } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import type { SupportLabels } from "@quarvel/features/support/state";
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { text } from "../texts";
import type { ActivationResponse } from "./activationResponse";
import { actionSet, artwork, centredText, container, submit } from "./builtInParts";
import { cardOf, replacePlaceholders } from "./card";
import {
  ActionStyle,
  ColumnSetType,
  ColumnType,
  CSIAnalyticsType,
  CSIImageStyle,
  CustomContainerType,
  EVENT_CODE_DONE,
  TextBlockStyle,
  TextBlockType,
} from "./vocabulary";

/** Both bands. */
export const DEFAULT_NETWORK_ID = "1,5";
export const SUCCESS_CARD_ID = "wifiSuccess";

export const NetworkDetailsKeys = {
  SSID: "SSID",
  PASSPHRASE: "PASSPHRASE",
  /** The id of the column that is drawn masked. */
  PASSWORD: "PASSWORD",
  WIFI_NAME_LABEL: "WIFI_NAME_LABEL",
  WIFI_PASSWORD_LABEL: "WIFI_PASSWORD_LABEL",
  EDIT_ACTION_TITLE: "EDIT_ACTION_TITLE",
  DONE_ACTION_TITLE: "DONE_ACTION_TITLE",
  SHARE_WIFI_ACTION_TITLE: "SHARE_WIFI_ACTION_TITLE",
  SETUP_SUCCESS_TITLE: "SETUP_SUCCESS_TITLE",
  SETUP_SUCCESS_DESCRIPTION: "SETUP_SUCCESS_DESCRIPTION",
} as const;
const Key = NetworkDetailsKeys;

/**
 * The id goes on the column, not on the row. Placeholders are filled in texts and submit titles
 * only, so the id "SSID" stays while the text "SSID" becomes the network's name.
 */
const row = (id: string, label: string, value: string): CardNode => ({
  type: ColumnSetType,
  columns: [{ type: ColumnType, id, items: [label, value].map((text) => ({ type: TextBlockType, text })) }],
});

/**
 * Neither action has a buttonType; isEdit tells them apart. Editing names both bands whichever
 * network is shown, while sharing carries just the authentication type, undefined if there is no
 * network.
 */
const wifiDetails = (authenticationType?: string) =>
  container(CustomContainerType.WifiDetails, [
    row(Key.SSID, Key.WIFI_NAME_LABEL, Key.SSID),
    row(Key.PASSWORD, Key.WIFI_PASSWORD_LABEL, Key.PASSPHRASE),
    actionSet(
      submit(Key.EDIT_ACTION_TITLE, ActionStyle.SECONDARY_FW, {
        uiData: { isEdit: true, networkId: DEFAULT_NETWORK_ID },
      }),
      submit(Key.SHARE_WIFI_ACTION_TITLE, ActionStyle.SECONDARY_FW, { uiData: { authenticationType } }),
    ),
  ]);

/**
 * The opening is built once, when the module loads, and the rest at each call. The done button is
 * known by its event, which marks it as a way out and not as an answer to the service.
 */
const template = (opening: CardNode[]) => (authenticationType?: string) =>
  cardOf(
    [
      container("body", [...opening, wifiDetails(authenticationType)]),
      container("footer", [
        actionSet(submit(Key.DONE_ACTION_TITLE, ActionStyle.PRIMARY_FW, { event: EVENT_CODE_DONE })),
      ]),
    ],
    SUCCESS_CARD_ID,
  );

export const WifiSuccessManagementV2 = template([
  artwork(CSIImageStyle.PLACEMENT_SCAN_GOOD_LOCATION),
  centredText(Key.SETUP_SUCCESS_TITLE, TextBlockStyle.TITLE),
  centredText(Key.SETUP_SUCCESS_DESCRIPTION, TextBlockStyle.DESCRIPTION),
]);

/**
 * The same two texts as in the other variant, but without artwork and with no alignment set.
 */
export const WifiSuccessManagement = template([
  { type: TextBlockType, text: Key.SETUP_SUCCESS_TITLE, style: TextBlockStyle.TITLE },
  { type: TextBlockType, text: Key.SETUP_SUCCESS_DESCRIPTION, style: TextBlockStyle.DESCRIPTION },
]);

type WifiLabels = NonNullable<SupportLabels["manageWifiLabels"]>["manageWifiZidarudu"];

/** The last step of every setup: the home's first network that is not for guests. */
export function wifiSuccessStep(
  card: typeof WifiSuccessManagement,
  networks: WifiNetwork[],
  labels: WifiLabels | undefined,
): ActivationResponse {
  // The first match in list order wins: with a guest network followed by two others, the second
  // entry is taken. Without a match the step is still built, and the keys for name and password
  // stay unfilled.
  const network = networks.find(({ guest }) => !guest);
  const word = labelsOver(text, "selfSetup.wifi", labels);
  const pageLoad = {
    friendlyPageName: "Equipment Setup Success",
    locationUrl: "/myquarvelapp/virtual/setup/success",
    pageFunction: PageFunctionCategoryName.SERVICE,
    lineOfBusiness: LineOfBusinessValues.HOME_SOLUTIONS,
    flowCode: FlowCodeValues.CASPERY,
  };
  // Because the step is complete and its card has submit actions, isWaitingCard answers false when
  // told so, and the card is not polled. Each text is looked up once, so a network whose name
  // happens to equal one of the keys is not replaced a second time.
  return {
    status: { complete: true },
    analytics: { [CSIAnalyticsType.PAGE_LOAD]: { type: CSIAnalyticsType.PAGE_LOAD, data: pageLoad } },
    adaptiveCard: replacePlaceholders(card(network?.authenticationType), {
      [Key.SSID]: network?.ssid,
      [Key.PASSPHRASE]: network?.passphrase,
      [Key.WIFI_NAME_LABEL]: word("nameLabel"),
      [Key.WIFI_PASSWORD_LABEL]: word("passwordLabel"),
      [Key.EDIT_ACTION_TITLE]: word("editButton"),
      [Key.DONE_ACTION_TITLE]: word("doneButton"),
      [Key.SHARE_WIFI_ACTION_TITLE]: word("shareButton"),
      [Key.SETUP_SUCCESS_TITLE]: word("setupSuccessfulTitle"),
      [Key.SETUP_SUCCESS_DESCRIPTION]: word("setupSuccessfulDescription"),
    }),
  };
}
