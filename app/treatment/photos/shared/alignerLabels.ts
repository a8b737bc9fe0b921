import { translations } from '@/localization/translations';

export const alignerLabel = (number: number | string) => `${translations.aligner} #${number}`;

export const lumStageLabel = (number: number | string) => `${translations.lum_stage} #${number}`;
