import type { Card } from "../../frame/pages";
import { dayNames } from "../home/days";

const texts = {
  en: {
    homeInternet: "Home internet",
    wireless: "Wireless data",
    byLine: "Data by line",
    week: "Last 7 days",
    month: "This month",
    download: "Download",
    upload: "Upload",
    used: "Used",
  },
  es: {
    homeInternet: "Internet del hogar",
    wireless: "Datos móviles",
    byLine: "Datos por línea",
    week: "Últimos 7 días",
    month: "Este mes",
    download: "Descarga",
    upload: "Subida",
    used: "Usados",
  },
};

const card: Card = ({ customer, language }) => {
  if (!customer) return undefined;
  const text = texts[language];
  const services = customer.accounts.map(({ type }) => type);
  const lines = customer.accounts.flatMap((account) => account.lines);
  const week = { period: text.week, unit: "GB", labels: dayNames(7, language) };

  const homeInternet = {
    ...week,
    title: text.homeInternet,
    series: [
      { name: text.download, values: [38, 31, 44, 29, 52, 63, 58] },
      { name: text.upload, values: [9, 7, 12, 8, 10, 17, 14] },
    ],
  };
  const wireless = {
    ...week,
    title: text.wireless,
    series: [{ name: text.used, values: [1.2, 0.9, 1.6, 1.1, 2.3, 3.1, 1.4] }],
  };
  const byLine = {
    title: text.byLine,
    period: text.month,
    unit: "GB",
    labels: lines.map(({ name }) => name),
    series: [{ name: text.used, values: [14.2, 21.7, 3.9, 8.4].slice(0, lines.length) }],
  };
  return {
    data: {
      usages: [
        ...(services.includes("broadband") ? [homeInternet] : []),
        ...(lines.length ? [wireless] : []),
        ...(lines.length > 1 ? [byLine] : []),
      ],
    },
    analytics: {
      impressionView: {
        contentSystem: "Tamrel",
        contentFriendlyName: "Usage summary",
        componentName: "USAGE_SUMMARY_CARD",
      },
    },
  };
};

export default card;
