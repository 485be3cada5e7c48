import { cm } from '../../globals.ts';

export const campName = (camp: number): string => Object.values(cm.guozhan).find((row) => row?.id === camp)?.name ?? '';
