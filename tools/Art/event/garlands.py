"""What hangs along the top of an event kitchen's wall, over the windows and under the lamps."""

from clay.files import ART
from clay.files import write as write_file
from clay.map import RAMP
from toy import SWEETS, Toy, box, corners, disc, heart, ring_of, star, strokes

BAYS = ((-243, 160), (160, 560), (560, 963), (963, 1366), (1366, 1769), (1769, 2172), (2172, 2570), (2570, 2973))
TOP = -128


def fir(s, left, right):
    s.swag(left, right, TOP, 62, 17, lambda x, y, i: s.ball(x, y + 5 * (-1) ** i, 23, 'pine'))
    s.swag(left, right, TOP - 14, 62, 5, lambda x, y, i: s.ball(x, y, 14, ('tomato', 'gold')[i % 2]))
    for side in -1, 1:
        s.solid(corners([(left, TOP), (left + side * 40, TOP + 24), (left + side * 40, TOP - 26)], 9), 'tomato')


def hearts(s, left, right):
    s.swag(left, right, TOP, 62, 5, lambda x, y, i: s.solid(heart(x, y - 18, 25), ('rose', 'white', 'tomato')[i % 3]))


def flags(s, left, right):
    s.bunting(left, right, TOP, 56, size=22)


def flowers(s, left, right):
    s.swag(left, right, TOP, 62, 15, lambda x, y, i: s.ball(x, y + 6 * (-1) ** i, 15, 'tree', 11))
    s.swag(left, right, TOP, 62, 5, lambda x, y, i: s.flower(x, y, 24, ('pink', 'white', 'lav')[i % 3]))


def sweets(s, left, right):
    def sweet(x, y, i):
        s.flat(corners([(x - 34, y + 13), (x + 34, y - 13), (x + 34, y + 13), (x - 34, y - 13)], 3), 'white')
        s.ball(x, y, 20, SWEETS[(i + left) % 6], 17)

    s.swag(left, right, TOP, 62, 4, sweet)


def leaves(s, left, right):
    s.swag(left, right, TOP, 62, 8, lambda x, y, i: s.leaf(x, y, 180 + 20 * (-1) ** i, 54, 16, ('orange', 'gold', 'tomato', 'lime')[i % 4]))


def webs(s, left, right):
    s.swag(left, right, TOP, 56, 3, lambda x, y, i: s.put('prop-bat' if i % 2 else 'prop-pumpkin-lit', x, y - 44, 104 if i % 2 else 62))
    if left < 0 or right > 2731:
        x = 0 if left < 0 else 2731
        s.line(strokes([(x, -100, *p) for p in ring_of(x, -100, 210, 16)]), '#FFFFFF', 3, 0.6)
        for r in 60, 120, 180:
            s.line(corners(ring_of(x, -100, r, 16), 0), '#FFFFFF', 3, 0.6)


def icicles(s, left, right):
    s.swag(
        left, right, TOP, 50, 9, lambda x, y, i: s.solid(corners([(x - 12, y + 3), (x + 12, y + 3), (x, y - 44 - i % 3 * 16)], 4), 'ice')
    )
    s.fairy(left, right, TOP + 6, 50, r=8)


def grapes(s, left, right):
    def bunch(x, y, i):
        for row, count in enumerate((3, 2, 1)):
            for k in range(count):
                s.ball(x + (k - (count - 1) / 2) * 19, y - 16 - row * 16, 11.5, ('plum', 'lime')[i % 2])

    s.swag(left, right, TOP, 56, 4, bunch)
    s.swag(left, right, TOP + 2, 56, 9, lambda x, y, i: s.leaf(x, y + 4, 180 + 54 * (-1) ** i, 40, 15, ('leaf', 'lime')[i % 2]))


def lanterns(s, left, right):
    s.swag(left, right, TOP, 50, 3, lambda x, y, i: s.lantern(x, y, 25, ('tomato', 'gold', 'rose')[(i + round(left / 400)) % 3]))


def bulbs(s, left, right):
    colours = [RAMP[c] for c in ('gold', 'rose', 'sea', 'lime')]
    s.swag(
        left,
        right,
        TOP,
        56,
        7,
        lambda x, y, i: (
            s.halo(x, y - 17, 34, colours[i % 4][0], 0.6),
            s.flat(box(x, y - 8, 12, 10, 3), '#5C3341'),
            s.ball(x, y - 20, 13, colours[i % 4], 16),
        ),
    )


def shells(s, left, right):
    def treasure(x, y, i):
        if i % 2:
            s.solid(star(x, y - 22, 27), 'orange')
            return
        s.solid(
            corners([(x - 8, y - 40), (x + 8, y - 40), (x + 27, y - 12), (x + 14, y), (x - 14, y), (x - 27, y - 12)], 9),
            ('pink', 'white')[i // 2 % 2],
        )
        s.line(strokes([(x, y - 38, x + dx, y - 8) for dx in (-14, 0, 14)]), '#C06C8C', 2.6, 0.5)

    s.swag(left, right, TOP, 56, 5, treasure)


def papers(s, left, right):
    """Cut paper flags."""

    def sheet(x, y, i):
        c = ('tomato', 'gold', 'teal', 'rose', 'lime')[(i + round(left / 400)) % 5]
        s.flat(
            corners(
                [(x - 29, y + 2), (x + 29, y + 2), (x + 29, y - 42), (x + 15, y - 34), (x, y - 46), (x - 15, y - 34), (x - 29, y - 42)], 3
            ),
            c,
        )
        for p in ring_of(x, y - 19, 11, 6):
            s.flat(disc(*p, 3.4), '#FFF6E2', 0.9)
        s.flat(disc(x, y - 19, 4), '#FFF6E2', 0.9)

    s.swag(left, right, TOP, 46, 5, sheet)


def main():
    for hang in fir, hearts, flags, flowers, sweets, leaves, webs, icicles, grapes, lanterns, bulbs, shells, papers:
        s = Toy(2731, 330, origin=(0, 0))
        for bay in BAYS:
            hang(s, *bay)
        write_file(ART / f'kitchen/garland-{hang.__name__}.svg', s.text())
