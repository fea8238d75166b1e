export { ChoiceCard } from "./ChoiceCard";
export { EdgeBar } from "./EdgeBar";
export { Fact } from "./Fact";
export { NOTICE_PICTURE_SIZE, Notice } from "./Notice";
export { Row, Rows } from "./Rows";
export { Sheet } from "./Sheet";
export { Spoken } from "./Spoken";
export { SpokenText } from "./SpokenText";
export { Words } from "./Words";
