"""What the kitchens of Seoul have in common: brass and celadon, earthen jars, silk lanterns, tiled roofs, a window on the city."""

import math

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import hung
from food.shapes import can2, hsh, scatter
from food.ware import within

BRASS = ('#FFF2B4', '#E8B84A', '#9C6A1E')
CELADON = ('#DDF3E4', '#9CCFB8', '#54907E')
ONGGI = ('#B87A58', '#7A4632', '#43221C')
BLACK = ('#7B728C', '#3E374C', '#1E1828')
PINE = ('#8AD8A4', '#1F8F6B', '#0C5148')
INDIGO = ('#8FB2FF', '#3862D0', '#1C2F8A')
CRIMSON = ('#FF9A80', '#E33B34', '#961A2A')
PERSIMMON = ('#FFC07A', '#F98A2E', '#C44E14')
HANJI = ('#FFFFFF', '#FBF3E2', '#D9C6A6')
STEEL = ('#FFFFFF', '#D4DBE8', '#7D89A3')
GOCHU = ('#FF8A5A', '#DB2F1E', '#861410')  # chilli paste
SESAME = ('#FFF6DC', '#F3DDAE', '#C4A06C')
SPROUT = ('#D6F29A', '#86C84A', '#3F8030')
NORI = ('#557A62', '#25442F', '#10231C')
RICE = ('#FFFFFF', '#F7F3EE', '#CBBFC8')
CHAR = '#4A1C14'


# Food


def seeds(a, x, y, rx, ry, count=14, seed=1):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 180})')
        a.flat(el(0.6, 1.4, 4, 2.2), '#8A5A28', 0.6)
        a.flat(el(0, 0, 4, 2.2), '#FFF6DC')
        a.end()
    return a


def scallions(a, spots, r=6):
    """Green rings, cut thin."""
    for i, (x, y) in enumerate(spots):
        a.line(el(x + 1, y + 2.4, r, r * 0.66), '#1E5A2C', r * 0.5, 0.5)
        a.line(el(x, y, r, r * 0.66), ('#5DBB4A', '#9BDC6A')[i % 2], r * 0.55)
        a.line(el(x, y, r * 0.8, r * 0.5), '#E8FAC8', r * 0.16, 0.9)
    return a


def chilli_rings(a, spots, r=6, c='#E8341E'):
    for x, y in spots:
        a.line(el(x + 1, y + 2, r, r * 0.66), '#6E140E', r * 0.45, 0.5)
        a.line(el(x, y, r, r * 0.66), c, r * 0.55)
        a.flat(el(x, y, r * 0.3, r * 0.2), '#FFE9B8')
    return a


def gimbap(a, x, y, r, bits, turn=0, c=NORI, thick=0.5):
    """One slice of a roll, seen on its cut; bits are the colours inside."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    k = 0.84
    a.flat(el(3, r * thick + 4, r, r * k), SHADE, 0.34, 4)
    a.clay(can2(0, 0, r, r * k, r * thick), c, soft=r * 0.16)
    a.flat(el(0, 0, r, r * k), c[1])
    a.clay(el(0, 0, r * 0.9, r * k * 0.9), RICE, soft=r * 0.1, rim=0.05)
    for i, (u, v) in enumerate(scatter(0, 0, r * 0.78, r * k * 0.78, 26, 4)):
        a.flat(el(u, v, r * 0.09, r * 0.05), '#FFFFFF' if i % 2 else '#DED4DC', 0.9, 0, f' transform="rotate({i * 47} {n(u)} {n(v)})"')
    a.flat(el(0, 0, r * 0.52, r * k * 0.52), '#CBBBC4', 0.6, 2)
    stuffing(a, 0, 0, r, bits)
    a.end()
    return a


def stuffing(a, x, y, r, bits, turn=0):
    """What the rice of a slice is rolled around."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    for i, colour in enumerate(bits):
        t = i * 2 * math.pi / len(bits) - 1
        q = r * (0.27 if len(bits) > 1 else 0)
        s = r * (0.25 if len(bits) > 3 else 0.29)
        a.clay(rr(math.cos(t) * q - s, math.sin(t) * q * 0.84 - s * 0.8, s * 2, s * 1.6, s * 0.6), colour, soft=s * 0.34)
    a.end()
    return a


