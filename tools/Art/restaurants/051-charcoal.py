"""The charcoal house of Myeongdong: short ribs and pork belly, iced buckwheat noodles, sweet chilli chicken, plum tea."""

import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled, piece, tumbler
from food.keepsakes import table_end
from food.seoul import (
    BLACK,
    BRASS,
    CELADON,
    CHAR,
    CRIMSON,
    HANJI,
    ONGGI,
    PERSIMMON,
    PINE,
    SPROUT,
    STEEL,
    blocks,
    brass_dish,
    chilli_rings,
    hills,
    lantern_line,
    onggi,
    scallions,
    seeds,
    tower,
    window,
)
from food.shapes import capsule, cube, frill, leaf, noodles, pour, round_, scatter, specks, strand
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, jar, liquid, pot, within
from kitchen.parts import glass

GRILLED = ('#E08A4A', '#A2461E', '#531A12')
BEEF = ('#FFB8B4', '#EE5E6C', '#A42C4A')
PORK = ('#FFD69C', '#E4924E', '#9A4C22')
PORK_RAW = ('#FFDCE2', '#F68AA2', '#C24A74')
CRISP = ('#FFD98A', '#E8983A', '#9E5418')
GLAZED = ('#FF8A4A', '#D8361A', '#82140E')
PLUM = ('#E4F29A', '#A6C83E', '#5E8422')
BUCKWHEAT = ('#D8BCA4', '#A07E68', '#634A40')
BROTH = ('#F4F6E8', '#D8DEC4', '#A2AE92')
SMOKED = ('#9C93AC', '#544B66', '#2A2438')
D = {}


# Short ribs and pork belly


def rib(a, x, y, turn, c, grilled, k=1):
    """A strip across three bones."""
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    edge = blob([(-62, -13), (-34, -21), (0, -17), (34, -22), (62, -14), (66, 6), (40, 16), (4, 13), (-36, 17), (-66, 8)])
    a.cast(edge, 2, 6, 4, 0.42)

    def grain():
        for u in range(-60, 64, 17):
            a.line(f'M{u} -20Q{u + 7} 0 {u - 3} 18', c[0] if not grilled else '#FFC07A', 3, 0.5, 0.8)
        if grilled:
            [a.line(f'M{u} -24L{u + 16} 22', CHAR, 6, 0.75, 1) for u in (-52, -22, 8, 38)]

    a.clay(edge, c, soft=8, inside=grain)
    for u in (-40, 0, 40):
        a.clay(el(u, -8, 11, 7), 'bone', soft=3)
        a.flat(el(u, -8, 5, 3), '#C98A6A', 0.7)
    a.gloss(-28, 3, 20, 3, -4, 0.8)
    a.end()
    return a


def belly(a, x, y, turn, c, grilled, k=1):
    """A thick slice: fat and meat in turn."""
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    edge = blob([(-56, -22), (-20, -27), (20, -24), (56, -26), (61, 0), (55, 22), (18, 25), (-22, 22), (-57, 24), (-62, 0)])
    a.cast(edge, 2, 7, 4, 0.42)
    fat = '#FFF3D8' if grilled else '#FFF6F2'

    def layers():
        for v, w in ((-15, 8), (3, 10), (18, 6)):
            a.line(f'M-66 {v}Q-30 {v - 6} 0 {v}T66 {v - 3}', fat, w, 0.95, 0.8)
        if grilled:
            specks(a, 0, 0, 54, 22, 14, '#8A3A1A', 2.6)
            [a.flat(el(u, v, 12, 5), '#B8602A', 0.6, 3) for u, v in ((-38, -20), (34, 18), (44, -18))]

    a.clay(edge, c, soft=9, inside=layers)
    a.gloss(-26, -19, 18, 3, -3, 0.85)
    a.end()
    return a


def ribs(c, grilled):
    return rib(rib(Food(), 2, -26, -7, c, grilled, 1.06), -2, 8, 4, c, grilled, 1.12)


def bellies(c, grilled):
    return belly(belly(belly(Food(), -6, -34, -4, c, grilled, 0.9), 4, -10, 5, c, grilled, 0.94), -4, 14, -3, c, grilled, 0.98)


def lettuce():
    a = Food()
    for x, y, rx, ry, c, turn in (
        (-56, -36, 50, 28, 'lime', -24),
        (10, -54, 56, 28, 'herb', 4),
        (66, -34, 46, 26, 'lime', 24),
        (-76, -2, 40, 24, 'herb', -60),
        (84, -2, 34, 22, 'herb', 50),
    ):
        frill(a, x, y, rx, ry, c, x, 10, turn)
    for x, y, turn in ((-42, -40, -152), (48, -42, -28)):
        a.group(f'translate({x} {y}) rotate({turn}) scale(.94)')
        d = blob([(-6, 0), (6, -24), (30, -30), (56, -12), (66, 0), (56, 12), (30, 30), (6, 24)])
        a.clay(d, ('#7AC87A', '#2E8A4E', '#12503A'), soft=7)
        a.line('M0 0H60M16 0L28 -20M16 0L28 20M34 0L44 -16M34 0L44 16', '#C8F0B0', 2, 0.7)
        a.end()
    return a


