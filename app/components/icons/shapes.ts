// Shapes that several icons share, on the grid of 24 units.

export const arrowLeft = 'M20 12H4M10.5 5.5L4 12l6.5 6.5';

export const chevronRight = 'M9 5.5l6.5 6.5L9 18.5';

export const cross = 'M6 6l12 12M18 6L6 18';

export const plus = 'M12 5v14M5 12h14';

export const minus = 'M5 12h14';

export const ring = 'M21 12a9 9 0 1 1-18 0 9 9 0 0 1 18 0Z';

export const tickInRing = 'M8 12.4l2.8 2.8 5.2-5.6';

export const smileInRing = 'M8 14.25a4.75 4.75 0 0 0 8 0';

/** Round caps turn these short lines into dots. */
export const eyes = 'M8.9 9.6v.01M15.1 9.6v.01';

export const bell =
  'M6 10a6 6 0 0 1 12 0v3.4l1.7 2.8a.8.8 0 0 1-.7 1.2H5a.8.8 0 0 1-.7-1.2L6 13.4Z';

export const bellClapper = 'M9.75 20.5a2.6 2.6 0 0 0 4.5 0';

export const bulb = 'M9 17c0-1.3-.6-2-1.4-2.9a6.25 6.25 0 1 1 8.8 0c-.8.9-1.4 1.6-1.4 2.9Z';

export const bulbBase = 'M10 20.5h4';

export const camera =
  'M3 9.2a2.2 2.2 0 0 1 2.2-2.2h1.9l1.5-2.3A1.6 1.6 0 0 1 9.9 4h4.2a1.6 1.6 0 0 1 1.3.7L16.9 7h1.9A2.2 2.2 0 0 1 21 9.2v8.6a2.2 2.2 0 0 1-2.2 2.2H5.2A2.2 2.2 0 0 1 3 17.8Z';

export const lens = 'M15.5 13.2a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0Z';

export const speechBubble =
  'M5.5 4h13A2.5 2.5 0 0 1 21 6.5v8a2.5 2.5 0 0 1-2.5 2.5H12l-4.4 3.6a.7.7 0 0 1-1.1-.6v-3h-1A2.5 2.5 0 0 1 3 14.5v-8A2.5 2.5 0 0 1 5.5 4Z';

export const roundBubble =
  'M12 3.5a8.5 8.5 0 1 1-4.1 15.9L4.3 20.5a.6.6 0 0 1-.8-.8l1.1-3.6A8.5 8.5 0 0 1 12 3.5Z';

export const bubbleSmile = 'M8.5 12.25a4 4 0 0 0 7 0';

export const card =
  'M5.5 5h13A2.5 2.5 0 0 1 21 7.5v9a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5Z';

export const house =
  'M4 10.7a2 2 0 0 1 .75-1.56l6-4.8a2 2 0 0 1 2.5 0l6 4.8A2 2 0 0 1 20 10.7V18a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18Z';

export const houseSmile = 'M8.75 14.5a4 4 0 0 0 6.5 0';

export const bag =
  'M6 8h12a1.4 1.4 0 0 1 1.4 1.3l.75 8.9a2.1 2.1 0 0 1-2.1 2.3H5.95a2.1 2.1 0 0 1-2.1-2.3l.75-8.9A1.4 1.4 0 0 1 6 8Z';

export const bagHandle = 'M8.5 8V6.75a3.5 3.5 0 0 1 7 0V8';

export const bagSmile = 'M8.75 12a3.4 3.4 0 0 0 6.5 0';

export const book =
  'M12 6.5C10.3 5.2 7.8 4.5 4.8 4.5A1.3 1.3 0 0 0 3.5 5.8v11.4a1.3 1.3 0 0 0 1.3 1.3c3 0 5.5.7 7.2 2 1.7-1.3 4.2-2 7.2-2a1.3 1.3 0 0 0 1.3-1.3V5.8a1.3 1.3 0 0 0-1.3-1.3c-3 0-5.5.7-7.2 2Z';

export const bookFold = 'M12 6.5v14';

export const person =
  'M16 7.75a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM12 14.75c-4 0-6.9 1.6-7.5 4.4a1.1 1.1 0 0 0 1.1 1.35h12.8a1.1 1.1 0 0 0 1.1-1.35c-.6-2.8-3.5-4.4-7.5-4.4Z';

export const shield =
  'M11.6 3.15L5.3 5.4A1.2 1.2 0 0 0 4.5 6.5V11.5c0 4.4 2.7 7.8 7.1 9.3a1.2 1.2 0 0 0 .8 0c4.4-1.5 7.1-4.9 7.1-9.3V6.5a1.2 1.2 0 0 0-.8-1.1L12.4 3.15a1.2 1.2 0 0 0-.8 0Z';

export const tooth =
  'M12 5.9C10.6 4.7 9.2 3.75 7.4 3.75 4.9 3.75 3.5 5.7 3.5 8.3c0 2.3 1 3.6 1.5 5.6.5 2.3.6 6.35 2.6 6.35 2.2 0 1.6-5.35 4.4-5.35s2.2 5.35 4.4 5.35c2 0 2.1-4.05 2.6-6.35.5-2 1.5-3.3 1.5-5.6 0-2.6-1.4-4.55-3.9-4.55-1.8 0-3.2.95-4.6 2.15Z';

export const star = 'M12 3.7L14.5 9.3L20.6 9.9L16 14L17.3 20L12 16.9L6.7 20L8 14L3.4 9.9L9.5 9.3Z';
