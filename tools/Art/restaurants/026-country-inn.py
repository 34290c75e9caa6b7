"""The country inn of Munich: pork knuckles from the tiled oven, fish on a stick, torn pancake, three beers."""

import math
import sys

from clay.food import around, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import bbox, blob, el, poly, ring, rr, tub
from food.cookshop import CEDAR, CHINA, COPPER, drawn, filled, flames, hung, piled, wooden_lid
from food.shapes import bead, capsule, citrus, cob, cube, disc, fish, hsh, leaf, parsley, pour, round_, scatter, scoop, specks
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot, whisk, within
from kitchen.parts import foot, glass, knob

OAK = ('#E7B377', '#BE7F45', '#7C4A28')
BARK = ('#B88452', '#84532E', '#4E2C1A')
CRACKLING = ('#FFC06A', '#D4722C', '#7E2E18')
RIND = ('#FFE0CC', '#F5A898', '#C66A70')
KRAUT = ('#FFFDE0', '#F3E9A6', '#BFA85A')
GRAVY = ('#C97A44', '#7E3A1E', '#43190F')
DUMPLING = ('#FFFCEC', '#F6E6B8', '#C9A868')
POTATO = ('#FFF6C0', '#FBDD7A', '#D09A38')
MACKEREL = ('#FFD08A', '#C97A36', '#5E2A1E')
SILVER = ('#F0FAFF', '#9CC6D6', '#45708E')
PANCAKE = ('#FFE7A0', '#F2AE44', '#A85A1C')
BATTER = ('#FFFBE4', '#FFE9A8', '#DDB565')
PLUM = ('#B45AA0', '#6A1F62', '#33093A')
RASPBERRY = ('#FF8AA6', '#E0305E', '#8E0F3C')
TILE = 'paint'
D = {}


# Knuckle: a bone, crisp rind in lozenges


def knuckle(a, raw=False):
    colour = RIND if raw else CRACKLING
    a.drop(2, 12, 78, 20, 0.36, 6)
    capsule(a, 22, -66, 54, -112, 21, 'bone')
    bead(a, 46, -118, 12, 11, 'bone', 0, 0)
    bead(a, 64, -110, 12, 11, 'bone', 0, 0)
    body = blob([(-80, -8), (-74, -48), (-40, -76), (4, -88), (34, -86), (58, -62), (76, -26), (70, 6), (34, 24), (-28, 26), (-66, 14)])

    def rind():
        a.flat(el(-10, 22, 84, 22), colour[2], 0.5, 8)
        for u in range(-130, 150, 29):
            for way in (1, -1):
                cut = f'M{u} 34Q{u + way * 26} -30 {u + way * 62} -96'
                a.line(cut, '#E28A88' if raw else '#6A2210', 4.6 if raw else 7, 0.55 if raw else 0.75, 0.9)
                if not raw:
                    a.line(f'M{u - 5} 32Q{u - 5 + way * 26} -32 {u - 5 + way * 62} -98', '#FFE2A0', 2.6, 0.5, 0.8)

    a.cast(body, 2, 5, 4, 0.3)
    a.clay(body, colour, soft=18, shade=0.85, inside=rind)
    for x, y, w in ((-40, -54, 20), (4, -70, 15), (-56, -24, 9)):
        a.gloss(x, y, w, w * 0.36, -32, 0.75)
    return a


def small_knuckle(a):
    a.group('translate(2 8) scale(.8)')
    knuckle(a)
    a.end()


D['knuckle'], D['knuckle-grill'], D['knuckle-raw'] = drawn(small_knuckle), drawn(knuckle), drawn(lambda a: knuckle(a, True))


def dumpling(a, x, y, r, i=0):
    ball = blob(round_(x, y, r, r * 0.92, 0.03, i))
    a.cast(ball, 2, 6, 4, 0.34)
    a.clay(ball, DUMPLING, soft=r * 0.42, after=lambda: specks(a, x, y - 3, r * 0.7, r * 0.6, 10, '#4FAE4B', 2.4, i + 3, 0.85))
    a.gloss(x - r * 0.34, y - r * 0.46, r * 0.26, r * 0.14, -28, 0.7)


def shreds(a, x, y, rx, ry, count, seed):
    a.clay(blob(round_(x, y, rx, ry, 0.1, seed)), KRAUT, soft=7)
    chance = hsh(seed)
    for u, v in scatter(x, y - 2, rx * 0.88, ry * 0.88, count, seed):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-80, 80)})')
        a.pipe('M-14 4Q-2 -9 14 2', KRAUT, 6)
        a.end()


