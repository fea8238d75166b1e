/*
 * Fills the page with an icon, a title and one of two endings, chosen by `isServerFault`: a code
 * above 499 brings a button to try again, and everything else a line of explanation. The card does
 * no loading itself; the button only calls `handleTryAgain`.
 */
import { translate } from "@quarvel/core/i18n";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import { SwappableIcon } from "./SwappableIcon";

export interface ErrorCardProps {
  /**
   * Read as a whole number from its leading digits: 503 and "503" bring the button, 404 the
   * explanation. A missing or wordy code becomes NaN, which is not above 499, so it gets the
   * explanation as well.
   */
  errorCode?: string | number;
  /**
   * Reached only through the button, so it plays no part for codes up to 499.
   */
  handleTryAgain?: () => void;
}

/** Trying again helps only when the back end was at fault. */
const isServerFault = (errorCode?: string | number): boolean => Number.parseInt(String(errorCode), 10) > 499;

/** Takes the place of a page that did not load. */
export function ErrorCard({ errorCode, handleTryAgain }: ErrorCardProps) {
  const { FULL_WIDTH_CARD, BLUE, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={[styles.card, { backgroundColor: FULL_WIDTH_CARD }]}>
      <View style={styles.icon}>
        <SwappableIcon />
      </View>
      <TextWithStyle
        text={translate("errorPage.errorPageTitle")}
        styleName="headingLgBold"
        accessibilityRole="header"
        customStyle={styles.centred}
      />
      {isServerFault(errorCode) ? (
        <Pressable
          accessibilityRole="button"
          onPress={handleTryAgain}
          hitSlop={Spacing.S}
          style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
        >
          <TextWithStyle
            text={translate("errorMessage.tryAgainLabel")}
            styleName="bodyMedium"
            customStyle={{ color: BLUE }}
          />
        </Pressable>
      ) : (
        <TextWithStyle
          text={translate("errorPage.errorPageText")}
          styleName="bodyRegular"
          customStyle={[styles.centred, styles.explanation, { color: MEDIUM_EMPHASIS }]}
        />
      )}
    </View>
  );
}

/**
 * The bottom padding counts in the centring, so the content stands above the middle of the card by
 * half of it.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Spacing.M,
    paddingBottom: Spacing["5XL"],
  },
  icon: { marginBottom: Spacing.L },
  centred: { textAlign: "center" },
  retry: { marginTop: Spacing.XL },
  explanation: { marginTop: Spacing.S },
  pressed: { opacity: Opacity.L },
});
