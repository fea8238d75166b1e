import { loginModule } from "@quarvel/frame/login/module";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

/** With a row for each of the customer's accounts, as the card will have: the page below must not jump. */
export const AccountsSkeleton = () => (
  <PageCard style={{ paddingBottom: 0 }}>
    <ShimmerEffect>
      <View style={{ height: 60, gap: 12 }}>
        <Block width="60%" height={16} radius="S" />
        <Block width="40%" height={12} radius="S" />
      </View>
      {loginModule.getAccountInfo()?.accounts?.map(({ ban }) => (
        <View key={ban} style={{ flexDirection: "row", height: 57, gap: 12, alignItems: "center" }}>
          <Block width={24} height={24} radius="S" />
          <Block width="40%" height={12} radius="S" />
        </View>
      ))}
    </ShimmerEffect>
  </PageCard>
);
