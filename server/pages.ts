/** Pages for people: policies, the filing lookup and the customer service. */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from './replies.ts';

/**
 * The key is the last part of the path, and the pair is spread into `page` as its title and text.
 * A name that is not listed gets a 404.
 */
const policies: Record<string, [title: string, text: string]> = {
  'privacy.html': ['隐私政策', '我们只收集学习所需要的信息：您的账号、班级、作答和录音。'],
  'clause.html': ['用户服务协议', '您可以在学习中自由使用本应用，请勿上传与学习无关的内容。'],
  'child.html': ['儿童隐私政策', '未满十四周岁的学生，请在监护人陪同下阅读并使用。'],
  'privacyInfo.html': ['个人信息收集清单', '账号、姓名、班级、作答记录、录音。'],
  'privacySdk.html': ['第三方共享清单信息', '本练习服务器不与任何第三方共享信息。'],
};

/**
 * The handlers use `chat` and `page`, which are only set further down. That works because they run
 * on a request, when the whole module has been loaded; calling `page` directly up here would
 * throw.
 */
export const pages = new Hono<Env>();

// `:product` stands for whatever single part comes first and is never read, so all products share
// the same policies.
pages.get('/:product/2/mobile_app/release/:page', (c) => {
  const policy = policies[c.req.param('page')];
  return policy ? c.html(page(...policy)) : c.notFound();
});

pages.get('/service/filing', (c) =>
  c.html(page('备案查询', '这里是练习服务器，正式备案信息请以主管部门公布的为准。')),
);

pages.get('/service/chat', (c) => c.html(page('在线客服', chat)));

/** Whoever runs the server reads the messages on its console. */
pages.post('/service/chat', async (c) => {
  // The limit is the same as the `maxlength` of the form, but holds for requests that don't come
  // from the form as well.
  console.log(`  客服消息：${(await c.req.text()).slice(0, 2000)}`);
  // Inside the app the page stands in a frame without an origin of its own.
  return c.text('已收到，我们会尽快处理。', 200, { 'Access-Control-Allow-Origin': '*' });
});

/**
 * Made with `html`, so `page` puts it in as markup, while plain strings such as the policies are
 * escaped. Its style comes after that of `page` and so overrides the margin of the body. The
 * script reaches the elements by their ids as global names: `talk`, `form`, `message`, `send`.
 * Messages are set as `textContent`, so that typed tags show up as text. The button is disabled
 * until the reply is there, which prevents sending twice. Only a good reply empties the field:
 * after a failure the text is still there for another try.
 */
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
