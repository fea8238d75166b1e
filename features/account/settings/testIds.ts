/*
 * Makes the settings' test IDs, all under one shared prefix.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const AccountSettingsTestIds = createIdsMap(
  ["SignOutButton", "SignInButton", "Container", "Text", "Image", "chevronRight", "List"],
  "AccountSettings",
);
