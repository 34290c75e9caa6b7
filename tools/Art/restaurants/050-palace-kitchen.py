"""The kitchen of the old palace: rice rolls, stone pots of chicken and bean curd, rice cakes, cinnamon punch."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled, flames, piece, tumbler
from food.keepsakes import table_end
from food.seoul import (
    BLACK,
    BRASS,
    CELADON,
    CRIMSON,
    HANJI,
    INDIGO,
    NORI,
    ONGGI,
    PERSIMMON,
    PINE,
    SPROUT,
    bamboo_mat,
    brass_dish,
    chilli_rings,
    hall,
    hills,
    lantern_line,
    long_roll,
    onggi,
    roof,
    scallions,
    seeds,
    sheet,
    stuffing,
    window,
)
from food.shapes import block, can2, disc, dome, leaf, prawn, rice, round_, scatter, specks
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, sights

BULGOGI = ('#D0824A', '#8E4420', '#4E1E14')
CUCUMBER = ('#DAF59A', '#7EC24A', '#35803A')
EGG = ('#FFF0A0', '#FFCB3A', '#D88A12')
YAM = ('#D0A6F0', '#8A4CC4', '#4E2080')
CAKE = ('#FFFFFF', '#FAF3E8', '#D2C2BC')
HEN = ('#FFF3D6', '#F4D8A8', '#C4966A')
MILKY = ('#FFFFF4', '#F6EED2', '#CDBB94')
RED_BROTH = ('#FF9A6A', '#E04A24', '#921E12')
PUNCH = ('#F0925A', '#B4481E', '#641C12')
STONE = ('#8E86A0', '#524A66', '#2A2438')
GRANITE = ('#F2EEF6', '#CFC8DC', '#938AA8')
JUJUBE = ('#E87A5A', '#A82C22', '#5A1014')
WOOD = ('#D49A62', '#96602E', '#5A3418')
D = {}


# Rice rolls

ROLLS = ((-16, -28, 128, 24, -8), (2, 12, 132, 25, -8))
FACES = [
    (x + math.cos(math.radians(t)) * (l / 2 - r * 0.3), y + math.sin(math.radians(t)) * (l / 2 - r * 0.3), r * 0.96, t)
    for x, y, l, r, t in ROLLS
]


def stuffed(bits, garnish):
    a = Food()
    for x, y, r, t in FACES:
        stuffing(a, x, y, r * 1.2, bits, t)
    garnish(a)
    return a


def beef_strips(a, spots):
    for x, y, t in spots:
        a.group(f'translate({n(x)} {n(y)}) rotate({t})')
        piece(a, blob([(-22, -5), (-6, -11), (16, -9), (24, 0), (12, 9), (-14, 8)]), BULGOGI, 4)
        a.gloss(-4, -5, 8, 2, -8, 0.75)
        a.end()
    return a


def sticks(a, spots):
    for i, (x, y, t) in enumerate(spots):
        a.group(f'translate({n(x)} {n(y)}) rotate({t})')
        piece(a, rr(-21, -4.5, 42, 9, 3.5), CUCUMBER if i % 2 else EGG, 3)
        a.end()
    return a


D.update(
    {
        'seaweed': drawn(lambda a: [long_roll(a, x, y, l, r, t, ()) for x, y, l, r, t in ROLLS]),
        'rice': drawn(lambda a: [seeds(a, x - 24, y - r * 0.5, 40, 5, 9) for x, y, l, r, t in ROLLS]),
        'marinated-beef': stuffed(
            (BULGOGI, BULGOGI, SPROUT),
            lambda a: (beef_strips(a, ((-70, 34, -14), (-44, 42, 8), (-84, 18, 20), (-58, 24, -4))), seeds(a, -64, 28, 26, 12, 8)),
        ),
        'prawns': stuffed(
            (('#FFD0B4', '#FF8A64', '#D84A34'), ('#FFFFFF', '#FFF0E4', '#E0B8A4')),
            lambda a: (prawn(a, -66, 30, 0.62, -20), prawn(a, -30, 44, 0.56, 16)),
        ),
        'cucumber-and-egg': stuffed(
            (CUCUMBER, EGG, CUCUMBER, EGG),
            lambda a: sticks(a, ((-74, 22, -24), (-68, 32, -12), (-54, 40, -20), (-44, 32, -6), (-60, 24, 4))),
        ),
        'rice-portion': drawn(lambda a: rice(a, 0, 14, 38, 34, k=0.42, m=52)),
        'seaweed-sheet': drawn(sheet),
        'rice-sheet': drawn(lambda a: sheet(a, ())),
        'whole-roll': drawn(lambda a: long_roll(a, 0, 0, 168, 25, -4, ())),
        'bamboo-mat': bamboo_mat(),
    }
)


# Stone pots


def pot_body(a):
    a.drop(2, 56, 58, 10, 0.36, 5)
    a.vol(tub(0, 0, 82, 64, 56, 36, 20), STONE, edge=11, flat=0.6, highlight=[(-62, 20, 5, 11, 8, 0.5)])
    a.vol(el(0, 0, 83, 36), STONE, edge=5)
    a.hole(el(0, 1, 74, 30), ('#6A6280', '#3A344C', '#1C1828'), edge=8)
    return a


def hen():
    """A whole young chicken in its broth."""
    a = Food()
    a.clay(el(0, 2, 71, 27), MILKY, soft=8)
    a.shine('M-56 -2Q-40 -16 -14 -20', 4, 0.8)
    body = blob([(-44, 4), (-42, -22), (-16, -40), (16, -40), (42, -22), (44, 4), (22, 16), (-22, 16)])
    a.cast(body, 1, 4, 4, 0.3)
    a.clay(body, HEN, soft=12)
    a.line('M0 -38Q3 -22 0 -4', HEN[2], 3, 0.4, 1)
    for s in (-1, 1):
        leg = blob([(s * 12, 6), (s * 20, -14), (s * 38, -12), (s * 42, 4), (s * 30, 15), (s * 16, 15)])
        a.cast(leg, 1, 4, 3, 0.34)
        a.clay(leg, HEN, soft=7)
        a.pipe(f'M{s * 18} 10L{s * 5} 18', 'bone', 8)
    a.gloss(-16, -28, 12, 5, -20, 0.85)
    return scallions(a, ((-54, 8), (54, 8), (-48, -6)), 5)


def curd():
    a = Food()
    a.clay(el(0, 2, 71, 27), RED_BROTH, soft=8)
    a.shine('M-56 -2Q-40 -16 -14 -20', 4, 0.6)
    for x, y, s in ((-38, -4, 19), (-8, -14, 22), (30, -8, 20), (-20, 10, 19), (14, 10, 21), (48, 4, 14)):
        edge = blob(round_(x, y, s, s * 0.62, 0.14, int(x)))
        a.cast(edge, 1, 4, 3, 0.34)
        a.clay(edge, ('#FFFFFF', '#FFF8EC', '#E0C4B0'), soft=6)
        a.gloss(x - 5, y - 5, 6, 2, -14, 0.9)
    return chilli_rings(scallions(a, ((-52, 8), (40, 15), (4, -2)), 5), ((-30, 15), (26, -2)), 5)


def jujube(a, x, y, r=11, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.cast(el(0, 0, r * 1.2, r), 1, 4, 2, 0.34)
    a.clay(el(0, 0, r * 1.2, r), JUJUBE, soft=4)
    a.line(f'M{-r * 0.8} -2Q0 3 {r * 0.8} -1', '#5A1014', 2, 0.5)
    a.gloss(-r * 0.4, -r * 0.4, r * 0.3, r * 0.16, -20, 0.9)
    a.end()


def jujubes_and_leek():
    a = Food()
    [jujube(a, x, y, 10, t) for x, y, t in ((-50, 12, -16), (-30, 21, 10), (50, 12, 20))]
    for x, y, t in ((-6, 24, -10), (14, 25, 8), (34, 20, -16)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.clay(rr(-14, -6, 28, 12, 5), ('#FFFFEC', '#C8E88A', '#5E9E3A'), soft=3)
        a.end()
    a.pipe('M-6 -38Q16 -50 40 -40', ('#FBE6B8', '#DDB46A', '#9A6E2E'), 8)
    a.pipe('M38 -40l12 8M34 -42l14 -5', ('#FBE6B8', '#DDB46A', '#9A6E2E'), 4)
    return a


D.update(
    {
        'stone-pot': drawn(pot_body),
        'ginseng-chicken': hen(),
        'bean-curd': curd(),
        'ginseng-chicken-bubble': drawn(lambda a: (pot_body(a), embed(a, hen()))),
        'bean-curd-bubble': drawn(lambda a: (pot_body(a), embed(a, curd()))),
        'jujubes-and-leek': jujubes_and_leek(),
        'egg': drawn(
            lambda a: (
                a.cast(el(2, -4, 40, 20), 1, 4, 3, 0.35),
                a.clay(blob(round_(2, -7, 42, 21, 0.1)), 'egg-white', soft=5),
                a.clay(el(2, -14, 23, 17), 'yolk', soft=6),
                a.gloss(-6, -21, 7, 3, -18, 0.95),
            )
        ),
    }
)


# Rice cakes, rolled up

CURLS = ((-42, -12, -6), (0, -20, 2), (42, -12, 8), (-22, 14, -4), (24, 14, 6))


def curl(a, x, y, t, c, line):
    a.group(f'translate({x} {y}) rotate({t})')
    a.flat(el(2, 16, 22, 10), SHADE, 0.32, 3)
    a.clay(can2(0, -4, 22, 17, 14), c, soft=6)
    a.clay(el(0, -4, 22, 17), c, soft=4, shade=0.3)
    a.line('M17 -4C17 -20 -16 -20 -16 -3C-16 12 12 10 11 -3C10 -12 -9 -12 -9 -3C-9 4 4 4 4 -2', line, 3.4, 0.9)
    a.gloss(-8, -14, 7, 2, -14, 0.8)
    a.end()


D.update(
    {
        'rice-cake': drawn(lambda a: ([curl(a, x, y, t, CAKE, '#D8A04A') for x, y, t in CURLS], seeds(a, 0, -2, 58, 22, 12))),
        'purple-yam': drawn(
            lambda a: ([curl(a, x, y, t, YAM, '#F6E6FF') for x, y, t in CURLS], specks(a, 0, -2, 60, 24, 18, '#FFFFFF', 2.4))
        ),
    }
)


# Machines and ware


def dancheong(a, x0, x1, y, step=36):
    """Painted flowers and waves, as under the palace roofs."""
    for i, x in enumerate(range(x0, x1, step)):
        a.flat(el(x, y, 11), ('#FFE08A', '#FF9A6A')[i % 2])
        a.flat(el(x, y, 7), (CRIMSON[1], INDIGO[1])[i % 2])
        a.flat(el(x, y, 3), '#FFF6D8')
        for s in (-1, 1):
            a.line(f'M{x + s * 14} {y - 6}q{s * 4} 6 0 12', '#C8F0D4', 3, 0.9)


def cauldron():
    a = Food()
    a.drop(2, 138, 104, 13, 0.4, 7)
    a.vol(
        rr(-102, 40, 204, 98, 22),
        GRANITE,
        edge=10,
        flat=0.5,
        inner=lambda a: [a.line(d, GRANITE[2], 3, 0.55) for d in ('M-104 74H104', 'M-50 40V74', 'M50 40V74', 'M-76 74V140', 'M76 74V140')],
    )
    a.hole(rr(-46, 82, 92, 48, 20), ('#FFB04A', '#A83A1E', '#3A1420'), edge=9)
    a.vol(tub(0, 0, 100, 84, 56, 42, 24), 'iron', edge=12, flat=0.6, highlight=[(-76, 22, 6, 12, 8, 0.5)])
    a.vol(rr(-110, 20, 220, 28, 11), 'trim', edge=6)
    a.vol(el(0, 0, 101, 43), 'trim', edge=6)
    a.hole(el(0, 1, 90, 36), ('#6F6391', '#4A3F69', '#2B2145'), edge=9)
    return a


def cauldron_lid():
    return drawn(
        lambda a: (
            disc(a, 0, -4, 98, 10, ('#8B7DAE', '#4A3F69', '#2B2145'), k=0.43),
            dome(a, 0, -12, 76, 26, ('#8B7DAE', '#4A3F69', '#2B2145'), 0.4, shadow=0),
            a.vol(rr(-18, -56, 36, 18, 8), 'trim', edge=4),
        )
    )


def fire_place(shut=False):
    """One place of a long stove; the pot stands on its ring, and every second seam has a switch."""
    a = Food(560, 660)
    a.drop(2, 188, 98, 11, 0.38, 6)
    [a.vol(rr(x, 170, 26, 22, 7), 'iron', edge=4) for x in (-80, 54)]
    a.vol(rr(-98, 42, 196, 136, 3), 'paint', edge=8, flat=0.5)
    a.vol(rr(-99, 30, 198, 26, 4), 'trim', edge=5)
    a.vol(rr(-99, 164, 198, 14, 3), 'trim', edge=4)
    a.hole(rr(-54, 64, 108, 46, 20), ('#6A4A4A', '#3A2030', '#1E1020'), edge=9)
    dancheong(a, -18, 36, 138)
    a.vol(el(0, 36, 64, 20), 'iron', edge=5)
    a.hole(el(0, 36, 50, 14), ('#6A4A4A', '#3A2030', '#1E1020'), edge=6)
    if shut:
        pot_body(a)
        disc(a, 0, -2, 78, 8, WOOD, k=0.42)
        lock(a, 0, -16, 0.9)
    return a


def fire_switch():
    """Set into the front of the stove."""
    a = Food()
    a.vol(rr(-70, -27, 140, 54, 22), 'trim', edge=6)
    a.hole(rr(-62, -20, 124, 40, 17), BLACK, edge=6)
    for x, s in ((-40, 0.5), (40, 1)):
        a.flat(
            f'M{n(x - 9 * s)} {n(10 * s)}Q{n(x - 13 * s)} {n(-4 * s)} {x} {n(-17 * s)}Q{n(x + 13 * s)} {n(-4 * s)} {n(x + 9 * s)} {n(10 * s)}Z',
            '#FF8A2E',
        )
        a.flat(el(x, 4 * s, 4 * s, 6 * s), '#FFE98A')
    return a


def knob_():
    return drawn(
        lambda a: (
            a.cast(el(0, 0, 21), 1, 4, 3, 0.4),
            a.vol(el(0, 0, 21), BRASS, edge=6),
            a.vol(poly([(-5, -8), (20, -5), (27, 0), (20, 5), (-5, 8)], 3), CRIMSON, edge=2),
        )
    )


def roller():
    """Two rollers in a wooden frame; the dough comes out at (0, 0)."""
    a = Food()
    a.drop(2, 112, 84, 12, 0.38, 6)
    for x in (-82, 58):
        a.vol(rr(x, -74, 24, 186, 9), 'paint', edge=7)
    a.vol(rr(-92, -86, 184, 28, 12), 'paint', edge=7, inner=lambda a: dancheong(a, -66, 80, -72))
    a.vol(rr(-88, 74, 176, 30, 10), 'trim', edge=6)
    for y in (-34, -2):
        a.vol(rr(-64, y - 14, 128, 29, 13), WOOD, edge=7, highlight=[(-10, y - 7, 34, 3, 0, 0.6)])
    return a.hole(rr(-56, 22, 112, 44, 10), ('#FFF6E2', '#E8CFA6', '#A8814E'), edge=7)


def wheel():
    return drawn(
        lambda a: (
            a.vol(ring(0, 0, 27, 27, 7), 'trim', edge=4, rule='evenodd'),
            [
                a.pipe(f'M{n(-math.cos(t) * 21)} {n(-math.sin(t) * 21)}L{n(math.cos(t) * 21)} {n(math.sin(t) * 21)}', BRASS, 5)
                for t in (0, 1.05, 2.1)
            ],
            a.ball(0, 0, 7, CRIMSON),
        )
    )


def lacquer(w, h):
    a = Food()
    a.drop(2, h * 0.5, w * 0.44, 12, 0.34, 5)
    a.vol(rr(-w / 2, -h / 2 + 4, w, h, 16), 'trim', edge=6)
    a.vol(rr(-w / 2 + 4, -h / 2, w - 8, h - 4, 14), BLACK, edge=6)
    a.hole(rr(-w / 2 + 16, -h / 2 + 10, w - 32, h - 26, 10), CRIMSON, edge=6, opacity=0.5)
    for s in (-1, 1):
        a.flat(el(s * (w / 2 - 27), h / 2 - 22, 5), BRASS[0])
        a.flat(el(s * (w / 2 - 27), -h / 2 + 18, 5), BRASS[0])
    return a


D.update(
    {
        'iron-cauldron': cauldron(),
        'cauldron-lid': cauldron_lid(),
        'cauldron-fire': flames(30, 26),
        'fire-place': fire_place(),
        'fire-place-shut': fire_place(True),
        'flames': flames(40, 38),
        'pot-bubbles': bubbles(60, 20, ('#FFFFFF', '#FFF0CC', '#DDB87A'), 18),
        'fire-switch': fire_switch(),
        'switch-knob': knob_(),
        'switch-glow': drawn(lambda a: a.flat(el(40, 0, 24, 20), '#FFC24A', 0.7, 6)),
        'cake-roller': roller(),
        'roller-wheel': wheel(),
        'cake-dough': drawn(lambda a: a.clay(rr(-46, 12, 92, 44, 10), CAKE, soft=8)),
        'lacquer-tray': lacquer(222, 112),
        'cake-plate': brass_dish(178, 96, CELADON, ('#F2FBF4', '#CDE8DA', '#86B8A4')),
    }
)


# What the player taps


def laver(a, x, y, rx, ry):
    for i in range(5):
        q = poly(
            [
                (x - 46 + i * 3, y - 22 - i * 5),
                (x + 42 + i * 2, y - 24 - i * 5),
                (x + 48 + i * 2, y + 14 - i * 5),
                (x - 50 + i * 3, y + 16 - i * 5),
            ],
            4,
        )
        a.cast(q, 1, 3, 2, 0.35)
        a.clay(q, NORI, soft=4)


def hens(a, x, y, rx, ry):
    for u, v, k in ((-26, 0, 0.72), (28, -2, 0.72)):
        body = blob(
            [
                (x + u - 34 * k, y + v + 10),
                (x + u - 34 * k, y + v - 18),
                (x + u, y + v - 36),
                (x + u + 34 * k, y + v - 18),
                (x + u + 34 * k, y + v + 10),
                (x + u, y + v + 18),
            ]
        )
        a.cast(body, 1, 5, 4, 0.34)
        a.clay(body, ('#FFF0E0', '#F8D2B4', '#D0987A'), soft=9)
        a.pipe(f'M{x + u - 12} {y + v + 4}l-6 12M{x + u + 12} {y + v + 4}l6 12', ('#FFF0E0', '#F8D2B4', '#D0987A'), 9)
        a.gloss(x + u - 8, y + v - 20, 7, 3, -20, 0.8)


D.update(
    {
        'supply-seaweed': filled(basket, 158, laver),
        'supply-marinated-beef': filled(
            bowl,
            156,
            lambda a, x, y, rx, ry: (
                beef_strips(a, [(u, v - 6, i * 41 % 60 - 30) for i, (u, v) in enumerate(scatter(x, y, rx * 0.7, ry * 0.74, 13, 3))]),
                seeds(a, x, y - 4, 40, 14, 12),
            ),
            c=CELADON,
            h=0.42,
        ),
        'supply-prawns': filled(
            chest,
            160,
            lambda a, x, y, rx, ry: [
                prawn(a, x + u, y + v, 0.5, t, 'prawn-raw') for u, v, t in ((-32, -4, -10), (6, -10, 14), (38, -2, -8), (-8, 10, 6))
            ],
        ),
        'supply-cucumber-and-egg': filled(
            board, 160, lambda a, x, y, rx, ry: sticks(a, [(x + u, y + v, 0) for v in (-22, -12, -2, 8) for u in (-24, 24)])
        ),
        'supply-ginseng-chicken': filled(crate, 182, hens),
        'supply-bean-curd': filled(
            chest,
            182,
            lambda a, x, y, rx, ry: [
                block(a, x + u, y + v, 54, 22, ('#FFFFFF', '#FFF8EC', '#E0C8B4')) for u, v in ((-32, -2), (32, -4), (0, 12))
            ],
            ice=False,
        ),
        'supply-jujubes-and-leek': filled(
            bowl,
            166,
            lambda a, x, y, rx, ry: (
                [jujube(a, n_[0], n_[1] - 4, 11, i * 31) for i, n_ in enumerate(scatter(x - 18, y, rx * 0.52, ry * 0.7, 10, 3))],
                [a.pipe(f'M{x + 20 + i * 9} {y + 12}L{x + 34 + i * 9} {y - 34}', ('#FFFFEC', '#B8E07A', '#4E9236'), 9) for i in range(4)],
            ),
            c=ONGGI,
            h=0.42,
        ),
        'supply-egg': filled(
            basket,
            166,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 20, 17), 1, 5, 3, 0.32),
                    a.clay(el(x + u, y + v, 20, 17), ('#FFEAD2', '#F0BE94', '#B87A54'), soft=7),
                    a.gloss(x + u - 7, y + v - 7, 5, 3, -20, 0.9),
                )
                for u, v in ((-38, -8), (0, -14), (38, -8), (-20, 8), (20, 8))
            ],
        ),
        'supply-rice-cake': filled(
            chest,
            178,
            lambda a, x, y, rx, ry: [curl(a, x + u, y + v, t, CAKE, '#D8A04A') for u, v, t in ((-36, -8, 0), (36, -8, 4), (0, 4, -4))],
            ice=False,
        ),
        'supply-purple-yam': filled(
            crate,
            172,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({x + u} {y + v}) rotate({t})'),
                    a.cast(blob([(-30, 0), (-14, -15), (16, -13), (32, 2), (14, 14), (-16, 14)]), 1, 5, 3, 0.34),
                    a.clay(blob([(-30, 0), (-14, -15), (16, -13), (32, 2), (14, 14), (-16, 14)]), YAM, soft=7),
                    a.gloss(-6, -8, 10, 2.4, -8, 0.7),
                    a.end(),
                )
                for u, v, t in ((-30, -10, -14), (30, -10, 12), (0, 6, -4))
            ],
        ),
    }
)


# Cinnamon punch

GLASS = 'M-38 -104C-42 -70 -40 -40 -28 -16H28C40 -40 42 -70 38 -104ZM-20 -16H20L24 0H-24Z'
D['punch-cup'], D['punch-cup-filling'], D['punch-cup-front'] = tumbler(GLASS, -104, 38)
D['punch-top'] = drawn(
    lambda a: (
        [a.clay(blob([(x - 8, -86), (x, -93), (x + 8, -86), (x, -82)]), ('#FFF8DC', '#F0D89A', '#B89450'), soft=2) for x in (-18, -2, 14)],
        a.pipe('M10 -84L34 -146', ('#D08A5A', '#8E4A24', '#4E2010'), 10),
        a.clay(el(-22, -108, 19, 14), PERSIMMON, soft=5),
        a.line('M-34 -108Q-22 -100 -10 -108', '#C44E14', 2.4, 0.6),
        leaf(a, -22, -120, 16, 8, -60, SPROUT),
    )
)


def punch_table():
    """A porcelain bowl as big as a drum, on a palace table."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)
    for x in (-164, 136):
        a.vol(rr(x, -76, 28, 76, 10), CRIMSON, edge=7)
    a.vol(rr(-176, -80, 352, 34, 13), 'paint', edge=7, inner=lambda a: dancheong(a, -150, 170, -63))
    a.vol(rr(-182, -94, 364, 22, 10), 'trim', edge=5)
    for x in (-158, 134):
        a.vol(rr(x, -246, 24, 156, 9), CRIMSON, edge=6)
    a.hole(rr(-134, -238, 268, 146, 10), HANJI, edge=12, opacity=0.5)
    a.pipe('M-120 -130Q-50 -210 30 -180T126 -214', WOOD, 6)
    [
        a.flat(el(x, y, 8), c)
        for x, y, c in (
            (-70, -176, '#FF9EBC'),
            (-30, -196, '#FFC4D6'),
            (24, -184, '#FF9EBC'),
            (70, -186, '#FFC4D6'),
            (104, -206, '#FF9EBC'),
        )
    ]
    roof = 'M-204 -288Q-178 -258 -110 -274H110Q178 -258 204 -288Q196 -236 160 -232H-160Q-196 -236 -204 -288Z'
    a.cast(roof, 2, 6, 5, 0.35)
    a.vol(
        roof,
        ('#9CC0C8', '#4C7C8C', '#28485C'),
        edge=8,
        inner=lambda a: [a.line(f'M{x} -290V-240', '#28485C', 4, 0.5) for x in range(-182, 190, 28)],
    )
    for x in range(-154, 160, 28):
        a.ball(x, -236, 8, 'trim')
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -234, 18, 24, 6), BRASS, edge=4)
    bowl_ = basin(0, -372, 136, 108, 42, 0.5)
    a.cast(bowl_, 2, 5, 6, 0.35)
    a.vol(
        bowl_,
        ('#FFFFFF', '#F2F4FC', '#AEB8DC'),
        edge=14,
        flat=0.6,
        inner=lambda a: (
            a.line('M-140 -330Q0 -286 140 -330', INDIGO[1], 5),
            a.line('M-104 -296Q0 -262 104 -296', INDIGO[1], 4),
            [a.flat(el(x, y, 13, 8), INDIGO[1], 0.85) for x, y in ((-64, -304), (0, -294), (64, -304))],
        ),
        highlight=[(-98, -338, 8, 18, -14, 0.9)],
    )
    a.vol(el(0, -372, 137, 42), ('#FFFFFF', '#F2F4FC', '#AEB8DC'), edge=5)
    a.clay(el(0, -370, 124, 34), PUNCH, soft=10)
    [a.flat(el(x, y, 6, 3.6), '#FFE9BC') for x, y in scatter(0, -368, 100, 22, 12, 4)]
    return a