def garlic_and_paste():
    a = Food()
    a.drop(66, 44, 34, 9, 0.36, 4)
    a.vol(basin(64, 22, 37, 20, 15, 0.6), CELADON, edge=5)
    a.vol(el(64, 22, 37, 15), CELADON, edge=3)
    pour(a, round_(64, 22, 30, 11, 0.04), ('#D8884A', '#96481E', '#52200E'), soft=4)
    seeds(a, 64, 21, 18, 6, 6)
    for x, y, t in ((6, 34, 12), (22, 42, -20), (-12, 42, 30)):
        a.group(f'translate({x} {y}) rotate({t})')
        piece(a, blob([(-13, 0), (-8, -9), (6, -9), (14, 2), (4, 9), (-8, 8)]), ('#FFFFFA', '#FBF0C8', '#D0B070'), 3)
        a.end()
    chilli_rings(a, ((-30, 38), (36, 48)), 7)
    scallions(a, ((8, 50),), 7)
    return a


def shifted(draw, x, y, k=1, turn=0):
    return drawn(lambda a: (a.group(f'translate({x} {y}) rotate({turn}) scale({k})'), draw(a), a.end()))


D.update(
    {
        'short-ribs': shifted(
            lambda a: (rib(a, -2, -20, -6, GRILLED, True), rib(a, 2, 9, 4, GRILLED, True), seeds(a, 0, -6, 52, 22, 9)), -26, -18, 0.92, -6
        ),
        'short-ribs-raw': ribs(BEEF, False),
        'short-ribs-grill': ribs(GRILLED, True),
        'pork-belly': shifted(lambda a: (belly(a, 0, -12, 4, PORK, True, 0.86), belly(a, -8, 10, -3, PORK, True, 0.88)), 20, 10, 0.94, 8),
        'pork-belly-raw': bellies(PORK_RAW, False),
        'pork-belly-grill': bellies(PORK, True),
        'lettuce-wrap': lettuce(),
        'garlic-and-paste': garlic_and_paste(),
    }
)


# Iced noodles in a brass bowl


def bowl_of_ice():
    a = Food()
    a.drop(2, 48, 56, 11, 0.38, 5)
    a.vol(basin(0, -18, 88, 62, 38, 0.46), BRASS, edge=11, flat=0.7, highlight=[(-62, 14, 5, 12, -30, 0.8)])
    a.vol(el(0, -18, 89, 38), BRASS, edge=4)
    a.line(el(0, -18, 83, 34), BRASS[0], 3)
    inside = el(0, -17, 80, 32)
    a.clay(inside, BROTH, soft=9)
    within(
        a,
        inside,
        lambda: [
            cube(a, x, y, 23, 'ice', t)
            for x, y, t in ((-58, -16, 20), (-46, 0, 60), (56, -20, 10), (50, -2, 40), (-26, -38, 70), (24, -40, 30))
        ],
    )
    return a


def buckwheat(a=None):
    a = a or Food()
    a.flat(el(3, -10, 52, 22), SHADE, 0.32, 5)
    noodles(a, 0, -14, 50, 22, 26, BUCKWHEAT, 5.4, 36, 8)
    for i, x in enumerate((-20, -7, 6, 19)):
        strand(a, f'M{x - 16} -16C{x - 12} -52 {x + 14} -54 {x + 12} -18', BUCKWHEAT, 4.8)
    return seeds(a, 2, -38, 18, 6, 6)


