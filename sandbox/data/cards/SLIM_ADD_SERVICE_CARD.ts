import type { Card } from "../../frame/pages";

const OFFERS = {
  internet: {
    destLink: "/internet/velora",
    en: { title: "Add home internet", subtitle: "From $50 a month with AutoPay" },
    es: { title: "Agrega internet en casa", subtitle: "Desde $50 al mes con AutoPay" },
  },
  line: {
    destLink: "/buy/add-a-line",
    en: { title: "Add a line", subtitle: "For a phone, a tablet or a watch" },
    es: { title: "Agrega una línea", subtitle: "Para un teléfono, una tableta o un reloj" },
  },
};

const impression = {
  contentSystem: "Tamrel",
  contentFriendlyName: "Add a service",
  componentName: "SLIM_ADD_SERVICE_CARD",
};

/** After a payment: the service that the customer does not have yet, else another line. */
const card: Card = ({ customer, language, site }) => {
  const { destLink: path, ...words } =
    OFFERS[customer.accounts.some(({ internet }) => internet) ? "line" : "internet"];
  // Only whole addresses are routed to the app's own screens.
  const destLink = site + path;
  return {
    data: { ...words[language], destLink, positionIndex: 0 },
    analytics: {
      impressionView: { ...impression, slotOrder: 1 },
      linkClick: {
        ...impression,
        slotOrder: 1,
        linkName: words.en.title,
        linkPosition: "Body",
        linkDestinationUrl: destLink,
      },
    },
  };
};

export default card;
