/*
 * Fills a page with a notice about a failure, with or without a way to try again. Whether
 * onScreenRetry is given decides the icon, the button and the default words. Passing words changes
 * title and description alone: "gone" reads messageCenter.gone.title and
 * messageCenter.gone.action, while the button keeps its label.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Notice } from "@quarvel/ui/page-pieces";
import { ScrollView, StyleSheet } from "react-native";
import { testIds } from "./testIds";
import { text } from "./texts";

interface ErrorScreenProps {
  /** With it the screen is a warning, without it the end of the road. */
  onScreenRetry?: () => void;
  words?: "errorScreen.soft" | "errorScreen.hard" | "gone";
}

/**
 * The default for words reads onScreenRetry, so onScreenRetry has to come first in the pattern.
 */
export function ErrorScreen({
  onScreenRetry,
  words = onScreenRetry ? "errorScreen.soft" : "errorScreen.hard",
}: ErrorScreenProps) {
  const ErrorIcon = onScreenRetry
    ? MyQuarvelPictograms.ExclamationTriangle
    : MyQuarvelPictograms.ExclamationCircle;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Notice
        isCentred
        testID={testIds.errorScreen}
        picture={<ErrorIcon size={IconSize._5XL} />}
        title={text(`messageCenter.${words}.title`)}
        description={text(`messageCenter.${words}.action`)}
      >
        {onScreenRetry && (
          <Button
            variant="secondary"
            icon={<MyQuarvelIcons.Sync size={IconSize._MD} colorKey="uiButtonsSecondaryIcon" />}
            label={text("messageCenter.errorScreen.soft.cta")}
            onPress={onScreenRetry}
          />
        )}
      </Notice>
    </ScrollView>
  );
}

/**
 * Lets short content grow to the height of the screen, which gives the notice room to be centred;
 * longer content still scrolls.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
