/*
 * Holds the Spanish texts in the shape of the English ones: the type comes from `en`, so an entry
 * missing from the other groups fails the type check. The import is of a type alone and loads
 * nothing at run time.
 */
import type { en } from "./texts.en";

// The tabs' spoken names follow an older set of tabs here, so this one group has other entries.
export const es: Omit<typeof en, "tabsAccessibilityLabels"> & {
  /**
   * With any string allowed as a key, the type check can't tell a misspelled or absent entry in
   * this group.
   */
  tabsAccessibilityLabels: Record<string, string>;
} = {
  tabs: {
    Home: "Inicio",
    Shop: "Tienda",
    ServicesLander: "Servicios",
    Safety: "Seguridad",
    AccountLander: "Cuenta",
  },
  tabsAccessibilityLabels: {
    Home: "Inicio",
    Services: "Servicios",
    ShopMakeover: "Tienda",
    Devices: "Dispositivos",
    More: "Más",
    Settings: "Configuración",
    Account: "Cuenta",
    Profile: "Perfil",
  },
  headerTitles: {
    ZidaRuduWirelessLander: "Wireless Account Lock",
    PlanDetails: "Detalles del plan",
    PlanOverview: "Descripción general del plan",
    WirelessAddOnsFS: "Complementos y accesorios",
    WirelessStrivoDetails: "Quarvel Strivo",
  },
  headerRightButton: { cancel: "Cancelar", save: "Salvar" },
  storeDetails: { map: "Mapa", call: "Llamar" },
  chooseCurrentDevice: {
    upgradeEligibleLbl: "Listo para cambiar",
    notUpgradeEligibleLbl: "No listo para cambiar",
  },
  trialDashboard: {
    welcomeMessage: "Bienvenidos",
    trialHeader: "Quarvel prueba",
    cancelButton: "Cancelar",
  },
};
