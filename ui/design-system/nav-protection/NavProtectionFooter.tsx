import { ProgressIndicator } from "@quarvel/ui/design-system/animation";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Gradient, Space } from "@quarvel/ui/design-system/tokens";

interface NavProtectionFooterProps {
  isLoading?: boolean;
  isFetching?: boolean;
  /** Its place after the page's sections: its edge alternates with theirs. */
  index?: number;
  /** Below zero, the band lies over the end of the last section. */
  verticalOffset?: number;
}

/** The band that ends a page, so that its last card can be scrolled clear of the bottom tabs. */
export function NavProtectionFooter({
  isLoading,
  isFetching,
  index = 0,
  verticalOffset = -Space._5Xl,
}: NavProtectionFooterProps) {
  if (isLoading) return null;
  if (isFetching) return <ProgressIndicator />;
  return (
    <RibbonContainer
      type={BackgroundType.Gradient}
      gradientColors={Gradient.blueGradientBottom.colors}
      gradientStart={Gradient.blueGradientTop.start}
      gradientEnd={Gradient.blueGradientTop.end}
      hasBottomCap={false}
      bottomLeftRadius={0}
      mirror={index % 2 === 0}
      style={{ flexGrow: 1, minHeight: Space._5Xl + Space._6Xl, marginTop: verticalOffset }}
      contentStyle={{ flexGrow: 1 }}
    />
  );
}
