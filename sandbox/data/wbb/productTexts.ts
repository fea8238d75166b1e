/*
 * Writes the sales texts for the plan in English and Spanish: the cards with films, the details
 * page with its specifications, and the price terms. offerAt in the feed asks for productCards and
 * productPage once an address qualifies; productPage pulls in infoItems, which in turn pulls in
 * specifications. Each function gets its own say from the call, and everything is built anew for
 * each call, with no shared state. Both languages stand side by side in each say, so a fact that
 * changes has to change in both.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import type { ProductCard, WbbLabels } from "@quarvel/features/wbb/feed";
import type { PdpInfoItem, Specifications } from "@quarvel/features/wbb/names";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { internetPlans } from "../shop/catalogue/internet";
import { factSheetUrl } from "../shop/factSheets";
import { filmUrl } from "../shop/films";

/**
 * Speed, prices and the plan's name come from here, so a new price in the catalogue reaches the
 * texts by itself. Other figures, such as the $100 card, the 60 days and the 21 days for the
 * return, are written out in the texts and have to be changed by hand wherever they occur.
 */
const { velora } = internetPlans;

/** What feed texts write for a new paragraph and for the service mark: the escapes, letter by letter. */
const BREAK = "\\n";
/**
 * Because of the doubled backslash this is six characters long: a backslash, a u and four digits.
 * With a single one, the text would hold the finished sign instead of the escape that feed texts
 * carry. The same goes for BREAK, which is two characters and not a line break.
 */
const SERVICE_MARK = "\\u2120";

/**
 * The name is also the file name: "setup" leads to setup.mp4 and setup.jpg. One still serves as
 * both thumbnail and last frame, so the picture before the film and the one after it are the same.
 * A further film needs its name in this union and both files under that name. The spoken title
 * isn't part of this, as each card words its own videoTitle.
 */
const filmsOf = (call: GuestCall, name: "gateway" | "setup" | "booster") => ({
  videoUri: filmUrl(call, `${name}.mp4`),
  thumbnailUri: filmUrl(call, `${name}.jpg`),
  lastFrameUri: filmUrl(call, `${name}.jpg`),
});

export function productCards(call: GuestCall): ProductCard[] {
  const say = speaking(call);
  // The cards go from the product to its setup and then to the booster, and only the first is
  // marked isPrimary. The booster card says that the choice comes in the next step, so its text
  // depends on the flow after this page. It is shown at every address that qualifies, also where
  // veloraOffer leaves the booster out, because productCards gets only the call and not the
  // address.
  return [
    {
      isPrimary: true,
      title: say("One box, and you're online", "Una caja y ya tienes internet"),
      subtitle: say(
        `Velora gives you up to ${velora.downloadMbps} Mbps over our 5G network. No cables to lay, nobody to wait for.`,
        `Velora te da hasta ${velora.downloadMbps} Mbps por nuestra red 5G. Sin cables que tender ni técnicos que esperar.`,
      ),
      boldDescriptionText: say("Speeds vary.", "La velocidad varía."),
      extraDescription: say(
        "They depend on where the gateway stands and how busy the network is.",
        "Depende de dónde pongas el equipo y de cuánta gente use la red.",
      ),
      videoTitle: say(
        "A gateway sends its signal to both sides",
        "Un equipo envía su señal hacia ambos lados",
      ),
      ...filmsOf(call, "gateway"),
    },
    {
      title: say("Set up in 15 minutes", "Lista en 15 minutos"),
      subtitle: say(
        "Plug in the gateway near a window. Once its light is on, join its Wi-Fi: myQuarvel shows you the password.",
        "Conecta el equipo cerca de una ventana. Cuando encienda su luz, únete a su Wi-Fi: myQuarvel te muestra la contraseña.",
      ),
      videoTitle: say(
        "A phone shows three lines beside the gateway",
        "Un teléfono muestra tres líneas junto al equipo",
      ),
      ...filmsOf(call, "setup"),
    },
    {
      title: say("In every room", "En cada habitación"),
      subtitle: say(
        "A big home? A booster carries the signal to its far end. You decide in the next step.",
        "¿Casa grande? Un amplificador lleva la señal hasta el fondo. Lo decides en el siguiente paso.",
      ),
      videoTitle: say(
        "A booster passes the signal on to the next room",
        "Un amplificador pasa la señal a la otra habitación",
      ),
      ...filmsOf(call, "booster"),
    },
  ];
}

