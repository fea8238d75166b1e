import type { Language, Localized } from "../frame/language";
import type { Account } from "./customers";

const NAMES: Record<Account["type"], Localized> = {
  wireless: { en: "Wireless", es: "Móvil" },
  bapwireless: { en: "Business", es: "Empresa" },
  business: { en: "Business", es: "Empresa" },
  prepaid: { en: "Prepaid", es: "Prepago" },
  broadband: { en: "Internet", es: "Internet" },
};

/** What an account is called on its bill, in the list of accounts and wherever it is paid. */
export function accountName({ type, internet, combinedBill }: Account, language: Language): string {
  if (internet?.kind === "fixedWireless") return "Velora";
  const name = NAMES[type][language];
  return combinedBill === "linked" ? `${name} + TV` : name;
}

/** The same, where a customer may have several of a kind. */
export function nameWithAddress(account: Account, language: Language): string {
  const name = accountName(account, language);
  return account.internet ? `${name}, ${account.internet.address.street}` : `${name} ${account.ban}`;
}

/** No longer than it takes to tell the account from the customer's others. */
export function distinctName(accounts: Account[], account: Account, language: Language): string {
  const name = accountName(account, language);
  const isShared = accounts.some(
    (other) => other.ban !== account.ban && accountName(other, language) === name,
  );
  return isShared ? nameWithAddress(account, language) : name;
}
