/** Pages for people: the policies of every edition, and small things that the profiles show. */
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

pages.get('/service/avatar.svg', (c) =>
  c.body(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><rect width="80" height="80" fill="#dbe8ff"/><circle cx="40" cy="32" r="15" fill="#7fa6f8"/><path d="M12 80c2-20 13-28 28-28s26 8 28 28z" fill="#7fa6f8"/></svg>',
    200,
    { 'Content-Type': 'image/svg+xml' },
  ),
);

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

const chat = html`<p>您好，请描述您遇到的问题，也可以粘贴诊断信息。</p>
  <div id="talk"></div>
  <form id="form">
    <textarea id="message" rows="4" maxlength="2000" required></textarea>
    <button>发送</button>
  </form>
  <style>
    textarea { box-sizing: border-box; width: 100%; padding: 8px; font: inherit; }
    button { margin-top: 8px; padding: 8px 24px; font: inherit; }
    #talk p { padding: 8px 12px; border-radius: 8px; background: #f1f5f9; white-space: pre-wrap; overflow-wrap: anywhere; }
  </style>
  <script>
    const say = (text) => talk.appendChild(document.createElement('p')).append(text);
    form.onsubmit = async (event) => {
      event.preventDefault();
      const text = message.value;
      form.reset();
      say(text);
      const reply = await fetch('/service/chat', { method: 'POST', body: text }).catch(() => null);
      say(reply?.ok ? await reply.text() : '发送失败，请稍后再试。');
    };
  </script>`;

const page = (title: string, text: unknown) => html`<!doctype html>
  <html lang="zh">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body { margin: 20px; font: 15px/1.8 system-ui, sans-serif; color: #0d2236; }
      </style>
    </head>
    <body>
      <h1>${title}</h1>
      <div>${text}</div>
    </body>
  </html>`;
