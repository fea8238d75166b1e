import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { title } from "./titles";

const TITLES = {
  [AgnosticIntent.UPGRADE]: "devicePageTitles.upgrade",
  [AgnosticIntent.AAL]: "devicePageTitles.newLine",
} as const;

export const productPageHeader: HeaderBuilder<"AgnosticPdp"> = ({ route }): HeaderOptions => {
  const intent = route.params?.agnosticIntent;
  return {
    title: title(intent ? TITLES[intent] : "devicePageTitles.phone"),
    headerShown: true,
    canGoBack: true,
    headerBackButtonOptions: { labelVisible: false },
    headerButtonsOptions: { hideAllButtons: true },
  };
};

export const withoutHeader = (): HeaderOptions => ({ headerShown: false });
