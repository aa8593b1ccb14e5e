"""How a network learns from its lessons."""
import ctypes
import gc
import random
import time

import torch
from torch.nn.utils.rnn import pad_sequence

# Each step needs as much memory as the one before. To give it back and ask for it again takes long.
trim_threshold, top_pad, most_maps = -1, -2, -4
system = ctypes.CDLL(None)
system.mallopt(most_maps, 0)
system.mallopt(trim_threshold, -1)
system.mallopt(top_pad, 500_000_000)


def filled(rows, value=0):
    """Rows of different lengths as a table."""
    return pad_sequence([torch.tensor(row) for row in rows], batch_first=True, padding_value=value)


def batches(lessons, most=2000):
    """All lessons in a new order. Those in a batch are of like length: little is filled up."""
    found = []
    lessons = random.sample(lessons, len(lessons))
    for start in range(0, len(lessons), 2000):
        batch = []
        for lesson in sorted(lessons[start : start + 2000], key=lambda each: len(each.pieces)):
            if batch and len(lesson.pieces) * (len(batch) + 1) > most:
                found.append(batch)
                batch = []
            batch.append(lesson)
        found.append(batch)
    return random.sample(found, len(found))


class Optimizer:
    """AdamW, with all weights in one long vector: that is faster than a hundred short ones."""

    def __init__(self, weights):
        self.weights = torch.cat([each.data.flatten() for each in weights])
        self.slopes, self.mean, self.spread = (torch.zeros_like(self.weights) for _ in range(3))
        self.steps = 0
        sizes = [each.numel() for each in weights]
        parts = zip(weights, self.weights.split(sizes), self.slopes.split(sizes))
        for each, own, slopes in parts:
            each.data = own.view_as(each)
            each.grad = slopes.view_as(each)

    def step(self, rate):
        self.steps += 1
        # No batch may pull too hard.
        self.slopes /= max(1, float(self.slopes.norm()))
        self.mean.lerp_(self.slopes, 0.1)
        self.spread.mul_(0.98).addcmul_(self.slopes, self.slopes, value=0.02)
        usual = (self.spread / (1 - 0.98**self.steps)).sqrt_().add_(1e-8)
        self.weights.mul_(1 - 0.01 * rate)
        self.weights.addcdiv_(self.mean, usual, value=-rate / (1 - 0.9**self.steps))
        self.slopes.zero_()


def teach(network, lessons, loss_of, steps, rate):
    """Takes a step for each batch of lessons: soon long ones, and then shorter and shorter ones."""
    # What it knows of single words stays, or those in the lessons would drift away from the others.
    network.encoder.pieces.requires_grad_(False)
    network.encoder.places.requires_grad_(False)
    optimizer = Optimizer([each for each in network.parameters() if each.requires_grad])
    begin = time.time()
    losses = []
    # To look through all lessons for rubbish takes seconds, again and again.
    gc.freeze()
    for step, batch in zip(range(1, steps + 1), lessons):
        loss = loss_of(batch)
        loss.backward()
        optimizer.step(rate * min(1, step / 200) * (1 - step / steps))
        losses.append(float(loss))
        if step % 200 == 0:
            minutes, mean = (time.time() - begin) / 60, sum(losses[-200:]) / 200
            print(f'{step} of {steps} steps, {minutes:.0f} minutes, loss {mean:.3f}', flush=True)
    network.eval().requires_grad_(False)
