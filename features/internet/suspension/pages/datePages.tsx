/*
 * Lets the customer pick the first day of a suspension and the day service is restored, in two
 * variants: free choice with date pickers, or a fixed number of days starting today. Both keep the
 * choice in local state, derive `start` and `restore` from it on each render within the limits
 * from the store, and pass the two to `DatesFrame`. That frame draws the page and, on Continue,
 * merges the dates into the route params and opens the review page, so account number and reason
 * code travel along untouched.
 */
import { useAppSelector } from "@quarvel/core/store";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { DatePicker } from "@quarvel/ui/design-system/date-picker";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ChoiceCard, Row, Rows, Sheet, Words } from "@quarvel/ui/page-pieces";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  addDaysForDate,
  createDateAndAddDays,
  formatDateForDisplaying,
  restoreDayFor,
  restoreRange,
} from "../dates";
import { selectLimits, selectReasonCodeList } from "../state";
import { text, wordsOf } from "../texts";
import { ProgressBarModal } from "./ProgressBarModal";

type DatesPageProps = ScreenProps<"SelfServiceSuspensionNativePage" | "SelfServiceSuspensionPage">;

/** Any first and last day within the limits. */
export function SelfServiceSuspensionNativePage(props: DatesPageProps) {
  const limits = useAppSelector(selectLimits);
  // The initializer is a function, so tomorrow is worked out once on mount and not on later
  // renders.
  const [start, setStart] = useState(() => createDateAndAddDays(1));
  // Holds what was picked, not what is shown. `restoreDayFor` fits it to the limits on each
  // render, so moving the start never leaves a restore day out of range, and the wish itself is
  // kept. With 30 to 60 days and a start on January 1, a wish for January 20 shows January 31, and
  // one for January 45, that is February 14, stays as it is.
  const [wishedRestore, setWishedRestore] = useState<Date>();
  const restore = restoreDayFor(start, wishedRestore, limits);

  return (
    <DatesFrame {...props} start={start} restore={restore}>
      <Rows>
        <DayRow
          label={text("suspension.startsOn")}
          day={start}
          first={new Date()}
          last={createDateAndAddDays(limits.latestStart)}
          onChange={setStart}
        />
        <DayRow
          label={text("suspension.restoresOn")}
          day={restore}
          {...restoreRange(start, limits)}
          onChange={setWishedRestore}
        />
      </Rows>
    </DatesFrame>
  );
}

/**
 * Candidates only: the page drops those outside the limits and puts the minimum in front.
 */
const LENGTHS_IN_DAYS = [30, 60, 90, 180];

/** The earlier page: from today, for one of a few lengths. */
export function SelfServiceSuspensionPage(props: DatesPageProps) {
  const { minDays, maxDays } = useAppSelector(selectLimits);
  // Starts with the minimum, which is also the first entry of `lengths`, so one card is chosen
  // from the beginning.
  const [days, setDays] = useState(minDays);
  // The comparison with `minDays` is strict because the minimum is already in front; `>=` would
  // list it twice and give two cards the same key. Limits of 45 and 120 days yield 45, 60 and 90,
  // the usual 30 and 180 yield all four lengths.
  const lengths = [minDays, ...LENGTHS_IN_DAYS.filter((length) => length > minDays && length <= maxDays)];
  // Taken anew on each render, so a page left open past midnight moves to the new day the next
  // time it renders.
  const start = new Date();

  return (
    <DatesFrame {...props} start={start} restore={addDaysForDate(days, start)}>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {lengths.map((count) => (
          <ChoiceCard key={count} isChosen={count === days} onPress={() => setDays(count)}>
            <Words styleName="headingXsMedium" text={text("suspension.days", { count })} />
            <Words
              styleName="bodySmRegular"
              color="textBodySubtle"
              text={text("suspension.until", { date: formatDateForDisplaying(addDaysForDate(count, start)) })}
            />
          </ChoiceCard>
        ))}
      </View>
    </DatesFrame>
  );
}

function DatesFrame({
  route,
  navigation,
  start,
  restore,
  children,
}: DatesPageProps & { start: Date; restore: Date; children: ReactNode }) {
  const labels = wordsOf("dates", useAppSelector(selectReasonCodeList)?.labels);
  // Dates go into the params as milliseconds, not as `Date` objects, which keeps the params plain
  // data. They come after the spread, so they replace dates already present in the route.
  const request = { ...route.params, requestedDate: start.getTime(), autoRestoreDate: restore.getTime() };
  return (
    <ProgressBarModal
      testID={route.name}
      headerText={labels.datesTitle}
      subTitle={labels.datesSubTitle}
      footer={
        <>
          <Button
            label={text("suspension.continue")}
            onPress={() => navigation.navigate(Screens.SELF_SERVICE_SUSPENSION_NATIVE_SUBMIT_PAGE, request)}
          />
          <Button variant="frameless" label={text("suspension.back")} onPress={navigation.goBack} />
        </>
      }
    >
      {children}
    </ProgressBarModal>
  );
}

interface DayRowProps {
  label: string;
  day: Date;
  first: Date;
  last: Date;
  onChange: (day: Date) => void;
}

function DayRow({ label, day, first, last, onChange }: DayRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Choosing a day closes the sheet at once. Closing it by other means skips `onChange`, and the
  // earlier day stays.
  function pick(picked: Date) {
    onChange(picked);
    setIsOpen(false);
  }
  return (
    <>
      <Row
        icon={<MyQuarvelIcons.Calendar1 size={IconSize._MD} />}
        title={label}
        description={formatDateForDisplaying(day)}
        onPress={() => setIsOpen(true)}
      />
      <Sheet isVisible={isOpen} headerText={label} onCloseModal={() => setIsOpen(false)}>
        <DatePicker
          selectedDateToMark={day}
          firstDateAllowedForSelection={first}
          lastDateAllowedForSelection={last}
          onDateSelected={pick}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({ options: { gap: Space.sm } });
