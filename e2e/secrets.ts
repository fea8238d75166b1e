import type { Page } from "@playwright/test";
import { ANALYTICS_ROUTES, LOGIN_ROUTES } from "@quarvel/core/config/routes";
import type { JournalEntry } from "@quarvel/sandbox/frame/browsers";
import { SESSION_COOKIE } from "@quarvel/sandbox/frame/session";

/** Listens where the app writes for others to read: its log, the address bar and the requests to foreign hosts. */
export function listenForSecrets(page: Page) {
  const told: { where: string; text: string }[] = [];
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
    const secrets = secretsIn(journal);
    const events = journal
      .filter(({ path }) => path.includes(ANALYTICS_ROUTES.events))
      .map(({ body }) => ({ where: "an analytics event", text: JSON.stringify(body) }));
    return [...told, ...events]
      .filter(({ text }) => secrets.some((secret) => text.includes(secret)))
      .map(({ where, text }) => `${where}: ${text}`);
  };
}

/** Access tokens, and the session cookies that came for them. */
function secretsIn(journal: JournalEntry[]): string[] {
  const tokens = journal
    .filter(({ path }) => path === `/${LOGIN_ROUTES.accessToken}`)
    .map(({ body }) => (body as { token?: string }).token ?? "");
  const cookies = journal.map(
    ({ headers }) => new RegExp(`${SESSION_COOKIE}=([^;]+)`).exec(headers.cookie ?? "")?.[1] ?? "",
  );
  return [...new Set([...tokens, ...cookies])].filter(Boolean);
}