def gravy(a):
    a.clay(blob([(-66, 16), (-40, 8), (30, 10), (70, 18), (58, 34), (0, 42), (-56, 34)]), GRAVY, soft=5)
    pour(
        a,
        [
            (-56, -18),
            (-36, -42),
            (-10, -50),
            (18, -46),
            (42, -32),
            (52, -8),
            (48, 16),
            (38, 24),
            (32, 0),
            (20, -8),
            (12, 14),
            (4, 28),
            (-4, 8),
            (-12, -8),
            (-24, -4),
            (-30, 18),
            (-38, 26),
            (-42, 4),
        ],
        GRAVY,
        soft=8,
    )
    a.gloss(-18, -36, 17, 5, -14, 0.75)
    a.gloss(-28, 32, 16, 3, 0, 0.5)


D['dumplings'] = drawn(lambda a: (dumpling(a, -66, -62, 27, 1), dumpling(a, -88, -26, 28, 2)))
D['sauerkraut'] = drawn(lambda a: (a.drop(80, 4, 36, 14), shreds(a, 76, -30, 38, 34, 30, 4), parsley(a, 84, -58, 11)))
D['gravy'] = drawn(gravy)


# Fish on a stick, on potato salad


def potato_slice(a, x, y, i, r=21):
    disc(a, x, y, r, 7, POTATO, k=0.58, wob=0.05, seed=i, shadow=0.25)


def potato_salad(a):
    a.drop(0, 12, 92, 30, 0.3, 6)
    a.clay(blob(round_(0, -4, 90, 33, 0.05, 3)), ('#FFFBE6', '#FBEFC0', '#D6BC7E'), soft=10)
    for i, (x, y) in enumerate(sorted(scatter(0, -12, 74, 26, 15, 2), key=lambda spot: spot[1])):
        potato_slice(a, x, y, i)
    for i, (x, y) in enumerate(scatter(0, -18, 78, 27, 22, 7)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 47 % 180})')
        a.pipe('M-5 0H5', 'herb', 4.4)
        a.end()


def stick_fish(a, raw=False):
    a.group('translate(0 -10) rotate(-9)')
    a.pipe('M-112 -42H106', CEDAR, 9)
    fish(a, -6, -42, 176, 0, SILVER if raw else MACKEREL, cooked=not raw)
    if not raw:
        for x in (-44, -20, 4, 28):
            a.line(f'M{x} -64q6 22 -2 44', '#FFE6B0', 3, 0.6, 0.8)
        parsley(a, 66, -50, 9)
    a.end()
    return a


def corn(a, raw=False):
    cob(a, 46, 10, 92, 21, -16, 'corn', char=not raw, tip=False)
    return a


D['potato-salad'] = drawn(potato_salad)
D['stick-fish'], D['stick-fish-raw'] = drawn(stick_fish), drawn(lambda a: stick_fish(a, True))
D['grilled-corn'] = drawn(corn)
D['grilled-corn-grill'] = drawn(lambda a: cob(a, 0, -20, 130, 30, -10, 'corn', tip=False))
D['grilled-corn-raw'] = drawn(lambda a: cob(a, 0, -20, 130, 30, -10, ('#FFFBD6', '#FFE98A', '#D9B23E'), char=False, tip=False))


# Torn pancake


def torn(a, x, y, s, i):
    turn = i * 67 % 120 - 60
    p = around(
        x,
        y - 16 * s,
        [(-26 * s, -10 * s), (-8 * s, -21 * s), (19 * s, -17 * s), (28 * s, 4 * s), (12 * s, 20 * s), (-20 * s, 16 * s)],
        0.74,
        turn,
    )
    a.slab(
        p,
        16 * s,
        ('#FFD98A', '#F0A03C', '#C06A22'),
        ('#FFFDE8', '#FFF0B4', '#E9C060'),
        soft=5 * s,
        shadow=0.3,
        shade=0.4,
        inside=lambda: a.flat(el(x + 4, y - 13 * s, 12 * s, 6 * s), '#C8702A', 0.45, 4),
    )
    sugar = hsh(i, x)
    for u, v in scatter(x - 1, y - 18 * s, 19 * s, 10 * s, 15, i):
        a.flat(el(u, v, sugar.uniform(1.6, 3.6), sugar.uniform(1.2, 2.4)), '#FFFFFF', 0.95)


