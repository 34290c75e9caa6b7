"""The dark pasta inn: squid out of cauldrons, tombstone tiramisu, black noodles with eyes, bat punch."""

import math
import sys

from clay.food import save_restaurant
from clay.kitchen import RAMP
from clay.outlines import blob, el, poly, rr
from food.cookshop import bubbles, drawn, filled, flames
from food.event_sweets import COCOA, SILVER, plate
from food.haunted import GHOST, NIGHT, PUMPKIN, PURPLE, SLIME, bat, cauldron, eyeball, face, lanterns, pumpkin, web
from food.new_york import OAK
from food.shapes import bead, block, cherry, citrus, leaf, noodles, pour, specks
from food.station import lock
from food.sweetshop import star_of
from food.ware import basket, bowl, chest, embed, liquid, pot, within
from kitchen.parts import glass

SQUID = ('#F6C8E8', '#C868B4', '#742C78')
SQUID_RAW = ('#FCE8F4', '#E6BCD8', '#AC82AE')
BLACK = ('#8C7AA4', '#4C3A64', '#221634')
INKY = ('#92B4FF', '#3255D2', '#14206A')  # a midnight blue: only burnt noodles are black
CHARRED = ('#6A5A5E', '#2C2428', '#0E090C')
RAW_PASTA = ('#FFFBE0', '#F8E2A6', '#CB9F58')
CREAMY = ('#FFFFFF', '#FFF6E4', '#DCC6A4')
BLOOD = ('#FF8A86', '#DC2440', '#7A0A2C')
STONE = ('#E8E4F4', '#B4AACC', '#6E6290')
SPONGE = ('#E8B880', '#B87A44', '#6E4024')
TEAL = ('#9AF0E0', '#2E9E98', '#125258')
D = {}


# Squid, whole, with its eyes open


def arm(a, d, c, w=12):
    a.pipe(d, c, w)


def squid(a, raw=False):
    c = SQUID_RAW if raw else SQUID
    a.drop(3, 28, 70, 16, 0.34, 6)
    for d in (
        'M-22 -4Q-64 4 -62 26T-38 34',
        'M22 -4Q64 4 62 26T38 34',
        'M-14 2Q-34 18 -24 36T-4 36',
        'M14 2Q36 18 26 36T8 38',
        'M0 4Q-6 22 4 32',
    ):
        arm(a, d, c, 13)
    for x, y in ((-56, 10), (-58, 26), (56, 10), (58, 26), (-26, 28), (26, 28)):
        bead(a, x, y, 3, 2.6, CREAMY, 0, 0)
    for q in (-1, 1):
        a.clay(blob([(q * 14, -86), (q * 52, -66), (q * 40, -48), (q * 14, -54)]), c, soft=7)
    d = blob([(-34, -14), (-36, -48), (-18, -84), (0, -98), (18, -84), (36, -48), (34, -14), (0, 2)])
    a.cast(d, 1, 4, 4, 0.3)
    a.clay(
        d,
        c,
        soft=13,
        light=0.7,
        inside=lambda: (
            [a.flat(el(x, y, r, r * 0.8), c[0], 0.6) for x, y, r in ((-14, -64, 4), (10, -72, 5), (16, -54, 3), (-4, -80, 3))]
            + ([] if raw else [a.line(f'M-40 {y}L40 {y - 12}', '#4A1648', 6, 0.5, 1) for y in (-42, -58, -74)])
        ),
    )
    face(a, 0, -28, 34)
    a.gloss(-18, -66, 5, 12, 20, 0.7)


def ink(a):
    pour(
        a,
        [
            (-30, -62),
            (-14, -88),
            (8, -88),
            (30, -62),
            (34, -40),
            (24, -44),
            (16, -30),
            (6, -50),
            (-8, -46),
            (-18, -32),
            (-26, -46),
            (-36, -38),
        ],
        BLACK,
        soft=6,
    )


def lemons(a):
    [
        (a.group(f'translate({x} {y}) rotate({t})'), citrus(a, 0, 0, 21, ('#F0FF9A', '#B8DC3A', '#6E9A1E'), 0.7, 6), a.end())
        for x, y, t in ((-48, 12, -14), (48, 16, 12))
    ]


