/*
 * Lays out one page of the flow: an optional heading and the children scroll, while an optional
 * footer stays below them.
 */
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface StepProps {
  /**
   * Without a title the whole heading is left out, the subtitle included.
   */
  title?: string;
  subTitle?: string;
  titleTestID?: string;
  subTitleTestID?: string;
  /** Held at the foot of the page. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The page of one step of the flow. */
export function Step({ title, subTitle, titleTestID, subTitleTestID, footer, children }: StepProps) {
  const colors = useColors();
  // The device's bottom inset plus Space.lg. The footer takes it if there is one, otherwise the
  // scrolled content does, so it is never added twice.
  const paddingBottom = useSafeAreaInsets().bottom + Space.lg;

  // With the keyboard up, "handled" lets the first tap reach a button in the scroll view instead
  // of only closing the keyboard.
  return (
    <KeyboardAvoider style={[styles.page, { backgroundColor: colors.uiRibbonBackgroundWhite }]}>
      <ScrollView
        contentContainerStyle={[styles.content, !footer && { paddingBottom }]}
        keyboardShouldPersistTaps="handled"
      >
        {title !== undefined && (
          <View style={styles.heading}>
            <Text accessibilityRole="header" styleName="headingLgBold" testID={titleTestID} text={title} />
            {subTitle !== undefined && (
              <Text
                styleName="bodyBaseRegular"
                customStyle={{ color: colors.textBodySubtle }}
                testID={subTitleTestID}
                text={subTitle}
              />
            )}
          </View>
        )}
        {children}
      </ScrollView>
      {footer && <ScreenFooter style={[styles.footer, { paddingBottom }]}>{footer}</ScreenFooter>}
    </KeyboardAvoider>
  );
}

/**
 * The content's flexGrow lets a short page fill the height, so that children can centre
 * themselves; a longer one still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: Space.lg },
  heading: { gap: Space._2Xs, marginBottom: Space.lg },
  footer: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.sm },
});
