/*
 * Opens the benefits page, for one account if the link names one.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { KindrelBenefitsPages } from "./names";

interface BenefitsLink {
  accountNumber?: string;
  pageParams?: Record<string, unknown>;
}

export function openBenefitsPage({ accountNumber, pageParams }: BenefitsLink): void {
  // The link's own account goes before the one in its parameters. Those are untyped, so a number
  // such as 318820417 is dropped and not passed on.
  const named = accountNumber ?? pageParams?.accountNumber;
  rootNavigation.navigate(KindrelBenefitsPages.KINDREL_BENEFITS_PAGE, {
    accountNumber: typeof named === "string" ? named : undefined,
  });
}
