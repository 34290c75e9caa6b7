"""What the kitchens of Hawaii have in common: leaves and blossoms, bamboo, thatch, views of the sea."""

import math

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import hung
from food.shapes import bead, hsh
from food.ware import within

BAMBOO = ('#FFF0B0', '#E9C15E', '#A97A2C')
KOA = ('#E8A873', '#B06836', '#63331C')
THATCH = ('#FFE7A6', '#E0B45A', '#9C6C28')
TI = ('#A5EA70', '#3FA84C', '#146A40')
LAVA = ('#9087A0', '#584E6C', '#2C2444')
HIBISCUS = ('#FF9FAE', '#F23A5E', '#A81242')
SUNSHINE = ('#FFF3A0', '#FFC83A', '#E0861A')
ROPE = ('#FFF1CE', '#E6C68C', '#A87E48')
SPRAY = ('#FFFFFF', '#E2F5FB', '#93C7DE')


def hibiscus(a, x, y, r, c=HIBISCUS, turn=0):
    """Five ruffled petals and the long pistil."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    petal = blob(
        [
            (0, 0),
            (-r * 0.34, -r * 0.42),
            (-r * 0.44, -r * 0.8),
            (-r * 0.2, -r * 0.94),
            (0, -r * 0.88),
            (r * 0.2, -r * 0.97),
            (r * 0.46, -r * 0.78),
            (r * 0.32, -r * 0.4),
        ]
    )
    for t in range(0, 360, 72):
        a.group(f'rotate({t})')
        a.flat(petal, SHADE, 0.3, r * 0.05, ' transform="translate(1 3)"')
        a.add(f'<path d="{petal}" fill="{a.lin([(0, L), (0.55, B), (1, D)], 0, 0, 0, 1)}"/>')
        a.line(f'M0 {n(-r * 0.2)}V{n(-r * 0.74)}', L, max(1, r * 0.05), 0.6)
        a.end()
    a.flat(el(0, 0, r * 0.2), D, 0.8, r * 0.06)
    a.pipe(f'M0 0Q{n(r * 0.2)} {n(-r * 0.2)} {n(r * 0.5)} {n(-r * 0.34)}', 'honey', max(2.4, r * 0.1))
    for u, v in ((0.5, -0.36), (0.42, -0.42), (0.56, -0.26)):
        bead(a, r * u, r * v, r * 0.08, None, 'honey', 0, 0)
    return a.end()


def plumeria(a, x, y, r, c=SUNSHINE, turn=0):
    """Five white petals with a golden heart."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    petal = f'M0 0C{n(-r * 0.62)} {n(-r * 0.3)} {n(-r * 0.5)} {n(-r * 1.02)} {n(r * 0.06)} {n(-r)}C{n(r * 0.5)} {n(-r * 0.9)} {n(r * 0.4)} {n(-r * 0.3)} 0 0Z'
    for t in range(0, 360, 72):
        a.group(f'rotate({t})')
        a.flat(petal, SHADE, 0.28, r * 0.05, ' transform="translate(1 3)"')
        a.add(f'<path d="{petal}" fill="{a.lin([(0, "#FFFFFF"), (0.5, "#FFF8E8"), (1, c[1])], 0, 0, 0, 1)}"/>')
        a.end()
    a.flat(el(0, 0, r * 0.16), c[2], 0.7, r * 0.06)
    return a.end()


def frond(a, x, y, l, turn, c=TI, count=9, bend=0.16):
    """A palm leaf from its stalk."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    for i in range(count, 0, -1):
        t = i / count
        u, v = l * t * 0.92, l * bend * t * t
        s = l * (0.12 + 0.3 * math.sin(math.pi * min(1, t * 0.9 + 0.08)))
        for side in (-1, 1):
            a.group(f'translate({n(u)} {n(v)}) rotate({n(side * (62 - 30 * t) + 22 * t)})')
            d = f'M0 0Q{n(s * 0.5)} {n(-s * 0.13)} {n(s)} 0Q{n(s * 0.5)} {n(s * 0.15)} 0 0Z'
            a.add(f'<path d="{d}" fill="{a.lin([(0, L), (0.5, B), (1, D)], 0, 0, 0.2, 1)}"/>')
            a.end()
    a.line(f'M0 0Q{n(l * 0.5)} 0 {n(l * 0.94)} {n(l * bend)}', L, max(2, l * 0.025), 0.9)
    return a.end()


def long_leaf(a, x, y, l, w, turn=0, c=TI):
    """A banana or ti leaf, lying flat; (x, y) is its middle."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    d = f'M{n(-l / 2)} 0C{n(-l * 0.34)} {n(-w * 0.62)} {n(l * 0.26)} {n(-w * 0.62)} {n(l / 2)} 0C{n(l * 0.26)} {n(w * 0.62)} {n(-l * 0.34)} {n(w * 0.62)} {n(-l / 2)} 0Z'

    def ribs():
        for i in range(-7, 8):
            u = i * l / 17
            for s in (-1, 1):
                a.line(f'M{n(u)} 0Q{n(u + l * 0.05)} {n(s * w * 0.24)} {n(u + l * 0.12)} {n(s * w * 0.56)}', D, 2.2, 0.32, 0.5)
        a.line(f'M{n(-l / 2)} 0H{n(l / 2)}', L, max(3, w * 0.06), 0.95)

    a.cast(d, 2, 5, 4, 0.32)
    a.clay(d, c, soft=w * 0.12, light=0.6, inside=ribs)
    return a.end()


