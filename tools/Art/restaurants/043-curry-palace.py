"""The curry palace: rice with butter curry, gulab jamun, a plate of sweets, masala chai."""

import math
import sys

from clay.food import Food, around, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled, flames, piece, tumbler
from food.delhi import BRASS, CLAY, LEAF, MARBLE, MARIGOLD, ROSE, SAFFRON, STEEL, TEAK, arcade, arch, coriander, garland, marigold
from food.keepsakes import table_end
from food.shapes import bead, capsule, disc, dome, grains, hsh, leaf, pour, rice, round_, scatter, scoop
from food.station import lock
from food.ware import basket, bowl, chest, crate, liquid, pot, within

COBALT = ('#8FB4FF', '#2F62D4', '#1C3488')
TEAL = ('#8FF0E4', '#1FB0B4', '#0E6478')
BUTTER = ('#FFB25A', '#F2641A', '#A82C0C')
JAMUN = ('#E08A4A', '#9E4418', '#541C0E')
SYRUP = ('#FFE8A0', '#F5BE4A', '#B8741A')
JALEBI = ('#FFD06A', '#FF9416', '#C8560A')
GRAM = ('#FFEE8A', '#F8C21E', '#C07A10')
PINK, PISTA = ('#FFD8E4', '#FF9CBC', '#CE5C86'), ('#E6F5B8', '#AFD46E', '#6C9438')
CHINA_BLUE = ('#FFFFFF', '#EEF4FF', '#9EB4DE')
D = {}


# Rice and curry: rice to the left, curry to the right, all on one plate


def pulao():
    a = Food()
    rice(a, -36, 16, 62, 68, k=0.42, m=110)
    for i, (x, y) in enumerate(scatter(-38, -20, 44, 32, 13, 3)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 61 % 180})')
        a.flat(el(0, 0, 5.4, 2.4), SAFFRON[1])
        a.end()
    for x, y in ((-62, -8), (-22, -34), (-10, 2)):
        bead(a, x, y, 6, 5.4, 'herb')
    a.group('translate(-40 -48) rotate(18)')
    capsule(a, -13, 0, 13, 0, 7, ('#C98A5A', '#8A4E2A', '#4E2614'))
    a.end()
    return a


def curry_bits(a, x, y, k=1):
    for u, v, r, turn in ((-36, -6, 13, 12), (-6, -16, 14, -14), (28, -13, 13, 24), (-12, 13, 14, 6), (36, 10, 13, -20)):
        edge = around(
            x + u * k, y + v * k, [(-r, -r * 0.4), (0, -r * 0.9), (r, -r * 0.3), (r * 0.8, r * 0.6), (-r * 0.6, r * 0.8)], 0.8, turn
        )
        a.cast(blob(edge), 1, 4, 3, 0.35)
        a.clay(blob(edge), ('#FFD08A', '#F0943E', '#B4521A'), soft=7)
        a.gloss(x + u * k - 4, y + v * k - 7, 6, 2.6)
    a.line(
        f'M{n(x - 46 * k)} {n(y + 2)}Q{n(x - 14 * k)} {n(y - 20 * k)} {n(x + 12 * k)} {n(y - 2)}T{n(x + 50 * k)} {n(y - 4)}',
        '#FFF6E2',
        4.4,
        0.95,
        0.5,
    )
    coriander(a, ((x - 24, y - 12), (x + 14, y + 2), (x + 34, y - 14)), 10)


def curry():
    a = Food()
    pour(a, [(-26, 18), (-14, -12), (16, -30), (56, -28), (92, -6), (90, 22), (54, 40), (8, 38)], BUTTER, soft=9)
    curry_bits(a, 36, 4)
    return a


def in_pot(draw_bits, colour):
    return drawn(lambda a: (a.clay(el(0, 2, 84, 34), colour, soft=9), draw_bits(a), a.shine('M-66 -4Q-44 -20 -10 -23', 5, 0.7)))


