/*
 * Leads from a plan to its fact sheet and renders that sheet as a complete HTML page. The plan's
 * id ties both halves together: `factSheetUrls` takes it out of a bill code and puts it into an
 * address, and `factSheetPage` searches for it among the wireless and internet plans. A change to
 * the form of the bill code has to be made in `billCodeOf` and `factSheetUrls` alike.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import type { SfsUrlsAnswer, SfsUrlsRequest } from "@quarvel/features/buying/fact-sheet";
import { type Language, type Localized, speaking } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import { internetPlans } from "./catalogue/internet";
import { plans } from "./catalogue/plans";

export const FACT_SHEETS_PATH = "/legal/fact-sheets";

interface SheetFacts {
  id: string;
  name: string | Localized;
  monthlyCents: number;
  /**
   * Set for home internet alone. Its presence also decides which tax wording and which typical
   * speeds the page shows.
   */
  speeds?: { downloadMbps: number; uploadMbps: number };
}

/**
 * Joined once, when the module loads. An internet plan serves as its own `speeds`, because it
 * carries both figures itself. If two plans had the same id, the wireless one would be found
 * first.
 */
const services: SheetFacts[] = [
  ...Object.values(plans),
  ...Object.values(internetPlans).map((plan) => ({ ...plan, speeds: plan })),
];

/** The address of a plan's fact sheet. */
export const factSheetUrl = ({ site, language }: Pick<GuestCall, "site" | "language">, planId: string) =>
  `${site}${FACT_SHEETS_PATH}/${planId}?language=${language}`;

/** A plan's bill code is made of its id. */
export const billCodeOf = (planId: string) => `BC-${planId}`;

export function factSheetUrls(call: GuestCall): SfsUrlsAnswer {
  // Stays undefined for a guest and for a customer without internet.
  const sfsAddress = call.customer?.accounts.find(({ internet }) => internet)?.internet?.address.street;
  const { billCodes }: SfsUrlsRequest = call.body;
  // The answer keeps the offer ids as its keys. For `{ a: "BC-prepaid-15" }` the entry `a` becomes
  // the address that ends in "/prepaid-15?language=en" for an English reader. A code without the
  // prefix is taken as the id itself.
  const urls = Object.entries(billCodes).map(([offerId, billCode]) => [
    offerId,
    factSheetUrl(call, billCode.replace(/^BC-/, "")),
  ]);
  return { sfsUrls: Object.fromEntries(urls), sfsAddress };
}

/** The page itself, which the app frames. */
export function factSheetPage(planId: string, language: Language): string | undefined {
  const service = services.find(({ id }) => id === planId);
  // The caller has to deal with an unknown id; no empty sheet is made for it.
  if (!service) return undefined;
  const say = speaking({ language });
  // A name given as one string reads the same in both languages.
  const name = typeof service.name === "string" ? service.name : service.name[language];
  const { speeds } = service;
  const rows = [
    [say("Monthly price", "Precio mensual"), formatCents(service.monthlyCents)],
    [say("Contract", "Contrato"), say("None", "Ninguno")],
    [say("Activation fee, once", "Cargo de activación, una vez"), "$0.00"],
    [say("Early termination fee", "Cargo por cancelación anticipada"), "$0.00"],
    [
      say("Government taxes", "Impuestos"),
      speeds ? say("Included", "Incluidos") : say("Vary by place", "Varían según el lugar"),
    ],
    ...(speeds
      ? [
          [say("Typical download", "Descarga típica"), `${speeds.downloadMbps} Mbps`],
          [say("Typical upload", "Subida típica"), `${speeds.uploadMbps} Mbps`],
          [say("Typical latency", "Latencia típica"), "14 ms"],
        ]
      : [
          [say("Typical 5G download", "Descarga 5G típica"), "90-320 Mbps"],
          [say("Typical 5G upload", "Subida 5G típica"), "9-40 Mbps"],
          [say("Typical latency", "Latencia típica"), "24 ms"],
        ]),
  ];
  // HTML lets the end tags of cells and rows be left out. The defaults are there for the type,
  // which sees each row as a list of strings and not as a pair.
  const table = rows
    .map(([label = "", value = ""]) => `<tr><th>${escapeHtml(label)}<td>${escapeHtml(value)}`)
    .join("");
  return `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escapeHtml(name)}</title>
<style>body{font:15px/1.5 sans-serif;margin:16px;color:#111;background:#fff}h1{font-size:20px;margin:0 0 4px}
table{width:100%;border-collapse:collapse;margin:12px 0}th{text-align:left;font-weight:400}td{text-align:right;font-weight:700}
tr>*{padding:8px 0;border-top:1px solid #bbb}p{font-size:13px}</style>
<h1>${escapeHtml(name)}</h1><div>${say("Service fact sheet", "Hoja informativa del servicio")}</div>
<table>${table}</table><p>${say(
    "Questions? Call 800.555.0142, day and night.",
    "¿Preguntas? Llama al 800.555.0142, de día y de noche.",
  )}</p></html>`;
}
