/** "sheep=ship" are taken for each other, "think>sink" only the first for the second. */
const table = `
  sheep=ship seat=sit eat=it feel=fill heat=hit beat=bit feet=fit cheap=chip sleep=slip leap=lip
  green=grin seek=sick steel=still each=itch bean=bin heel=hill deep=dip wheel=will peach=pitch
  men=man bed=bad pen=pan head=had said=sad set=sat met=mat send=sand lend=land guess=gas
  then=than beg=bag dead=dad ten=tan pet=pat bet=bat better=batter lake=like late=light may=my
  way=why day=die pay=pie say=sigh race=rice main=mine lane=line wait=white late>let wait>wet
  paper>pepper sale>sell tale>tell gate>get taste>test pain>pen age>edge date>debt later>letter
  work=walk bird=board first=forced shirt=short burn=born turn=torn teachers=teaches cut=cart
  hut=heart duck=dark much=march bun=barn come=calm cup=cap cut=cat but=bat run=ran bug=bag
  fun=fan truck=track uncle=ankle pool=pull fool>full full=fall Luke=look short=shot port=pot
  sport=spot toy>tie boy>buy point>pint voice>vice coat=caught boat=bought low=law hole=hall
  bowl=ball coast=cost woke=walk note=not hope=hop road=rod shout=shot down=don here=hair
  cheer=chair beer=bear ear=air dear=dare fear=fair tour>two pear=bear pig=big pack=back pie=buy
  path=bath peach=beach park=bark pill=bill town=down two=do time=dime ten=den try=dry bed>bet
  seed>seat ride>write feed>feet send>sent hard>heart code>coat wide>white led>let road>wrote
  coat=goat class=glass cold=gold could=good curl=girl card=guard bag>back pig>pick log>lock
  dug>duck fan=van fine=vine fast=vast few=view leave>leaf save>safe very>ferry vest=west vet=wet
  vine=wine verse=worse wheel=veal think>sink thank>sank thick>sick thumb>some mouth>mouse
  path>pass thing>sing worth>worse math>mass three>free three>tree thin>fin thin>tin
  thought>taught thank>tank they>day then>den there>dare though>dough those>doze breathe>breeze
  bus=buzz prize=price eyes=ice plays=place lose=loose ones=once rise=rice raise=race peas=peace
  she=sea sheet=seat shine=sign shell=sell shock=sock show=so shame=same shave=save short=sort
  beige>bays hat=fat hall=fall hit=fit hair=fair hire=fire hold=fold heat=feet hill=fill
  horse=force right=light read=lead rock=lock road=load wrong=long pray=play grass=glass fry=fly
  rain=lane rate=late rake=lake red=led crowd=cloud correct=collect watch=wash chair=share
  cheap=sheep chip=ship choose=shoes catch=cash chop=shop which=wish jeep=cheap joke=choke
  gin=chin badge=batch train>chain trees>cheese trip>chip true>chew draw>jaw drunk>junk drill>gill
  seats=seeds cards=carts beds>bets kids>kits rides>writes some=sun game=gain them=then mine=nine
  warm=warn seem=seen team=teen term=turn mice=nice map=nap night=light no=low need=lead
  knife=life nine=line knock=lock snow=slow knot=lot net=let thing=thin sing=sin king=kin wing=win
  bang=ban rang=ran sung=sun yet=jet yes>jess yell>gel yolk>joke year>ear`;

/**
 * What a pupil who grew up with Chinese may say instead of a word, when one sound tells it from another
 * word.
 */
export const otherWords = new Map<string, string[]>();
/**
 * Adds to the words already there, as many stand in several pairs: "path" gets "bath" from one and
 * "pass" from another. Nothing is sifted out, so a pair written twice in the table would put the
 * same word in the list twice. The lists keep the order of the table.
 */
const add = (word = '', other = '') =>
  otherWords.set(word, [...(otherWords.get(word) ?? []), other]);
// This runs once, when the module is loaded, so the map is full before an importer can use it.
// Without `trim`, the line break at the start of the table would yield an empty first pair.
for (const pair of table.trim().split(/\s+/)) {
  // Keys and values are in lower case, "Luke" included, so a word has to be lowercased before it
  // is looked up. Either sign parts the two words; an entry with neither would get an empty string
  // as its other word.
  const [one, other] = pair.toLowerCase().split(/[=>]/);
  add(one, other);
  // Only "=" works in both directions: "sheep=ship" lists each word under the other. "path>pass"
  // adds "pass" to "path" and nothing to "pass", which therefore has no entry at all; readers of
  // the map must expect `undefined` for such a word.
  if (pair.includes('=')) add(other, one);
}
