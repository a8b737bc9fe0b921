export type CalendarEvent = {
  title: string;
  startDate: Date | string;
  endDate: Date | string;
  location?: string;
  notes?: string;
};

/** Opens the phone's form for a new event, filled in. False when the person left it unsaved. */
export const addCalendarEvent = async (event: CalendarEvent): Promise<boolean> => {
  // Its other interface asks for the right to read every calendar first.
  const { createEventInCalendarAsync } = await import('expo-calendar/legacy');
  const { action } = await createEventInCalendarAsync({
    ...event,
    startDate: new Date(event.startDate),
    endDate: new Date(event.endDate),
  });
  return action !== 'canceled';
};
