/*
 * Builds a registry of icons by passing outline glyphs and drawing options to glyphIcon once, at
 * module load. Glyphs come from the outlines set or, for a few, from the hand-drawn set. Calendar1
 * is the exception among the entries: it is a function that chooses between three ready-made
 * calendars by size.
 */
import { glyphIcon as icon } from "@quarvel/ui/icons/frame";
import { drawn, outlines as o } from "@quarvel/ui/icons/outlines";

/**
 * These three are made outside Calendar1, which calls them as plain functions and passes its own
 * props through unchanged.
 */
const SmallCalendar = icon(o.calendarBlankBold, { canvas: 16 });
const MiddleCalendar = icon(o.calendar);
const LargeCalendar = icon(o.calendarDotsThin, { canvas: 64 });

/** The larger a calendar is drawn, the more detail it shows. */
function Calendar1(props: Parameters<typeof MiddleCalendar>[0]) {
  // Number lets "16" match like 16. A missing size becomes NaN, matches nothing and gives the
  // middle calendar. The matches are exact: 48 and 64 give the large one, but 32 or 50 the middle
  // one.
  const size = Number(props.size);
  if (size === 16) return SmallCalendar(props);
  return size === 48 || size === 64 ? LargeCalendar(props) : MiddleCalendar(props);
}

/** The icons that the registry holds under their names. */
export const registryEntries = {
  Ai: icon(o.sparkles, { canvas: 24, paint: "fill" }),
  ArrowLeft: icon(o.arrowLeft, { canvas: 24 }),
  ArrowRightCircle: icon(o.arrowCircleRight, { paint: "fill" }),
  ArrowRightIcon24: icon(o.arrowRight, { canvas: [24, 25] }),
  ArrowsVertical1: icon(o.arrowsDownUp, { isKeyOnly: true }),
  ArrowUpCircleFilled: icon(o.arrowCircleUpFill, { canvas: 24 }),
  BatteryCharging: icon(o.batteryCharging, { canvas: 24 }),
  Bell: icon(o.bell),
  Bill: icon(o.fileDollar),
  Box: icon(o.archive),
  Calendar2: icon(o.calendarDots),
  Calendar1,
  CallPull: icon(o.phoneIncoming),
  Camera: icon(o.camera, { canvas: 24 }),
  Check: icon(o.check),
  CheckCircle: icon(o.checkCircle),
  ChevronRight: icon(drawn.caretRightThin, { canvas: 16 }),
  Clock: icon(o.clock, { canvas: 24 }),
  ClockAlarm: icon(o.alarm),
  CreditCard1: icon(o.creditCard),
  CreditCard2: icon(o.cardholder),
  Devices2: icon(drawn.laptopPhone),
  ErrorIcon: icon(o.warningCircleFill, { canvas: 24 }),
  ExclamationCircle: icon(o.warningCircle, { canvas: 24 }),
  ExclamationTriangle: icon(o.warning, { canvas: 24 }),
  Eye: icon(o.eye),
  EyeOff: icon(o.eyeSlash),
  File: icon(o.file),
  FingerId: icon(o.fingerprint),
  MinusCircle: icon(o.minusCircle, { isKeyOnly: true }),
  SuccessIcon: icon(o.checkCircleFill, { canvas: 24 }),
  Upload: icon(o.arrowLineUp, { isKeyOnly: true }),
  Usage: icon(o.chartBar),
  WarningIcon: icon(o.warningFill, { canvas: [22, 19] }),
};
