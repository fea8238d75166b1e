/*
 * Holds the Spanish license agreement, section for section the counterpart of the English list.
 * `licenseHtml` picks this list for the language "es" and joins its sections in array order,
 * without looking at the English one. A section left out here is therefore simply absent from the
 * Spanish page; no English text takes its place.
 */
import type { english } from "./license.en";

/**
 * `typeof english` is an array type: it requires a `title` and a `text` in each entry but says
 * nothing about how many entries there are or in what order. With eleven sections in English and
 * ten here the code would still compile, so a change to one list has to be carried over to the
 * other by hand, numbers in the titles included.
 */
export const spanish: typeof english = [
  {
    title: "1. Lo que puedes hacer",
    text: "Quarvel te permite instalar myQuarvel en teléfonos y tabletas que te pertenezcan o controles y usarla para administrar tus propios servicios de Quarvel. El permiso es personal, no se puede transferir y termina cuando termina este acuerdo.",
  },
  {
    title: "2. Lo que no puedes hacer",
    text: "No puedes copiar, vender, alquilar ni modificar la aplicación, desmontarla para saber cómo funciona salvo cuando la ley lo permita, eludir su seguridad ni usarla para entrar en cuentas que no sean tuyas.",
  },
  {
    title: "3. Tu cuenta",
    text: "Protege tu ID de usuario, tu contraseña y tu teléfono. Lo que se haga en la aplicación con tu inicio de sesión cuenta como hecho por ti. Avísanos de inmediato si crees que otra persona lo conoce.",
  },
  {
    title: "4. Pagos y pedidos",
    text: "Cuando pagas una factura o haces un pedido en la aplicación, también se aplican los términos de ese pago o pedido. Los ves antes de confirmar.",
  },
  {
    title: "5. Tus datos",
    text: "La aplicación nos envía lo que necesita para atenderte: quién eres, tu dispositivo y, con tu permiso, tu ubicación. Nuestra política de privacidad dice qué guardamos, por cuánto tiempo y cómo puedes oponerte.",
  },
  {
    title: "6. Red y cargos",
    text: "La aplicación usa tu plan de datos salvo que estés en una red Wi-Fi. Pueden aplicarse tarifas de mensajes y datos. No podemos prometer que funcione en todas partes y en todo momento.",
  },
  {
    title: "7. Actualizaciones",
    text: "Podemos cambiar la aplicación y pedirte que la actualices antes de continuar, por ejemplo para proteger tu cuenta.",
  },
  {
    title: "8. Software de terceros",
    text: "Algunas partes de la aplicación son de terceros y tienen sus propias licencias, que para esas partes prevalecen sobre este acuerdo.",
  },
  {
    title: "9. Garantía y responsabilidad",
    text: "La aplicación se ofrece tal como es. En la medida en que la ley lo permita, Quarvel no responde por daños indirectos ni por datos perdidos. Los derechos que la ley te da como consumidor no cambian.",
  },
  {
    title: "10. Fin de este acuerdo",
    text: "Puedes terminar este acuerdo en cualquier momento eliminando la aplicación. Nosotros podemos terminarlo si lo incumples. Tu contrato de servicio con Quarvel continúa en ambos casos.",
  },
];