D.update({'squid': drawn(squid), 'squid-raw': drawn(lambda a: squid(a, True)), 'squid-ink': drawn(ink), 'lime-slices': drawn(lemons)})


# Tiramisu with a tombstone on it


def tiramisu(a, stone=True):
    a.drop(3, 34, 74, 17, 0.36, 6)
    block(a, 0, 34, 118, 14, SPONGE, SPONGE, 8)
    block(a, 0, 20, 116, 11, CREAMY, CREAMY, 8)
    block(a, 0, 9, 114, 13, SPONGE, SPONGE, 8)
    block(a, 0, -4, 112, 11, COCOA, CREAMY, 8)
    specks(a, 0, -15, 48, 24, 46, '#3A1A1C', 2.2, 3, 0.7)
    if stone:
        d = 'M-24 -16V-60Q-24 -88 0 -88T24 -60V-16Q0 -8 -24 -16Z'
        a.cast(d, 3, 3, 4, 0.4)
        a.clay(d, STONE, soft=9)
        a.flat(poly(star_of(0, -56, 15), 2), '#6E6290')
        a.clay(blob([(-40, -14), (-30, -26), (-18, -18), (0, -20), (20, -26), (34, -16), (16, -6), (-18, -4)]), COCOA, soft=5)
        leaf(a, 26, -20, 24, 10, -30, 'lime')


D.update(
    {
        'tiramisu': drawn(tiramisu),
        'tiramisu-raw': drawn(lambda a: tiramisu(a, False)),
        'tiramisu-grill': drawn(lambda a: tiramisu(a, False)),
    }
)


# Black noodles


def nest(a, c):
    a.drop(3, 20, 78, 20, 0.36, 6)
    noodles(a, 0, 2, 74, 34, 26, c, 8.4, 50, 4)


def charred(a):
    """Embers glow between the strands."""
    nest(a, CHARRED)
    for x, y in ((-44, -2), (-18, -26), (6, 6), (30, -18), (50, 4), (-22, 18), (12, -36)):
        a.flat(el(x, y, 8, 6), '#FF6A2A', 0.5, 3)
        a.flat(el(x, y, 4, 3), '#FFC45E', 0.95)


def sauce(a):
    pour(
        a,
        [
            (-44, -28),
            (-26, -48),
            (4, -54),
            (32, -46),
            (46, -26),
            (36, -14),
            (26, -18),
            (18, -2),
            (6, -4),
            (0, -18),
            (-16, -14),
            (-24, 0),
            (-34, -6),
            (-32, -20),
        ],
        BLOOD,
        soft=8,
    )
    [bead(a, x, y, 5, 4, BLOOD, 0) for x, y in ((-10, -36), (16, -30), (0, -46))]


D.update(
    {
        'black-noodles': drawn(lambda a: nest(a, INKY)),
        'black-noodles-raw': drawn(lambda a: nest(a, RAW_PASTA)),
        'black-noodles-burnt': drawn(charred),
        'blood-sauce': drawn(sauce),
        'mozzarella-eyes': drawn(
            lambda a: (eyeball(a, -20, -58, 19, SLIME, (0.3, 0.1)), eyeball(a, 22, -60, 20, ('#FFD08A', '#F58A2A', '#A84A1A'), (-0.2, 0.1)))
        ),
        'basil': drawn(
            lambda a: [
                leaf(a, 44, -22, l, w, t, c) for l, w, t, c in ((34, 18, -150, 'herb'), (34, 18, -30, 'lime'), (32, 17, -88, 'herb'))
            ]
        ),
    }
)


# Punch in a goblet

GOBLET = 'M-36 -116H36C38 -72 24 -52 0 -52S-38 -72 -36 -116Z'


def goblet(a):
    a.drop(2, 0, 30, 7, 0.34, 4)
    a.vol(el(0, -3, 28, 8), PURPLE, edge=4)
    a.vol('M-5 -54H5L8 -6H-8Z', PURPLE, edge=3)
    a.ball(0, -30, 8, 'honey')
    a.flat(GOBLET, '#F2E6FC', 0.78)
    a.flat(el(0, -116, 36, 8), '#CDB8E2', 0.8)