def bamboo(a, x0, y0, x1, y1, w, c=BAMBOO, joints=4):
    a.line(f'M{n(x0 + 2)} {n(y0 + 4)}L{n(x1 + 2)} {n(y1 + 4)}', SHADE, w, 0.3, 3)
    a.pipe(f'M{n(x0)} {n(y0)}L{n(x1)} {n(y1)}', c, w)
    t = math.degrees(math.atan2(y1 - y0, x1 - x0))
    for i in range(joints):
        q = (i + 0.5) / joints
        x, y = x0 + (x1 - x0) * q, y0 + (y1 - y0) * q
        a.group(f'translate({n(x)} {n(y)}) rotate({n(t)})')
        a.line(f'M0 {n(-w * 0.44)}V{n(w * 0.44)}', c[2], w * 0.16, 0.8)
        a.line(f'M{n(w * 0.12)} {n(-w * 0.4)}V{n(w * 0.4)}', c[0], w * 0.1, 0.8)
        a.end()
    return a


def thatch(half, tall=96, seed=3):
    """A fringe of straw, hanging from (0, 0)."""
    a = Food(1200, 700)
    R = hsh(seed)
    for row, (top, c) in enumerate(((34, (THATCH[1], THATCH[2], '#6E4718')), (14, THATCH), (-8, (THATCH[0], THATCH[1], THATCH[2])))):
        low = [(x, top + tall * 0.5 + R.uniform(-9, 12) + (10 if i % 2 else -8)) for i, x in enumerate(range(-half, half + 1, 22))]
        d = poly([(-half, top - 46), (half, top - 46)] + low[::-1], 5)
        a.cast(d, 0, 7, 5, 0.3)
        a.vol(
            d,
            c,
            edge=6,
            flat=0.8,
            inner=lambda a: [
                a.line(f'M{x} {top - 46}l{R.randint(-5, 5)} {tall + 10}', c[2], 2.6, 0.34, 0.4) for x in range(-half, half, 11)
            ],
        )
    return bamboo(a, -half - 8, -44, half + 8, -44, 22, joints=9)


def sea_view(sky, water, draw=None, frame=KOA):
    """A window that takes the place of the room's: sky, sea, and what else is drawn; (0, 0) is its middle."""
    a = Food(900, 800)
    pane = rr(-330, -190, 660, 380, 26)
    a.vol(rr(-356, -214, 712, 432, 36), frame, edge=9)

    def scene():
        a.flat(rr(-340, -200, 680, 400, 0), a.lin(list(zip((0, 0.5, 1), sky)), 0, 0, 0, 1))
        a.flat(rr(-340, 40, 680, 170, 0), a.lin([(0, water[0]), (1, water[1])], 0, 0, 0, 1))
        if draw:
            draw(a)

    within(a, pane, scene)
    a.line(pane, '#FFFFFF', 5, 0.35, 1)
    return a


def lei(colours, r=27, step=46):
    """Blossoms on a string, across a third of the wall."""

    def blossom(a, i, x):
        c = colours[i % len(colours)]
        (plumeria if c is None else hibiscus)(a, 0, 8, r, *([] if c is None else [c]), turn=i * 41 % 72)

    return hung(blossom, step, TI)


def umbrella(a, x, y, r, turn=12, colours=('#F23A5E', '#FFC83A')):
    """The paper parasol of a drink."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    a.pipe(f'M0 0V{n(r * 1.9)}', ('#F6D7A4', '#DBA968', '#9A6A38'), 4)
    d = f'M{n(-r)} {n(r * 0.3)}Q{n(-r * 0.7)} {n(-r * 0.5)} 0 {n(-r * 0.62)}Q{n(r * 0.7)} {n(-r * 0.5)} {n(r)} {n(r * 0.3)}Q{n(r * 0.66)} {n(r * 0.1)} {n(r * 0.33)} {n(r * 0.34)}Q0 {n(r * 0.12)} {n(-r * 0.33)} {n(r * 0.34)}Q{n(-r * 0.66)} {n(r * 0.1)} {n(-r)} {n(r * 0.3)}Z'
    a.cast(d, 1, 3, 2, 0.3)
    a.flat(d, colours[0])
    for s in (-1, 1):
        a.flat(
            f'M0 {n(-r * 0.62)}Q{n(s * r * 0.3)} {n(-r * 0.2)} {n(s * r * 0.33)} {n(r * 0.34)}Q{n(s * r * 0.66)} {n(r * 0.1)} {n(s * r)} {n(r * 0.3)}Q{n(s * r * 0.74)} {n(-r * 0.36)} 0 {n(-r * 0.62)}Z',
            colours[1],
        )
    a.flat(el(-r * 0.3, -r * 0.26, r * 0.2, r * 0.07), '#FFFFFF', 0.6, 1, f' transform="rotate(-30 {n(-r * 0.3)} {n(-r * 0.26)})"')
    return a.end()
