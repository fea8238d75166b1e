/** A page of the carrier's web site that the app hands customers over to. */
export interface SitePage {
  title: string;
  text: string;
}

export type SiteLanguage = "en" | "es";

/** Pages with words of their own, by path. All others have a title alone. */
export const sitePages: Record<SiteLanguage, Record<string, SitePage>> = {
  en: {
    "/acctmgmt/myprofile/overview": {
      title: "Email and text settings",
      text: "Choose which emails and text messages you get from us, and where they go.",
    },
    "/acctmgmt/passthrough/billandpay": {
      title: "Pay your bill",
      text: "Your payment method is saved. You can pay now or choose a day until your due date.",
    },
    "/acctmgmt/passthrough/profileoverview": {
      title: "Profile",
      text: "Your contact details, sign-in settings and who may act for you.",
    },
    "/acctmgmt/billandpay/bill": {
      title: "Bill details",
      text: "All charges, with plans, extras and taxes.",
    },
    "/support/first-bill": {
      title: "Your first bill",
      text: "It comes within a month, and may hold a few days more than a usual one.",
    },
    "/acctmgmt/passthrough/history": { title: "Your bills", text: "Open any bill of the last year." },
    "/acctmgmt/billing/mybillingcenter": {
      title: "Billing center",
      text: "Scheduled payments, AutoPay and paperless billing.",
    },
    "/acctmgmt/billandpay/arrangement": {
      title: "Payment arrangement",
      text: "Split what is due into up to three payments. Your service stays on.",
    },
    "/acctmgmt/internet/plan": {
      title: "Internet plan",
      text: "Compare speeds and change yours from the next bill.",
    },
    "/acctmgmt/internet/dsl": {
      title: "DSL plan",
      text: "See whether fiber has reached your street, or keep what you have.",
    },
    "/acctmgmt/wireless/plan": {
      title: "Wireless plan",
      text: "Compare plans and change yours from the next bill.",
    },
    "/acctmgmt/orders": { title: "Orders", text: "Follow them here until they are with you." },
    "/acctmgmt/wireless/activate": {
      title: "Activate your line",
      text: "Put in the SIM or set up the eSIM, and your line is on within minutes.",
    },
    "/acctmgmt/wireless/reactivate": {
      title: "Reactivate your line",
      text: "It calls, texts and uses data again within minutes, with the same number and plan.",
    },
    "/acctmgmt/prepaid": {
      title: "Prepaid",
      text: "Refill your balance, or choose another plan for the next month.",
    },
    "/buy/order-status": { title: "Order status", text: "Where your order is, and when it arrives." },
    "/deals": { title: "Deals", text: "Trade in any phone and get up to $800 off a new one." },
    "/acctmgmt/email": {
      title: "Quarvel Mail",
      text: "Your mailbox, its storage and who may not write to you.",
    },
    "/acctmgmt/wireless/protection": {
      title: "Device protection",
      text: "We repair or replace a phone that is broken, lost or stolen, often by the next day.",
    },
    "/buy/tech-support": {
      title: "Tech support",
      text: "Experts set up and fix your devices, day and night. Cancel at any time.",
    },
    "/legal/privacy": { title: "Privacy notice", text: "What we collect, why, and for how long we keep it." },
    "/legal/privacy-choices": {
      title: "Your privacy choices",
      text: "Choose what we may share, and with whom.",
    },
    "/legal/terms": { title: "Terms of use", text: "The rules for our web site and our apps." },
    "/stores": { title: "Find a store", text: "The store nearest to you is open until 8 PM." },
    "/acctmgmt/internet/cancel": {
      title: "Cancel your internet",
      text: "Choose your last day, and we send you a box for the equipment.",
    },
    "/acctmgmt/internet/suspension": {
      title: "Your suspension",
      text: "Move its dates, or have your internet back today.",
    },
    "/support/buried-wire": {
      title: "Burying your wire",
      text: "We cut a narrow slit, lay the wire and close the lawn again.",
    },
    "/support/fix-slow-wi-fi": {
      title: "Fix slow Wi-Fi",
      text: "Restart the gateway, move it into the open, and put your TV on a cable.",
    },
    "/support/place-your-extender": {
      title: "Place your extender",
      text: "A shelf in the hallway is often best: halfway to the weak room, with one wall at most on each side.",
    },
    "/support": { title: "Support", text: "Answers on bills, devices and outages." },
    "/buy/cart": { title: "Your cart", text: "We keep it for 30 days." },
    "/buy/phones": { title: "Phones", text: "Pay in 36 installments, without interest." },
    "/buy/plans": { title: "Wireless plans", text: "Unlimited talk, text and 5G data." },
    "/buy/accessories": { title: "Accessories", text: "Free delivery in two days." },
    "/buy/add-ons": { title: "Add-ons", text: "Add or drop them any month." },
    "/buy/byod": { title: "Bring your own phone", text: "All it takes is a SIM." },
    "/buy/add-a-line": { title: "Add a line", text: "Choose a number now and a phone later." },
    "/internet/fiber": { title: "Fiber", text: "Plans from 300 to 1,000 Mbps, installed within a week." },
    "/internet/quellon-fiber": {
      title: "Quellon fiber",
      text: "Our partner installs it, and you pay on your Quarvel bill.",
    },
    "/internet/velora": { title: "Velora", text: "Home internet over 5G that you set up in 15 minutes." },
  },
  es: {
    "/acctmgmt/myprofile/overview": {
      title: "Correo y mensajes de texto",
      text: "Elige qué correos y mensajes de texto recibes de nosotros, y adónde llegan.",
    },
    "/acctmgmt/passthrough/billandpay": {
      title: "Paga tu factura",
      text: "Tu método de pago está guardado. Puedes pagar ahora o elegir un día antes del vencimiento.",
    },
    "/acctmgmt/passthrough/profileoverview": {
      title: "Perfil",
      text: "Tus datos de contacto, la configuración de inicio de sesión y quién puede actuar por ti.",
    },
    "/acctmgmt/billandpay/bill": {
      title: "Detalles de la factura",
      text: "Todos los cargos, con planes, extras e impuestos.",
    },
    "/support/first-bill": {
      title: "Tu primera factura",
      text: "Llega en menos de un mes y puede incluir algunos días más que una habitual.",
    },
    "/acctmgmt/passthrough/history": {
      title: "Tus facturas",
      text: "Abre cualquier factura del último año.",
    },
    "/acctmgmt/billing/mybillingcenter": {
      title: "Centro de facturación",
      text: "Pagos programados, AutoPay y factura electrónica.",
    },
    "/acctmgmt/billandpay/arrangement": {
      title: "Acuerdo de pago",
      text: "Divide lo que debes en hasta tres pagos. Tu servicio sigue activo.",
    },
    "/acctmgmt/internet/plan": {
      title: "Plan de internet",
      text: "Compara velocidades y cambia la tuya desde la próxima factura.",
    },
    "/acctmgmt/internet/dsl": {
      title: "Plan DSL",
      text: "Mira si la fibra llegó a tu calle, o conserva lo que tienes.",
    },
    "/acctmgmt/wireless/plan": {
      title: "Plan móvil",
      text: "Compara planes y cambia el tuyo desde la próxima factura.",
    },
    "/acctmgmt/orders": { title: "Pedidos", text: "Síguelos aquí hasta que los recibas." },
    "/acctmgmt/wireless/activate": {
      title: "Activa tu línea",
      text: "Pon la SIM o configura la eSIM, y tu línea funcionará en minutos.",
    },
    "/acctmgmt/wireless/reactivate": {
      title: "Reactiva tu línea",
      text: "En minutos vuelve a llamar, enviar mensajes y usar datos, con el mismo número y plan.",
    },
    "/acctmgmt/prepaid": {
      title: "Prepago",
      text: "Recarga tu saldo o elige otro plan para el próximo mes.",
    },
    "/buy/order-status": { title: "Estado del pedido", text: "Dónde está tu pedido y cuándo llega." },
    "/deals": {
      title: "Ofertas",
      text: "Entrega cualquier teléfono y recibe hasta $800 de descuento en uno nuevo.",
    },
    "/acctmgmt/email": {
      title: "Quarvel Mail",
      text: "Tu buzón, su espacio y quién no puede escribirte.",
    },
    "/acctmgmt/wireless/protection": {
      title: "Protección de equipo",
      text: "Reparamos o cambiamos un teléfono roto, perdido o robado, a menudo al día siguiente.",
    },
    "/buy/tech-support": {
      title: "Soporte técnico",
      text: "Expertos instalan y reparan tus equipos, día y noche. Cancela cuando quieras.",
    },
    "/legal/privacy": { title: "Aviso de privacidad", text: "Qué recopilamos, por qué y por cuánto tiempo." },
    "/legal/privacy-choices": {
      title: "Tus opciones de privacidad",
      text: "Elige qué podemos compartir y con quién.",
    },
    "/legal/terms": { title: "Términos de uso", text: "Las reglas de nuestro sitio y nuestras apps." },
    "/stores": { title: "Encuentra una tienda", text: "La tienda más cercana está abierta hasta las 8 PM." },
    "/acctmgmt/internet/cancel": {
      title: "Cancela tu internet",
      text: "Elige tu último día y te enviaremos una caja para el equipo.",
    },
    "/acctmgmt/internet/suspension": {
      title: "Tu suspensión",
      text: "Cambia sus fechas o recupera tu internet hoy.",
    },
    "/support/buried-wire": {
      title: "Enterramos tu cable",
      text: "Abrimos una ranura, tendemos el cable y cerramos el césped.",
    },
    "/support/fix-slow-wi-fi": {
      title: "Soluciona un Wi-Fi lento",
      text: "Reinicia la puerta de enlace, ponla a la vista y conecta la TV con un cable.",
    },
    "/support/place-your-extender": {
      title: "Ubica tu extensor",
      text: "Un estante del pasillo suele ser lo mejor: a medio camino, con una pared como máximo a cada lado.",
    },
    "/support": { title: "Ayuda", text: "Respuestas sobre facturas, equipos e interrupciones." },
    "/buy/cart": { title: "Tu carrito", text: "Lo guardamos por 30 días." },
    "/buy/phones": { title: "Teléfonos", text: "Paga en 36 cuotas, sin intereses." },
    "/buy/plans": { title: "Planes móviles", text: "Llamadas, mensajes y datos 5G ilimitados." },
    "/buy/accessories": { title: "Accesorios", text: "Entrega gratis en dos días." },
    "/buy/add-ons": { title: "Complementos", text: "Agrégalos o quítalos cualquier mes." },
    "/buy/byod": { title: "Trae tu teléfono", text: "Solo necesitas una SIM." },
    "/buy/add-a-line": { title: "Agrega una línea", text: "Elige un número ahora y un teléfono después." },
    "/internet/fiber": { title: "Fibra", text: "Planes de 300 a 1,000 Mbps, instalados en una semana." },
    "/internet/quellon-fiber": {
      title: "Fibra de Quellon",
      text: "Nuestro socio la instala y pagas en tu factura de Quarvel.",
    },
    "/internet/velora": { title: "Velora", text: "Internet por 5G que instalas en 15 minutos." },
  },
};