def torn_pancake(a):
    a.drop(0, 10, 82, 24, 0.34, 6)
    spots = [(-46, -12), (44, -14), (0, -8), (-58, 12), (56, 12), (-20, 18), (22, 20), (-22, -30), (24, -32), (2, -48)]
    for i, (x, y) in enumerate(spots):
        torn(a, x, y, 1.24, i)


def whole_pancake(a, top=PANCAKE):
    disc(a, 0, 8, 84, 20, top, BATTER, k=0.58, wob=0.02)
    if top is PANCAKE:
        a.flat(blob(round_(-6, -14, 58, 30, 0.12, 4)), '#B4601C', 0.42, 8)
        specks(a, 0, -12, 66, 36, 26, '#8E4416', 3, opacity=0.35)
    else:
        for x, y, r in ((-30, -18, 6), (22, -6, 8), (34, -26, 5), (-8, 6, 5)):
            a.line(el(x, y, r, r * 0.6), '#DDB565', 2.6, 0.7)
    a.gloss(-40, -30, 18, 6, -18, 0.6)


def plums(a):
    pour(a, [(-104, -8), (-92, -36), (-66, -44), (-40, -34), (-26, -10), (-34, 18), (-60, 30), (-92, 20)], PLUM, soft=7)
    for x, y, turn in ((-80, -18, 20), (-52, -22, -30), (-66, 6, 6)):
        a.group(f'translate({x} {y}) rotate({turn})')
        a.clay(blob([(-19, 0), (-10, -12), (10, -12), (19, 0), (8, 11), (-8, 11)]), ('#D88AC4', '#8E3A86', '#4A1450'), soft=5)
        a.gloss(-7, -6, 5, 2.6)
        a.end()


def raspberry(a, x, y, r=17):
    a.cast(el(x, y, r), 1, 4, 3, 0.3)
    a.clay(
        blob(
            [
                (x - r, y - r * 0.3),
                (x - r * 0.6, y - r),
                (x + r * 0.6, y - r),
                (x + r, y - r * 0.3),
                (x + r * 0.4, y + r),
                (x - r * 0.4, y + r),
            ]
        ),
        RASPBERRY,
        soft=5,
    )
    for i, (u, v) in enumerate(scatter(x, y - 1, r * 0.82, r * 0.86, 13, int(x))):
        bead(a, u, v, r * 0.3, r * 0.28, RASPBERRY, 0, 0.7)


D['torn-pancake'] = drawn(torn_pancake)
D['torn-pancake-grill'] = drawn(whole_pancake)
D['torn-pancake-raw'] = drawn(lambda a: whole_pancake(a, BATTER))
D['plum-compote'] = drawn(plums)
D['ice-cream'] = drawn(lambda a: (scoop(a, 4, -52, 32, ('#FFFEF4', '#FFF2C4', '#DDBB78')), leaf(a, 14, -104, 24, 10, -30)))
D['raspberries'] = drawn(lambda a: (raspberry(a, 58, -16), raspberry(a, 88, -6), raspberry(a, 66, 14)))


# Beers: each has a glass of its own; (0, 0) is its foot.

MUG = 'M-33 -112H33L35 -10Q35 0 25 0H-25Q-35 0 -35 -10Z'
WHEAT = 'M-29 -136C-36 -96 -20 -64 -19 -34Q-19 -18 -25 -8Q-26 0 -18 0H18Q26 0 25 -8Q19 -18 19 -34C20 -64 36 -96 29 -136Z'
GOBLET = 'M-40 -104C-46 -62 -32 -36 -11 -30V-14Q-30 -10 -30 -3Q-30 0 -24 0H24Q30 0 30 -3Q30 -10 11 -14V-30C32 -36 46 -62 40 -104Z'


def vessel(name, outline, top, inner, handle=None, ribs=()):
    def back(a):
        a.drop(2, -1, 36, 8, 0.34, 4)
        if handle:
            a.pipe(handle, CRYSTAL, 12)
        a.flat(outline, '#DDF3FB', 0.8)
        a.flat(el(0, top, bbox(outline)[2] - 1, 6.5), '#9CC9E6', 0.8)

    def front(a):
        glass(a, outline, 5.5, 0.06)
        for rib in ribs:
            a.line(rib, '#FFFFFF', 3, 0.5, 0.6)
        a.shine(f'M-24 {top + 16}L-23 {top + 52}', 4.4, 0.8)

    D[name], D[name + '-front'] = drawn(back), drawn(front)
    D[name + '-filling'] = drawn(
        lambda a: a.clay(inner, 'fill', soft=10, rim=0.05, inside=lambda: specks(a, 0, -56, 22, 40, 14, '#FFFFFF', 2, opacity=0.65))
    )


