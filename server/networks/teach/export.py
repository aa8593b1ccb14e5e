"""Writes networks for the server, and reads them again. Whole numbers as weights make them small and fast."""
import math
import sys

import numpy
import onnx
import torch
from onnx import TensorProto, helper, numpy_helper

from encoder import heads, size
from pieces import networks


# "anew": from the original, not from the present network.
is_anew = sys.argv[1:] == ['anew']


@torch.no_grad()
def begin(network, file, kind, names):
    """Takes over what the network in the file has learned. What is new in the list it still has to learn."""
    if is_anew:
        return network.encoder.remember()
    stored = {
        each.name: torch.tensor(numpy_helper.to_array(each))
        for each in onnx.load(networks / f'{file}.onnx').graph.initializer
    }
    known = {name: at for at, name in enumerate((networks / f'{kind}.txt').read_text().splitlines())}
    old, new = zip(*((known[name], at) for at, name in enumerate(names) if name in known))
    for name, own in network.named_parameters():
        if name not in stored:
            continue
        learned = stored[name]
        unit = stored.get(f'{name} unit')
        if unit is not None:
            learned = learned * unit if len(unit) > 1 else (learned * unit).T
        if name.startswith('answer.'):
            own[list(new)] = learned[list(old)]
        else:
            own.copy_(learned)


class Graph:
    """A network whose inputs are lists: each has a name, and another for its length."""

    def __init__(self, network, **inputs):
        self.names = {id(part): name for name, part in network.named_parameters()}
        self.inputs = inputs
        self.nodes = []
        self.constants = []
        self.rounded = {}

    def add(self, kind, *inputs, outputs=1, **options):
        """Names its result. Inputs are such names, those of the lists, or constants."""
        names = [each if isinstance(each, str) else self.constant(each) for each in inputs]
        results = [f'{kind} {len(self.nodes)} {number}' for number in range(outputs)]
        self.nodes.append(helper.make_node(kind, names, results, **options))
        return results[0] if outputs == 1 else results

    def constant(self, value, name=None):
        name = name or self.names.get(id(value), f'constant {len(self.constants)}')
        array = numpy.ascontiguousarray(value)
        exact = array.astype('float32') if array.dtype == 'float64' else array
        self.constants.append(numpy_helper.from_array(exact, name))
        return name

    def round(self, weights, axis):
        """The names of whole numbers up to 127, and of what one of them is worth in each column or row."""
        name = self.names[id(weights)]
        weights = numpy.asarray(weights if axis else weights.T)
        unit = numpy.abs(weights).max(axis, keepdims=True).clip(1e-8) / 127
        whole = numpy.round(weights / unit).astype('int8')
        return self.constant(whole, name), self.constant(unit, f'{name} unit')

    def linear(self, x, part):
        if x not in self.rounded:
            self.rounded[x] = self.add('DynamicQuantizeLinear', x, outputs=3)
        numbers, unit, zero = self.rounded[x]
        weights, units = self.round(part.weight, 0)
        product = self.add('MatMulInteger', numbers, weights, zero)
        product = self.add('Cast', product, to=TensorProto.FLOAT)
        return self.add('Add', self.add('Mul', product, self.add('Mul', unit, units)), part.bias)

    def norm(self, x, part):
        return self.add('LayerNormalization', x, part.weight, part.bias, epsilon=part.eps)

    def encode(self, encoder, kinds):
        """Does for a single text what `Encoder` and `Layer` do for many."""
        weights, units = self.round(encoder.pieces.weight, 1)
        pieces = self.add('Cast', self.add('Gather', weights, 'pieces'), to=TensorProto.FLOAT)
        pieces = self.add('Mul', pieces, self.add('Gather', units, 'pieces'))
        places = self.add('Slice', encoder.places.weight, [0], self.add('Shape', 'pieces'))
        kinds = self.add('Gather', encoder.kinds.weight, kinds)
        x = self.norm(self.add('Add', self.add('Add', pieces, places), kinds), encoder.begin)
        for layer in encoder.layers:
            query, key, value = (
                self.add('Reshape', self.linear(x, part), [-1, heads, size // heads])
                for part in (layer.query, layer.key, layer.value)
            )
            query = self.add('Transpose', query, perm=[1, 0, 2])
            key = self.add('Transpose', key, perm=[1, 2, 0])
            value = self.add('Transpose', value, perm=[1, 0, 2])
            interest = self.add('Div', self.add('MatMul', query, key), math.sqrt(size / heads))
            seen = self.add('MatMul', self.add('Softmax', interest), value)
            seen = self.add('Reshape', self.add('Transpose', seen, perm=[1, 0, 2]), [-1, size])
            x = self.norm(self.add('Add', x, self.linear(seen, layer.seen)), layer.after_looking)
            wide = self.linear(x, layer.widen)
            share = self.add('Add', self.add('Erf', self.add('Div', wide, math.sqrt(2))), 1.0)
            wide = self.add('Mul', self.add('Mul', wide, share), 0.5)
            x = self.norm(self.add('Add', x, self.linear(wide, layer.narrow)), layer.after_thinking)
        return x

    def save(self, network, result, kind, names):
        """The list beside the network tells what each number of its result stands for."""
        self.nodes.append(helper.make_node('Identity', [result], [kind]))
        inputs = [
            helper.make_tensor_value_info(name, TensorProto.INT32, [length])
            for name, length in self.inputs.items()
        ]
        output = helper.make_tensor_value_info(kind, TensorProto.FLOAT, [None, None])
        graph = helper.make_graph(self.nodes, network, inputs, [output], self.constants)
        model = helper.make_model(graph, opset_imports=[helper.make_opsetid('', 17)], ir_version=8)
        onnx.checker.check_model(model)
        onnx.save(model, networks / f'{network}.onnx')
        (networks / f'{kind}.txt').write_text('\n'.join(names) + '\n')
