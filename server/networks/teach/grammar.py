"""Teaches `grammar.onnx` what has to change in an essay. README.md says how to call it."""
import copy
import json
import subprocess
import sys
from itertools import chain, islice
from typing import NamedTuple

import torch
from torch import nn

from encoder import Encoder, size
from export import Graph, begin, is_anew
from learning import batches, filled, teach
from pieces import end, pieces_of, root, start, unknown

steps = 9000 if is_anew else 4000

command = ['node', '--import', 'tsx', 'server/networks/teach/essays.ts', *sys.argv[1:]]
rows = subprocess.run(command, cwd=root, stdout=subprocess.PIPE, check=True).stdout.splitlines()
changes = json.loads(rows.pop(0))
numbers = {name: number for number, name in enumerate(changes)}
# For each word it has to tell what becomes of it, and what is missing before it.
is_before = torch.tensor([name == 'NONE' or name.startswith('+') for name in changes])
questions = [(numbers['KEEP'], ~is_before), (numbers['NONE'], is_before)]


class Lesson(NamedTuple):
    pieces: list
    # 1 for the pieces of words with a capital.
    capitals: list
    # The place of each word's first piece.
    words: list
    # The number of a word, `KEEP` or `NONE`, and what is right instead.
    mistakes: list


def lesson_of(row):
    pieces, capitals, words = [start], [0], []
    for word in row['words']:
        own = pieces_of(word)
        words.append(len(pieces))
        pieces += own
        capitals += [int('A' <= word[0] <= 'Z')] * len(own)
    mistakes = [
        (at, numbers[none], [numbers[name] for name in names if name in numbers])
        for at, none, names in row['changes']
    ]
    return Lesson([*pieces, end], [*capitals, 0], words, mistakes)


class Grammar(nn.Module):
    def __init__(self):
        super().__init__()
        self.encoder = Encoder(layers=12)
        self.answer = nn.Linear(size, len(changes))

    def forward(self, lessons):
        """For each word of all lessons, how much speaks for each change."""
        pieces = filled([lesson.pieces for lesson in lessons], -1)
        if self.training:
            # Who doesn't see every word looks closer at the others.
            pieces[(pieces > end) & (torch.rand(pieces.shape) < 0.03)] = unknown
        texts = self.encoder(pieces, filled([lesson.capitals for lesson in lessons]))
        words = [text[lesson.words] for text, lesson in zip(texts, lessons)]
        return self.answer(torch.cat(words))

    def save(self):
        graph = Graph(self, pieces='pieces', capitals='pieces', words='words')
        words = graph.add('Gather', graph.encode(self.encoder, 'capitals'), 'words')
        graph.save('grammar', graph.linear(words, self.answer), 'changes', changes)


def right_in(lessons):
    """Which changes are right for each word: several may come to the same, or none be known."""
    words = sum(len(lesson.words) for lesson in lessons)
    right = torch.zeros(words, len(changes), dtype=torch.bool)
    right[:, [none for none, _ in questions]] = True
    first = 0
    for lesson in lessons:
        for at, none, names in lesson.mistakes:
            right[first + at, none] = False
            right[first + at, names] = True
        first += len(lesson.words)
    return right


def answers_to(lessons):
    """For each question the number of "nothing", the scores of the changes, and which are right."""
    scores, right = network(lessons), right_in(lessons)
    for none, group in questions:
        known = (right & group).any(1)
        yield none, scores[known].masked_fill(~group, -1e9), right[known] & group


def loss_of(lessons):
    return sum(
        (scores.logsumexp(1) - scores.masked_fill(~right, -1e9).logsumexp(1)).mean()
        for _, scores, right in answers_to(lessons)
    )


def measure(lessons):
    """The surer it has to be, the fewer mistakes it mends, and the fewer right words it spoils."""
    leads, hits, wrong = [], [], []
    for batch in batches(lessons):
        for none, scores, right in answers_to(batch):
            nothing = scores[:, none].clone()
            scores[:, none] = -1e9
            most, best = scores.max(1)
            leads.append(most - nothing)
            hits.append(right.gather(1, best[:, None])[:, 0])
            wrong.append(~right[:, none])
    lead, hit, wrong = torch.cat(leads), torch.cat(hits), torch.cat(wrong)
    for least in range(4):
        mended = (hit & wrong & (lead > least)).sum() / wrong.sum()
        spoilt = (~wrong & (lead > least)).sum() / (~wrong).sum()
        print(f'lead {least}: mends {mended:.1%} of the mistakes, spoils {spoilt:.2%} of the rest')


def forever(lessons):
    while True:
        yield from batches(lessons)


unseen, own, invented = [], [], []
for number, row in enumerate(rows):
    essay = {kind: list(map(lesson_of, each)) for kind, each in json.loads(row).items()}
    if number % 20 == 0:
        unseen.append(essay['own'][0])
    else:
        own += essay['own']
        invented += essay['invented']

network = Grammar()
begin(network, 'grammar', 'changes', changes)
before = copy.deepcopy(network)
# Invented mistakes are good to begin with, but not all are such as students make.
lessons = chain(islice(forever(own + invented), steps // 2 if is_anew else 0), forever(own))
teach(network, lessons, loss_of, steps, rate=2.5e-4 if is_anew else 1.2e-4)
if not is_anew:
    # A tenth of what it was, it doesn't forget what the new essays hardly have.
    for weights, old in zip(network.parameters(), before.parameters()):
        weights.data.lerp_(old.data, 0.1)
measure(unseen)
network.save()