def long_roll(a, x, y, l, r, turn, bits, c=NORI):
    """A roll lying whole, its cut end to the right."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    body = rr(-l / 2, -r, l, r * 2, r * 0.7)
    a.cast(body, 3, 8, 5, 0.4)
    a.clay(body, c, soft=r * 0.5, axis=(0, 0, 0, 1))
    a.gloss(-l * 0.12, -r * 0.56, l * 0.3, r * 0.12, 0, 0.5)
    a.end()
    t = math.radians(turn)
    gimbap(a, x + math.cos(t) * (l / 2 - r * 0.3), y + math.sin(t) * (l / 2 - r * 0.3), r * 0.96, bits, turn, c, 0.06)
    return a


def sheet(a, fillings=None):
    """Seaweed, with rice spread on it unless fillings is None, and what is to be rolled in."""
    edge = poly([(-86, -34), (86, -34), (94, 36), (-94, 36)], 7)
    a.cast(edge, 2, 6, 4, 0.38)
    a.clay(edge, NORI, soft=6)
    if fillings is None:
        return a
    snow = poly([(-78, -24), (78, -24), (85, 30), (-85, 30)], 9)
    a.clay(snow, RICE, soft=8)
    [
        a.flat(el(x, y, 4.6, 2.6), '#FFFFFF' if i % 2 else '#DDD2DC', 0.95, 0, f' transform="rotate({i * 47} {n(x)} {n(y)})"')
        for i, (x, y) in enumerate(scatter(0, 3, 76, 24, 70, 4))
    ]
    for y, c in zip((-12, -5, 3, 11), fillings):
        (a.cast(rr(-80, y, 160, 8, 4), 1, 3, 2, 0.3), a.clay(rr(-80, y, 160, 8, 4), c, soft=3))
    return a


def bamboo_mat():
    a = Food()
    mat = rr(-94, -34, 188, 70, 8)
    a.cast(mat, 2, 7, 5, 0.42)
    within(
        a,
        mat,
        lambda: [
            a.vol(rr(-98, y, 196, 10, 4), ('#F6E2A0', '#D8B45A', '#9C7426'), edge=2.4, flat=0.9, bounce=0) for y in range(-36, 38, 10)
        ],
    )
    for x in (-66, -22, 22, 66):
        a.line(f'M{x} -32V34', CRIMSON[1], 3)
    return a


# Ware


def brass_dish(w, h, metal=BRASS, inside=None):
    """A plate whose foot takes the colour of the level."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 13, 0.34, 5)
    a.vol(el(0, 6, w / 2, h / 2), 'trim', edge=5)
    a.vol(el(0, 0, w / 2 - 3, h / 2 - 2), metal, edge=6)
    a.line(el(0, 0, w / 2 - 13, h / 2 - 9), metal[0], 3, 0.8)
    return a.hole(el(0, 1, w / 2 - 22, h / 2 - 14), inside or metal, edge=6, opacity=0.3)


def onggi(a, x, y, w, h, lid=True):
    """An earthen jar; (x, y) is its foot."""
    a.drop(x + 2, y - 2, w * 0.42, w * 0.1, 0.36, 5)
    body = f'M{n(x - w * 0.3)} {n(y)}C{n(x - w * 0.62)} {n(y - h * 0.4)} {n(x - w * 0.52)} {n(y - h * 0.8)} {n(x - w * 0.34)} {n(y - h * 0.86)}H{n(x + w * 0.34)}C{n(x + w * 0.52)} {n(y - h * 0.8)} {n(x + w * 0.62)} {n(y - h * 0.4)} {n(x + w * 0.3)} {n(y)}Z'
    a.vol(
        body,
        ONGGI,
        edge=w * 0.1,
        flat=0.6,
        inner=lambda a: a.line(
            f'M{n(x - w)} {n(y - h * 0.58)}Q{n(x)} {n(y - h * 0.5)} {n(x + w)} {n(y - h * 0.58)}', '#D69A70', w * 0.025, 0.7
        ),
        highlight=[(x - w * 0.28, y - h * 0.6, w * 0.04, h * 0.12, 14, 0.6)],
    )
    a.vol(el(x, y - h * 0.87, w * 0.37, w * 0.1), ONGGI, edge=w * 0.04)
    if lid:
        a.vol(el(x, y - h * 0.91, w * 0.42, w * 0.12), ONGGI, edge=w * 0.05)
        a.ball(x, y - h * 0.98, w * 0.06, 'trim')
    return a


