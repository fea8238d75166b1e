/*
 * Gives a usage screen its scrolling ground and sets the title of its header from the labels in
 * the store. The paddings keep the content clear of the header above and the tab bar below.
 */
import { useAppSelector } from "@quarvel/core/store";
import { type SupportLabels, selectDataUsageLabels } from "@quarvel/features/support/state";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect } from "react";
import { ScrollView } from "react-native";

interface UsagePageProps {
  titleKey: keyof NonNullable<SupportLabels["usageLabels"]>;
  testID?: string;
  children?: ReactNode;
}

/** The ground of both usage screens, under a header that carries the server's title. */
export function UsagePage({ titleKey, testID, children }: UsagePageProps) {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  const { paddingTop } = useListTopPaddingStyle();
  const { paddingBottom } = useBottomPaddingStyle();
  const navigation = useNavigation();
  // Empty until the labels are in the store; the title then follows by itself.
  const title = useAppSelector(selectDataUsageLabels)?.[titleKey] ?? "";
  // A layout effect runs before the screen is painted, so a known title does not appear a moment
  // late.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // The content grows to at least the height of the screen, which lets a page with little to say
  // centre it.
  return (
    <ScrollView
      testID={testID}
      style={{ backgroundColor }}
      contentContainerStyle={{
        flexGrow: 1,
        paddingTop: paddingTop + Space.lg,
        paddingBottom: paddingBottom + Space.lg,
      }}
    >
      {children}
    </ScrollView>
  );
}
