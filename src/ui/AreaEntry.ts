import { observableRef } from 'mobx';
import { type Area, getArea, type Province } from '@/base/areas';
import { debugLog } from '@/base/debugLog';
import { isSuccess } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { busy } from './busy';
import { toast } from './toast';
import { pickFromWheels } from './WheelPicker';

/** Province, city and district, as ids and as the student reads them. */
export interface ChosenArea {
  province: number;
  city: number;
  /** -1 in a city without districts. */
  borough: number;
  text: string;
}

/** The area field of a form. The server's areas are asked for once. */
export class AreaEntry {
  @observableRef accessor chosen: ChosenArea | undefined;
  private provinces: Province[] = [];

  constructor(private readonly route: Route) {}

  get text(): string {
    return this.chosen?.text ?? '';
  }

  /** Gives whether the student has confirmed an area. Universities are found by their city alone. */
  async choose(isCollege = false, signal = this.route.signal): Promise<boolean> {
    await this.load();
    const { provinces, chosen } = this;
    if (!provinces.length || signal.aborted) return false;
    const at = indexOf(provinces, chosen?.province);
    const cities = provinces[at]?.son;
    const cityAt = indexOf(cities, chosen?.city);
    const initial = [at, cityAt, indexOf(cities?.[cityAt]?.son, chosen?.borough)];
    const rows = await pickFromWheels(provinces, { count: isCollege ? 2 : 3, initial }, signal);
    if (!rows) return false;

    debugLog(`省市区index = 省${rows[0]} , 市${rows[1]} , 区${rows[2] ?? -1}`);
    const province = provinces[rows[0] ?? 0];
    const city = province?.son[rows[1] ?? 0];
    const borough = city?.son?.[rows[2] ?? indexOf(city.son, chosen?.borough)];
    if (!province || !city) return false;
    const named = isCollege || !borough ? [province, city] : [province, city, borough];
    this.chosen = {
      province: province.id,
      city: city.id,
      borough: borough?.id ?? -1,
      text: named.map(({ name }) => name).join('-'),
    };
    return true;
  }

  private async load(): Promise<void> {
    if (this.provinces.length) return;
    const reply = await busy(getArea);
    if (isSuccess(reply)) this.provinces = reply.data;
    else if (this.route.isOpen) toast(reply.msg);
  }
}

const indexOf = (places: readonly Area[] = [], id: number | undefined) =>
  Math.max(
    0,
    places.findIndex((place) => place.id === id),
  );
