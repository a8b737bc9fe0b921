import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { appointmentTypes } from '@/core/constants/kinds';
import type { Activity } from '@/core/records/Activity';
import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import {
  getAppointmentSurvey,
  setAppointmentAttendance,
} from '@/core/requests/appointmentRequests';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { askQuietly } from '@/core/requests/failedLoads';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { useNow } from '@/core/time/useNow';
import { checkFieldInObjects } from '@/core/treatment/fittings';
import dayjs from '@/localization/dayjs';

import { CONFIRMED_APPT } from '../appointmentConstants';
import { isBookedAhead } from '../list/listRules';
import { logSurveyScreen, visitSurveyIn } from '../visitSurvey';

/** What follows "I showed up": the survey, a breath, and the offer to start. */
type Step = 'question' | 'survey' | 'pause' | 'offer';

const PAUSE = 1000;

const logShowUp = (show_up: 'yes' | 'no') =>
  logEvent('appointment_show_up', { booking_type: appointmentTypes.FITTING, show_up });

/** It took place, or nobody has said yet. */
const mayHaveTakenPlace: readonly AppointmentStatus[] = [...CONFIRMED_APPT, 'COMPLETED'];

/**
 * The fitting to ask about, as the store has it. Once due it stays the subject, also when the clinic or an answer has
 * closed it: nobody could go on to start otherwise, or a second press would mark the next one.
 */
const useFitting = () => {
  const fittings = useAppSelector(({ auth }) => auth.appointments).filter(
    ({ appointment_type }) => appointment_type === 'FITTING',
  );
  const now = useNow(() =>
    fittings.flatMap(({ actual_appointment_date: date }) => (date ? [dayjs(date)] : [])),
  ).toDate();
  const [askedId, setAskedId] = useState<Id>();
  const asked = fittings.find((each) => sameId(each.appointment_id, askedId));
  const due =
    asked && mayHaveTakenPlace.includes(asked.appointment_status)
      ? asked
      : checkFieldInObjects(fittings.filter((each) => !isBookedAhead(each, now)));
  if (due && due !== asked) setAskedId(due.appointment_id);
  const visit = due ?? checkFieldInObjects(fittings) ?? asked;
  return {
    visit,
    isOpen:
      visit && CONFIRMED_APPT.includes(visit.appointment_status) && !isBookedAhead(visit, now),
    hasTakenPlace: visit?.appointment_status === 'COMPLETED',
  };
};

export const useFittingReport = (callGetAppointments: () => unknown) => {
  const { visit, isOpen, hasTakenPlace } = useFitting();
  const [step, setStep] = useState<Step>('question');
  const [survey, setSurvey] = useState<Activity>();
  /** Of which fitting she has said that she was there. */
  const toldId = useRef<Id>(undefined);
  const { send, isSending } = useSend();

  const reloadAll = useEffectEvent(() => {
    void getMyTreatment();
    askQuietly(callGetAppointments);
  });
  useEffect(() => {
    if (step !== 'pause') return;
    reloadAll();
    const timer = setTimeout(() => setStep('offer'), PAUSE);
    return () => clearTimeout(timer);
  }, [step]);

  const mark = async (marked: Appointment, appointment_status: 'COMPLETED' | 'NO_SHOW') =>
    isBody(await setAppointmentAttendance(marked.appointment_id, { appointment_status }));

  const callSurvey = async (attended: Appointment) => {
    if (!sameId(toldId.current, attended.appointment_id)) {
      const isMarked = hasTakenPlace || (await mark(attended, 'COMPLETED'));
      logShowUp('yes');
      if (!isMarked) return undefined;
      toldId.current = attended.appointment_id;
    }
    return getAppointmentSurvey(attended.appointment_id);
  };

  const showSurvey = (surveys: readonly Activity[]) => {
    const found = visitSurveyIn(surveys);
    setSurvey(found);
    setStep(found ? 'survey' : 'pause');
    if (found) logSurveyScreen();
  };

  const reportNoShow = (missed: Appointment, leave: () => void) =>
    send(async () => {
      logShowUp('no');
      const marking = mark(missed, 'NO_SHOW');
      leave();
      if (await marking) askQuietly(callGetAppointments);
    });

  return {
    visit,
    isSending,
    survey,
    step,
    endSurvey: () => setStep((current) => (current === 'survey' ? 'pause' : current)),
    closeOffer: () => setStep('question'),
    /** Pressed again, as after a survey that did not load, it sends nothing and only leads on. */
    showedUp:
      visit && (isOpen || hasTakenPlace)
        ? () => send(() => callSurvey(visit), { leadOn: showSurvey })
        : undefined,
    /** Leaves without waiting for the answer. */
    missed: visit && isOpen ? (leave: () => void) => reportNoShow(visit, leave) : undefined,
  };
};
