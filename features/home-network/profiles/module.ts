import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { InternetStackScreenName, SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { SupportCards } from "@quarvel/frame/pages/card-factory/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";
import { BACK_TO_DEVICES, CREATE_PROFILE_SCREEN, type ProfileParams } from "./names";
import { title } from "./titles";

const editorHeader = ({ route }: { route: { params?: ProfileParams } }): HeaderOptions => ({
  title: title(route.params?.profileId ? "profileTitles.edit" : "profileTitles.create"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, linkClickData: BACK_TO_DEVICES },
  headerButtonsOptions: { hideAllButtons: true },
});

export const ProfilesModule = {
  init() {
    register.screen(SupportStackScreenName.PROFILE_DETAILS, {
      at: ["root", "tabs"],
      load: () => import("./details/ProfileDetails"),
      header: () => ({ headerShown: false }),
    });
    register.screen(InternetStackScreenName.CREATE_EDIT_PROFILE_SCREEN, {
      at: ["root", "tabs"],
      load: () => import("./editor/AdvancedCreateEditProfileModal"),
      header: editorHeader,
    });
    register.screen(CREATE_PROFILE_SCREEN, {
      at: ["root", "tabs"],
      load: () => import("./older-editor/CreateProfile"),
      header: editorHeader,
    });
    register.skeletonCard(
      SupportCards.ADVANCED_PROFILE_CARD,
      () => import("./device-card/DeviceProfileCardWrapper"),
      SlimCardSkeleton,
    );
  },
};
