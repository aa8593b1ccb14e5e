/**
 * Phonetic symbols, as texts write them between slashes, and the engine's codes for their sounds. A
 * symbol with two codes is scored as two sounds.
 */
export const symbolCodes: ReadonlyMap<string, string> = new Map(
  `ɪ=ih ə=ax ɒ=oo ʊ=uh ʌ=ah e=eh æ=ae i:=iy ɜ:=er ɚ=axr ə(r)=ax+r ɔ:=ao u:=uw ɑ:=aa eɪ=ey aɪ=ay
  ɔɪ=oy aʊ=aw əʊ=ow ɪə=ir eə=ar ʊə=ur p=p b=b t=t d=d k=k g=g f=f v=v θ=th ð=dh s=s z=z ʃ=sh ʒ=zh
  tʃ=ch dʒ=jh h=hh m=m n=n ŋ=ng l=l r=r j=y w=w ɔ:r=ao+r ɔ:(r)=ao+r ju:=y+uw ɑ:r=aa+r ɑ:(r)=aa+r
  ɪr=ih+r ɛr=eh+r ɜ:(r)=er+r ʊr=uh+r lz=l+z tr=tr dr=dr ts=ts dz=dz ɪz=ih+z`
    .split(/\s+/)
    .map((entry) => entry.split('='))
    .map(([symbol = '', codes = '']) => [symbol, codes.replace('+', ' ')]),
);
