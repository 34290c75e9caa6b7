"""The pizzeria of Venice."""

import math
import sys

from clay.food import save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from food.cookshop import CEDAR, CHINA, COPPER, GREENS, RED, WALNUT, drawn, filled, hung, piece
from food.lagoon import CRYSTAL, MARBLE, OLIVE, arch, drip_tray, heaped, spouts
from food.shapes import (
    bead,
    cake,
    capsule,
    citrus,
    crescent_slice,
    disc,
    dome,
    mushroom,
    pour,
    ring_,
    round_,
    slice_of,
    specks,
    strand,
    swirl,
)
from food.station import lock
from food.ware import basket, board, bowl, crate, within
from kitchen.parts import chamber, foot, glass, knob, streak

BRICK = ('#F0A27E', '#D2714E', '#94412F')
CRUST = ('#FFDC96', '#E9A045', '#A85C24')
SAUCE = ('#FF9A62', '#F8663A', '#D8402A')
MOZZARELLA = ('#FFF8C8', '#FFDD6E', '#E49A28')
HAM = ('#FFA8A0', '#E0606A', '#9C3048')
SALAMI = ('#E0506A', '#B01E3C', '#6E1228')
BARK = ('#B88452', '#84532E', '#4E2C1A')
FIG = ('#A876C0', '#63307E', '#38194E')
D = {}


def pizza_stone(a):
    """A baking stone in its ring, dusted with flour; the dough is rolled out on it."""
    disc(a, 0, 12, 101, 8, 'trim', k=0.64)
    a.vol(el(0, 4, 94, 58), ('#F6BE9A', '#D98A62', '#A0563C'), edge=8, flat=0.5)
    for k in (0.84, 0.62, 0.4):
        a.line(el(0, 4, 94 * k, 58 * k), '#9A5038', 3, 0.4, 0.6)
        a.line(el(0, 6, 94 * k, 58 * k), '#FFE2CA', 2.4, 0.5, 0.6)
    a.flat(blob(round_(4, 5, 58, 34, 0.12, 4, 16)), '#FFF8EC', 0.55, 9)
    specks(a, 0, 4, 78, 46, 90, '#FFFFFF', 2.6, opacity=0.8)
    a.shine('M-80 -10Q-58 -40 -14 -48', 5, 0.7)


# Pizza: each topping has places of its own, so that none hides another
def pizza(a, crust, baked):
    disc(
        a,
        0,
        8,
        88,
        12,
        crust,
        k=0.64,
        wob=0.015,
        inside=(lambda: specks(a, 0, -4, 88, 56, 46, '#7A3A1A', 3, opacity=0.45)) if baked else None,
    )
    a.clay(blob(round_(0, -5, 74, 45, 0.03)), SAUCE, soft=5, shade=0.3, rim=0.05)
    specks(a, 0, -5, 62, 36, 22, '#5E6A1E', 1.5)


def around_pizza(count, reach, start):
    return sorted(
        (
            (reach * math.cos(math.radians(start + i * 360 / count)), -5 + reach * 0.6 * math.sin(math.radians(start + i * 360 / count)))
            for i in range(count)
        ),
        key=lambda at: at[1],
    )


def melted(a):
    """It runs over the rim, so that it is seen below any topping."""
    edge = [(-66, -10), (-56, -28), (-30, -41), (4, -44), (38, -40), (60, -26), (67, -8)]
    runs = [
        (82, 6),
        (92, 22),
        (86, 37),
        (76, 32),
        (70, 18),
        (56, 18),
        (50, 36),
        (46, 55),
        (35, 56),
        (31, 36),
        (19, 27),
        (10, 44),
        (5, 66),
        (-6, 66),
        (-10, 44),
        (-21, 27),
        (-32, 36),
        (-37, 54),
        (-48, 52),
        (-49, 32),
        (-57, 17),
        (-70, 20),
        (-80, 36),
        (-90, 28),
        (-84, 8),
    ]
    pour(a, edge + runs, MOZZARELLA, soft=9, gloss=False)
    specks(a, 0, -8, 52, 28, 14, '#D9822A', 4.4, opacity=0.6)
    a.shine('M-50 -16Q-40 -32 -12 -37', 5, 0.8)
    [a.gloss(x, y, 3, 6, 0, 0.8) for x, y in ((-84, 24), (-43, 42), (-1, 52), (40, 44), (84, 24))]


