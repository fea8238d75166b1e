import type { Language, Localized } from "../../frame/language";

/** Where the pages of each language begin. */
export const SITE_ROOT: Record<Language, string> = { en: "", es: "/es-us" };

const OUTAGES: Localized = {
  en: "The app says at once when there is an outage at your address, and until when it is expected to last.",
  es: "La app te avisa enseguida si hay una interrupción en tu dirección y hasta cuándo se espera.",
};

const REPLACEMENT: Localized = {
  en: "Activate your replacement as soon as it has come.",
  es: "Activa tu reemplazo en cuanto llegue.",
};

const FILE_A_CLAIM = {
  title: { en: "File a claim", es: "Presenta un reclamo" },
  text: {
    en: "For a phone that is lost, stolen or broken. We send you another one.",
    es: "Para un teléfono perdido, robado o roto. Te enviamos otro.",
  },
};

/** The pages of the carrier's web site that the app hands customers over to, by path. */
export const sitePages: Record<string, { title?: Localized; text?: Localized }> = {
  "/support/understand-your-bill": {
    text: {
      en: "It lists your plans, extras and taxes, line by line. What the bill before did not have is marked as new.",
      es: "Detalla tus planes, extras e impuestos, línea por línea. Lo que la anterior no tenía aparece como nuevo.",
    },
  },
  "/support/paperless-billing": {
    text: {
      en: "Your bills wait in the app, and a message tells you of each new one. For paper ones, ask us in the chat.",
      es: "Tus facturas están en la app y un mensaje te avisa de cada una. Si las quieres en papel, pídelas en el chat.",
    },
  },
  "/support/international-roaming": {
    text: {
      en: "With Travel Pass your plan works abroad, and you pay only for the days on which you use it.",
      es: "Con el Pase de Viaje tu plan funciona en el extranjero y pagas solo los días en que lo usas.",
    },
  },
  "/support/unlock-your-phone": {
    text: {
      en: "A phone that is paid in full works with any carrier. Ask for it in the chat: it takes a minute.",
      es: "Un teléfono pagado por completo funciona con cualquier operador. Pídelo en el chat: tarda un minuto.",
    },
  },
  "/support/set-up-voicemail": {
    text: {
      en: "Hold 1 on your phone’s keypad, choose a password and record your greeting.",
      es: "Mantén presionado el 1 en el teclado, elige una clave y graba tu saludo.",
    },
  },
  "/support/change-your-wi-fi-password": {
    text: {
      en: "You change it in the app, where your home network is. Your devices then ask for the new one.",
      es: "La cambias en la app, donde está tu red del hogar. Luego tus equipos pedirán la nueva.",
    },
  },
  "/support/internet-outages": { text: OUTAGES },
  "/support/data-usage": {
    text: {
      en: "Videos take the most: about 3 GB an hour in high definition. Wi-Fi never counts.",
      es: "Los videos gastan más: unos 3 GB por hora en alta definición. El Wi-Fi nunca cuenta.",
    },
  },
  "/support/appointments": {
    text: {
      en: "You can choose another time or cancel the visit until the technician is on the way.",
      es: "Puedes elegir otro horario o cancelar la visita hasta que el técnico esté en camino.",
    },
  },
  "/support/cases": {
    text: {
      en: "The app shows each step that we have taken, and what we need from you.",
      es: "La app muestra cada paso que dimos y lo que necesitamos de ti.",
    },
  },
  "/support/set-up-your-esim": {
    text: {
      en: "Add it in your phone’s settings, where its mobile network is. It takes a few minutes over Wi-Fi.",
      es: "Agrégala en los ajustes de tu teléfono, donde está la red móvil. Tarda unos minutos con Wi-Fi.",
    },
  },
  "/acctmgmt/myprofile/overview": {
    title: { en: "Email and text settings", es: "Correo y mensajes de texto" },
    text: {
      en: "Tell us in the chat which emails and text messages you want, and where they go.",
      es: "Dinos en el chat qué correos y mensajes de texto quieres, y adónde llegan.",
    },
  },
  "/acctmgmt/passthrough/billandpay": {
    title: { en: "Pay your bill", es: "Paga tu factura" },
    text: {
      en: "We take it from your saved payment method.",
      es: "Lo cobramos a tu método de pago guardado.",
    },
  },
  "/acctmgmt/passthrough/profileoverview": {
    title: { en: "Profile", es: "Perfil" },
    text: {
      en: "Tell us in the chat what has changed: your contact details, your sign-in or who may act for you.",
      es: "Dinos en el chat qué cambió: tus datos de contacto, tu inicio de sesión o quién puede actuar por ti.",
    },
  },
  "/acctmgmt/billandpay/bill": {
    title: { en: "Bill details", es: "Detalles de la factura" },
    text: {
      en: "All charges, with plans, extras and taxes.",
      es: "Todos los cargos, con planes, extras e impuestos.",
    },
  },
  "/support/first-bill": {
    title: { en: "Your first bill", es: "Tu primera factura" },
    text: {
      en: "It comes within a month, and may hold a few days more than a usual one.",
      es: "Llega en menos de un mes y puede incluir algunos días más que una habitual.",
    },
  },
  "/acctmgmt/passthrough/history": {
    title: { en: "Your bills", es: "Tus facturas" },
    text: { en: "Open any bill of the last year.", es: "Abre cualquier factura del último año." },
  },
  "/acctmgmt/billing/mybillingcenter": {
    title: { en: "Billing center", es: "Centro de facturación" },
    text: {
      en: "Payments that you have scheduled, and AutoPay.",
      es: "Tus pagos programados y AutoPay.",
    },
  },
  "/acctmgmt/billandpay/arrangement": {
    title: { en: "Payment arrangement", es: "Acuerdo de pago" },
    text: {
      en: "Tell us what you can pay and when. Your service stays on, and a late fee may apply.",
      es: "Dinos cuánto puedes pagar y cuándo. Tu servicio sigue activo, y puede aplicarse un cargo por demora.",
    },
  },
  "/acctmgmt/internet/plan": {
    title: { en: "Internet plan", es: "Plan de internet" },
    text: {
      en: "Compare speeds and choose yours.",
      es: "Compara velocidades y elige la tuya.",
    },
  },
  "/acctmgmt/internet/dsl": {
    title: { en: "DSL plan", es: "Plan DSL" },
    text: {
      en: "See whether fiber has reached your street, or keep what you have.",
      es: "Mira si la fibra llegó a tu calle, o conserva lo que tienes.",
    },
  },
  "/acctmgmt/wireless/plan": {
    title: { en: "Wireless plan", es: "Plan móvil" },
    text: {
      en: "Compare plans and choose yours.",
      es: "Compara planes y elige el tuyo.",
    },
  },
  "/acctmgmt/orders": {
    title: { en: "Orders", es: "Pedidos" },
    text: { en: "Follow them here until they are with you.", es: "Síguelos aquí hasta que los recibas." },
  },
  "/acctmgmt/wireless/activate": {
    title: { en: "Activate your line", es: "Activa tu línea" },
    text: {
      en: "Put in the SIM or set up the eSIM, and your line is on within minutes.",
      es: "Pon la SIM o configura la eSIM, y tu línea funcionará en minutos.",
    },
  },
  "/acctmgmt/wireless/reactivate": {
    title: { en: "Reactivate your line", es: "Reactiva tu línea" },
    text: {
      en: "It calls, texts and uses data again within minutes, with the same number and plan.",
      es: "En minutos vuelve a llamar, enviar mensajes y usar datos, con el mismo número y plan.",
    },
  },
  "/acctmgmt/prepaid": {
    title: { en: "Prepaid", es: "Prepago" },
    text: {
      en: "Pay for another month whenever you like.",
      es: "Paga otro mes cuando quieras.",
    },
  },
  "/buy/order-status": {
    title: { en: "Order status", es: "Estado del pedido" },
    text: { en: "Where your order is, and when it arrives.", es: "Dónde está tu pedido y cuándo llega." },
  },
  "/deals": {
    title: { en: "Deals", es: "Ofertas" },
    text: {
      en: "Trade in your phone and get up to $800 off a new one.",
      es: "Canjea tu teléfono y recibe hasta $800 de descuento en uno nuevo.",
    },
  },
  "/acctmgmt/email": {
    title: { en: "Quarvel Mail", es: "Quarvel Mail" },
    text: {
      en: "You have no new mail.",
      es: "No tienes correo nuevo.",
    },
  },
  "/acctmgmt/wireless/protection": {
    title: { en: "Device protection", es: "Protección de equipo" },
    text: {
      en: "We repair or replace a phone that is broken, lost or stolen, often by the next day.",
      es: "Reparamos o cambiamos un teléfono roto, perdido o robado, a menudo al día siguiente.",
    },
  },
  "/buy/tech-support": {
    title: { en: "Tech support", es: "Soporte técnico" },
    text: {
      en: "Tell our experts in the chat which device needs help. They add tech support to your account and begin at once.",
      es: "Di a nuestros expertos en el chat qué equipo necesita ayuda. Agregan el soporte técnico a tu cuenta y empiezan enseguida.",
    },
  },
  "/legal/privacy": {
    title: { en: "Privacy notice", es: "Aviso de privacidad" },
    text: {
      en: "What we collect, why, and for how long we keep it.",
      es: "Qué recopilamos, por qué y por cuánto tiempo.",
    },
  },
  "/legal/privacy-choices": {
    title: { en: "Your privacy choices", es: "Tus opciones de privacidad" },
    text: { en: "Choose what we may share, and with whom.", es: "Elige qué podemos compartir y con quién." },
  },
  "/legal/velora": { title: { en: "Terms for Velora", es: "Términos de Velora" } },
  "/legal/terms": {
    title: { en: "Terms of use", es: "Términos de uso" },
    text: {
      en: "The rules for our web site and our apps.",
      es: "Las reglas de nuestro sitio y nuestras apps.",
    },
  },
  "/stores": {
    title: { en: "Find a store", es: "Encuentra una tienda" },
    text: {
      en: "Try a phone, pick up an order or get help in person.",
      es: "Prueba un teléfono, recoge un pedido o recibe ayuda en persona.",
    },
  },
  "/acctmgmt/internet/cancel": {
    title: { en: "Cancel your internet", es: "Cancela tu internet" },
    text: {
      en: "Tell us your last day in the chat, and we send you a box for the equipment. Away for a while? Ask us to pause it instead.",
      es: "Dinos en el chat tu último día y te enviaremos una caja para el equipo. ¿Te vas por un tiempo? Pídenos que lo pausemos.",
    },
  },
  "/acctmgmt/internet/suspension": {
    title: { en: "Your suspension", es: "Tu suspensión" },
    text: {
      en: "End it early, and your internet is back today.",
      es: "Termínala antes y recupera tu internet hoy.",
    },
  },
  "/support/lost-or-stolen-phone": {
    title: { en: "Lost or stolen phone", es: "Teléfono perdido o robado" },
    text: {
      en: "Suspend its line at once: nobody can call or use data with it, and you keep your number. Then lock your account in the app.",
      es: "Suspende su línea de inmediato: nadie podrá llamar ni usar datos con ella, y conservas tu número. Luego bloquea tu cuenta en la app.",
    },
  },
  "/support/buried-wire": {
    title: { en: "Burying your wire", es: "Enterramos tu cable" },
    text: {
      en: "We cut a narrow slit, lay the wire and close the lawn again.",
      es: "Abrimos una ranura, tendemos el cable y cerramos el césped.",
    },
  },
  "/support/fix-slow-wi-fi": {
    title: { en: "Fix slow Wi-Fi", es: "Soluciona un Wi-Fi lento" },
    text: {
      en: "Restart the gateway, move it into the open, and put your TV on a cable.",
      es: "Reinicia la puerta de enlace, ponla a la vista y conecta la TV con un cable.",
    },
  },
  "/support/place-your-extender": {
    title: { en: "Place your extender", es: "Ubica tu extensor" },
    text: {
      en: "A shelf in the hallway is often best: halfway to the weak room, with one wall at most on each side.",
      es: "Un estante del pasillo suele ser lo mejor: a medio camino, con una pared como máximo a cada lado.",
    },
  },
  "/support": {
    title: { en: "Support", es: "Ayuda" },
    text: {
      en: "Answers on bills, devices and outages.",
      es: "Respuestas sobre facturas, equipos e interrupciones.",
    },
  },
  "/buy/cart": {
    title: { en: "Your cart", es: "Tu carrito" },
    text: { en: "We keep it for 30 days.", es: "Lo guardamos por 30 días." },
  },
  "/buy/checkout": { title: { en: "Checkout", es: "Finalizar compra" }, text: { en: "", es: "" } },
  "/buy/phones": {
    title: { en: "Phones", es: "Teléfonos" },
    text: { en: "Pay in 36 installments, without interest.", es: "Paga en 36 cuotas, sin intereses." },
  },
  "/buy/tablets": {
    title: { en: "Tablets", es: "Tabletas" },
    text: { en: "Online at home and away.", es: "En línea en casa y fuera." },
  },
  "/buy/plans": {
    title: { en: "Wireless plans", es: "Planes móviles" },
    text: { en: "Unlimited talk, text and 5G data.", es: "Llamadas, mensajes y datos 5G ilimitados." },
  },
  "/buy/accessories": {
    title: { en: "Accessories", es: "Accesorios" },
    text: { en: "Free delivery in three days.", es: "Entrega gratis en tres días." },
  },
  "/buy/add-ons": {
    title: { en: "Add-ons", es: "Complementos" },
    text: { en: "Add or drop them any month.", es: "Agrégalos o quítalos cualquier mes." },
  },
  "/buy/byod": {
    title: { en: "Bring your own phone", es: "Trae tu teléfono" },
    text: { en: "All it takes is a SIM.", es: "Solo necesitas una SIM." },
  },
  "/buy/byod/tablet": {
    title: { en: "Bring your own tablet", es: "Trae tu tableta" },
    text: { en: "All it takes is a SIM.", es: "Solo necesitas una SIM." },
  },
  "/buy/byod/watch": {
    title: { en: "Bring your own watch", es: "Trae tu reloj" },
    text: { en: "All it takes is an eSIM.", es: "Solo necesitas una eSIM." },
  },
  "/buy/add-a-line": {
    title: { en: "Add a line", es: "Agrega una línea" },
    text: {
      en: "Choose a number now and a phone later.",
      es: "Elige un número ahora y un teléfono después.",
    },
  },
  "/internet/fiber": {
    title: { en: "Fiber", es: "Fibra" },
    text: {
      en: "Plans from 300 to 1,000 Mbps, installed within a week.",
      es: "Planes de 300 a 1,000 Mbps, instalados en una semana.",
    },
  },
  "/internet/quellon-fiber": {
    title: { en: "Quellon fiber", es: "Fibra de Quellon" },
    text: {
      en: "Our partner installs it, and you pay on your Quarvel bill. Order it in the chat.",
      es: "Nuestro socio la instala y pagas en tu factura de Quarvel. Pídela en el chat.",
    },
  },
  "/internet/velora": {
    title: { en: "Velora", es: "Velora" },
    text: {
      en: "Home internet over 5G that you set up in 15 minutes.",
      es: "Internet por 5G que instalas en 15 minutos.",
    },
  },
  "/acctmgmt/benefits/verify-eligibility": {
    title: { en: "Verify your membership", es: "Verifica tu membresía" },
  },
  "/acctmgmt/billandpay": {
    title: { en: "Bills and payments", es: "Facturas y pagos" },
    text: {
      en: "Pay now, or tell us what you can pay and when: we find a way with you.",
      es: "Paga ahora, o dinos cuánto puedes pagar y cuándo: buscaremos una solución contigo.",
    },
  },
  "/acctmgmt/business": {
    title: { en: "Business services", es: "Servicios para empresas" },
    text: {
      en: "Tell us in the chat what your team needs: another line, an invoice or a change to an order.",
      es: "Dinos en el chat qué necesita tu equipo: otra línea, una factura o un cambio en un pedido.",
    },
  },
  "/acctmgmt/passthrough/settings": {
    title: { en: "Settings", es: "Configuración" },
    text: {
      en: "Tell us in the chat what to change: how you sign in, or how we reach you.",
      es: "Dinos en el chat qué cambiar: cómo inicias sesión o cómo te contactamos.",
    },
  },
  "/acctmgmt/planconfigurator": {
    title: { en: "Change your plan", es: "Cambia tu plan" },
    text: { en: "Compare plans and choose yours.", es: "Compara planes y elige el tuyo." },
  },
  "/acctmgmt/usage": {
    title: { en: "Usage", es: "Uso" },
    text: {
      en: "What each line has used, month by month.",
      es: "Lo que usó cada línea, mes por mes.",
    },
  },
  "/acctmgmt/wireless/device-protection": {
    title: { en: "Device protection", es: "Protección de equipo" },
    text: {
      en: "Choose for each device whether loss, theft and damage are covered.",
      es: "Elige para cada equipo si se cubren pérdida, robo y daños.",
    },
  },
  "/acctmgmt/wireless/device-protection/activate-replacement": {
    title: { en: "Activate your replacement", es: "Activa tu reemplazo" },
    text: REPLACEMENT,
  },
  "/acctmgmt/wireless/device-protection/claim-status": {
    title: { en: "Your claim", es: "Tu reclamo" },
    text: REPLACEMENT,
  },
  "/acctmgmt/wireless/device-protection/file-a-claim": FILE_A_CLAIM,
  "/acctmgmt/wireless/device-protection/terms": {
    title: { en: "Terms of coverage", es: "Términos de la cobertura" },
  },
  "/acctmgmt/wireless/device-protection/track-replacement": {
    title: { en: "Track your replacement", es: "Sigue tu reemplazo" },
    text: REPLACEMENT,
  },
  "/acctmgmt/wireless/device-protection/upgrade": {
    title: { en: "Upgrade protection", es: "Mejora la protección" },
  },
  "/acctmgmt/wireless/file-a-claim": FILE_A_CLAIM,
  "/acctmgmt/wireless/installments": {
    title: { en: "Device installments", es: "Cuotas de tu equipo" },
    text: {
      en: "What is left to pay for each phone, without interest. You can upgrade after some more payments, or as soon as you pay it off.",
      es: "Lo que falta pagar de cada teléfono, sin intereses. Puedes renovarlo tras algunos pagos más, o en cuanto lo pagues todo.",
    },
  },
  "/acctmgmt/wireless/locations": {
    title: { en: "Find a phone", es: "Encuentra un teléfono" },
    text: {
      en: "The map in the app shows your phones, and those that share their place with you.",
      es: "El mapa de la app muestra tus teléfonos y los que comparten contigo su ubicación.",
    },
  },
  "/acctmgmt/wireless/sim": {
    title: { en: "Your SIM", es: "Tu SIM" },
    text: {
      en: "Tell us in the chat which line gets another SIM or an eSIM.",
      es: "Dinos en el chat qué línea recibe otra SIM o una eSIM.",
    },
  },
  "/acctmgmt/wireless/suspend": {
    title: { en: "Suspend a line", es: "Suspende una línea" },
    text: {
      en: "Nobody can call or use data with it, and it keeps its number.",
      es: "Nadie podrá llamar ni usar datos con ella, y conserva su número.",
    },
  },
  "/acctmgmt/wireless/voicemail": {
    title: { en: "Voicemail password", es: "Clave del buzón de voz" },
    text: {
      en: "Tell us in the chat which line it is, and we text you a new password.",
      es: "Dinos en el chat qué línea es y te enviaremos una clave nueva por mensaje.",
    },
  },
  "/deals/member-offers": { title: { en: "Offers for members", es: "Ofertas para miembros" } },
  "/deals/refer": {
    title: { en: "Refer a friend", es: "Recomienda a un amigo" },
    text: {
      en: "Ask us in the chat for your link, and send it to your friend. You both get a $50 reward card when they join.",
      es: "Pídenos tu enlace en el chat y envíaselo a tu amigo. Ambos reciben una tarjeta de $50 cuando se una.",
    },
  },
  "/internet": { title: { en: "Home internet", es: "Internet del hogar" } },
  "/internet/extenders": {
    title: { en: "Wi-Fi extenders", es: "Extensores de Wi-Fi" },
    text: {
      en: "They carry your Wi-Fi to the far corners. Tell us in the chat which rooms it misses, and we send the right ones.",
      es: "Llevan tu Wi-Fi a cada rincón. Dinos en el chat qué cuartos no alcanza y te enviamos los adecuados.",
    },
  },
  "/internet/moving": {
    title: { en: "Moving your internet", es: "Muda tu internet" },
    text: {
      en: "Tell us in the chat your new address and the day, and your internet moves with you.",
      es: "Dinos en el chat tu nueva dirección y el día, y tu internet se muda contigo.",
    },
  },
  "/internet/whole-home-wifi": {
    title: { en: "Whole-home Wi-Fi", es: "Wi-Fi en todo el hogar" },
    text: {
      en: "Extenders carry your Wi-Fi to the far corners. Tell us in the chat which rooms it misses.",
      es: "Los extensores llevan tu Wi-Fi a cada rincón. Dinos en el chat qué cuartos no alcanza.",
    },
  },
  "/plans/international": { title: { en: "International plans", es: "Planes internacionales" } },
  "/plans/wireless": { title: { en: "Wireless plans", es: "Planes móviles" } },
  "/prepaid": {
    title: { en: "Prepaid", es: "Prepago" },
    text: {
      en: "Pay ahead for each month, without a bill or a credit check.",
      es: "Paga cada mes por adelantado, sin factura ni revisión de crédito.",
    },
  },
  "/support/cancel-service": {
    title: { en: "Cancel a service", es: "Cancela un servicio" },
    text: {
      en: "Tell us in the chat which service, and its last day. Nothing is charged after it. Away for a while? Ask us to pause it instead.",
      es: "Dinos en el chat qué servicio y su último día. Después no se cobra nada. ¿Te vas por un tiempo? Pídenos que lo pausemos.",
    },
  },
  "/support/contact-us": { title: { en: "Contact us", es: "Contáctanos" } },
  "/support/coverage-map": {
    text: {
      en: "Tell us in the chat where you need your phone, and we look up the signal there.",
      es: "Dinos en el chat dónde necesitas tu teléfono y miramos qué señal hay ahí.",
    },
  },
  "/support/internet": { title: { en: "Help with your internet", es: "Ayuda con tu internet" } },
  "/support/outages": {
    title: { en: "Outages", es: "Interrupciones" },
    text: OUTAGES,
  },
  "/support/repair-options": {
    title: { en: "Repair options", es: "Opciones de reparación" },
    text: {
      en: "Tell us in the chat what is broken: we repair it in a store near you or by mail.",
      es: "Dinos en el chat qué está roto: lo reparamos en una tienda cercana o por correo.",
    },
  },
  "/support/tips-and-tricks": {
    title: { en: "Tips for your phone", es: "Consejos para tu teléfono" },
    text: {
      en: "Turn it off and on once a week, install its updates, and let apps you don’t use go.",
      es: "Apágalo y enciéndelo cada semana, instala sus actualizaciones y elimina las apps que no uses.",
    },
  },
  "/support/topic/my-account": {
    title: { en: "Billing support", es: "Ayuda con la facturación" },
    text: {
      en: "Ask us about a charge, a payment or AutoPay.",
      es: "Pregúntanos por un cargo, un pago o AutoPay.",
    },
  },
  "/support/warranty-exchange": {
    title: { en: "Warranty exchange", es: "Cambio por garantía" },
    text: {
      en: "Tell us in the chat what is wrong with your phone, and we send you another one.",
      es: "Dinos en el chat qué le pasa a tu teléfono y te enviamos otro.",
    },
  },
  "/wireless": { title: { en: "Wireless", es: "Móvil" } },
  "/wireless/add-ons/call-blocker": { title: { en: "Call blocker", es: "Bloqueo de llamadas" } },
  "/wireless/add-ons/photo-storage": { title: { en: "Photo storage", es: "Almacenamiento de fotos" } },
  "/wireless/add-ons/travel-pass": { title: { en: "Travel Pass", es: "Pase de Viaje" } },
  "/wireless/call-blocking/start": {
    title: { en: "Call blocking", es: "Bloqueo de llamadas" },
    text: {
      en: "We stop spam and fraud calls before they ring. It's free, and you can end it at any time.",
      es: "Detenemos las llamadas de spam y fraude antes de que suenen. Es gratis y puedes dejarlo cuando quieras.",
    },
  },
  "/wireless/mobile-security/basic": {
    title: { en: "Phone protection", es: "Protección del teléfono" },
    text: {
      en: "Vexlon warns you of harmful apps and stolen passwords. It comes with every line.",
      es: "Vexlon te avisa de apps dañinas y contraseñas robadas. Viene con cada línea.",
    },
  },
  "/wireless/mobile-security/advanced": {
    title: { en: "Advanced protection", es: "Protección avanzada" },
    text: {
      en: "Blocks fake websites and makes public Wi-Fi safe. Included in Premium plans, $7 a month with others.",
      es: "Bloquea sitios falsos y hace seguro el Wi-Fi público. Incluida en los planes Premium, $7 al mes con otros.",
    },
  },
  "/wireless/device-protection": { title: { en: "Device protection", es: "Protección de equipo" } },
  "/wireless/travel": { title: { en: "Your phone abroad", es: "Tu teléfono en el extranjero" } },
  "/wireless/travel-pass": { title: { en: "Travel Pass", es: "Pase de Viaje" } },
};

