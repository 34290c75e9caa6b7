"""What the kitchens of Copenhagen have in common: gabled houses on the quay, wooden ships, flags, candles, dill and rye bread."""

import math

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import el, rr
from clay.ramps import SHADE
from food.cookshop import hung
from food.shapes import hsh, scatter

CREAM = ('#FFFFFF', '#FFF6E4', '#D8C4A4')
FLAG = ('#FF7A70', '#DC2A3A', '#8E1228')
HARBOUR = ('#8CC8F0', '#2E78B8', '#174A80')
TAR = ('#8A7A84', '#463A48', '#221A28')
OAK = ('#E8B478', '#B0703C', '#6C3C20')
RYE = ('#A87854', '#6A4230', '#3A2018')
CRUMB = ('#C89468', '#8E5C3E', '#583424')
DILL = ('#B8E478', '#52A23C', '#216030')
YOLK = ('#FFE27A', '#FFB020', '#E07410')
RADISH = ('#FF9AB4', '#E82E62', '#9A1244')
BEET = ('#E86A9C', '#A81C5A', '#5E0C38')
SPUD = ('#FFF0B0', '#F6CE62', '#BE8428')
HOUSES = ('#F6B73C', '#E2583E', '#4E8FC0', '#F7E3C0', '#D98A4E', '#6FA58A', '#C8455A', '#FFD26A')


# Food


def dill(a, x, y, l=44, turn=-30, c=DILL):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    a.line(f'M0 2H{l}', c[2], 3.4, 0.5)
    a.line(f'M0 0H{l}', c[1], 3)
    for i in range(2, 9):
        u = l * i / 8.6
        h = 15 * (1.1 - i / 11)
        for s in (-1, 1):
            a.line(
                f'M{n(u)} 0q{n(h * 0.5)} {n(s * h * 0.4)} {n(h * 0.9)} {n(s * h)}M{n(u)} 0q{n(h * 0.1)} {n(s * h * 0.5)} {n(h * 0.2)} {n(s * h * 0.9)}',
                c[0] if i % 2 else c[1],
                2.4,
            )
    a.end()
    return a


def rye(a, x, y, turn=0, k=1):
    """A dark slice, full of grains."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)}) scale({k})')
    p = [(-52, 16), (-54, -18), (-34, -30), (0, -32), (34, -30), (54, -18), (52, 16), (0, 20)]
    a.slab(
        p,
        12,
        CRUMB,
        RYE,
        soft=7,
        inside=lambda: [
            a.flat(el(u, v, 3.4, 2), ('#F0CFA0', '#4A2C1E')[i % 2], 0.9, 0, f' transform="rotate({i * 41} {n(u)} {n(v)})"')
            for i, (u, v) in enumerate(scatter(0, -7, 46, 20, 26, 5))
        ],
    )
    a.end()
    return a


def radish(a, x, y, r=15, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    a.flat(el(2, 5, r, r * 0.8), SHADE, 0.34, 3)
    a.clay(el(0, 2, r, r * 0.82), RADISH, soft=4)
    a.clay(el(0, 0, r * 0.84, r * 0.66), ('#FFFFFF', '#FFF4F6', '#E8BCCB'), soft=3)
    [a.line(f'M0 0L{n(math.cos(t) * r * 0.6)} {n(math.sin(t) * r * 0.48)}', '#F4C6D4', 1.6, 0.8) for t in (0, 1.05, 2.1, 3.14, 4.2, 5.25)]
    a.end()
    return a


# Ware


def china(w, h, blue=HARBOUR):
    """White china with a blue lace rim; its foot takes the colour of the level."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 13, 0.34, 5)
    a.vol(el(0, 7, w / 2, h / 2), 'trim', edge=5)
    a.vol(el(0, 0, w / 2 - 2, h / 2 - 2), ('#FFFFFF', '#F4F6FC', '#AEB8D4'), edge=6)
    for i in range(28):
        t = i * math.pi / 14
        x, y = math.cos(t) * (w / 2 - 13), math.sin(t) * (h / 2 - 10)
        a.line(el(x, y, 5, 3.4), blue[1], 2, 0.9)
    a.line(el(0, 0, w / 2 - 23, h / 2 - 17), blue[1], 2.2, 0.7)
    return a.hole(el(0, 1, w / 2 - 27, h / 2 - 20), ('#FFFFFF', '#EAEEF8', '#B8C0DC'), edge=6, opacity=0.3)


# The harbour


