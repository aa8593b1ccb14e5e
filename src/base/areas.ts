/** The areas in which schools lie, as the server tells them. */
import { int, list, listOf, maybe, type RecordOf, record, text } from './codec';
import { api } from './http/api';

const place = { id: int('id'), name: text('name') };

const area = record(place);
const city = record({ ...place, son: maybe(list('son', area)) });
const province = record({ ...place, son: list('son', city) });
export type Area = RecordOf<typeof area>;
export type Province = RecordOf<typeof province>;

/** All provinces with their cities and districts. */
export const getArea = () => api.post('/uc/area', {}, listOf(province));
