import { usesSdk } from '../services';
import { provider } from './provider';
import { standIn } from './standIn';
import type { Crm } from './standIn';

/** The CRM service: who uses the app, what they do in it, and the push and in-app messages it sends them. */
export const crm: Crm = usesSdk('crm') ? provider : standIn;
