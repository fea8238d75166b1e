/*
 * Supplies the cancel and close buttons that header options place on a screen, and the step that
 * ends a flow. Buttons get their press handler from outside, except that cancelGoingBack binds one
 * that goes back through rootNavigation.
 */
import {
  CommonHeaderCancelButton,
  HeaderLookContext,
  useReaderPlace,
} from "@quarvel/frame/navigation/headers/app-header";
import { type LinkClickData, rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import { text } from "./texts";

export const CancelNavigationButton = ({ onPress }: { onPress: () => void }) => (
  <CommonHeaderCancelButton cancelText={text("billAndPayment.headerCancelBtnLabel")} onPress={onPress} />
);

/** A cancel button for a screen's `headerLeft`: goes back, after reporting the given link click. */
export const cancelGoingBack = (linkClickData?: LinkClickData) => () => (
  <CancelNavigationButton onPress={() => rootNavigation.goBack({ linkClickData })} />
);

export function HeaderCloseButton({ onPress }: { onPress: () => void }) {
  const { HIGH_EMPHASIS } = useColors();
  // The default applies only when the surrounding header sets no color, so the cross otherwise
  // follows that header's look.
  const { color = HIGH_EMPHASIS } = useContext(HeaderLookContext);
  return (
    <Pressable
      ref={useReaderPlace("wayBack")}
      accessibilityRole="button"
      accessibilityLabel={text("appHeader.close")}
      onPress={onPress}
      style={styles.close}
    >
      <MyQuarvelIcons.Close size={24} color={color} />
    </Pressable>
  );
}

/** Closes a whole flow from any of its screens. */
export function leaveFlow() {
  // The order matters: the flow is first cut down to its first screen, so that the step back
  // leaves the flow instead of one screen inside it.
  rootNavigation.popToTop();
  rootNavigation.goBack();
}

/**
 * The 24-wide icon sits centred in a 44 square, with 10 on each side to widen the touch area.
 */
const styles = StyleSheet.create({
  close: { width: 44, height: 44, marginLeft: 12, alignItems: "center", justifyContent: "center" },
});
