/*
 * Test ids that the screens and their tests share, fixed ones for containers and built ones where
 * several alike can be on screen.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const PreferenceCardV2TestIds = {
  container: getGeneratedTestID("preferenceCardV2"),
  toggle: (title: string) => getGeneratedTestID(`preferenceToggleV2-${title}`),
};

export const NotificationScreenTestIds = {
  scroll: getGeneratedTestID("notificationScreenScroll"),
  accountPreferencesWrapper: (accountId: string) =>
    getGeneratedTestID(`accountPreferencesWrapper-${accountId}`),
  card: getGeneratedTestID("card"),
};
