import { PDFDocument, rgb, StandardFonts } from 'pdf-lib';

import { paintSmile } from './pictures';

const blue = rgb(0.17, 0.67, 0.89);
const ink = rgb(0.16, 0.16, 0.16);
const MARGIN = 48;
const WIDTH = 595;
const HEIGHT = 779;

type Sheet = { title: string; lead: string; rows: [string, string][]; showsSmiles?: boolean };

const sheets: Sheet[] = [
  {
    title: 'Your smile summary',
    lead: 'Your orthodontist has planned how your teeth will move, aligner by aligner. This is where you begin, and where the plan takes you.',
    showsSmiles: true,
    rows: [
      ['Main concern', 'Crowding of the front teeth'],
      ['Arches treated', 'Upper and lower'],
      ['Aligners', '12 sets, 10 days each'],
      ['Expected duration', 'About 4 months'],
      ['Daily wear', '22 hours'],
    ],
  },
  {
    title: 'Step by step',
    lead: 'Each aligner moves a few teeth by a fraction of a millimetre. You visit the clinic three times.',
    rows: [
      ['Fitting visit', 'Attachments on teeth 13, 23, 34 and 44'],
      ['Aligners 1 to 3', 'The arches widen to make room'],
      ['Aligners 4 to 6', 'The upper incisors turn into line'],
      ['Review visit', '0.2 mm of polishing between 31 and 41'],
      ['Aligners 7 to 9', 'The lower incisors turn into line'],
      ['Aligners 10 to 12', 'Small gaps close and the bite settles'],
      ['Last visit', 'Attachments off, scan for retainers'],
    ],
  },
  {
    title: 'Caring for your smile',
    lead: 'Pressure in the first days of a new aligner is normal. Write to us in the app if it hurts for longer, or if an aligner does not fit.',
    rows: [
      ['Eating and drinking', 'Aligners out, except for cool water'],
      ['Cleaning', 'Soft brush, morning and night'],
      ['Switching', 'In the evening, with a progress photo'],
      ['A lost aligner', 'Wear the one before, and tell us'],
      ['After treatment', 'Retainers, every night'],
    ],
  },
];

/** A treatment plan of three pages. */
export const writePlanDocument = async () => {
  const pdf = await PDFDocument.create();
  pdf.setTitle('Treatment plan');
  const font = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);
  const text = { x: MARGIN, font, size: 15, color: ink };
  const inner = WIDTH - 2 * MARGIN;

  for (const [index, { title, lead, rows, showsSmiles }] of sheets.entries()) {
    const page = pdf.addPage([WIDTH, HEIGHT]);
    const white = { ...text, color: rgb(1, 1, 1) };
    page.drawRectangle({ x: 0, y: HEIGHT - 130, width: WIDTH, height: 130, color: blue });
    page.drawText('Dorvik treatment plan', { ...white, y: HEIGHT - 52 });
    page.drawText(title, { ...white, y: HEIGHT - 94, font: bold, size: 32 });
    page.drawText(lead, { ...text, y: HEIGHT - 172, maxWidth: inner, lineHeight: 22 });

    let y = HEIGHT - 250;
    if (showsSmiles) {
      const width = (inner - 16) / 2;
      y -= 150;
      for (const [place, caption] of ['Today', 'After treatment'].entries()) {
        const x = MARGIN + place * (width + 16);
        const smile = await pdf.embedPng(paintSmile(1 - place));
        page.drawImage(smile, { x, y, width, height: width * 0.75 });
        page.drawText(caption, { ...text, x, y: y - 22, size: 13 });
      }
      y -= 76;
    }
    for (const [name, value] of rows) {
      page.drawText(name, { ...text, y, font: bold });
      page.drawText(value, { ...text, x: MARGIN + 180, y });
      const line = { x: MARGIN, y: y - 17, width: inner, height: 1 };
      page.drawRectangle({ ...line, color: rgb(0.9, 0.9, 0.9) });
      y -= 45;
    }
    page.drawText(`Page ${index + 1} of ${sheets.length}`, { ...text, y: 32, size: 11 });
  }
  return Buffer.from(await pdf.save());
};
