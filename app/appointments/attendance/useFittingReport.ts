import { useEffect, useEffectEvent, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { appointmentTypes } from '@/core/constants/kinds';
import type { Activity } from '@/core/records/Activity';
import type { Appointment } from '@/core/records/Appointment';
import { isBody } from '@/core/requests/answers';
import {
  getAppointmentSurvey,
  setAppointmentAttendance,
} from '@/core/requests/appointmentRequests';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { checkFieldInObjects } from '@/core/treatment/fittings';

import { logSurveyScreen, visitSurveyIn } from '../visitSurvey';

type Report = { visit: Appointment; status: 'COMPLETED' | 'NO_SHOW' };

/** What follows "I showed up": the survey, a breath, and the offer to start. */
type Step = 'question' | 'survey' | 'pause' | 'offer';

const PAUSE = 1000;

const logShowUp = (show_up: 'yes' | 'no') =>
  logEvent('appointment_show_up', { booking_type: appointmentTypes.FITTING, show_up });

/** Reports one fitting. It stays the subject afterwards, or a second press would mark the next one. */
export const useFittingReport = (callGetAppointments: () => unknown) => {
  const confirmed = useAppSelector(({ auth }) =>
    checkFieldInObjects(auth.appointments.filter((each) => each.appointment_type === 'FITTING')),
  );
  const [report, setReport] = useState<Report>();
  const [step, setStep] = useState<Step>('question');
  const [survey, setSurvey] = useState<Activity>();
  const { send, isSending } = useSend();
  const visit = report?.visit ?? confirmed;

  const reloadAll = useEffectEvent(() => {
    void getMyTreatment();
    callGetAppointments();
  });
  useEffect(() => {
    if (step !== 'pause') return;
    reloadAll();
    const timer = setTimeout(() => setStep('offer'), PAUSE);
    return () => clearTimeout(timer);
  }, [step]);

  const mark = async (marked: Appointment, status: Report['status']) => {
    const note = () => setReport({ visit: marked, status });
    const fields = { appointment_status: status };
    const answer = await setAppointmentAttendance(marked.appointment_id, fields, note);
    if (isBody(answer)) note();
    return isBody(answer);
  };

  const callSurvey = async (attended: Appointment) => {
    if (!report) {
      const isMarked = await mark(attended, 'COMPLETED');
      logShowUp('yes');
      if (!isMarked) return undefined;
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
      if (await marking) callGetAppointments();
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
      visit && report?.status !== 'NO_SHOW'
        ? () => send(() => callSurvey(visit), { leadOn: showSurvey })
        : undefined,
    /** Leaves without waiting for the answer. */
    missed: visit && !report ? (leave: () => void) => reportNoShow(visit, leave) : undefined,
  };
};
