/*
 * Lets the customer type a payment day or pick it from a calendar, and keeps the two in step. The
 * typed text is the source: readTypedDate derives the day and any problem from it on each render,
 * and the continue button hands that day to validDateNavigate. A pick in the calendar rewrites the
 * text, and a typed day that fits restarts the calendar.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import { sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import { formatDay } from "@quarvel/features/payments/dates";
import { HelpLine } from "@quarvel/features/payments/parts";
import { PaymentDayPicker } from "@quarvel/features/payments/pay";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { useLabel } from "../labels";
import { arrangeDateInputFieldTestId } from "../testIds";
import { formatTypedDate, padTypedDate, readTypedDate, TYPED_DATE_LENGTH, typedFormOf } from "../typedDate";
import { ArrangementPage } from "./ArrangementPage";
import { validDateNavigate } from "./validDateNavigate";

export function PaymentArrangementDateModal({
  route: { params },
}: ScreenProps<"PaymentArrangementDateModal">) {
  const styles = useStyles();
  const label = useLabel();
  const { maxDate } = params;
  const [typed, setTyped] = useState(typedFormOf(maxDate));
  // The calendar keeps what is picked in it, and begins anew with a day that is typed.
  const [calendar, setCalendar] = useState({ day: maxDate, key: 0 });
  // Together with the length of the entry this decides when a problem is shown: a short entry
  // stays without an error until the field loses focus.
  const [wasLeft, setWasLeft] = useState(false);
  // Judged without maxDate, so a day can't be turned down here for being too late;
  // validDateNavigate gets it together with params.
  const { day, problem } = readTypedDate(typed, Tempo.today());
  // A date that is still being typed is not wrong yet.
  const message = problem && (wasLeft || typed.length === TYPED_DATE_LENGTH) ? label(problem) : undefined;
  const onContinue = () => day && validDateNavigate(day, params);

  function onType(text: string) {
    const entry = formatTypedDate(text);
    setTyped(entry);
    // Reads the new entry, since typed keeps its old value until the next render. A day past
    // maxDate leaves the calendar alone, because the picker ends there. Any other day raises the
    // key, say from 0 to 1, and a changed key makes React build the picker anew with that day.
    const { day: typedDay } = readTypedDate(entry, Tempo.today());
    if (typedDay && typedDay <= maxDate) setCalendar(({ key }) => ({ day: typedDay, key: key + 1 }));
  }

  function seeMoreOptionsOnPress() {
    // The label's text has a slot, [ban], that takes the account number.
    const url = label("moreOptionsCtaUrl").replace("[ban]", params.accountNumber);
    sendAnalyticsLinkClick(url, label("arrangeFooterCTA"));
    urlNavigationHandler.navigateToURL({ urlToNavTo: url, inFocus: { ban: params.accountNumber } });
  }

  // In the picker, onPick changes the text but not calendar.key, so a pick doesn't rebuild the
  // calendar it was made in. The first day on offer is tomorrow.
  return (
    <ArrangementPage
      foot={
        <>
          <HelpLine
            text={label("supportText")}
            linkText={label("arrangeFooterCTA")}
            onPress={seeMoreOptionsOnPress}
          />
          <Button label={label("continueCTA")} disabled={!day} onPress={onContinue} />
        </>
      }
    >
      <Text role="heading" styleName="headingLgBold" text={label("dateTitle")} />
      <Text styleName="bodyBaseRegular" text={label("dateSubHeading")} />
      <Text styleName="bodySmRegular" text={label("dateDisclosure")} customStyle={styles.disclosure} />
      <TextField
        testID={arrangeDateInputFieldTestId}
        type="generic"
        label={label("inputFieldText")}
        keyboardType="number-pad"
        maxLength={TYPED_DATE_LENGTH}
        value={typed}
        onChangeText={onType}
        onFocus={() => setWasLeft(false)}
        onBlur={() => {
          // Passed as an updater, padTypedDate works on the latest text and not on the one this
          // render saw.
          setTyped(padTypedDate);
          setWasLeft(true);
        }}
        onSubmitEditing={onContinue}
        isError={message !== undefined}
        customValidation={() => ({ valid: !message, message })}
        trailingIcon={
          message && <MyQuarvelIconByName name="ExclamationCircle" size={Space.lg} colorKey="iconUrgent" />
        }
      />
      <Text styleName="bodyBaseMedium" text={label("chooseByText", formatDay(maxDate))} />
      <PaymentDayPicker
        key={calendar.key}
        day={calendar.day}
        firstDay={Tempo.addDays(Tempo.today(), 1)}
        lastDay={maxDate}
        dueDay={params.billDueDate}
        onPick={(picked) => setTyped(typedFormOf(picked))}
      />
    </ArrangementPage>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  disclosure: { marginBottom: Space.md, color: colors.textBodySubtle },
}));
