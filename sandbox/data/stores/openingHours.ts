/*
 * Turns the weekly hours of a store into what its record shows: the status at a moment, the hours
 * of each open day, and rows that join neighbouring days. The hours stay whole numbers on a
 * 24-hour clock until they become text, while the status is worked out in minutes since midnight
 * at the store. Weeks, day names and the current day all count from Monday as 0, so their order
 * must stay the same.
 */
import type { OpenCloseLabels, StoreRecord } from "@quarvel/features/store-finder/names";
import { type Language, speaking } from "../../frame/language";

/** Hours of a day, [10, 20]; none on a day off. */
type Day = [opens: number, closes: number] | undefined;
type Week = Day[];

const MINUTES = 60;
const SOON_MINUTES = 60;

/** From Monday on. */
const everyDay = (workday: Day, saturday: Day, sunday: Day): Week => [
  ...Array<Day>(5).fill(workday),
  saturday,
  sunday,
];

/**
 * The street week comes down to two rows, Monday to Saturday and Sunday. In the market week no two
 * neighbours are alike, so it keeps seven and counts as all days different.
 */
export const WEEKS = {
  street: everyDay([10, 20], [10, 20], [12, 18]),
  mall: everyDay([10, 21], [10, 22], [11, 19]),
  office: everyDay([9, 18], [10, 16], undefined),
  market: [
    [10, 18],
    [10, 19],
    [9, 19],
    [10, 20],
    [10, 21],
    [9, 21],
    [11, 17],
  ] satisfies Week,
};

const DAYS = {
  en: ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"],
  es: ["Lunes", "Martes", "Miércoles", "Jueves", "Viernes", "Sábado", "Domingo"],
};

/** "9:00 p.m." in both languages: the app looks for this form. */
const clock = (hour: number) => `${hour % 12 || 12}:00 ${hour < 12 ? "a.m." : "p.m."}`;

const hoursOf = (day: Day, language: Language) =>
  day ? `${clock(day[0])} – ${clock(day[1])}` : speaking({ language })("Closed", "Cerrada");

/** Days that follow each other with the same hours share a row. */
function mappedHours(week: Week, language: Language) {
  const names = DAYS[language];
  const rows: { first: number; last: number; hours: string }[] = [];
  for (const [index, day] of week.entries()) {
    const hours = hoursOf(day, language);
    // Only the row before is compared, so equal days with a different one between them stay apart.
    // On the first day there is no row yet, and a new one is started.
    const row = rows.at(-1);
    if (row?.hours === hours) row.last = index;
    else rows.push({ first: index, last: index, hours });
  }
  // The street week reads "Monday – Saturday" or "Lunes a sábado", with the second day in lower
  // case in Spanish.
  const between = speaking({ language })(" – ", " a ");
  return rows.map(({ first, last, hours }) => ({
    day:
      first === last
        ? names[first]
        : names[first] + between + (language === "es" ? names[last].toLowerCase() : names[last]),
    hours,
  }));
}

/** Days since Monday and minutes since midnight, where the store is. */
function localTime(moment: number, timeZone: string) {
  // The locale stays English whatever the call's language, since the weekday is looked up among
  // the English names. With h23 midnight is hour 0, not 24, which would put it after closing time.
  const format = new Intl.DateTimeFormat("en-US", {
    timeZone,
    weekday: "long",
    hour: "numeric",
    minute: "numeric",
    hourCycle: "h23",
  });
  const parts = Object.fromEntries(format.formatToParts(moment).map(({ type, value }) => [type, value]));
  return {
    today: DAYS.en.indexOf(parts.weekday),
    minute: Number(parts.hour) * MINUTES + Number(parts.minute),
  };
}

const STATUS = {
  Open: { es: "Abierta", color: "textSuccess" },
  "Closing soon": { es: "Cierra pronto", color: "textWarning" },
  Closed: { es: "Cerrada", color: "textHeading" },
} satisfies Record<(typeof OpenCloseLabels)[keyof typeof OpenCloseLabels], object>;

const status = (word: keyof typeof STATUS, text: string, language: Language) => ({
  currentStoreStatusLabel: language === "es" ? STATUS[word].es : word,
  currentStoreStatusText: text,
  currentStoreStatusColor: STATUS[word].color,
});

function statusAt(moment: number, week: Week, timeZone: string, language: Language) {
  const say = speaking({ language });
  const { today, minute } = localTime(moment, timeZone);
  // On a day off both are undefined. Every comparison with them is then false, so the code goes on
  // to look for the next open day.
  const [opens, closes] = week[today]?.map((hour) => hour * MINUTES) ?? [];
  if (minute >= opens && minute < closes) {
    const closing = clock(closes / MINUTES);
    // The last hour counts from its first minute: a store that closes at 20:00 is "Closing soon"
    // from 19:00 and "Closed" at 20:00 sharp.
    const word = closes - minute <= SOON_MINUTES ? "Closing soon" : "Open";
    return status(word, say(`Closes at ${closing}`, `Cierra a las ${closing}`), language);
  }
  // Before opening time the answer is today, else tomorrow, or the day after if tomorrow is a day
  // off. For an office on Saturday at 17:00, Sunday has no hours, so inDays is 2 and the text ends
  // in "on Monday". Two days suffice, as no week here has two days off in a row.
  const inDays = minute < opens ? 0 : ([1, 2].find((days) => week[(today + days) % 7]) ?? 1);
  const next = (today + inDays) % 7;
  const opening = clock(week[next]?.[0] ?? 0);
  const when = [
    "",
    say(" tomorrow", " mañana"),
    say(` on ${DAYS.en[next]}`, ` el ${DAYS.es[next].toLowerCase()}`),
  ];
  return status("Closed", say(`Opens at ${opening}`, `Abre a las ${opening}`) + when[inDays], language);
}

/** What a store's record says of its hours at a moment. */
export function openingHours(
  week: Week,
  { moment, timeZone, language }: { moment: number; timeZone: string; language: Language },
) {
  // These rows include closed days and follow the language; dailyOperatingHours leaves closed days
  // out and keeps English day names.
  const rows = mappedHours(week, language);
  return {
    currentStoreStatus: statusAt(moment, week, timeZone, language),
    dailyOperatingHours: week.flatMap((day, index) =>
      day ? [{ day: DAYS.en[index], opens: clock(day[0]), closes: clock(day[1]) }] : [],
    ),
    mappedHours: rows,
    allDaysDifferent: rows.length === week.length,
  } satisfies Partial<StoreRecord>;
}
