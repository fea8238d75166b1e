import type { Card } from "../../frame/pages";

/** The app has its texts. */
const card: Card = () => ({ labels: {} });

export default card;
