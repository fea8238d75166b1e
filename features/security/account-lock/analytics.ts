/*
 * Reports what a customer does in the account lock: clicks between its steps, page loads and the
 * outcome of a save. A click report combines a link in the page body, the address it leads to and
 * a model of the page it was made on. Button texts are read from the store's labels at the moment
 * of the call, so they need not be passed in. A way out to the dashboard sends the click first and
 * the dashboard's page load after it.
 */
import {
  analyticsHandler,
  BackButton,
  getFriendlyName,
  getPageUrl,
  LinkPosition,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { getSuccessFlag } from "@quarvel/features/security/call-blocking";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { msdbModel, safeguardModel, selectMsdbLabels } from "@quarvel/features/security/state";

const SAVE_EVENT = "myQuarvel_Safeguard_Settings_Save_Submit";

/**
 * A page without an address gives an empty string here, so a destination is a string in every
 * report. modelOf hands on the bare result instead, so there the address may stay undefined.
 */
const urlOf = (page: string) => getPageUrl(page) ?? "";
const modelOf = (page: string) => safeguardModel({ pageName: getFriendlyName(page), url: getPageUrl(page) });
/**
 * The default also replaces an undefined passed on by safeguardLoadMoreInfoAnalytics, whose caller
 * may leave the name out.
 */
const linkOf = (linkName = "") => ({ linkPosition: LinkPosition.BODY, linkName });

/** The dashboard shows again. */
export function reportDashboard(): void {
  const page = { pageName: getFriendlyName(PageName.MSDB_PAGE), url: PageUrl[PageName.MSDB_PAGE] };
  analyticsHandler.pageLoad({}, page.pageName, page.url, undefined, msdbModel(page));
}

export function safeguardAccountListCloseAnalytics(): void {
  analyticsHandler.trackLinkClick(
    linkOf(BackButton.CLOSE_BUTTON_ICON),
    { linkDestinationUrl: urlOf(PageName.MSDB_PAGE) },
    modelOf(Names.SAFEGUARD_MORE_INFO),
  );
  // The click belongs to the step being left, so it goes out before the page load that follows
  // from it.
  reportDashboard();
}

export const safeguardLoadMoreInfoAnalytics = (linkName?: string) =>
  analyticsHandler.trackLinkClick(
    linkOf(linkName),
    { linkDestinationUrl: urlOf(Names.SAFEGUARD_MORE_INFO) },
    modelOf(Names.SAFEGUARD_ACCOUNT_LIST),
  );

export const reportWayToTerms = () =>
  analyticsHandler.trackLinkClick(
    linkOf(getAppSelector(selectMsdbLabels).accountListSaveText),
    { linkDestinationUrl: urlOf(Names.SAFEGUARD_TERMS_AND_CONDITIONS) },
    modelOf(Names.SAFEGUARD_ACCOUNT_LIST),
  );

export const reportIntroContinued = () =>
  analyticsHandler.trackLinkClick(
    linkOf(getAppSelector(selectMsdbLabels).introInfoModalButtonTitle),
    { linkDestinationUrl: urlOf(Names.SAFEGUARD_ACCOUNT_LIST) },
    safeguardModel({ pageName: Names.SAFEGUARD_INTRO, url: Names.SAFEGUARD_INTRO }),
  );

export function reportIntroLeft(): void {
  analyticsHandler.trackLinkClick(
    linkOf(BackButton.BACK_BUTTON_ICON),
    { linkDestinationUrl: urlOf(Names.SAFEGUARD_ACCOUNT_LIST) },
    safeguardModel({ pageName: Names.SAFEGUARD_MORE_INFO, url: Names.SAFEGUARD_MORE_INFO }),
  );
  reportDashboard();
}

export function reportTermsLeft(): void {
  const terms = Names.SAFEGUARD_TERMS_AND_CONDITIONS;
  analyticsHandler.trackLinkClick(
    linkOf(BackButton.BACK_BUTTON_ICON),
    { linkDestinationUrl: urlOf(Names.SAFEGUARD_ACCOUNT_LIST) },
    safeguardModel({ pageName: getFriendlyName(terms), url: terms }),
  );
  // The way back from the terms ends at the list and not at the dashboard, so the page load sent
  // here is the list's.
  const list = Names.SAFEGUARD_ACCOUNT_LIST;
  analyticsHandler.pageLoad({}, list, undefined, undefined, safeguardModel({ pageName: list }));
}

/**
 * Spread unchanged into the submit event, so renaming a field here renames what is sent.
 */
interface ShownAccounts {
  numberAccountsShown: number;
  numberAccountsLocked: number;
}

/** A save was answered: from the list itself, or after its terms. */
export function reportSaved(
  from: typeof Names.SAFEGUARD_ACCOUNT_LIST | typeof Names.SAFEGUARD_TERMS_AND_CONDITIONS,
  statusCode: number,
  accounts: ShownAccounts,
): void {
  // Both steps can save, each with its own button text. The code is sent as text, 200 as "200",
  // while the success flag is worked out from the number.
  const { accountListSaveText, termsAcceptText } = getAppSelector(selectMsdbLabels);
  analyticsHandler.trackSubmitEvent(
    linkOf(from === Names.SAFEGUARD_ACCOUNT_LIST ? accountListSaveText : termsAcceptText),
    {
      linkDestinationUrl: urlOf(PageName.MSDB_PAGE),
      statusCode: String(statusCode),
      successFlag: getSuccessFlag(statusCode),
      ...accounts,
    },
    getFriendlyName(from),
    urlOf(from),
    "",
    SAVE_EVENT,
    modelOf(from),
  );
}
