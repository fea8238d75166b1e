import { safeguardContents } from "@quarvel/features/security/account-lock";
import type { ModalContents } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { MobileSecurityFeatures } from "./feature-lists/MobileSecurityFeatures";
import { MobileSecurityFeaturesRedesign } from "./feature-lists/MobileSecurityFeaturesRedesign";
import { MobileSecurityLegal } from "./feature-lists/MobileSecurityLegal";

/** What the dashboard's windows can show. */
export const modalNameToComponents: ModalContents = {
  ...safeguardContents,
  [Names.FEATURES]: MobileSecurityFeatures,
  [Names.LEGAL]: MobileSecurityLegal,
  [Names.FEATURESREDESIGN]: MobileSecurityFeaturesRedesign,
};
