import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountStatus } from "@quarvel/frame/login/types";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import type { ComponentProps } from "react";
import { NothingThere } from "./NothingThere";

/** Fills a tab for whoever has no account yet, or no longer. To anybody else an empty page is one that has failed. */
export function NothingYet(words: ComponentProps<typeof NothingThere>) {
  const info = loginModule.getAccountInfo();
  const mayHaveServices =
    !info || info.accounts?.some(({ status }) => status !== UserAccountStatus.CANCELLED);
  return mayHaveServices ? <PageError /> : <NothingThere {...words} />;
}
