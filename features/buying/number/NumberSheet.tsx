/*
 * Frames a number form in an action sheet with a close button, a title and a subtitle. The form
 * comes as `children`, and the sheet is hidden by the same `id` under which it was registered. The
 * value that arrives on closing tells saving from leaving: a truthy one counts as saved, and
 * anything else calls `onLeft`.
 */
import { AnalyticsMORVASK } from "@quarvel/core/analytics";
import { SheetCloseButton } from "@quarvel/ui/library/modal";
import { QuarvelActionSheet, type QuarvelActionSheetProps, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/**
 * Only these props of the sheet are open to callers; backdrop, label and close handling are set
 * here, after the spread. A tap beside the sheet doesn't close it.
 */
interface NumberSheetProps extends Pick<QuarvelActionSheetProps, "id" | "testID" | "onOpen" | "children"> {
  title: string;
  subtitle: string;
  closeButtonTestId: string;
  /** The customer has left without saving. */
  onLeft?: () => void;
}

/** The sheet in which the older card asks for a number. */
export function NumberSheet({
  title,
  subtitle,
  closeButtonTestId,
  onLeft,
  children,
  ...sheet
}: NumberSheetProps) {
  const styles = useStyles();
  return (
    <QuarvelActionSheet
      {...sheet}
      closeOnTouchBackdrop={false}
      accessibilityLabel={title}
      onClose={(isSaved) => {
        // The close button hides the sheet without a value. The analytics call below runs for both
        // outcomes, after `onLeft`.
        if (!isSaved) onLeft?.();
        AnalyticsMORVASK.modalClosed();
      }}
    >
      <SheetCloseButton testID={closeButtonTestId} onPress={() => void SheetManager.hide(sheet.id)} />
      <View style={styles.content}>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingMdBold"
          text={title}
          customStyle={styles.title}
        />
        <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={styles.subtitle} />
        {children}
      </View>
    </QuarvelActionSheet>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  title: { color: colors.HIGH_EMPHASIS },
  subtitle: { color: colors.MEDIUM_EMPHASIS },
}));
