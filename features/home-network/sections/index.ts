// What the pages of the devices tab and the internet lander are laid out with.
export { NoHomeInternet } from "./NoHomeInternet";
export { NOTICE_PICTURE_SIZE, Notice } from "./Notice";
export { Plate, Row } from "./Row";
export { RowsSkeleton } from "./RowsSkeleton";
export { SectionTitle, TitledCard } from "./TitledCard";