def tongs(a, x, y, turn=0, l=120):
    a.group(f'translate({x} {y}) rotate({turn})')
    for s in (-1, 1):
        a.pipe(f'M0 {-l}C{s * 20} {-l * 0.7} {s * 16} {-l * 0.3} {s * 7} 0', 'steel', 8)
    a.ball(0, -l, 8, 'trim')
    a.end()
    return a


# The room


def window(sky, draw, frame, lattice=True):
    """A wide window in place of the room's; (0, 0) is its middle."""
    a = Food(900, 800)
    pane = rr(-326, -188, 652, 372, 14)
    a.vol(rr(-356, -214, 712, 432, 22), frame, edge=9)

    def scene():
        a.flat(pane, a.lin([(0, sky[0]), (0.55, sky[1]), (1, sky[2])], 0, 0, 0, 1))
        draw(a)
        a.line(pane, SHADE, 22, 0.26, 7)
        if lattice:  # paper screens, pushed aside
            for s in (-1, 1):
                x0 = -326 if s < 0 else 240
                a.flat(rr(x0, -188, 86, 372, 2), '#FFF6E2', 0.94)
                for x in range(x0, x0 + 87, 29):
                    a.line(f'M{x} -188V184', frame[1], 6)
                for y in (-140, -116, -92, -10, 14, 38, 120, 144):
                    a.line(f'M{x0} {y}H{x0 + 86}', frame[1], 5)
                a.line(f'M{x0 + (86 if s < 0 else 0)} -188V184', frame[2], 9)

    within(a, pane, scene)
    return a


def roof(a, x, y, w, h, c=('#8E97B0', '#5B6580', '#343C56'), eaves=True):
    """A tiled roof with raised corners; (x, y) is the middle of its eaves."""
    d = f'M{n(x - w / 2)} {n(y - h * 0.16)}Q{n(x - w * 0.4)} {n(y + h * 0.06)} {n(x - w * 0.3)} {n(y)}H{n(x + w * 0.3)}Q{n(x + w * 0.4)} {n(y + h * 0.06)} {n(x + w / 2)} {n(y - h * 0.16)}Q{n(x + w * 0.38)} {n(y - h * 0.4)} {n(x + w * 0.3)} {n(y - h)}H{n(x - w * 0.3)}Q{n(x - w * 0.38)} {n(y - h * 0.4)} {n(x - w / 2)} {n(y - h * 0.16)}Z'
    a.clay(
        d,
        c,
        soft=h * 0.16,
        inside=lambda: [
            a.line(f'M{n(x + u * 0.62)} {n(y - h)}Q{n(x + u * 0.8)} {n(y - h * 0.4)} {n(x + u)} {n(y + 6)}', c[2], 2.6, 0.6)
            for u in range(-int(w / 2), int(w / 2) + 1, 13)
        ],
    )
    a.pipe(f'M{n(x - w * 0.31)} {n(y - h)}H{n(x + w * 0.31)}', HANJI, max(4, h * 0.12))
    if eaves:
        a.flat(rr(x - w * 0.32, y, w * 0.64, h * 0.17, 2), PINE[1])
        [a.flat(el(x + u, y + h * 0.085, h * 0.05), '#FFB08A') for u in range(-int(w * 0.3), int(w * 0.3) + 1, 14)]
    return a


