import type { Area, City, Province } from '@/base/areas';
import { debugLog } from '@/base/debugLog';
import { pickFromWheels } from './WheelPicker';

interface AreaChoice {
  province: Province;
  city: City;
  /** Some cities have no districts. */
  area?: Area;
}

interface Options {
  /** Shows provinces and cities only; the choice then holds the city's first district. */
  hideArea: boolean;
  /** The ids of what is chosen at first. */
  chosen?: { province: number; city: number; area?: number };
}

/** Lets the student choose province, city and district; nothing when it was cancelled. */
export async function pickArea(
  provinces: readonly Province[],
  { hideArea, chosen }: Options,
  signal: AbortSignal,
): Promise<AreaChoice | undefined> {
  const at = indexOf(provinces, chosen?.province);
  const cityAt = indexOf(provinces[at]?.son, chosen?.city);
  const initial = [at, cityAt, indexOf(provinces[at]?.son[cityAt]?.son, chosen?.area)];
  const rows = await pickFromWheels(provinces, { count: hideArea ? 2 : 3, initial }, signal);
  if (!rows) return undefined;

  const province = provinces[rows[0] ?? 0];
  const city = province?.son[rows[1] ?? 0];
  const area = city?.son?.[rows[2] ?? indexOf(city.son, chosen?.area)];
  debugLog(`省市区index = 省${rows[0]} , 市${rows[1]} , 区${rows[2] ?? -1}`);
  return province && city && { province, city, area };
}

const indexOf = (places: readonly Area[] = [], id: number | undefined) =>
  Math.max(
    0,
    places.findIndex((place) => place.id === id),
  );
