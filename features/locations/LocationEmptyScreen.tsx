/*
 * Shows a picture, a heading, a short text and one button in a centred column, and hands the
 * button's press to the URL handler as a native address.
 */
import { NativeUrl } from "@quarvel/core/types";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ScrollView } from "react-native";
import { text } from "./texts";

/** Where the card leads a customer who has no line. */
export default function LocationEmptyScreen() {
  // useStyles is a const declared further down. That works because it is called when the screen is
  // drawn, after the whole module has run.
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MyQuarvelPictograms.PinpointArea size={Space._7Xl} />
      <Text
        role="heading"
        styleName="headingLgBold"
        text={text("locations.empty.title")}
        customStyle={styles.title}
      />
      <Text styleName="bodyBaseRegular" text={text("locations.empty.text")} customStyle={styles.centred} />
      <Button
        label={text("locations.empty.addLine")}
        onPress={() => urlNavigationHandler.navigateToURL(NativeUrl.AAL)}
        style={styles.button}
      />
    </ScrollView>
  );
}

/**
 * flexGrow lets the content fill the page, which centres a short column, yet lets it grow and
 * scroll with large text. The button stretches because alignItems would otherwise shrink it to its
 * label.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.lg },
  title: { textAlign: "center", color: colors.textHeading },
  centred: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: Space.xs },
}));
