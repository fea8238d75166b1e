const MONTHS = ["jan", "feb", "mar", "apr", "may", "jun", "jul", "aug", "sep", "oct", "nov", "dec"];

const DAYS = [
  /^(?<year>\d{4})[-/](?<month>\d\d?)[-/](?<day>\d\d?)/,
  /^(?<month>\d\d?)[-/](?<day>\d\d?)[-/](?<year>\d{4})/,
  /^(?:[a-z]+,? )?(?<month>[a-z]{3})[a-z]*\.? (?<day>\d\d?),? (?<year>\d{4})/i,
  /^(?:[a-z]+,? )?(?<day>\d\d?)[ -](?<month>[a-z]{3})[a-z]*\.?,?[ -](?<year>\d{4})/i,
];
const TIME =
  /^(?:T|,? )(?<hour>\d\d?):(?<minute>\d\d)(?::(?<second>\d\d)(?:\.(?<fraction>\d+))?)?(?: ?(?<half>[ap])\.?m\.?)?(?: ?(?:(?<utc>Z|UTC|GMT)|(?<zone>[+-]\d\d):?(?<zoneMinutes>\d\d)))?$/i;

type Parts = Record<string, string | undefined>;

const twoDigits = (value: string | number) => String(value).padStart(2, "0");

function isoTime({ hour = "", minute, second = "00", fraction = "0", half, utc, zone, zoneMinutes }: Parts) {
  const hours = half ? (Number(hour) % 12) + (half.toLowerCase() === "p" ? 12 : 0) : hour;
  const offset = zone ? `${zone}:${zoneMinutes}` : utc ? "Z" : "";
  return `T${twoDigits(hours)}:${minute}:${second}.${fraction.slice(0, 3).padEnd(3, "0")}${offset}`;
}

/**
 * A date as the carrier may write it, such as "12/29/2026 5:00 PM" or "Dec 29, 2026", in the form that phones read, too:
 * their engine takes those for no date, and "12-29-2026" for one in the year 19. Other texts stay as they are.
 */
export function isoText(text: string): string {
  for (const form of DAYS) {
    const found = form.exec(text);
    if (!found?.groups) continue;
    const { year, month = "", day = "" } = found.groups;
    const monthNumber = Number(month) || MONTHS.indexOf(month.toLowerCase()) + 1;
    const rest = text.slice(found[0].length).trimEnd();
    const time = TIME.exec(rest)?.groups;
    if (monthNumber < 1 || monthNumber > 12 || (rest && !time)) continue;
    return `${year}-${twoDigits(monthNumber)}-${twoDigits(day)}${time ? isoTime(time) : ""}`;
  }
  return text;
}