D.update(
    {
        'bat-goblet': drawn(goblet),
        'bat-goblet-filling': drawn(lambda a: a.clay('M-33 -106H33C34 -72 22 -56 0 -56S-34 -72 -33 -106Z', 'fill', soft=9, rim=0.05)),
        'bat-goblet-front': drawn(
            lambda a: (glass(a, GOBLET, 6, 0.05), a.shine('M-28 -108Q-28 -80 -18 -68', 4.4, 0.85), bat(a, 4, -86, 13, GHOST))
        ),
        'punch-top': drawn(
            lambda a: (
                a.pipe('M14 -112L26 -160', ('#FFFFFF', '#C8B4E8', '#7C5CB0'), 7),
                cherry(a, -12, -122, 11),
                a.group('rotate(16 30 -114)'),
                citrus(a, 32, -116, 18, 'orange', 1, 3),
                a.end(),
            )
        ),
        'goblet-waiting': drawn(lambda a: (goblet(a), glass(a, GOBLET, 6, 0.05))),
    }
)


# Cauldrons on a fire, for squid and for noodles; the food swims at (0, 0)


def fire_place(a, c):
    a.drop(3, 102, 88, 14, 0.4, 7)
    a.vol(rr(-88, 66, 176, 34, 14), STONE, edge=8, inner=lambda a: [a.line(f'M{x} 60v46', '#6E6290', 2.6, 0.5) for x in (-50, -4, 44)])
    [a.pipe(f'M{-56 * q} 70L{46 * q} 54', OAK, 15) for q in (1, -1)]


def kettle(liquid_, paint):
    def draw(a):
        fire_place(a, paint)
        [a.pipe(f'M{q * 80} -10C{q * 106} -18 {q * 108} 26 {q * 82} 24', 'trim', 9) for q in (-1, 1)]
        d = cauldron(a, 0, -20, 92, 90, paint, False)
        within(a, d, lambda: liquid(a, 0, -18, 78, 24, liquid_))

    return drawn(draw)


def shut_pot(art):
    return drawn(
        lambda a: (
            embed(a, art),
            a.cast(el(0, -26, 88, 27), 1, 5, 4, 0.4),
            a.vol(el(0, -28, 88, 27), SILVER, edge=9, flat=0.6),
            a.ball(0, -54, 12, 'trim'),
            lock(a, 0, 2, 0.84),
        )
    )


D['squid-pot'], D['noodle-pot'] = kettle(('#E4C0FF', '#A45CD8', '#5C2494'), 'iron'), kettle(SLIME, GHOST)
D.update(
    {
        'squid-pot-shut': shut_pot(D['squid-pot']),
        'noodle-pot-shut': shut_pot(D['noodle-pot']),
        'pot-fire': flames(52, 42),
        'squid-pot-bubbles': bubbles(66, 17, ('#FFFFFF', '#E0B4FF', '#8A44C0'), 22),
        'noodle-pot-bubbles': bubbles(66, 17, ('#FFFFFF', '#E4FF9A', '#7CB82E'), 22),
    }
)


# The cake oven: a crypt

CRYPT = 'M-84 46V-18Q-84 -56 -44 -56H44Q84 -56 84 -18V46Z'