function specifications(call: GuestCall): Specifications {
  const say = speaking(call);
  // Both arguments are plain strings, so the compiler won't notice if they are swapped: the label
  // comes first, then the value.
  const pair = (label: string, description: string) => ({ label, description });
  // English gives inches and pounds, Spanish centimeters and kilograms, rounded: 10.2 in are 25.9
  // cm, shown as 26, and 2.4 lb are 1.09 kg, shown as 1.1. A new measurement therefore has to be
  // converted and not just copied. Values that read the same in both languages, such as "WPA3",
  // are passed without say.
  return {
    title: say("Specifications", "Especificaciones"),
    specificationsCards: [
      {
        header: say("Gateway", "Equipo"),
        specificationsLabelDescription: [
          pair(say("Size", "Medidas"), say("10.2 x 5.1 x 3.9 in", "26 x 13 x 10 cm")),
          pair(say("Weight", "Peso"), say("2.4 lb", "1.1 kg")),
          pair(say("Power", "Consumo"), "12 V, 36 W"),
          pair(say("Ports", "Puertos"), say("2 Ethernet, 2.5 Gbps", "2 Ethernet de 2.5 Gbps")),
        ],
      },
      {
        header: "Wi-Fi",
        specificationsLabelDescription: [
          pair(say("Standard", "Estándar"), "Wi-Fi 6"),
          pair(say("Bands", "Bandas"), "2.4 GHz, 5 GHz"),
          pair(say("Devices", "Dispositivos"), say("Up to 64 at once", "Hasta 64 a la vez")),
          pair(say("Security", "Seguridad"), "WPA3"),
        ],
      },
    ],
    bottomPageLabel: say(
      "The gateway may come in white or grey. It stays ours and goes back if you leave.",
      "El equipo puede ser blanco o gris. Sigue siendo nuestro y se devuelve si cancelas.",
    ),
  };
}

/**
 * Supplies the folding sections of the details page, nested as section, entry and lines. Only the
 * entry on size and connections carries the specifications.
 */
function infoItems(call: GuestCall): PdpInfoItem[] {
  const say = speaking(call);
  // The data of an entry comes in two shapes: a list of labelled lines, as for the contents of the
  // box, or a single object with just a description, as for unlimited data. A line can also carry
  // a warning, with iconType and warningHeader set together. BREAK and SERVICE_MARK are put in
  // through template strings, since they have to reach the app as escapes.
  return [
    {
      title: say("Equipment details", "Detalles del equipo"),
      data: [
        {
          title: say("What's in the box", "Qué trae la caja"),
          data: [
            {
              label: say("Velora gateway", "Puerta de enlace Velora"),
              description: say(
                `Modem and Wi-Fi in one.${BREAK}Included in your price.`,
                `Módem y Wi-Fi en uno.${BREAK}Incluida en tu precio.`,
              ),
            },
            {
              label: say("Cables", "Cables"),
              description: say(
                "A power cord and an Ethernet cable, 5 ft each.",
                "Uno de corriente y uno Ethernet, de 1.5 m cada uno.",
              ),
            },
            {
              label: say("Quick guide", "Guía rápida"),
              description: say(
                `Three steps, with Ask Zelvo${SERVICE_MARK} if you get stuck.`,
                `Tres pasos, con Ask Zelvo${SERVICE_MARK} si te atoras.`,
              ),
            },
          ],
        },
        {
          title: say("Where to put it", "Dónde ponerla"),
          data: [
            {
              iconType: "warning",
              warningHeader: say("A window makes the difference", "Una ventana hace la diferencia"),
              label: say("Keep it free", "Déjala libre"),
              description: say(
                "Not in a cupboard, and not beside a microwave or a TV.",
                "No en un armario, ni junto al microondas o la TV.",
              ),
            },
          ],
        },
        {
          title: say("Size and connections", "Medidas y conexiones"),
          data: {
            description: say(
              "Sizes, ports and Wi-Fi standards of the gateway.",
              "Medidas, puertos y estándares de Wi-Fi del equipo.",
            ),
          },
          specifications: specifications(call),
        },
      ],
    },
    {
      title: say("What's included", "Qué incluye"),
      data: [
        {
          title: say("Unlimited data", "Datos ilimitados"),
          data: {
            description: say(
              "No data cap and no overage charges. When the network is busy, speeds may go down for a while.",
              "Sin límite de datos ni cargos por exceso. Si la red está muy usada, la velocidad puede bajar un rato.",
            ),
          },
        },
        {
          title: say("No annual contract", "Sin contrato anual"),
          data: {
            description: say(
              "Cancel when you like. You only send the gateway back.",
              "Cancela cuando quieras. Solo nos devuelves el equipo.",
            ),
          },
        },
      ],
    },
  ];
}