D.update(
    {
        'punch-table': punch_table(),
        'gourd': drawn(
            lambda a: (
                a.cast(el(0, 0, 36, 20), 1, 5, 4, 0.35),
                a.pipe('M28 -4Q58 -16 66 -46', ('#FBE0A0', '#DDA850', '#96682A'), 11),
                a.clay(el(0, 0, 36, 20), ('#FBE0A0', '#DDA850', '#96682A'), soft=8),
                a.hole(el(0, -2, 27, 13), PUNCH, edge=5),
            )
        ),
    }
)


# The palace


def throne_hall(a):
    a.flat(el(-170, -100, 40), '#FFFBE0', 0.95)
    hills(a, 30, '#A8C8D8', 1, 3, 110)
    hills(a, 66, '#6EA68E', 1, 7, 70)
    a.flat(rr(-340, 120, 680, 90, 2), '#E8DCC4')
    [a.flat(rr(-340, y, 680, 4, 1), '#CDBB9C', 0.7) for y in (140, 164)]
    a.flat(poly([(-190, 140), (-150, 104), (150, 104), (190, 140)], 3), '#DCD4E4')
    sights(a, ('landmark/seoul', 0, 142, 400))
    sights(a, ('map/tree-blossom', -274, 166, 130), ('map/tree-blossom', 272, 166, 130))


