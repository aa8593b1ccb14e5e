/**
 * The vocabulary trainer, a web page that the app opens: four meanings to choose from for each word
 * of a textbook. A word that was wrong comes again soon.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { practiceMediaIn } from './api/resources.ts';
import { books } from './content/books/index.ts';
import type { Media } from './content/media.ts';
import { page } from './pages.ts';
import type { Env } from './replies.ts';

/** The type of question that has the words with all there is to know of them. */
const wordReading = '2016';

/**
 * The content is cast to this shape without a check at run time, so the field names have to stay
 * spelled as the content has them: after a renaming here a text would be `undefined`, or the
 * mapping below would throw.
 */
interface Word {
  en_text: string;
  yinbiao: string;
  /**
   * All entries are joined into one line: `n.` with `书` and `v.` with `预订` become `n.书；v.预订`. The
   * page compares answers by this line, so it is both the label of a button and the key to what is
   * right.
   */
  transaltion: { cixing: string; zh_text: string }[];
  setence: string;
  setence_transaltion: string;
  pic_file: Media;
  audio: Media;
}

export const vocabulary = new Hono<Env>();

vocabulary.get('/service/vocabulary', (c) => {
  // The addresses come from a function made for this request, so the lists are built anew each
  // time, not once when the module loads.
  const addressOf = practiceMediaIn(c);
  // Walks from each book down to its questions and keeps the order of the content. One question
  // can give several words, and a word that occurs twice stays in twice. A book without such
  // questions gets an empty list, which the filter below drops.
  const lists = books.map(({ name, units }) => ({
    name,
    words: units
      .flatMap(({ sections }) => sections)
      .flatMap(({ practices }) => practices)
      .flatMap(({ questions }) => questions)
      .filter(({ biz }) => biz === wordReading)
      .flatMap(({ file }) => file.word as Word[])
      .map((word) => ({
        word: word.en_text,
        phonetic: word.yinbiao,
        meaning: word.transaltion.map(({ cixing, zh_text }) => cixing + zh_text).join('；'),
        example: word.setence,
        translation: word.setence_transaltion,
        picture: addressOf(word.pic_file),
        sound: addressOf(word.audio),
      })),
  }));
  // A word needs three others beside it, so a book with 3 words is left out and one with 4 is in.
  // This counts words, not meanings: the page skips others that mean the same as the current word.
  const offered = JSON.stringify(lists.filter(({ words }) => words.length > 3));
  return c.html(page('词汇专练', trainer(offered.replaceAll('<', '\\u003c'))));
});

/**
 * The head of `queue` is the word on the card. `choose` takes it off and puts a wrong one back at
 * index 3: from A B C D E a wrong A gives B C D A E, and with fewer than three left it goes to the
 * end. Words no longer queued count as mastered: 18 of 20 queued shows 2 / 20. A visible `next`
 * also marks the card as answered, so further taps do nothing until `show` hides it. The script
 * reaches the elements by their ids as globals, so an id and its uses must change together.
 */
const trainer = (lists: string) => html`<nav id="books"></nav>
  <p id="progress" role="status"></p>
  <main id="card"></main>
  <button id="next" hidden>下一个</button>
  <style>
    body { display: flex; flex-direction: column; gap: 14px; min-height: 100vh; min-height: 100dvh; box-sizing: border-box; margin: 0; padding: 16px; background: #f5f6f7; }
    body > * { width: 100%; max-width: 480px; margin-inline: auto; }
    button { padding: 0 16px; border: 0; border-radius: 10px; font: inherit; color: inherit; background: #fff; }
    nav { display: flex; gap: 10px; overflow-x: auto; }
    nav button { flex: none; height: 34px; border-radius: 17px; }
    nav [aria-pressed="true"], #next { color: #fff; background: #3d5266; }
    p { margin-block: 0; }
    #progress { color: #5e7284; font-size: 13px; }
    main { display: grid; gap: 12px; }
    figure { display: grid; justify-items: center; gap: 4px; margin: 0; padding: 20px; border-radius: 12px; background: #fff; text-align: center; }
    figure img { width: 96px; }
    figure b { font-size: 28px; line-height: 1.3; }
    figure button { color: #3d5266; background: #eef1f4; }
    main > button { min-height: 48px; text-align: left; }
    main > [data-right="true"] { color: #008c46; background: #dff7ea; }
    main > [data-right="false"] { color: #d63a2e; background: #ffe9e7; }
    #next { position: sticky; bottom: 16px; flex: none; height: 48px; margin-top: auto; box-shadow: 0 0 0 12px #f5f6f7; }
    #next[hidden] { display: none; }
    @media (max-height: 679px) {
      body, main { gap: 8px; }
      figure { padding: 10px; }
      main > button { min-height: 42px; }
    }
  </style>
  <script>
    const lists = ${raw(lists)};
    const shuffled = (list) => list.map((each) => [Math.random(), each]).sort(([a], [b]) => a - b).map(([, each]) => each);
    const add = (parent, tag, text, more) => Object.assign(parent.appendChild(document.createElement(tag)), { textContent: text }, more);
    const player = new Audio();
    let words, queue;

    function open(at) {
      words = lists[at].words;
      queue = shuffled(words);
      for (const [place, button] of [...books.children].entries()) button.ariaPressed = place === at;
      show();
    }

    function show() {
      progress.textContent = '已掌握 ' + (words.length - queue.length) + ' / ' + words.length;
      card.replaceChildren();
      next.hidden = true;
      const [current] = queue;
      const box = add(card, 'figure', '');
      if (!current) {
        add(box, 'b', '全部掌握！');
        add(box, 'button', '再练一遍', { onclick: () => open(lists.findIndex((list) => list.words === words)) });
        return;
      }
      add(box, 'img', '', { src: current.picture, alt: '' });
      add(box, 'b', current.word);
      const say = () => { player.src = current.sound; player.play().catch(() => {}); };
      add(box, 'button', current.phonetic + ' ▶', { ariaLabel: '播放读音', onclick: say });
      const others = shuffled(words.filter(({ meaning }) => meaning !== current.meaning)).slice(0, 3);
      for (const { meaning } of shuffled([current, ...others])) add(card, 'button', meaning, { onclick: (event) => choose(event.target) });
    }

    function choose(chosen) {
      if (!next.hidden) return;
      const current = queue.shift();
      const isRight = chosen.textContent === current.meaning;
      if (!isRight) queue.splice(3, 0, current);
      chosen.dataset.right = isRight;
      for (const button of card.querySelectorAll(':scope > button')) if (button.textContent === current.meaning) button.dataset.right = true;
      const box = card.querySelector('figure');
      add(box, 'p', current.example);
      add(box, 'p', current.translation);
      next.hidden = false;
    }

    next.onclick = show;
    for (const [at, { name }] of lists.entries()) add(books, 'button', name, { onclick: () => open(at) });
    open(0);
  </script>`;
