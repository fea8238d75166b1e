/*
 * Lays out a page of the flow with a heading, a subtitle, its content and a footer. Test ids hang
 * on the wrapper, the heading and the subtitle.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Page } from "@quarvel/frame/pages/plain-page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface ProgressBarModalProps {
  /**
   * The heading's id is built from it: "SuspendConfirmationError" gives
   * "SuspendConfirmationError_progressHeaderText", which then passes through `getGeneratedTestID`.
   * Renaming it changes both.
   */
  testID: string;
  headerText?: string;
  subTitle?: string;
  /**
   * Given in full, as the subtitle's ids are not derived from `testID`.
   */
  subTitleIds?: { view: string; text: string };
  footer?: ReactNode;
  children?: ReactNode;
}

/** The frame of the flow's pages. */
export const ProgressBarModal = ({
  testID,
  headerText,
  subTitle,
  subTitleIds: ids,
  footer,
  children,
}: ProgressBarModalProps) => (
  <Page footer={footer}>
    <View testID={testID} style={styles.intro}>
      <Words
        isTitle
        styleName="headingXlBold"
        text={headerText}
        testID={getGeneratedTestID(`${testID}_progressHeaderText`)}
      />
      <View testID={ids?.view}>
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={subTitle} testID={ids?.text} />
      </View>
    </View>
    {children}
  </Page>
);

const styles = StyleSheet.create({ intro: { gap: Space.sm } });
