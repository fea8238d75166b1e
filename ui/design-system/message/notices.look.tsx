/*
 * Draws sample notices on one padded background: a toast for each entry of TOAST_TYPES, then a
 * plain snackbar and an urgent one with nearly everything switched on. Since the toasts come from
 * that list, a type added to the toast map appears here without an edit.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Message } from "./Message";
import { TOAST_TYPES } from "./toast/Toast";

/**
 * Gives the sample link a handler that changes nothing.
 */
const noop = () => {};

export default function NoticesSheet() {
  const background = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ padding: Space.md, backgroundColor: background }}>
      {TOAST_TYPES.map((type) => (
        <Message
          key={type}
          variation="toast"
          type={type}
          textMessage="Your payment of $109.38 went through."
        />
      ))}
      <Message variation="snackbar" textMessage="AutoPay is on." linkText="Undo" onLinkPress={noop} />
      <Message
        variation="snackbar"
        type="urgent"
        title="We couldn't save your plan"
        textMessage="Your old plan stays as it is. Try again in a few minutes."
        linkText="Try again"
        linkTextBottomPosition
        showChevron
        showLinkUnderline
        showCloseButton
      />
    </View>
  );
}