def gable(a, x, y, w, h, c, seed=0):
    """A house on the quay; x is its left side, y its foot."""
    t = y - h
    roof = ('#C0583C', '#7A4038', '#4E5A78')[seed % 3]
    if seed % 3 == 1:
        a.flat(
            f'M{x} {t}V{t - 14}H{x + w * 0.2}V{t - 28}H{x + w * 0.36}V{t - 42}H{x + w * 0.64}V{t - 28}H{x + w * 0.8}V{t - 14}H{x + w}V{t}Z',
            c,
        )
    else:
        a.flat(f'M{x - 3} {t + 2}L{x + w * 0.16} {t - 36}H{x + w * 0.84}L{x + w + 3} {t + 2}Z', roof)
        a.flat(f'M{x + w * 0.3} {t - 2}V{t - 20}L{x + w * 0.5} {t - 36}L{x + w * 0.7} {t - 20}V{t - 2}Z', c)
        a.flat(rr(x + w * 0.43, t - 20, w * 0.14, 14, 1), '#3E5878')
    a.flat(rr(x, t, w, h + 4, 1), c)
    a.flat(rr(x + w - 6, t, 6, h + 4, 1), '#3A2050', 0.16)
    a.flat(rr(x, t, w, 4, 1), '#FFFFFF', 0.5)
    m = 3
    s = w / (m + 0.35)
    for i in range(m):
        for v in range(int(t) + 12, int(y) - 34, 31):
            u = x + s * (i + 0.32)
            a.flat(rr(u, v, s * 0.62, 22, 1), '#FFFFFF')
            a.flat(rr(u + 2, v + 2, s * 0.62 - 4, 18, 1), ('#4A6C90', '#FFE49A')[(i * 7 + v + seed) % 5 == 0])
            a.line(f'M{n(u + s * 0.31)} {v + 2}v18M{n(u)} {v + 9}h{n(s * 0.62)}', '#FFFFFF', 1.5)
    a.flat(rr(x + w * 0.4, y - 26, w * 0.2, 28, 2), '#5A3428')
    a.flat(rr(x + 5, y - 30, w * 0.3, 7, 2), ('#FFFFFF', '#E2405A', '#2E78B8')[seed % 3])


def quay(a, y=96, seed=1, low=118, high=168):
    R = hsh(seed)
    x = -344
    i = seed
    while x < 340:
        w = R.randrange(62, 88)
        gable(a, x, y, w, R.randrange(low, high), HOUSES[i % len(HOUSES)], i)
        x += w
        i += 1
    a.flat(rr(-350, y, 700, 13, 1), '#B8A8A0')
    a.flat(rr(-350, y + 10, 700, 8, 1), '#6E5E66')
    a.flat(rr(-350, y + 17, 700, 120, 1), a.lin([(0, '#4AA0C8'), (1, '#1E5E94')], 0, 0, 0, 1))
    for u, v in scatter(0, y + 54, 320, 30, 24, seed):
        a.line(f'M{n(u)} {n(v)}q9 -4 18 0t18 0', '#BCE6F6', 2.6, 0.7)


def flag(a, x, y, w=30, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    h = w * 0.74
    a.clay(rr(0, 0, w, h, 2), FLAG, soft=3)
    a.flat(rr(w * 0.3, 0, w * 0.15, h, 0), '#FFFFFF')
    a.flat(rr(0, h * 0.41, w, h * 0.18, 0), '#FFFFFF')
    a.end()


def ship(a, x, y, k=1, c=OAK, flip=1):
    """A wooden ship with furled sails; y is the water."""
    a.group(f'translate({x} {y}) scale({k * flip} {k})')
    a.flat(el(0, 6, 104, 9), '#123E66', 0.4, 3)
    for u, h in ((-34, 172), (34, 146)):
        a.pipe(f'M{u} -18V{-h}', OAK, 5)
        a.line(f'M{u} {-h}L{u - 50} -24M{u} {-h}L{u + 50} -24', '#4A3440', 1.6, 0.8)
        for v in (0.52, 0.8):
            a.pipe(f'M{u - 28} {-h * v}H{u + 28}', CREAM, 8)
    a.pipe('M84 -30L130 -52', OAK, 5)
    a.line('M130 -52L34 -146', '#4A3440', 1.6, 0.8)
    hull = 'M-96 -34Q-40 -18 40 -20Q80 -22 104 -38Q92 6 62 10H-66Q-90 4 -96 -34Z'
    a.clay(
        hull,
        c,
        soft=9,
        inside=lambda: (a.line('M-100 -18Q0 4 104 -22', '#FFFFFF', 5, 0.9), a.line('M-100 -6Q0 14 100 -10', c[2], 2.4, 0.6)),
    )
    flag(a, -126, -66, 28)
    a.line('M-98 -66L-92 -32', '#4A3440', 3)
    a.end()


def candle(a, x, y, h=56, c=CREAM):
    a.flat(el(x, y - h - 18, 26, 30), '#FFD870', 0.35, 9)
    a.vol(rr(x - 9, y - h, 18, h, 5), c, edge=4)
    a.line(f'M{x} {y - h}v-7', '#4A3440', 2.4)
    a.flat(
        f'M{x} {y - h - 32}C{x + 11} {y - h - 14} {x + 7} {y - h - 4} {x} {y - h - 4}S{x - 11} {y - h - 14} {x} {y - h - 32}Z', '#FFB02E'
    )
    a.flat(el(x, y - h - 11, 3.6, 7), '#FFF6C0')


def bunting(step=62):
    return hung(lambda a, i, x: flag(a, -17, 2, 36, (-3, 4)[i % 2]), step, CREAM)
