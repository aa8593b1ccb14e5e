"""What both networks have in common: it knows what English words mean in their sentence."""
import math

import onnx
import torch
from onnx import numpy_helper
from torch import nn
from torch.nn import functional

from pieces import original, originals, pieces

size, heads = 384, 12


def norm():
    return nn.LayerNorm(size, eps=1e-12)


class Layer(nn.Module):
    """Each piece looks at all others, and then thinks about what it has seen."""

    def __init__(self):
        super().__init__()
        self.query, self.key, self.value, self.seen = (nn.Linear(size, size) for _ in range(4))
        self.after_looking = norm()
        self.widen = nn.Linear(size, 4 * size)
        self.narrow = nn.Linear(4 * size, size)
        self.after_thinking = norm()

    def forward(self, x, blind):
        query, key, value = (
            part(x).unflatten(-1, (heads, -1)).transpose(1, 2)
            for part in (self.query, self.key, self.value)
        )
        interest = (query @ key.transpose(-1, -2) / math.sqrt(size / heads) + blind).softmax(-1)
        seen = (interest.to(value.dtype) @ value).transpose(1, 2).flatten(2)
        x = self.after_looking(x + self.seen(seen))
        return self.after_thinking(x + self.narrow(functional.gelu(self.widen(x))))

    def by_original_name(self):
        return {
            'attention.self.query': self.query,
            'attention.self.key': self.key,
            'attention.self.value': self.value,
            'attention.output.dense': self.seen,
            'attention.output.LayerNorm': self.after_looking,
            'intermediate.dense': self.widen,
            'output.dense': self.narrow,
            'output.LayerNorm': self.after_thinking,
        }


class Encoder(nn.Module):
    def __init__(self, layers):
        super().__init__()
        self.pieces = nn.Embedding(len(pieces), size)
        self.places = nn.Embedding(512, size)
        # Made to tell a second text from the first; here it tells words with a capital from others.
        self.kinds = nn.Embedding(2, size)
        self.begin = norm()
        self.layers = nn.ModuleList(Layer() for _ in range(layers))

    def forward(self, texts, kinds):
        """Each text is a row of pieces, filled up with -1."""
        # To learn, numbers of half the length are enough, and much faster.
        with torch.autocast('cpu', dtype=torch.bfloat16):
            places = self.places.weight[: texts.shape[1]]
            x = self.begin(self.pieces(texts.clamp(0)) + places + self.kinds(kinds))
            blind = torch.where(texts < 0, -1e9, 0.0)[:, None, None]
            for layer in self.layers:
                x = layer(x, blind)
        return x.float()

    @torch.no_grad()
    def remember(self):
        """Takes over what the original has learned."""
        graph = onnx.load_from_string(original('onnx/model.onnx')).graph
        stored = {each.name: numpy_helper.to_array(each) for each in graph.initializer}
        # Matrices have only a number, but the nodes that use them have names.
        for node in graph.node:
            if node.op_type == 'MatMul' and node.input[1] in stored:
                name = node.name.strip('/').replace('/', '.').replace('MatMul', 'weight')
                stored[name] = stored[node.input[1]].T

        parts = {
            'embeddings.position_embeddings': self.places,
            'embeddings.token_type_embeddings': self.kinds,
            'embeddings.LayerNorm': self.begin,
        }
        for at, layer in enumerate(self.layers):
            for name, part in layer.by_original_name().items():
                parts[f'encoder.layer.{at}.{name}'] = part
        for name, part in parts.items():
            for kind, own in part.named_parameters():
                own.copy_(torch.tensor(stored[f'{name}.{kind}']))
        chosen = [originals()[piece] for piece in pieces]
        self.pieces.weight.copy_(torch.tensor(stored['embeddings.word_embeddings.weight'][chosen]))
