/**
 * Every path of the back end, written once: the app asks for them, the sandbox answers them.
 * This room imports nothing, so that both can.
 */

/** Below it lies every service. Some change things by a GET, so no address there may be opened as a page. */
export const SERVICES_PATH = "/msapi";

export const API_VERSION = "/v1/brenlowcms";
export const API_VERSION_2 = "/v2/brenlowcms";
export const API_EXPERIENCE = "/msapi/myquarvel-native-experience";
export const API_EXPERIENCE_AZURE = "/msapi/myquarvelnative/experience";
export const API_CART = "/msapi/cartmetadata";
export const API_SALES = "/msapi/sales";
export const API_CHAT = "msapi/chatlogicprocessor";
export const API_AEM = "brenlowcms/services/prod/myquarvel";
export const API_SANITY_IO = "msapi/brenlow-content-orchestration/v1/folgrane/services/myquarvel";
export const API_SUPPORT = "/msapi/myquarvel/support";
export const API_WEB_MGMT = "/msapi/webacctmgmt";
export const BASE_VERSION_V1 = "/v1/wireless-broadband";
export const BASE_VERSION_V2 = "/v2/wireless-broadband";
export const BASE_VERSION_V3 = "/v3/wireless-broadband";

/** The flag and experiment service, below the flags base URL. */
export const FLAG_SERVICE_PATH = "/msapi/tamrel/v1/allocations";

/** What the search field offers while the customer types. */
export const LEGACY_SEARCH_PATH = "/search/v3/sitesearchapi/suggestions";
export const SEARCH_SUGGESTIONS_PATH = "/msapi/search/v1/suggestions";

/** The line in front of the buy flows on busy days. */
export const WAITING_ROOM_ROUTES = { status: "/waiting-room/status", page: "/waiting-room/line" };

/** Pages that come whole: their sections with their cards' data. */
export const PAGE_TREES_PATH = `${API_EXPERIENCE}/v1/pages`;

/** Values of the remote mobile configuration that differ from the built-in ones. */
export const MOBILE_CONFIG_PATH = `${API_EXPERIENCE}/v1/mobile-config`;

/** Where a device measures its connection: "/ping", "/download" and "/upload" lie below it. */
export const MEASURING_PATH = "/msapi/speed/v1";

/** The chat-logic service. The conversation's id follows `history`; `agent` takes posts and is polled. */
export const CHAT_ROUTES = {
  message: `/${API_CHAT}/v1/user/message`,
  history: `/${API_CHAT}/v1/user/chat`,
  connect: `/${API_CHAT}/v1/agent/connect`,
  agent: `/${API_CHAT}/v1/agent/escalation`,
  survey: `/${API_CHAT}/v1/user/survey`,
  searchEvent: `/${API_CHAT}/v1/search/event`,
  billPdf: `/${API_CHAT}/v1/bill/pdf`,
};

const API_ASSISTANT = "/msapi/vozidi/v1";

/** The assistant's service. A thread's id follows `threads` to read that one. */
export const ASSISTANT_ROUTES = {
  question: `${API_ASSISTANT}/question`,
  meta: `${API_ASSISTANT}/conversation-meta`,
  end: `${API_ASSISTANT}/end`,
  staticContent: `${API_ASSISTANT}/static-content`,
  forYou: `${API_ASSISTANT}/for-you`,
  threads: `${API_ASSISTANT}/threads`,
  billPdf: `${API_ASSISTANT}/bill-pdf`,
  modal: `${API_ASSISTANT}/modal`,
  aggregateInfo: `${API_ASSISTANT}/agent/aggregate-info`,
  connect: `${API_ASSISTANT}/agent/connect`,
  agentMessage: `${API_ASSISTANT}/agent/message`,
  transcript: `${API_ASSISTANT}/agent/transcript`,
};

/** On the asset host. */
export const TRIAL_CARD_PICTURES_PATH = "/zavozudevevezo/mobile_apps/other";

type Groups = Record<string, readonly string[]>;
type Paths<T extends Groups> = { [Group in keyof T]: Record<T[Group][number], string> };

/** BENEFITS_HUB → benefits-hub, benefitsV2HubUrl → benefits-v2-hub-url */
function kebab(name: string): string {
  return name
    .replace(/([a-z0-9])([A-Z])/g, "$1-$2")
    .replace(/_/g, "-")
    .toLowerCase();
}

