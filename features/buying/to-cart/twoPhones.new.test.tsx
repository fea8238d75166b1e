import { buyTwoPhones } from "./twoPhones";

buyTwoPhones("new");
