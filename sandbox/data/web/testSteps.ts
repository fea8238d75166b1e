/*
 * Builds one fixed piece of HTML, with its own script, when the module loads. The PDF and the
 * calendar entry are made here and written into the script as text, so the page needs no further
 * request for them. The buttons call the script's functions by name, so a renamed function needs
 * its button changed too.
 */
import { escapeHtml } from "../../frame/page";
import { pdfOf } from "../bills/pdf";
import { SITE_ROOT } from "./sitePages";

/**
 * Goes into the script as base64, which the page decodes to bytes again before it opens them.
 */
const LABEL = pdfOf([
  { left: "Return label", isBold: true },
  { left: "Lumo 10, to Quarvel Returns, Dallas" },
]);

/**
 * Joined with CRLF, the line ending that iCalendar asks for; JSON.stringify then turns the text
 * into a script literal.
 */
const VISIT = [
  "BEGIN:VCALENDAR",
  "VERSION:2.0",
  "BEGIN:VEVENT",
  "SUMMARY:Technician",
  "END:VEVENT",
  "END:VCALENDAR",
];

const button = (label: string, script: string) =>
  `<button class="quiet" onclick="${escapeHtml(script)}">${escapeHtml(label)}</button>`;

/** What a page does without another one in its place: windows, files of its own, and steps that load nothing. */
export const testSteps = `<label for="note">A note, kept as long as this page</label>
<input id="note">
<p><a target="_blank" href="${SITE_ROOT.en}/legal/terms">Terms in a window</a></p>
${button("Return label", "openLabel()")}
${button("Visit for your calendar", "saveVisit()")}
${button("Next step", "nextStep()")}
<p id="step">Step 1</p>
<script>
// Like most sites, it takes the addresses back at once.
function openLabel() {
  const bytes = Uint8Array.from(atob("${LABEL.toString("base64")}"), (letter) => letter.charCodeAt(0));
  const url = URL.createObjectURL(new Blob([bytes], { type: "application/pdf" }));
  open(url);
  URL.revokeObjectURL(url);
}
function saveVisit() {
  const url = URL.createObjectURL(new Blob([${JSON.stringify(VISIT.join("\r\n"))}], { type: "text/calendar; charset=utf-8" }));
  Object.assign(document.createElement("a"), { href: url, download: "visit.ics" }).click();
  URL.revokeObjectURL(url);
}
const showStep = () => { document.getElementById("step").textContent = "Step " + ((history.state || {}).step || 1); };
function nextStep() {
  const step = ((history.state || {}).step || 1) + 1;
  history.pushState({ step }, "", "?step=" + step);
  showStep();
}
addEventListener("popstate", showStep);
</script>`;