def hall(a, x, y, w, h):
    """A palace hall with red pillars; (x, y) is the middle of its floor."""
    a.flat(rr(x - w * 0.3, y - h, w * 0.6, h, 2), '#7A2E2A')
    a.flat(rr(x - w * 0.3, y - h, w * 0.6, h * 0.2, 1), PINE[1])
    m = 5
    for i in range(m + 1):
        u = x - w * 0.3 + w * 0.6 * i / m
        a.flat(rr(u - w * 0.012, y - h, w * 0.024, h, 2), '#E0523E')
    for i in range(m):
        u = x - w * 0.3 + w * 0.6 * (i + 0.5) / m
        a.flat(rr(u - w * 0.036, y - h * 0.7, w * 0.072, h * 0.58, 2), '#FFE3A8')
        a.line(f'M{n(u)} {n(y - h * 0.7)}V{n(y - h * 0.12)}M{n(u - w * 0.036)} {n(y - h * 0.42)}h{n(w * 0.072)}', '#9C5A2E', 1.8, 0.8)
    a.flat(rr(x - w * 0.36, y - 2, w * 0.72, 10, 3), '#E6DFEA')
    return roof(a, x, y - h, w, h * 0.8)


def hills(a, y, colour, opacity=1, seed=1, tall=60):
    R = hsh(seed)
    p = [(-380, 240), (-380, y)] + [(x, y - R.uniform(0.2, 1) * tall) for x in range(-330, 340, 60)] + [(380, y), (380, 240)]
    return a.flat(blob(p, 0.6), colour, opacity)


def tower(a, x, y, h):
    """The tower on Namsan hill; (x, y) is its foot."""
    a.flat(poly([(x - h * 0.035, y), (x - h * 0.022, y - h * 0.62), (x + h * 0.022, y - h * 0.62), (x + h * 0.035, y)], 1), '#F4EEF8')
    for v, w, t in ((0.62, 0.11, 0.05), (0.68, 0.14, 0.07), (0.76, 0.1, 0.05)):
        a.flat(rr(x - h * w, y - h * (v + t), h * w * 2, h * t, h * 0.02), ('#FFFFFF', '#8C9CC8', '#E8E2F2')[int(v * 100) % 3])
    a.flat(rr(x - h * 0.014, y - h * 1.02, h * 0.028, h * 0.22, 1), '#F0523D')
    a.flat(rr(x - h * 0.005, y - h * 1.2, h * 0.01, h * 0.2, 1), '#FFFFFF')
    return a


def blocks(a, y, colours, lit, seed=1, low=50, high=150):
    """Towers of the city, standing on y, with lights in their windows."""
    R = hsh(seed)
    x = -340
    while x < 340:
        w, h = R.randrange(36, 74), R.randrange(low, high)
        a.flat(rr(x, y - h, w, h + 60, 4), colours[R.randrange(len(colours))])
        for u in range(7, w - 8, 12):
            for v in range(10, h - 6, 15):
                if R.random() < 0.62:
                    a.flat(rr(x + u, y - h + v, 6, 8, 1), lit, 0.85)
        x += w + R.randrange(0, 8)
    return a


def silk_lantern(a, x, y, k=1, top=CRIMSON, low=INDIGO):
    """Red above and blue below, as at weddings."""
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.pipe('M0 -18V4', BRASS, 4)
    a.flat(el(0, 46, 60, 52), '#FFD98A', 0.34, 12)
    body = rr(-31, 4, 62, 82, 20)
    a.cast(body, 2, 6, 4, 0.35)
    a.clay(
        body,
        top,
        soft=10,
        inside=lambda: (
            a.flat(rr(-34, 46, 68, 44, 1), low[1]),
            a.flat(rr(-34, 58, 68, 30, 1), low[2], 0.35, 6),
            a.flat(rr(-34, 43, 68, 7, 1), BRASS[0]),
            a.flat(el(0, 40, 14, 26), '#FFF0B0', 0.55, 8),
            [a.line(f'M{u} 4V90', '#FFFFFF', 1.6, 0.35) for u in (-18, 0, 18)],
        ),
    )
    a.vol(rr(-20, -2, 40, 10, 4), BRASS, edge=2)
    a.vol(rr(-20, 82, 40, 10, 4), BRASS, edge=2)
    for u in (-6, 0, 6):
        a.pipe(f'M{u} 92V{118 - abs(u)}', CRIMSON, 4)
    a.end()
    return a


def lantern_line(tops=((CRIMSON, INDIGO),), step=134, k=0.8, cord=PINE):
    """Lanterns across a third of the wall; it hangs from (0, 0)."""
    return hung(lambda a, i, x: silk_lantern(a, 0, 12, k, *tops[i % len(tops)]), step, cord)
