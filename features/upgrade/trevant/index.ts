export { getIcon, TrevantOffersIconsTypes } from "./icons";
export { TrevantAnytimeCard, type TrevantAnytimeData } from "./TrevantAnytimeCard";
