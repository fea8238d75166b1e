// What the pages of the devices tab and the internet lander are laid out with.
export { NoHomeInternet } from "./NoHomeInternet";
export { Plate, Row } from "./Row";
export { RowsSkeleton } from "./RowsSkeleton";
export { SectionTitle, TitledCard } from "./TitledCard";
export { WhichHome } from "./WhichHome";
