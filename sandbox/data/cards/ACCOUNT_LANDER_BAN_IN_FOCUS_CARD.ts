/*
 * Lists all of the customer's accounts for the switcher and gives the number of the one in focus.
 * serviceOf describes each account, looking at the others to spot equal names.
 */
import type { AccountService, BanInFocusData } from "@quarvel/features/account/lander";
import type { Language } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { accountName } from "../accountNames";
import type { Account } from "../customers";

const WORDS = {
  en: { account: "Account", line: "line", lines: "lines" },
  es: { account: "Cuenta", line: "línea", lines: "líneas" },
};

function serviceOf(account: Account, all: Account[], language: Language): AccountService {
  const { ban, lines, internet } = account;
  const name = accountName(account, language);
  // Only exactly one line takes the singular, so an account without lines reads "0 lines".
  const count = `${lines.length} ${WORDS[language][lines.length === 1 ? "line" : "lines"]}`;
  // Accounts with the same name are told apart by their ban after the line count. One with
  // internet shows its street instead.
  const hasTwin = all.some((other) => other.ban !== ban && accountName(other, language) === name);
  return {
    accountNumber: ban,
    name,
    accountText: `${WORDS[language].account} ${ban}`,
    icon: internet ? "Wifi" : "Smartphone",
    detail: internet?.address.street ?? (hasTwin ? `${count} · ${ban}` : count),
  };
}

const card: Card = ({ customer, account, language }): BanInFocusData => {
  const services = customer.accounts.map((each) => serviceOf(each, customer.accounts, language));
  // The set drops repeated names: Home, Home and Work become "Home and Work".
  return {
    title: new Intl.ListFormat(language).format(new Set(services.map(({ name }) => name))),
    accountNumber: account.ban,
    services,
  };
};

export default card;
