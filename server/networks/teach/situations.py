"""Teaches `situations.onnx` what a child tells, asks and wants. README.md says how to call it."""
import random
import re
from typing import NamedTuple

import torch
from torch import nn
from torch.nn import functional

from encoder import Encoder, size
from export import Graph, begin, is_anew
from learning import batches, filled, teach
from pieces import end, pieces_of, start, unknown
from sentences import for_a_round, kinds, questions, tests

steps = 15000 if is_anew else 8000

# "-" is for what fits nowhere.
names = [*kinds, '-', *questions]
numbers = {name: number for number, name in enumerate(names)}


class Lesson(NamedTuple):
    pieces: list
    # Where the sentence itself stands.
    own: slice
    right: list
    # 1 for each own piece that the coach could ask more about, if somebody has looked for it.
    thing: list


def lesson_of(sentence, learning=True):
    """Who learns has to do without some of it now and then."""

    def hides(share):
        return learning and random.random() < share

    context = sentence.asked
    if sentence.before and not hides(0.3):
        context = f'{" ".join(sentence.before.split()[-24:])}. {context}'
    pieces = [start]
    if context and not hides(0.25):
        pieces += [*pieces_of(context)[-44:], end]
    own, thing = [], []
    for number, part in enumerate(re.split('[{}]', sentence.text)):
        own += [unknown if hides(0.06) else piece for piece in pieces_of(part)]
        thing += [number % 2] * (len(own) - len(thing))
    del own[90:], thing[90:]
    right = [numbers[name] for name in sentence.names if name != 'harmless']
    place = slice(len(pieces), len(pieces) + len(own))
    return Lesson([*pieces, *own, end], place, right, thing if sentence.is_marked else [])


class Situations(nn.Module):
    def __init__(self):
        super().__init__()
        self.encoder = Encoder(layers=6)
        self.answer = nn.Linear(size, len(names))
        self.thing = nn.Linear(size, 1)

    def forward(self, lessons):
        """How much speaks for each situation, and for asking more about each piece."""
        pieces = filled([lesson.pieces for lesson in lessons], -1)
        texts = self.encoder(pieces, torch.zeros_like(pieces))
        own = [text[lesson.own] for text, lesson in zip(texts, lessons)]
        return self.answer(torch.stack([each.mean(0) for each in own])), [
            self.thing(each)[:, 0] for each in own
        ]

    def save(self):
        graph = Graph(self, pieces='pieces', own='own')
        own = graph.add('Gather', graph.encode(self.encoder, [0]), 'own')
        mean = graph.add('ReduceMean', own, axes=[0])
        scores = [graph.linear(mean, self.answer), graph.linear(own, self.thing)]
        rows = [graph.add('Reshape', each, [1, -1]) for each in scores]
        graph.save('situations', graph.add('Concat', *rows, axis=1), 'situations', names)


def loss_of(lessons):
    scores, things = network(lessons)
    right = torch.zeros_like(scores)
    for row, lesson in zip(right, lessons):
        best, others = lesson.right[:1], lesson.right[1:]
        row[best] = 0.6 if others else 1
        row[others] = 0.4 / max(1, len(others))
    told = functional.cross_entropy(scores, right, reduction='none', label_smoothing=0.03)
    harmless = scores.logsumexp(1) - scores[:, len(kinds) :].logsumexp(1)
    loss = torch.where(right.any(1), told, harmless).mean()
    marked = [(own, lesson.thing) for own, lesson in zip(things, lessons) if lesson.thing]
    if marked:
        found, wanted = (torch.cat([torch.as_tensor(each) for each in side]) for side in zip(*marked))
        loss += functional.binary_cross_entropy_with_logits(found, wanted.float())
    return loss


def measure(lessons):
    """The surer it has to be, the less often the coach says a line, and the more of them fit."""
    results = []
    for batch in batches(lessons):
        chances, best = network(batch)[0].softmax(1).max(1)
        for chance, number, lesson in zip(chances, best.tolist(), batch):
            results.append((chance, names[number] in questions, number in lesson.right))
    for least in (0.15, 0.25, 0.35, 0.5):
        fits = [is_right for chance, is_line, is_right in results if is_line and chance > least]
        share, right = len(fits) / len(results), sum(fits) / max(1, len(fits))
        print(f'sure by {least:.0%}: says a line after {share:.0%}, and {right:.0%} of them fit')


def forever():
    while True:
        yield from batches([lesson_of(sentence) for sentence in for_a_round()], most=1200)


unseen = [lesson_of(sentence, learning=False) for sentence in tests]
network = Situations()
begin(network, 'situations', 'situations', names)
teach(network, forever(), loss_of, steps, rate=2e-4)
measure(unseen)
network.save()