CRYSTAL = ('#FFFFFF', '#CDE9F6', '#7DB2D6')
vessel(
    'mug',
    MUG,
    -112,
    'M-28 -102H28L30 -18Q30 -9 22 -9H-22Q-30 -9 -30 -18Z',
    'M32 -90H44Q58 -90 58 -76V-46Q58 -30 44 -30H34',
    [f'M{x} -88V-16' for x in (-11, 11)],
)
vessel('wheat-glass', WHEAT, -136, 'M-25 -126C-30 -92 -15 -62 -15 -34Q-15 -22 -18 -12H18Q15 -22 15 -34C15 -62 30 -92 25 -126Z')
vessel('goblet', GOBLET, -104, 'M-35 -94C-39 -62 -27 -40 -10 -36H10C27 -40 39 -62 35 -94Z')


def foam(top, half, colour=('#FFFFFF', '#FFF8E4', '#DDC7A4'), lemon=False):
    def draw(a):
        if lemon:
            citrus(a, 26, top - 18, 20, 'lemon', 1, 3)
        p = [
            (-half - 5, top + 2),
            (-half, top - 15),
            (-half * 0.5, top - 21),
            (-half * 0.1, top - 30),
            (half * 0.42, top - 25),
            (half * 0.9, top - 18),
            (half + 5, top),
            (half * 0.8, top + 13),
            (half * 0.3, top + 9),
            (-half * 0.1, top + 14),
            (-half * 0.4, top + 28),
            (-half * 0.7, top + 26),
            (-half * 0.9, top + 11),
        ]
        a.cast(blob(p), 1, 3, 2, 0.25)
        a.clay(blob(p), colour, soft=8)
        for x, y, r in ((-half * 0.4, top - 8, 3), (half * 0.3, top - 12, 4), (half * 0.6, top - 2, 2.6)):
            a.gloss(x, y, r, r * 0.8, 0, 0.9)

    return drawn(draw)


D['pale-foam'], D['wheat-foam'], D['dark-foam'] = (
    foam(-112, 34),
    foam(-136, 30, lemon=True),
    foam(-104, 40, ('#FFF3DA', '#F3D6A4', '#B98A54')),
)


# A small keg lies before each line of glasses; its tap reaches over the first. (0, 0) is its foot.


def keg(colour, mark):
    def draw(a):
        a.drop(0, -2, 56, 12, 0.36, 6)
        a.vol(rr(-50, -26, 100, 26, 8), BARK, edge=6)
        a.vol(
            el(0, -74, 57), OAK, edge=11, inner=lambda a: [a.line(f'M{x} -134V-14', '#6B3A20', 2.6, 0.5, 0.6) for x in range(-42, 50, 21)]
        )
        a.vol(ring(0, -74, 60, 60, 9, 9), 'trim', edge=4, rule='evenodd', flat=0.8)
        a.cast(el(0, -74, 45), 1, 3, 3, 0.35)
        a.vol(el(0, -74, 45), colour, edge=7, flat=0.7)
        a.group('translate(0 -74) scale(1.4) translate(0 74)')
        mark(a)
        a.end()
        a.ball(42, -114, 9, 'trim')
        a.pipe('M42 -114C42 -132 50 -138 66 -138H92V-126', 'honey', 11)
        a.ball(80, -141, 9, 'honey')

    return drawn(draw)


def wheat_ear(a, x, y):
    a.pipe(f'M{x} {y + 24}V{y - 16}', 'honey', 4)
    for v in (-12, -2, 8):
        for s in (-1, 1):
            a.group(f'translate({x + s * 7} {y + v}) rotate({s * 32})')
            a.clay(el(0, 0, 4.6, 8.4), 'honey', soft=2)
            a.end()
    a.clay(el(x, y - 20, 4.6, 8), 'honey', soft=2)


def hop(a, x, y, s=1):
    for row, (half, count) in enumerate(((5, 1), (12, 2), (15, 3), (12, 2), (6, 1))):
        for i in range(count):
            a.clay(el(x + s * (i - (count - 1) / 2) * 11, y + s * (18 - row * 9), 8.5 * s, 8 * s), 'lime', soft=3)