def egg_half(a, x, y, r, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    edge = blob([(-r, 0), (-r * 0.6, -r * 0.72), (r * 0.3, -r * 0.78), (r * 1.1, 0), (r * 0.3, r * 0.78), (-r * 0.6, r * 0.72)])
    a.cast(edge, 2, 5, 3, 0.35)
    a.clay(edge, 'egg-white', soft=r * 0.2)
    a.clay(el(-r * 0.04, 0, r * 0.5, r * 0.46), 'yolk', soft=r * 0.16)
    a.gloss(-r * 0.2, -r * 0.2, r * 0.14, r * 0.08, -20, 0.9)
    a.end()
    return a


def egg_and_cucumber():
    a = Food()
    for i, (x, y, t) in enumerate(((-50, -42, -34), (-40, -36, -20), (-30, -32, -40), (-56, -32, -26), (-44, -26, -32), (-34, -44, -16))):
        a.group(f'translate({x} {y}) rotate({t})')
        a.clay(rr(-24, -4, 48, 8, 3), ('#F0FCC8', '#B4E07A', '#3E8A3A'), soft=2.5)
        a.line('M-20 3.4H20', '#2E7A34', 2.6)
        a.end()
    return egg_half(a, 2, -52, 26, -12)


def pear_and_radish():
    a = Food()
    for i, (x, y, t) in enumerate(((36, -44, 30), (46, -36, 22), (52, -26, 14))):
        a.group(f'translate({x} {y}) rotate({t})')
        d = 'M-26 6C-22 -18 22 -18 26 6Q0 14 -26 6Z'
        a.cast(d, 1, 4, 2, 0.35)
        a.clay(d, ('#FFFFF4', '#FBF2C4', '#D0B860'), soft=5)
        a.line('M-25 6C-20 -18 20 -18 25 6', '#C8A03A', 2.6)
        a.end()
    for i, (x, y, t) in enumerate(((14, -10, 8), (30, -8, -14), (0, -4, 24), (22, 0, 4))):
        a.group(f'translate({x} {y}) rotate({t})')
        piece(a, rr(-16, -4, 32, 8, 4), ('#FFD6EC', '#F06AA8', '#A82A6A'), 2.5)
        a.end()
    return seeds(a, 8, -16, 28, 8, 8)


D.update(
    {
        'iced-broth': bowl_of_ice(),
        'buckwheat-noodles': buckwheat(),
        'egg-and-cucumber': egg_and_cucumber(),
        'pear-and-radish': pear_and_radish(),
        'buckwheat-noodles-portion': drawn(lambda a: embed(a, buckwheat(), 0, 16, 0.64)),
    }
)


# Fried chicken, shaken in sweet chilli sauce


def nugget(a, x, y, r, c, turn, glaze=False):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    edge = blob(
        [
            (-r, -r * 0.2),
            (-r * 0.7, -r * 0.76),
            (-r * 0.1, -r * 0.66),
            (r * 0.4, -r * 0.86),
            (r * 0.96, -r * 0.3),
            (r * 0.82, r * 0.3),
            (r * 0.34, r * 0.72),
            (-r * 0.2, r * 0.58),
            (-r * 0.8, r * 0.6),
        ]
    )
    a.cast(edge, 2, 5, 3, 0.42)
    a.clay(edge, c, soft=r * 0.32, inside=lambda: specks(a, 0, 0, r * 0.8, r * 0.6, 14, c[2], 3, int(x), 0.6))
    if glaze:
        a.gloss(-r * 0.34, -r * 0.36, r * 0.34, r * 0.1, -16, 0.9)
        a.gloss(r * 0.3, r * 0.04, r * 0.16, r * 0.07, 20, 0.7)
    a.end()


def leg(a, x, y, turn, c, k=1, glaze=False):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    capsule(a, 30, 0, 58, 0, 11, 'bone')
    a.ball(62, -5, 7, 'bone')
    a.ball(62, 5, 7, 'bone')
    d = blob([(38, -7), (10, -25), (-22, -28), (-42, -10), (-40, 14), (-16, 27), (14, 22), (38, 7)])
    a.cast(d, 2, 6, 4, 0.42)
    a.clay(d, c, soft=10, inside=lambda: specks(a, -6, 0, 36, 22, 22, c[2], 3.2, 4, 0.6))
    a.gloss(-20, -16, 13, 4, -14, 0.9 if glaze else 0.6)
    a.end()


PILE = (
    (-38, -32, 25, 10),
    (34, -36, 25, -24),
    (-60, -4, 24, 30),
    (58, -6, 25, -8),
    (-2, -18, 27, 50),
    (-28, 14, 25, -14),
    (30, 14, 26, 18),
)


def chicken(c, glaze=False):
    a = Food()
    leg(a, 2, -46, -14, c, 0.9, glaze)
    for x, y, r, turn in PILE:
        nugget(a, x, y, r, c, turn, glaze)
    return a


def served_chicken():
    a = Food()
    a.drop(2, 44, 66, 12, 0.36, 5)
    weave = ('#F7D79A', '#D8A458', '#96662A')
    for side in (-1, 1):
        a.clay(
            poly([(side * 20, -40), (side * 96, -50), (side * 78, 14), (side * 20, 10)], 8),
            HANJI,
            soft=6,
            inside=lambda: [a.line(f'M{x} -70L{x + 22} 30', CRIMSON[1], 4, 0.55) for x in range(-120, 120, 20)],
        )
    embed(a, chicken(GLAZED, True), 0, -6, 0.9)
    seeds(a, 0, -20, 60, 24, 24)

    def woven(a):
        [a.vol(rr(x, y, 19, 11, 4), weave, edge=2, flat=0.9, bounce=0) for y in (12, 25, 38) for x in range(-92 + y % 2 * 9, 92, 20)]

    front = 'M-84 8Q0 32 84 8L68 42Q0 58 -68 42Z'
    a.cast(front, 0, -2, 3, 0.3)
    a.vol(front, ('#B8803A', '#8A5A22', '#553210'), edge=6, inner=woven)
    a.pipe('M-85 9Q0 33 85 9', 'trim', 7)
    return scallions(a, ((-20, -50), (22, -30), (-40, -16), (4, -6), (48, -20)), 6)


D.update(
    {
        'fried-chicken': served_chicken(),
        'fried-chicken-raw': chicken(('#FFF8E4', '#F8E0B4', '#D0A468')),
        'fried-chicken-grill': chicken(CRISP),
    }
)


# Machines and ware


def brazier(shut=False):
    """A round charcoal grill under wire; the meat lies at (0, 0)."""
    a = Food()
    a.drop(2, 118, 92, 13, 0.4, 7)
    a.vol(
        tub(0, 0, 96, 78, 104, 44, 26),
        SMOKED,
        edge=12,
        flat=0.6,
        inner=lambda a: [a.hole(rr(x - 8, 66, 16, 26, 7), ('#FFB04A', '#E0541E', '#7E1E1E'), edge=4) for x in (-48, -16, 16, 48)],
        highlight=[(-78, 40, 5, 16, 4, 0.5)],
    )
    for s in (-1, 1):
        a.pipe(f'M{s * 94} 34C{s * 114} 30 {s * 112} 62 {s * 90} 58', 'paint', 9)
    a.vol(el(0, 0, 100, 47), 'trim', edge=6)
    a.vol(el(0, -1, 92, 41), 'paint', edge=5)
    pit = el(0, 0, 84, 36)
    a.hole(pit, 'iron', edge=11)
    within(
        a,
        pit,
        lambda: [
            cube(
                a, x, y, 24 + i % 3 * 4, ('#8B7DAE', '#56497A', '#2F2450') if i % 3 else ('#FFB04A', '#E0541E', '#8E1E1E'), i * 37, soft=0.3
            )
            for i, (x, y) in enumerate(scatter(0, 2, 78, 32, 24, 5))
        ],
    )
    if shut:
        dome = 'M-88 -2C-86 -54 -46 -70 0 -70C46 -70 86 -54 88 -2Q0 46 -88 -2Z'
        a.cast(dome, 2, 6, 5, 0.45)
        a.vol(dome, 'steel', edge=14, flat=0.6, highlight=[(-44, -38, 18, 7, -26, 0.8)])
        a.vol(rr(-22, -84, 44, 18, 8), 'paint', edge=4)
        lock(a, 0, -30, 0.9)
        return a

    def wire():
        for x in range(-84, 90, 21):
            a.line(f'M{x} -40V40', '#D8D2E6', 3.4, 0.9)
        for y in range(-32, 38, 12):
            a.line(f'M-90 {y}H90', '#B4ACCA', 3, 0.9)

    within(a, pit, wire)
    return a


def embers():
    a = Food()
    pit = el(0, 0, 82, 35)
    within(
        a,
        pit,
        lambda: (
            a.flat(pit, a.rad([(0, '#FFC24E', 0.85), (0.6, '#F5521E', 0.6), (1, '#8E1E2E', 0.3)], 0.5, 0.5, 0.6)),
            [a.flat(el(x, y, 9, 6), '#FFE98A', 0.9, 3) for x, y in scatter(0, 0, 66, 26, 13, 7)],
        ),
    )
    return a


def refrigerator():
    """A cold cabinet with a glass door; the noodles turn at (0, 0)."""
    a = Food(560, 640)
    a.drop(3, 130, 124, 14, 0.38, 7)
    for x in (-86, 86):
        a.vol(rr(x - 16, 112, 32, 20, 7), 'iron', edge=4)
    a.vol(rr(-122, -166, 244, 288, 30), 'paint', edge=14, flat=0.5)
    a.vol(rr(-108, -152, 216, 42, 16), HANJI, edge=5)
    for i, x in enumerate((-70, -35, 0, 35, 70)):
        a.line(f'M{x} -142V-120M{x - 9} -137L{x + 9} -125M{x + 9} -137L{x - 9} -125', ('#4A9AD8', '#7CC4EE')[i % 2], 3.4)
    pane = rr(-98, -98, 196, 176, 18)
    a.vol(rr(-108, -106, 216, 194, 24), 'trim', edge=6)
    a.hole(pane, ('#DDF6FF', '#8CCBEA', '#3A7CB4'), edge=14, opacity=0.6)
    for y in (-44, 62):
        a.pipe(f'M-92 {y}H92', 'steel', 6)
    for x, c in ((-66, PINE), (-34, PERSIMMON), (36, CRIMSON), (68, PINE)):
        a.vol(rr(x - 12, -86, 24, 40, 8), c, edge=4)
        a.vol(rr(x - 9, -92, 18, 9, 3), HANJI, edge=2)
    a.vol(basin(0, 14, 76, 40, 24, 0.5), BRASS, edge=8)
    a.hole(el(0, 14, 68, 19), BRASS, edge=6)
    a.vol(rr(-104, 96, 208, 18, 8), 'trim', edge=4)
    a.ball(84, 105, 5, 'leaf')
    a.ball(66, 105, 5, 'honey')
    return a


def cold_door():
    """The glass before it all; it opens to the right."""
    a = Food()
    pane = rr(-98, -98, 196, 176, 18)
    a.flat(pane, '#DFF6FF', 0.18)
    a.line(rr(-95, -95, 190, 170, 16), '#FFFFFF', 4, 0.8)
    for x, w in ((-70, 20), (-38, 8)):
        a.flat(poly([(x, -92), (x + w, -92), (x + w - 46, 70), (x - 46, 70)], 4), '#FFFFFF', 0.34)
    a.pipe('M84 -40V26', 'steel', 10)
    return a


def noodle_tray():
    a = Food()
    a.drop(2, 46, 74, 11, 0.36, 5)
    a.vol(rr(-80, -36, 160, 84, 24), 'trim', edge=6)
    a.vol(rr(-75, -36, 150, 76, 22), ('#E0F0F8', '#A8CCE0', '#5E88AE'), edge=6)
    a.hole(rr(-64, -27, 128, 58, 17), ('#FFFFFF', '#E2F2FA', '#A2C4DC'), edge=7, opacity=0.5)
    return a


def chicken_fryer():
    """Hot oil in a steel trough; its wire basket is in front of the chicken."""
    a = Food()
    a.drop(2, 120, 124, 14, 0.4, 7)
    a.vol(rr(-124, -16, 248, 136, 26), 'paint', edge=13, flat=0.5)
    a.vol(rr(-100, 62, 200, 42, 14), HANJI, edge=5)
    nugget(a, -4, 83, 16, GLAZED, 12, True)
    leg(a, -54, 84, -8, GLAZED, 0.46, True)
    leg(a, 52, 84, 8, GLAZED, 0.46, True)
    a.vol(rr(-130, -48, 260, 94, 32), 'trim', edge=9, flat=0.5)
    oil = rr(-114, -37, 228, 72, 25)
    a.hole(oil, 'iron', edge=9)
    a.clay(rr(-110, -28, 220, 60, 22), ('#FFE58A', '#F2AE2E', '#B8701A'), soft=9)
    return a.shine('M-88 -12Q-50 -24 0 -24', 5, 0.7)


def wire_basket():
    a = Food()
    edge = rr(-98, -6, 196, 46, 16)
    within(a, edge, lambda: ([a.line(f'M{x} -8L{x + 24} 44M{x + 24} -8L{x} 44', '#F4F2FA', 2.8, 0.85) for x in range(-110, 110, 14)]))
    a.line(edge, '#6A6284', 6, 0.6)
    a.line(edge, '#E8E4F2', 4)
    a.pipe('M78 6L126 -62', 'steel', 8)
    a.pipe('M108 -36L128 -66', 'paint', 14)
    return a


def bowl_tray():
    a = Food()
    a.drop(2, 46, 76, 11, 0.36, 5)
    a.vol(rr(-86, -34, 172, 84, 18), 'trim', edge=6)
    a.vol(rr(-81, -34, 162, 76, 16), BLACK, edge=6)
    a.vol(rr(-70, -26, 140, 60, 12), ('#A8444A', '#6E2030', '#3A101E'), edge=5, flat=0.4)
    return a


D.update(
    {
        'brazier': brazier(),
        'brazier-shut': brazier(True),
        'embers': embers(),
        'refrigerator': refrigerator(),
        'cold-door': cold_door(),
        'noodle-tray': noodle_tray(),
        'cold-noodles': drawn(lambda a: embed(a, buckwheat(), 0, 18, 1.14)),
        'cold-light': drawn(lambda a: a.flat(rr(-92, -92, 184, 164, 18), a.rad([(0, '#FFFFFF', 0.8), (1, '#BFEAFF', 0)]))),
        'frost': drawn(
            lambda a: [
                a.line(f'M{n(x - 6)} {n(y)}h12M{n(x - 3)} {n(y - 5)}l6 10M{n(x + 3)} {n(y - 5)}l-6 10', '#FFFFFF', 2.4, 0.95)
                for x, y in scatter(0, -20, 74, 44, 11, 4)
            ]
        ),
        'chicken-fryer': chicken_fryer(),
        'wire-basket': wire_basket(),
        'oil-bubbles': bubbles(94, 24, ('#FFF3B8', '#FFD25A', '#D8942A'), 28),
        'celadon-plate': brass_dish(226, 114, CELADON, ('#F2FBF4', '#CDE8DA', '#86B8A4')),
        'bowl-tray': bowl_tray(),
        'basket-mat': drawn(
            lambda a: (
                a.drop(2, 46, 70, 10, 0.34, 5),
                a.vol(el(0, 16, 84, 34), 'trim', edge=5),
                a.vol(el(0, 12, 80, 31), ('#D49A62', '#96602E', '#5A3418'), edge=5),
                a.line(el(0, 12, 66, 24), '#E8BE8A', 2.4, 0.7),
            )
        ),
    }
)


# What the player taps


def ribs_raw(a, x, y, rx, ry):
    [rib(a, x + u, y + v, t, BEEF, False, 0.74) for u, v, t in ((-14, -18, -6), (14, -4, 5), (-8, 11, -3))]


def bellies_raw(a, x, y, rx, ry):
    [belly(a, x + u, y + v, t, PORK_RAW, False, 0.6) for u, v, t in ((-26, -13, -8), (28, -11, 6), (0, 7, 2))]


def greens(a, x, y, rx, ry):
    for i, (u, v, w, h, c) in enumerate(
        ((-40, -14, 34, 24, 'lime'), (38, -16, 36, 24, 'herb'), (0, -20, 38, 26, 'lime'), (-26, 6, 34, 20, 'herb'), (26, 6, 36, 20, 'lime'))
    ):
        frill(a, x + u, y + v, w, h, c, i + 3, 9, u)


def garlic(a, x, y, rx, ry):
    for u, v in ((-40, -6), (-16, -12), (-28, 8)):
        a.cast(el(x + u, y + v, 18, 16), 1, 4, 3, 0.3)
        a.clay(
            blob(
                [
                    (x + u - 18, y + v + 4),
                    (x + u - 12, y + v - 11),
                    (x + u, y + v - 24),
                    (x + u + 12, y + v - 11),
                    (x + u + 18, y + v + 4),
                    (x + u, y + v + 15),
                ]
            ),
            ('#FFFFFA', '#F6EAD8', '#C8B0A0'),
            soft=6,
        )
        a.line(
            f'M{x + u} {y + v - 20}V{y + v + 12}M{x + u - 3} {y + v - 16}Q{x + u - 13} {y + v} {x + u - 6} {y + v + 11}', '#C8A4B4', 2, 0.7
        )
    pour(
        a,
        [(x + 8, y), (x + 16, y - 16), (x + 40, y - 18), (x + 56, y - 4), (x + 44, y + 14), (x + 18, y + 14)],
        ('#D8884A', '#96481E', '#52200E'),
        soft=5,
    )
    seeds(a, x + 32, y - 2, 16, 8, 7)


def iced(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, BROTH)
    [cube(a, x + u, y + v, 27, 'ice', u) for u, v in ((-34, 0), (6, -6), (36, 4), (-10, 10))]


def eggs(a, x, y, rx, ry):
    for i in range(6):
        a.group(f'translate({x + 22 + i * 5} {y - 14 + i * 4}) rotate(-22)')
        a.clay(rr(-28, -5, 56, 11, 4), ('#F0FCC8', '#B4E07A', '#3E8A3A'), soft=3)
        a.end()
    egg_half(a, x - 36, y - 10, 25, -8)
    egg_half(a, x - 20, y + 10, 25, 6)


def pears(a, x, y, rx, ry):
    for u, v in ((-34, -12), (-8, -18)):
        a.cast(el(x + u, y + v, 24, 23), 1, 5, 3, 0.3)
        a.clay(el(x + u, y + v, 24, 23), ('#FFF0B0', '#E8C25A', '#A87A26'), soft=8)
        a.pipe(f'M{x + u} {y + v - 20}q1 -8 5 -12', 'wood', 4)
        specks(a, x + u, y + v, 18, 17, 9, '#A87A26', 2)
    for i, (u, v) in enumerate(scatter(x + 30, y + 2, 30, 14, 15, 3)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 41})')
        piece(a, rr(-14, -4, 28, 8, 4), ('#FFD6EC', '#F06AA8', '#A82A6A'), 2.4)
        a.end()


