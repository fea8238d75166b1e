/**
 * The finder's English words, whose shape is also the type of the Spanish ones.
 */
export const en = {
  storeMap: {
    back: "Back",
    locateMe: "Show stores near me",
    close: "Close store details",
    showPicture: "Enlarge the picture of the store",
    closePicture: "Close the picture",
    picture: "Picture of the store",
  },
  storeDetails: { map: "Map", call: "Call" },
};