D['supply-pale-beer'] = keg('paper', lambda a: hop(a, 0, -74))
D['supply-wheat-beer'] = keg('plum', lambda a: wheat_ear(a, 0, -74))
D['supply-dark-beer'] = keg(
    ('#9A6A4E', '#5A3222', '#2E1610'),
    lambda a: [
        a.clay(blob([(x - 11, y), (x - 4, y - 8), (x + 8, y - 7), (x + 11, y + 2), (x + 2, y + 8), (x - 8, y + 7)]), 'honey', soft=4)
        for x, y in ((-12, -82), (11, -84), (0, -66))
    ],
)
D['keg-tap'] = drawn(lambda a: (a.pipe('M0 0L4 -24', 'trim', 8), a.ball(4, -27, 8, 'paint')))  # its lever
D['beer-stream'] = drawn(lambda a: (a.flat(rr(-5, 0, 10, 74, 5), '#F7B733', 0.95), a.line('M-2 3V68', '#FFF3B0', 3, 0.9)))


# The tiled oven: three mouths over one fire; (0, 0) is its middle, its foot 200 below.

MOUTHS = (-200, 0, 200)


def arch(x, y, w, h, rise=0.3):
    r = w * rise
    return f'M{n(x - w / 2)} {n(y)}V{n(y - h + r)}A{n(w / 2)} {n(r)} 0 0 1 {n(x + w / 2)} {n(y - h + r)}V{n(y)}Z'


def tiled_oven(a):
    a.drop(4, 196, 318, 18, 0.4, 9)
    body = rr(-312, -24, 624, 222, 26)

    def tiles(a):
        for row in range(5):
            for x in range(-310, 310, 52):
                a.vol(rr(x + 1, -22 + row * 46, 50, 44, 8), TILE, edge=5, flat=0.9, bounce=0)
                a.flat(el(x + 26, row * 46, 9), '#FFFFFF', 0.16, 2)
                a.ball(x + 26, row * 46, 6, TILE)

    a.cast(body, 2, 6, 6, 0.35)
    a.vol(body, TILE, edge=14, inner=tiles)
    for x in MOUTHS:
        a.cast(arch(x, 158, 196, 174), 1, 4, 5, 0.4)
        a.vol(arch(x, 158, 196, 174), 'trim', edge=8, flat=0.6)
        a.hole(arch(x, 150, 174, 156), ('#6A3A44', '#43202E', '#210F1C'), edge=12)
        for u in (-60, -20, 20, 60):
            capsule(a, x + u - 26, 140, x + u + 26, 136, 17, BARK)
    a.vol(rr(-324, -38, 648, 28, 12), 'honey', edge=7, flat=0.6)
    a.vol(rr(-322, 158, 644, 38, 12), 'trim', edge=8, flat=0.5)


def fires(a):
    for m in MOUTHS:
        a.flat(arch(m, 148, 170, 150), a.rad([(0, '#FFB03A', 0.95), (0.6, '#E8502A', 0.7), (1, '#8E2438', 0)], 0.5, 0.95, 0.8))
        for k, colour in ((1, '#F2481E'), (0.74, '#FF9A2A'), (0.44, '#FFEC90')):
            for x, h in ((-60, 70), (62, 76), (-30, 104), (34, 98), (0, 122)):
                w, t = 25 * k, h * k
                u = m + x
                a.flat(
                    f'M{n(u - w)} 148C{n(u - w * 1.5)} {n(148 - t * 0.5)} {n(u + 4)} {n(148 - t * 0.6)} {n(u - 3)} {n(148 - t)}C{n(u + w)} {n(148 - t * 0.7)} {n(u + w * 1.4)} {n(148 - t * 0.3)} {n(u + w)} 148Z',
                    colour,
                    0.96,
                    0.7,
                )


def rise(fire):
    """Its foot is (0, 0), so that it grows from there."""
    return drawn(lambda a: (a.group('translate(0 -148)'), fire(a), a.end()), 800, 400)


def gauge(a):
    a.cast(el(0, 0, 46), 1, 5, 4, 0.4)
    a.vol(el(0, 0, 46), 'honey', edge=8, flat=0.7)
    a.vol(el(0, 0, 37), 'paper', edge=4)
    for colour, start, end in (('#7F92B8', 180, 225), ('#FFB23E', 225, 270), ('#F0523D', 270, 360)):
        p = lambda t: f'{n(27 * math.cos(math.radians(t)))} {n(4 + 27 * math.sin(math.radians(t)))}'
        a.line(f'M{p(start + 4)}A27 27 0 0 1 {p(end - 4)}', colour, 11)


