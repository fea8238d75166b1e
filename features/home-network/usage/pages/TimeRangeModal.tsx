/*
 * Lets the user pick a day or a run of days from the last seven in a bottom sheet. Days keeps the
 * choice as places in its list, changes it through afterDayPress, and turns it into a start and
 * end entry only for saving. Nothing leaves the sheet before the save button is pressed.
 */
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { Tempo } from "@quarvel/core/utils/pure";
import {
  afterDayPress,
  getLast7DaysData,
  type UsageDateRange,
} from "@quarvel/features/home-network/usage-data";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { text } from "../texts";

interface DaysProps {
  /** The span in view, with which the sheet opens. */
  span?: UsageDateRange;
  /**
   * Gets entries of the sheet's own day list, both set; for a single day the start and the end are
   * the same entry.
   */
  onSave: (span: UsageDateRange) => void;
}

interface TimeRangeModalProps extends DaysProps {
  isVisible: boolean;
  /**
   * Tells how the sheet was dismissed. Saving calls only onSave, so hiding the sheet after a save
   * is up to the owner of isVisible.
   */
  onClose: (by: "button" | "swipe") => void;
}

export function TimeRangeModal({ isVisible, onClose, ...days }: TimeRangeModalProps) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={() => onClose("button")}
      onSwipeClose={() => onClose("swipe")}
      headerText={text("networkUsage.days.open")}
      accessibilityCloseButtonLabel={text("networkUsage.close")}
    >
      <Days {...days} />
    </Modal>
  );
}

function Days({ span, onSave }: DaysProps) {
  const styles = useStyles();
  const columns = useIsTextLarge() ? styles.twoColumns : styles.fourColumns;
  // Built once per mount, so the places in chosen keep pointing at the same days even if the sheet
  // stays open past midnight.
  const [days] = useState(() => getLast7DaysData(getCurrentLanguage(), text("networkUsage.today")));
  // Holds places in days, not dates. A span from the third to the fifth day gives [2, 3, 4]; days
  // of the span outside the list drop out, and no span gives an empty choice. The initialiser runs
  // on mount only, so a later change of span does not move the choice.
  const [chosen, setChosen] = useState(() => {
    if (!span) return [];
    const [first, last] = [Tempo.localDay(span.startDate.timestamp), Tempo.localDay(span.endDate.timestamp)];
    // The listed days pass through the same conversion as the span's ends, so both sides are
    // compared as local days and the time of day in a timestamp plays no part.
    const calendarDays = days.map(({ timestamp }) => Tempo.localDay(timestamp));
    return calendarDays.flatMap((day, place) => (day >= first && day <= last ? place : []));
  });
  // Filtering days, rather than mapping over chosen, keeps the list's order whatever the order of
  // the presses. Places [2, 3, 4] give the third day as start and the fifth as end; an empty
  // choice leaves both undefined, which disables the button.
  const chosenDays = days.filter((_, place) => chosen.includes(place));
  const [startDate, endDate] = [chosenDays[0], chosenDays.at(-1)];

  return (
    <View style={styles.sheet}>
      <Text styleName="bodyBaseRegular" customStyle={styles.quiet} text={text("networkUsage.days.hint")} />
      <View style={styles.days}>
        {days.map((day, place) => (
          <View key={day.dateLabel} style={[styles.cell, columns]}>
            <ChoicePressable
              kind="checkbox"
              isOn={chosen.includes(place)}
              aria-label={`${day.dayFull} ${day.date}`}
              onPress={() => setChosen(afterDayPress(chosen, place))}
              style={({ pressed }) => [
                styles.day,
                chosen.includes(place) && styles.chosen,
                pressed && styles.pressed,
              ]}
            >
              <Text styleName="headingXsMedium" text={day.dayAbbr} />
              <Text styleName="bodySmRegular" customStyle={styles.quiet} text={day.date} />
            </ChoicePressable>
          </View>
        ))}
      </View>
      <Button
        label={text("networkUsage.days.save")}
        disabled={!startDate}
        onPress={() => startDate && endDate && onSave({ startDate, endDate })}
      />
    </View>
  );
}

/**
 * The negative margin of days cancels the cells' padding at the outer edge, so the grid lines up
 * with the text and button. At 25% seven days fall into rows of four and three, at 50% into two
 * columns. Each day has a border of the same width, chosen or not, so choosing one changes colours
 * without shifting the layout.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  quiet: { color: colors.textBodySubtle },
  days: { flexDirection: "row", flexWrap: "wrap", margin: -Space._2Xs },
  cell: { padding: Space._2Xs },
  fourColumns: { width: "25%" },
  twoColumns: { width: "50%" },
  day: {
    alignItems: "center",
    gap: Space._3Xs,
    paddingVertical: Space.sm,
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.lg,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
}));
