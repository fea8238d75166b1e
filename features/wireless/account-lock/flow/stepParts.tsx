/*
 * Holds the pieces that the steps share: a title, a skeleton, a centred notice and a back button.
 * They neither fetch nor navigate; callers hand in what a press should do. StepNotLoaded is
 * StepNotice with fixed texts, so a failed load looks the same in each step that uses it.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";

/**
 * An empty subtitle is left out altogether, so no gap opens under the title. The double negation
 * matters: a bare empty string would itself become a child of the View, and React Native allows
 * text only inside Text.
 */
export function StepTitle({ title, subtitle }: { title?: string; subtitle?: string }) {
  const color = useColors("textHeading");
  return (
    <View style={styles.title}>
      <Text accessibilityRole="header" styleName="uiHeadingPage" text={title} customStyle={{ color }} />
      {!!subtitle && <Text styleName="bodyBaseRegular" text={subtitle} />}
    </View>
  );
}

/**
 * One narrow bar stands for the title and three blocks for the content. Their number is fixed, as
 * the real one is not known before the data arrives.
 */
export const StepLoader = () => (
  <View testID={testIds.WalSkeletonLoader} style={styles.loader}>
    <LoaderSkeletonElement fixedHeight={32} customStyle={styles.loaderTitle} />
    <LoaderSkeletonElement fixedHeight={120} />
    <LoaderSkeletonElement fixedHeight={120} />
    <LoaderSkeletonElement fixedHeight={120} />
  </View>
);

/** Stands in the place of a step's content. */
export function StepNotice({ title, body, onRetry }: { title: string; body: string; onRetry?: () => void }) {
  // The title and the text are always drawn, but the button only with onRetry. An empty account
  // list therefore shows none, while a failed load does.
  const color = useColors("textHeading");
  return (
    <View style={styles.notice}>
      <MyQuarvelPictograms.GeneralSecurity size={96} />
      <Text
        accessibilityRole="header"
        styleName="headingLgBold"
        text={title}
        customStyle={[styles.centred, { color }]}
      />
      <Text styleName="bodyBaseRegular" text={body} customStyle={styles.centred} />
      {onRetry && (
        <Button variant="secondary" label={text("wirelessAccountLock.tryAgain")} onPress={onRetry} />
      )}
    </View>
  );
}

/**
 * Here onRetry is required, unlike in StepNotice, so a step cannot report a failed load without a
 * way to try again.
 */
export const StepNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <StepNotice
    title={text("wirelessAccountLock.notLoaded.title")}
    body={text("wirelessAccountLock.notLoaded.text")}
    onRetry={onRetry}
  />
);

/**
 * The type lets only these two props through the spread, so a caller cannot replace the label or
 * the test ID. The confirm step uses disabled to hold the customer there while the change is being
 * sent.
 */
export const BackButton = (props: { onPress: () => void; disabled?: boolean }) => (
  <Button
    testID={testIds.WalBackButton}
    variant="secondary"
    label={text("wirelessAccountLock.back")}
    {...props}
  />
);

/**
 * The notice grows to fill the scroll content, without which it would be centred across but sit at
 * the top.
 */
const styles = StyleSheet.create({
  title: { gap: Space.xs },
  loader: { gap: Space.lg },
  loaderTitle: { width: "70%" },
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.md },
  centred: { textAlign: "center" },
});
