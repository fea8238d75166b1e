import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { QuantitySelector } from "./QuantitySelector";

const noop = () => {};
const steps = { onIncrement: noop, onDecrement: noop };

export default function QuantitySheet() {
  const background = useColors("uiContainersFullWidth");
  const [quantity, setQuantity] = useState(2);
  return (
    <View style={{ padding: Space.lg, gap: Space.lg, backgroundColor: background }}>
      <QuantitySelector
        quantity={quantity}
        max={4}
        onIncrement={() => setQuantity(quantity + 1)}
        onDecrement={() => setQuantity(quantity - 1)}
      />
      <QuantitySelector quantity={1} size="small" {...steps} />
      <QuantitySelector quantity={4} max={4} size="small" {...steps} />
      <QuantitySelector quantity={3} isPending {...steps} />
    </View>
  );
}
