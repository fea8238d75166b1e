import { parseMinuteOfDay } from "@quarvel/core/utils/pure";
import { DaysPicker, TimeScheduler, WhoseClock } from "@quarvel/features/home-network/downtimes";
import type { Schedule } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";
import { Problem } from "./NameField";
import { useProfileStyles } from "./styles";
import { text } from "./texts";

interface ScheduleFieldsProps {
  schedule: Schedule;
  onChange(change: Partial<Schedule>): void;
  /** Marks what is still missing. */
  showsErrors: boolean;
  /** Whose clock it runs by; the home's when left out. */
  zone?: string;
}

export function ScheduleFields({ schedule, onChange, showsErrors, zone }: ScheduleFieldsProps) {
  const styles = useProfileStyles();
  const lacksDays = showsErrors && schedule.days.length === 0;
  const [start, end] = [schedule.startTime, schedule.endTime].map(parseMinuteOfDay);
  const row = { minuteStep: 1, hasError: showsErrors } as const;

  return (
    <View style={styles.section}>
      <DaysPicker
        title={text("profiles.downtime.days")}
        days={schedule.days}
        onChange={(days) => onChange({ days })}
        hasError={lacksDays}
      />
      {lacksDays && <Problem message={text("profiles.downtime.chooseDay")} />}
      <TimeScheduler
        {...row}
        label={text("profiles.downtime.start")}
        time={schedule.startTime}
        onTimeChange={(startTime) => onChange({ startTime })}
      />
      <TimeScheduler
        {...row}
        label={text("profiles.downtime.end")}
        time={schedule.endTime}
        suggestedTime="7:00am"
        onTimeChange={(endTime) => onChange({ endTime })}
      />
      {start !== undefined && end !== undefined && end <= start && (
        <Text
          styleName="bodySmRegular"
          customStyle={styles.subtle}
          text={text("profiles.downtime.nextDay")}
        />
      )}
      <WhoseClock zone={zone} />
    </View>
  );
}
