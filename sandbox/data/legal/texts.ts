type Language = "en" | "es";

/** The page that shows it has its title. */
const LICENSE: Record<Language, string> = {
  en: "<p>The carrier Quarvel lets you use this app to manage your own services. Keep your sign-in details to yourself, and do not take the app apart or pass it on.</p><p>The app comes as it is. Charges for data may apply while you use it away from Wi-Fi.</p>",
  es: "<p>La operadora Quarvel le permite usar esta app para administrar sus propios servicios. No comparta sus datos de acceso ni desarme o distribuya la app.</p><p>La app se ofrece tal como es. Fuera de Wi-Fi pueden aplicarse cargos por datos.</p>",
};

const OFFER: Record<Language, (path: string) => string> = {
  en: (path) =>
    `<h1>Offer details</h1><div>Monthly credits start within three bills and end when the line is canceled or the device is paid off. <strong>The rest of the price is then due.</strong></div><ul><li>Eligible unlimited plan required</li><li>Taxes are due at the sale</li></ul><p>Reference: ${path}</p>`,
  es: (path) =>
    `<h1>Detalles de la oferta</h1><div>Los créditos mensuales empiezan dentro de tres facturas y terminan al cancelar la línea o al pagar el equipo. <strong>Entonces vence el resto del precio.</strong></div><ul><li>Se requiere un plan ilimitado elegible</li><li>Los impuestos se pagan en la compra</li></ul><p>Referencia: ${path}</p>`,
};

export const licenseAgreement = (language: Language) => LICENSE[language];

/** Some offers still have their small print as plain text. */
export function longLegal(language: Language, path: string): string {
  const html = OFFER[language](path.replace(/[^\w/.-]/g, ""));
  return path.endsWith(".txt") ? html.replace(/<[^>]+>/g, " ").trim() : html;
}