D['tiled-oven'] = drawn(tiled_oven, 760, 700)
D['oven-fire'] = rise(fires)
D['heat-gauge'] = drawn(gauge)
D['needle'] = drawn(lambda a: (a.clay(poly([(-5, 6), (5, 6), (0, -32)], 2), 'tomato', soft=3), a.ball(0, 2, 8, 'iron')))
D['oven-small'] = drawn(
    lambda a: (
        a.vol(rr(-130, -240, 260, 240, 26), TILE, edge=14),
        a.vol(arch(0, -20, 206, 180), 'trim', edge=8),
        a.hole(arch(0, -28, 180, 160), ('#6A3A44', '#43202E', '#210F1C'), edge=12),
        a.flat(arch(0, -28, 176, 150), a.rad([(0, '#FFD45E'), (0.6, '#F2662B'), (1, '#8E2438')], 0.5, 0.95, 0.8)),
        a.vol(rr(-140, -252, 280, 26, 12), 'honey', edge=7),
    )
)


def spit_rod(a):
    a.pipe('M-92 -26H92', 'steel', 10)
    for x in (-84, 84):
        a.pipe(f'M{x} -22V34', 'iron', 10)


def crank(a):
    a.pipe('M0 0H14', 'steel', 8)
    a.pipe('M14 0V-20', 'steel', 8)
    a.ball(14, -24, 9, 'tomato')
    a.ball(0, 0, 9, 'honey')


D['spit'] = drawn(spit_rod)
D['crank'] = drawn(crank)
D['spit-shut'] = drawn(
    lambda a: (
        a.vol(arch(0, 66, 180, 160), 'iron', edge=9),
        [a.ball(x, y, 5, 'steel') for x in (-68, 68) for y in (-40, 6, 46)],
        a.pipe('M-26 22H26', 'honey', 9),
        lock(a, 0, -22, 1),
    )
)


def log(a, x, y, r=24, length=96):
    capsule(a, x, y, x + length * 0.5, y - length * 0.36, r * 2, BARK)
    a.vol(el(x, y, r), BARK, edge=3)
    a.vol(el(x, y, r - 4), CEDAR, edge=4)
    for q in (0.56, 0.26):
        a.line(el(x, y, r * q), CEDAR[2], 2, 0.7)


def woodpile(a):
    a.drop(10, -6, 80, 14, 0.4, 7)
    a.pipe('M-60 -150V-10M84 -170V-30', 'trim', 9)
    for row, count in enumerate((3, 3, 2)):
        for i in range(count):
            log(a, -40 + row % 2 * 4 + i * 42 + (row == 2) * 16, -26 - row * 42, 22, 60)
    a.pipe('M-62 -8H74', 'trim', 10)


D['woodpile'], D['log'] = drawn(woodpile), drawn(lambda a: log(a, -10, 8, 23, 60))
D['wood-wanted'] = drawn(lambda a: (a.cast(el(0, 0, 42), 1, 4, 3, 0.35), a.vol(el(0, 0, 42), 'sea', edge=7), log(a, -14, 10, 15, 54)))


# The stick grill, the pan and the tearing board


def trough(a, shut=False):
    a.drop(2, 106, 92, 11, 0.36, 6)
    [foot(a, x, 90, 28, 20) for x in (-66, 66)]
    a.vol(rr(-96, 14, 192, 84, 16), BARK, edge=9, inner=lambda a: [a.line(f'M-96 {y}H96', '#3A2014', 3, 0.5, 0.8) for y in (42, 70)])
    a.vol(rr(-98, -62, 196, 104, 22), 'trim', edge=8, flat=0.5)
    pit = rr(-85, -50, 170, 80, 15)
    a.hole(pit, 'iron', edge=11)
    within(
        a,
        pit,
        lambda: [
            cube(a, x + y % 14, y, 24, ('#8E80AE', '#4E406C', '#281E44'), x * 7 % 90, soft=0.3)
            for y in (-46, -22, 2, 26)
            for x in range(-84, 90, 28)
        ],
    )
    for x in (-98, 98):
        a.vol(poly([(x - 9, -66), (x + 9, -66), (x + 9, 20), (x - 9, 20)], 5), 'paint', edge=4)
        a.hole(el(x, -54, 5), 'iron', edge=2)
    if shut:
        wooden_lid(a, 92, 56, -16, locked=True)


