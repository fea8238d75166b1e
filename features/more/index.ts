export type { AccountLockLink, MoreApp, MoreItem, MoreListPage, MoreProfile, MoreTabData } from "./moreData";
export { MoreScreenName } from "./names";
export { GuestOptions } from "./screens/listPages";
