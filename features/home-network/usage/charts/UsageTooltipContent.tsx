/*
 * Lays out the inside of a chart's tooltip, an amount above its moment with a close button beside
 * them. It keeps no state and formats nothing: the chart passes finished words, and clears its
 * open point when the button calls back.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { text } from "../texts";

interface UsageTooltipContentProps {
  title: string;
  moment: string;
  onClose: () => void;
}

/** Its words keep their size, as all in a chart do: the point's button says the same. */
export function UsageTooltipContent({ title, moment, onClose }: UsageTooltipContentProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" allowFontScaling={false} customStyle={styles.text} text={title} />
        <Text styleName="bodyXsRegular" allowFontScaling={false} customStyle={styles.text} text={moment} />
      </View>
      <Pressable role="button" aria-label={text("networkUsage.close")} onPress={onClose} style={styles.close}>
        <MyQuarvelIcons.Close size={IconSize._SM} colorKey="iconInverseNeutral" />
      </Pressable>
    </View>
  );
}

/**
 * The 44 by 44 box, not the smaller icon, takes the press. The vertical padding belongs to the
 * words alone, since on the row it would be added to the height of that box.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row" },
  words: { paddingVertical: Space.xs, paddingLeft: Space.sm },
  text: { color: colors.textInverseHeading },
  close: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
}));
