/*
 * Stands in for a fact sheet that can't be shown: an alert with a button that dials customer care.
 * ServiceFactSheetError settles the words and the number, taking its own wherever a label is
 * missing. AlertWithCallButton lays them out and, on a press, reports the click and opens the
 * phone.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";
import { openPhone } from "@quarvel/core/utils/urls";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { sendAnalyticsLinkClickOnClickSfsCallButton } from "./analytics";
import { ServiceFactSheetHeader } from "./header/ServiceFactSheetHeader";
import { useSfsIds } from "./ids";
import { RedAlertIcon } from "./RedAlertIcon";
import { text } from "./texts";
import type { FactSheetErrorLabels, ServiceFactSheetAnalytics, ServiceFactSheetHeaderProps } from "./types";

interface ServiceFactSheetErrorProps {
  /**
   * An empty string counts as missing, just like undefined. A title of "No sheet today" with the
   * phone number "" shows that title, but dials the care number from the settings.
   */
  errorLabels?: FactSheetErrorLabels;
  customContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Just the click on the call button is taken from it; absent analytics pass on undefined.
   */
  errorAnalytics?: ServiceFactSheetAnalytics["errorAnalytics"];
  /**
   * Lets the alert keep the header that the fact sheet would have had. Without it no header is
   * drawn.
   */
  serviceFactSheetHeaderProps?: ServiceFactSheetHeaderProps;
}

/** In place of a fact sheet that can't be shown: the customer has a right to hear it. */
export const ServiceFactSheetError = ({
  errorLabels = {},
  customContainerStyle,
  errorAnalytics,
  serviceFactSheetHeaderProps,
}: ServiceFactSheetErrorProps) => (
  <View style={customContainerStyle}>
    {serviceFactSheetHeaderProps && <ServiceFactSheetHeader {...serviceFactSheetHeaderProps} />}
    <AlertWithCallButton
      title={errorLabels.title || text("sfsErrorFallbackCard.title")}
      body={errorLabels.body || text("sfsErrorFallbackCard.body")}
      buttonText={errorLabels.button || text("sfsErrorFallbackCard.button")}
      phoneNumberToDial={errorLabels.phoneNumber || settings.careNumber}
      onClickSfsCallButton={errorAnalytics?.onClickSfsCallButton}
    />
  </View>
);

/**
 * The words and the number are required, because the alert has no fallbacks of its own. Whoever
 * uses it directly has to settle them first.
 */
interface AlertWithCallButtonProps {
  title: string;
  body: string;
  buttonText: string;
  phoneNumberToDial: string;
  onClickSfsCallButton?: LinkClick;
}

export function AlertWithCallButton({
  title,
  body,
  buttonText,
  phoneNumberToDial,
  onClickSfsCallButton,
}: AlertWithCallButtonProps) {
  const styles = useStyles();
  const ids = useSfsIds();

  // The click is reported before the phone opens, since dialling can take the customer out of the
  // app.
  function call() {
    sendAnalyticsLinkClickOnClickSfsCallButton(onClickSfsCallButton);
    openPhone(phoneNumberToDial);
  }

  // The button lies within the column of words, so it lines up with the title and body and not
  // with the icon.
  return (
    <View style={styles.row}>
      <RedAlertIcon />
      <View style={styles.words}>
        <TextWithStyle styleName="bodyMedium" text={title} customStyle={styles.title} />
        <TextWithStyle styleName="bodySmRegular" text={body} customStyle={styles.body} />
        <Touchable testID={ids.callButton} role="button" onPress={call} style={styles.button}>
          <TextWithStyle styleName="bodySmMedium" text={buttonText} customStyle={styles.link} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The words take the width that the icon leaves, so long ones wrap inside the row. The button
 * keeps to its start, which makes it as wide as its label; stretched, it would answer to presses
 * on the empty space beside it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", gap: Spacing.S, padding: Spacing.M },
  words: { flex: 1, gap: Spacing["2XS"] },
  title: { color: colors.HIGH_EMPHASIS },
  body: { color: colors.MEDIUM_EMPHASIS },
  button: { alignSelf: "flex-start", paddingVertical: Spacing.S },
  link: { color: colors.BLUE },
}));
