import { WhichHome } from "@quarvel/features/home-network/sections";
import { Button } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface OneButtonImageViewProps {
  title?: string;
  subtitle?: string;
  renderIcon: ReactNode;
  /** The home that it is about. */
  ban?: string;
  btnText?: string;
  /** Without it the page has no button. */
  onBtnPress?: () => void;
  /** What the button does is under way. */
  isBusy?: boolean;
  buttonTestID?: string;
  contentTextTestID?: string;
  headerTextTestID?: string;
}

/** A whole page under a transparent header: a picture, a few words, and one button at its foot. */
export function OneButtonImageView({
  title,
  subtitle,
  renderIcon,
  ban,
  btnText,
  onBtnPress,
  isBusy,
  ...ids
}: OneButtonImageViewProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={{ flexGrow: 1, paddingTop: top + Space._6Xl, paddingBottom: bottom + Space.lg }}
    >
      <Notice
        isCentred
        picture={renderIcon}
        title={title}
        description={subtitle}
        titleTestID={ids.headerTextTestID}
        descriptionTestID={ids.contentTextTestID}
      >
        <WhichHome isCentered ban={ban} />
      </Notice>
      {onBtnPress && (
        <Button
          label={btnText}
          onPress={onBtnPress}
          showSpinner={isBusy}
          testID={ids.buttonTestID}
          style={styles.button}
        />
      )}
    </ScrollView>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  button: { marginHorizontal: Space.lg },
}));