/** Those that the search does not know. */
export const siteTitles: Record<string, Record<SiteLanguage, string>> = {
  "/acctmgmt/benefits/verify-eligibility": { en: "Verify your membership", es: "Verifica tu membresía" },
  "/acctmgmt/billandpay": { en: "Bills and payments", es: "Facturas y pagos" },
  "/acctmgmt/business": { en: "Business services", es: "Servicios para empresas" },
  "/acctmgmt/passthrough/settings": { en: "Settings", es: "Configuración" },
  "/acctmgmt/planconfigurator": { en: "Change your plan", es: "Cambia tu plan" },
  "/acctmgmt/usage": { en: "Usage", es: "Uso" },
  "/acctmgmt/wireless/device-protection": { en: "Device protection", es: "Protección de equipo" },
  "/acctmgmt/wireless/device-protection/activate-replacement": {
    en: "Activate your replacement",
    es: "Activa tu reemplazo",
  },
  "/acctmgmt/wireless/device-protection/claim-status": { en: "Your claim", es: "Tu reclamo" },
  "/acctmgmt/wireless/device-protection/file-a-claim": { en: "File a claim", es: "Presenta un reclamo" },
  "/acctmgmt/wireless/device-protection/terms": { en: "Terms of coverage", es: "Términos de la cobertura" },
  "/acctmgmt/wireless/device-protection/track-replacement": {
    en: "Track your replacement",
    es: "Sigue tu reemplazo",
  },
  "/acctmgmt/wireless/device-protection/upgrade": { en: "Upgrade protection", es: "Mejora la protección" },
  "/acctmgmt/wireless/file-a-claim": { en: "File a claim", es: "Presenta un reclamo" },
  "/acctmgmt/wireless/installments": { en: "Device installments", es: "Cuotas de tu equipo" },
  "/acctmgmt/wireless/sim": { en: "Your SIM", es: "Tu SIM" },
  "/acctmgmt/wireless/suspend": { en: "Suspend a line", es: "Suspende una línea" },
  "/acctmgmt/wireless/voicemail": { en: "Voicemail password", es: "Clave del buzón de voz" },
  "/buy/trade-in": { en: "Trade in your phone", es: "Canjea tu teléfono" },
  "/deals/member-offers": { en: "Offers for members", es: "Ofertas para miembros" },
  "/deals/network-trial": { en: "Try our network", es: "Prueba nuestra red" },
  "/deals/refer": { en: "Refer a friend", es: "Recomienda a un amigo" },
  "/deals/trade-in": { en: "Trade in your phone", es: "Canjea tu teléfono" },
  "/internet": { en: "Home internet", es: "Internet del hogar" },
  "/internet/extenders": { en: "Wi-Fi extenders", es: "Extensores de Wi-Fi" },
  "/internet/moving": { en: "Moving your internet", es: "Muda tu internet" },
  "/internet/whole-home-wifi": { en: "Whole-home Wi-Fi", es: "Wi-Fi en todo el hogar" },
  "/plans/international": { en: "International plans", es: "Planes internacionales" },
  "/plans/wireless": { en: "Wireless plans", es: "Planes móviles" },
  "/support/cancel-service": { en: "Cancel a service", es: "Cancela un servicio" },
  "/support/contact-us": { en: "Contact us", es: "Contáctanos" },
  "/support/internet": { en: "Help with your internet", es: "Ayuda con tu internet" },
  "/support/outages": { en: "Outages", es: "Interrupciones" },
  "/support/repair-options": { en: "Repair options", es: "Opciones de reparación" },
  "/support/topic/my-account": { en: "Help with your account", es: "Ayuda con tu cuenta" },
  "/support/warranty-exchange": { en: "Warranty exchange", es: "Cambio por garantía" },
  "/wireless": { en: "Wireless", es: "Móvil" },
  "/wireless/add-ons/call-blocker": { en: "Call blocker", es: "Bloqueo de llamadas" },
  "/wireless/add-ons/photo-storage": { en: "Photo storage", es: "Almacenamiento de fotos" },
  "/wireless/add-ons/travel-pass": { en: "Travel Pass", es: "Travel Pass" },
  "/wireless/bring-your-own-device": { en: "Bring your own phone", es: "Trae tu teléfono" },
  "/wireless/device-protection": { en: "Device protection", es: "Protección de equipo" },
  "/wireless/travel": { en: "Your phone abroad", es: "Tu teléfono en el extranjero" },
  "/wireless/travel-pass": { en: "Travel Pass", es: "Travel Pass" },
};

export const siteTexts = {
  en: {
    signedIn: "Signed in as {name}",
    account: "Account {ban}",
    guest: "You are not signed in",
    done: "Back to the app",
    noOrders: "You have no open orders.",
    otherPages: {
      account: "You look after this part of your account on the web site.",
      advice: "What to try yourself, step by step, and whom to ask if it does not help.",
      offer: "What there is, what it costs, and how soon you can have it.",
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
    noOrders: "No tienes pedidos abiertos.",
    otherPages: {
      account: "Esta parte de tu cuenta se administra en el sitio web.",
      advice: "Qué puedes probar, paso a paso, y a quién preguntar si no ayuda.",
      offer: "Qué hay, cuánto cuesta y qué tan pronto puedes tenerlo.",
    },
    surveyTitle: "¿Te gusta la aplicación?",
    surveyText: "Tu respuesta llega a quienes la hacen.",
    surveyLabel: "¿Qué podría mejorar?",
    surveySend: "Enviar",
  },
};
