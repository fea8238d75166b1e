import type { MobileSecurityDeviceStatus } from "@quarvel/features/security/names";

/** A phone's call to action: "PLUS_ACTIVE_UNLIMITED_ctaBtnText". Its number goes where an address has "[line]". */
type CtaLabels = { [key: `${MobileSecurityDeviceStatus}_${string}`]: string | undefined };

type Texts<Key extends string> = { [Each in Key]?: string };
type Lists<Key extends string> = { [Each in Key]?: string[] };

/** The server's words for the older dashboard and the account lock. One that it leaves out is not shown. */
export type MsdbLabels = CtaLabels &
  Texts<
    | "manageSecurityOverviewTitle"
    | "spamBlockAlertText"
    | "ringmoatCardTitle"
    | "ringmoatCardDescription"
    | "spamSettingsLink"
    | "fraudSettingsLink"
    | "fraudBlockMessage"
    | "fraudAllowMessage"
    | "spamBlockMessage"
    | "spamAllowMessage"
    | "spamVoicemailMessage"
    | "mobileSecurityCardTitle"
    | "basicActiveSubtitle"
    | "basicInactiveSubtitle"
    | "advancedUnlFirstUserSubtitle"
    | "advancedUnlOtherUserSubtitle"
    | "advancedMonthlyFirstUserSubtitle"
    | "advancedMonthlyOtherUserSubtitle"
    | "warningMultilineMsText"
    | "warningSingleMsMultilineText"
    | "warningSingleMsText"
    | "learnMoreCTALabel"
    | "buttonWithIconText"
    | "advancedInactiveCTATitle"
    | "advancedUnlInactiveFirstUserCTASubtitle"
    | "advancedUnlInactiveOtherUserCTASubtitle"
    | "activateCTALabel"
    | "sendMessageCTALabel"
    | "shareSubject"
    | "shareMessage"
    | "featuresTitle"
    | "advancedFeaturesTitle"
    | "advancedFeaturesSubtitle"
    | "advancedFeaturesLink"
    | "legalTitle"
    | "legalText"
    | "legalLink"
    | "moreSectionTitle"
    | "safeguardButtonTitle"
    | "safeguardIntroTitle"
    | "safeguardIntroText"
    | "introInfoTitle"
    | "introInfoDescription"
    | "introInfoModalButtonTitle"
    | "accountListTitle"
    | "accountListDescription"
    | "accountListModalLink"
    | "accountListSaveText"
    | "moreInfoTitle"
    | "moreInfoFootnote"
    | "termsTitle"
    | "termsText"
    | "termsAcceptText"
  > &
  Lists<
    | "basicFeatures"
    | "basicFeaturesLegal"
    | "advancedFeatures"
    | "advancedFeaturesLegal"
    | "introInfoItems"
    | "moreInfoItems"
    /** The lines for which the lock may be offered, spelled as in the device list; without any, all of them. */
    | "safeGuardCtns"
  >;

export type RedesignLabels = Texts<
  | "vexlonCardSubtitle"
  | "allowOptionSubtext"
  | "blockOptionSubtext"
  | "spamAllowOptionSubtext"
  | "spamBlockOptionSubtext"
  | "sendToVoicemailSubtext"
>;

/** The words of the sheet in which a line's calls are set. */
export type RingmoatSettingsContent = Texts<
  | "spamTitle"
  | "fraudTitle"
  | "spamDescription"
  | "fraudDescription"
  | "saveText"
  | "cancelText"
  | "smallPrint"
  | "optInText"
  | "optInLinkText"
  /** The page on which a line is enrolled; its number goes where "[line]" stands. */
  | "optInUrl"
  | "errorText"
  | "errorSubmitText"
  | "refreshText"
> &
  /** Each is the JSON text of one choice: { id, action, buttonText, descriptionText }. */
  Lists<"settingToggles">;