def embers(a):
    pit = rr(-85, -50, 170, 80, 15)
    a.flat(pit, a.rad([(0, '#FFD45E'), (0.6, '#F2662B'), (1, '#8E2438')], 0.5, 0.5, 0.72))
    within(
        a,
        pit,
        lambda: [
            cube(a, x + y % 14, y, 24, ('#FFC06A', '#D9502E', '#7A2038'), x * 7 % 90, soft=0.3)
            for y in (-46, -22, 2, 26)
            for x in range(-84, 90, 28)
        ],
    )


def iron_pan(a):
    a.drop(2, 106, 112, 13, 0.36, 7)
    a.vol(rr(-104, 34, 208, 72, 22), 'paint', edge=10)
    [knob(a, x, 74, 12, turn=x) for x in (-58, 58)]
    a.vol(rr(-30, 60, 60, 24, 10), 'iron', edge=4)
    a.vol(el(0, 32, 96, 34), 'iron', edge=6)
    a.pipe('M104 -8L158 -34', 'iron', 22)
    a.pipe('M124 -18L162 -36', OAK, 19)
    a.vol(tub(0, -10, 114, 100, 26, 66, 12), 'iron', edge=9, flat=0.6)
    a.vol(ring(0, -10, 115, 67, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -8, 105, 59), ('#7C6E98', '#564A74', '#332848'), edge=10)


def tearing_board(a):
    a.drop(3, 60, 128, 16, 0.34, 7)
    a.pipe('M124 6L158 -10', OAK, 26)
    a.hole(el(150, -7, 6), BARK, edge=2)
    a.slab(
        around(0, 0, [(-132, -70), (126, -74), (136, 0), (126, 76), (-130, 72), (-138, 0)], 0.74),
        17,
        CEDAR,
        OAK,
        soft=10,
        inside=lambda: [a.line(f'M-140 {y}Q0 {y + 9} 140 {y}', CEDAR[2], 2.6, 0.42, 0.6) for y in range(-44, 60, 18)],
    )
    a.line(blob(around(0, 0, [(-112, -54), (108, -58), (116, 0), (108, 58), (-112, 56), (-118, 0)], 0.74)), CEDAR[2], 4, 0.55, 0.8)


def fork(a):
    a.pipe('M0 -58L0 -136', OAK, 14)
    a.pipe('M0 -30V-62', 'trim', 9)
    for x in (-12, 0, 12):
        a.pipe(f'M0 -34Q{x} -32 {x} -20V4', 'trim', 6)


D.update(
    {
        'stick-grill': drawn(trough),
        'stick-grill-shut': drawn(lambda a: trough(a, True)),
        'stick-grill-glow': drawn(embers),
        'pancake-pan': drawn(iron_pan),
        'pan-flames': flames(70, 26),
        'tearing-board': drawn(tearing_board),
    }
)
D['forks'] = drawn(
    lambda a: (a.group('translate(-62 -18) rotate(-20)'), fork(a), a.end(), a.group('translate(62 -18) rotate(20)'), fork(a), a.end())
)
D['board-plate'] = drawn(
    lambda a: (
        a.pipe('M84 20L116 30', CEDAR, 20),
        disc(
            a,
            0,
            14,
            104,
            10,
            CEDAR,
            k=0.52,
            inside=lambda: [a.line(f'M-104 {y}Q0 {y + 6} 104 {y}', CEDAR[2], 2.4, 0.4, 0.5) for y in range(-44, 60, 15)],
        ),
        a.line(el(0, 4, 90, 44), RAMP['trim'][1], 5, 0.95),
    )
)


# What the player taps

