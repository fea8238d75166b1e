/*
 * Draws grey shimmering bars to stand where the two trial cards will appear, sized from the same
 * shapes as the cards.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";
import { ENROLLED_CARD, JOIN_CARD, type TrialCardShape } from "./trialCardShapes";

/**
 * Only the shape's height is read. Two Space.md come off it, so the join card's bars are centred
 * in 190 less that amount.
 */
const TrialCardSkeleton = ({ height }: TrialCardShape) => (
  <PageCard>
    <ShimmerEffect>
      <View style={{ height: height - 2 * Space.md, justifyContent: "center", gap: Space.sm }}>
        <Block width="55%" height={20} colorKey="GRAY_300" radius="S" />
        <Block width="60%" height={12} colorKey="GRAY_300" radius="S" />
        <Block width="35%" height={12} colorKey="GRAY_300" radius="S" />
      </View>
    </ShimmerEffect>
  </PageCard>
);

export const TryQuarvelJoinCardSkeleton = () => <TrialCardSkeleton {...JOIN_CARD} />;
export const TryQuarvelEnrolledCardSkeleton = () => <TrialCardSkeleton {...ENROLLED_CARD} />;
