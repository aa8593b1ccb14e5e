/** One picture of a teaching video. */
import { type PhoneticSound, spelled } from '../../server/content/phonetics/index.ts';
import { between } from './curves.ts';
import { frontView } from './frontView.ts';
import type { Pose } from './poses.ts';
import { sideView } from './sideView.ts';

/**
 * Draws a frame as SVG text from a sound and a moment: the front and side views on two cards, then
 * the symbol, voice mark and example word in a column, and the advice below. Nothing is kept from
 * one frame to the next, so all motion comes from the moment passed in. The page must have this
 * size and already hold the style, because the SVG names only classes.
 */
export const size = { width: 640, height: 360 };

export interface Moment {
  pose: Pose;
  /** Seconds since the video began. */
  time: number;
  /** How far the example word has come in, from 0 to 1. */
  word: number;
}

export function scene(sound: PhoneticSound, { pose, time, word }: Moment): string {
  // One blink, from 1.52 to 1.68 seconds: three frames at 20 a second, those at 1.55, 1.6 and
  // 1.65.
  const isBlinking = Math.abs(time - 1.6) < 0.08;
  // Voice or air, whichever is stronger, makes the symbol swell: at 0 it starts from 72, at 1 from
  // 80.
  const symbolSize = between(72 + 8 * Math.max(pose.voice, pose.air), 62, word);
  // The symbol and voice mark move up as the word rises into place below them. With the word half
  // in, the symbol is at 86 instead of 96, the mark at 131 instead of 144, and the word at 208 on
  // its way to 198, half transparent.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size.width} ${size.height}">
    <path fill="#dcebff" d="M0 0h640v360H0Z"/>
    <path fill="#cfe2ff" d="M0 300Q160 262 330 296T640 282V360H0Z"/>
    ${card(14, '#fff7ec', `<g transform="translate(8 14) scale(1.02)">${frontView(pose, isBlinking)}</g>`)}
    ${card(240, '#f1fbf4', `<g transform="translate(16 36) scale(.86)">${sideView(pose, time)}</g>`)}
    <text x="549" y="${96 - word * 20}" class="symbol" font-size="${symbolSize}">${spelled(sound.symbol)}</text>
    ${voiceMark(sound.isVoiced, pose.voice, 549, 144 - word * 26)}
    <g opacity="${word}" transform="translate(549 ${198 + 20 * (1 - word)})">${example(sound)}</g>
    <g transform="translate(22 288) scale(.52)">${bird}</g>
    <path fill="#fff" d="M98 300h500a22 22 0 0 1 0 44H98a22 22 0 0 1-20-14l-12-6 10-8a22 22 0 0 1 22-16Z"/>
    <text x="345" y="331" class="cue" font-size="25">${spelled(sound.cue)}</text>
  </svg>`;
}

/** A picture in a frame with round corners. */
const card = (x: number, colour: string, content: string) => `
  <clipPath id="card${x}"><rect width="216" height="270" rx="22"/></clipPath>
  <g transform="translate(${x} 14)" clip-path="url(#card${x})">
    <path fill="${colour}" d="M0 0h216v270H0Z"/>${content}</g>`;

/**
 * Label and colours depend on the sound alone and stay the same throughout; the voice of the
 * moment only widens the dot of a voiced sound, from 5 to 7.
 */
const voiceMark = (isVoiced: boolean, voice: number, x: number, y: number) => `
  <g transform="translate(${x} ${y})">
    <rect x="-62" y="-15" width="124" height="30" rx="15" fill="${isVoiced ? '#ffe3bf' : '#e3e9f2'}"/>
    <circle cx="-44" r="${isVoiced ? 5 + voice * 2 : 5}" fill="${isVoiced ? '#ff9a2e' : '#9aa9bd'}"/>
    <text x="8" y="6" class="cue" font-size="16">${isVoiced ? '声带振动' : '声带不振动'}</text>
  </g>`;

/** The first example: the letters that make the sound stand out. */
function example({ words: [word] }: PhoneticSound): string {
  if (!word) return '';
  const [letters, phonetic, , chinese] = word;
  // Long words shrink to fit the column. The brackets count as letters here: "[th]ink" has 7
  // characters and gets about 43, while up to 6 characters get the full 46.
  const size = Math.min(46, 300 / letters.length);
  // Replaces the first bracket of each kind, so a word can mark one group of letters.
  const marked = letters.replace('[', '<tspan fill="#f2694c">').replace(']', '</tspan>');
  return `<text class="word" font-size="${size}">${marked}</text>
    <text y="32" class="sound" font-size="20">/${spelled(phonetic)}/</text>
    <text y="62" class="cue" font-size="20">${chinese}</text>`;
}

/** The app's mascot, who gives the advice. */
const bird = `
  <path fill="#2f6fd0" d="M24 68C8 74 2 90 8 104c12 0 24-10 28-24ZM96 68c16 6 22 22 16 36-12 0-24-10-28-24Z"/>
  <path fill="#4f8fe8" d="M58 22C48 18 44 8 47-1c7 1 11 5 13 10 3-6 9-9 16-8 0 10-6 18-14 21Z"/>
  <path fill="#4f8fe8" d="M60 18c26 0 42 21 42 48s-17 42-42 42-42-15-42-42 16-48 42-48Z"/>
  <path fill="#fff" d="M60 46c5-7 12-10 19-8 10 2 15 12 13 23-3 15-16 24-32 24S31 76 28 61c-2-11 3-21 13-23 7-2 14 1 19 8Z"/>
  <path fill="#22364d" d="M39.4 58a4.6 4.6 0 1 0 9.2 0 4.6 4.6 0 1 0-9.2 0ZM71.4 58a4.6 4.6 0 1 0 9.2 0 4.6 4.6 0 1 0-9.2 0Z"/>
  <path fill="#ffb84d" stroke="#ffb84d" stroke-width="3" stroke-linejoin="round" d="M53 63l7-4 7 4-7 8Z"/>`;

/**
 * Text is centred on its x. Ligatures are off so that a marked letter isn't drawn as one glyph
 * with its neighbour.
 */
export const style = `
  body { margin: 0; }
  svg { display: block; }
  text { text-anchor: middle; fill: #22364d; font-weight: bold; }
  .symbol { fill: #2f6fd0; font-family: 'DejaVu Sans'; }
  .word { font-family: 'DejaVu Sans'; font-variant-ligatures: none; }
  .sound { fill: #5e7284; font-family: 'DejaVu Sans'; font-weight: normal; }
  .cue { font-family: 'DejaVu Sans', 'Noto Sans CJK SC'; }`;
