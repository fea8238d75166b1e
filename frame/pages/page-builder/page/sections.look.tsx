/*
 * Draws four sample sections through SectionWrapper, then the card loader and the error screen, on
 * one sheet. Code at module level first initialises the page builder and registers the LINE_CARD
 * that the sample data names. The exported component wraps the sheet in the store's Provider and
 * in a Suspense boundary that shows nothing while its children wait.
 */
import { store } from "@quarvel/core/store";
import type { PageTreeCard, PageTreeSection } from "@quarvel/core/types";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { DefaultCardLoader, ErrorScreen } from "@quarvel/frame/pages/page-builder/chrome";
import { pageBuilderModule } from "@quarvel/frame/pages/page-builder/module";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useFonts } from "@quarvel/ui/theme";
import { Suspense } from "react";
import { View } from "react-native";
import { Provider } from "react-redux";
import { SectionWrapper } from "./SectionWrapper";
// What the sections are drawn with would otherwise come too late for the picture.
import ".";

// Both calls run as the module loads, so that LINE_CARD is in the card registry before the sheet
// is drawn; isKnownCard counts a name without an entry as unknown.
pageBuilderModule.init();
templateRegistry.registerCard("LINE_CARD", ({ title, text }: { title: string; text: string }) => (
  <PageCard>
    <Text styleName="headingSmMedium" text={title} />
    <Text styleName="bodySmRegular" text={text} />
  </PageCard>
));

/**
 * The index becomes the id: Jane is 0, Watch is 3. Of the slices below, slice(1, 3) takes Theo and
 * Tablet, and slice(3) takes Watch alone.
 */
const lines: PageTreeCard[] = [
  { title: "Jane", text: "4.2 GB used" },
  { title: "Theo", text: "11.8 GB used" },
  { title: "Tablet", text: "0.4 GB used" },
  { title: "Watch", text: "Paused" },
].map((data, id) => ({ id, name: "LINE_CARD", data }));

/**
 * Section ids must differ because they serve as React keys below. The last section names no
 * layoutType, and the third differs from the second by a background of its own.
 */
const sections: PageTreeSection[] = [
  {
    id: 1,
    layoutType: "GRADIENT",
    subSections: [
      { id: 1, title: "Your plan", titleTextColor: "fixedTextInverseHeading", cards: lines.slice(0, 1) },
    ],
  },
  {
    id: 2,
    layoutType: "COLOR",
    subSections: [{ id: 1, title: "Lines", layoutType: "GRID", cards: lines }],
  },
  {
    id: 3,
    layoutType: "COLOR",
    backgroundColor: "uiRibbonBackgroundWhite",
    subSections: [{ id: 1, title: "Devices", cards: lines.slice(1, 3) }],
  },
  { id: 4, subSections: [{ id: 1, title: "On the page itself", cards: lines.slice(3) }] },
];

/**
 * With four sections, isFirst holds for index 0 and isMirrored for indexes 0 and 2.
 */
export default function SectionsSheet() {
  useFonts();
  const { uiRibbonBackgroundGray } = useColors();
  return (
    <Provider store={store}>
      <Suspense fallback={null}>
        <View style={{ backgroundColor: uiRibbonBackgroundGray }}>
          {sections.map((section, index) => (
            <SectionWrapper
              key={section.id}
              section={section}
              pageName="look"
              isFirst={index === 0}
              isMirrored={index % 2 === 0}
            />
          ))}
          <DefaultCardLoader height={120} />
          <View style={{ height: 320 }}>
            <ErrorScreen onRetry={() => {}} />
          </View>
        </View>
      </Suspense>
    </Provider>
  );
}
