/*
 * Types the texts of many features, each set under an optional key of its own. `Texts` turns a
 * union of names into optional strings, and some sets add nested groups or lists to it by
 * intersection. The answer is stored whole in the support slice, and the selectors in
 * `labelSelectors.ts` hand out single sets. At run time only the payload as a whole is checked to
 * be an object, so a reader must be ready for undefined at each level.
 */
import type { TimeZone } from "@quarvel/features/home-network/names";
import type { ActionStep, SpeedUseCase } from "@quarvel/features/speed-test/names";

/**
 * `Texts<"save" | "cancel">` is `{ save?: string; cancel?: string }`, and other names don't
 * compile. Without an argument it takes any name, and a read still gives `string | undefined`.
 */
type Texts<Key extends string = string> = Partial<Record<Key, string>>;

/** The one answer that holds the texts of many features. The server may leave out any set and any text. */
export interface SupportLabels {
  /**
   * The texts of the delete dialog are a group of their own, so reading one takes two optional
   * steps: `advancedProfileLabels?.deleteProfileModal?.title`.
   */
  advancedProfileLabels?: Texts<
    | "createNewProfile"
    | "noDevicesYet"
    | "suspendedDevice"
    | "toastHeaderSomethingWrong"
    | "toastHeaderWontWork"
    | "toastErrorCreatingProfileHeader"
    | "toastErrorCreatingProfileMessage"
    | "toastMsgReconnectDevice"
    | "toastMsgUnpauseDevice"
    | "toastMsgReactivateDevice"
    | "success"
    | "edit"
    | "toastDeviceManagementSuccess"
    | "toastMsgAllFields"
    | "toastMsgNoDevices"
    | "toastMsgNMaxDevices"
    | "createProfileToastTier2Message"
    | "editToastTier2Message"
    | "scheduleDowntime"
    | "addDownTime"
    | "editDownTime"
    | "saveButtonLabel"
    | "deleteButtonLabel"
    | "toastMsgDowntimeSelectStartEndTime"
    | "toastMsgDowntimeExist"
    | "downtimeDataWarning"
    | "downtimeDataWarningInternet"
    | "downtimeDataWarningCombined"
    | "downtimeDataWarningWireless"
  > & { deleteProfileModal?: Texts<"title" | "description" | "primaryCta" | "secondaryCta"> };
  /**
   * `timezone` is a list among plain texts, so code that walks the values of this set can't take
   * each for a string.
   */
  commonLabels?: Texts<"save" | "delete" | "cancel"> & { timezone?: TimeZone[] };
  customerSelfInstallLabels?: Texts<
    "mainTitle" | "cancelCta" | "confirmLeave" | "exitRestartWarning" | "continueSetup" | "exitSetup"
  > & {
    /**
     * Reached through the outer set, as in
     * `selectCSILabels(state)?.extenderPlacement?.buttonScan`.
     */
    extenderPlacement?: Texts<
      | "headerBefore"
      | "headerHeadsUp"
      | "headerScanning"
      | "headerTroubleScanning"
      | "scanWifiConnectionError"
      | "headerGreat"
      | "headerClose"
      | "headerFar"
      | "buttonScan"
      | "buttonRescan"
      | "buttonContinue"
      | "buttonSkip"
      | "messageConnect"
      | "messageAway"
      | "messageClose"
    >;
  };
  /**
   * Keys such as `errorZidaruduMsg` are looked up in the stored payload as they stand. Renaming
   * one here changes nothing in the answer, and the text would come back undefined.
   */
  gatewayRebootLabels?: Texts<
    | "landingPageHeader"
    | "landingPageContent"
    | "landingPageButton"
    | "successToastTitle"
    | "networkOfflineToastTitle"
    | "reconnectTipsToastDescription"
    | "reconnectActionCtaLabel"
    | "extenderOfflineToastTitle"
    | "errorZidaruduMsg"
    | "errorZidaRuduDescription"
    | "finalErrorToastTitle"
  >;
  /**
   * The 400 and 500 in two of these keys are the same pair as in `ErrorType`, where 500 also
   * covers a failure without a status.
   */
  internetLabels?: Texts<
    | "serviceCheckupTitle"
    | "serviceCheckupLoading"
    | "serviceCheckupErrorHeader"
    | "errorMessage500"
    | "errorMessage400"
    | "diagnosticRetryLabel"
    | "daasTechAppointmentTitle"
  >;
  /**
   * Similar names sit on two levels: `saveButtonLabel` is here, `editButton` and `doneButton` are
   * in the nested group. A lookup on the wrong level doesn't compile.
   */
  manageWifiLabels?: Texts<
    | "cancelButtonLabel"
    | "saveButtonLabel"
    | "wifiActionErrorText"
    | "wifiEditButtonLabel"
    | "wifiShareButtonLabel"
    | "wifiShareMessage"
    | "wifiNetworkLabel"
  > & {
    manageWifiZidarudu?: Texts<
      | "manageNetworkTitle"
      | "mainNetworkSectionTitle"
      | "guestNetworkSectionTitle"
      | "guestNetworkOffMessage"
      | "noNetworkCardHeading"
      | "shareNetworkDescription"
      | "setupGuestWifiTitle"
      | "setupGuestWifiDescription"
      | "editSettingsTitle"
      | "editSettingsDescription"
      | "nameLabel"
      | "passwordLabel"
      | "editButton"
      | "doneButton"
      | "shareButton"
      | "setupSuccessfulTitle"
      | "setupSuccessfulDescription"
      | "emptyString"
      | "userNameCharacterRange"
      | "passwordCharacterRange"
      | "spacesValidation"
      | "specialCharacterValidation"
    >;
  };
  /**
   * This set has no texts directly in it; they are all one level down, in `myDevicesPage`.
   */
  myDevicesLabels?: {
    myDevicesPage?: Texts<
      | "onlineLabel"
      | "offlineLabel"
      | "pausedLabel"
      | "blockedLabel"
      | "connectedToLabel"
      | "linkRateLabel"
      | "ipAddressText"
      | "macAddressLabel"
      | "blockedDeviceText"
      | "blockedDeviceContext"
      | "blockedIconAltText"
      | "pauseIconAltText"
      | "prioritizedIconAltText"
      | "wifiStrengthLowIconAltText"
      | "wifiStrengthModerateIconAltText"
      | "wifiStrengthStrongIconAltText"
      | "wifiStrengthNoneIconAltText"
      | "untilIResumeLabel"
      | "internetPauseSuccess"
      | "internetResumeSuccess"
      | "wiredConnectionText"
      | "pausedUntilToday"
      | "pausedUntilTomorrow"
      | "controlCenterDeviceBlocked"
      | "controlCenterUnblockDevice"
      | "controlCenterMaxDevicesReached"
      | "toastMsgMaxPausedDevices"
      | "toastMsgMaxBlockDevices"
      | "pauseToastTier2Message"
      | "unPauseToastTier2Message"
      | "blockToastTier2Message"
      | "unblockToastTier2Message"
      | "blockSuccessfulText"
      | "unblockSuccessfulText"
      | "blockUnsuccessfulText"
      | "unblockUnsuccessfulText"
      | "prioritizationEndedHeader"
      | "prioritizationEndedText"
      | "prioritizationFailedHeader"
      | "prioritizationFailedText"
      | "deprioritizationEndedHeader"
      | "deprioritizationEndedText"
      | "deprioritizeFailedModalHeader"
      | "deprioritizeFailedModalText"
      | "somethingWrongOurEnd"
      | "pleaseTryAgainLater"
    > & { pauseDurationButtons?: string[] };
  };
  /**
   * Not to be confused with `usageLabels`: these name spans of time, those are page titles, and
   * each set has its own selector.
   */
  networkDataUsageLabels?: Texts<"last24hrsLabel" | "last7days" | "last31DaysLabel" | "billingCycle">;
  networkHealthLabels?: Texts<"networkHealthPageTitle">;
  /**
   * `somethingWrongOurEnd` and `pleaseTryAgainLater` also exist in `myDevicesPage`. The sets are
   * independent, so one may hold a text that the other lacks. The list of durations has a
   * different name in each.
   */
  profileDevicesLabels?: Texts<
    | "somethingWrongOurEnd"
    | "pleaseTryAgainLater"
    | "hmmSomethingWrong"
    | "pleaseTryAgainMoments"
    | "profileNameAlreadyExists"
  > & { pauseDurationOptions?: string[] };
  /**
   * Any name compiles here, so a slip in a key shows only as undefined at run time.
   */
  returnEquipmentLabels?: Texts;
  speedTestHistoryLabels?: Texts<
    | "speedTestTitle"
    | "checkPerformanceLabel"
    | "errorSomethingWrong"
    | "errorCantReachGatewayToastMsg"
    | "noHistoryAvailableToastMsg"
    | "tryOtherDatesToastMsg"
  >;
  /**
   * Besides texts this set carries two lists of records, whose types belong to the speed-test
   * feature. Either list may be absent, which a caller has to tell from an empty one.
   */
  speedTestLabels?: Texts<
    | "speedTestPageHeader"
    | "speedTestPageContent"
    | "downloadSpeedLabel"
    | "uploadSpeedLabel"
    | "exitAttemptPromptHeader"
    | "exitAttemptPromptContent"
    | "exitAttemptStayButton"
    | "exitAttemptExitButton"
    | "speedUseCasesHeader"
    | "actionStepsHeader"
  > & { speedUseCases?: SpeedUseCase[]; actionSteps?: ActionStep[] };
  usageLabels?: Texts<"wirelessUsagePageTitle" | "internetUsagePageTitle" | "accountUsagePageTitle">;
  /**
   * The four `exitAttempt` keys also occur in `speedTestLabels`, with values of their own, so the
   * set has to match the flow that is being left.
   */
  wirelessRefreshLabels?: Texts<
    | "landingPageHeader"
    | "landingPageContent"
    | "landingPageButton"
    | "errorHeader"
    | "errorContent"
    | "retryButtonLabel"
    | "exitAttemptPromptHeader"
    | "exitAttemptPromptContent"
    | "exitAttemptStayButton"
    | "exitAttemptExitButton"
  >;
  /**
   * `selectWirelessDeviceAssociation` looks here first and then under the other spelling.
   */
  wirelessDeviceAssociation?: Texts;
  /** Some versions of the back end spell it so. */
  wirelessDeviceAssosciation?: Texts;
}