def crypt(a):
    a.drop(3, 104, 120, 15, 0.4, 7)
    a.vol(rr(-122, 72, 244, 30, 12), STONE, edge=7)
    a.vol(
        rr(-108, -96, 216, 176, 18),
        'paint',
        edge=12,
        flat=0.5,
        inner=lambda a: [
            a.line(f'M{x} {y}h40M{x + 20} {y}v26', '#2A1850', 2.4, 0.3) for y in range(-70, 80, 26) for x in range(-120 + y % 52, 110, 56)
        ],
    )
    for x in (-112, 84):
        a.vol(rr(x, -92, 28, 168, 10), STONE, edge=6)
        a.vol(rr(x - 5, -98, 38, 16, 6), 'trim', edge=4)
    roof = poly([(-136, -92), (0, -172), (136, -92)], 12)
    a.cast(roof, 1, 7, 5, 0.4)
    a.vol(roof, PURPLE, edge=10, flat=0.6)
    a.vol(poly([(-92, -100), (0, -154), (92, -100)], 8), STONE, edge=5)
    bat(a, 0, -116, 34, NIGHT)
    a.line(CRYPT, RAMP['trim'][2], 17)
    a.pipe(CRYPT, 'trim', 14)
    a.hole(CRYPT, ('#8A7080', '#54404E', '#2A1C28'), edge=11)
    a.line('M-76 36H76', '#D8C8D8', 3.4, 0.6)
    [pumpkin(a, x, 74, 19) for x in (-104, 106)]


def crypt_glow(a):
    a.flat(CRYPT, a.rad([(0, '#E8FFA0', 0.85), (1, '#62B82E', 0.3)], 0.5, 0.8, 0.8))


D.update(
    {
        'crypt-oven': drawn(crypt, 640, 660),
        'crypt-oven-glow': drawn(crypt_glow),
        'crypt-oven-door': drawn(
            lambda a: (
                glass(a, CRYPT, 8, 0.08),
                [a.pipe(f'M{x} -54V42', 'iron', 6) for x in (-56, -28, 0, 28, 56)],
                a.pipe('M-80 -8H80', 'iron', 6),
            )
        ),
    }
)


# The punch bar: a gargoyle over three taps


def bar(a):
    a.drop(4, -4, 196, 20, 0.4, 9)
    a.vol(rr(-196, -62, 392, 60, 20), STONE, edge=9)
    a.vol(rr(-202, -78, 404, 26, 11), 'trim', edge=6)
    [a.flat(rr(x, -72, 24, 10, 5), '#4A3468', 0.5) for x in range(-176, 180, 44)]
    for x in (-190, 152):
        a.vol(rr(x, -290, 38, 220, 12), STONE, edge=8)
        a.vol(rr(x - 5, -96, 48, 22, 7), STONE, edge=5)
    a.hole(rr(-148, -276, 296, 202, 12), ('#8C78B8', '#54407E', '#2E2052'), edge=12, opacity=0.5)
    web(a, -146, -274, 70, 0.55)
    a.vol(rr(-202, -330, 404, 68, 24), 'paint', edge=11, flat=0.5)
    [a.vol(el(x, -297, 11), 'honey', edge=3) for x in (-160, -54, 54, 160)]
    for x in (-108, 0, 108):
        a.vol(rr(x - 19, -272, 38, 20, 8), 'trim', edge=5)
        a.vol(poly([(x - 13, -254), (x + 13, -254), (x + 7, -238), (x - 7, -238)], 4), SILVER, edge=4)
        embed(a, D['goblet-waiting'], x, -40, 0.9)
    d = 'M-92 -330C-124 -400 -76 -452 0 -452S124 -400 92 -330Z'
    a.flat(d, '#EDE2FA', 0.9)
    within(
        a,
        d,
        lambda: (
            a.clay('M-130 -396Q-60 -410 0 -396T130 -396V-320H-130Z', BLOOD, soft=14),
            [citrus(a, x, y, 22, 'orange', 0.7, 4) for x, y in ((-46, -378), (30, -370))],
            [eyeball(a, x, y, 14) for x, y in ((-6, -386), (66, -384), (-78, -352))],
        ),
    )
    glass(a, d, 9, 0.06)
    a.shine('M-88 -366Q-92 -412 -52 -432', 8, 0.8)
    a.vol(el(0, -452, 46, 13), 'trim', edge=5)
    bat(a, 0, -476, 44, PURPLE)


D['punch-bar'] = drawn(bar, 700, 1000)


# Ware

