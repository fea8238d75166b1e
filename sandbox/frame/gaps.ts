import { Answer } from "./routes";

/** Words that the app goes by. Whatever else a field says, a back end may leave it out. */
const NEEDED =
  /^(type|.*Type|template|kind|status|.*Status|state|id|.*Ids?|key|.*Key|ban|ctn|.*Ctn|.*Ban|action|event)$/;

/** A card goes by its name, "BILL_CARD". A profile's is what a person reads. */
const isCode = (value: unknown) => /^[A-Z]+_|[a-z][A-Z]/.test(String(value));
/** The true answer without some of its fields, at any depth; "*" are all that only tell something. */
export function withGaps(answer: Answer, without: string[]): Answer {
  if (answer.isText) return answer;
  const isLeftOut = (name: string, value: unknown) =>
    without.includes(name) ||
    (without.includes("*") &&
      !NEEDED.test(name) &&
      !(name === "name" && isCode(value)) &&
      !holdsRecords(value));

  function thinned(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(thinned);
    if (!value || typeof value !== "object") return value;
    return Object.fromEntries(
      Object.entries(value)
        .filter(([name, field]) => !isLeftOut(name, field))
        .map(([name, field]) => [name, thinned(field)]),
    );
  }
  // As it would be sent: a date, for one, is a text by then.
  return new Answer(answer.status, thinned(JSON.parse(JSON.stringify(answer.body ?? null))), answer.type);
}

const holdsRecords = (value: unknown): boolean =>
  Array.isArray(value) ? value.some(holdsRecords) : typeof value === "object" && value !== null;
