import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable } from "react-native";
import { useProfileStyles } from "../styles";

interface AddRowProps {
  label: string;
  /** No row stands above it. */
  isAlone: boolean;
  onPress(): void;
}

/** The last row of a card: it adds one more. */
export function AddRow({ label, isAlone, onPress }: AddRowProps) {
  const styles = useProfileStyles();
  const { iconLink } = useColors();
  return (
    <Pressable role="button" onPress={onPress} style={[styles.row, !isAlone && styles.underAnother]}>
      <MyQuarvelIcons.PlusCircle size={IconSize._MD} color={iconLink} />
      <Text styleName="bodyBaseMedium" customStyle={[styles.words, styles.link]} text={label} />
    </Pressable>
  );
}
