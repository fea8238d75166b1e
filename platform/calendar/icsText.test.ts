/*
 * Each test builds the text of one event, splits it at the CRLF breaks and looks for whole lines,
 * so neither the order of the lines nor the changing DTSTAMP matters.
 */
import { expect, it } from "vitest";
import { icsText } from "./icsText";

it("writes an event that other calendars read", () => {
  const event = {
    title: "Technician, 8–10; gateway",
    startDate: "2027-03-10T14:00:00.000Z",
    endDate: "2027-03-10T16:00:00.000Z",
    notes: "Be home\nTwo hours",
  };
  const lines = icsText(event, "a1").split("\r\n");
  expect(lines).toContain("DTSTART:20270310T140000Z");
  expect(lines).toContain("DTEND:20270310T160000Z");
  expect(lines).toContain("SUMMARY:Technician\\, 8–10\\; gateway");
  expect(lines).toContain("DESCRIPTION:Be home\\nTwo hours");
});

it("ends a whole day at the beginning of the next", () => {
  // A text with a time but no zone is read as local time, so the day is the same in whatever zone
  // the test runs.
  const lines = icsText({ title: "Due", startDate: "2027-02-28T12:00:00", allDay: true }, "a1").split("\r\n");
  expect(lines).toContain("DTSTART;VALUE=DATE:20270228");
  expect(lines).toContain("DTEND;VALUE=DATE:20270301");
});
