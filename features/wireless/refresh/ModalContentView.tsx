import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { ScrollView, View } from "react-native";
import type { RefreshStageTexts } from "./refreshStages";

const PICTOGRAM_SIZE = 64;
const PICTOGRAM_CONTAINER_SIZE = 128;

type ModalContentViewProps = Pick<RefreshStageTexts, "icon" | "title" | "message"> & { isLoading: boolean };

export function ModalContentView({ icon, title, message, isLoading }: ModalContentViewProps) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <View style={styles.circle}>
        {isLoading ? (
          <LoadingIndicator variation="spinner" size={IconSize._3XL} />
        ) : (
          <MyQuarvelPictogramByName name={icon} size={PICTOGRAM_SIZE} colorKey="iconNeutral" />
        )}
      </View>
      <View aria-live="polite" style={styles.words}>
        {!!title && (
          <Text styleName="headingLgBold" accessibilityRole="header" text={title} customStyle={styles.text} />
        )}
        {!!message && <Text styleName="bodyBaseRegular" text={message} customStyle={styles.text} />}
      </View>
    </ScrollView>
  );
}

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
