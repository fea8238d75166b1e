import type { Page } from "@playwright/test";
import { ANALYTICS_ROUTES, API_ROUTES, LOGIN_ROUTES } from "@quarvel/core/config/routes";
import { type SecretKind, secretKindOf } from "@quarvel/core/secrets";
import { customerPassword } from "@quarvel/sandbox/data/customers";
import type { JournalEntry } from "@quarvel/sandbox/frame/browsers";
import { SESSION_COOKIE } from "@quarvel/sandbox/frame/session";
import { found, literally, type Place } from "./keptData";

/** Listens where the app writes for others to read: its log, the address bar and the requests to foreign hosts. */
export function listenForSecrets(page: Page) {
  const told: Place[] = [];
  page.on("console", (line) => told.push({ where: "a log line", text: line.text() }));
  page.on("framenavigated", (frame) => {
    if (frame === page.mainFrame()) told.push({ where: "the address bar", text: frame.url() });
  });
  page.on("request", (request) => {
    if (new URL(request.url()).host === new URL(page.url()).host) return;
    const text = JSON.stringify([request.url(), request.headers(), request.postData()]);
    told.push({ where: `a request to ${new URL(request.url()).host}`, text });
  });

  /** What was told of the secrets that this browser's requests show. */
  return (journal: JournalEntry[]): string[] => {
    const events = journal
      .filter(({ path }) => path.includes(ANALYTICS_ROUTES.events))
      .map(({ body }) => ({ where: "an analytics event", text: JSON.stringify(body) }));
    return found(secretsIn(journal), [...told, ...events]);
  };
}

/** Those of the numbers sent by forms that can be read on the page, also in what is scrolled away. */
export async function typedNumbersOnPage(page: Page, journal: JournalEntry[]): Promise<string[]> {
  const text = await page.locator("#root").innerText();
  return found(typedSecretsIn(journal, ["payment", "identity"]), [{ where: "the page", text }]);
}

export const secretsIn = (journal: JournalEntry[]): RegExp[] => [
  ...sessionSecretsIn(journal).map(literally),
  ...typedSecretsIn(journal),
];

/** Shorter ones, like a security code, stand in any text by chance: they count only beside their name. */
const UNMISTAKABLE_LENGTH = 8;

/** The card, bank and social security numbers and the Wi-Fi passwords that the back end received. */
export function typedSecretsIn(
  journal: JournalEntry[],
  kinds: (SecretKind | undefined)[] = ["payment", "identity", "password"],
): RegExp[] {
  return (
    journal
      .filter(({ path }) => !path.includes(ANALYTICS_ROUTES.events))
      .flatMap(({ path, query, body }) =>
        fieldsOf(
          path.endsWith(API_ROUTES.DOMIVO.passphraseUpdate) ? { passphrase: query.data } : [query, body],
        ),
      )
      .filter(([name]) => kinds.includes(secretKindOf(name)))
      // A stored method goes back as it came: with its last four digits, and the rest masked.
      .filter(([name, value]) => name !== "shortCardNumber" && !/^X+\d{4}$/.test(value))
      // The demo customers' password may be a word that the app says anyway.
      .filter(([, value]) => value && value !== customerPassword())
      .flatMap(([name, value]) =>
        value.length >= UNMISTAKABLE_LENGTH
          ? [value, encodeURIComponent(value)].map(literally)
          : new RegExp(`${literally(name).source}\\W{1,6}${literally(value).source}`),
      )
  );
}

function fieldsOf(value: unknown, name = ""): [name: string, value: string][] {
  // A form with a file carries its other fields as one JSON text.
  if (name === "payload" && typeof value === "string" && value.startsWith("{"))
    return fieldsOf(JSON.parse(value));
  if (typeof value === "string" || typeof value === "number") return [[name, String(value)]];
  return Object.entries(value ?? {}).flatMap(([key, inner]) => fieldsOf(inner, key));
}

/** Access tokens, and the session cookies that came for them. */
function sessionSecretsIn(journal: JournalEntry[]): string[] {
  const tokens = journal
    .filter(({ path }) => path === `/${LOGIN_ROUTES.accessToken}`)
    .map(({ body }) => (body as { token?: string }).token ?? "");
  const cookies = journal.map(
    ({ headers }) => new RegExp(`${SESSION_COOKIE}=([^;]+)`).exec(headers.cookie ?? "")?.[1] ?? "",
  );
  return [...new Set([...tokens, ...cookies])].filter(Boolean);
}
