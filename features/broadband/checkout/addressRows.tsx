/*
 * Draws the two rows between which the delivery address card chooses: one with the address and
 * perhaps a button to change it, one that asks for an address. Neither keeps state, so what they
 * show and where a press leads is up to the caller. A press first reports the click and then calls
 * the `onPress` it was given.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { chevronRightIcon } from "@quarvel/ui/icons/chevrons";
import { ToastErrorIcon } from "@quarvel/ui/icons/toast";
import { ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export const DELIVERY_ADDRESS_EDIT_BUTTON_ID = "DELIVERY_ADDRESS_EDIT_BUTTON_ID";
export const NO_DELIVERY_ADDRESS_ADD_BUTTON_ID = "NO_DELIVERY_ADDRESS_ADD_BUTTON_ID";

/**
 * Makes the sender for one button. A press without analytics data is no error: it logs a warning
 * such as "no link click analytics exists for delivery address edit button", and the press goes
 * on.
 */
const sendClickOf = (button: string) => (linkClick?: LinkClick) => {
  if (linkClick) AnalyticsManager.sendRNLinkClick(linkClick);
  else logger.warn(`no link click analytics exists for ${button}`);
};
const sendDeliveryAddressEditButtonLinkClickAnalytic = sendClickOf("delivery address edit button");
const sendNoDeliveryAddressAddButtonLinkClickAnalytic = sendClickOf("no delivery address add button");

interface DeliveryAddressProps {
  street: string;
  cityStateZipCode: string;
  /**
   * The card leaves this out for an address that is fixed; the row then shows the address alone.
   */
  button?: { text: string; linkClickAnalytic?: LinkClick; onPress: () => void };
}

/** Where the equipment goes, and the way to change it if there is one. */
export function DeliveryAddress({ street, cityStateZipCode, button }: DeliveryAddressProps) {
  const color = useColors("MEDIUM_EMPHASIS");
  // Each line of the address is its own React key, which relies on the street and the city line
  // being different.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {[street, cityStateZipCode].map((line) => (
          <TextWithStyle
            key={line}
            styleName="bodyRegular"
            text={line}
            accessibilityLabel={line}
            customStyle={{ color }}
          />
        ))}
      </View>
      {button && (
        <ButtonWithIcon
          buttonType={ButtonType.TEXT}
          buttonId={DELIVERY_ADDRESS_EDIT_BUTTON_ID}
          text={button.text}
          accessibilityLabel={button.text}
          onPress={() => {
            // Reported before `onPress`, so the click counts whatever opening the sheet leads to.
            sendDeliveryAddressEditButtonLinkClickAnalytic(button.linkClickAnalytic);
            button.onPress();
          }}
        />
      )}
    </View>
  );
}

interface NoDeliveryAddressProps {
  text: string;
  /** The customer wanted to go on without an address. */
  isErrorMode: boolean;
  /**
   * The button shows just a chevron, so its label is for screen readers; the words to be seen are
   * in `text`.
   */
  button: { accessibilityLabel: string; linkClickAnalytic?: LinkClick; onPress: () => void };
}

/**
 * Asks for the missing address. In error mode the words and the chevron turn from blue to red, and
 * an error icon appears before them, so that color is not the only sign.
 */
export function NoDeliveryAddress({ text, isErrorMode, button }: NoDeliveryAddressProps) {
  const { BLUE, RED } = useColors();
  const color = isErrorMode ? RED : BLUE;
  return (
    <View style={styles.row}>
      {isErrorMode && ToastErrorIcon({}, RED)}
      <View style={styles.words}>
        <TextWithStyle styleName="bodyMedium" text={text} accessibilityLabel={text} customStyle={{ color }} />
      </View>
      <ButtonWithIcon
        buttonType={ButtonType.CLEAR}
        buttonId={NO_DELIVERY_ADDRESS_ADD_BUTTON_ID}
        icon={chevronRightIcon(color, { width: 20, height: 20 })}
        accessibilityLabel={button.accessibilityLabel}
        onPress={() => {
          sendNoDeliveryAddressAddButtonLinkClickAnalytic(button.linkClickAnalytic);
          button.onPress();
        }}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the words the width that icon and button leave over, so a long address wraps
 * instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: { flex: 1 },
});