def wall_gate(a):
    a.flat(el(180, -110, 36), '#FFFBE0', 0.95)
    hills(a, 50, '#A8C8D8', 1, 9, 110)
    a.flat(rr(-340, 130, 680, 80, 2), '#8AC878')
    a.clay(rr(-340, 66, 680, 78, 3), GRANITE, soft=8)
    [a.line(f'M{x} {y}h40', GRANITE[2], 2, 0.5) for x in range(-330, 340, 50) for y in (90, 114)]
    roof(a, 0, 70, 720, 22, eaves=False)
    a.clay(rr(-96, 40, 192, 106, 4), GRANITE, soft=8)
    a.flat('M-34 146V96Q0 62 34 96V146Z', '#7A2E2A')
    hall(a, 0, 42, 250, 44)
    sights(a, ('map/tree-cloud-pine', -230, 182, 170), ('~map/tree-cloud-pine', 228, 184, 150))


SPRING = ('#9AD4F4', '#DDF2F8', '#FFEED8')
D['throne-hall'], D['wall-gate'] = window(SPRING, throne_hall, CRIMSON), window(SPRING, wall_gate, CRIMSON)
D['lanterns'] = lantern_line()


def beam():
    """A painted post between the windows."""
    a = Food(560, 800)
    a.vol(rr(-26, -250, 52, 400, 10), CRIMSON, edge=8)
    for y in (-180, 110):
        a.vol(rr(-32, y, 64, 46, 8), PINE, edge=5, inner=lambda a, y=y: dancheong(a, 0, 1, y + 23))
    return a


D['beam'] = beam()
D['jars'] = drawn(lambda a: (onggi(a, -62, -8, 84, 108), onggi(a, 64, -6, 76, 92), onggi(a, 2, 4, 68, 78)))

D['table-end'] = table_end('fan -74', 'flowers 56 rose')

save_restaurant('050-palace-kitchen', D, sys.argv[1:])
