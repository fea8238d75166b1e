import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { ModalTray } from "@quarvel/ui/library/modal";
import { Pressable, ScrollView } from "react-native";
import { text } from "../texts";

export interface TrayOption {
  id: string;
  value: string;
  onSelect: () => void;
}

interface TessalyModalTrayProps {
  header: string;
  show: boolean;
  options: TrayOption[];
  onDismiss: () => void;
}

export function TessalyModalTray({ header, show, options, onDismiss }: TessalyModalTrayProps) {
  const styles = useStyles();
  return (
    <ModalTray
      isVisible={show}
      accessibilityLabel={header}
      leftAction={{ text: text("tessaly.cancel"), onPress: onDismiss }}
      modalCloseRequest={onDismiss}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" styleName="headingLgBold" customStyle={styles.header} text={header} />
        {options.map(({ id, value, onSelect }) => (
          <Pressable
            key={id}
            role="button"
            onPress={onSelect}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          >
            <Text styleName="bodyBaseRegular" text={value} />
          </Pressable>
        ))}
      </ScrollView>
    </ModalTray>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { paddingBottom: Space.lg },
  header: { marginBottom: Space.sm },
  option: {
    paddingVertical: Space.md,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  pressed: { opacity: Opacity._80 },
}));
