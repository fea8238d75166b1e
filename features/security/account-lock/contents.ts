import type { ModalContents } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { AccountListModalContent } from "./AccountListModalContent";
import { IntroInfoModalContent } from "./IntroInfoModalContent";
import { MoreInfoModalContent } from "./MoreInfoModalContent";
import { TermsAndConditionsModalContent } from "./TermsAndConditionsModalContent";

/** The lock's steps for a window that shows one after the other. */
export const safeguardContents: ModalContents = {
  [Names.SAFEGUARD_INTRO]: IntroInfoModalContent,
  [Names.SAFEGUARD_ACCOUNT_LIST]: AccountListModalContent,
  [Names.SAFEGUARD_MORE_INFO]: MoreInfoModalContent,
  [Names.SAFEGUARD_TERMS_AND_CONDITIONS]: TermsAndConditionsModalContent,
};