def plum(a, x, y, r, c=PLUM):
    a.cast(el(x, y, r, r * 0.95), 1, 4, 3, 0.32)
    a.clay(el(x, y, r, r * 0.95), c, soft=r * 0.36)
    a.line(f'M{n(x)} {n(y - r * 0.8)}Q{n(x + r * 0.4)} {n(y)} {n(x)} {n(y + r * 0.8)}', c[2], 2, 0.5)
    a.gloss(x - r * 0.36, y - r * 0.4, r * 0.2, r * 0.13, -30, 0.9)


D.update(
    {
        'supply-short-ribs': filled(board, 178, ribs_raw),
        'supply-pork-belly': filled(chest, 168, bellies_raw, ice=False),
        'supply-lettuce-wrap': filled(basket, 164, greens),
        'supply-garlic-and-paste': filled(bowl, 156, garlic, c=CELADON, h=0.42),
        'supply-iced-broth': filled(pot, 172, iced, c=STEEL),
        'supply-egg-and-cucumber': filled(bowl, 154, eggs, c=ONGGI, h=0.42),
        'supply-pear-and-radish': filled(crate, 158, pears),
        'supply-fried-chicken': filled(
            chest,
            190,
            lambda a, x, y, rx, ry: (
                leg(a, x - 40, y - 8, -10, ('#FFE6DA', '#F7BDA9', '#D58779'), 0.62),
                leg(a, x + 30, y - 10, 8, ('#FFE6DA', '#F7BDA9', '#D58779'), 0.62),
                leg(a, x - 4, y + 8, -2, ('#FFE6DA', '#F7BDA9', '#D58779'), 0.64),
            ),
        ),
        'supply-honey-plum': filled(
            jar,
            170,
            lambda a, x, y, r, h: (
                a.flat(rr(x - r, y, 2 * r, h + 20, 4), '#F6D25A', 0.75),
                [plum(a, u, v, 14) for u, v in scatter(x, y + h * 0.5, r * 0.74, h * 0.42, 17, 3)],
            ),
        ),
    }
)


