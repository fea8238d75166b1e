/*
 * Gives a signed-in customer profile links, a benefits entry and account-lock data, and a guest a
 * welcome with an invitation to sign in. The test of `call.customer` comes first, and only then
 * does `customersCard` go to `guarded`, so `profileOf` can read the first name without a check of
 * its own.
 */
import type { MoreProfile } from "@quarvel/features/more";
import { guarded } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import { type Call, forGuests } from "../../frame/routes";
import { membershipsOf } from "../benefits/memberships";
import { moreLinks } from "../more/links";
import lockCard from "./ACCOUNT_LANDER_WAL_CARD";

/**
 * `kindrel` and `appreciation` are looked up through `membership.programme`, so these keys must
 * stay equal to the programme names.
 */
const WORDS = {
  en: {
    guest: "Welcome",
    invitation: "Sign in to see your bills, lines and settings.",
    manage: "Manage profile",
    kindrel: "Kindrel benefits",
    appreciation: "Appreciation benefits",
  },
  es: {
    guest: "Te damos la bienvenida",
    invitation: "Inicia sesión para ver tus facturas, líneas y configuración.",
    manage: "Administrar perfil",
    kindrel: "Beneficios Kindrel",
    appreciation: "Beneficios Appreciation",
  },
};

function profileOf(call: Call): MoreProfile {
  const words = WORDS[call.language];
  // Only the first membership counts. With an empty list `membership` is undefined, and so is
  // `benefitsHub`.
  const [membership] = membershipsOf(call);
  return {
    name: call.customer.firstName,
    manageProfile: { title: words.manage, url: "/acctmgmt/passthrough/profileoverview" },
    benefitsHub: membership && {
      title: words[membership.programme],
      nativeFlowId: "BENEFITS_HUB_ROOT_MODAL",
      linkDestinationUrl: "/myquarvelapp/virtual/benefitshub",
      pageParams: { fanId: membership.fanId, associatedBans: membership.accounts.map(({ ban }) => ban) },
    },
    subMenuItems: moreLinks(call.language, "tellira").map((item) => ({ ...item, isForTellira: true })),
  };
}

const customersCard = (call: Call) => ({ items: profileOf(call), accountLockData: lockCard(call) });

const card: Card = forGuests((call) => {
  const { guest, invitation } = WORDS[call.language];
  return call.customer ? guarded(customersCard, call) : { items: { name: guest, invitation } };
});

export default card;
