import type { Account } from "../customers";

/** A home's own page, which the app shows itself: by a path, since not every card can name an account beside its link. */
export const homePagePath = ({ ban }: Pick<Account, "ban">) => `/acctmgmt/internet/home/${ban}`;
