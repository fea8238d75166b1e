import type { SearchIdentityAnswer } from "@quarvel/features/wbb/feed";
import type { MissingInfoSuccessToastMsgs } from "@quarvel/features/wbb/names";
import type { StackScreenProps } from "@react-navigation/stack";
import { createContext, useContext } from "react";

export const MissingInfoScreens = {
  MISSING_INFO: "MissingInfo",
  PIN_VERIFICATION: "PinVerification",
} as const;

export type MissingInfoRoutes = {
  /** Comes back from the code's page with the address that it has proved. */
  MissingInfo: { pinCodeVerified: boolean; emailAddress?: string };
  PinVerification: { emailAddress: string };
};

export type MissingInfoScreenProps<Name extends keyof MissingInfoRoutes> = StackScreenProps<
  MissingInfoRoutes,
  Name
>;

interface MissingInfoStep {
  identity: SearchIdentityAnswer;
  /** The page under the drawer, by its id in the feed's reports. */
  analyticsPageIdOriginator: string;
  onClose: () => void;
  onSaved: (saved: MissingInfoSuccessToastMsgs) => void;
  /** Toasts stand above the form's button, which grows with the text. */
  onButtonHeight: (height: number) => void;
}

export const MissingInfoContext = createContext<MissingInfoStep>({
  identity: {},
  analyticsPageIdOriginator: "",
  onClose() {},
  onSaved() {},
  onButtonHeight() {},
});

export const useMissingInfoStep = () => useContext(MissingInfoContext);
