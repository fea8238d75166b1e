/*
 * Reports clicks and page views for the More page and for its list of apps. Each page has one
 * model with its name and virtual address, and a click is sent with the same model as the visit,
 * so both count towards the same page.
 */
import { analyticsHandler, type PageModel } from "@quarvel/core/analytics";
import type { MoreLink } from "./moreData";

const pageModel = (pageName: string, url: string): PageModel => ({
  "page.pageInfo.friendlyPageName": pageName,
  "page.location.url": url,
  optionalData: { "page.pageInfo.flowCode": "Caspery" },
});

const morePageAnalyticsModel = pageModel("myQuarvel Native More Nav Pg", "/virtual/nativemorenav");

const moreAppsAnalyticsModel = pageModel(
  "myQuarvel Native More QUARVEL Apps Pg",
  "/myquarvelapp/virtual/more-tab/quarvelapps",
);

const clickOn = (page: PageModel, linkName: string, linkDestinationUrl: string | undefined) =>
  analyticsHandler.trackLinkClick({ linkName, linkPosition: "body" }, { linkDestinationUrl }, page);

const visit = (page: PageModel) => analyticsHandler.pageLoad({}, undefined, undefined, undefined, page);

/**
 * The link's own url is reported unless linkDestinationUrl is given; navigation does not use that
 * second field.
 */
export const sendLinkClick = ({ title, url, linkDestinationUrl = url }: MoreLink) =>
  clickOn(morePageAnalyticsModel, title, linkDestinationUrl);

export const sendAppClick = (appName: string, url: string) => clickOn(moreAppsAnalyticsModel, appName, url);

export const reportMorePage = () => visit(morePageAnalyticsModel);

export const reportMoreApps = () => visit(moreAppsAnalyticsModel);
