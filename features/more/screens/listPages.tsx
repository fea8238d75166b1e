import { TimeInMs } from "@quarvel/core/utils/pure";
import { SpinnerLoader } from "@quarvel/ui/library/loaders";
import { getGuestOptionsPage, getPoliciesAndPermissionsCards, getSettingsCards } from "../moreService";
import { guestOptionsTestIds, moreTabSettingsTestIds, policiesAndPermissionsTestIds } from "../testIds";
import { ListPage } from "./ListPage";

export const MoreTabSettings = () => (
  <ListPage
    load={getSettingsCards}
    loader={{ view: <SpinnerLoader show />, minimumMs: TimeInMs.SECOND }}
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