function pathsOf<const T extends Groups>(groups: T, path: (group: string, key: string) => string): Paths<T> {
  return Object.fromEntries(
    Object.entries(groups).map(([group, keys]) => [
      group,
      Object.fromEntries(keys.map((key) => [key, path(kebab(group), kebab(key))])),
    ]),
  ) as Paths<T>;
}

/** "/v1/group/key", below the app's own service: `ask` and `tell` find it there, and `servicePath` names it whole. */
const behindPrefix = <const T extends Groups>(groups: T) =>
  pathsOf(groups, (group, key) => `/v1/${group}/${key}`);

/** Whole paths below the site, sent as they are. */
const wholePaths = <const T extends Groups>(groups: T) =>
  pathsOf(groups, (group, key) => `${API_EXPERIENCE}/v1/${group}/${key}`);

/** Endpoints of a query service, relative to the group's base. */
const endpoints = <const T extends Groups>(groups: T) => pathsOf(groups, (_group, key) => key);

const baseOf = (group: string) => `${API_EXPERIENCE}/v1/${group}`;

/** Paths of plain requests (`network.sendRequest`). */
export const API_ROUTES = {
  ...behindPrefix({
    ADVANCED_PROFILE: ["createProfile", "deleteProfile", "pauseProfile", "updateProfile"],
    CASE_MANAGEMENT: [
      "caseAddNote",
      "caseAdditionalInfoUpdateForm",
      "caseCreation",
      "caseList",
      "caseSubmission",
      "feedBackSubmit",
      "feedbackCodes",
    ],
    DEVICE_GROUPS: [
      "createDeviceGroup",
      "deleteDeviceGroup",
      "deviceGroups",
      "pauseDeviceGroup",
      "resumeDeviceGroup",
      "updateDeviceGroup",
    ],
    ACTIVATION: ["activationAction", "activationStatus"],
    DOMIVO: [
      "associateMobilityDevice",
      "billingData",
      "blockDevice",
      "blockMobilityDevice",
      "cellLocation",
      "connectedDevices",
      "connectedMobilityDevices",
      "dataUsage",
      "downloadSpeed",
      "enableVpn",
      "extenderStatus",
      "guestWifi",
      "internetLander",
      "internetServiceCheckup",
      "passphraseUpdate",
      "pauseCellularDevice",
      "pauseDevice",
      "prioritizeDevice",
      "restartExtender",
      "restartNetwork",
      "routerReboot",
      "routerStatus",
      "saveSpeed",
      "ssidUpdate",
      "troubleShoot",
      "updateDeviceNameAndType",
      "uploadSpeed",
    ],
    INTERNET_BACKUP: [
      "acceptTerms",
      "activationConfirmation",
      "agreement",
      "deviceSettings",
      "hybridAccess",
      "offer",
      "usage",
    ],
    INTERNET_SECURITY: ["internetSecurityExceptions"],
    RETURN_EQUIPMENT: ["cancelExtenderService", "removeExtender", "returnEquipment"],
    SUPPORT: ["labels", "outageDetails"],
    LOCATIONS: ["deviceLocations", "locationSharing"],
    NETWORK_MAP: ["mapData", "mapExtendedData", "recommendations"],
    TECH_APPOINTMENT: [
      "apptSummary",
      "availableAppointments",
      "bdrDetails",
      "cancelAppointment",
      "makeAppointments",
    ],
    USAGE: ["internetUsage", "wirelessUsage"],
    WIRELESS_ONLY_PROFILE: ["pauseProfile"],
    WIRELESS_SUPPORT: ["refreshConnection"],
  }),
  ...wholePaths({
    ACCOUNT_INFOCUS: ["feed", "webApi"],
    BENEFITS_HUB: ["benefitsV2HubUrl"],
    BRING_YOUR_DEVICE: [
      "addToCart",
      "getFulfillments",
      "getPlanGroupId",
      "getSimInfo",
      "validateEid",
      "validateImei",
    ],
    CART: ["azureCartMetaData"],
    DOORS_PAGES: ["url"],
    GENERAL: [
      "guestOptions",
      "licenseAgreement",
      "moreTab",
      "moreTabSettings",
      "notificationSettings",
      "policiesAndPermissions",
      "refresh",
    ],
    HANDOFF_MODAL: ["libertyModalApi", "vigilonModalApi"],
    INTERNET: ["feed"],
    MSDB: ["getModalData", "ringmoatSettingsToggles", "ringmoatUpdateSettingsToggles"],
    ONBOARDING_FLOW: ["toolTipUrl", "url"],
    PAYMENTS: [
      "addPaymentMethod",
      "addUpdateSecurityCardOnFile",
      "autopayDiscount",
      "billBreakdown",
      "billHistory",
      "billHistoryFeed",
      "billPdf",
      "clickToPayData",
      "clickToPayToken",
      "deleteMethod",
      "getPaymentEligibility",
      "getPaymentMethods",
      "getProductAvailability",
      "getTrustlyPaymentData",
      "manageAutoPayData",
      "oneClickPayment",
      "paymentHistory",
      "paymentMethods",
      "retrieveAutopayEligibility",
      "retrieveRewardsPoints",
      "trustlyRequestSignature",
      "updateMethod",
    ],
    PEMBERLO: ["updateSafeguardStatus"],
    PORT_IN_NUMBER: ["checkPortEligibility", "getAddresses", "getMarketAreaCodes"],
    PUSH_NOTIFICATIONS: ["pushTokenUrl", "registerLiveActivityUpdateToken", "storeTokenUrl"],
    REAL_TIME_UPDATE: ["config", "getCards"],
    TELLIRA: ["telliraStatus"],
    TRADE_IN_IMEI: ["deviceImeiValidate"],
    USER_ACCOUNTS_INFO: ["userAccountsInfoApi", "userAccountsInfoApiV2"],
    USER_PROFILE: ["hydrator", "userProfileAccountAssociations"],
    VELORA: [
      "getDravielAccountBalance",
      "submitSuspension",
      "suspensionEligibility",
      "suspensionReasonsList",
    ],
    WEB_MGMT: ["init"],
    ZELVO_CHAT_ELIGIBILITY: ["eligibility"],
  }),
  DEVICE_UPGRADE: {
    baseUrl: baseOf("device-upgrade"),
    ...endpoints({ DEVICE_UPGRADE: ["deviceSelection", "getDeviceDetailsInfo"] }).DEVICE_UPGRADE,
    ...behindPrefix({ DEVICE_UPGRADE: ["generalLegal", "order"] }).DEVICE_UPGRADE,
    ...wholePaths({ DEVICE_UPGRADE: ["hylaOffer"] }).DEVICE_UPGRADE,
  },
  SKELETON_PAGE: {
    feed: `${API_EXPERIENCE}/v1/skeleton-page/feed`,
    // An endpoint: asked on the feed's base and on that of the shop.
    cardsV2: "cards-v2",
    prefetch: "v1/skeleton-page/prefetch",
    dismissCard: `${API_EXPERIENCE}/v1/skeleton-page/dismiss-card`,
  },
};

