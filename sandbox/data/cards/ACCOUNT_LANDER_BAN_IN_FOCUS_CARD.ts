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

function serviceOf({ ban, type, lines, internet }: Account, language: Language): AccountService {
  const count = `${lines.length} ${WORDS[language][lines.length === 1 ? "line" : "lines"]}`;
  return {
    accountNumber: ban,
    name: NAMES[type][language],
    icon: internet ? "Wifi" : "Smartphone",
    detail: internet?.address.street ?? count,
  };
}

const card: Card = ({ customer, account, language }): BanInFocusData => {
  const services = customer.accounts.map((each) => serviceOf(each, language));
  return {
    title: new Intl.ListFormat(language).format(new Set(services.map(({ name }) => name))),
    subtitle: `${WORDS[language].account} ${account.ban}`,
    accountNumber: account.ban,
    services,
  };
};

export default card;
