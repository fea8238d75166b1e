export { coordinatesText, speedFigure } from "./figures";
export { Location, LocationV2 } from "./locations";
export { ConnectionQualityCardsWrapper, ConnectionSpeedCardsWrapper, NetworkSpeedCards } from "./speedCards";
