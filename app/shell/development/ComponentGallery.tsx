import { useEffect, useState } from 'react';

import { setLanguage } from '@/localization/translations';

import { AccordionSection } from './gallery/AccordionSection';
import { ButtonSection } from './gallery/ButtonSection';
import { CalendarSection } from './gallery/CalendarSection';
import { CompareSection } from './gallery/CompareSection';
import { DialogSection } from './gallery/DialogSection';
import { DocumentSection } from './gallery/DocumentSection';
import { FieldSection } from './gallery/FieldSection';
import { FormSection } from './gallery/FormSection';
import { GuideSection } from './gallery/GuideSection';
import { IndicatorSection } from './gallery/IndicatorSection';
import { ListSection } from './gallery/ListSection';
import { PageSection } from './gallery/PageSection';
import { SheetSection } from './gallery/SheetSection';
import { SurfaceSection } from './gallery/SurfaceSection';
import { TextSection } from './gallery/TextSection';
import { VideoSection } from './gallery/VideoSection';
import { WheelSection } from './gallery/WheelSection';
import { ZoomSection } from './gallery/ZoomSection';

const sections = {
  buttons: ButtonSection,
  pages: PageSection,
  texts: TextSection,
  dialogs: DialogSection,
  fields: FieldSection,
  forms: FormSection,
  sheets: SheetSection,
  wheels: WheelSection,
  progress: IndicatorSection,
  lists: ListSection,
  surfaces: SurfaceSection,
  accordions: AccordionSection,
  comparers: CompareSection,
  guides: GuideSection,
  videos: VideoSection,
  calendars: CalendarSection,
  zoom: ZoomSection,
  documents: DocumentSection,
};

/**
 * All shared components in their states. "?language=th" switches the texts, "?section=wheels" shows
 * one section.
 */
export const ComponentGallery = () => {
  const [isReady, setIsReady] = useState(false);
  const asked = new URLSearchParams(window.location.search);
  const language = asked.get('language') ?? 'en';
  const section = asked.get('section');

  useEffect(() => {
    void setLanguage(language).finally(() => setIsReady(true));
  }, [language]);

  return isReady
    ? Object.entries(sections)
        .filter(([name]) => !section || name === section)
        .map(([name, Shown]) => <Shown key={name} />)
    : null;
};
