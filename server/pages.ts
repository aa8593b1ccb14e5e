/** Pages for people: policies, the filing lookup and the customer service; and the avatars of all profiles. */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from './replies.ts';

const policies: Record<string, [title: string, text: string]> = {
  'privacy.html': ['隐私政策', '我们只收集学习所需要的信息：您的账号、班级、作答和录音。'],
  'clause.html': ['用户服务协议', '您可以在学习中自由使用本应用，请勿上传与学习无关的内容。'],
  'child.html': ['儿童隐私政策', '未满十四周岁的学生，请在监护人陪同下阅读并使用。'],
  'privacyInfo.html': ['个人信息收集清单', '账号、姓名、班级、作答记录、录音。'],
  'privacySdk.html': ['第三方共享清单信息', '本练习服务器不与任何第三方共享信息。'],
};

export const pages = new Hono<Env>();

pages.get('/:product/2/mobile_app/release/:page', (c) => {
  const policy = policies[c.req.param('page')];
  return policy ? c.html(page(...policy)) : c.notFound();
});

/** What the students look like here: ground, fur and ears. */
const animals = [
  ['#ffe9c7', '#f2a65a', 'M18 34 21 10 38 22ZM62 34 59 10 42 22Z'],
  ['#d9f2e3', '#a9785a', 'M32 22a9 9 0 1 0-14 9ZM48 22a9 9 0 1 1 14 9Z'],
  ['#e4e0ff', '#9d8fe0', 'M22 30C14 2 32 0 36 26ZM58 30C66 2 48 0 44 26Z'],
];

pages.get('/service/avatars/:file', (c) => {
  const [ground, fur, ears] =
    animals[Number.parseInt(c.req.param('file'), 10) % animals.length] ?? [];
  if (!ground) return c.notFound();
  return c.body(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><rect width="80" height="80" fill="${ground}"/><path d="M14 80q2-16 26-16t26 16z${ears}" fill="${fur}"/><ellipse cx="40" cy="43" rx="25" ry="22" fill="${fur}"/><ellipse cx="40" cy="52" rx="11" ry="8" fill="#fff"/><g fill="#22364d"><circle cx="30" cy="40" r="3"/><circle cx="50" cy="40" r="3"/><path d="M36 48h8l-4 4z"/></g></svg>`,
    200,
    { 'Content-Type': 'image/svg+xml' },
  );
});

pages.get('/service/filing', (c) =>
  c.html(page('备案查询', '这里是练习服务器，正式备案信息请以主管部门公布的为准。')),
);

pages.get('/service/chat', (c) => c.html(page('在线客服', chat)));

/** Whoever runs the server reads the messages on its console. */
pages.post('/service/chat', async (c) => {
  console.log(`  客服消息：${(await c.req.text()).slice(0, 2000)}`);
  // Inside the app the page stands in a frame without an origin of its own.
  return c.text('已收到，我们会尽快处理。', 200, { 'Access-Control-Allow-Origin': '*' });
});

const chat = html`<main id="talk">
    <p>您好，请描述您遇到的问题，也可以粘贴诊断信息。</p>
  </main>
  <form id="form">
    <textarea id="message" rows="1" maxlength="2000" placeholder="请输入消息" aria-label="消息" required></textarea>
    <button id="send">发送</button>
  </form>
  <style>
    body { display: flex; flex-direction: column; height: 100vh; height: 100dvh; margin: 0; background: #f5f6f7; }
    main { flex: 1; overflow-y: auto; display: flex; flex-direction: column; align-items: flex-start; gap: 12px; padding: 16px; }
    p { max-width: 80%; box-sizing: border-box; margin: 0; padding: 10px 14px; border-radius: 4px 14px 14px; background: #fff; white-space: pre-wrap; overflow-wrap: anywhere; }
    .own { align-self: flex-end; border-radius: 14px 4px 14px 14px; color: #fff; background: #3d5266; }
    form { display: flex; align-items: flex-end; gap: 10px; padding: 10px 16px; background: #fff; }
    textarea { flex: 1; min-width: 0; max-height: 120px; box-sizing: border-box; padding: 8px 14px; border: 0; border-radius: 20px; outline: 0; font: inherit; line-height: 24px; background: #f5f6f7; resize: none; field-sizing: content; }
    button { height: 40px; padding: 0 18px; border: 0; border-radius: 20px; font: inherit; color: #fff; background: #3d5266; }
    button:disabled { opacity: 0.4; }
  </style>
  <script>
    const say = (text, own) => {
      const line = talk.appendChild(document.createElement('p'));
      line.className = own ? 'own' : '';
      line.textContent = text;
      line.scrollIntoView();
    };
    form.onsubmit = async (event) => {
      event.preventDefault();
      const text = message.value;
      if (!text.trim()) return;
      send.disabled = true;
      const reply = await fetch('/service/chat', { method: 'POST', body: text }).catch(() => null);
      send.disabled = false;
      if (reply?.ok) {
        say(text, true);
        form.reset();
      }
      say(reply?.ok ? await reply.text() : '发送失败，请稍后再试。');
    };
  </script>`;

/** The app shows the title above the page. */
export const page = (title: string, content: unknown) => html`<!doctype html>
  <html lang="zh">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body { margin: 16px; font: 15px/1.8 system-ui, sans-serif; color: #0d2236; }
      </style>
    </head>
    <body>
      ${content}
    </body>
  </html>`;
