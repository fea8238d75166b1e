import type { AccountService, BanInFocusData } from "@quarvel/features/account/lander";
import type { Language, Localized } from "../../frame/language";
import type { Card } from "../../frame/pages";
import type { Account } from "../customers";

const NAMES: Record<Account["type"], Localized> = {
  wireless: { en: "Wireless", es: "Móvil" },
  bapwireless: { en: "Business", es: "Empresa" },
  business: { en: "Business", es: "Empresa" },
  prepaid: { en: "Prepaid", es: "Prepago" },
  broadband: { en: "Internet", es: "Internet" },
};

const WORDS = {
  en: { account: "Account", line: "line", lines: "lines" },
  es: { account: "Cuenta", line: "línea", lines: "líneas" },
};

function serviceOf(
  { ban, type, lines, internet }: Account,
  all: Account[],
  language: Language,
): AccountService {
  const count = `${lines.length} ${WORDS[language][lines.length === 1 ? "line" : "lines"]}`;
  const hasTwin = all.some((other) => other.ban !== ban && NAMES[other.type].en === NAMES[type].en);
  return {
    accountNumber: ban,
    name: NAMES[type][language],
    accountText: `${WORDS[language].account} ${ban}`,
    icon: internet ? "Wifi" : "Smartphone",
    detail: internet?.address.street ?? (hasTwin ? `${count} · ${ban}` : count),
  };
}

const card: Card = ({ customer, account, language }): BanInFocusData => {
  const services = customer.accounts.map((each) => serviceOf(each, customer.accounts, language));
  return {
    title: new Intl.ListFormat(language).format(new Set(services.map(({ name }) => name))),
    accountNumber: account.ban,
    services,
  };
};

export default card;
