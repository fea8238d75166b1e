import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Carousel } from "@quarvel/ui/design-system/carousel";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { UsageBand } from "./UsageBand";
import { type Usage, UsageGraphCard } from "./UsageGraphCard";

/** What the customer's services were used for lately, one service at a time. */
export default function UsageSummaryCard({ data, positionIndex = 1 }: CmsCard<{ usages: Usage[] }>) {
  if (!data?.usages.length) return null;
  return (
    <UsageBand positionIndex={positionIndex}>
      <Carousel
        item={UsageGraphCard}
        itemData={data.usages}
        pageControlOptions={data.usages.length > 1 ? { containerStyle: styles.dots } : undefined}
      />
    </UsageBand>
  );
}

const styles = StyleSheet.create({ dots: { marginTop: Space.sm } });
