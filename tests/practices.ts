/** The way to the practices of a textbook, and through them. */
import type { Page } from '@playwright/test';
import { button, expect, signIn } from './road.ts';

/** From a fresh browser to the practices of the student's unit. */
export async function openList(page: Page, kind = /课文跟读/) {
  await signIn(page);
  await button(page, kind).click();
  await expect(button(page, '历史记录')).toBeVisible();
}

/** Taps a button that leads on, once the page lets the student. */
export async function goOn(page: Page, name: string) {
  await expect(button(page, name)).toBeEnabled({ timeout: 20_000 });
  await button(page, name).click();
}
