/*
 * Looks up the sub-section's layoutType in subSectionRegistry and draws the component registered
 * there, or SubSection when there is none. The kind in the data only chooses the component; the
 * layout handed on comes from the registered props.
 */
import { type PageTreeSubSection, SubSectionLayoutType } from "@quarvel/core/types";
import { subSectionRegistry } from "@quarvel/frame/pages/page-builder/registry";
import type { BackgroundType } from "@quarvel/ui/design-system/ribbon";
import { SubSection } from "./SubSection";

interface SubSectionWrapperProps {
  /** The id of the section. */
  sectionIndex: string | number;
  data: PageTreeSubSection;
  pageName: string;
  backgroundType?: (typeof BackgroundType)[keyof typeof BackgroundType];
}

/** Draws a sub-section with the layout that is registered for its kind. */
export function SubSectionWrapper({ data, ...place }: SubSectionWrapperProps) {
  const { id, layoutType = SubSectionLayoutType.DEFAULT, cards, title, titleTextColor } = data;
  const { component: Layout = SubSection, props } = subSectionRegistry.get(layoutType) ?? {};
  // A kind registered without props gets layout DEFAULT and undefined columns, even if its own
  // layoutType is "GRID".
  const { layout = SubSectionLayoutType.DEFAULT, columns } = (props ?? {}) as {
    layout?: string;
    columns?: number;
  };
  return (
    <Layout
      {...place}
      {...{ cards, title, titleTextColor, columns }}
      subSectionIndex={id}
      layoutType={layout}
    />
  );
}
