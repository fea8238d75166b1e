import type { Card } from "../../frame/pages";

/** The app words the greeting itself. */
const card: Card = () => ({});

export default card;