export function productPage(call: GuestCall): NonNullable<WbbLabels["productDetailsPage"]> {
  const say = speaking(call);
  // The terms come twice: text is the short form and html the full one. The saving is worked out
  // from the catalogue: a list price of 6000 cents and a monthly price of 5000 give 1000, which
  // formatCents then writes out. This is the same difference that the cart shows as its discount,
  // so page and cart agree. The reward's 60 days stand both in rewardBanner and in html, and the
  // link to all terms uses the same path as legalsFooter.
  return {
    title: say("Velora home internet", "Internet Velora"),
    subtitle: say("5G for your whole home", "5G para toda tu casa"),
    checkBackLater: {
      title: say("Please check back later", "Vuelve más tarde"),
      contentMessage: say(
        "There is no offer for your address right now.",
        "Ahora no hay ofertas para tu dirección.",
      ),
    },
    wbbPdpInfoItems: infoItems(call),
    pdpFooterBillingRecurrenceLabel: say("Monthly, with taxes", "Al mes, con impuestos"),
    pdpFooterBillingRegularAccessibilityLabel: say("Regular price", "Precio regular"),
    serviceFactSheet: {
      url: factSheetUrl(call, velora.id),
      toastMessageLabel: say(
        "Please read the fact sheet and terms first.",
        "Lee primero la hoja informativa y los términos.",
      ),
      toastCtaLabel: say("Show me", "Ver"),
    },
    rewardBanner: {
      eyebrow: say("Order online", "Pide en línea"),
      header: say("$100 reward card", "Tarjeta de $100"),
      title: say("A $100 reward card for you", "Una tarjeta de $100 para ti"),
      description: say(
        "Order Velora in the app and keep it for 60 days. Then we'll email you how to claim your card.",
        "Pide Velora en la app y consérvala 60 días. Después te diremos por correo cómo reclamar tu tarjeta.",
      ),
    },
    terms: {
      text: say(
        `${formatCents(velora.monthlyCents)} a month for new customers, with AutoPay and paperless billing. No annual contract.`,
        `${formatCents(velora.monthlyCents)} al mes para clientes nuevos, con AutoPay y factura electrónica. Sin contrato anual.`,
      ),
      html: say(
        `<h2>Price</h2><p>The regular price is ${formatCents(velora.listCents)} a month. New customers save ${formatCents(velora.listCents - velora.monthlyCents)} for as long as they keep AutoPay and paperless billing.</p><h2>Service</h2><p>Velora works at the address that you order it for. Speeds are measured at the gateway and may be lower over Wi-Fi.</p><h2>Equipment</h2><p>The gateway is rented at no cost. Send it back within 21 days after you cancel, or we charge $150.</p><h2>Reward card</h2><p>For new Velora customers who order online. Keep your service for 60 days, with no bill past due. We then email you how to claim your card; please do so within 90 days. The card can be used wherever debit cards are taken, and expires after six months. One card for each address.</p><p>Read <a href="${call.site}/legal/velora">all terms</a> or call <a href="tel:8005550142">800.555.0142</a>.</p>`,
        `<h2>Precio</h2><p>El precio regular es ${formatCents(velora.listCents)} al mes. Los clientes nuevos ahorran ${formatCents(velora.listCents - velora.monthlyCents)} mientras conserven AutoPay y la factura electrónica.</p><h2>Servicio</h2><p>Velora funciona en la dirección para la que se pide. La velocidad se mide en el equipo y puede ser menor por Wi-Fi.</p><h2>Equipo</h2><p>El equipo se renta sin costo. Devuélvelo en los 21 días después de cancelar, o cobraremos $150.</p><h2>Tarjeta de regalo</h2><p>Para clientes nuevos de Velora que piden en línea. Conserva el servicio 60 días sin facturas vencidas. Después te diremos por correo cómo reclamar tu tarjeta; hazlo en un plazo de 90 días. La tarjeta sirve donde se aceptan tarjetas de débito y vence a los seis meses. Una tarjeta por dirección.</p><p>Lee <a href="${call.site}/legal/velora">todos los términos</a> o llama al <a href="tel:8005550142">800.555.0142</a>.</p>`,
      ),
    },
  };
}

/**
 * Hands out the booster's film for use outside this module while filmsOf stays private. It is the
 * same film as on the third card, so replacing its files changes both.
 */
export const boosterFilm = (call: GuestCall) => filmsOf(call, "booster");
