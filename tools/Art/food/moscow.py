"""What the kitchens of Moscow have in common: onion domes, snow, birches, painted ware, dill and sour cream."""

import math

from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.shapes import bead, hsh, leaf, scatter

SMETANA = ('#FFFFFF', '#FFFDF8', '#D6C8D2')
DILL = ('#B8F07A', '#4DAA3A', '#1C6430')
BERRY = ('#FF8A78', '#E02A34', '#8E1028')
GOLD = ('#FFF2A8', '#F6BC34', '#A86E1A')
BRICK = ('#F29A7A', '#C8503E', '#7E2634')
COBALT = ('#9CBEFF', '#3C64D6', '#1C2C86')
PORCELAIN = ('#FFFFFF', '#F3F6FD', '#A9B4D6')
BIRCHBARK = ('#FFFFFF', '#F1ECE4', '#B4A8A6')
SPRUCE = ('#7CC49A', '#2F7C5E', '#123F3C')
PINE = ('#FFE0A8', '#E2AE68', '#A06C36')


# On the plate


def dill(a, x, y, size=20, turn=0, c=DILL):
    """A feathery sprig from its stalk."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)}) scale({n2(size / 20)})')
    a.line('M1 3Q16 1 38 -1', SHADE, 7, 0.22, 1.6)
    a.line('M0 0Q16 -3 37 -6', c[1], 3)
    for i in range(6):
        u, v, h = 6 + i * 6, -1 - i * 0.9, 12 - abs(i - 2) * 1.6
        for way in (-1, 1):
            a.line(
                f'M{u} {n(v)}l{n(h * 0.62)} {n(way * h)}M{n(u + h * 0.3)} {n(v + way * h * 0.5)}l{n(h * 0.62)} {n(way * h * 0.16)}',
                c[2] if way > 0 else c[1],
                2.5,
            )
    a.line('M4 -2Q16 -5 32 -7', c[0], 1.5)
    a.end()


def smetana(a, x, y, r=26, squash=0.66):
    """A spoonful of sour cream with its curl."""
    edge = blob(
        [
            (x + u * r, y + v * r * squash)
            for u, v in (
                (-1.04, 0.2),
                (-0.8, -0.5),
                (-0.2, -0.86),
                (0.36, -0.8),
                (0.92, -0.42),
                (1.06, 0.22),
                (0.6, 0.76),
                (0.02, 0.9),
                (-0.62, 0.76),
            )
        ]
    )
    a.cast(edge, 2, 5, 4, 0.34)
    a.clay(edge, SMETANA, soft=r * 0.36, shade=0.8, rim=0.3)
    a.line(
        f'M{n(x - r * 0.5)} {n(y + r * 0.1)}Q{n(x - r * 0.2)} {n(y - r * 0.54)} {n(x + r * 0.42)} {n(y - r * 0.3)}Q{n(x + r * 0.66)} {n(y + r * 0.08)} {n(x + r * 0.1)} {n(y + r * 0.14)}',
        SMETANA[2],
        r * 0.1,
        0.6,
        0.8,
    )
    a.gloss(x - r * 0.36, y - r * 0.32, r * 0.26, r * 0.11, -24, 0.95)


def roe(a, x, y, rx, ry, count, c, size=6, seed=3):
    """A glistening heap of caviar."""
    base = el(x, y + ry * 0.2, rx * 1.06, ry)
    a.cast(base, 1, 5, 4, 0.36)
    a.flat(base, c[2])
    for u, v in scatter(x, y - ry * 0.1, rx, ry * 0.94, count, seed):
        bead(a, u, v - size * 0.6 * (1 - ((u - x) / rx) ** 2), size, size * 0.94, c, 0, 0.95)


# Painted ware


def gzhel(a, x, y, k=1, turn=0):
    """A cobalt flower between two leaves."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({n2(k)})')
    for way in (-1, 1):
        a.line(f'M{way * 10} 4Q{way * 26} 12 {way * 40} 0', COBALT[1], 3)
        a.flat(f'M{way * 20} 6C{way * 28} -12 {way * 42} -12 {way * 50} -6C{way * 44} 10 {way * 32} 14 {way * 20} 6Z', COBALT[1])
        a.flat(f'M{way * 24} 5C{way * 30} -4 {way * 40} -6 {way * 47} -4C{way * 40} 6 {way * 32} 9 {way * 24} 5Z', COBALT[0], 0.8)
    for i in range(6):
        a.group(f'rotate({i * 60})')
        a.flat('M0 0C-9 -8 -8 -19 0 -20C8 -19 9 -8 0 0Z', COBALT[1])
        a.flat('M0 -6C-4 -10 -4 -16 0 -17C4 -16 4 -10 0 -6Z', COBALT[0], 0.85)
        a.end()
    a.flat(el(0, 0, 5), '#FFFFFF')
    a.flat(el(0, 0, 2.6), COBALT[2])
    a.end()