D['supply-knuckle'] = filled(board, 172, piled(D['knuckle-raw'], 0.5, ((-0.42, -0.1, -8), (0.44, -0.16, 6), (0, 0.66, 0))))
D['supply-dumplings'] = filled(
    bowl,
    156,
    lambda a, x, y, rx, ry: [
        dumpling(a, x + u, y + v, 23, i) for i, (u, v) in enumerate(((-24, -16), (24, -18), (-34, 6), (34, 4), (0, 2)))
    ],
    c=OAK,
    h=0.42,
)
D['supply-sauerkraut'] = filled(bowl, 156, lambda a, x, y, rx, ry: shreds(a, x, y - 6, rx, ry * 1.4, 64, 5), h=0.42)
D['supply-gravy'] = filled(
    pot, 160, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, GRAVY), a.pipe(f'M{x + 12} {y + 4}L{x + 52} {y - 56}', 'trim', 11)), c=COPPER
)
D['supply-potato-salad'] = filled(
    bowl,
    156,
    lambda a, x, y, rx, ry: (
        [
            potato_slice(a, u, v - 8, i, 19)
            for i, (u, v) in enumerate(sorted(scatter(x, y, rx * 0.78, ry * 0.9, 15, 2), key=lambda spot: spot[1]))
        ],
        specks(a, x, y - 14, rx * 0.7, ry, 14, '#4FAE4B', 3.4, opacity=0.95),
    ),
    c=CHINA,
    h=0.42,
)
D['supply-stick-fish'] = filled(chest, 160, piled(D['stick-fish-raw'], 0.56, ((0.02, -0.1, 0), (0, 0.7, -4), (0.04, 1.4, 2))))
D['supply-grilled-corn'] = filled(
    crate,
    156,
    lambda a, x, y, rx, ry: [
        cob(a, x + u, y - 8, 82, 15, -88 + u * 0.2, ('#FFFBD6', '#FFE26A', '#D9A92E'), char=False, tip=False) for u in (-42, -14, 14, 42)
    ],
)
D['supply-torn-pancake'] = filled(
    bowl,
    160,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, BATTER), embed(a, drawn(lambda b: whisk(b, 120)), x + 8, y + 6, 0.8)),
    c=CHINA,
    h=0.46,
)
D['supply-plum-compote'] = filled(
    pot,
    156,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, PLUM),
        [a.clay(el(x + u, y + v, 13, 8), ('#D88AC4', '#8E3A86', '#4A1450'), soft=4) for u, v in ((-24, 0), (20, -4), (2, 9))],
    ),
    c='plum',
)


def ice_tub(a):
    a.drop(2, -2, 66, 15, 0.36, 6)
    a.vol(
        tub(0, -78, 66, 54, 74, 24, 16),
        'paper',
        edge=9,
        inner=lambda a: [a.flat(rr(x, -110, 13, 130, 1), '#8ED2F0', 0.8) for x in range(-66, 70, 27)],
    )
    a.vol(ring(0, -78, 68, 25, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    for x, y in ((-24, -72), (24, -72), (0, -64)):
        scoop(a, x, y, 27, ('#FFFEF4', '#FFF2C4', '#DDBB78'))


D['supply-ice-cream'] = drawn(ice_tub)
D['supply-raspberries'] = filled(
    basket,
    152,
    lambda a, x, y, rx, ry: [
        raspberry(a, u, v - 6, 13) for u, v in sorted(scatter(x, y, rx * 0.76, ry * 0.7, 11, 2), key=lambda spot: spot[1])
    ],
)


# The room: hop vines with lanterns


def vine(a, i, x):
    for s in (-1, 1):
        leaf(a, s * 3, 0, 38, 17, 90 + s * 58)
    if i % 2:
        hop(a, 0, 34, 1.15)
    else:
        a.pipe('M0 0V22', 'iron', 4)
        a.flat(el(0, 56, 40), '#FFD45E', 0.35, 12)
        a.vol(rr(-17, 30, 34, 46, 12), 'glow', edge=6, flat=0.8)
        for y in (26, 72):
            a.vol(rr(-20, y, 40, 10, 4), 'iron', edge=2)


D['hops'] = hung(vine, 72, 'leaf')


def chalk_sign(a):
    a.drop(0, -2, 54, 12, 0.36, 5)
    a.pipe('M-38 -4L-26 -150M38 -4L26 -150', BARK, 11)
    a.vol(rr(-50, -170, 100, 124, 12), OAK, edge=6)
    a.vol(rr(-40, -160, 80, 104, 7), ('#5E7A6C', '#37544A', '#1E342F'), edge=5)
    a.line(el(-3, -98, 20, 16), '#FFFFFF', 4, 0.9)
    a.line('M12 -112L26 -134M22 -138L31 -130', '#FFFFFF', 4, 0.9)
    a.line('M-24 -72H24', '#FFD98E', 4, 0.9)


D['chalk-sign'] = drawn(chalk_sign)

save_restaurant('026-country-inn', D, sys.argv[1:])
