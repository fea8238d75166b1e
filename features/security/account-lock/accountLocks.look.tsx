import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  intro: () => renderScreen(Names.SAFEGUARD_INTRO, { customer: "cole" }),
  accounts: () => renderScreen(Names.SAFEGUARD_ACCOUNT_LIST, { customer: "cole" }),
  coverage: () => renderScreen(Names.SAFEGUARD_MORE_INFO, { customer: "cole" }),
  terms: () => renderScreen(Names.SAFEGUARD_TERMS_AND_CONDITIONS, { customer: "cole" }),
} satisfies Scenes;
