/**
 * Holds the map's English words; the type of this object is what the Spanish texts must fit.
 */
export const en = {
  map: {
    name: "Map",
    userLocation: "Your Current Location",
    searchedLocation: "Your Searched Location",
    billAddress: "Your Bill Address",
    cellTower: "Cell tower",
    cellTowerActive: "Cell tower that you are connected to",
    cellTowerDown: "Cell tower, out of service",
    wifi: "Wi-Fi hotspot",
    wifiDown: "Wi-Fi hotspot, out of service",
  },
};