def khokhloma(a, x, y, k=1, turn=0):
    """Red berries and golden leaves, for black lacquer."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({n2(k)})')
    a.line('M-40 8Q-14 -14 12 2T46 -6', '#F6BC34', 3.4)
    for u, v, t in ((-34, 2, -130), (-18, -7, -60), (6, 0, 50), (26, 4, 120), (44, -6, -20)):
        leaf(a, u, v, 19, 12, t, ('#FFE98A', '#F2B02A', '#B87818'), False, False)
    for u, v in ((-26, 11), (-6, -12), (18, -8), (34, 11)):
        a.flat(el(u, v, 6.4), '#E02A34')
        a.flat(el(u - 2, v - 2, 1.9), '#FFC8B0')
    a.end()


# Behind the windows; the pane is 660 x 380 about (0, 0)


def onion(x, y, w, h):
    """Outline of a dome that stands on (x, y)."""
    p = lambda u, v: f'{n(x + u * w)} {n(y - v * h)}'
    return f'M{p(-0.3, 0)}C{p(-0.66, 0.16)} {p(-0.62, 0.5)} {p(-0.2, 0.68)}Q{p(-0.04, 0.78)} {p(0, 1)}Q{p(0.04, 0.78)} {p(0.2, 0.68)}C{p(0.62, 0.5)} {p(0.66, 0.16)} {p(0.3, 0)}Z'


def cupola(a, x, y, w, h, c, bands=None, way=1):
    d = onion(x, y, w, h)

    def twist():
        if not bands:
            return
        for i in range(-5, 7):
            a.line(
                f'M{n(x - w * 0.7)} {n(y - i * h * 0.2)}Q{n(x)} {n(y - i * h * 0.2 - way * h * 0.05)} {n(x + w * 0.7)} {n(y - (i + way * 1.3) * h * 0.2)}',
                bands,
                h * 0.08,
            )

    a.clay(d, c, soft=w * 0.16, inside=twist, rim=0.1)
    a.gloss(x - w * 0.2, y - h * 0.42, w * 0.07, h * 0.13, 16, 0.75)
    a.line(f'M{n(x)} {n(y - h * 0.96)}V{n(y - h * 1.2)}', '#F6BC34', 3.4)
    a.ball(x, y - h * 1.02, 4.4, GOLD)


def turret(a, x, y, w, h, c, cap, dome_h, bands=None, way=1):
    """A slim tower with arches below its cupola."""
    a.vol(rr(x - w / 2, y - h, w, h, 4), c, edge=5, bounce=0)
    for v in (h * 0.2, h * 0.55):
        a.line(f'M{n(x - w * 0.5)} {n(y - h + v)}H{n(x + w * 0.5)}', '#FFF4E0', 4, 0.9)
    for u in (-0.26, 0.26):
        a.flat(
            f'M{n(x + u * w - w * 0.12)} {n(y - h * 0.5)}V{n(y - h * 0.68)}A{n(w * 0.12)} {n(w * 0.14)} 0 0 1 {n(x + u * w + w * 0.12)} {n(y - h * 0.68)}V{n(y - h * 0.5)}Z',
            '#FFE9A8',
        )
    a.vol(rr(x - w * 0.6, y - h - 5, w * 1.2, 10, 4), ('#FFFFFF', '#FFF1DC', '#D9B8A4'), edge=2)
    cupola(a, x, y - h - 4, w * 1.18, dome_h, cap, bands, way)


def cathedral(a, x, y, k=1):
    """The one that everybody knows, in all its colours."""
    a.group(f'translate({n(x)} {n(y)}) scale({n2(k)})')
    turret(a, -92, 0, 40, 104, BRICK, ('#FFF0A0', '#F2B02E', '#B06A18'), 62, '#2F9A6A')
    turret(a, 96, 0, 40, 112, BRICK, ('#B8E8FF', '#3E9AD6', '#1C4E92'), 62, '#FFFFFF', -1)
    a.vol(poly([(-30, -118), (30, -118), (12, -222), (-12, -222)], 4), BRICK, edge=6, bounce=0)
    for v in range(-130, -220, -17):
        a.line(f'M{n(-28 - (v + 118) * 0.17)} {v}L0 {v - 9}L{n(28 + (v + 118) * 0.17)} {v}', '#FFE6B0', 3, 0.9)
    a.vol(rr(-36, -124, 72, 124, 5), BRICK, edge=6, bounce=0)
    cupola(a, 0, -220, 30, 36, GOLD)
    turret(a, -54, 4, 42, 72, ('#FFD9C0', '#E88A66', '#A04A3C'), ('#C8F0A0', '#4FAE5A', '#1F6A4A'), 58, '#F6D24A', -1)
    turret(a, 56, 4, 42, 76, ('#FFD9C0', '#E88A66', '#A04A3C'), ('#FFB0A8', '#E0484A', '#8E1C3A'), 58, '#FFFFFF')
    turret(a, 0, 8, 48, 54, ('#FFE6D0', '#EE9A74', '#A8543E'), ('#D8B8FF', '#8A5CC8', '#4C2C86'), 62, '#F6D24A')
    a.vol(rr(-124, -16, 248, 28, 6), ('#FFFFFF', '#FBE6D4', '#D4A890'), edge=4, bounce=0)
    a.end()


def kremlin(a, x, y, k=1, clock=True):
    """A tower of the wall, with its star."""
    a.group(f'translate({n(x)} {n(y)}) scale({n2(k)})')
    a.vol(rr(-42, -120, 84, 122, 4), BRICK, edge=7, bounce=0)
    a.flat('M-17 0V-34A17 17 0 0 1 17 -34V0Z', '#6A2234')
    for u in (-36, -18, 0, 18, 36):
        a.flat(poly([(u - 7, -118), (u - 7, -134), (u, -127), (u + 7, -134), (u + 7, -118)], 1), '#FFE6CE')
    a.vol(rr(-28, -176, 56, 56, 4), BRICK, edge=5, bounce=0)
    if clock:
        a.ball(0, -148, 19, GOLD)
        a.flat(el(0, -148, 14), '#2C2440')
        a.line('M0 -148V-159M0 -148L7 -143', '#FFE08A', 2.6)
    a.vol(poly([(-30, -174), (30, -174), (5, -268), (-5, -268)], 3), ('#8AD0A4', '#2E8C66', '#134E48'), edge=6, bounce=0)
    star(a, 0, -280, 15)
    a.end()


def star(a, x, y, r, c=('#FF9A84', '#F02E34', '#A0102C')):
    a.clay(
        poly(
            [
                (
                    x + r * (1 if i % 2 == 0 else 0.44) * math.sin(math.radians(i * 36)),
                    y - r * (1 if i % 2 == 0 else 0.44) * math.cos(math.radians(i * 36)),
                )
                for i in range(10)
            ],
            r * 0.08,
        ),
        c,
        soft=r * 0.24,
    )


def wall(a, y, height=46):
    """The red wall with its swallowtails."""
    a.vol(rr(-340, y, 680, height + 30, 2), BRICK, edge=5, bounce=0)
    for u in range(-336, 340, 26):
        a.flat(poly([(u, y + 4), (u, y - 17), (u + 8, y - 8), (u + 16, y - 17), (u + 16, y + 4)], 1), BRICK[1])
    for row in range(3):
        a.line(f'M-340 {y + 14 + row * 15}H340', BRICK[2], 2.4, 0.35)


def fir(a, x, y, h, snowy=True):
    a.flat(rr(x - h * 0.04, y - h * 0.12, h * 0.08, h * 0.13, 2), '#7A4A34')
    for i in range(3):
        w, top, foot_ = h * (0.32 - i * 0.075), y - h * (0.5 + i * 0.25), y - h * (0.08 + i * 0.25)
        a.clay(poly([(x, top), (x + w, foot_), (x, foot_ + h * 0.04), (x - w, foot_)], h * 0.04), SPRUCE, soft=h * 0.05, rim=0)
        if snowy:
            a.flat(
                poly(
                    [
                        (x, top),
                        (x + w * 0.62, top + (foot_ - top) * 0.66),
                        (x + w * 0.2, top + (foot_ - top) * 0.54),
                        (x - w * 0.1, top + (foot_ - top) * 0.76),
                        (x - w * 0.5, top + (foot_ - top) * 0.5),
                    ],
                    h * 0.03,
                ),
                '#FFFFFF',
                0.94,
            )


def birch(a, x, y, h, w=16, leaves=None):
    a.vol(poly([(x - w * 0.5, y), (x + w * 0.5, y), (x + w * 0.3, y - h), (x - w * 0.3, y - h)], 3), BIRCHBARK, edge=4, bounce=0)
    for i in range(int(h / 24)):
        a.line(f'M{n(x - w * 0.34 if i % 2 else x)} {n(y - 12 - i * 24)}h{n(w * 0.34)}', '#3C3444', 3.4, 0.8)
    if leaves:
        for i, (u, v) in enumerate(scatter(x, y - h, h * 0.34, h * 0.3, 15, int(x) + 2)):
            a.clay(el(u, v, h * 0.11, h * 0.09), leaves, soft=5, rim=0)


def snowfall(a, seed=2, count=54):
    chance = hsh(seed)
    for _ in range(count):
        a.flat(el(chance.uniform(-326, 326), chance.uniform(-186, 186), chance.uniform(2, 5.4)), '#FFFFFF', chance.uniform(0.6, 0.98))


def drift(a, y, c=('#FFFFFF', '#E4EEFB', '#B8CBE8')):
    a.clay(f'M-350 {y + 14}Q-250 {y - 16} -140 {y + 4}T70 {y}T240 {y + 4}T350 {y - 8}V230H-350Z', c, soft=12, rim=0)
