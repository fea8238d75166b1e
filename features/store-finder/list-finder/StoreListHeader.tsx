/*
 * Draws a list's title in bold and marks it as a heading for screen readers.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";

export const StoreListHeader = ({ listTitle, testId }: { listTitle?: string; testId?: string }) => (
  <TextWithStyle styleName="subtitleBold" text={listTitle} testID={testId} accessibilityRole="header" />
);
