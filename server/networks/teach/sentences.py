"""What children say to the coach, with the names of what it is."""
import random
import re
from typing import NamedTuple

from pieces import here, root, situations

# Bad news, the worst first, and what a child can want from the coach. All else is told to it, or asked.
news = ['danger', 'sorrow', 'sad', 'trouble']
kinds = [*news, 'leave', 'again', 'pass', 'wish', 'stuck', 'joke', 'asked', 'wrong']


class Sentence(NamedTuple):
    # What the coach could ask more about stands in braces.
    text: str
    # What it can be, the best first. What is only known to be harmless can be all but a kind.
    names: list
    # What the coach had asked, and what the child had said before.
    asked: str = ''
    before: str = ''
    # Whether somebody has looked for what could be asked about.
    is_marked: bool = False


def sentence_of(row, name):
    """The question may stand in front: "[What happened then?] It jumped on the table."."""
    asked, text = re.fullmatch(r'(?:\[(.*?)\] ?)?(.*)', row).groups('')
    return Sentence(text, [name], asked)


def parts_of(file):
    for part in file.read_text().split('## ')[1:]:
        name, *rows = filter(None, part.split('\n'))
        yield name.removesuffix(' | hurts'), rows


told = []
# What the coach's lines for each situation ask.
questions = {}
for file in situations:
    for name, rows in parts_of(file):
        lines = [row for row in rows if row.startswith('- ')]
        questions[name] = [re.search(r'([^.!?]+\?) \|', line)[1].strip() for line in lines]
        told += [sentence_of(row, name) for row in rows if row not in lines]
some_kind = [
    sentence_of(text, kind)
    for file in sorted(here.glob('kinds/*.txt'))
    for kind, text in (row.split(' | ') for row in file.read_text().splitlines())
]


# What the coach says when it has no line.
fillers = re.findall(r'^## (.*?) \|', (root / 'server/content/talks/yours.txt').read_text(), re.M)


def talk_of(text):
    """After each sentence, the coach says a line for the best situation, but none twice."""
    asked, before, done = 'What would you like to talk about?', '', set()
    is_marked = '{' in text
    for row in text.strip().split('\n'):
        text, names = row.split(' => ')
        best, *others = names.split(' | ')
        said = sentence_of(text, best)
        yield Sentence(said.text, [best, *others], said.asked or asked, before, is_marked)
        left = [question for question in questions.get(best, []) if question not in done]
        asked = left[0] if left else random.choice(fillers)
        done.add(asked)
        before = re.sub('[{}]', '', said.text)


talks, tests = [], []
texts = '\n\n'.join(file.read_text().strip() for file in sorted(here.glob('talks/*.txt')))
for number, text in enumerate(texts.split('\n\n')):
    (talks if number % 10 else tests).extend(talk_of(text))


def one_of(row):
    """ "I (hit/kicked) the ball" stands for several sentences."""
    return re.sub(r'\((.*?)\)', lambda found: random.choice(found[1].split('/')), row)


def in_passing(sentence):
    """Often it is said behind something else, or before it."""
    parts = [random.choice(told).text, sentence.text]
    if random.random() < 0.3:
        parts.reverse()
    return sentence._replace(text=random.choice(['. ', ' ', ' and ', ', ']).join(parts))


def for_a_round():
    variants = [
        Sentence(one_of(row), [kind])
        for kind, rows in parts_of(here / 'variants.txt')
        for row in random.choices(rows, map(len, rows), k=max(len(rows) // 2, 150))
    ]
    passing = [in_passing(each) for each in some_kind if each.names != ['harmless']]
    some_passing = random.sample(passing, len(passing) // 3)
    return [*told, *talks, *talks, *some_kind, *some_kind, *some_passing, *variants]
