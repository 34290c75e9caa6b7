"""What open kitchens have in common: burners, lids, small boxes, things on a string."""

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import el, rr
from food.shapes import bead, disc, scatter
from food.station import lock
from food.ware import embed, within
from kitchen.parts import glass

CEDAR = ('#FBE0AE', '#E4B674', '#AE7840')
WALNUT = ('#B07A48', '#80502C', '#4E2C1A')
LACQUER = ('#7A6A8C', '#40344F', '#211A30')
VERMILION = ('#FF8A66', '#E5402E', '#97202A')
COPPER = ('#FFC49A', '#E0804A', '#96442A')
CHINA = ('#FFFFFF', '#F2F1FA', '#B4B2D2')
GREENS = ('#B6EE7A', '#5DB83E', '#2C7A3A')
RED = ('#FF8A6E', '#EE3428', '#9C1626')


def drawn(draw, *size):
    a = Food(*size)
    draw(a)
    return a


def filled(ware, width, fill, **how):
    return drawn(lambda a: ware(a, width, fill, **how), 520, 460)


def piled(art, size, spots):
    return lambda a, x, y, rx, ry: [embed(a, art, x + u * rx, y + v * ry, size, turn) for u, v, turn in spots]


def piece(a, outline, colour, soft=8, **how):
    """Food that lies on other food."""
    a.cast(outline, 1.5, 4, 3, 0.34)
    return a.clay(outline, colour, soft=soft, **how)


def tumbler(outline, top, half, tint='#E6F4FA'):
    """An empty glass, what fills it, and what shines before that."""
    inner = lambda k: f'M{n(-half * k)} {n(top + 16)}H{n(half * k)}L{n(half * k * 0.8)} -8H{n(-half * k * 0.8)}Z'

    def body(a):
        a.drop(2, -1, half * 0.9, 8, 0.34, 4)
        a.flat(outline, tint, 0.8)
        a.flat(el(0, top, half, half * 0.2), '#A8CDE2', 0.85)

    def filling(a):
        within(
            a,
            outline,
            lambda: (a.clay(inner(1.1), 'fill', soft=10, rim=0.05), a.flat(el(0, top + 17, half, half * 0.17), ramp('fill')[0], 0.95)),
        )

    def front(a):
        glass(a, outline, 6, 0.05)
        a.shine(f'M{n(-half * 0.7)} {n(top + 18)}L{n(-half * 0.55)} -22', 4.4, 0.85)

    return drawn(body), drawn(filling), drawn(front)


def flames(half, tall=30):
    """A row of them, standing on (0, 0)."""
    a = Food()
    a.flat(el(0, -8, half + 14, 14), '#FF9A34', 0.7, 6)
    for i, x in enumerate(range(-half, half + 1, 18)):
        h = tall * (1, 0.72)[i % 2]
        for k, colour in ((1, '#FF7A2E'), (0.6, '#FFE884')):
            a.flat(
                f'M{n(x - 10 * k)} 0Q{n(x - 13 * k)} {n(-h * k * 0.5)} {x} {n(-h * k)}Q{n(x + 13 * k)} {n(-h * k * 0.5)} {n(x + 10 * k)} 0Z',
                colour,
                1,
                0.6,
            )
    return a


def bubbles(rx, ry, colour, count=26):
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 4, rx, ry, count, 2)):
        bead(a, x, y, 5 + i * 7 % 5, 4 + i * 7 % 4, colour)
    return a


def wooden_lid(a, rx, ry, y=0, locked=False):
    planks = lambda: [a.line(f'M{x} {y - 90}V{y + 60}', CEDAR[2], 2.4, 0.5, 0.5) for x in range(-90, 91, 30)]
    disc(a, 0, y, rx, 11, CEDAR, k=ry / rx, inside=planks)
    for v in (-26, 4):
        bar = rr(-rx * 0.72, y + v - 10, rx * 1.44, 17, 6)
        a.cast(bar, 1, 5, 3, 0.4)
        a.vol(bar, WALNUT, edge=4)
    if locked:
        lock(a, 0, y - 16, 0.9)
    return a


def hung(things, step, cord):
    """Things on a cord that sags across a third of the wall; each draws itself below (0, 0)."""
    a = Food(1100, 700)
    a.pipe('M-402 0Q0 120 402 0', cord, 5)
    for i, x in enumerate(range(-400 + step // 2, 400, step)):
        a.group(f'translate({x} {n(60 * (1 - (x / 400) ** 2))})')
        things(a, i, x)
        a.end()
    return a


def wants(art, k=0.5, x=0, y=0):
    """The sign over food that waits for another."""
    a = Food()
    a.cast(el(0, 0, 46), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 46), 'honey', edge=8, flat=0.7)
    a.flat(el(0, 0, 35), '#FFFFFF')
    embed(a, art, x, y, k)
    return a
