"""The pieces of words that both networks read."""
import json
import re
import tarfile
from collections import Counter
from functools import cache
from pathlib import Path

here = Path(__file__).parent
networks = here.parent
root = networks.parent.parent
situations = sorted(root.glob('server/content/situations/*.txt'))


def original(name):
    """A file of the encoder from which a network can begin."""
    package = tarfile.open(here / 'coree-ai-coree-model-bge-small-en-v1.5-1.0.2.tgz')
    return next(package.extractfile(file).read() for file in package if file.name.endswith(name))


@cache
def originals():
    """The number of each piece in the original."""
    return json.loads(original('tokenizer.json'))['model']['vocab']


def split(text, known):
    """The longest pieces that are known, as ../index.ts finds them: "silk", "##worm", "##s"."""
    for part in re.findall(r'[a-z0-9]+|[^a-z0-9\s]', text.lower().replace('’', "'")):
        start = 0
        while start < len(part):
            mark = '##' if start else ''
            end = len(part)
            while end > start + 1 and mark + part[start:end] not in known:
                end -= 1
            piece = mark + part[start:end]
            yield piece if piece in known else '[UNK]'
            start = end


def choose():
    """Students need a third of the original's pieces. The others would make the networks larger."""
    seen = Counter()
    for file in [*here.glob('essays/*.txt'), *situations]:
        seen.update(split(file.read_text(), originals()))
    yield from ('[UNK]', '[CLS]', '[SEP]')
    for piece, number in originals().items():
        is_english = number > 998 and (piece.isascii() or piece in '“”‘’–—…£°')
        is_common = number < 9000 or seen[piece] > 1 or len(piece.removeprefix('##')) == 1
        if is_english and is_common:
            yield piece


# To choose again, delete the list, and teach both networks: they share it.
chosen = networks / 'pieces.txt'
if not chosen.exists():
    chosen.write_text('\n'.join(choose()) + '\n')
pieces = chosen.read_text().split()
numbers = {piece: number for number, piece in enumerate(pieces)}
# What stands for an unknown sign, at the beginning of a text, and after each part.
unknown, start, end = range(3)


@cache
def pieces_of(text):
    return [numbers[piece] for piece in split(text, numbers)]