D.update(
    {
        'squid-plate': drawn(lambda a: (plate(a, 182, NIGHT, 'trim', 20, 0.35), a.line(el(0, 20, 76, 26), '#F5862A', 3.4, 0.85))),
        'noodle-plate': drawn(
            lambda a: (
                plate(a, 184, GHOST, PURPLE, 18, 0.35),
                [
                    a.flat(el(math.cos(t / 8 * math.pi) * 77, 18 + math.sin(t / 8 * math.pi) * 26, 5, 3.6), '#8A50C2', 0.85)
                    for t in range(16)
                ],
            )
        ),
        'cake-slate': drawn(
            lambda a: (
                a.drop(2, 52, 68, 12, 0.34, 5),
                a.vol(rr(-72, -2, 144, 58, 18), 'trim', edge=5),
                a.vol(rr(-68, -8, 136, 56, 16), ('#8E88A8', '#565070', '#2E2846'), edge=6),
            )
        ),
    }
)


# What the player taps


def shreds(a, x, y, rx, ry):
    noodles(a, x, y + 2, rx * 0.86, ry * 0.8, 18, RAW_PASTA, 7, 40, 6)


D.update(
    {
        'supply-squid': filled(
            chest,
            168,
            lambda a, x, y, rx, ry: [
                embed(a, D['squid-raw'], x + u, y + v, 0.42, t) for u, v, t in ((-34, 6, -16), (36, 6, 14), (0, 20, 0))
            ],
        ),
        'supply-squid-ink': drawn(
            lambda a: (
                a.drop(2, -2, 48, 12, 0.36, 5),
                a.vol(
                    'M-18 -118H18V-94Q56 -82 54 -36Q52 0 0 0T-54 -36Q-56 -82 -18 -94Z',
                    BLACK,
                    edge=10,
                    flat=0.7,
                    highlight=[(-34, -52, 5, 17, 12, 0.7)],
                ),
                a.vol(rr(-24, -132, 48, 22, 8), OAK, edge=4),
                a.vol(rr(-32, -66, 64, 44, 12), CREAMY, edge=4),
                (a.group('translate(0 -32) scale(.34)'), squid(a), a.end()),
            ),
            520,
            460,
        ),
        'supply-lime-slices': filled(
            bowl,
            146,
            lambda a, x, y, rx, ry: [
                citrus(a, x + u, y + v, 20, ('#F0FF9A', '#B8DC3A', '#6E9A1E'), 0.7, 5)
                for u, v in ((-26, -8), (24, -10), (0, -24), (-14, 8), (20, 10))
            ],
            c=PURPLE,
        ),
        'supply-black-noodles': filled(basket, 166, shreds),
        'supply-blood-sauce': filled(
            lambda a, w, f: pot(a, w, f, NIGHT),
            150,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, BLOOD), a.pipe(f'M{x + 12} {y + 4}L{x + 44} {y - 54}', OAK, 11)),
        ),
        'supply-mozzarella-eyes': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: [
                eyeball(a, x + u, y + v, 16, c, (u / 40, 0.3))
                for u, v, c in ((-28, -6, SLIME), (0, -20, PUMPKIN), (28, -6, SLIME), (-14, 11, PUMPKIN), (17, 12, SLIME))
            ],
            c=TEAL,
        ),
        'supply-basil': filled(
            lambda a, w, f: bowl(a, w, f, c=('#F0A878', '#C8663A', '#7C3420'), h=0.6, foot=0.6),
            134,
            lambda a, x, y, rx, ry: [
                leaf(a, x + u, y + v, 34, 24, t, c)
                for u, v, t, c in (
                    (-8, -34, -130, 'herb'),
                    (8, -34, -50, 'herb'),
                    (-22, -14, -170, 'lime'),
                    (22, -14, -10, 'lime'),
                    (0, -26, -90, 'lime'),
                    (-12, -8, -140, 'herb'),
                    (12, -8, -40, 'herb'),
                    (-20, 6, 176, 'herb'),
                    (20, 6, 4, 'herb'),
                    (-4, 2, -100, 'lime'),
                    (4, 6, -60, 'herb'),
                )
            ],
        ),
    }
)

D['lanterns'] = lanterns()

if __name__ == '__main__':
    save_restaurant('727-dark-pasta', D, sys.argv[1:])
