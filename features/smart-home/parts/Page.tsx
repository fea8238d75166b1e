import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface PageProps {
  title?: string;
  intro?: string;
  /** Stays at the foot while the rest scrolls. */
  button?: ReactNode;
  children?: ReactNode;
}

export function Page({ title, intro, button, children }: PageProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoider style={styles.page}>
      <ScrollView
        contentContainerStyle={[styles.content, !button && { paddingBottom: bottom + Space.lg }]}
        keyboardShouldPersistTaps="handled"
      >
        {!!title && (
          <View style={styles.top}>
            <Text role="heading" styleName="uiHeadingPage" text={title} />
            {!!intro && <Text styleName="bodyBaseRegular" customStyle={styles.intro} text={intro} />}
          </View>
        )}
        {children}
      </ScrollView>
      {button && (
        <ScreenFooter style={[styles.foot, { paddingBottom: bottom + Space.md }]}>{button}</ScreenFooter>
      )}
    </KeyboardAvoider>
  );
}

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" styleName="headingSmBold" text={title} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  content: { flexGrow: 1, gap: Space.lg, padding: Space.lg, paddingTop: Space.xs },
  top: { gap: Space.xs },
  intro: { color: colors.textBodySubtle },
  section: { gap: Space.sm },
  foot: { paddingHorizontal: Space.lg, paddingTop: Space.md },
}));
