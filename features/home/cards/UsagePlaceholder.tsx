import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";

/** As high as the card with its bars. */
export const UsagePlaceholder = () => (
  <ShimmerEffect>
    <Block
      height={200}
      width="auto"
      colorKey="GRAY_300"
      radius="L"
      style={{ marginHorizontal: Space.lg, marginTop: Space.lg + Space.sm }}
    />
  </ShimmerEffect>
);
