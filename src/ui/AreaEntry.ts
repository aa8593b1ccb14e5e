import { observableRef } from 'mobx';
import { getArea, type Province } from '@/base/areas';
import { isSuccess } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { pickArea } from './AreaPicker';
import { busy } from './busy';
import { toast } from './toast';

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
    if (!this.provinces.length || signal.aborted) return false;
    const { province, city, borough } = this.chosen ?? {};
    const choice = await pickArea(
      this.provinces,
      {
        hideArea: isCollege,
        chosen: province && city ? { province, city, area: borough } : undefined,
      },
      signal,
    );
    if (!choice) return false;
    const named = [
      choice.province,
      choice.city,
      ...(choice.area && !isCollege ? [choice.area] : []),
    ];
    this.chosen = {
      province: choice.province.id,
      city: choice.city.id,
      borough: choice.area?.id ?? -1,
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