export const siteTexts = {
  en: {
    signedIn: "Signed in as {name}",
    account: "Account {ban}",
    guest: "You are not signed in",
    done: "Back to the app",
    otherPages: {
      account: "Tell us what you’d like to change, and we do it with you.",
      advice: "Tell us what happened, and we find out together.",
      legal: "Ask us in the chat whatever is unclear to you in these terms.",
      offer: "Tell us what you’re looking for. We say what it costs and order it for you.",
    },
    surveyTitle: "How do you like the app?",
    surveyText: "Your answer goes to the people who build it.",
    surveyLabel: "What could be better?",
    surveySend: "Send",
  },
  es: {
    signedIn: "Sesión iniciada como {name}",
    account: "Cuenta {ban}",
    guest: "No has iniciado sesión",
    done: "Volver a la aplicación",
    otherPages: {
      account: "Dinos qué quieres cambiar y lo haremos contigo.",
      advice: "Cuéntanos qué pasó y lo averiguaremos juntos.",
      legal: "Pregúntanos en el chat lo que no te quede claro de estos términos.",
      offer: "Dinos qué buscas. Te decimos cuánto cuesta y lo pedimos por ti.",
    },
    surveyTitle: "¿Te gusta la aplicación?",
    surveyText: "Tu respuesta llega a quienes la hacen.",
    surveyLabel: "¿Qué podría mejorar?",
    surveySend: "Enviar",
  },
};
