/** The clinic visit before a treatment, or an appointment during one. */
export type SlotType = 'ZUZ' | 'TMA';

/** A time of day on a 12-hour clock; hour and minute have two digits. */
export interface SlotTime {
  readonly hr: string;
  readonly min: string;
  readonly ampm: 'am' | 'pm';
}

/** A time that the person proposes for a visit, on the phone's own calendar and clock. */
export interface PreferredSlot {
  /** "YYYY-MM-DD". */
  readonly date: string;
  readonly start: SlotTime;
  readonly end: SlotTime;
  readonly allDay?: boolean;
  /** The end was set by hand; until then it follows the start. */
  readonly isNonAutoUpdated?: boolean;
}
