type Language = "en" | "es";

const OFFER: Record<Language, (path: string) => string> = {
  en: (path) =>
    `<h1>Offer details</h1><div>Monthly credits start within three bills and end when the line is canceled or the device is paid off. <strong>The rest of the price is then due.</strong></div><ul><li>Eligible unlimited plan required</li><li>Taxes are due at the sale</li></ul><p>Reference: ${path}</p>`,
  es: (path) =>
    `<h1>Detalles de la oferta</h1><div>Los créditos mensuales empiezan dentro de tres facturas y terminan al cancelar la línea o al pagar el equipo. <strong>Entonces vence el resto del precio.</strong></div><ul><li>Se requiere un plan ilimitado elegible</li><li>Los impuestos se pagan en la compra</li></ul><p>Referencia: ${path}</p>`,
};

/** Some offers still have their small print as plain text. */
export function longLegal(language: Language, path: string): string {
  const html = OFFER[language](path.replace(/[^\w/.-]/g, ""));
  return path.endsWith(".txt") ? html.replace(/<[^>]+>/g, " ").trim() : html;
}
