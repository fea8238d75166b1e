import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { homesOf } from "../data/household/households";
import { allowLine, backupUsage, stateOfPhone, switchPhone } from "../data/internet/backup";
import { agreement, confirmation, offer, settings } from "../data/internet/backupPages";
import { BLOCK_PATH, exceptionsOf } from "../data/internet/exceptions";
import { askedHome, COVERAGE_EXTRAS, coverageOf } from "../data/internet/home";
import { INTERNET_PICTURES_PATH, internetPictures } from "../data/internet/pictures";
import { returnPages } from "../data/internet/returnPages";
import { askedLine, own, ownAccount } from "../frame/guards";
import { defineRoutes, fail, forGuests, text } from "../frame/routes";

const { INTERNET_BACKUP: backup, RETURN_EQUIPMENT: returns, INTERNET_SECURITY: security } = API_ROUTES;

const SUCCESS = { status: "SUCCESS" };

export default defineRoutes({
  [`GET ${INTERNET_PICTURES_PATH}/:file`]: forGuests(({ params }) => {
    const [, picture] =
      Object.entries(internetPictures).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  }),

  [`GET ${API_EXPERIENCE}${backup.offer}`]: offer,
  [`GET ${API_EXPERIENCE}${backup.agreement}`]: agreement,
  [`GET ${API_EXPERIENCE}${backup.activationConfirmation}`]: confirmation,
  [`GET ${API_EXPERIENCE}${backup.deviceSettings}`]: (call) => settings(call, askedHome(call)),
  [`GET ${API_EXPERIENCE}${backup.usage}`]: (call) => backupUsage(call, askedHome(call)),
  [`POST ${API_EXPERIENCE}${backup.acceptTerms}`]: (call) => {
    const home = askedHome(call);
    allowLine(home, askedLine(call).ctn, true);
    home.backup.hasAcceptedTerms = true;
    return SUCCESS;
  },
  [`POST ${API_EXPERIENCE}${backup.hybridAccess}`]: (call) => {
    const { ctn } = askedLine(call);
    for (const home of homesOf(call))
      if (home.backup.hasAcceptedTerms) allowLine(home, ctn, call.body.status);
    return SUCCESS;
  },

  /** The part of a phone that lends its mobile data, played for browsers. Its troubles are set at /sandbox/household. */
  "GET /sandbox/internet-backup": (call) => ({ state: stateOfPhone(call) }),
  "POST /sandbox/internet-backup": (call) => {
    switchPhone(call, call.body.isOn);
    return { state: stateOfPhone(call) };
  },

  [`GET ${API_EXPERIENCE}${returns.returnEquipment}`]: (call) => returnPages(call, askedHome(call)),
  [`POST ${API_EXPERIENCE}${returns.removeExtender}`]: (call) => {
    const home = askedHome(call);
    // Asked first: whether there is coverage is settled by the extenders that the home began with.
    coverageOf(call, home);
    const serials: string[] = call.body.extenderSerialList;
    const returned = serials.map((serial) => own(home.extenders.find(({ serialNo }) => serialNo === serial)));
    home.extenders = home.extenders.filter((extender) => !returned.includes(extender));
    return text("");
  },
  [`POST ${API_EXPERIENCE}${returns.cancelExtenderService}`]: (call) => {
    const home = askedHome(call);
    coverageOf(call, home).isActive = false;
    home.extenders = [];
    const { internet } = ownAccount(call.customer, home.ban);
    if (internet) internet.extras = internet.extras?.filter((id) => !COVERAGE_EXTRAS.includes(id));
    return text("");
  },

  [`GET ${API_EXPERIENCE}${security.internetSecurityExceptions}`]: (call) =>
    exceptionsOf(call, askedHome(call)),
  [`GET ${API_EXPERIENCE}${BLOCK_PATH}`]: (call) => {
    const home = askedHome(call);
    home.securityExceptions = home.securityExceptions.filter(({ id }) => id !== call.query.id);
    return SUCCESS;
  },
});