def salami(a, x, y, r=22):
    disc(a, x, y + 3, r, 4, SALAMI, k=0.68, inside=lambda: specks(a, x, y - 1, r * 0.8, r * 0.5, 9, '#FFD9D0', 1.9, int(x), 0.9))


def olive(a, x, y):
    ring_(a, x, y, 11, 9, OLIVE, 0.8)


def pepper(a, x, y, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    strand(a, 'M-17 5Q-14 -10 0 -5Q14 -10 17 5', GREENS, 8)
    a.end()


def ham(a):
    for i, (x, y) in enumerate(((-30, -30), (14, -26), (-42, -6), (34, 2), (-6, -2))):
        fold = blob(round_(x, y, 36, 22, 0.16, i, 11))

        def fat():
            a.line(fold, '#FFF0E6', 9, 0.95, 0.8)
            a.line(f'M{x - 18} {y + 4}q10 -16 20 -4t18 -6', HAM[2], 4, 0.6, 1.2)
            a.shine(f'M{x - 18} {y}q10 -16 20 -4', 2.4, 0.6)

        piece(a, fold, HAM, 6, inside=fat)


def fig(a, x, y, k=1):
    drop = lambda q: blob(
        [
            (x, y - 28 * q),
            (x + 9 * q, y - 14 * q),
            (x + 21 * q, y + 2 * q),
            (x + 12 * q, y + 18 * q),
            (x - 12 * q, y + 18 * q),
            (x - 21 * q, y + 2 * q),
            (x - 9 * q, y - 14 * q),
        ]
    )
    piece(a, drop(k), FIG, 4)
    a.flat(drop(k * 0.76), '#FFF3D0')
    a.clay(drop(k * 0.6), 'berry', soft=3)
    specks(a, x, y + 2, 8 * k, 8 * k, 9, '#FFE9A0', 1.2, opacity=0.9)


def melon(a, x, y, turn=0):
    crescent_slice(a, x, y, 46, turn, ('#FFD49A', '#FFA24A', '#E0702A'), '#7FB04A')


def lemon_cake(a):
    slice_of(a, [('sponge', 16), ('lemon', 9), ('sponge', 16), ('milk', 7)], 'lemon', w=112)
    swirl(a, 24, -48, 17, 'milk', 2)
    citrus(a, 28, -80, 17, 'lemon', 1, 3)


D['pizza'] = drawn(lambda a: pizza(a, CRUST, True))
D['pizza-fresh'] = drawn(lambda a: pizza(a, 'dough', False))
D['cheese'] = drawn(melted)
D['cheese-fresh'] = drawn(lambda a: [disc(a, x, y + 3, 19, 5, 'mozzarella', k=0.62) for x, y in around_pizza(6, 44, 0) + [(0, -5)]])
D['salami'] = drawn(lambda a: [salami(a, x, y) for x, y in around_pizza(4, 47, 0)])
D['champignons'] = drawn(lambda a: [mushroom(a, x, y, 24, x * 0.5) for x, y in around_pizza(4, 48, 45)])
D['green-pepper'] = drawn(lambda a: [pepper(a, x, y, x * 0.9) for x, y in around_pizza(5, 52, 22) + [(0, -8)]])
D['olives'] = drawn(lambda a: [olive(a, x, y) for x, y in around_pizza(3, 20, 90) + around_pizza(4, 58, 68)])
D['cured-ham'] = drawn(ham)
D['melon'] = drawn(lambda a: (melon(a, 34, -44, 14), melon(a, 46, -24, 22)))
D['figs'] = drawn(lambda a: (fig(a, -52, 4), fig(a, -16, 14)))
D['lemon-cake'] = drawn(lemon_cake)
for topping in ('salami', 'champignons', 'green-pepper', 'olives'):
    D[topping + '-fresh'] = D[topping]

D['supply-pizza'] = filled(
    board, 196, lambda a, x, y, rx, ry: [dome(a, x + u, y + v, 36, 44, 'dough') for u, v in ((0, -12), (-42, 18), (42, 18))]
)
D['supply-cheese'] = heaped(
    bowl, 176, 6, lambda a, x, y, i: piece(a, el(x, y - 8, 26, 23), 'mozzarella').gloss(x - 9, y - 18, 8, 4), h=0.44
)
D['supply-salami'] = filled(
    board,
    196,
    lambda a, x, y, rx, ry: (
        capsule(a, x - 52, y - 22, x + 52, y - 34, 44, SALAMI),
        [a.line(f'M{x + u} {n(y - 49 - u * 0.11)}q7 22 2 42', '#FFF3E0', 3, 0.9) for u in (-34, -8, 18, 42)],
        [salami(a, x + u, y + 16, 27) for u in (-44, -14, 16, 44)],
    ),
)
D['supply-champignons'] = heaped(bowl, 178, 7, lambda a, x, y, i: mushroom(a, x, y - 10, 33, i * 41 % 60 - 30), c=WALNUT, h=0.44)
D['supply-green-pepper'] = heaped(
    crate,
    192,
    5,
    lambda a, x, y, i: (
        [piece(a, el(x + u, y, 16, 27), GREENS) for u in (-14, 14, 0)],
        a.pipe(f'M{n(x)} {n(y - 24)}q0 -12 8 -14', 'leaf', 7),
        a.gloss(x - 4, y - 10, 3, 9, 0),
    ),
)
D['supply-olives'] = heaped(bowl, 170, 26, lambda a, x, y, i: bead(a, x, y, 14, 10.5, OLIVE, i * 47), c='terracotta')
D['supply-melon'] = heaped(bowl, 160, 5, lambda a, x, y, i: melon(a, x * 0.7, y - 14, i * 23 % 40 - 20))
D['supply-figs'] = heaped(basket, 150, 6, lambda a, x, y, i: fig(a, x, y - 10, 1.1))

# Juice
TUMBLER = 'M-36 -116H36L29 -10Q28 0 18 0H-18Q-28 0 -29 -10Z'
D['tumbler'] = drawn(lambda a: (a.drop(2, 0, 34, 8), a.flat(TUMBLER, '#DDF3FB', 0.8), a.flat(el(0, -116, 36, 6), '#9CC9E6', 0.8)))
D['tumbler-filling'] = drawn(lambda a: a.clay('M-31 -104H31L25 -16Q24 -9 16 -9H-16Q-24 -9 -25 -16Z', 'fill', soft=10, rim=0.05))
D['tumbler-front'] = drawn(lambda a: (glass(a, TUMBLER, 5, 0.05), a.shine('M-25 -100L-20 -22', 4)))
D['orange-wheel'] = drawn(lambda a: (a.pipe('M-8 -100L-20 -150', 'leaf', 7), citrus(a, 30, -114, 23, 'orange', 1, 3)))


def juicer(a):
    drip_tray(a, 138)
    a.vol(rr(-126, -226, 252, 172, 20), 'paint', edge=12)
    a.hole(rr(-114, -170, 228, 112, 12), ('#CFCBF0', '#A29CD4', '#6A62A4'), edge=9)
    spouts(a, -146, 86, 'trim')
    jug = poly([(-92, -366), (92, -366), (70, -224), (-70, -224)], 18)
    a.flat(jug, '#DDF3FB', 0.85)
    within(a, jug, lambda: a.clay(rr(-100, -316, 200, 110, 4), ('#FF9A5A', '#F04A30', '#A81E34'), soft=14))
    glass(a, jug, 7, 0.08)
    a.vol(rr(-100, -382, 200, 24, 11), 'trim', edge=5)
    for x in (-40, 0, 40):
        a.ball(x, -206, 8, 'honey')


# The oven
def bricks(a):
    for row in range(11):
        for x in range(-400 + row % 2 * 32, 400, 64):
            a.vol(rr(x, -330 + row * 28, 61, 25, 6), BRICK if (x * 7 + row * 5) % 9 else COPPER, edge=3, flat=0.8, bounce=0)


def vault(a, x):
    """The brick inside of one mouth: ash and a few embers at the back, the stone floor before them."""
    d = arch(x, -50, 198, 178)
    a.hole(d, ('#E0825A', '#B4583E', '#6E3038'), edge=13)

    def inside():
        for row in range(6):
            for u in range(-110 + row % 2 * 24, 110, 48):
                a.clay(
                    rr(x + u, -226 + row * 20, 45, 17, 4),
                    (('#E8946A', '#C4684A', '#8A3E38'), ('#D88058', '#B05A40', '#7A3634'))[(u + row * 5) % 3 == 0],
                    soft=3,
                )
        a.flat(el(x, -236, 112, 62), '#4A2034', 0.55, 16)
        a.flat(el(x, -112, 84, 42), '#FFB45A', 0.55, 14)
        a.clay(rr(x - 102, -116, 204, 70, 3), ('#FFDCB0', '#D8A078', '#A06450'), soft=9)
        [a.line(f'M{x + u} -114L{n(x + u * 1.3)} -50', '#8E5444', 2.6, 0.5) for u in (-56, 0, 56)]
        a.clay(
            blob([(x - 72, -108), (x - 40, -124), (x, -130), (x + 42, -124), (x + 72, -108), (x, -100)]),
            ('#A88890', '#7A5A6A', '#4E344A'),
            soft=4,
            rim=0,
        )
        for u, v, r in ((-46, -112, 9), (-22, -118, 11), (4, -114, 10), (28, -119, 10), (50, -112, 8)):
            a.flat(el(x + u, v, r + 4, r), '#FF8A3C', 0.6, 4)
            a.ball(x + u, v, r * 0.8, ('#FFE08A', '#FF8A3A', '#C23A30'), r * 0.7)

    within(a, d, inside)
    a.line(d, '#4A2034', 8, 0.35, 4)


def wood_oven(a):
    a.drop(4, -2, 380, 18, 0.4, 9)
    a.vol('M-372 -40V-170Q-366 -300 -190 -316H190Q366 -300 372 -170V-40Z', ('#E8CDB0', '#B99478', '#7A5648'), edge=22, inner=bricks)
    for x in (-240, 0, 240):
        a.cast(arch(x, -50, 232, 196), 2, 5, 4)
        a.vol(arch(x, -50, 232, 196), MARBLE, edge=7)
        for t in range(20, 180, 20):
            a.line(
                f'M{n(x + 96 * math.cos(math.radians(t)))} {n(-149 - 78 * math.sin(math.radians(t)))}l{n(19 * math.cos(math.radians(t)))} {n(-18 * math.sin(math.radians(t)))}',
                MARBLE[2],
                2.5,
                0.8,
            )
        vault(a, x)
    a.box(-384, -60, 768, 60, 14, 'trim', r=12)
    for x in (-240, 0, 240):
        a.hole(rr(x - 68, -37, 136, 22, 10), 'iron', edge=4)
    for i, colour in enumerate(('leaf', CHINA, RED)):
        a.vol(rr(-66 + i * 44, -300, 44, 34, 6), colour, edge=5)


def log(a, x, y, r=24, length=120):
    capsule(a, x, y, x + length * 0.5, y - length * 0.36, r * 2, BARK)
    a.vol(el(x, y, r), BARK, edge=3)
    a.vol(el(x, y, r - 4), CEDAR, edge=4)
    for q in (0.56, 0.26):
        a.line(el(x, y, r * q), CEDAR[2], 2, 0.7)


def woodpile(a):
    """Long and low: the peels above it stay free."""
    a.drop(8, -8, 214, 15, 0.4, 7)
    a.pipe('M-196 -84V-34H206V-84', 'trim', 11)
    for row, count in enumerate((8, 7)):
        for i in range(count):
            log(a, -186 + row * 24 + i * 48, -28 - row * 38, 24, 74)
    a.pipe('M-216 -66V-4H182V-66', 'trim', 12)


def fire(a):
    for k, colour in ((1, '#F2481E'), (0.74, '#FF9A2A'), (0.44, '#FFEC90')):
        for x, h in ((-64, 62), (64, 66), (-32, 90), (34, 86), (0, 104)):
            w, t = 27 * k, h * k
            a.flat(
                f'M{n(x - w)} 0C{n(x - w * 1.5)} {n(-t * 0.5)} {n(x + 4)} {n(-t * 0.6)} {x - 3} {n(-t)}C{n(x + w)} {n(-t * 0.7)} {n(x + w * 1.4)} {n(-t * 0.3)} {n(x + w)} 0Z',
                colour,
                1,
                0.7,
            )
    capsule(a, -70, 0, 20, -6, 15, BARK)
    capsule(a, -6, -4, 72, 1, 15, BARK)


def iron_door(a):
    a.vol(arch(0, 48, 200, 180), 'steel', edge=9, flat=0.6)
    [a.ball(x, y, 5, 'iron') for x in (-76, 76) for y in (-50, -10, 28)]
    lock(a, 0, -40, 1.1)


def peel(a):
    a.drop(3, 16, 104, 52, 0.3, 6)
    a.pipe('M0 60V88', CEDAR, 26)
    a.pipe('M0 80V90', 'trim', 28)
    disc(a, 0, 12, 104, 8, CEDAR, k=0.63, shadow=0, inside=lambda: [a.line(f'M{x} -70V80', CEDAR[2], 2, 0.35) for x in range(-75, 90, 30)])


def slicer(a):
    a.drop(0, -4, 124, 14, 0.4, 7)
    a.vol(rr(-10, -150, 90, 120, 26), RED, edge=10)
    a.vol(el(40, -156, 78), RED, edge=9)
    a.box(-120, -66, 240, 66, 28, RED, r=16)
    a.vol(rr(-96, -26, 192, 9, 4), 'trim', edge=2)


def blade(a):
    a.vol(el(0, 0, 66), 'steel', edge=6)
    for t in range(0, 360, 60):
        a.group(f'rotate({t})')
        a.flat(el(34, 0, 15, 7), '#7D89A3', 0.7)
        a.end()
    a.ball(0, 0, 14, 'trim')


def ham_leg(a):
    capsule(a, -96, -132, -60, -108, 17, 'bone')
    piece(
        a,
        blob([(-84, -128), (-30, -138), (10, -122), (18, -84), (-4, -54), (-50, -66), (-78, -102)]),
        ('#E0925A', '#B0582E', '#6E2E1E'),
        12,
    )
    a.clay(el(2, -92, 23, 38), 'raw-fat', soft=4)
    a.clay(el(3, -92, 17, 30), HAM, soft=6)
    a.shine('M-2 -110q8 16 2 34', 2.4)


def cake_range(a):
    a.drop(2, -4, 140, 14, 0.4, 7)
    [foot(a, x, -18) for x in (-96, 96)]
    a.box(-134, -226, 268, 216, 30, 'vanilla', r=22)
    for x in (-80, -40, 80):
        knob(a, x, -172, 12)
    a.vol(rr(-112, -148, 224, 124, 18), 'trim', edge=6)
    chamber(a, rr(-100, -138, 200, 104, 12), -100, -138, 200, 104, 8)


def whole_cake(a):
    cake(a, 0, -56, 62, [('sponge', 18), ('lemon', 8), ('sponge', 16)], 'lemon')
    citrus(a, 0, -102, 22)


def pennant(a, i, x):
    a.clay(poly([(-30, 0), (30, 0), (0, 76)], 6), ('leaf', CHINA, RED)[i % 3], soft=8)


D.update(
    {
        'wood-oven': drawn(wood_oven, 900, 600),
        'woodpile': drawn(woodpile),
        'fire': drawn(fire),
        'iron-door': drawn(iron_door),
        'peel': drawn(peel),
        'slicer': drawn(slicer),
        'blade': drawn(blade),
        'ham-leg': drawn(ham_leg),
        'range': drawn(cake_range),
        'whole-cake': drawn(whole_cake),
        'juicer': drawn(juicer, 560, 700),
    }
)
D['oven-front'] = drawn(
    lambda a: (
        a.vol(arch(0, -30, 320, 270, 0.46), BRICK, edge=18, inner=bricks),
        a.vol(arch(0, -50, 232, 196), MARBLE, edge=7),
        vault(a, 0),
        a.box(-170, -60, 340, 50, 14, 'trim', r=12),
    )
)
D['log'] = drawn(lambda a: log(a, -14, 8, 27))
D['fire-glow'] = drawn(lambda a: a.flat(arch(0, 62, 180, 160), '#FF8A2A', 0.8, 8))
D['wood-wanted'] = drawn(lambda a: (a.vol(el(0, 0, 36), CRYSTAL, edge=5), log(a, -10, 8, 13, 50)))
D['heat'] = drawn(lambda a: a.vol(rr(0, -7, 124, 14, 6), ('#FFE884', '#FF9A2A', '#F2481E'), edge=2))
D['range-glow'] = drawn(lambda a: a.flat(rr(-96, -134, 192, 96, 12), '#FFA83A', 0.85, 4))
D['range-door'] = drawn(lambda a: glass(a, rr(-100, -138, 200, 104, 12), 6, 0.12, highlight=[streak(-70, -138, 18, 104)]))
D['pulp'] = drawn(lambda a: [citrus(a, x, y, 21, 'orange', 1, 3) for x, y in ((-44, -312), (42, -306), (0, -318), (-12, -270))], 560, 700)
D['pizza-pan'] = drawn(pizza_stone)
D['ham-board'] = drawn(
    lambda a: (a.pipe('M60 30L84 48', 'trim', 20), disc(a, 0, 8, 92, 11, WALNUT, k=0.58), a.line(el(0, -3, 80, 45), CEDAR[1], 3, 0.5))
)
D['pennants'] = hung(pennant, 80, CEDAR)

save_restaurant('012-pizzeria', D, sys.argv[1:])