def papadum(a, x, y, r, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    edge = blob(round_(0, 0, r, r * 0.94, 0.05, 4))
    a.cast(edge, 2, 5, 4, 0.35)

    def blisters():
        for i, (u, v) in enumerate(scatter(0, 0, r * 0.82, r * 0.78, 26, 4)):
            a.flat(el(u, v, 4 + i % 4 * 2, 3 + i % 3 * 2), '#FFF3C0' if i % 2 else '#C8802A', 0.75, 0.8)
        for u, v in scatter(0, 0, r * 0.7, r * 0.7, 14, 9):
            a.flat(el(u, v, 2.4), '#4E2E1A')

    a.clay(edge, ('#FFE9A0', '#F4C25A', '#C07E26'), soft=8, inside=blisters)
    a.end()
    return a


def egg_half(a, x, y, r=22, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.cast(el(0, 0, r * 1.16, r * 0.86), 1, 5, 3, 0.4)
    a.clay(el(0, 0, r * 1.16, r * 0.86), 'egg-white', soft=6)
    bead(a, 1, 1, r * 0.62, r * 0.5, 'yolk')
    for u, v in ((-4, -3), (5, 1), (0, 5)):
        a.flat(el(u, v, 1.8), '#B83A1A')
    a.end()
    return a


D.update(
    {
        'basmati': pulao(),
        'basmati-raw': drawn(
            lambda a: (
                a.clay(el(0, 2, 84, 34), ('#F4FBFF', '#CFE6F2', '#8DB2CE'), soft=8),
                grains(a, scatter(0, 4, 72, 26, 90, 3), 'rice-white', 5),
            )
        ),
        'basmati-grill': drawn(lambda a: rice(a, 0, 10, 82, 44, k=0.4, m=130)),
        'curry': curry(),
        'curry-raw': in_pot(
            lambda a: ([a.clay(el(x, y, 15, 10), 'raw-chicken', soft=5) for x, y in ((-40, -6), (0, -12), (38, -4), (-18, 12), (20, 14))]),
            ('#FFB49A', '#E86A4A', '#A8301E'),
        ),
        'curry-grill': in_pot(lambda a: curry_bits(a, 0, 2, 1.1), BUTTER),
        'papadum': papadum(Food(), 46, -64, 54, 12),
        'boiled-egg': egg_half(egg_half(Food(), -62, 26, 22, -14), -22, 34, 22, 8),
    }
)


# Gulab jamun


def china_bowl(a, r=86, colour=CHINA_BLUE):
    ry = r * 0.44
    a.drop(2, 52, r * 0.6, 11, 0.36, 5)
    a.vol(rr(-r * 0.36, 36, r * 0.72, 18, 8), COBALT, edge=4)

    def flowers(a):
        for i, x in enumerate(range(-72, 90, 36)):
            y = 22 - abs(x) * 0.14
            for t in range(0, 360, 72):
                a.flat(el(x + math.cos(math.radians(t)) * 7, y + math.sin(math.radians(t)) * 6, 5), COBALT[1])
            a.flat(el(x, y, 3.4), MARIGOLD[1])
            leaf(a, x + 14, y + 2, 12, 6, 10, TEAL, False, False)

    a.vol(basin(0, -12, r, 54, ry, 0.44), colour, edge=9, inner=flowers, highlight=[(-r * 0.72, 14, 4, 10, -28, 0.7)])
    a.vol(el(0, -12, r, ry), COBALT, edge=4)
    a.hole(el(0, -12, r - 6, ry - 4), colour, edge=8, opacity=0.35)
    return a


def jamun(a, x, y, r=26):
    a.cast(el(x, y, r, r * 0.92), 2, 5, 3, 0.42)
    a.clay(el(x, y, r, r * 0.92), JAMUN, soft=r * 0.4)
    a.gloss(x - r * 0.34, y - r * 0.42, r * 0.34, r * 0.17, -26, 0.9)
    a.gloss(x + r * 0.36, y + r * 0.3, r * 0.12, r * 0.2, 30, 0.4)


def jamuns():
    a = china_bowl(Food())
    within(
        a,
        'M-110 -120H110V-12H80A80 34 0 0 1 -80 -12H-110Z',
        lambda: (
            a.clay(el(0, -8, 78, 32), SYRUP, soft=8),
            [jamun(a, x, y) for x, y in ((-24, -34), (28, -36), (-48, -12), (2, -10), (50, -12))],
        ),
    )
    return a


def petals():
    a = Food()
    for i, (x, y) in enumerate(((-56, -34), (-34, -52), (-62, -16), (-38, -22))):
        a.group(f'translate({x} {y}) rotate({i * 74 - 20})')
        piece(a, blob([(-14, 0), (-6, -11), (8, -10), (15, 0), (6, 10), (-8, 9)]), ROSE, 5)
        a.end()
    return a


def pistachios():
    a = Food()
    for i, (x, y) in enumerate(scatter(8, -34, 50, 20, 17, 5)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 67 % 180})')
        a.cast(rr(-7, -3, 14, 6, 2), 1, 2, 1.4, 0.4)
        a.flat(rr(-7, -3, 14, 6, 2), ('#A8DC5A', '#E2F09A', '#86BE3E')[i % 3])
        a.end()
    return a


def kulfi_scoop():
    a = Food()
    scoop(a, 26, -34, 33, 'vanilla-ice')
    [a.line(f'M{x} {y}l9 -5', SAFFRON[2], 2.6) for x, y in ((10, -62), (26, -72), (38, -58), (20, -54))]
    return a


D.update(
    {
        'gulab-jamun': jamuns(),
        'gulab-jamun-raw': drawn(
            lambda a: [
                (a.cast(el(x, y, 23, 21), 2, 4, 3, 0.35), a.clay(el(x, y, 23, 21), ('#FFFBEE', '#F6E4C4', '#CFAE84'), soft=8))
                for x, y in ((-26, -18), (26, -20), (-50, 4), (0, 6), (50, 4))
            ]
        ),
        'gulab-jamun-grill': drawn(lambda a: [jamun(a, x, y, 25) for x, y in ((-26, -18), (26, -20), (-50, 4), (0, 6), (50, 4))]),
        'pistachios': pistachios(),
        'kulfi': kulfi_scoop(),
        'rose-petals': petals(),
    }
)


# Sweets


def jalebi_(a, x, y, r, turn=0):
    spiral = 'M0 0' + ''.join(
        f'L{n(math.cos(t) * r * (0.12 + t / 22))} {n(math.sin(t) * r * (0.12 + t / 22) * 0.72)}' for t in (i * 0.35 for i in range(1, 53))
    )
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    a.line(spiral, SHADE, r * 0.28, 0.3, 3)
    a.pipe(spiral, JALEBI, r * 0.25)
    a.shine(f'M{n(-r * 0.6)} {n(-r * 0.3)}Q{n(-r * 0.3)} {n(-r * 0.6)} {n(r * 0.1)} {n(-r * 0.6)}', r * 0.07, 0.9)
    a.end()


def ladoo(a, x, y, r):
    a.cast(el(x, y, r, r * 0.95), 2, 5, 3, 0.4)
    a.clay(
        el(x, y, r, r * 0.95),
        GRAM,
        soft=r * 0.36,
        inside=lambda: [
            bead(a, u, v, 4.6, 4, GRAM if i % 6 else PISTA, highlight=0.4)
            for i, (u, v) in enumerate(scatter(x, y, r * 0.94, r * 0.9, 44, 3))
        ],
    )
    a.gloss(x - r * 0.34, y - r * 0.46, r * 0.26, r * 0.13, -24, 0.6)
    a.flat(el(x + 2, y - r * 0.7, 6, 3.4), '#6EAE34')


def barfi(a, x, y, c, s=27):
    top = poly([(x - s, y), (x, y - s * 0.58), (x + s, y), (x, y + s * 0.58)], 4)
    side = poly([(x - s, y), (x, y + s * 0.58), (x + s, y), (x + s, y + 15), (x, y + s * 0.58 + 15), (x - s, y + 15)], 4)
    a.cast(side, 1, 4, 3, 0.4)
    a.clay(side, c, soft=6, axis=(0, 0, 1, 0.5))
    a.clay(top, c, soft=4, light=0.8)
    a.flat(poly([(x - s * 0.5, y), (x, y - s * 0.3), (x + s * 0.5, y), (x, y + s * 0.3)], 3), '#FFFFFF', 0.85)
    a.flat(el(x, y, 5, 3), '#6EAE34')


D.update(
    {
        'jalebi': drawn(lambda a: (jalebi_(a, -22, -24, 38, 10), jalebi_(a, 26, -22, 37, 80), jalebi_(a, 0, 8, 42, 200))),
        'ladoo': drawn(lambda a: (ladoo(a, -66, -44, 23), ladoo(a, -34, -62, 23), ladoo(a, -72, -12, 24))),
        'barfi': drawn(lambda a: (barfi(a, 44, -62, PINK, 25), barfi(a, 74, -38, PISTA, 25), barfi(a, 70, -4, PINK, 25))),
        'jalebi-portion': drawn(lambda a: jalebi_(a, 0, -12, 44)),
        'ladoo-portion': drawn(lambda a: ladoo(a, 0, -18, 30)),
        'barfi-portion': drawn(lambda a: barfi(a, 0, -16, PINK, 38)),
    }
)


# Machines


def stove(a, y, w=92, hole=True):
    """A tiled stove under a pot; y is its upper edge."""

    def tiles(a):
        [a.flat(poly([(x, y + 48), (x + 13, y + 36), (x + 26, y + 48), (x + 13, y + 60)], 2), '#FFFFFF', 0.9) for x in range(-w, w, 30)]

    a.drop(2, y + 72, w, 12, 0.38, 6)
    a.vol(rr(-w, y, w * 2, 74, 16), 'paint', edge=9, inner=tiles)
    a.vol(rr(-w - 4, y - 6, w * 2 + 8, 20, 9), MARBLE, edge=4)
    if hole:
        a.hole(arch(0, 30, y + 14, y + 36, y + 68, 3), 'iron', edge=5)


def handi(metal, stripe):
    """A round-bellied pot; food lies in it at (0, 0)."""
    a = Food()
    stove(a, 56)
    for s in (-1, 1):
        a.pipe(f'M{s * 92} 12C{s * 116} 6 {s * 116} 42 {s * 88} 38', 'trim', 10)
    belly = 'M-86 2C-112 30 -84 78 -40 80H40C84 78 112 30 86 2Z'
    a.cast(belly, 2, 4, 4, 0.3)
    a.vol(
        belly,
        metal,
        edge=13,
        flat=0.6,
        inner=lambda a: [a.line(f'M-120 {y}Q0 {y + 22} 120 {y}', stripe, 4, 0.75) for y in (34, 46)],
        highlight=[(-68, 32, 5, 13, 16, 0.7)],
    )
    a.vol(el(0, 0, 96, 41), 'trim', edge=5)
    a.hole(el(0, 1, 86, 35), metal, edge=10)
    return a


def handi_shut():
    return drawn(
        lambda a: (
            stove(a, 56, hole=False),
            a.vol(el(0, 56, 70, 24), 'trim', edge=4),
            a.hole(el(0, 56, 58, 18), 'iron', edge=6),
            lock(a, 0, 56, 0.9),
        )
    )


def rice_pot():
    a = Food()
    a.drop(2, 126, 96, 13, 0.38, 6)
    stove(a, 56)
    for s in (-1, 1):
        a.pipe(f'M{s * 90} 16H{s * 112}V40H{s * 88}', 'trim', 9)
    a.vol(
        tub(0, 0, 94, 86, 78, 39, 18),
        STEEL,
        edge=13,
        flat=0.6,
        inner=lambda a: a.line('M-110 34Q0 70 110 34', RAMP['trim'][1], 26),
        highlight=[(-70, 26, 5, 16, 6, 0.8)],
    )
    a.vol(el(0, 0, 97, 41), 'trim', edge=5)
    return a.hole(el(0, 1, 87, 35), 'steel', edge=9)


def rice_lid():
    a = Food()
    disc(a, 0, 0, 94, 9, STEEL, k=0.42)
    dome(a, 0, -8, 72, 28, STEEL, 0.4, shadow=0)
    a.vol(rr(-15, -52, 30, 18, 8), 'paint', edge=4)
    return a


def ghee_pan():
    a = Food()
    stove(a, 48, 100)
    for s in (-1, 1):
        a.pipe(f'M{s * 100} 2C{s * 128} -12 {s * 128} 26 {s * 96} 20', 'trim', 10)
    a.vol(basin(0, 2, 108, 54, 44, 0.5), 'iron', edge=12, flat=0.6, highlight=[(-82, 30, 5, 11, -36, 0.6)])
    a.vol(ring(0, 2, 109, 45, 9, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 3, 99, 39), 'iron', edge=8)
    a.clay(el(0, 7, 94, 33), SYRUP, soft=8)
    a.shine('M-74 2Q-48 -15 -10 -19', 5, 0.7)
    return a


def sweet_cooker(c):
    """A little brass pan for one kind of sweet."""
    a = Food()
    a.drop(2, -2, 62, 10, 0.36, 5)
    a.vol(
        rr(-58, -56, 116, 54, 14), c, edge=8, inner=lambda a: [marigold(a, x, -20, 7, ('#FFFFFF', '#FFF6E0', '#DCC8B4')) for x in (-42, 42)]
    )
    a.vol(rr(-62, -64, 124, 18, 8), MARBLE, edge=4)
    a.hole(arch(0, 22, -44, -30, -6, 3), 'iron', edge=4)
    a.pipe('M58 -84L92 -98', TEAK, 10)
    a.vol(basin(0, -92, 62, 34, 24, 0.5), BRASS, edge=8, highlight=[(-44, -76, 4, 8, -36, 0.7)])
    a.vol(ring(0, -92, 63, 25, 7, 5), 'trim', edge=3, rule='evenodd', flat=0.8)
    a.hole(el(0, -91, 55, 20), BRASS, edge=6)
    a.clay(el(0, -88, 50, 16), SYRUP, soft=5)
    return a


def platter(c):
    """What is ready waits on a footed dish; (0, 0) is where it lies."""
    a = Food()
    a.drop(2, 46, 54, 9, 0.36, 5)
    a.vol(el(0, 42, 44, 12), 'trim', edge=4)
    a.vol(rr(-12, 14, 24, 30, 6), 'trim', edge=4)
    a.vol(el(0, 6, 74, 27), 'trim', edge=5)
    a.vol(el(0, 1, 72, 25), c, edge=5)
    for i in range(18):
        t = i * math.pi / 9
        a.flat(el(math.cos(t) * 63, 1 + math.sin(t) * 20, 4, 2.6), '#FFFFFF')
    return a.hole(el(0, 2, 52, 15), MARBLE, edge=4, opacity=0.25)


def blue_plate(w, h):
    """Blue pottery: vines and flowers around the rim."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 13, 0.34, 5)
    a.vol(el(0, 5, w / 2, h / 2), 'trim', edge=5)
    a.vol(el(0, 0, w / 2 - 3, h / 2 - 2), CHINA_BLUE, edge=6)
    for i in range(14):
        t = i * math.pi / 7
        x, y = math.cos(t) * (w / 2 - 16), math.sin(t) * (h / 2 - 10)
        if i % 2:
            leaf(a, x - 7, y, 17, 8, math.degrees(t) + 90, TEAL, False, False)
        else:
            [a.flat(el(x + math.cos(q) * 5, y + math.sin(q) * 3.4, 4, 3), COBALT[1]) for q in (0, 1.57, 3.14, 4.71)]
            a.flat(el(x, y, 2.6), MARIGOLD[1])
    a.line(el(0, 0, w / 2 - 30, h / 2 - 20), COBALT[1], 2.6, 0.8)
    return a.hole(el(0, 1, w / 2 - 32, h / 2 - 21), CHINA_BLUE, edge=5, opacity=0.22)


def wash_tub():
    """Water, foam and a coconut scrubber for the curry pots."""
    a = Food()
    a.drop(2, -2, 70, 11, 0.38, 6)
    a.pipe('M-62 -66C-88 -74 -88 -34 -58 -38M62 -66C88 -74 88 -34 58 -38', 'trim', 9)
    a.vol(tub(0, -74, 72, 58, 74, 28, 16), 'paint', edge=11, flat=0.6, inner=lambda a: a.line('M-90 -38Q0 -12 90 -38', '#FFFFFF', 6, 0.85))
    a.vol(el(0, -74, 74, 29), 'trim', edge=4)
    a.hole(el(0, -73, 66, 24), 'steel', edge=7)
    a.clay(el(0, -70, 62, 20), ('#DDF8FF', '#8FD4F0', '#4A96C8'), soft=6)
    soap(a, 0, -74, 50, 13, 18)
    a.group('translate(16 -84) rotate(18) scale(.62)')
    scrubber(a)
    a.end()
    return a


def soap(a, x, y, rx, ry, count):
    R = hsh(3)
    for u, v in scatter(x, y, rx, ry, count, 3):
        r = R.uniform(7, 14)
        a.cast(el(u, v, r), 1, 3, 2, 0.16)
        a.vol(el(u, v, r), ('#FFFFFF', '#E9F7FF', '#A9D6EE'), edge=3, flat=0.7)
    return a


def scrubber(a):
    """A bundle of coconut fibre; it scrubs at (0, 0)."""
    edge = blob([(-40, 4), (-30, -22), (0, -32), (32, -22), (42, 4), (26, 18), (-26, 18)])
    a.cast(edge, 2, 5, 3, 0.35)
    a.clay(
        edge,
        ('#F0C68A', '#B8803E', '#6E441C'),
        soft=9,
        inside=lambda: [a.line(f'M{x} -34Q{x + 8} -8 {x - 4} 20', '#7E4E1E' if x % 3 else '#FFE0A8', 2.4, 0.7) for x in range(-44, 48, 7)],
    )
    a.vol(rr(-26, -30, 52, 14, 6), ROSE, edge=4)
    return a


def stains():
    a = Food()
    edge = el(0, 1, 85, 34)
    a.flat(edge, '#6E2E16')
    a.flat(el(0, 6, 68, 24), '#42180E', 0.9, 3)
    within(
        a,
        edge,
        lambda: [
            a.flat(blob(round_(x, y, 8 + i % 4 * 4, 5 + i % 3 * 2, 0.2, i, 8)), ('#C0601E', '#32120C', '#E08A34')[i % 3], 0.85, 0.6)
            for i, (x, y) in enumerate(scatter(0, 0, 78, 30, 24, 4))
        ],
    )
    for x, w, l in ((-62, 13, 30), (-30, 10, 20), (28, 12, 36), (60, 10, 22)):
        a.line(f'M{x} {n(34 * math.sqrt(max(0, 1 - (x / 90) ** 2)) + 4)}v{l}', '#A84A18', w, 0.9)
    return a


def dirty_sign():
    a = Food()
    a.cast(el(0, 0, 42), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 42), 'tomato', edge=8, flat=0.7)
    a.flat(el(0, 0, 32), '#FFFFFF')
    a.group('translate(0 4) rotate(-14) scale(.6)')
    scrubber(a)
    a.end()
    return a


COPPER_ = ('#FFC49A', '#E0804A', '#96442A')
D.update(
    {
        'handi': handi(COPPER_, '#FFE9A8'),
        'handi-shut': handi_shut(),
        'stove-fire': flames(18, 40),
        'rice-pot': rice_pot(),
        'rice-lid': rice_lid(),
        'ghee-pan': ghee_pan(),
        'ghee-bubbles': bubbles(82, 25, ('#FFF8D0', '#FFDE7A', '#D8A03A'), 22),
        'curry-bubbles': bubbles(68, 22, BUTTER, 12),
        'one-stove': drawn(lambda a: stove(a, -74)),
        'cooker-jalebi': sweet_cooker(SAFFRON),
        'cooker-ladoo': sweet_cooker(ROSE),
        'cooker-barfi': sweet_cooker(PISTA),
        'cooker-fire': flames(11, 24),
        'ladle': drawn(lambda a: (a.pipe('M0 0L34 -92', STEEL, 8), a.vol(el(0, 0, 22, 11), STEEL, edge=4))),
        'platter-jalebi': platter(SAFFRON),
        'platter-ladoo': platter(ROSE),
        'platter-barfi': platter(PISTA),
        'blue-plate': blue_plate(222, 112),
        'sweet-plate': blue_plate(262, 128),
        'bowl-mat': drawn(
            lambda a: (
                a.drop(2, 56, 70, 10, 0.34, 5),
                a.vol(el(0, 50, 84, 25), 'trim', edge=5),
                a.vol(el(0, 46, 78, 21), TEAL, edge=5),
                a.line(el(0, 46, 62, 15), '#FFFFFF', 3, 0.7),
            )
        ),
        'wash-tub': wash_tub(),
        'scrubber': drawn(scrubber),
        'foam': soap(Food(), 0, 2, 72, 26, 32),
        'stains': stains(),
        'dirty-sign': dirty_sign(),
    }
)


# What the player taps


def gram_heap(a, x, y, rx, ry):
    [papadum(a, x + u, y + v - 6, 38, t) for u, v, t in ((-26, 0, 0), (24, -4, 30), (0, 4, 60))]


D.update(
    {
        'supply-basmati': filled(basket, 162, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.9, 46, k=0.42, m=100)),
        'supply-curry': filled(pot, 176, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, BUTTER), curry_bits(a, x, y + 6, 0.8)), c=CLAY),
        'supply-papadum': filled(crate, 156, gram_heap),
        'supply-boiled-egg': filled(
            bowl,
            152,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 19, 23), 1, 4, 3, 0.3),
                    a.clay(el(x + u, y + v, 19, 23), ('#FFFFFF', '#FBEEDC', '#D6B694'), soft=8),
                )
                for u, v in ((-34, -10), (4, -18), (38, -10), (-16, 6), (22, 8))
            ],
            c='paint',
            h=0.42,
        ),
        'supply-gulab-jamun': filled(
            bowl,
            152,
            lambda a, x, y, rx, ry: [
                (a.cast(el(x + u, y + v, 18), 1, 4, 3, 0.3), a.clay(el(x + u, y + v, 18), ('#FFFBEE', '#F6E4C4', '#CFAE84'), soft=7))
                for u, v in ((-30, -14), (4, -20), (36, -12), (-44, 2), (-12, 2), (22, 4))
            ],
            c=COBALT,
            h=0.42,
        ),
        'supply-pistachios': filled(
            bowl,
            146,
            lambda a, x, y, rx, ry: [
                bead(a, u, v, 9, 6, ('#D8F09A', '#9CCB4A', '#5C8A26'), i * 47)
                for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.86, ry * 0.84, 34, 3))
            ],
            c=BRASS,
            h=0.42,
        ),
        'supply-kulfi': filled(
            chest,
            152,
            lambda a, x, y, rx, ry: [
                scoop(a, x + u, y + v, 24, c) for u, v, c in ((-36, 6, 'vanilla-ice'), (2, 2, 'vanilla-ice'), (40, 6, 'vanilla-ice'))
            ],
        ),
        'supply-rose-petals': filled(
            basket,
            150,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({n(u)} {n(v)}) rotate({i * 74})'),
                    piece(a, blob([(-14, 0), (-6, -11), (8, -10), (15, 0), (6, 10), (-8, 9)]), ROSE, 5),
                    a.end(),
                )
                for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.84, ry * 0.84, 18, 3))
            ],
        ),
    }
)


# Masala chai from a samovar

GLASS = 'M-33 -108H33L28 -66L30 -8Q30 0 22 0H-22Q-30 0 -30 -8L-28 -66Z'
D['chai-glass'], D['chai-glass-filling'], D['chai-glass-front'] = tumbler(GLASS, -108, 33)


def chai_top():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -92, 25, 5, 16, 4)):
        bead(a, x, y, 3 + i % 3, 2.4 + i % 2, ('#FFF6E0', '#EAC08E', '#B07A48'))
    a.group('translate(12 -112) rotate(-62)')
    capsule(a, -32, 0, 32, 0, 11, ('#D8945A', '#95552C', '#532A14'))
    a.line('M-30 0H30', '#532A14', 2, 0.7)
    a.end()
    a.group('translate(-20 -106)')
    [leaf(a, 0, 0, 15, 8, t, ('#E6F2A8', '#A8C862', '#6A8A34'), False) for t in (-150, -90, -30)]
    a.end()
    return a


def samovar():
    a = Food(620, 800)
    a.drop(3, -4, 166, 18, 0.36, 8)

    def frieze(a):
        for x in range(-150, 160, 50):
            [a.flat(el(x + math.cos(q) * 8, -30 + math.sin(q) * 7, 6), '#FFFFFF') for q in (0, 1.26, 2.51, 3.77, 5.03)]
            a.flat(el(x, -30, 5), MARIGOLD[1])

    a.vol(rr(-168, -58, 336, 56, 18), 'paint', edge=8, inner=frieze)
    a.vol(rr(-174, -74, 348, 26, 11), MARBLE, edge=5)
    a.vol(rr(-160, -240, 320, 172, 10), MARBLE, edge=9)
    for x in (-102, 0, 102):
        gate = f'M{x - 44} -70V-166Q{x - 48} -192 {x - 26} -196Q{x - 24} -214 {x} -226Q{x + 24} -214 {x + 26} -196Q{x + 48} -192 {x + 44} -166V-70Z'
        a.hole(gate, TEAL, edge=10)
        a.line(gate, BRASS[1], 4, 0.9)
    a.vol(rr(-178, -250, 356, 32, 13), 'trim', edge=7)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -222, 18, 22, 6), BRASS, edge=4)
    body = 'M-44 -252C-58 -280 -104 -296 -104 -350C-104 -398 -70 -414 -58 -430H58C70 -414 104 -398 104 -350C104 -296 58 -280 44 -252Z'
    for s in (-1, 1):
        a.pipe(f'M{s * 100} -370C{s * 138} -382 {s * 138} -322 {s * 98} -326', 'trim', 10)
    a.cast(body, 2, 4, 5, 0.35)
    a.vol(
        body,
        BRASS,
        edge=17,
        flat=0.6,
        inner=lambda a: [a.line(f'M-120 {y}Q0 {y + 22} 120 {y}', BRASS[2], 3, 0.6) for y in (-330, -376)],
        highlight=[(-66, -360, 8, 24, 10, 0.8)],
    )
    a.vol(rr(-66, -444, 132, 22, 10), 'trim', edge=5)
    return a


def samovar_lid():
    return drawn(lambda a: (dome(a, 0, 0, 56, 30, BRASS, 0.24, shadow=0), a.ball(0, -36, 10, 'paint')))


D.update({'chai-top': chai_top(), 'samovar': samovar(), 'samovar-lid': samovar_lid()})


# The lotus house in its ponds, behind marble arches


def lotus(a):
    a.flat(el(-190, -110, 70, 16), '#FFFFFF', 0.85, 4)
    a.flat(el(210, -130, 60, 13), '#FFFFFF', 0.85, 4)
    for x in (-300, -250, 252, 306):
        a.ball(x, 62, 34, LEAF)
    petal = lambda x, h, w, lean, c: a.clay(
        f'M{n(x - w)} 84C{n(x - w * 1.2 + lean * 0.3)} {n(84 - h * 0.5)} {n(x + lean - w * 0.3)} {n(84 - h * 0.9)} {n(x + lean)} {n(84 - h)}C{n(x + lean + w * 0.3)} {n(84 - h * 0.9)} {n(x + w * 1.2 + lean * 0.3)} {n(84 - h * 0.5)} {n(x + w)} 84Z',
        c,
        soft=12,
        rim=0.1,
    )
    white, shade = ('#FFFFFF', '#F4F4FF', '#B0B8E0'), ('#F6F6FF', '#DADFF6', '#98A2D0')
    for x, h, w, lean in ((-62, 164, 46, 30), (62, 164, 46, -30), (0, 186, 46, 0)):
        petal(x, h, w, lean, shade)
    for x, h, w, lean in ((-112, 112, 42, -26), (112, 112, 42, 26), (-40, 132, 46, 12), (40, 132, 46, -12)):
        petal(x, h, w, lean, white)
    for x, h, w, lean in ((-150, 60, 40, -44), (150, 60, 40, 44), (-78, 76, 44, -16), (78, 76, 44, 16), (0, 92, 48, 0)):
        petal(x, h, w, lean, white)
    a.flat(rr(-340, 80, 680, 14, 3), '#FFF3E4')
    a.flat(rr(-340, 92, 680, 110, 2), a.lin([(0, '#7ADCF0'), (1, '#2A9CC8')], 0, 0, 0, 1))
    for y in (112, 130, 152):
        a.line(f'M-300 {y}h120M-60 {y + 8}h150M170 {y}h110', '#FFFFFF', 4, 0.45)
    for x, y, k in ((-210, 150, 1), (-20, 168, 0.9), (190, 152, 1.1)):
        water_lily(a, x, y, k)


def water_lily(a, x, y, k):
    a.flat(el(x, y + 5, 40 * k, 11 * k), LEAF[1])
    for t in (-150, -120, -90, -60, -30):
        leaf(a, x, y, 28 * k, 13 * k, t, ('#FFE0EC', '#FF8CB8', '#D04A84'), False, False)


def peacock(flip):
    """It sits between the arches, its tail hanging down."""
    a = Food(560, 800)
    a.group(f'scale({-1 if flip else 1} 1)')
    a.pipe('M-60 0H60', BRASS, 9)
    for i, (x, l) in enumerate(((-34, 150), (-20, 176), (-4, 190), (12, 178), (26, 152))):
        a.line(f'M2 -6Q{x * 0.6} {l * 0.5} {x} {l}', ('#3AA86A', '#2A8C8E')[i % 2], 15, 0.95)
        a.line(f'M2 -6Q{x * 0.6} {l * 0.5} {x} {l}', '#B8F08A', 2.4, 0.8)
    for i, (x, l) in enumerate(((-34, 150), (26, 152), (-20, 176), (12, 178), (-4, 190), (-14, 106), (10, 108), (-2, 138))):
        a.flat(el(x, l, 15, 18), '#E0C03A')
        a.flat(el(x, l + 1, 11, 13), '#2FB0A8')
        a.flat(el(x, l + 3, 6.4, 7.4), '#2238A0')
    body = 'M-24 -2C-36 -38 -10 -54 0 -78C4 -104 2 -122 16 -128C34 -132 38 -112 32 -100C28 -84 40 -60 32 -30C28 -8 4 8 -24 -2Z'
    a.cast(body, 2, 4, 4, 0.3)
    a.clay(body, ('#7AB8FF', '#2360D8', '#16308A'), soft=12)
    leaf(a, 22, -46, 52, 22, 118, ('#A8F0C0', '#2FA87A', '#146048'))
    a.flat(poly([(34, -118), (54, -110), (34, -106)], 3), '#FFC24A')
    a.flat(el(24, -116, 6), '#FFFFFF')
    a.flat(el(25, -116, 3.4), '#1E1438')
    for x in (4, 14, 24):
        a.line(f'M17 -128L{x} -150', '#2360D8', 2.4)
        a.flat(el(x, -152, 4.4), '#2FB0A8')
    a.end()
    return a


D.update(
    {
        'lotus': arcade(('#5AB8F0', '#A8E0F8', '#E8F8FF'), lotus, MARBLE, COBALT[1], ((-226, 100), (0, 112), (226, 100)), -182, -60),
        'jasmine': garland(400, 34, (('#FFFFFF', '#FFF8EA', '#DCC8B4'), ('#FFFFFF', '#FFF8EA', '#DCC8B4'), ROSE)),
        'peacock': peacock(False),
        'peacock-left': peacock(True),
        'lotus-vase': drawn(
            lambda a: (
                a.drop(2, -2, 42, 9, 0.36, 4),
                a.vol(
                    basin(0, -52, 44, 52, 15, 0.5),
                    CHINA_BLUE,
                    edge=8,
                    inner=lambda a: [a.flat(el(x, -28, 7), COBALT[1]) for x in (-28, -10, 10, 28)],
                ),
                a.vol(el(0, -52, 44, 15), COBALT, edge=4),
                water_lily(a, -16, -62, 1.1),
                water_lily(a, 20, -70, 1.2),
            )
        ),
    }
)

D['table-end'] = table_end('globe -92 new-delhi', 'elephant 72')

save_restaurant('043-curry-palace', D, sys.argv[1:])
