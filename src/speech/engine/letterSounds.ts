/**
 * A guess at the sounds of an English word that no dictionary has, mostly a name. One sound in four
 * is wrong, which is near enough to find the word in a recording.
 */
export function soundOut(word: string): string {
  const sounds: string[] = [];
  for (let at = 0; at < word.length; ) {
    const rule = rules.find(([letters]) => {
      letters.lastIndex = at;
      return letters.test(word);
    });
    if (rule?.[1]) sounds.push(rule[1]);
    at = rule ? rule[0].lastIndex : at + 1;
  }
  return sounds.join(' ') || 'AH';
}

/** The first rule that fits decides; `C` is a consonant, and "e" ends a word silently. */
const rules = `
  tion|sion = SH AH N ; cious|tious = SH AH S ; ture$ = CH ER ; ough = AO ; augh = AO ;
  eigh = EY ; igh = AY ; tch = CH ; dge = JH ; sch = SH ; ^kn = N ; ^wr = R ; ^ps = S ; ^x = Z ;
  ^y = Y ; ^gh = G ; ^mc = M AH K ; ious = IY AH S ; ous$ = AH S ; able$ = AH B AH L ;
  le$ = AH L ; ing$ = IH NG ; ed$(?<=[td]ed) = IH D ; ed$ = D ;
  es$(?<=(?:s|x|z|ch|sh|c|g)es) = IH Z ; es$ = Z ; age$ = IH JH ; ate$ = EY T ; ine$ = AY N ;
  ive$ = IH V ; gh = ; ch = CH ; ck = K ; sh = SH ; th = TH ; ph = F ; wh = W ; qu = K W ;
  ng$ = NG ; ng(?=[kszt]) = NG ; nk = NG K ; mb$ = M ; mn$ = M ; sc(?=[eiy]) = S ;
  ([bcdfgklmnprstvz])(?=\\1) = ; eer|ear(?=$) = IH R ; air|are$ = EH R ; ier$ = IY ER ;
  ire$ = AY ER ; ure$ = Y UH R ; ore|oar|oor = AO R ; or(?=$) = ER ; or = AO R ; ar = AA R ;
  er|ir|ur|yr = ER ; ee|ea|ie(?!$) = IY ; ei = IY ; ey$ = IY ; ay|ai|ey = EY ; au|aw = AO ;
  all$ = AO L ; oa|oe$ = OW ; oi|oy = OY ; oo(?=k) = UH ; oo = UW ; ou|ow(?!$) = AW ; ow$ = OW ;
  ew|ue$|ui = UW ; eu = Y UW ; ia = IY AH ; io = IY OW ; a(?=Ce$) = EY ; e(?=Ce$) = IY ;
  i(?=Ce$) = AY ; o(?=Ce$) = OW ; u(?=Ce$) = UW ; a$ = AH ; e$ = ; i$ = IY ; o$ = OW ; u$ = UW ;
  y$ = IY ; y(?=[aeiou]) = Y ; y = IH ; c(?=[eiy]) = S ; c = K ; g(?=[eiy]) = JH ; g = G ;
  s$(?<=[bdglmnrvaeiou]s) = Z ; x = K S ; a = AE ; b = B ; d = D ; e = EH ; f = F ; h = HH ;
  i = IH ; j = JH ; k = K ; l = L ; m = M ; n = N ; o = AA ; p = P ; q = K ; r = R ; s = S ;
  t = T ; u = AH ; v = V ; w = W ; z = Z`
  .split(';')
  .map((rule): [RegExp, string] => {
    const at = rule.lastIndexOf('=');
    const letters = rule.slice(0, at).trim().replaceAll('C', '[bcdfgklmnprstvz]');
    return [new RegExp(letters, 'y'), rule.slice(at + 1).trim()];
  });
