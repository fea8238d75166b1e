import { formatCtn } from "@quarvel/core/utils/pure";
import { dayOf } from "../../frame/clock";
import { type Language, speaking } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { linesOf, type WirelessLine } from "./lines";
import { type LineUsage, usageOn } from "./usage";

export const USAGE_PAGE = "/acctmgmt/usage";

const MONTHS = 6;

/** The days of a month so far, "2027-03-01" first. */
function daysOf(month: string, today: string): string[] {
  const last = new Date(`${month}-01`);
  last.setUTCMonth(last.getUTCMonth() + 1, 0);
  return Array.from(
    { length: last.getUTCDate() },
    (_, index) => `${month}-${String(index + 1).padStart(2, "0")}`,
  ).filter((day) => day <= today);
}

function usageIn(line: WirelessLine, days: string[]): Pick<LineUsage, "dataGb" | "texts" | "talkMinutes"> {
  const used = days.map((day) => usageOn(line, day));
  const total = (field: keyof LineUsage) => used.reduce((sum, each) => sum + each[field], 0);
  return { dataGb: total("dataGb"), texts: total("texts"), talkMinutes: total("talkMinutes") };
}

/** On the site's page about usage: each of the last months, line by line. */
export function usageMonthsOn(path: string, call: World & { language: Language }, account: Account): string {
  const lines = linesOf(call, account);
  if (path !== USAGE_PAGE || lines.length === 0) return "";
  const say = speaking(call);
  const today = dayOf(call);
  const months = Array.from({ length: MONTHS }, (_, ago) => {
    const first = new Date(`${today.slice(0, 7)}-01`);
    first.setUTCMonth(first.getUTCMonth() - ago);
    return first;
  });
  const sections = months.map((first) => {
    const title = first.toLocaleDateString(`${call.language}-US`, {
      month: "long",
      year: "numeric",
      timeZone: "UTC",
    });
    const days = daysOf(first.toISOString().slice(0, 7), today);
    const rows = lines.map((line) => {
      const { dataGb, texts, talkMinutes } = usageIn(line, days);
      const used = say(
        `${dataGb.toFixed(1)} GB, ${talkMinutes} minutes, ${texts} texts`,
        `${dataGb.toFixed(1)} GB, ${talkMinutes} minutos, ${texts} mensajes`,
      );
      return `<p>${escapeHtml(line.name)}, ${formatCtn(line.ctn)}<br><small>${used}</small></p>`;
    });
    return `<h2>${title}</h2>\n${rows.join("\n")}`;
  });
  return sections.join("\n");
}
