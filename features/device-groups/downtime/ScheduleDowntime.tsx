/*
 * Holds a schedule as a draft while it is edited, and hands it to onSave once it has a day, two
 * different times, a valid name and no duplicate. The draft is this component's own state, so
 * nothing reaches the parent before the button is pressed. Problems stay unspoken until the first
 * try to save, and from then on follow each change.
 */
import { withPlainSigns } from "@quarvel/core/utils/pure";
import { validateDeviceGroupName } from "@quarvel/features/device-groups/actions";
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import {
  DaysPicker,
  normalizeAmPmString,
  TimeScheduler,
  WhoseClock,
} from "@quarvel/features/home-network/downtimes";
import { type Downtime, WEEKDAYS } from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { DeleteTextBtn } from "./DeleteTextBtn";

const DUPLICATE_NOTICE_MS = 5000;
const EVERY_NIGHT: Downtime = {
  name: "",
  days: [...WEEKDAYS],
  startTime: "9:00pm",
  endTime: "7:00am",
  enabled: true,
};

/**
 * Returns the label key of the first problem, or undefined. Days are checked before times, so a
 * schedule lacking both reports the days.
 */
function scheduleProblem({ days, startTime, endTime }: Downtime) {
  if (days.length === 0) return "noDaysError";
  // The back end may have lost one.
  if (!startTime || !endTime) return "sameTimesError";
  // Only equal times are refused. An end earlier than the start passes, as from 9:00pm to 7:00am.
  return normalizeAmPmString(startTime) === normalizeAmPmString(endTime) ? "sameTimesError" : undefined;
}

interface ScheduleDowntimeProps {
  labels: GroupLabels;
  firstValues?: Downtime;
  isDuplicate(downtime: Downtime): boolean;
  onSave(downtime: Downtime): void;
  /** Given for a schedule that exists already. */
  onDelete?(): void;
}

export function ScheduleDowntime({
  labels,
  firstValues = EVERY_NIGHT,
  isDuplicate,
  onSave,
  onDelete,
}: ScheduleDowntimeProps) {
  const styles = useStyles();
  // Read on mount only. Later changes of firstValues do not reach the form, so the parent must
  // give it a new key to start over.
  const [downtime, setDowntime] = useState(firstValues);
  // Merges into the latest draft and makes a new object each time. The duplicate notice relies on
  // that new identity.
  const change = (changes: Partial<Downtime>) => setDowntime((before) => ({ ...before, ...changes }));
  const [wasTried, setWasTried] = useState(false);
  // The wrapper object is new at each refused save, even for the same draft, so the effect below
  // runs again and restarts the timer. Refused at 0 and again at 3 seconds, the notice goes at 8
  // seconds, not at 5.
  const [duplicate, setDuplicate] = useState<{ downtime: Downtime }>();
  useEffect(() => {
    if (!duplicate) return;
    const timer = setTimeout(() => setDuplicate(undefined), DUPLICATE_NOTICE_MS);
    // Clears the old timer before the next one starts, and on unmount.
    return () => clearTimeout(timer);
  }, [duplicate]);

  const messages = { length: labels.nameLengthError, invalidCharacters: labels.nameCharactersError };
  const checkName = (text: string) => validateDeviceGroupName({ text, messages, isRequired: false });
  const isNameValid = checkName(downtime.name).valid;
  const problem = scheduleProblem(downtime);
  // Compared by identity: any edit replaces the draft, so the duplicate notice goes at once
  // without waiting for its timer.
  const shownProblem = (wasTried && problem) || (duplicate?.downtime === downtime && "duplicateDowntime");

  function save() {
    setWasTried(true);
    // An invalid name has no entry in shownProblem. It is marked at the text field instead.
    if (problem || !isNameValid) return;
    if (isDuplicate(downtime)) setDuplicate({ downtime });
    else onSave({ ...downtime, name: downtime.name.trim() });
  }

  const timeRow = (key: "startTime" | "endTime", label = "") => (
    <TimeScheduler
      label={label}
      labels={labels}
      time={downtime[key]}
      onTimeChange={(time) => change({ [key]: time })}
    />
  );

  return (
    <View style={styles.form}>
      <TextField
        type="generic"
        label={labels.downtimeNamePlaceholder}
        value={downtime.name}
        onChangeText={(name) => change({ name: withPlainSigns(name) })}
        customValidation={checkName}
        isError={wasTried && !isNameValid}
      />
      <Toggle
        title={labels.downtimeSwitch}
        value={downtime.enabled}
        onValueChange={(enabled) => change({ enabled })}
      />
      <View style={styles.divider} />
      <DaysPicker
        title={labels.downtimeDays}
        days={downtime.days}
        hasError={shownProblem === "noDaysError"}
        onChange={(days) => change({ days })}
      />
      <View>
        {timeRow("startTime", labels.downtimeStart)}
        {timeRow("endTime", labels.downtimeEnd)}
        <WhoseClock />
      </View>
      {shownProblem ? (
        <InlineMessage isSpoken preset="warning" showBackplate message={labels[shownProblem]} />
      ) : (
        <Text styleName="bodySmRegular" text={labels.downtimeDisclaimer} customStyle={styles.disclaimer} />
      )}
      <Button label={onDelete ? labels.saveDowntimeLabel : labels.createDowntimeLabel} onPress={save} />
      {onDelete && <DeleteTextBtn label={labels.deleteDowntimeLabel} onPress={onDelete} />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  form: { gap: Space.sm },
  divider: { height: BorderWidth.md, backgroundColor: colors.uiContainersStroke },
  disclaimer: {
    padding: Space.md,
    borderRadius: BorderRadius._16,
    overflow: "hidden",
    backgroundColor: colors.uiContainersNestedGray,
    color: colors.textBodySubtle,
  },
}));
