/*
 * Binds `ListPage` to three server pages, giving each its loader and test ids. The loaders are
 * module-level functions, so `load` stays the same between renders.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { getGuestOptionsPage, getPoliciesAndPermissionsCards, getSettingsCards } from "../moreService";
import { guestOptionsTestIds, moreTabSettingsTestIds, policiesAndPermissionsTestIds } from "../testIds";
import { ListPage } from "./ListPage";

/**
 * The minimum loading time keeps the skeleton from flashing by on a quick answer; the other two
 * pages leave it at 0.
 */
export const MoreTabSettings = () => (
  <ListPage
    load={getSettingsCards}
    minimumLoadingMs={TimeInMs.SECOND}
    listTestID={moreTabSettingsTestIds.MoreTabSettingsWrapper}
    rowTestID={moreTabSettingsTestIds.MoreTabSettingsItem}
  />
);

export const PoliciesAndPermissions = () => (
  <ListPage
    load={getPoliciesAndPermissionsCards}
    listTestID={policiesAndPermissionsTestIds.PoliciesAndPermissionsWrapper}
    rowTestID={policiesAndPermissionsTestIds.PoliciesAndPermissionsItem}
  />
);

export const GuestOptions = () => (
  <ListPage
    load={getGuestOptionsPage}
    listTestID={guestOptionsTestIds.GuestOptionsWrapper}
    rowTestID={guestOptionsTestIds.GuestOptionsItem}
  />
);
