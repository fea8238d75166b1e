/**
 * Builds the status constants of the speed tests and translates the states of two kinds of test
 * into one common set. The helper turns a list of names into an object whose keys equal their
 * values, and the cast keeps the literal names that `Object.fromEntries` would lose. Each constant
 * shares its name with a type derived from it, so a new name in a list extends both. States reach
 * the common set through one merged lookup table.
 */
const named = <const Name extends string>(names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Each in Name]: Each };

export const GatewaySpeedTestState = named([
  "IDLE",
  "START_DOWNLOAD",
  "DOWNLOAD_COMPLETE",
  "START_UPLOAD",
  "UPLOAD_COMPLETE",
]);
export type GatewaySpeedTestState = keyof typeof GatewaySpeedTestState;

/** The phases of a relay run, which tests the gateway ("RG") and then the phone. */
export const SpeedTestAnimStatus = named([
  "PREPARE_RG_DOWNLOAD",
  "RG_DOWNLOAD_START",
  "RG_DOWNLOAD",
  "RG_EXTENDED_DOWNLOAD",
  "RG_DOWNLOAD_COMPLETE",
  "PREPARE_RG_UPLOAD",
  "RG_UPLOAD",
  "RG_EXTENDED_UPLOAD",
  "RG_UPLOAD_COMPLETE",
  "RG_RELAY_COMPLETE",
  "PREPARE_DEVICE_DOWNLOAD",
  "DEVICE_RELAY_BEGIN",
  "SHOW_TESTED_DEVICE",
  "HIDE_TESTED_DEVICE",
  "DEVICE_DOWNLOAD_START",
  "DEVICE_DOWNLOAD",
  "DEVICE_EXTENDED_DOWNLOAD",
  "DEVICE_DOWNLOAD_COMPLETE",
  "PREPARE_DEVICE_UPLOAD",
  "DEVICE_UPLOAD_START",
  "DEVICE_UPLOAD",
  "DEVICE_EXTENDED_UPLOAD",
  "DEVICE_UPLOAD_COMPLETE",
  "SINGLE_RELAY_COMPLETE",
  "DUAL_RELAYS_CANCELED_COMPLETE",
  "TRY_AGAIN",
  "UNABLE_TO_REACH_GATEWAY",
]);
/**
 * These names are in neither table below, so `getCommonStatus` does not accept them.
 */
export type SpeedTestAnimStatus = keyof typeof SpeedTestAnimStatus;

/** The phases of a test of the phone alone. */
export const SpeedTestState = named([
  "IDLE",
  "START",
  "DOWNLOADINPROGRESS",
  "DOWNLOADEXTENDED",
  "FINISHEDDOWNLOAD",
  "STARTUPLOAD",
  "UPLOADINPROGRESS",
  "UPLOADEXTENDED",
  "FINISHEDUPLOAD",
  "COMPLETEUPLOAD",
  "FAILURE",
  "DOWNLOADFAILURE",
  "UPLOADFAILURE",
]);
export type SpeedTestState = keyof typeof SpeedTestState;

/** What both kinds of test have in common. */
export const CommonSpeedTestStatus = named([
  "IDLE",
  "DOWNLOADING",
  "DOWNLOAD_COMPLETE",
  "UPLOADING",
  "UPLOAD_COMPLETE",
  "FAILURE",
]);
export type CommonSpeedTestStatus = keyof typeof CommonSpeedTestStatus;

/**
 * The Record type demands an entry for each state, so a state added above fails to compile until
 * it is mapped here. START still counts as idle, whereas STARTUPLOAD already counts as uploading.
 */
const speedTestStateToCommon: Record<SpeedTestState, CommonSpeedTestStatus> = {
  IDLE: "IDLE",
  START: "IDLE",
  DOWNLOADINPROGRESS: "DOWNLOADING",
  DOWNLOADEXTENDED: "DOWNLOADING",
  FINISHEDDOWNLOAD: "DOWNLOAD_COMPLETE",
  STARTUPLOAD: "UPLOADING",
  UPLOADINPROGRESS: "UPLOADING",
  UPLOADEXTENDED: "UPLOADING",
  FINISHEDUPLOAD: "UPLOAD_COMPLETE",
  COMPLETEUPLOAD: "UPLOAD_COMPLETE",
  FAILURE: "FAILURE",
  DOWNLOADFAILURE: "FAILURE",
  UPLOADFAILURE: "FAILURE",
};

/**
 * The gateway has no failure state, so this table does not lead to FAILURE.
 */
const gatewaySpeedTestStateToCommon: Record<GatewaySpeedTestState, CommonSpeedTestStatus> = {
  IDLE: "IDLE",
  START_DOWNLOAD: "DOWNLOADING",
  DOWNLOAD_COMPLETE: "DOWNLOAD_COMPLETE",
  START_UPLOAD: "UPLOADING",
  UPLOAD_COMPLETE: "UPLOAD_COMPLETE",
};

/**
 * IDLE is the one key in both tables and means the same in each, so the order of the spreads does
 * not matter. A name added to both with different meanings would take the phone's.
 */
const COMMON_STATUS = { ...gatewaySpeedTestStateToCommon, ...speedTestStateToCommon };

/**
 * For example, DOWNLOADEXTENDED and START_DOWNLOAD both give DOWNLOADING.
 */
export const getCommonStatus = (state: SpeedTestState | GatewaySpeedTestState) => COMMON_STATUS[state];

/** Where a run began: at the gateway, or at the phone. */
export const RelayType = named(["RG", "DEVICE"]);
export type RelayType = keyof typeof RelayType;

export const SpeedTestRunTypes = { QUICK: "quick", FULL: "full" } as const;
/**
 * Keys and values differ here, so the type is taken from the values: "quick" or "full", not QUICK
 * or FULL.
 */
export type SpeedTestRunTypes = (typeof SpeedTestRunTypes)[keyof typeof SpeedTestRunTypes];

export const SpeedTestQualityResult = { GOOD: "Good", BAD: "Bad" } as const;
export type SpeedTestQualityResult = (typeof SpeedTestQualityResult)[keyof typeof SpeedTestQualityResult];

export const MetricType = { DOWNLOAD: "download", UPLOAD: "upload" } as const;
export type MetricType = (typeof MetricType)[keyof typeof MetricType];
