/*
 * Shows inline messages and the strips, rows and links that go with cards on one sheet, with fixed
 * sample content. Each preset appears once on its backplate, followed by an urgent message without
 * one. Toasts and snackbars are not among the samples.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { CustomClose } from "./CustomClose";
import { InlineMessage } from "./InlineMessage";
import { InlineMessagePresets } from "./inlineMessagePresets";
import { MultiSelect } from "./MultiSelect";
import { Promo } from "./Promo";
import { Segmented } from "./Segmented";

/**
 * Does nothing when pressed, but its presence changes the look: Promo takes the link colour and a
 * MultiSelect row gets its chevron only with a handler. One Promo and the last row go without it
 * to show the other form.
 */
const noop = () => {};

export default function MessageSheet() {
  const background = useColors("uiContainersNested");
  return (
    <View style={{ padding: Space.lg, gap: Space.md, backgroundColor: background }}>
      {Object.values(InlineMessagePresets).map((preset) => (
        <InlineMessage
          key={preset}
          preset={preset}
          showBackplate
          header="AutoPay is on"
          message="We take $109.38 from Visa 4821 on Jul 16."
          link={{ text: "Change the card", onPress: noop }}
        />
      ))}
      <InlineMessage preset="urgent" message="Your payment of $109.38 is past due." />
      <Promo icon="Gift" text="Save $10 a month" />
      <Promo icon="Gift" text="Add a second line and pay half for the first three months" onPress={noop} />
      <MultiSelect
        items={[
          { icon: "Bill", text: "View bills", onPress: noop },
          { icon: "Clock", text: "Payment history", onPress: noop },
          { icon: "Calendar1", text: "Next bill on Jul 13" },
        ]}
      />
      <Segmented
        rightLink={{ icon: "Phone", text: "Call us", onPress: noop }}
        leftLink={{ icon: "Message4", text: "Chat with us", onPress: noop }}
      />
      <CustomClose colorKey="iconNeutral" size={24} />
    </View>
  );
}