/** The way into a session: each path is written out, because the site and the mobile site share it. */
export const LOGIN_ROUTES = {
  accessToken: "msapi/login/unauth/service/v1/raduzad/access_token",
  /** On the mobile site. */
  norvoSession: "msapi/login/norvo/v1/session",
  /** A web page; it moves on to itself with "passcodeValidated" in the address. */
  passcodePage: "acctmgmt/passcode",
};

/** What a device is notified of, at the push micro-service. */
export const PUSH_PREFERENCES_PATH = "/msapi/push/v1/preferences";

// The same on the mobile site.
const NORVO_NOTIFICATIONS = "norvo/resources/auth/profile/deviceNotificationSettings/v2";
export const RETRIVE_DEVICE_NOTIFICATIONS_SETTINGS_URL = `${NORVO_NOTIFICATIONS}/retrieve`;
export const UPDATE_DEVICE_NOTIFICATIONS_SETTINGS_URL = `${NORVO_NOTIFICATIONS}/update`;
export const SET_DEFAULT_NOTIFICATIONS_SETTINGS_URL = `/${NORVO_NOTIFICATIONS}/default`;
export const UPDATE_DEVICE_TOKEN_URL = `/${NORVO_NOTIFICATIONS}/updateDeviceId`;

/** The collection service of the analytics events, and those who give an installation its visitor id. */
export const ANALYTICS_ROUTES = {
  events: "/morvask/morvaskc/v1/controllerdata",
  visitorId: "/morvask/morvaskv/v1/analyticsvisitorid",
  /** On the analytics vendor's host. */
  vendorVisitorId: "/id",
};

