/*
 * Draws the building blocks of the contact screens: a heading with its description, a picture, a
 * row of buttons, and a line for one contact. None of them keeps state; contents and handlers come
 * in as props, colours from the theme. A pressed button first reports its click and then runs the
 * handler that it was given.
 */
import { type ButtonRecord, Spinner } from "@quarvel/features/call-assistant/common";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors, useIsDarkMode } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { buildDisplayName } from "./contactRules";
import type { ContactRow } from "./records";

/**
 * The title has the header role, so screen readers announce it as a heading; the description is
 * ordinary text.
 */
export function TitleAndDescription({ title, description }: { title?: string; description?: string }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={styles.words}>
      <TextWithStyle
        text={title}
        styleName="headingLgBold"
        accessibilityRole="header"
        customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
      />
      <TextWithStyle
        text={description}
        styleName="bodySmRegular"
        customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
      />
    </View>
  );
}

/**
 * The picture grows into spare height and stays centred in it, provided that its container is a
 * column with room left.
 */
export const ContactsEmptyStateImage = () => (
  <View style={styles.picture}>
    <MyQuarvelPictograms.Person size={96} />
  </View>
);

/**
 * Record and handler are independent. Without its record a button is not drawn; without its
 * handler it is drawn, and a press is merely reported.
 */
interface NavigationButtonsProps {
  positiveButton?: ButtonRecord;
  negativeButton?: ButtonRecord;
  onPressPositiveButton?: () => void;
  onPressNegativeButton?: () => void;
}

/**
 * The negative button comes first in the row. Both have flex 1, so they share the width equally,
 * and one alone fills it.
 */
export function NavigationButtons(props: NavigationButtonsProps) {
  const { positiveButton, negativeButton, onPressPositiveButton, onPressNegativeButton } = props;
  // Affects the negative button alone; the positive one has the same variant in both modes.
  const isDark = useIsDarkMode();
  // Builds the handler for one button, so that both report in the same way.
  const press = (button: ButtonRecord, act?: () => void) => () => {
    // Reported before acting, because the action may lead away from this screen.
    reportClick(button.linkClick);
    act?.();
  };
  return (
    <View style={styles.buttons}>
      {negativeButton && (
        <ButtonWithStyle
          variant={isDark ? "btnDefSecondaryTag" : "btnDefUtility"}
          text={negativeButton.title}
          maxFontSizeMultiplier={1}
          customStyle={styles.button}
          onPress={press(negativeButton, onPressNegativeButton)}
        />
      )}
      {positiveButton && (
        <ButtonWithStyle
          variant="btnDefPrimary"
          text={positiveButton.title}
          maxFontSizeMultiplier={1}
          customStyle={styles.button}
          onPress={press(positiveButton, onPressPositiveButton)}
        />
      )}
    </View>
  );
}

/**
 * The row may come from the phone or from the list of those handed over; the line needs just the
 * name parts and the number.
 */
interface ContactLineProps {
  item: ContactRow;
  /**
   * While set, the children are not rendered at all, so a button among them cannot be pressed.
   */
  showLoader?: boolean;
  /** Stands at the row's end, where a spinner takes its place. */
  children: ReactNode;
}

/** A name over its number. */
export function ContactLine({ item, showLoader, children }: ContactLineProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // A display name wins over the separate parts: "Annie" is shown even if the given name is "Ann".
  // With no name at all the upper text is empty and the number alone identifies the contact.
  return (
    <View style={styles.line}>
      <View style={styles.person}>
        <TextWithStyle
          text={buildDisplayName(item)}
          styleName="subtitleMedium"
          customStyle={{ color: HIGH_EMPHASIS }}
        />
        <TextWithStyle
          text={item.phoneNumber}
          styleName="bodySmRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      {showLoader ? <Spinner size={24} /> : children}
    </View>
  );
}

/**
 * In a contact's line the person takes the free width and so pushes the control or spinner to the
 * end. The minimum height keeps a line from shrinking when the smaller of the two stands there.
 */
const styles = StyleSheet.create({
  words: { gap: Spacing.XS },
  centred: { textAlign: "center" },
  picture: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingVertical: Spacing.XL },
  buttons: { flexDirection: "row", gap: Spacing.S, paddingVertical: Spacing.M },
  button: { flex: 1 },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    minHeight: 64,
    paddingVertical: Spacing.XS,
  },
  person: { flex: 1 },
});
