"""The painted truck at the India Gate: tandoori chicken, samosas, modaks, rose lemonade."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled, flames, tumbler
from food.delhi import (
    BRASS,
    CLAY,
    CREAM,
    LEAF,
    MARBLE,
    ROSE,
    SAFFRON,
    STEEL,
    TAMARIND,
    TEAK,
    arch,
    coriander,
    green_chilli,
    katori,
    marigold,
    onion_ring,
)
from food.shapes import bead, capsule, citrus, cob, cube, disc, dome, leaf, pour, rice, round_, scatter, specks, wedge
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot, within
from kitchen.parts import glass

TANDOORI = ('#FF9A5A', '#E2421A', '#8E180C')
RAW = ('#FFE0D2', '#F7B6A2', '#D0766A')
PASTRY = ('#FFE6A0', '#F2B24A', '#B46A1E')
RICE_DOUGH = ('#FFFFFF', '#FBF4E6', '#D8C2A6')
SUN = ('#FFE884', '#FBB51E', '#C46E0C')
GREEN = ('#9AE87A', '#22A054', '#0C5A34')
RED = ('#FF8A6E', '#EE3428', '#9C1626')
BLUE = ('#8AC8FF', '#2B7FE0', '#163E92')
BELL = ('#F2ECFA', '#A8A0BE', '#544A70')
D = {}


# Tandoori chicken


def leg(a, x, y, turn, c, charred=True, k=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    capsule(a, 52, 2, 92, 8, 14, 'bone')
    a.ball(97, 2, 9, 'bone')
    a.ball(97, 14, 9, 'bone')
    meat = 'M66 -12C40 -20 24 -42 -14 -42C-56 -42 -72 -14 -62 12C-50 40 -4 42 24 28C42 18 52 18 66 16Z'
    a.cast(meat, 3, 7, 4, 0.42)

    def grilled():
        for u, v, l in ((-44, -14, 26), (-20, -26, 40), (8, -18, 34)):
            a.line(f'M{u} {v}l{l * 0.45} {l}', '#4A1510', 8, 0.7, 1.6)
        specks(a, -10, 0, 52, 34, 22, '#FFC24A', 2.6)

    a.clay(meat, c, soft=14, inside=grilled if charred else None)
    a.gloss(-32, -26, 17, 6, -18, 0.85)
    a.gloss(10, -24, 9, 4, 24, 0.7)
    a.end()
    return a


def legs(c, charred=True):
    return leg(leg(Food(), -18, -30, -8, c, charred, 0.88), 0, 10, 14, c, charred, 0.88)


def glaze_():
    a = Food()
    for pts in (
        [(-50, -56), (-30, -60), (-14, -50), (-20, -42), (-26, -30), (-34, -44)],
        [(-34, -12), (-8, -18), (16, -8), (10, 2), (4, 16), (-4, 4), (-22, 2)],
    ):
        pour(a, pts, ('#FFD08A', '#FF8A2E', '#C8420E'), soft=4)
    return coriander(a, ((-48, -34), (6, -42), (-34, 14), (24, 8), (-8, -4)), 10)


def onions(a=None):
    a = a or Food()
    for x, y, r, t in ((-76, 24, 22, -12), (-52, 36, 20, 14), (-88, 6, 17, 30)):
        onion_ring(a, x, y, r, t)
    wedge(a, -30, 40, 24, 'lemon', 10)
    return a


def chutney():
    return drawn(
        lambda a: (
            katori(a, 72, -56, 38, ('#C8F08A', '#6EB83A', '#2E7426'), BRASS),
            a.shine('M46 -60Q58 -70 74 -70', 4, 0.8),
            bead(a, 76, -54, 5, 4, RED),
            bead(a, 62, -50, 4, 3.4, RED),
        )
    )


def corn():
    a = Food()
    a.group('translate(-36 -62) rotate(-26)')
    [leaf(a, -46, v, 60, 20, t, LEAF) for v, t in ((-8, 200), (6, 168))]
    a.end()
    cob(a, -30, -64, 118, 22, -26)
    [a.flat(el(x, y, 5, 3), RED[1], 0.85) for x, y in ((-58, -52), (-34, -68), (-10, -72), (8, -84), (-22, -54))]
    return a


D.update(
    {
        'tandoori-chicken': legs(TANDOORI),
        'tandoori-chicken-raw': legs(('#FFB08A', '#F0703E', '#A83418'), False),
        'tandoori-chicken-grill': legs(TANDOORI),
        'marinade': glaze_(),
        'onions-lemon': onions(),
        'mint-chutney': chutney(),
        'masala-corn': corn(),
        'plain-chicken': leg(Food(), 0, 0, 8, RAW, False),
        'brushed-chicken': leg(Food(), 0, 0, 8, ('#FFB08A', '#F0602E', '#A82C14'), False),
    }
)


# Samosas


def samosa(a, x, y, s, turn=0, c=PASTRY):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    edge = blob(
        [
            (0, -s * 1.06),
            (s * 0.34, -s * 0.7),
            (s * 0.96, s * 0.34),
            (s * 0.8, s * 0.66),
            (0, s * 0.78),
            (-s * 0.8, s * 0.66),
            (-s * 0.96, s * 0.34),
            (-s * 0.34, -s * 0.7),
        ],
        0.42,
    )
    a.cast(edge, 3, 7, 4, 0.42)

    def crisp():
        specks(a, 0, 0, s * 0.7, s * 0.6, 18, '#A85A16', 2.6, 3)
        a.line(f'M0 {n(-s)}Q{n(s * 0.16)} {n(-s * 0.1)} {n(-s * 0.1)} {n(s * 0.6)}', c[2], 4, 0.5, 1.6)
        [a.flat(el(u * s, v * s, s * 0.16, s * 0.08), '#FFF6C8', 0.7, 1.5) for u, v in ((-0.4, 0.1), (0.36, 0.2), (0.04, -0.5))]

    a.clay(edge, c, soft=s * 0.24, inside=crisp)
    for i in range(-4, 5):
        a.line(f'M{n(i * s * 0.18)} {n(s * 0.76 - abs(i) * 1.2)}l3 -9', c[2], 3.4, 0.65)
    a.gloss(-s * 0.34, -s * 0.3, s * 0.12, s * 0.34, 28, 0.7)
    a.end()


def samosas(c=PASTRY):
    a = Food()
    samosa(a, -36, -28, 43, -8, c)
    samosa(a, 38, -28, 42, 10, c)
    samosa(a, 0, 6, 46, 2, c)
    return a


def tamarind():
    a = Food()
    pour(
        a,
        [
            (-42, -44),
            (-24, -58),
            (-4, -40),
            (20, -56),
            (46, -42),
            (34, -28),
            (42, -6),
            (26, -12),
            (12, -22),
            (10, 4),
            (2, 22),
            (-8, 0),
            (-18, -18),
            (-30, -8),
            (-36, -24),
        ],
        TAMARIND,
        soft=6,
    )
    return a


def chickpeas():
    a = Food()
    for i, (x, y) in enumerate(
        ((-78, 16), (-60, 28), (-40, 34), (-84, 30), (-62, 10), (42, 36), (62, 30), (80, 18), (62, 14), (84, 32), (-20, 40), (22, 42))
    ):
        a.cast(el(x, y, 11, 10), 1, 4, 2, 0.38)
        a.clay(el(x, y, 11, 10), ('#FFE08A', '#E8A42E', '#9E5E12'), soft=4)
        a.line(f'M{x - 2} {y - 7}q4 3 2 8', '#A8660E', 1.8, 0.7)
    return coriander(a, ((-50, 20), (52, 24)), 9)


def yoghurt():
    a = Food()
    pour(a, [(-30, -54), (0, -70), (32, -56), (28, -40), (36, -22), (18, -28), (2, -36), (-2, -16), (-14, -30), (-34, -28)], CREAM, soft=7)
    for x, y in ((-16, -52), (2, -58), (18, -48), (-2, -44), (10, -38), (-22, -42)):
        bead(a, x, y, 5.6, 5, ('#FF9AB4', '#D8184E', '#7E0A30'))
    return a


D.update(
    {
        'samosas': samosas(),
        'samosas-raw': samosas(('#FFFBEE', '#F8E6C2', '#D2AC7A')),
        'samosas-grill': samosas(),
        'tamarind': tamarind(),
        'chickpeas': chickpeas(),
        'yoghurt': yoghurt(),
    }
)


# Modaks


def modak_(a, x, y, r, c=RICE_DOUGH):
    edge = f'M{n(x - r)} {n(y - r * 0.1)}C{n(x - r * 1.06)} {n(y - r * 0.86)} {n(x - r * 0.24)} {n(y - r * 0.98)} {n(x)} {n(y - r * 1.82)}C{n(x + r * 0.24)} {n(y - r * 0.98)} {n(x + r * 1.06)} {n(y - r * 0.86)} {n(x + r)} {n(y - r * 0.1)}C{n(x + r * 0.9)} {n(y + r * 0.4)} {n(x - r * 0.9)} {n(y + r * 0.4)} {n(x - r)} {n(y - r * 0.1)}Z'
    a.cast(edge, 2, 6, 4, 0.4)

    def pleats():
        for i in range(-3, 4):
            a.line(
                f'M{n(x)} {n(y - r * 1.76)}Q{n(x + i * r * 0.24)} {n(y - r * 0.9)} {n(x + i * r * 0.32)} {n(y + r * 0.26)}',
                c[2],
                r * 0.08,
                0.65,
                r * 0.02,
            )
            a.line(
                f'M{n(x + 2)} {n(y - r * 1.7)}Q{n(x + i * r * 0.24 + r * 0.08)} {n(y - r * 0.9)} {n(x + i * r * 0.32 + r * 0.09)} {n(y + r * 0.26)}',
                '#FFFFFF',
                r * 0.06,
                0.8,
                r * 0.02,
            )
        a.flat(el(x, y - r * 1.6, r * 0.2, r * 0.34), SAFFRON[1], 0.75, r * 0.1)

    a.clay(edge, c, soft=r * 0.24, inside=pleats)
    a.gloss(x - r * 0.5, y - r * 0.5, r * 0.13, r * 0.3, 14, 0.9)


def modaks():
    a = Food()
    a.drop(2, 30, 78, 11, 0.3, 5)
    for x, y, l, w, t in ((-84, 12, 170, 50, -3), (-60, 24, 140, 34, 6)):
        leaf(a, x, y, l, w, t, LEAF)
    modak_(a, -38, 4, 33)
    modak_(a, 40, 4, 33)
    modak_(a, 0, 18, 37)
    return a


D.update(
    {
        'modaks': modaks(),
        'modaks-portion': drawn(lambda a: modak_(a, 0, 0, 40)),
        'modaks-raw': drawn(lambda a: [modak_(a, x, y, 26, ('#F6FBFF', '#DCE4EC', '#9EACBE')) for x, y in ((-34, -4), (34, -4), (0, 10))]),
        'modaks-grill': drawn(lambda a: [modak_(a, x, y, 28) for x, y in ((-36, -4), (36, -4), (0, 12))]),
    }
)


# The truck's paint


def flower(a, x, y, r, c=RED, heart=SUN):
    for t in range(0, 360, 60):
        a.flat(el(x + math.cos(math.radians(t)) * r * 0.62, y + math.sin(math.radians(t)) * r * 0.62, r * 0.42), c[1])
    for t in range(30, 390, 60):
        a.flat(el(x + math.cos(math.radians(t)) * r * 0.4, y + math.sin(math.radians(t)) * r * 0.4, r * 0.2), c[0])
    a.flat(el(x, y, r * 0.3), heart[1])


def painted(a, x0, x1, y, r=11, colours=(RED, BLUE, GREEN)):
    """A band of flowers and leaves, as on every truck."""
    for i, x in enumerate(range(x0 + r, x1, r * 4)):
        flower(a, x, y, r, colours[i % len(colours)], SUN if colours[i % len(colours)] != SUN else RED)
        if x + r * 2 < x1:
            leaf(a, x + r * 1.3, y, r * 1.4, r * 0.8, 0, GREEN, False, False)


# Machines


def drum(shut=False):
    """Half an oil drum full of coals; a place for one pair of legs at (0, 0)."""
    a = Food()
    a.drop(2, 118, 96, 13, 0.38, 7)
    for x in (-70, 48):
        a.vol(rr(x, 74, 22, 46, 7), 'iron', edge=5)
    body = 'M-96 -8H96C96 52 62 92 0 92C-62 92 -96 52 -96 -8Z'
    a.vol(
        body,
        'paint',
        edge=13,
        flat=0.6,
        inner=lambda a: (a.flat(rr(-100, 18, 200, 36, 2), GREEN[1]), painted(a, -84, 90, 36, 10, (RED, SUN))),
    )
    a.vol(rr(-100, -52, 200, 94, 26), 'trim', edge=8, flat=0.5)
    pit = rr(-88, -42, 176, 74, 18)
    a.hole(pit, 'iron', edge=12)

    def coal():
        [
            cube(
                a, x, y, 25 + i % 3 * 4, ('#8B7DAE', '#56497A', '#2F2450') if i % 3 else ('#FFB04A', '#E0541E', '#8E1E1E'), i * 37, soft=0.3
            )
            for i, (x, y) in enumerate(scatter(0, -4, 84, 34, 26, 5))
        ]

    within(a, pit, coal)
    if shut:
        lid = 'M-92 -2C-92 -62 -50 -78 0 -78C50 -78 92 -62 92 -2Q0 24 -92 -2Z'
        a.cast(lid, 2, 6, 5, 0.45)
        a.vol(lid, 'paint', edge=13, flat=0.6, highlight=[(-48, -46, 20, 7, -24, 0.6)])
        a.vol(rr(-26, -90, 52, 15, 7), 'trim', edge=4)
        lock(a, 0, -34, 0.9)
        return a
    for x in (-62, -31, 0, 31, 62):
        a.line(f'M{x + 2} -38V30', '#1E1434', 8, 0.4, 2)
        a.pipe(f'M{x} -44V34', BELL, 6)
    return a


def embers():
    a = Food()
    pit = rr(-86, -40, 172, 70, 16)
    within(
        a,
        pit,
        lambda: (
            a.flat(pit, a.rad([(0, '#FFB23E', 0.75), (0.7, '#F5521E', 0.5), (1, '#8E1E2E', 0.3)], 0.5, 0.5, 0.7)),
            [a.flat(el(x, y, 8, 6), '#FFE07A', 0.8, 3) for x, y in scatter(0, -4, 74, 28, 13, 7)],
        ),
    )
    return a


def brush_tray():
    a = Food()
    a.drop(2, 50, 92, 12, 0.38, 6)
    a.vol(rr(-98, -46, 196, 98, 24), 'trim', edge=7, flat=0.5)
    a.vol(
        rr(-92, -44, 184, 86, 21),
        RED,
        edge=6,
        inner=lambda a: [flower(a, x, y, 10, SUN, BLUE) for x, y in ((-72, -26), (72, -26), (-72, 24), (72, 24))],
    )
    return a.hole(el(0, 0, 66, 30), MARBLE, edge=6, opacity=0.3)


def pastry_brush():
    """It brushes at (0, 0)."""
    a = Food()
    a.pipe('M8 -30L46 -108', TEAK, 14)
    a.vol(rr(-20, -42, 46, 20, 7), 'steel', edge=4)
    for i in range(-4, 5):
        a.pipe(f'M{n(3 + i * 4.6)} -26Q{n(i * 5.4)} -8 {n(i * 6)} 5', ('#FFF6E0', '#E8C89A', '#A87A4A'), 5.6)
    a.flat(el(0, 4, 27, 8), '#E8501E', 0.9, 2)
    return a


def fryer():
    """A deep pan over a gas ring, with its strainer."""
    a = Food()
    a.drop(2, 120, 110, 13, 0.38, 7)
    a.vol(rr(-106, 50, 212, 72, 18), 'paint', edge=9, inner=lambda a: painted(a, -92, 100, 96, 10, (GREEN, RED, BLUE)))
    a.vol(rr(-110, 44, 220, 20, 9), 'trim', edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 106} 0C{s * 136} -12 {s * 136} 28 {s * 102} 20', 'trim', 10)
    a.vol(basin(0, 2, 114, 56, 46, 0.5), 'iron', edge=13, flat=0.6, highlight=[(-86, 32, 5, 12, -36, 0.6)])
    a.vol(ring(0, 2, 115, 47, 9, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 3, 105, 41), 'iron', edge=8)
    a.clay(el(0, 7, 100, 35), ('#FFE58A', '#F2AE2E', '#B8701A'), soft=8)
    return a.shine('M-80 2Q-50 -16 -10 -20', 5, 0.7)


def mould():
    """Tin moulds that give the dumplings their pleats; dough is shaped at (0, 0)."""
    a = Food()
    a.drop(2, 50, 88, 12, 0.38, 6)
    a.vol(rr(-94, -42, 188, 94, 22), 'trim', edge=7, flat=0.5)
    a.vol(rr(-88, -40, 176, 82, 19), SUN, edge=6)
    for x, y in ((-52, -10), (0, -16), (52, -10)):
        a.hole(el(x, y, 24, 17), BRASS, edge=6)
        for t in range(0, 360, 45):
            a.line(f'M{x} {y}L{n(x + math.cos(math.radians(t)) * 22)} {n(y + math.sin(math.radians(t)) * 15)}', BRASS[2], 2, 0.6)
    for x in (-26, 26):
        flower(a, x, 24, 8, RED)
    return a


def steamer():
    a = Food()
    a.drop(2, 122, 104, 13, 0.38, 7)
    a.vol(rr(-94, 66, 188, 58, 16), 'paint', edge=9, inner=lambda a: painted(a, -80, 90, 104, 9, (BLUE, RED)))
    a.hole(rr(-48, 78, 96, 16, 7), 'iron', edge=4)
    for s in (-1, 1):
        a.pipe(f'M{s * 98} 20C{s * 128} 12 {s * 128} 52 {s * 96} 46', 'trim', 10)
    a.vol(
        tub(0, 0, 104, 94, 78, 44, 20),
        STEEL,
        edge=12,
        flat=0.6,
        inner=lambda a: a.line('M-120 36Q0 76 120 36', RAMP['trim'][1], 26),
        highlight=[(-76, 28, 6, 16, 6, 0.8)],
    )
    a.vol(ring(0, 0, 106, 45, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 97, 39), 'steel', edge=9)
    return a.clay(
        blob([(-82, 4), (-40, -24), (40, -26), (84, 2), (44, 28), (-40, 28)]),
        LEAF,
        soft=6,
        inside=lambda: a.line('M-82 4H84', '#EAFFC0', 3, 0.7),
    )


def steamer_lid():
    a = Food()
    disc(a, 0, 0, 102, 9, STEEL, k=0.42)
    dome(a, 0, -8, 78, 34, STEEL, 0.4, shadow=0)
    flower(a, 0, -26, 13, RED)
    a.vol(rr(-15, -60, 30, 18, 8), 'paint', edge=4)
    return a


def paper_plate(w, h, c):
    """A scalloped plate in the truck's colours."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 13, 0.34, 5)
    a.vol(el(0, 5, w / 2, h / 2), 'trim', edge=5)
    edge = blob(
        [
            (math.cos(i * math.pi / 16) * (w / 2 - (3 if i % 2 else 10)), math.sin(i * math.pi / 16) * (h / 2 - (2 if i % 2 else 7)))
            for i in range(32)
        ]
    )
    a.vol(edge, c, edge=6)
    for i in range(12):
        t = i * math.pi / 6
        a.flat(el(math.cos(t) * (w / 2 - 20), math.sin(t) * (h / 2 - 13), 6, 4), ('#FFFFFF', SUN[0])[i % 2])
    return a.hole(el(0, 1, w / 2 - 32, h / 2 - 21), CREAM, edge=5, opacity=0.25)


