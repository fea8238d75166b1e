/*
 * Re-exports the how-to card from the shared set of trial cards.
 */
import { trialCards } from "../trial/cards";

export default trialCards.howTo;
