/*
 * Builds the button that leads to all bills. Its text follows the language, but the reported link
 * name stays English, so both languages report the same name.
 */
import type { BillsNavigationCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { words } from "../bills/words";

export default function card({ language }: Call): BillsNavigationCardData {
  const linkClick = {
    linkName: words.en.allBills,
    linkPosition: "Body",
    linkDestinationUrl: "/myquarvelapp/virtual/account",
  };
  return { button: { text: words[language].allBills, analytics: { linkClick } } };
}
