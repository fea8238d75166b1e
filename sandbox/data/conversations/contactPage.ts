/*
 * Builds the contact page for a search. The query is used twice: escaped, to be shown back, and as
 * typed, to look for pages. What is found stands above the fixed links and the chat button.
 */
import { speaking } from "../../frame/language";
import { escapeHtml, page } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import { searchSite } from "../search/searchSite";
import { SEND } from "../web/messageButton";
import { SITE_ROOT } from "../web/sitePages";
import { chatButton } from "../web/waysOn";

const CONTACT_PATH = "/support/contact-us";

/** Where the chat sends a search. What was searched for stands in the page as text, and nowhere in its script. */
export function contactPage({ query, language }: GuestCall) {
  const say = speaking({ language });
  const title = say("Contact us", "Contáctanos");
  // Escaped before it meets any markup. A missing query counts as an empty one, and its paragraph
  // is then left out.
  const searched = escapeHtml(query.query ?? "");
  const { categorySuggestions = [], directLinks = [] } = searchSite(query.query ?? "", language);
  // Direct links step in only when there are no suggestions; the two are never mixed.
  const found = categorySuggestions.length > 0 ? categorySuggestions : directLinks;
  const link = (path: string, label: string) => `<p><a href="${SITE_ROOT[language]}${path}">${label}</a></p>`;
  // A result that points to this very page is filtered out.
  return page(
    title,
    `<h1>${title}</h1>
${searched && `<p>${say("You searched for", "Buscaste")} “${searched}”.</p>`}
<h2>${say("These pages may help", "Estas páginas pueden ayudarte")}</h2>
${found
  .filter(({ url }) => url !== CONTACT_PATH)
  .map(({ url, label }) => link(url, label))
  .join("\n")}
${link("/support", say("Answers on bills, devices and outages", "Respuestas sobre facturas, equipos e interrupciones"))}
${link("/stores", say("Find a store", "Encuentra una tienda"))}
<h2>${say("Still need help?", "¿Aún necesitas ayuda?")}</h2>
${chatButton(language)}
<script>${SEND}</script>`,
    language,
  );
}