D.update(
    {
        'drum': drum(),
        'drum-shut': drum(True),
        'embers': embers(),
        'brush-tray': brush_tray(),
        'pastry-brush': pastry_brush(),
        'samosa-pan': fryer(),
        'fryer-fire': flames(54, 22),
        'oil-bubbles': bubbles(86, 27, ('#FFF3B8', '#FFD25A', '#D8942A'), 24),
        'mould': mould(),
        'mould-press': drawn(
            lambda a: (
                a.cast(el(0, 12, 84, 26), 1, 5, 4, 0.35),
                a.vol(el(0, 12, 84, 26), 'steel', edge=6),
                a.vol(el(0, 4, 80, 24), STEEL, edge=5),
                a.vol(rr(-13, -34, 26, 38, 10), RED, edge=5),
                a.ball(0, -38, 15, RED),
            )
        ),
        'steamer': steamer(),
        'steamer-lid': steamer_lid(),
        'steamer-fire': flames(40, 20),
        'red-plate': paper_plate(226, 114, RED),
        'green-plate': paper_plate(186, 100, GREEN),
        'modak-plate': paper_plate(270, 132, BLUE),
    }
)


# What the player taps


def marinade_bowl(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, ('#FF9A5A', '#E2421A', '#8E180C'))
    coriander(a, ((x - 26, y + 2), (x + 16, y + 10)), 9)
    a.group(f'translate({x + 14} {y + 4}) rotate(8) scale(.74)')
    embed(a, D['pastry-brush'])
    a.end()


