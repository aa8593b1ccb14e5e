/**
 * Keeps a basic English vocabulary as one block of text and splits it into single words when the
 * module loads. Any run of spaces or line breaks divides words, so the layout is free, but an
 * entry can't contain a space. The block starts with a line break, which trim removes; otherwise
 * the first word would be an empty string. All words are in lower case, and a word entered twice
 * would appear twice. The tests require the recogniser to know a pronunciation for each one, so a
 * new word must be in its dictionary.
 */
const list = `
  a about above across after afternoon again air airport all almost alone along already also always
  among an and angry animal another answer any anything apartment apple april are arm around art as
  ask at aunt autumn away baby back bad bag ball banana bank baseball basketball bathroom be beach
  bear beautiful because become bed bedroom bee before begin behind believe bell below best better
  between big bike bird birthday biscuit black blackboard blue board boat body book bored both
  bottle bowl box boy bread break breakfast bridge bright bring brother brown build building bus
  business busy but butter buy by cake call camera can candy cap car card careful carry cat catch
  centre chair change cheap chess chicken child children china chocolate choose church cinema city
  class classmate classroom clean clever climb clock close clothes cloud coat coffee cold college
  come comfortable computer cook corner cost could country cousin cow cross cry cup cut dad dance
  dangerous dark daughter day december decide deep delicious desk dictionary different difficult
  dinner dirty do doctor dog door down draw dream dress drink drive driver duck each ear early
  earth east easy eat egg eight elephant eleven empty engineer english enjoy enough evening every
  everybody everything everywhere exam example excited exercise expensive eye face factory fall
  family famous far farm farmer fast fat father favourite february feel festival few film find fine
  finger finish fire first fish five flower fly food foot football for forest forget four free
  friday friend friendly from front fruit full fun funny game garden get girl give glad glass go
  goat gold good goodbye grandfather grandmother grass great green grey ground grow guess guitar
  hair half hamburger hand happen happy hard hat hate have he head healthy hear heavy hello help
  her here high hill him his history holiday home homework hope horse hospital hot hotel hour house
  how hundred hungry husband i ice idea if important in information inside interesting internet
  island it jacket january job join juice july jump june just keep key kilometre kind kitchen kite
  knife know lady lake language large last late laugh learn leave left leg lemon lesson let letter
  library life light like line lion listen little live long look lose lot loud love low lucky lunch
  machine magazine make man many map march market match mathematics may maybe me meat medicine meet
  member message metre middle milk minute mirror monday money monkey month moon more morning most
  mother mountain mouse mouth move mr much museum music must my name national nature near never new
  newspaper next nice night nine no nobody noise noodles north nose not notebook nothing november
  now number nurse october of off office often oil old on once one only open or orange other our
  out outside over page paint pair panda paper parents park part party past pay pear pen pencil
  people perhaps phone photograph piano pick picnic picture piece pig pink place plane plant play
  player please pocket police policeman polite pool poor popular potato practice present pretty
  price problem programme pull purple push put quarter question quick quiet rabbit race radio rain
  raincoat read ready really red remember restaurant rice right ring river road robot room ruler
  run sad salad same sandwich saturday say school science scientist sea season second secret see
  sell send september seven shall she sheep ship shirt shoe shop short should shout show sing
  sister sit six size sleep slow small smart smile snake snow so some somebody something sometimes
  song soon sorry soup south space speak special spoon sport spring stand star start station stay
  stone stop story strange strawberry street strong student study subject summer sun sunday
  supermarket sure surprise sweet swim swimming table take talk tall tea teach teacher team
  telephone television tell ten tennis terrible than thank that the their them then there these
  they thin thing think thirsty thirteen thirty this those thousand three thursday ticket tiger
  time tired to today together toilet tomato tomorrow too tooth top town toy traffic train travel
  tree trip trousers true try tuesday turn twelve twenty two uncle under understand uniform
  university until up us use usually vegetable very video village violin visit visitor wait wake
  walk wall want warm wash watch water way we wear weather wednesday week weekend welcome well west
  wet what when where which white who why wide wife will win wind window winter with without woman
  wonderful word work world worry would write wrong year yellow yes yesterday you young your
  yourself zoo`;

/** What pupils learn first, and say when they don't know the answer. */
export const everydayWords = list.trim().split(/\s+/);
