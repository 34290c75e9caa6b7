"""The noodle house of the north: khao soi, basil pork with rice, grass jelly, roselle tea."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.bowls import dish_bowl, view
from food.cookshop import CHINA, GREENS, drawn, filled, flames, piece
from food.keepsakes import table_end
from food.shapes import bead, capsule, cube, disc, dome, hsh, leaf, noodles, rice, round_, scatter, specks
from food.siam import CHILLI, CLAY, GOLD, RATTAN, TEAK, lime_wedge
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, liquid, pot, sights, within
from kitchen.parts import glass

CURRY = ('#FFD27A', '#F79A2E', '#BC5A16')
NOODLE = ('#FFF6A8', '#FFD94A', '#D8982A')
RAW_NOODLE = ('#FFFBD8', '#FFEBA0', '#D8B868')
CRISP = ('#FFD27A', '#E8962E', '#96501A')
WATER, OIL = ('#F0FCFF', '#A8E0F4', '#4E9CCC'), ('#FFF6A0', '#F6CC2E', '#BC8212')
CHICKEN = ('#FFB85A', '#D8741E', '#843A12')
PICKLE = ('#E8F09A', '#AABC3E', '#627422')
MINCE = ('#C98A5A', '#8A4A2A', '#4A2216')
JELLY = ('#9CF0BE', '#2FA07C', '#0B5648')
COCONUT = ('#FFFFFF', '#FFFBF0', '#DCCDB8')
FRUIT = ('#FFF0A0', '#FFC832', '#DC8E14')
LYCHEE = ('#FFFFFF', '#FCECF0', '#D8AEC0')
INDIGO = ('#8FB0F4', '#4468CC', '#24327E')
D = {}


# Khao soi in its rooster bowl


def rooster(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    for d in ('M14 2Q30 -10 28 -22Q18 -16 10 -6Z', 'M16 6Q36 2 38 -10Q24 -8 12 0Z'):
        a.flat(d, '#24327E')
    a.flat(blob([(-16, -8), (-8, -4), (8, -4), (18, 4), (8, 16), (-8, 14)]), '#E8402A')
    a.flat(el(-16, -12, 7, 7), '#E8402A')
    a.flat('M-20 -18l3 -7 3 5 4 -5 1 7Z', '#C01E1E')
    a.flat('M-23 -12l-7 3 7 2Z', '#F6B82E')
    a.line('M-4 15v7M4 15v7', '#F6B82E', 3)
    a.end()


def rooster_bowl():
    def picture(a):
        rooster(a, -4, 18, 0.92)
        a.line('M-74 8Q-50 34 -34 36M74 8Q50 34 38 36', '#3E9A48', 5)
        for x in (-56, 56):
            leaf(a, x, 22, 15, 10, -60, GREENS, False, False)

    return dish_bowl(
        100,
        ('#FFFFFF', '#F4F2EC', '#B0AAB8'),
        fill=lambda a, x, y, rx, ry: (
            liquid(a, x, y, rx, ry, CURRY),
            [
                bead(a, x + u, y + v, 5, 3.4, ('#FFD88A', '#F0501E', '#B02A12'))
                for u, v in ((-70, 4), (66, -4), (-40, 22), (40, 24), (-52, -16))
            ],
        ),
        pattern=picture,
    )


def drumstick():
    a = Food()
    capsule(a, -66, -66, -34, -40, 13, 'bone', 0)
    a.ball(-70, -66, 8, 'bone')
    a.ball(-63, -73, 8, 'bone')
    meat = blob([(-44, -50), (-24, -58), (6, -46), (20, -24), (8, -6), (-16, -6), (-38, -22)])
    a.cast(meat, 2, 5, 4, 0.4)
    a.clay(meat, CHICKEN, soft=13).gloss(-14, -42, 14, 5, 24)
    return a


def greens():
    a = Food()
    for x, y, turn in ((46, -16, -10), (64, -24, 20), (38, -4, 14), (58, -6, -20)):
        leaf(a, x - 14, y, 36, 17, turn, PICKLE)
    for x, y in ((30, 6), (48, 10)):
        a.line(el(x, y, 10, 7), ('#F8C8F0', '#C060B8')[0], 6)
        a.line(el(x, y, 10, 7), '#B858A8', 2)
    return lime_wedge(a, 78, 4, 20, -30)


def nest(a, x, y, rx, ry, colour, count=22, seed=4, w=6):
    chance = hsh(seed)
    a.cast(el(x, y, rx, ry), 1, 5, 4, 0.3)
    a.clay(el(x, y, rx * 0.94, ry * 0.92), colour, soft=8)
    for i in range(count):
        u, v = chance.uniform(-0.62, 0.62) * rx, chance.uniform(-0.7, 0.6) * ry
        a.group(f'translate({n(x + u)} {n(y + v)}) rotate({chance.randint(-50, 50)})')
        a.pipe(f'M{n(-rx * 0.36)} 5Q{n(-rx * 0.16)} {n(-ry * 0.5)} 0 0T{n(rx * 0.36)} -4', colour, w)
        a.end()
    return a


D.update(
    {
        'broth': rooster_bowl(),
        'broth-raw': drawn(lambda a: liquid(a, 0, 0, 74, 30, WATER)),
        'broth-grill': drawn(lambda a: liquid(a, 0, 0, 74, 30, WATER)),
        'egg-noodles': drawn(lambda a: noodles(a, 0, -18, 66, 24, 13, NOODLE, 8, 32)),
        'egg-noodles-raw': drawn(lambda a: noodles(a, 0, 4, 62, 24, 15, RAW_NOODLE, 7, 32)),
        'egg-noodles-grill': drawn(lambda a: noodles(a, 0, 2, 76, 28, 20, NOODLE, 9, 34)),
        'chilli-oil': drawn(lambda a: [a.pipe(d, CHILLI, 7) for d in ('M-76 -10Q-60 8 -34 14', 'M76 -14Q64 6 36 14')]),
        'chilli-oil-raw': drawn(lambda a: liquid(a, 0, 0, 74, 30, OIL)),
        'chilli-oil-grill': drawn(lambda a: liquid(a, 0, 0, 74, 30, OIL)),
        'crisp-noodles': nest(Food(), 8, -58, 52, 26, CRISP),
        'crisp-noodles-raw': drawn(lambda a: noodles(a, 0, 4, 62, 24, 15, RAW_NOODLE, 7, 32)),
        'crisp-noodles-grill': nest(Food(), 0, -2, 78, 32, CRISP, 34),
        'drumstick': drumstick(),
        'pickled-greens': greens(),
    }
)


def water_jug():
    """Blue glass with a handle and ice in it."""
    a = Food()
    a.drop(2, -3, 62, 12, 0.38, 6)
    a.pipe('M52 -100C106 -108 104 -34 56 -34', ('#E4F8FF', '#7CC4EE', '#2E7CBC'), 14)
    body = tub(0, -124, 56, 62, 122, 18, 26)
    a.flat(body, '#DDF4FF', 0.9)
    within(
        a,
        body,
        lambda: (
            a.clay(rr(-80, -96, 160, 110, 6), ('#A8E6FF', '#3FA8E8', '#1A62AC'), soft=14),
            a.flat(el(0, -96, 60, 12), '#C8F0FF'),
            [cube(a, x, y, 24, 'ice', t) for x, y, t in ((-26, -92, 12), (14, -96, 40), (36, -84, 70))],
        ),
    )
    glass(a, body, 8, 0.06)
    a.shine('M-44 -70Q-48 -44 -44 -22', 7, 0.9)
    a.vol(ring(0, -124, 58, 19, 7, 5), 'trim', edge=3, rule='evenodd')
    return a


def oil_bottle():
    """A fat golden bottle with a cork."""
    a = Food()
    a.drop(2, -3, 62, 12, 0.38, 6)
    body = 'M-15 -142V-118Q-16 -104 -36 -94Q-62 -80 -62 -50V-20Q-62 0 -40 0H40Q62 0 62 -20V-50Q62 -80 36 -94Q16 -104 15 -118V-142Z'
    a.flat(body, '#FFFBE0', 0.9)
    within(a, body, lambda: (a.clay(rr(-80, -92, 160, 110, 4), OIL, soft=15), a.flat(el(0, -92, 44, 9), '#FFFBC0')))
    glass(a, body, 8, 0.04, tint='#FFF6C0')
    a.shine('M-46 -58Q-50 -38 -46 -20', 7, 0.9)
    a.vol(rr(-19, -148, 38, 14, 6), 'trim', edge=3)
    a.vol(rr(-14, -172, 28, 30, 7), ('#E8B884', '#BC8250', '#7C4E2C'), edge=5)
    tag = rr(-30, -56, 60, 38, 9)
    a.cast(tag, 1, 3, 2, 0.3)
    a.vol(tag, 'paper', edge=4)
    drop_ = 'M0 -54C9 -42 12 -38 12 -33A12 12 0 1 1 -12 -33C-12 -38 -9 -42 0 -54Z'
    return a.clay(drop_, OIL, soft=5)


D.update(
    {
        'supply-broth': water_jug(),
        'supply-chilli-oil': oil_bottle(),
        'supply-egg-noodles': filled(
            basket,
            196,
            lambda a, x, y, rx, ry: [noodles(a, x + u, y + v, 40, 17, 12, RAW_NOODLE, 6, 18) for u, v in ((-32, -4), (32, -2), (0, 14))],
        ),
        'supply-drumstick': filled(
            pot,
            196,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, CURRY, swirl=False),
                [embed(a, D['drumstick'], x + u, y + v, 0.62, t) for u, v, t in ((0, 20, 0), (46, 24, 30))],
            ),
            c=CLAY,
        ),
        'supply-pickled-greens': filled(
            bowl,
            190,
            lambda a, x, y, rx, ry: [
                leaf(a, u - 14, v + 4, 32, 15, 40 * i, PICKLE, shadow=False)
                for i, (u, v) in enumerate(scatter(x, y - 4, rx * 0.78, ry * 0.7, 22, 6))
            ],
            c=INDIGO,
            h=0.42,
        ),
    }
)


def noodle_pot(locked=False):
    a = Food()
    a.drop(2, 124, 92, 12, 0.36, 6)
    a.vol(tub(0, 70, 80, 70, 52, 18, 14), CLAY, edge=9, flat=0.7)
    a.hole(rr(-40, 88, 80, 28, 13), 'iron', edge=7)
    for side in (-1, 1):
        a.pipe(f'M{side * 82} 20C{side * 106} 12 {side * 104} 46 {side * 78} 42', 'trim', 9)
    a.vol(tub(0, 0, 88, 76, 82, 38, 24), 'paint', edge=12, flat=0.7, highlight=[(-64, 38, 6, 22, 4, 0.6)])
    for x in range(-66, 70, 22):
        a.flat(poly([(x - 9, n_(x)), (x, n_(x) - 9), (x + 9, n_(x)), (x, n_(x) + 9)], 1), '#FFE9B0', 0.95)
    a.vol(ring(0, 0, 90, 39, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 81, 32), 'steel', edge=9)
    if locked:
        a.cast(el(0, -4, 84, 36), 0, 5, 4, 0.4)
        dome(a, 0, 20, 84, 50, 'steel', 0.42)
        a.ball(0, -38, 12, 'trim')
        lock(a, 0, -10, 0.9)
    return a


def n_(x):
    return 58 - x * x / 420


def frying_pan():
    a = Food()
    a.drop(2, 118, 92, 12, 0.36, 6)
    a.vol(tub(0, 62, 80, 72, 52, 18, 14), CLAY, edge=9, flat=0.7)
    a.hole(rr(-40, 80, 80, 28, 13), 'iron', edge=7)
    a.pipe('M-92 14L-140 -4', TEAK, 15)
    a.vol(basin(0, 2, 98, 46, 44, 0.66), 'iron', edge=10, flat=0.7)
    a.vol(ring(0, 2, 100, 45, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 3, 91, 38), 'iron', edge=8)
    within(a, el(0, 3, 91, 38), lambda: a.clay(el(0, 8, 86, 32), 'oil', soft=8, rim=0.1))
    return a


def wok():
    a = Food()
    a.drop(2, 124, 100, 13, 0.36, 6)
    a.vol(tub(0, 70, 86, 76, 52, 20, 14), CLAY, edge=9, flat=0.7)
    a.hole(rr(-42, 88, 84, 28, 13), 'iron', edge=7)
    for side in (-1, 1):
        a.pipe(f'M{side * 108} 8C{side * 136} 0 {side * 134} 34 {side * 100} 32', 'trim', 10)
    a.vol(basin(0, 0, 116, 66, 48, 0.5), 'iron', edge=12, flat=0.7)
    a.vol(ring(0, 0, 118, 49, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 1, 108, 41), 'iron', edge=9)


def straw_mat():
    a = Food()
    a.drop(2, 58, 100, 12, 0.3, 4)
    a.vol(el(0, 44, 108, 34), 'trim', edge=5)
    a.vol(el(0, 40, 102, 30), RATTAN, edge=6)
    for k in (0.8, 0.58, 0.36):
        a.line(el(0, 40, 102 * k, 30 * k), RATTAN[2], 3, 0.6)
    return a


D.update(
    {
        'noodle-pot': noodle_pot(),
        'noodle-pot-shut': noodle_pot(True),
        'pot-fire': flames(32, 24),
        'egg-pan': frying_pan(),
        'wok': wok(),
        'straw-mat': straw_mat(),
        'pot-water': drawn(
            lambda a: (
                a.clay(el(0, 4, 79, 29), WATER, soft=9),
                [
                    bead(a, x, y, 7, 5.5, ('#FFFFFF', '#E4F8FF', '#8FCBEA'))
                    for x, y in ((-46, 2), (-20, 16), (12, -6), (42, 10), (-6, 2), (28, 20), (-34, -10))
                ],
            )
        ),
        'pot-oil': drawn(
            lambda a: (
                a.clay(el(0, 4, 79, 29), OIL, soft=9),
                a.shine('M-56 2Q-50 -14 -14 -16', 5, 0.9),
                [a.line(el(x, y, 9, 5), '#FFFBD0', 3, 0.9) for x, y in ((-22, 12), (20, 2), (38, 16))],
            )
        ),
    }
)


# Rice with basil pork


def basil_pork(x0=-34, y0=2, rx=58, ry=30):
    a = Food()
    piece(a, blob(round_(x0, y0, rx, ry, 0.08, 3)), MINCE, 9)
    chance = hsh(2)
    for i, (x, y) in enumerate(scatter(x0, y0 - 6, rx * 0.84, ry * 0.8, 30, 5)):
        bead(a, x, y, chance.uniform(7, 10), chance.uniform(6, 8), (MINCE, ('#E0A070', '#A86238', '#5E2E1C'))[i % 2], highlight=0.4)
    for i, (x, y) in enumerate(scatter(x0, y0 - 10, rx * 0.7, ry * 0.6, 7, 9)):
        leaf(a, x - 10, y, 30, 16, i * 52, GREENS) if i % 2 else a.pipe(f'M{n(x - 8)} {n(y)}l16 -4', CHILLI, 7)
    return a


def egg_(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    edge = [(-52, -2), (-44, -24), (-18, -34), (10, -28), (34, -34), (54, -14), (46, 8), (22, 18), (-4, 14), (-30, 20)]
    a.slab(edge, 5, 'egg-white', CRISP, soft=7, light=0.9, shade=0.5)
    a.line(blob(edge), '#E89A3A', 4, 0.6, 1)
    a.clay(el(2, -12, 20, 16), 'yolk', soft=9).gloss(-6, -18, 7, 3, -28, 0.9)
    a.end()
    return a


def cucumbers():
    a = Food()
    for x, y in ((86, -8), (76, 12), (58, 28)):
        disc(a, x, y, 20, 6, ('#F2FFD8', '#CDEB9A', '#3F9244'), k=0.68, inside=lambda x=x, y=y: specks(a, x, y - 6, 10, 5, 7, '#8FC060', 2))
    return a


def teak_plate():
    a = Food()
    a.drop(2, 44, 102, 15, 0.34, 5)
    a.vol(el(0, 10, 108, 50), 'trim', edge=5)
    a.vol(el(0, 6, 102, 45), TEAK, edge=8)
    return a.hole(el(0, 8, 82, 33), TEAK, edge=6, opacity=0.4)


def egg_plate():
    a = Food()
    a.drop(2, 50, 86, 13, 0.34, 5)
    a.vol(el(0, 18, 92, 44), 'trim', edge=5)
    a.vol(el(0, 14, 87, 40), ('#FFFFFF', '#EEF2FA', '#A4AED0'), edge=6)
    for t in range(0, 360, 40):
        rooster(a, n(math.cos(math.radians(t)) * 74), n(14 + math.sin(math.radians(t)) * 32), 0.28) if t % 80 == 0 else a.flat(
            el(math.cos(math.radians(t)) * 74, 14 + math.sin(math.radians(t)) * 32, 5, 3), '#3E9A48'
        )
    return a.hole(el(0, 15, 62, 25), CHINA, edge=5, opacity=0.3)


MEAT = ('#FFC8C0', '#F0908A', '#B85460')
D['basil-pork-raw'] = drawn(
    lambda a: (
        piece(a, blob(round_(0, 4, 72, 30, 0.08, 3)), MEAT, 9),
        [bead(a, x, y, 9, 7, MEAT, highlight=0.4) for x, y in scatter(0, 0, 62, 24, 26, 5)],
    )
)
D.update(
    {
        'jasmine-rice': drawn(lambda a: rice(a, 26, 10, 66, 60, 'rice-white', 0.42, 2, 100)),
        'basil-pork': basil_pork(),
        'basil-pork-grill': basil_pork(0, 4, 78, 34),
        'fried-egg-thai': egg_(Food(), 38, -46, 0.92),
        'fried-egg-thai-grill': egg_(Food(), 0, 8, 1.3),
        'fried-egg-thai-portion': egg_(Food(), 0, 8, 1.1),
        'fried-egg-thai-raw': drawn(
            lambda a: (
                a.clay(
                    blob([(-66, 4), (-50, -20), (0, -28), (54, -18), (66, 8), (30, 26), (-30, 26)]),
                    ('#FFFFFF', '#EEF4F6', '#C4D0D8'),
                    soft=8,
                ),
                a.clay(el(2, -2, 24, 18), 'yolk', soft=9).gloss(-6, -8, 7, 3),
            )
        ),
        'cucumber': cucumbers(),
        'teak-plate': teak_plate(),
        'egg-plate': egg_plate(),
        'supply-fried-egg-thai': filled(
            basket,
            186,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 20, 24), 1, 4, 3, 0.35),
                    a.clay(el(x + u, y + v, 21, 25), ('#FFE9D0', '#F0BE8E', '#B47A4C'), soft=8).gloss(x + u - 6, y + v - 10, 5, 5),
                )
                for u, v in ((-40, -8), (0, -14), (40, -8), (-20, 8), (20, 8))
            ],
        ),
        'supply-jasmine-rice': filled(
            basket, 186, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.86, 42, 'rice-white', 0.42, 2, 90)
        ),
        'supply-basil-pork': filled(
            board,
            192,
            lambda a, x, y, rx, ry: (
                embed(a, D['basil-pork-raw'], x - 8, y - 8, 0.78),
                [leaf(a, x + 34, y - 6 + i * 8, 40, 18, -40 + i * 26, GREENS) for i in range(3)],
            ),
        ),
        'supply-cucumber': filled(
            crate,
            184,
            lambda a, x, y, rx, ry: [
                capsule(a, x - 60 + i * 4, y - 12 + i * 13, x + 58 + i * 3, y - 18 + i * 13, 21, ('#9ADC78', '#3F9A48', '#1F5E38'), 4)
                for i in range(3)
            ],
        ),
    }
)


# Grass jelly


def jelly_cubes(a, x, y, rx, ry):
    liquid(a, x, y + 4, rx, ry, COCONUT, swirl=False)
    for i, (u, v) in enumerate(scatter(x, y - 8, rx * 0.74, ry * 0.62, 12, 3)):
        jelly(a, u, v - 6, 30, i * 37)


def jelly(a, x, y, size, turn):
    """A cube that lets the light through."""
    cube(a, x, y, size, JELLY, turn, soft=0.24)
    a.flat(el(x + size * 0.06, y + size * 0.34, size * 0.3, size * 0.14), '#7FF0B4', 0.75, size * 0.08)
    a.gloss(x - size * 0.16, y - size * 0.36, size * 0.24, size * 0.08, -12, 0.95)


def jackfruits(a):
    for x, y, turn in ((-52, -40, -30), (-38, -24, 10), (-62, -20, 40)):
        a.group(f'translate({x} {y}) rotate({turn})')
        pod = blob([(-27, 0), (-16, -14), (10, -14), (28, -2), (12, 12), (-14, 12)])
        a.cast(pod, 1, 4, 3, 0.35)
        a.clay(pod, FRUIT, soft=8).gloss(-8, -7, 9, 3)
        a.end()


def lychees(a):
    for x, y in ((44, -44), (64, -26), (36, -22)):
        a.cast(el(x, y, 17), 1, 4, 3, 0.3)
        a.clay(el(x, y, 18, 16), LYCHEE, soft=8).gloss(x - 6, y - 7, 6, 3)
        a.flat(el(x + 4, y + 3, 6, 4), '#E89AB0', 0.5, 2)


def sugar(a):
    heap_ = blob([(-30, -34), (-12, -56), (8, -62), (24, -52), (36, -32), (4, -24)])
    piece(a, heap_, ('#E8A860', '#B06A2A', '#6E3A16'), 7)
    specks(a, 2, -42, 26, 14, 24, '#FFDFA8', 2.2)


D.update(
    {
        'grass-jelly': dish_bowl(
            92,
            ('#F0FAFF', '#B8E0F0', '#6A9CC0'),
            fill=jelly_cubes,
            pattern=lambda a: [a.line(f'M{x} 4L{n(x * 0.7)} 44', '#FFFFFF', 5, 0.8) for x in range(-80, 90, 20)],
        ),
        'jackfruit': drawn(jackfruits),
        'lychees': drawn(lychees),
        'brown-sugar': drawn(sugar),
        'silver-tray': drawn(
            lambda a: (a.drop(2, 56, 80, 11, 0.3, 4), a.vol(el(0, 46, 86, 26), 'trim', edge=5), a.vol(el(0, 42, 80, 22), 'steel', edge=6))
        ),
        'supply-brown-sugar': filled(
            bowl,
            186,
            lambda a, x, y, rx, ry: (
                dome(a, x, y + ry * 0.6, rx * 0.84, 40, ('#E8A860', '#B06A2A', '#6E3A16'), 0.4, shadow=0),
                specks(a, x, y - 10, rx * 0.6, 16, 40, '#FFDFA8', 2.4),
            ),
            c=TEAK,
            h=0.42,
        ),
        'supply-jackfruit': filled(
            crate,
            186,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({n(x + u)} {n(y + v)})'), jackfruits(a), a.end()) for u, v in ((18, 16), (60, 14), (90, 22), (46, 30))
            ],
        ),
        'supply-lychees': filled(
            bowl,
            186,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 19), 1, 4, 3, 0.35),
                    a.clay(
                        el(x + u, y + v, 20, 19),
                        ('#FF9AA0', '#E0405A', '#942040'),
                        soft=7,
                        inside=lambda u=u, v=v: specks(a, x + u, y + v, 15, 14, 16, '#942040', 2.4),
                    ).gloss(x + u - 6, y + v - 8, 5, 3),
                )
                for u, v in ((-42, -4), (-6, -14), (34, -8), (-22, 8), (16, 10), (54, 4))
            ],
            c=INDIGO,
            h=0.42,
        ),
    }
)


def jelly_machine():
    a = Food()
    a.drop(2, -2, 108, 14, 0.38, 7)
    a.box(-104, -60, 208, 58, 20, 'paint', r=22, edge=11)
    for x in (-84, 84):
        a.vol(rr(x - 9, -206, 18, 152, 8), 'trim', edge=5)
    a.vol(rr(-104, -222, 208, 30, 14), 'paint', edge=8)
    a.vol(rr(-74, -82, 148, 24, 11), 'steel', edge=6)
    for x in (-40, 0, 40):
        a.flat(poly([(x - 10, -30), (x, -42), (x + 10, -30), (x, -18)], 1), '#FFE9B0', 0.95)
    return a


def press():
    a = Food()
    a.pipe('M0 0V-74', 'steel', 15)
    a.vol(rr(-62, -10, 124, 24, 10), TEAK, edge=6)
    return a.ball(0, -76, 13, 'tomato')


D.update(
    {
        'jelly-machine': jelly_machine(),
        'jelly-press': press(),
        'jelly-block': drawn(
            lambda a: (
                a.clay(rr(-58, -50, 116, 54, 14), JELLY, soft=11, inside=lambda: a.flat(el(10, -8, 44, 14), '#7FF0B4', 0.7, 7)),
                a.gloss(-26, -40, 22, 4, 0, 0.95),
            )
        ),
    }
)


# Roselle tea in jars with a handle

JAR = 'M-34 -112Q-40 -104 -40 -92V-14Q-40 0 -26 0H26Q40 0 40 -14V-92Q40 -104 34 -112Z'


def tea_top():
    a = Food()
    a.pipe('M10 -100L26 -158', ('#B8F08A', '#5AB83E', '#2E7A2E'), 11)
    lime_wedge(a, -24, -116, 20, -40)
    for turn in range(0, 360, 72):
        leaf(a, 4, -66, 19, 14, turn, ('#FF9AB8', '#E02860', '#8A1040'), False, False)
    a.flat(el(4, -66, 5), '#FFE08A')
    return a.vol(rr(-38, -118, 76, 12, 5), 'trim', edge=3)


def tea_table():
    a = Food(620, 800)
    a.drop(3, -4, 158, 18, 0.36, 8)
    a.vol(rr(-166, -62, 332, 58, 22), 'trim', edge=8)
    a.hole(rr(-152, -54, 304, 32, 13), TEAK, edge=6, opacity=0.3)
    for x in (-138, 138):
        a.vol(rr(x - 14, -250, 28, 196, 10), TEAK, edge=7)
    cloth = blob(
        [
            (-150, -262),
            (150, -262),
            (146, -196),
            (112, -214),
            (76, -190),
            (38, -212),
            (0, -188),
            (-38, -212),
            (-76, -190),
            (-112, -214),
            (-146, -196),
        ],
        0.3,
    )
    a.cast(cloth, 1, 6, 4, 0.35)
    a.vol(
        cloth,
        'paint',
        edge=8,
        inner=lambda a: [
            a.flat(poly([(x - 11, -238), (x, -252), (x + 11, -238), (x, -224)], 1), '#FFE9B0', 0.95) for x in range(-126, 130, 36)
        ],
    )
    a.vol(rr(-164, -280, 328, 28, 12), TEAK, edge=7)
    a.vol(basin(0, -366, 110, 88, 34, 0.5), CLAY, edge=13, flat=0.7, highlight=[(-76, -326, 7, 20, -14, 0.5)])
    a.vol(el(0, -366, 112, 35), CLAY, edge=5)
    a.clay(el(0, -364, 98, 27), ('#FF8AA0', '#D81E52', '#7C0E36'), soft=8)
    for x, y in ((-50, -362), (-12, -354), (46, -366)):
        [leaf(a, x, y, 18, 13, turn, ('#FF9AB8', '#E02860', '#8A1040'), False, False) for turn in range(0, 360, 72)]
    return a


def dipper():
    return drawn(lambda a: (a.pipe('M0 0L34 -128', RATTAN, 10), dome(a, -2, 12, 26, 26, ('#C98A5A', '#7E4A2C', '#45241A'), 0.4)))


D.update(
    {
        'tea-table': tea_table(),
        'dipper': dipper(),
        'tea-top': tea_top(),
        'jar': drawn(
            lambda a: (
                a.drop(2, -1, 38, 9, 0.34, 4),
                a.pipe('M38 -86H50Q64 -86 64 -70V-46Q64 -30 50 -30H40', ('#FFFFFF', '#D8EAF6', '#8AB2D2'), 10),
                a.flat(JAR, '#E8F6FC', 0.8),
            )
        ),
        'jar-filling': drawn(lambda a: a.clay('M-34 -96H34V-16Q34 -6 24 -6H-24Q-34 -6 -34 -16Z', 'fill', soft=11, rim=0.05)),
        'jar-front': drawn(lambda a: (glass(a, JAR, 5, 0.05), a.shine('M-30 -92V-22', 4, 0.85))),
    }
)


# The hills of the north, and paper umbrellas


def chedi(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol(rr(-70, -18, 140, 24, 5), GOLD, edge=4)
    a.vol(rr(-52, -40, 104, 26, 5), GOLD, edge=4)
    a.vol(
        blob(
            [
                (-44, -38),
                (-40, -74),
                (-20, -96),
                (-10, -124),
                (-4, -170),
                (0, -200),
                (4, -170),
                (10, -124),
                (20, -96),
                (40, -74),
                (44, -38),
            ],
            0.4,
        ),
        GOLD,
        edge=8,
    )
    for v, w in ((-74, 41), (-98, 20), (-124, 11)):
        a.line(f'M{-w} {v}H{w}', '#B8741C', 5, 0.7)
    a.end()


def hills(scene):
    def draw(a):
        a.flat(el(-190, -90, 48), '#FFFBD8', 0.95, 2)
        for x, y, r in ((120, -130, 60), (180, -120, 48), (-40, -150, 40)):
            a.flat(el(x, y, r, r * 0.42), '#FFFFFF', 0.85, 5)
        for colour, top, step in (('#A8C8E8', -40, 170), ('#7ABEA8', 0, 140), ('#58A868', 40, 190)):
            a.flat(
                'M-350 220'
                + ''.join(f'L{x} {top + 40 if i % 2 else top - 20}' for i, x in enumerate(range(-350, 420, step // 2)))
                + 'V220Z',
                colour,
                1,
                3,
            )
        scene(a)
        for i, y in enumerate(range(92, 200, 26)):
            a.flat(f'M-350 {y}Q-120 {y - 26 + i * 4} 60 {y - 4}T350 {y - 12}V220H-350Z', ('#B8E07A', '#8CCB52')[i % 2])
            a.line(f'M-350 {y}Q-120 {y - 26 + i * 4} 60 {y - 4}T350 {y - 12}', '#F2FFC0', 4, 0.6)

    return view(('#9ADCF8', '#E4F8F0', '#FFF6D8'), draw, TEAK)


def elephant(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    grey = ('#C8CCE0', '#8A90B4', '#4E5480')
    for u in (-34, -12, 20, 40):
        a.vol(rr(u - 10, -34, 21, 36, 7), grey, edge=4)
    a.vol(el(4, -52, 56, 36), grey, edge=11)
    a.vol(el(-58, -66, 28, 27), grey, edge=8)
    a.pipe('M-80 -62Q-100 -40 -92 -14', grey, 13)
    a.vol(el(-42, -64, 17, 23), grey, edge=5)
    a.flat(el(-68, -70, 3.6), '#2E2440')
    cloth = blob([(-18, -86), (34, -86), (40, -50), (-20, -50)], 0.3)
    a.vol(cloth, CHILLI, edge=5)
    a.line('M-18 -56H38', '#FFE08A', 5)
    a.end()


D['hills-1'] = hills(
    lambda a: (
        chedi(a, 170, 64, 0.86),
        sights(
            a,
            ('map/house-hut-1', -150, 92, 170),
            ('map/tree-palm', -270, 100, 120),
            ('map/tree-bamboo', -40, 96, 90),
            ('map/bush-banana', 270, 96, 90),
        ),
    )
)
D['hills-2'] = hills(
    lambda a: (
        chedi(a, -150, 66, 0.6),
        sights(a, ('map/tree-palm', -268, 92, 110), ('map/bush-hibiscus', 20, 92, 90), ('map/tree-palm', 280, 96, 120)),
        elephant(a, 140, 96, 0.92),
    )
)


def umbrellas():
    a = Food(400, 620)
    for x, y, c, k in ((-34, -6, ('#FFB0C4', '#F0486E', '#9A1E48'), 0.86), (36, 62, ('#FFE98A', '#F8B420', '#B0700E'), 0.78)):
        a.pipe(f'M{x} -170V{y - 40}', 'iron', 3)
        a.group(f'translate({x} {y}) scale({k})')
        a.pipe('M0 -20V66', RATTAN, 6)
        top = blob([(-74, 12), (-56, -22), (0, -46), (56, -22), (74, 12), (37, 4), (0, 14), (-37, 4)], 0.4)
        a.cast(top, 1, 6, 4, 0.3)
        a.clay(top, c, soft=8, inside=lambda: [a.line(f'M0 -46L{u} 16', c[2], 2.6, 0.5) for u in (-74, -37, 0, 37, 74)])
        for u, v in ((-40, -8), (0, -18), (40, -8)):
            [leaf(a, u, v, 9, 7, turn, ('#FFFFFF', '#FFF6E0', '#E8D0B0'), False, False) for turn in range(0, 360, 72)]
        a.end()
    return a


D['umbrellas'] = umbrellas()

D['table-end'] = table_end('crock -66', 'elephant 72')

save_restaurant('033-khao-soi', D, sys.argv[1:])
