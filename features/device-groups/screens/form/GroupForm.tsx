/*
 * Lays out the form of a device group: picture, name and device list, with a button in the footer
 * and a question about unsaved changes. It holds no state of its own. Edits go into the draft,
 * whose new values come back through the props, while the question decides whether its sheet is
 * shown. While isSending is true, the picture button, the name field and the device list are
 * disabled together and the footer button shows its spinner.
 */
import { withPlainSigns } from "@quarvel/core/utils/pure";
import type { HomeGroups } from "@quarvel/features/device-groups/actions";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button, type TextButtonProps } from "@quarvel/ui/design-system/button";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { QuestionSheet } from "../QuestionSheet";
import { DeviceSelection } from "./DeviceSelection";
import { EditIcon } from "./EditIcon";
import type { GroupDraft } from "./useGroupDraft";
import type { LeaveQuestion } from "./useLeaveQuestion";

interface GroupFormProps {
  home: HomeGroups;
  groupId?: string;
  /**
   * The draft also gets hold of the name field through its nameField ref, which is how confirmName
   * can move the focus there. Without that ref on the TextField, a refused name would leave the
   * focus where it was.
   */
  draft: GroupDraft;
  isSending: boolean;
  question: LeaveQuestion;
  /**
   * Serves two places: the footer takes the whole of it, while the question's primary button
   * borrows the label and onPress. Saving from the question therefore runs the same steps as
   * saving from the footer.
   */
  button: Pick<TextButtonProps, "label" | "disabled"> & { onPress(): void };
}

export function GroupForm({ home, groupId, draft, isSending, question, button }: GroupFormProps) {
  const styles = useStyles();
  const { labels } = home;
  // The number is taken out of the style because the footer adds Space.sm to it; a second
  // paddingBottom would replace the first instead of adding up.
  const { paddingBottom } = useBottomPaddingStyle();

  // Handed to the list as an element, not as a component made during render. A new component type
  // on each render would remount the text field and lose its focus while the customer types.
  const header = (
    <View style={styles.header}>
      <EditIcon
        icon={draft.values.imageName}
        labels={labels}
        disabled={isSending}
        onIconChange={(imageName) => draft.change({ imageName })}
      />
      <TextField
        ref={draft.nameField}
        type="generic"
        required
        label={labels.groupNamePlaceholder}
        value={draft.values.name}
        onChangeText={(name) => draft.change({ name: withPlainSigns(name) })}
        customValidation={draft.checkName}
        isError={draft.showNameError}
        disabled={isSending}
      />
      <View style={styles.heading}>
        <Text role="heading" aria-level={2} styleName="headingSmBold" text={labels.selectDevicesHeader} />
        <Text styleName="bodySmRegular" text={labels.selectDeviceDesc} customStyle={styles.subtle} />
      </View>
    </View>
  );

  // In the question, closing the sheet means staying with the draft untouched, and the secondary
  // button leaves the screen without saving.
  return (
    <KeyboardAvoider style={styles.page}>
      <DeviceSelection
        {...{ home, groupId, header }}
        selection={draft.values}
        onToggle={draft.toggleDevice}
        disabled={isSending}
      />
      <ScreenFooter style={[styles.footer, { paddingBottom: paddingBottom + Space.sm }]}>
        <Button {...button} showSpinner={isSending} />
      </ScreenFooter>
      <QuestionSheet
        isVisible={question.isAsked}
        title={labels.unsavedChangesTitle}
        description={labels.unsavedChangesDesc}
        closeLabel={labels.close}
        primaryButton={{ text: button.label, onPress: button.onPress }}
        secondaryButton={{ text: labels.discardChanges, onPress: question.leave }}
        onClose={question.stay}
      />
    </KeyboardAvoider>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  header: { gap: Space.lg, paddingTop: Space.lg },
  heading: { gap: Space._2Xs },
  subtle: { color: colors.textBodySubtle },
  footer: {
    paddingHorizontal: Space.lg,
    paddingTop: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
  },
}));
