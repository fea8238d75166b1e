// The words of the activation service's cards.

export const TextBlockType = "TextBlock";
export const ImageType = "Image";
export const MediaType = "Media";
export const ContainerType = "Container";
export const ColumnSetType = "ColumnSet";
export const ColumnType = "Column";
export const ActionSetType = "ActionSet";
export const InputTextType = "Input.Text";
export const ProgressBarType = "ProgressBar";

export const ActionSubmitType = "Action.Submit";
export const ActionShowCardType = "Action.ShowCard";
/**
 * CSIActionSet draws actions of these types and passes over others without an error. The plain
 * string type lets includes take whatever type a card sends.
 */
export const SUPPORTED_ACTIONS: string[] = [ActionSubmitType, ActionShowCardType];

/** Containers of the format that the flow knows of and does not draw. */
export const SupportElements: string[] = ["FactSet", "ImageSet", "Table"];

/**
 * These are compared with a container's id, not its type: the Wi-Fi success card gives
 * "wifiDetails" as the id of an ordinary Container.
 */
export const CustomContainerType = { CableSelection: "cableSelection", WifiDetails: "wifiDetails" } as const;

/**
 * Found in an action's uiData. The three camera kinds go to the camera handler and the others to
 * the general one; "call" is not an answer, so a card offering nothing else is still polled.
 */
export const MetadataButtonType = {
  call: "call",
  extenderScan: "extenderScan",
  extenderScanRetry: "extenderScanRetry",
  image: "image",
  settings: "settings",
  video: "video",
  videoLocal: "videoLocal",
} as const;

/**
 * Steps are numbered by the prefix "inlineNumberBadge", so INLINE_NUMBER_BADGE_TITLE is counted as
 * well, and so would be any new style that begins this way.
 */
export const TextBlockStyle = {
  TITLE: "title",
  SUBTITLE: "subtitle",
  DESCRIPTION: "description",
  FOOTNOTE: "footnote",
  INLINE_NUMBER_BADGE: "inlineNumberBadge",
  INLINE_NUMBER_BADGE_TITLE: "inlineNumberBadgeTitle",
  INLINE_WIFI_STRENGTH: "inlineWifiStrength",
  INLINE_LINK: "inlineLink",
  INLINE_DIALER: "inlineDialer",
} as const;

/**
 * The prefix "button-utility" carries meaning: CSIActionSet gives such buttons their own growth in
 * a row. PRIMARY_FW stands in where an action has no style.
 */
export const ActionStyle = {
  PRIMARY_FW: "button-primary",
  SECONDARY_FW: "button-secondary",
  TERTIARY_FW: "button-tertiary",
  CAMERA_FW: "button-camera",
  SELECTION: "button-selection",
  BACK: "button-utility-back",
  NEXT: "button-utility-next",
  LINK: "link",
  LINK_RIGHT_ARROW: "link-right-arrow",
} as const;

/** An image's `size`, or the `style` that makes something else of it. */
export const CSIImageStyle = {
  SMALL: "small",
  MEDIUM: "medium",
  LARGE: "large",
  BUBBLE: "bubble",
  WARNING: "warning",
  PLACEMENT_SCAN_BAD_LOCATION: "placementBad",
  PLACEMENT_SCAN_IN_PROGRESS: "placementScanning",
  PLACEMENT_SCAN_GOOD_LOCATION: "placementGood",
} as const;

export const CSIPictogramType = { Tablet: "Tablet", TV: "TV", ExternalSpeaker: "ExternalSpeaker" } as const;

export const CameraOverlayType = {
  ONT_ETHERNET: "ontEthernet",
  ONT_SLIM: "ontSlim",
  FIBERJACK_010: "fiberJack010",
  FRONTRG_320: "frontRg320",
} as const;

export const ColumnStyle = { ICON: "icon" } as const;
export const ComponentAlignment = { CENTER: "center" } as const;

/**
 * Cards may spell the value in any case, so "Center" matches too; a missing or non-text alignment
 * gives false.
 */
export const isCentred = (alignment: unknown) =>
  typeof alignment === "string" && alignment.toLowerCase() === ComponentAlignment.CENTER;

export const CSIAnalyticsType = {
  PAGE_LOAD: "pageLoad",
  LINK_CLICK: "linkClick",
  FORM_RESPONSE: "formResponse",
} as const;

export const CSIExitModalAnalytics = {
  PAGE_LOAD: "exitModalPageLoad",
  YES_CLICK: "exitModalYes",
  NO_CLICK: "exitModalNo",
} as const;

/**
 * CONTINUE is also the id on the scan card's skip button, since both buttons post the same data.
 */
export const CSIExtenderPlacementAnalyticsKeys = { CONTINUE: "continue", SCAN_AGAIN: "retryScan" } as const;

export const EVENT_CODE_DONE = "DONE";
export const MAX_PROGRESS = 100;
