/*
 * Lays out the inside of the refresh window: a circle with a spinner or a pictogram, the title and
 * message, and an optional button that leads to the assistant. It keeps no state; the caller
 * passes new texts and isLoading as the refresh moves on. Empty texts leave out their element, so
 * one layout serves every stage.
 */
import { askForHelp } from "@quarvel/features/assistant/entry";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { Spoken } from "@quarvel/ui/page-pieces";
import { ScrollView, View } from "react-native";
import type { RefreshStageTexts } from "./refreshStages";

const PICTOGRAM_SIZE = 64;
/**
 * Twice the pictogram's size, which leaves 32 on each side of it.
 */
const PICTOGRAM_CONTAINER_SIZE = 128;

type ModalContentViewProps = Pick<RefreshStageTexts, "icon" | "title" | "message" | "chatWithUs"> & {
  isLoading: boolean;
  onClose: () => void;
};

export function ModalContentView({
  icon,
  title,
  message,
  isLoading,
  chatWithUs,
  onClose,
}: ModalContentViewProps) {
  const styles = useStyles();

  // Closes the window first, so that the assistant isn't opened while the full-screen window is
  // still wanted. onClose is the caller's plain function and not the hook's handleClose, so the
  // stored refresh stays as it is.
  function leaveForAssistant(linkName: string) {
    onClose();
    askForHelp(linkName);
  }

  // The spoken words drop empty parts before joining, so a title without a message is read as the
  // title alone, with no stray ". " behind it.
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <View style={styles.circle}>
        {isLoading ? (
          <LoadingIndicator variation="spinner" size={IconSize._3XL} />
        ) : (
          <MyQuarvelPictogramByName name={icon} size={PICTOGRAM_SIZE} colorKey="iconNeutral" />
        )}
      </View>
      <Spoken isStatus words={[title, message].filter(Boolean).join(". ")} style={styles.words}>
        {!!title && (
          <Text styleName="headingLgBold" accessibilityRole="header" text={title} customStyle={styles.text} />
        )}
        {!!message && <Text styleName="bodyBaseRegular" text={message} customStyle={styles.text} />}
      </Spoken>
      {!!chatWithUs && (
        <Button
          variant="frameless"
          label={chatWithUs}
          showChevron
          onPress={() => leaveForAssistant(chatWithUs)}
        />
      )}
    </ScrollView>
  );
}

/**
 * flexGrow lets the column fill the window, which centers short content, and still lets longer
 * content grow and scroll. As the column centers its children, `words` has to stretch itself to
 * get the full width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  column: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: Space.lg,
    paddingVertical: Space.lg,
  },
  circle: {
    width: PICTOGRAM_CONTAINER_SIZE,
    height: PICTOGRAM_CONTAINER_SIZE,
    borderRadius: BorderRadius.full,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.iconContainedBackplate,
  },
  words: { alignSelf: "stretch", gap: Space.xs },
  text: { textAlign: "center", color: colors.textHeading },
}));
