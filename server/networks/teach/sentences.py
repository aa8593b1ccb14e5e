"""What children say to the coach, with the names of what it is."""
import random
import re
from typing import NamedTuple

from pieces import here, root, situations

# How many examples of bad news, and of what only sounds like it, are read in a round.
examples = {'danger': 1200, 'sorrow': 700, 'sad': 500, 'trouble': 600, 'harmless': 2000}
news = [kind for kind in examples if kind != 'harmless']


class Sentence(NamedTuple):
    text: str
    # What it can be, the best first. What is only known to be harmless can be all but news.
    names: list
    # What the coach had asked, and what the child had said before.
    asked: str = ''
    before: str = ''


def sentence_of(row, name):
    """The question may stand in front: "[What happened then?] It jumped on the table."."""
    asked, text = re.fullmatch(r'(?:\[(.*?)\] ?)?(.*)', row).groups('')
    return Sentence(text, [name], asked)


def parts_of(file):
    for part in file.read_text().split('## ')[1:]:
        name, *rows = filter(None, part.split('\n'))
        yield name, rows


told = []
# What the coach's lines for each situation ask.
questions = {}
for file in situations:
    for name, rows in parts_of(file):
        lines = [row for row in rows if row.startswith('- ')]
        questions[name] = [re.search(r'([^.!?]+\?) \|', line)[1].strip() for line in lines]
        told += [sentence_of(row, name) for row in rows if row not in lines]
for file in here.glob('news/*.txt'):
    for row in file.read_text().splitlines():
        name, text = row.split(' | ')
        told.append(sentence_of(text, name))


def talk_of(text):
    """After each sentence, the coach says a line for the best situation, but none twice."""
    asked, before, done = 'What would you like to talk about?', '', set()
    for row in text.strip().split('\n'):
        said, names = row.split(' => ')
        best, *others = names.split(' | ')
        yield Sentence(said, [best, *others], asked, before)
        left = [question for question in questions.get(best, []) if question not in done]
        asked = left[0] if left else 'Please go on.'
        done.add(asked)
        before = said


talks, tests = [], []
texts = '\n\n'.join(file.read_text().strip() for file in sorted(here.glob('talks/*.txt')))
for number, text in enumerate(texts.split('\n\n')):
    (talks if number % 10 else tests).extend(talk_of(text))


def one_of(row):
    """ "I (hit/kicked) the ball" stands for several sentences."""
    return re.sub(r'\((.*?)\)', lambda found: random.choice(found[1].split('/')), row)


def for_a_round():
    sentences = [*told, *talks, *talks]
    for kind, rows in parts_of(root / 'server/coach/examples.txt'):
        choices = [3 * row.count('/') + 1 for row in rows]
        some = random.choices(rows, choices, k=examples[kind])
        sentences += [Sentence(one_of(row), [kind]) for row in some]
    return sentences
