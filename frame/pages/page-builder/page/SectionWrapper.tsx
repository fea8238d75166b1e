/*
 * Draws one section as a band: the registry supplies the container for its layout type, and
 * `backgroundOf` turns the section's fields into that container's background props. The
 * sub-sections are built first, so that they can be drawn with or without a container. They are
 * also told the background's type.
 */
import type { PageTreeSection } from "@quarvel/core/types";
import { SectionLayoutType, sectionRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { BackgroundType, CAP_HEIGHT, type RibbonContainerProps } from "@quarvel/ui/design-system/ribbon";
import { Gradient, type Palette, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { colorOf } from "./colorOf";
import { SubSectionWrapper } from "./SubSectionWrapper";

interface SectionWrapperProps {
  section: PageTreeSection;
  pageName: string;
  isFirst: boolean;
  /** Neighbouring bands alternate the side of their edge. */
  isMirrored: boolean;
}

/** A band of the page with all that stands on it. */
export function SectionWrapper({ section, pageName, isFirst, isMirrored }: SectionWrapperProps) {
  const colors = useColors();
  const entry = sectionRegistry.get(section.layoutType ?? SectionLayoutType.DEFAULT);
  const background = backgroundOf(section, colors);

  const subSections = section.subSections?.map((data) => (
    <SubSectionWrapper
      key={`section-${section.id}-sub-section-${data.id}`}
      sectionIndex={section.id}
      data={data}
      pageName={pageName}
      backgroundType={background?.type}
    />
  ));
  // A layout type that is not registered costs the section its band, but not its cards.
  if (!entry) return <View>{subSections}</View>;

  const { component: Container, props } = entry;
  const isTight = section.layoutType === SectionLayoutType.SINGLE_CARD_WITH_NO_SPACING;
  // The first band has nothing above it and begins flat. Each later one moves up by two cap
  // heights, so with a cap of 10 its top margin is -20 and it overlaps its neighbour.
  const edges: RibbonContainerProps = isFirst
    ? { hasTopCap: false, topLeftRadius: 0 }
    : { style: { marginTop: -2 * CAP_HEIGHT } };
  // Order matters here: the registered props come last and win over the background, the edges and
  // the mirroring.
  return (
    <Container {...background} {...edges} mirror={isMirrored} {...props}>
      <View style={{ paddingBottom: isTight ? 0 : Space.sm }}>{subSections}</View>
    </Container>
  );
}

function backgroundOf(section: PageTreeSection, colors: Palette): RibbonContainerProps | undefined {
  const { layoutType, backgroundColor, backgroundGradient = "", backgroundUrl } = section;
  switch (layoutType) {
    case SectionLayoutType.COLOR: {
      const color = colorOf(colors, backgroundColor, "uiRibbonBackgroundGray");
      return { type: BackgroundType.Solid, backgroundColor: color };
    }
    case SectionLayoutType.GRADIENT: {
      // Only own keys count, so an inherited name such as "toString" is not taken for a preset. An
      // unknown name gets the ribbon gradient.
      const isKnown = Object.hasOwn(Gradient, backgroundGradient);
      const preset = Gradient[isKnown ? (backgroundGradient as keyof typeof Gradient) : "ribbonGradient"];
      return {
        type: BackgroundType.Gradient,
        gradientColors: preset.colors,
        gradientStart: preset.start,
        gradientEnd: preset.end,
      };
    }
    case SectionLayoutType.IMAGE:
      return { type: BackgroundType.Image, backgroundImageUrl: backgroundUrl };
    case SectionLayoutType.VIDEO:
      return { type: BackgroundType.Video, backgroundVideoUrl: backgroundUrl };
    default:
      return undefined;
  }
}
