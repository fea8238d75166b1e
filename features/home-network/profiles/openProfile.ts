import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppSelector } from "@quarvel/core/store";
import { getAccountInfo, getLoadedBan, pdProfilesSelector } from "@quarvel/features/home-network/household";
import { MAX_PROFILES_ALLOWED } from "@quarvel/features/home-network/names";
import { selectAdvancedProfilesLabels } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName, SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { showNoMoreProfiles } from "./labels";
import { CREATE_PROFILE_SCREEN, type ProfileEditorParams, ProfileStack } from "./names";

/** Its editor lists no lines: who has nothing else gets the newer pages. */
const isFirstGeneration = () =>
  !featureFlagsManager.getFeatureFlag("SVC_ENABLE_NEW_BOTTOM_NAVIGATION") &&
  !getAccountInfo().isWirelessOnlyAccount;

/** The first generation has no page of details: its editor is all there is. */
export function openProfile(profileId: string, ban?: string): void {
  const screen = isFirstGeneration() ? CREATE_PROFILE_SCREEN : SupportStackScreenName.PROFILE_DETAILS;
  rootNavigation.navigate(screen, { profileId, ban });
}

/** Creates a profile, or edits the named one. At the limit of profiles it says so instead. */
export function openProfileEditor({
  profileId,
  ban,
  ...origin
}: Omit<ProfileEditorParams, "mode"> = {}): void {
  const isHomeLoaded = !ban || ban === getLoadedBan();
  if (!profileId && isHomeLoaded && getAppSelector(pdProfilesSelector).length >= MAX_PROFILES_ALLOWED) {
    showNoMoreProfiles(getAppSelector(selectAdvancedProfilesLabels));
  } else if (isFirstGeneration() && !origin.includedDevice) {
    rootNavigation.navigate(CREATE_PROFILE_SCREEN, { profileId, ban });
  } else {
    const mode = profileId ? ProfileStack.EDIT_PROFILE : ProfileStack.CREATE_PROFILE;
    rootNavigation.push(InternetStackScreenName.CREATE_EDIT_PROFILE_SCREEN, {
      mode,
      profileId,
      ban,
      ...origin,
    });
  }
}
