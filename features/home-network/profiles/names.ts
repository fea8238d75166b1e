import { LinkPosition } from "@quarvel/core/analytics";

/** The `mode` of the profile editor. */
export const ProfileStack = { CREATE_PROFILE: "createProfile", EDIT_PROFILE: "editProfile" } as const;

/** The editor of the first generation. */
export const CREATE_PROFILE_SCREEN = "CreateProfile";

/** What the way back from a profile reports. */
export const BACK_TO_DEVICES = {
  linkName: "Back_Arrow",
  linkPosition: LinkPosition.HEADER,
  linkDestinationUrl: "/myquarvelapp/virtual/rnsupportinternet/connecteddevices",
  optionalData: {},
};

export interface ProfileParams {
  profileId?: string;
  /** The profile's home; the one that was loaded last when left out. */
  ban?: string;
}

export interface ProfileEditorParams extends ProfileParams {
  mode?: (typeof ProfileStack)[keyof typeof ProfileStack];
  /** The MAC address or the line that starts chosen. */
  includedDevice?: string;
  /** The devices tab from which the editor was opened. */
  fromPage?: string;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    CreateProfile: ProfileParams | undefined;
    internetCreateEditProfile: ProfileEditorParams | undefined;
    supportProfileDetails: ProfileParams | undefined;
  }
}
