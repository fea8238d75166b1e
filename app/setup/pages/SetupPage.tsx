/*
 * Lays out a page of the first run: a pictogram, a title and a message that can scroll, with one
 * or two buttons below. It reports the page view itself, but leaves the meaning of each button to
 * the page that uses it. Its one piece of state blocks both buttons while the work of a pressed
 * one is going on.
 */
import type { PageModel } from "@quarvel/core/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName, type PictogramName } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePageView } from "./usePageView";

interface SetupButton {
  label: string;
  /** The page leaves when it is done; until then no button takes another press. */
  onPress: () => Promise<void>;
  testID?: string;
}

interface SetupPageProps {
  pictogram: PictogramName;
  title: string;
  message: string;
  /**
   * A function rather than a finished model: the page view gets it as it is, and the pages call it
   * again for each click they report.
   */
  model: () => PageModel;
  primary: SetupButton;
  /**
   * Left out where there is nothing to decide, as on the Spanish notice.
   */
  secondary?: SetupButton;
  testID?: string;
}

/** One question or notice of the first run, with its answers at the foot. */
export function SetupPage({ pictogram, title, message, model, primary, secondary, testID }: SetupPageProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  // Shared by both buttons: while the system's question for the location is open, "not now" cannot
  // be pressed as well and move on a second time.
  const [isLeaving, setIsLeaving] = useState(false);
  usePageView(model);

  // Makes the handler for one button. The block is set before the work starts and lifted when it
  // settles, also after a failure, so that a page which could not be left can be used again.
  const press = (button: SetupButton) => () => {
    setIsLeaving(true);
    button.onPress().finally(() => setIsLeaving(false));
  };

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]} testID={testID}>
      <ScrollView contentContainerStyle={styles.content}>
        <MyQuarvelPictogramByName name={pictogram} size={96} />
        <Text
          styleName="headingLgBold"
          {...pageTitle}
          accessibilityRole="header"
          text={title}
          customStyle={styles.title}
        />
        <Text styleName="bodyBaseRegular" text={message} customStyle={styles.text} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button label={primary.label} testID={primary.testID} disabled={isLeaving} onPress={press(primary)} />
        {secondary && (
          <Button
            variant="secondary"
            label={secondary.label}
            testID={secondary.testID}
            disabled={isLeaving}
            onPress={press(secondary)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The content grows to the free height, which centres a short message, and scrolls when it is
 * longer. The buttons lie outside the scroll view and stay in view.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm, padding: Space.lg },
  title: { color: colors.textHeading, textAlign: "center" },
  text: { textAlign: "center" },
  buttons: { gap: Space.sm, padding: Space.lg },
}));
