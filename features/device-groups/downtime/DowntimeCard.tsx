/*
 * Draws two bordered cards: one shows a schedule with its name, days, hours and switch, the other
 * starts a new schedule. Neither keeps state: values and flags come in as props, and presses go
 * back out through callbacks, so the parent decides what a press changes. Both take their styles
 * from the hook at the end, which builds them from the theme's colours.
 */
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { daysText, hoursText } from "@quarvel/features/home-network/downtimes";
import type { Downtime } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

interface DowntimeCardProps {
  downtime: Downtime;
  labels: GroupLabels;
  showLoader?: boolean;
  /**
   * Blocks both the edit press and the switch. The spinner has its own flag, so a card can be
   * blocked without showing one.
   */
  disabled?: boolean;
  /** Told the switch's new value. */
  onToggle(enabled: boolean): void;
  onEditPress(): void;
}

/**
 * The switch stands beside the pressable words, not inside them, so turning it does not open the
 * editor as well.
 */
export function DowntimeCard({
  downtime,
  labels,
  showLoader,
  disabled,
  onToggle,
  onEditPress,
}: DowntimeCardProps) {
  const styles = useStyles();
  // An empty name falls back to the label. The result also names the switch for screen readers,
  // which would otherwise have no words for it.
  const name = downtime.name || labels.unNamedDowntime;

  return (
    <View style={styles.card}>
      <PressableSurface
        disabled={disabled}
        onPress={onEditPress}
        style={(pressed) => [styles.words, pressed && styles.pressed]}
      >
        <View style={styles.title}>
          <Text styleName="headingXsMedium" text={name} customStyle={styles.name} />
          <MyQuarvelIcons.Pencil size={IconSize._SM} colorKey="iconLink" />
        </View>
        <Text styleName="bodySmRegular" text={daysText(downtime.days)} customStyle={styles.when} />
        <Text styleName="bodySmRegular" text={hoursText(downtime)} customStyle={styles.when} />
      </PressableSurface>
      {showLoader && <LoadingIndicator size={IconSize._MD} />}
      <View>
        <Toggle
          accessibilityLabel={name}
          value={downtime.enabled}
          disabled={disabled}
          onValueChange={onToggle}
        />
      </View>
    </View>
  );
}

interface CreateDowntimeCardProps {
  labels: GroupLabels;
  isLoading?: boolean;
  disabled?: boolean;
  onCreateNewDowntimePress(): void;
}

export function CreateDowntimeCard({
  labels,
  isLoading,
  disabled,
  onCreateNewDowntimePress,
}: CreateDowntimeCardProps) {
  // The create style must come after the card style in the array below, because later entries win:
  // it turns the row into a column.
  const styles = useStyles();
  return (
    <PressableSurface
      disabled={disabled}
      onPress={onCreateNewDowntimePress}
      style={(pressed) => [styles.card, styles.create, pressed && styles.pressed]}
    >
      {isLoading ? (
        <LoadingIndicator size={IconSize._LG} />
      ) : (
        <MyQuarvelIcons.PlusCircleFilled size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />
      )}
      <Text
        styleName="headingSmMedium"
        text={labels.createNewDowntimeSchedule}
        customStyle={[styles.name, styles.centred]}
      />
    </PressableSurface>
  );
}

/**
 * The words take the free width and so push the switch to the far edge. A long name shrinks, which
 * keeps the pencil in the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    ...BoxShadow.shadowSm,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  create: { minHeight: 152, flexDirection: "column", justifyContent: "center" },
  centred: { textAlign: "center" },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  title: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  name: { flexShrink: 1, color: colors.textHeading },
  when: { color: colors.textBodySubtle },
}));