def modak_dough(a, x, y, rx, ry):
    rice(a, x - 26, y + 8, 40, 32, k=0.4, m=50)
    a.clay(blob(round_(x + 34, y - 4, 32, 20, 0.05)), ('#FFD89A', '#E09A3E', '#96581A'), soft=6)
    for i, (u, v) in enumerate(scatter(x + 34, y - 6, 26, 15, 16, 3)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 51})')
        a.flat(rr(-7, -2, 14, 4, 2), '#FFFDF2')
        a.end()


D.update(
    {
        'supply-tandoori-chicken': filled(
            chest,
            164,
            lambda a, x, y, rx, ry: [leg(a, x + u, y + v, t, RAW, False, 0.46) for u, v, t in ((-26, -10, -6), (20, -6, 8), (-8, 10, 2))],
            ice=True,
        ),
        'supply-marinade': filled(bowl, 160, marinade_bowl, c=CLAY, h=0.42),
        'supply-onions-lemon': filled(
            basket,
            156,
            lambda a, x, y, rx, ry: (
                [
                    (
                        a.cast(el(x + u, y + v, 21, 19), 1, 4, 3, 0.3),
                        a.clay(el(x + u, y + v, 21, 19), ('#F0A8CE', '#B04A88', '#6A1E54'), soft=7),
                    )
                    for u, v in ((-38, -6), (-4, -14), (-22, 8))
                ],
                wedge(a, x + 34, y - 10, 24, 'lemon', -10),
                wedge(a, x + 26, y + 10, 24, 'lemon', 12),
            ),
        ),
        'supply-mint-chutney': filled(
            pot,
            172,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#C8F08A', '#6EB83A', '#2E7426')),
                [leaf(a, x + u, y + v, 32, 13, t, LEAF) for u, v, t in ((-18, 8, -20), (6, 2, 24))],
            ),
            c=BRASS,
        ),
        'supply-masala-corn': filled(
            crate, 156, lambda a, x, y, rx, ry: [cob(a, x + u, y + 2, 76, 16, -84 + u * 0.2) for u in (-44, -14, 16, 46)]
        ),
        'supply-samosas': filled(
            crate,
            158,
            lambda a, x, y, rx, ry: [
                samosa(a, x + u, y + v, 25, t, ('#FFFBEE', '#F8E6C2', '#D2AC7A'))
                for u, v, t in ((-38, -8, -8), (4, -12, 6), (42, -6, 12), (-18, 8, 2), (24, 10, -6))
            ],
        ),
        'supply-tamarind': filled(pot, 166, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, TAMARIND), c='paint'),
        'supply-chickpeas': filled(
            bowl,
            150,
            lambda a, x, y, rx, ry: [
                (a.cast(el(u, v, 10, 9), 1, 3, 2, 0.3), a.clay(el(u, v, 10, 9), ('#FFE08A', '#E8A42E', '#9E5E12'), soft=4))
                for u, v in scatter(x, y - 6, rx * 0.84, ry * 0.84, 26, 3)
            ],
            c=BLUE,
            h=0.42,
        ),
        'supply-yoghurt': filled(
            bowl,
            150,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, CREAM),
                [bead(a, u, v, 6, 5, ('#FF9AB4', '#D8184E', '#7E0A30')) for u, v in scatter(x + 12, y + 4, 26, 9, 9, 3)],
            ),
            c=GREEN,
            h=0.42,
        ),
        'supply-modaks': filled(board, 196, modak_dough),
    }
)


