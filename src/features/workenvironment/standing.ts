import { dayjs } from '@/core/dates';

import type { WorkEnvironmentSurvey } from './requests';

/** Why a survey cannot be answered now. */
export const refusalOf = ({ next_can_response: next }: WorkEnvironmentSurvey) =>
  next
    ? `Podras llenar de nuevo la encuesta el ${dayjs(next).format('DD MMMM')}`
    : 'Ya se ha finalizado la encuesta';
