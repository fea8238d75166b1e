import { appConfig } from "@quarvel/core/config";
import { ctnOverrides } from "@quarvel/core/utils/overrides";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Spacing } from "@quarvel/ui/theme";
import { title } from "./titles";

/** The line that a tester looks at in place of the customer's. Customers have none. */
export const getDummyCtn = (): string => (appConfig.isStoreBuild ? "" : (ctnOverrides.getPrimaryCtn() ?? ""));

let historyTitle: string | undefined;

/** Stays as it was when the first header was drawn: the history that testers see is that line's. */
export function getPersonalAssistantHeaderTitle(): string {
  const ctn = getDummyCtn();
  historyTitle ??= ctn && `Using fakeCtn: ${ctn}`;
  return historyTitle;
}

const HeaderBackgroundWithBorder = flatBackground("GRAY_200", {
  elevation: 0,
  borderBottomWidth: 1,
  paddingBottom: Spacing.L,
});

/** The pages of the history name themselves below it. */
export const paCallHistoryOptionBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerTitle: getPersonalAssistantHeaderTitle(),
  headerBackground: HeaderBackgroundWithBorder,
  headerRightShown: false,
});

const innerPage = (name: "lander" | "screening"): HeaderOptions => ({
  title: title(`callAssistantTitles.${name}`),
  headerShown: true,
  headerRightShown: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
});

export const landerOptions = () => innerPage("lander");
export const screeningOptions = () => innerPage("screening");

/** The page beneath stays in view. */
export const overPageOptions = (): HeaderOptions => ({
  headerShown: false,
  presentation: "transparentModal",
  cardStyle: { backgroundColor: "transparent" },
});