# Rose lemonade

GLASS = 'M-36 -122H36C38 -96 26 -88 30 -60L34 -8Q33 0 24 0H-24Q-33 0 -34 -8L-30 -60C-26 -88 -38 -96 -36 -122Z'
D['rose-glass'], D['rose-glass-filling'], D['rose-glass-front'] = tumbler(GLASS, -122, 36)


def rose_top():
    a = Food()
    [cube(a, x, y, 22, ('#FFFFFF', '#FFE0EC', '#F2A0BE'), t) for x, y, t in ((-14, -92, 20), (12, -88, 50), (0, -70, 8))]
    a.pipe('M8 -84L26 -168', GREEN, 8)
    citrus(a, -30, -122, 27, 'lime', k=1, h=2)
    leaf(a, 2, -118, 32, 14, -40, LEAF)
    leaf(a, 0, -118, 28, 13, -100, LEAF)
    return a


def lemonade_cab():
    """The driver's cab, with the lemonade on its roof."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)
    for x in (-118, 118):
        a.ball(x, -14, 27, 'iron')
        a.ball(x, -14, 12, 'steel')
    a.vol(rr(-172, -74, 344, 56, 18), 'paint', edge=8, inner=lambda a: painted(a, -90, 100, -46, 12, (RED, BLUE, GREEN)))
    a.vol(rr(-178, -90, 356, 24, 11), 'trim', edge=6)
    for x in (-148, 148):
        a.vol(el(x, -46, 17), 'trim', edge=4)
        a.flat(el(x, -46, 11), '#FFF3B0')
    a.vol(rr(-164, -246, 328, 164, 22), GREEN, edge=9)
    pane = rr(-140, -230, 280, 140, 16)
    a.hole(pane, ('#FFE6F0', '#F6A8C4', '#B04A78'), edge=10)
    a.vol(
        rr(-180, -262, 360, 32, 14),
        'paint',
        edge=7,
        inner=lambda a: [
            a.flat(poly([(x, -250), (x + 11, -258), (x + 22, -250), (x + 11, -240)], 2), RED[1]) for x in range(-170, 170, 30)
        ],
    )
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -232, 18, 24, 6), BRASS, edge=4)
    jar_ = 'M-84 -268H84C124 -290 124 -386 84 -408H-84C-124 -386 -124 -290 -84 -268Z'
    a.flat(jar_, '#E6F6FC', 0.9)
    within(
        a,
        jar_,
        lambda: (a.clay(rr(-130, -376, 260, 120, 10), ('#FFC0D6', '#F2558E', '#A81E56'), soft=16), a.flat(el(0, -374, 112, 10), '#FFE0EC')),
    )
    glass(a, jar_, 8, 0.05)
    a.shine('M-96 -372Q-108 -336 -98 -300', 7, 0.8)
    a.vol(rr(-92, -428, 184, 26, 11), 'trim', edge=5)
    return a


def jar_fruit():
    a = Food()
    for x, y, k in ((-58, -6, 'lime'), (10, 16, 'lemon'), (64, -8, 'lime')):
        citrus(a, x, y, 23, k, k=0.95, h=2)
    for x, y, t in ((-22, -26, 20), (38, -30, 130), (-80, 22, -40)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.clay(blob([(-13, 0), (-5, -10), (8, -9), (14, 0), (5, 9), (-8, 8)]), ROSE, soft=4)
        a.end()
    return a


D.update({'rose-top': rose_top(), 'lemonade-cab': lemonade_cab(), 'jar-fruit': jar_fruit()})


# The open hatch: lawns and the gate at dusk


def rickshaw(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(0, 3, 92, 8), '#2A1648', 0.4, 5)
    for u in (-56, 50):
        a.ball(u, -14, 18, 'iron')
        a.ball(u, -14, 8, 'steel')
    a.vol(blob([(-92, -22), (-84, -56), (-50, -66), (84, -62), (90, -22), (40, -14), (-60, -14)], 0.3), GREEN, edge=7)
    a.vol(blob([(-66, -64), (-52, -112), (40, -118), (82, -102), (88, -60), (40, -60)], 0.3), SUN, edge=8)
    a.flat(rr(-46, -104, 40, 40, 8), '#BFE8FA')
    a.flat(rr(6, -102, 50, 40, 8), '#3E2A5A', 0.8)
    a.ball(-84, -42, 8, 'honey')
    a.end()


def gate(a):
    a.flat(el(0, 20, 190, 120), '#FFE6A0', 0.45, 30)
    for x, y, w in ((-240, -120, 70), (220, -96, 84), (120, -150, 50)):
        a.flat(el(x, y, w, 10), '#FFD2DC', 0.6, 4)
    stone = ('#FFE0B0', '#E8AE74', '#A8683E')
    for x in (-116, 54):
        a.clay(rr(x, -60, 62, 220, 3), stone, soft=8)
        a.flat(arch(x + 31, 12, 60, 80, 132, 1), '#7A4A4A', 0.6)
    a.clay(rr(-122, -100, 244, 46, 3), stone, soft=7)
    a.clay(rr(-96, -122, 192, 26, 3), stone, soft=5)
    a.clay(rr(-62, -142, 124, 22, 3), stone, soft=5)
    a.flat(rr(-130, -66, 260, 10, 3), stone[0])
    a.flat(rr(-130, -104, 260, 9, 3), stone[0])
    for x in (-300, -258, -214, 210, 256, 304):
        a.ball(x, 118, 32, ('#8AC86A', '#3E8A4A', '#1E5636'))
    a.flat(rr(-340, 138, 680, 70, 2), '#5FA84E')
    a.flat(poly([(-54, 138), (54, 138), (120, 210), (-120, 210)], 2), '#F2C79A')


def avenue(a):
    a.flat(el(-150, -40, 60), '#FFF0B8', 0.9, 8)
    for x, top, w in ((-340, 10, 110), (-210, -30, 90), (110, -10, 100), (230, -50, 120)):
        a.flat(rr(x, top, w, 200, 4), '#8A5AA0', 0.75)
        [a.flat(rr(x + u, top + v, 13, 17, 3), '#FFE08A', 0.9) for u in range(14, w - 14, 24) for v in range(16, 110, 30)]
    for x in (-290, -60, 60, 300):
        a.pipe(f'M{x} 150V40', TEAK, 9)
        a.ball(x, 26, 44, ('#8AC86A', '#3E8A4A', '#1E5636'), 36)
    a.flat(rr(-340, 136, 680, 70, 2), '#6A4A82')
    a.line('M-330 178H340', '#FFE9A8', 5, 0.6)
    rickshaw(a, -130, 172, 0.94)
    rickshaw(a, 180, 178, 0.8)


def hatch(draw):
    """A side of the truck that folds up; (0, 0) is its middle."""
    a = Food(900, 800)
    a.vol(rr(-356, -214, 712, 432, 22), SUN, edge=9)
    painted(a, -340, 350, 200, 12, (RED, BLUE, GREEN))
    for side in (-1, 1):
        [flower(a, side * 340, y, 12, (RED, GREEN, BLUE)[i % 3]) for i, y in enumerate(range(-120, 190, 44))]
    pane = rr(-322, -196, 644, 378, 18)
    a.line(pane, RED[1], 12)
    within(
        a,
        pane,
        lambda: (
            a.flat(pane, a.lin([(0, '#6A4AB0'), (0.5, '#F08AA0'), (1, '#FFD07A')], 0, 0, 0, 1)),
            draw(a),
            a.line(pane, SHADE, 22, 0.3, 7),
        ),
    )
    for i, x in enumerate(range(-356, 356, 51)):
        strip_ = f'M{x} -222H{x + 51}V-150Q{x + 25} -124 {x} -150Z'
        a.cast(strip_, 0, 5, 4, 0.25)
        a.clay(strip_, RED if i % 2 else CREAM, soft=7)
    a.vol(rr(-364, -230, 728, 18, 8), GREEN, edge=4)
    return a


def charm():
    """A lemon and chillies on a string, against bad luck on the road."""
    a = Food(560, 800)
    a.pipe('M0 -60V150', ('#F2E0C0', '#B8946A', '#7A5A3A'), 4)
    for i, y in enumerate((14, 32, 50, 68, 86)):
        green_chilli(a, -2, y, 54, 152 if i % 2 else 28)
    a.cast(el(0, 124, 27, 24), 2, 5, 3, 0.35)
    a.clay(el(0, 124, 27, 24), 'lemon', soft=9).gloss(-9, 115, 8, 5)
    a.ball(0, 160, 9, 'iron')
    marigold(a, 0, -6, 17)
    return a


def pompoms():
    """Wool tassels along the edge of the roof."""
    a = Food(1100, 600)
    for i, x in enumerate(range(-384, 400, 48)):
        c = (RED, SUN, GREEN, BLUE, ROSE)[i % 5]
        a.pipe(f'M{x} -8V16', c, 4)
        a.ball(x, 26, 15, c)
        for u in (-7, 0, 7):
            a.line(f'M{x + u * 0.6} 38L{x + u} 60', c[1], 4)
    a.vol(rr(-402, -16, 804, 15, 7), SUN, edge=4)
    return a


D.update({'gate': hatch(gate), 'avenue': hatch(avenue), 'charm': charm(), 'pompoms': pompoms()})


# On the table


def toy_truck():
    """The truck itself, as its driver has carved it."""
    a = Food()
    a.drop(2, -2, 140, 12, 0.38, 6)
    bed = rr(-140, -112, 178, 90, 12)
    a.vol(
        bed,
        'paint',
        edge=8,
        flat=0.6,
        inner=lambda a: (a.flat(rr(-150, -72, 200, 30, 2), BLUE[1]), painted(a, -132, 34, -57, 11, (RED, SUN, GREEN))),
    )
    for x in range(-124, 30, 30):
        a.vol(poly([(x - 15, -116), (x + 15, -116), (x, -98)], 4), (RED, GREEN, BLUE)[x // 30 % 3], edge=3)
    a.vol(rr(-146, -124, 190, 15, 7), 'trim', edge=4)
    a.vol('M34 -22V-116Q34 -136 56 -136H84Q100 -136 107 -118L117 -82Q140 -78 140 -56V-22Z', RED, edge=9, flat=0.6)
    a.vol('M50 -84V-114Q50 -122 60 -122H80Q89 -122 92 -113L101 -84Z', 'glass', edge=4)
    a.shine('M60 -114L56 -92', 5, 0.9)
    a.vol(rr(30, -148, 78, 17, 8), SUN, edge=4)
    [a.ball(x, -140, 4.4, GREEN if x % 4 else BLUE) for x in (42, 56, 70, 84, 98)]
    flower(a, 66, -56, 15, SUN, RED)
    a.ball(131, -52, 9, SUN)
    a.vol(rr(-146, -30, 292, 14, 7), 'trim', edge=4)
    for x in (-96, -44, 92):
        a.ball(x, -16, 21, 'iron')
        a.ball(x, -16, 11, SUN)
        a.ball(x, -16, 4.6, RED)
    return a


def tiffins():
    """Lunch boxes of steel in their carrier, and the brass horn of the truck."""
    a = Food()
    a.drop(2, -2, 104, 12, 0.38, 6)
    a.pipe('M-84 -30V-132Q-84 -152 -64 -152H-12Q8 -152 8 -132V-30', 'trim', 7)
    for i, c in enumerate((RED, GREEN, BLUE)):
        a.vol(rr(-80, -42 - i * 36, 84, 40, 13), STEEL, edge=7, flat=0.7, inner=lambda a: a.flat(rr(-90, -30 - i * 36, 104, 13, 1), c[1]))
        a.vol(rr(-84, -44 - i * 36, 92, 9, 4), STEEL, edge=2)
    a.vol('M-76 -114Q-70 -136 -38 -137Q-6 -136 0 -114Z', STEEL, edge=6, highlight=[(-54, -126, 9, 4, -20, 0.9)])
    a.ball(-38, -139, 7, 'paint')
    a.pipe('M92 -20H54Q34 -20 34 -40T54 -60H72', BRASS, 11)
    a.vol('M68 -68Q96 -70 116 -100Q130 -62 116 -20Q96 -50 68 -52Z', BRASS, edge=6)
    a.vol(el(117, -60, 9, 40), BRASS, edge=4)
    a.hole(el(118, -60, 5, 32), BRASS, edge=5)
    a.ball(96, -18, 17, 'iron')
    return a


D.update({'toy-truck': toy_truck(), 'tiffins': tiffins()})

save_restaurant('044-food-truck', D, sys.argv[1:])
