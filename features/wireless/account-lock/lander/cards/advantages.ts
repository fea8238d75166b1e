import type { IconName } from "@quarvel/ui/icons/ds";
import type { Advantage } from "../cardData";

const WalIcons = {
  PERSONAL_ICON: "functional-icon_person-check_32.svg",
  BILL: "functional-icon_bill_32.svg",
  ADDRESS_BOOK: "functional-icon_address-book_32.svg",
  MOBILE_SECURITY: "functional-icon_mobile-security_32.svg",
};

const ICON_OF_FILE = new Map<string | undefined, IconName>([
  [WalIcons.PERSONAL_ICON, "PersonCheck"],
  [WalIcons.BILL, "Bill"],
  [WalIcons.ADDRESS_BOOK, "AddressBook"],
  [WalIcons.MOBILE_SECURITY, "MobileSecurity"],
]);

/** The content system names the site's pictures; the app draws its own. */
export const walIconByUrl = (url = ""): IconName => ICON_OF_FILE.get(url.split("/").at(-1)) ?? "Check";

/** The subtitle with its link marked for `FormattedText`. */
export const withLinkMarked = ({ subTitle = "", link, linkTitle }: Advantage) =>
  link && linkTitle ? subTitle.replace(linkTitle, (words) => `[[${words}]]`) : subTitle;
