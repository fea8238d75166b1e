import { useAppSelector } from "@quarvel/core/store";
import type { CalendarDay } from "@quarvel/core/utils/pure";
import {
  billAndPaymentDispatch,
  paymentArrangementCalendarDataSelector,
  setPaymentArrangementCalendarData,
} from "@quarvel/features/payments/state";

// The payment page and the arrangement flow both choose the day, so it lives in the store.

export const savePaymentDay = (selectedDate: CalendarDay): void =>
  void billAndPaymentDispatch(setPaymentArrangementCalendarData({ selectedDate }));

export const clearPaymentArrangementDate = (): void =>
  void billAndPaymentDispatch(setPaymentArrangementCalendarData({}));

export const useSavedPaymentDay = (): CalendarDay | undefined =>
  useAppSelector(paymentArrangementCalendarDataSelector).selectedDate;
