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
