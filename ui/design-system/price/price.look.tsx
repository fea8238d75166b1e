import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { PriceLockup } from "./PriceLockup";
import { PRICE_LOCKUP_SIZES } from "./price";

export default function PriceSheet() {
  const background = useColors("uiContainersNested");
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      {PRICE_LOCKUP_SIZES.map((size) => (
        <View
          key={size}
          style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", gap: Space.lg }}
        >
          <PriceLockup price={65} size={size} suffix={size !== "PROMO"} priceType="month" />
          <PriceLockup price={1184.37} size={size} />
          {size !== "PROMO" && (
            <>
              <PriceLockup price={65} size={size} prefix suffix priceType="month" />
              <PriceLockup price={65} size={size} prefix suffix priceType="month" stacked />
              <PriceLockup price="65" size={size} suffix priceType="month" stacked />
            </>
          )}
        </View>
      ))}
    </View>
  );
}
