/*
 * Holds the map's Spanish words, typed by the English object so that a missing or surplus key
 * fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  map: {
    name: "Mapa",
    userLocation: "Tu ubicación actual",
    searchedLocation: "La ubicación que buscaste",
    billAddress: "Tu dirección de facturación",
    cellTower: "Torre celular",
    cellTowerActive: "Torre celular a la que estás conectado",
    cellTowerDown: "Torre celular, fuera de servicio",
    wifi: "Zona Wi-Fi",
    wifiDown: "Zona Wi-Fi, fuera de servicio",
  },
};