# Plum tea

GLASS = 'M-36 -120H36V-70C36 -62 33 -58 33 -50V-9Q32 0 24 0H-24Q-32 0 -33 -9V-50C-33 -58 -36 -62 -36 -70Z'
D['plum-glass'], D['plum-glass-filling'], D['plum-glass-front'] = tumbler(GLASS, -120, 36)
D['plum-top'] = drawn(
    lambda a: (
        [cube(a, x, y, 24, 'ice', t) for x, y, t in ((-13, -96, 20), (13, -92, 50), (0, -76, 8))],
        a.pipe('M10 -84L28 -160', CRIMSON, 7),
    )
)
D['honey-plum'] = drawn(
    lambda a: (
        a.pipe('M-58 -126L26 -142', ('#F9E2B4', '#D8A860', '#96662A'), 5),
        plum(a, -34, -132, 19),
        plum(a, 0, -138, 19, ('#FFD08A', '#F0962E', '#A8521A')),
        leaf(a, 18, -146, 34, 15, -34, SPROUT),
        leaf(a, 18, -144, 28, 13, 20, SPROUT),
    )
)


def plum_bar():
    """A cabinet with a great jar of plums; the glasses stand below its taps."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)
    a.vol(
        rr(-174, -58, 348, 56, 14),
        'paint',
        edge=8,
        inner=lambda a: [
            (a.vol(rr(x - 46, -48, 92, 36, 7), ('#D49A62', '#96602E', '#5A3418'), edge=4), a.vol(el(x, -30, 9, 5), BRASS, edge=2))
            for x in (-112, 0, 112)
        ],
    )
    a.vol(rr(-180, -76, 360, 28, 12), 'trim', edge=6)
    a.vol(rr(-168, -248, 336, 180, 16), ('#D49A62', '#96602E', '#5A3418'), edge=9)
    gate = 'M-112 -74Q-146 -104 -146 -150C-146 -206 -80 -236 0 -236S146 -206 146 -150Q146 -104 112 -74Z'
    a.hole(gate, HANJI, edge=12, opacity=0.5)
    a.line(gate, CRIMSON[1], 7)
    for x in (-156, 156):
        [a.vol(el(x, y, 7), BRASS, edge=2) for y in (-232, -88)]
    for x in (-90, 4, 98):
        a.line(f'M{x} -228C{x - 14} -180 {x + 14} -130 {x} -84', '#C88A9A', 3, 0.35)
        [a.flat(el(x + u, v, 5), '#F28CA8', 0.5) for u, v in ((-8, -190), (9, -160), (-4, -120))]
    a.vol(rr(-184, -260, 368, 34, 12), 'trim', edge=7)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -230, 18, 24, 6), BRASS, edge=4)
    body = 'M-86 -266C-144 -282 -148 -388 -84 -412H84C148 -388 144 -282 86 -266Z'
    a.flat(body, '#F2F8DC', 0.9)
    within(
        a,
        body,
        lambda: (a.clay(rr(-150, -384, 300, 130, 10), ('#FFF0A0', '#E8BE3E', '#A87A1A'), soft=16), a.flat(el(0, -383, 122, 10), '#FFF6C4')),
    )
    glass(a, body, 8, 0.05)
    a.shine('M-114 -370Q-126 -336 -114 -300', 7, 0.85)
    a.vol(rr(-92, -434, 184, 28, 10), CRIMSON, edge=6)
    a.vol(rr(-98, -412, 196, 10, 5), HANJI, edge=2)
    return a


def jar_plums():
    a = Food()
    for x, y, r in (
        (-84, 10, 21),
        (-40, 28, 22),
        (4, 18, 22),
        (50, 28, 21),
        (92, 8, 20),
        (-62, -22, 20),
        (-14, -18, 22),
        (32, -20, 21),
        (72, -26, 18),
    ):
        plum(a, x, y, r, (PLUM, ('#F2EE9A', '#C8BE3A', '#867A1E'))[int(x) % 2])
    return a


D.update({'plum-bar': plum_bar(), 'jar-plums': jar_plums()})


# Myeongdong at night


def neon(a, x, y, w, h, colour, marks):
    a.flat(rr(x - 4, y - 4, w + 8, h + 8, 9), colour, 0.5, 8)
    a.flat(rr(x, y, w, h, 6), '#2A1C4E')
    a.line(rr(x + 3, y + 3, w - 6, h - 6, 5), colour, 3.4)
    for i in range(marks):
        u, v, s = x + w / 2, y + 18 + i * (h - 26) / marks, w * 0.2
        a.line(
            (
                el(u, v + s * 0.5, s * 0.8),
                f'M{n(u - s)} {n(v - s * 0.3)}H{n(u + s * 0.7)}V{n(v + s * 1.3)}',
                f'M{n(u - s)} {n(v - s * 0.4)}V{n(v + s * 1.2)}H{n(u + s)}M{n(u + s * 0.2)} {n(v - s * 0.4)}V{n(v + s * 0.6)}',
            )[i % 3],
            ('#FFF3C0', '#FFFFFF')[i % 2],
            3,
        )


def alley(a):
    a.flat(el(40, 60, 240, 90), '#FF8A5A', 0.35, 40)
    blocks(a, 150, ('#4A2E7A', '#5C3A8E', '#3A2468'), '#FFD98A', 3, 110, 250)
    for x, y, w, h, c, m in (
        (-232, -120, 40, 130, '#FF5A8A', 4),
        (-166, -60, 44, 90, '#5AE0FF', 3),
        (-64, -110, 42, 120, '#FFC24A', 4),
        (48, -70, 46, 100, '#7AF0A0', 3),
        (128, -130, 40, 140, '#FF6A5A', 4),
        (196, -50, 44, 86, '#C08AFF', 3),
    ):
        neon(a, x, y, w, h, c, m)
    a.flat(rr(-340, 120, 680, 90, 2), '#3A2458')
    a.flat(el(0, 150, 260, 22), '#FF9A6A', 0.35, 10)
    for x, c in ((-190, CRIMSON), (-20, PERSIMMON), (160, PINE)):
        a.vol(rr(x - 52, 88, 104, 52, 6), ('#D49A62', '#96602E', '#5A3418'), edge=5)
        [a.clay(rr(x - 60 + i * 20, 62, 21, 26, 6), c if i % 2 else HANJI, soft=4) for i in range(6)]


def hill(a):
    a.flat(el(180, -120, 34), '#FFF6CE')
    a.flat(el(168, -126, 30), '#5A3A9A')
    hills(a, 70, '#3A2A78', 1, 4, 110)
    tower(a, -40, -6, 178)
    hills(a, 110, '#2E2260', 1, 6, 40)
    [a.flat(el(x, y, 2.6), '#FFE9A8', 0.9) for x, y in scatter(-40, 60, 170, 44, 34, 3)]
    blocks(a, 178, ('#4A2E7A', '#64409A', '#3A2468'), '#FFE08A', 8, 60, 130)


NIGHT = ('#2E1E6E', '#7A3A8E', '#F0787A')
D['alley'], D['hill'] = (
    window(NIGHT, alley, ('#A86A5A', '#6E3A3A', '#3E1E28'), False),
    window(NIGHT, hill, ('#A86A5A', '#6E3A3A', '#3E1E28'), False),
)
D['lanterns'] = lantern_line(((CRIMSON, CRIMSON), (PERSIMMON, PERSIMMON)), 134, 0.74, CRIMSON)


def hood():
    """A copper pipe that draws the smoke away."""
    a = Food(560, 800)
    a.vol(rr(-15, -260, 30, 330, 9), ('#FFC49A', '#D8804A', '#8A4228'), edge=7)
    for y in range(-240, 70, 26):
        a.vol(rr(-18, y, 36, 9, 4), ('#FFD4AA', '#E8945A', '#9A4E2E'), edge=3)
    d = 'M-24 62H24C30 100 52 118 66 130H-66C-52 118 -30 100 -24 62Z'
    a.cast(d, 2, 7, 5, 0.35)
    a.vol(d, ('#FFC49A', '#D8804A', '#8A4228'), edge=8, highlight=[(-26, 108, 6, 16, 34, 0.7)])
    a.hole(el(0, 131, 62, 9), 'iron', edge=4)
    return a


D['hood'] = hood()
D['jars'] = drawn(lambda a: (onggi(a, -34, -4, 74, 96), onggi(a, 32, 0, 62, 76)))

D['table-end'] = table_end('lantern -96', 'cat 28')

save_restaurant('051-charcoal', D, sys.argv[1:])