/** Bases and endpoints of the query services (`baseQuery`). */
export const QUERY_API_ROUTES = {
  AGNOSTIC_ELIGIBILITY: service("agnostic-eligibility", ["eligibility", "spoEnhanced"]),
  ALL_DEVICES: service("all-devices", ["allDevicesSpecs"]),
  BRING_YOUR_DEVICE: service("bring-your-device", ["deviceCategories", "deviceInfo"]),
  BROADBAND: service("broadband", ["deliveryAddress"]),
  BUY_A_NEW_DEVICE: {
    ...service("buy-a-new-device", [
      "addToCartDirect",
      "agnosticCategories",
      "checkCartStatus",
      "deviceCategories",
    ]),
    // On the upgrade's base, whose own selection lists the customer's lines.
    deviceSelection: "new-line-device-selection",
  },
  CHECK_AVAILABILITY_MODAL: service("check-availability-modal", ["checkAvailability"]),
  // Below `API_EXPERIENCE`.
  FIBER: { addItems: "/fiber/add-items", offer: "/fiber/offer" },
  IDM: service("idm", ["registerIdentity", "searchIdentity"]),
  KOBRIX_FIRST_LAUNCH: {
    baseUrl: API_EXPERIENCE,
    generateNonce: "misc/push/generateNonce",
    extractCtn: "misc/push/extractCtn",
    extractCtnV2: "misc/push/v2/extractCtn",
  },
  NETWORK_HEALTH: service("network-health", ["rating"]),
  SPEED_TEST: service("speed-test", ["internetHistory", "metaData", "saveDeviceTest", "wirelessHistory"]),
  MESSAGE_CENTER: service("message-center", [
    "extendedData",
    "hasUnreadMessages",
    "messages",
    "updateStatus",
  ]),
  OTP: service("otp", ["generatePin", "validatePin"]),
  PAYMENT: {
    paymentBaseUrl: baseOf("payment"),
    retrieveDravielPaymentMethods: "retrieve-draviel-payment-methods",
  },
  SMART_HOME: service("smart-home", [
    "automations",
    "createAutomation",
    "home",
    "liveMotion",
    "motionDevices",
    "motionHistory",
    "setTrait",
    "setUp",
    "zone",
  ]),
  PERSONAL_ASSISTANT: service("personal-assistant", [
    "activate",
    "block",
    "deleteContacts",
    "feedbackReport",
    "getBlockedCallers",
    "getBlockedIntents",
    "getScreenLabels",
    "history",
    "historyDetails",
    "landerPageData",
    "onBoarding",
    "preferences",
    "reject",
    "selectedPreferences",
    "session",
    "takeover",
    "updateAssistantEnabled",
    "updateBlockedIntents",
    "updatePreferences",
    "uploadContacts",
  ]),
  PPU_MODAL: service("ppu-modal", ["getNutritionLabel"]),
  PROMOTION: { url: baseOf("promotion"), promotionInfo: "promotion-info" },
  RUSKELL: { ruskellBaseUrl: baseOf("ruskell"), autoComplete: "auto-complete" },
  SHOP_MAKEOVER: service("shop-makeover", ["cards", "slimFeed"]),
  SHOP_MAKEOVER_FIND_STORES: service("shop-makeover-find-stores", [
    "findStoreUrl",
    "searchCityWithStatesUrl",
  ]),
  TRADE_IN_IMEI: service("trade-in-imei", ["deviceInfo"]),
  TREVANT_OFFERS: service("trevant-offers", ["offerFeed"]),
  TRY_QUARVEL: service("try-quarvel", [
    "activationCode",
    "createProfile",
    "feed",
    "feedV2",
    "resetDeviceCheck",
  ]),
  // Three versions live side by side, all below `API_EXPERIENCE`.
  WBB: {
    addItemsV2: `${BASE_VERSION_V2}/add-items`,
    addItemsV3: `${BASE_VERSION_V3}/add-items`,
    autopayPrices: `${BASE_VERSION_V1}/autopay-prices`,
    checkout: `${BASE_VERSION_V1}/checkout`,
    feedAndEligibility: `${BASE_VERSION_V1}/feed-and-eligibility`,
    questionnaire: `${BASE_VERSION_V1}/questionnaire`,
    submitOrderV2: `${BASE_VERSION_V2}/submit-order`,
    wbbOffer: `${BASE_VERSION_V1}/offer`,
  },
  WIRELESS_ACCOUNT_LOCK: service("wireless-account-lock", ["walIntro", "walStatus"]),
  WIRELESS_ADD_ONS: service("wireless-add-ons", ["addToCart"]),
  WIRELESS_PLAN_CONFIGURATION: service("wireless-plan-configuration", ["addToCart"]),
};

function service<const Key extends string>(group: string, keys: readonly Key[]) {
  const named = Object.fromEntries(keys.map((key) => [key, kebab(key)])) as Record<Key, string>;
  return { baseUrl: baseOf(group), ...named };
}
