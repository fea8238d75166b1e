import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import type { SmartDeviceState } from "../smartHome";
import { text } from "../texts";

const WORDS = { starter: ["When", "is"], action: ["Set", "to"] } as const;

/** "When … is …" or "Set … to …" */
export const predicatesOf = (kind: keyof typeof WORDS) =>
  WORDS[kind].map((word) => text(`tessaly.rules.${word}`));

interface TessalySmartRulesContentProps {
  kind: keyof typeof WORDS;
  /** Nothing while no device is chosen. */
  deviceName?: string;
  deviceState: SmartDeviceState;
  onChoose: (what: "device" | "state") => void;
  onRemove?: () => void;
}

/** One line of a rule, as a sentence with two blanks to fill. */
export function TessalySmartRulesContent({
  kind,
  deviceName,
  deviceState,
  onChoose,
  onRemove,
}: TessalySmartRulesContentProps) {
  const styles = useStyles();
  const [firstPredicate = "", secondPredicate = ""] = predicatesOf(kind);
  const choose = useUnlessHeld(onChoose);
  const remove = useUnlessHeld(() => onRemove?.());
  return (
    <View style={styles.line}>
      <View style={styles.top}>
        <Text styleName="bodyLgMedium" text={text(`tessaly.rules.${kind}`)} />
        {onRemove && (
          <Pressable
            role="button"
            aria-label={[text("tessaly.rules.removeAction"), deviceName].filter(Boolean).join(": ")}
            onPress={remove}
            style={styles.remove}
          >
            <MyQuarvelIcons.Trash size={IconSize._MD} colorKey="iconLink" />
          </Pressable>
        )}
      </View>
      <View style={styles.sentence}>
        <Blank
          predicate={firstPredicate}
          value={deviceName || text("tessaly.states.None")}
          onPress={() => choose("device")}
        />
        <Blank
          predicate={secondPredicate}
          deviceName={deviceName}
          value={text(`tessaly.states.${deviceState}`)}
          isDisabled={!deviceName}
          onPress={() => choose("state")}
        />
      </View>
    </View>
  );
}

interface BlankProps {
  /** Whose state it is. A rule has several. */
  deviceName?: string;
  predicate: string;
  value: string;
  isDisabled?: boolean;
  onPress: () => void;
}

function Blank({ deviceName, predicate, value, isDisabled, onPress }: BlankProps) {
  const styles = useStyles();
  return (
    <View style={styles.blank}>
      <Text aria-hidden styleName="bodyBaseRegular" text={predicate} />
      <Pressable
        role="button"
        aria-label={[deviceName, `${predicate} ${value}`].filter(Boolean).join(", ")}
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.pill, isDisabled && styles.disabled]}
      >
        <Text styleName="bodySmMedium" customStyle={styles.value} text={value} />
        <MyQuarvelIcons.ChevronDown size={IconSize._SM} colorKey="iconLink" />
      </Pressable>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  line: { gap: Space.xs, paddingVertical: Space.md },
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  remove: {
    width: 44,
    height: 44,
    marginVertical: -Space.sm,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  sentence: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  blank: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: Space.xs },
  pill: {
    flexShrink: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingHorizontal: Space.sm,
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  value: { flexShrink: 1, color: colors.textLink },
  disabled: { opacity: 0.5 },
}));
