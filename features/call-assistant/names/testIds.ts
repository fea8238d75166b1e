/**
 * Fixed ids by which tests find the assistant's elements. Some are single strings, others are
 * objects that group the parts of one component, and the values within such an object share a
 * prefix. No value occurs twice here, so an id leads to one kind of element.
 */
export const personalAssistantEntryPointCardTestId = "CallAssistant_entryPointCard";

/**
 * `viewReportsButton` and the menu's `VIEW_REPORTS` both end in `_viewReports`. The prefix alone
 * tells them apart, so a search by the ending would match both.
 */
export const dailyReportTestIds = {
  wrapper: "CallAssistantReport",
  icon: "CallAssistantReport_icon",
  viewReportsButton: "CallAssistantReport_viewReports",
};

/**
 * Apart from `wrapper`, the keys are spelled like those of `IMenuButtonTypes`, so a button's type
 * can serve as the key: `PAUSE` gives "CallAssistantMenu_pause". A new button type needs the same
 * spelling here for that to hold.
 */
export const menuButtonsTestIds = {
  wrapper: "CallAssistantMenu",
  VIEW_REPORTS: "CallAssistantMenu_viewReports",
  VIEW_ALL_REPORTS: "CallAssistantMenu_viewAllReports",
  MANAGE_TOPICS: "CallAssistantMenu_manageTopics",
  EDIT_PREFERENCES: "CallAssistantMenu_editPreferences",
  PAUSE: "CallAssistantMenu_pause",
  PLAY: "CallAssistantMenu_play",
  DEACTIVATE: "CallAssistantMenu_deactivate",
};

export const assistantIconTestID = { lottie: "CallAssistantFigure_lottie" };

export const audioPlayerTestIDs = {
  button: "CallAssistantAudio_button",
  playIcon: "CallAssistantAudio_playIcon",
  pauseIcon: "CallAssistantAudio_pauseIcon",
  video: "CallAssistantAudio_video",
};

export const editTestID = { audioPlayer: "CallAssistantEdit_audioPlayer" };

export const inputColorTestIDs = {
  button: "CallAssistantColor_button",
  item: "CallAssistantColor_item",
  color: "CallAssistantColor_color",
};

export const outroTestID = { buttonDone: "CallAssistantOutro_done" };

export const wizardBulletTestIDs = {
  main: "CallAssistantBullets",
  bullet: "CallAssistantBullets_bullet",
  bulletCircle: "CallAssistantBullets_circle",
};

export const contactsListTestID = {
  contactItem: "CallAssistantContacts_item",
  contactsFlatList: "CallAssistantContacts_list",
  trashIcon: "CallAssistantContacts_trash",
};

/**
 * This id and the two below share the prefix `CallAssistantTopics`, but no object holds them
 * together, so a change of the prefix has to be made in each.
 */
export const rejectedIntentsSkeletonTestId = "CallAssistantTopics_skeleton";
export const emptyStateWrapperTestId = "CallAssistantTopics_empty";
export const emptyStateIconTestId = "CallAssistantTopics_emptyIcon";

/**
 * `VideoView` puts `videoView` on its box and `playButton` on its button. Of `playIcon` and
 * `pauseIcon` it draws one at a time, so a test can tell by the icon's id whether the video is
 * meant to play.
 */
export const onBoardingCallScreeningTestIds = {
  wrapper: "CallAssistantOnboarding",
  videoView: "CallAssistantOnboarding_video",
  playButton: "CallAssistantOnboarding_playButton",
  playIcon: "CallAssistantOnboarding_playIcon",
  pauseIcon: "CallAssistantOnboarding_pauseIcon",
  nextButton: "CallAssistantOnboarding_next",
};

export const callHistoryHeaderTestId = "CallAssistantHistory_header";
export const allCallsHistoryRecordTestId = "CallAssistantHistory_day";
export const allCallsHistorySkeletonTestId = "CallAssistantHistory_skeleton";
export const feedbackReportActionSheetIds = { actionSheet: "CallAssistantFeedback_sheet" };

export const callerDetailsNameTestId = "CallAssistantCaller_name";
export const callerDetailsNumberTestId = "CallAssistantCaller_number";
export const intentTextTestId = "CallAssistantScreening_intent";
/**
 * The assistant's text and the caller's have separate ids, so a test can tell the two apart
 * without reading the words.
 */
export const aiTransacriptionRecordTextTestId = "CallAssistantScreening_assistantText";
export const callerTransacriptionRecordTextTestId = "CallAssistantScreening_callerText";
export const warningRecordTextTestId = "CallAssistantScreening_warningText";
export const connectionDroppedTestId = "CallAssistantScreening_connectionDropped";

export const callTransferringTestIds = {
  wrapper: "CallAssistantTransfer",
  contentWrapper: "CallAssistantTransfer_content",
  backgroundLottie: "CallAssistantTransfer_background",
  foregroundLottie: "CallAssistantTransfer_foreground",
};
