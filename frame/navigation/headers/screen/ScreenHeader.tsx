import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AppHeader } from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { RibbonAppHeader, useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import type { StackHeaderProps } from "@react-navigation/stack";
import { View } from "react-native";

/** The header that a stack draws for each of its screens: of the newer look or of the classic one. */
export function ScreenHeader({ options, back }: StackHeaderProps) {
  const isRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  return isRibbon ? (
    <RibbonScreenHeader options={options} back={back} />
  ) : (
    <AppHeader options={options} back={back} />
  );
}

function RibbonScreenHeader({ options, back }: { options: HeaderOptions; back?: object }) {
  const height = useRibbonHeight();
  if (options.shouldReplaceHeader) return null;
  const { header: _, ...headerOptions } = options;
  return (
    <>
      <RibbonAppHeader {...headerOptions} canGoBack={options.canGoBack ?? !!back} />
      {/* The ribbon lies over the page; pages that don't make room for it themselves begin below. */}
      {!options.headerTransparent && <View style={{ height }} />}
    </>
  );
}
