/**
 * Holds the English texts of the categories and the catalogue; its inferred type also says which
 * keys the Spanish texts need.
 */
export const en = {
  newDevice: {
    categoriesNotLoaded: "The devices didn't load",
    cartNotAsked: "That didn't work",
    tryAgain: "Please try again.",
    popular: "Popular right now",
    catalogueNotLoaded: "The phones didn't load",
    chooseDevice: "Choose a device",
    noDevices: "Nothing is for sale here right now",
    allBrands: "All",
    brand: "Brand",
    fromPrice: "From {price} per month",
    showAsGrid: "Two in a row",
    showAsList: "One in a row",
    perMonth: "per month",
    soldOut: "Sold out",
  },
};
