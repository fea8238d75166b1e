import type { Card } from "../../frame/pages";

/** Meant for a later version of the app. */
const card: Card = () => ({ rounds: 3 });

export default card;
