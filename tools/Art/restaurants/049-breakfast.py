"""The breakfast patio of Mexico: ranch eggs, churros, shell buns, toasted rolls, hot chocolate."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, RED, WALNUT, bubbles, drawn, filled, flames, hung
from food.mexico import COBALT, FIESTA, STONE, TERRACOTTA, cazuela, toasted
from food.shapes import bead, capsule, cube, dice, disc, dome, leaf, pour, scatter, specks, swirl
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, liquid
from kitchen.parts import knob

WHITE = ('#FFFFFF', '#FBF6F2', '#D2C4CE')
CORN = ('#FFF2A0', '#F9CE52', '#C08A2C')
CHORIZO = ('#FF8A5A', '#CE3A1E', '#74160F')
BEANS = ('#7E6478', '#40283E', '#1C0F20')
CHURRO = ('#FFC978', '#D98632', '#8A4616')
DOUGH = ('#FFF6D8', '#F6DFA8', '#D0A868')
BUN = ('#FFD89A', '#EDA04A', '#A85F20')
SUGAR_PINK = ('#FFD0E4', '#FF8CBC', '#D04A86')
CRUST = ('#FFCE86', '#DE8E3A', '#93501C')
CRUMB = ('#FFF8DC', '#FBE2A6', '#D8A85A')
GUAVA = ('#FF9AA8', '#E83A5E', '#961432')
CAJETA = ('#F8B45A', '#C0701E', '#6E360E')
CHOCOLATE = ('#B4704A', '#74402A', '#3A1A14')
COPPER_POT = ('#FFC49A', '#E0804A', '#96442A')
D = {}


# Ranch eggs: a tortilla, two eggs, and what comes on them


def egg(a, x, y, r, turn=0, raw=False):
    white = ('#EEF6F8', '#BCD6E0', '#7A9EB4') if raw else WHITE
    edge = [
        (x + math.cos(math.radians(t + turn)) * r * k, y + math.sin(math.radians(t + turn)) * r * 0.62 * k)
        for t, k in zip(range(0, 360, 40), (1, 1.1, 0.94, 1.06, 0.96, 1.12, 0.95, 1.04, 0.98))
    ]
    if raw:
        a.group(opacity=0.86)
    a.cast(blob(edge), 1, 4, 3, 0.3)
    a.clay(blob(edge), white, soft=6, shade=0.5)
    if raw:
        a.end()
    else:
        a.line(blob([(x + (u - x) * 0.97, y + (v - y) * 0.97) for u, v in edge]), '#E0903A', 5, 0.7, 1)
    a.flat(el(x + 1, y + 1, r * 0.46, r * 0.34), SHADE, 0.2, 2)
    a.clay(el(x, y - 4, r * 0.43, r * 0.34), 'yolk', soft=r * 0.14).gloss(x - r * 0.14, y - r * 0.2, r * 0.14, r * 0.07, -20, 0.9)


def eggs(a, raw=False, y=0):
    egg(a, -36, -16 + y, 47, 10, raw)
    egg(a, 40, -2 + y, 46, 200, raw)


def ranch_eggs(a):
    disc(a, 0, 4, 96, 6, CORN, k=0.44, wob=0.02, inside=lambda: toasted(a, 0, 0, 88, 36, 20))
    eggs(a, y=-6)


def coin(a, x, y, r=13):
    a.cast(el(x, y, r, r * 0.72), 1, 3, 2, 0.35)
    a.clay(el(x, y, r, r * 0.74), CHORIZO, soft=3)
    for u, v in ((-0.3, -0.2), (0.3, 0.1), (-0.1, 0.3)):
        a.flat(el(x + u * r, y + v * r, 2.2, 1.6), '#FFC49A', 0.9)


def ranch_salsa(a):
    pour(a, [(-72, 4), (-46, 10), (-20, 4), (0, 12), (24, 20), (62, 18), (50, 32), (10, 38), (-40, 32), (-66, 20)], RED, soft=7)
    dice(a, -8, 20, 46, 9, 5, 15, [RED, RED, 'onion-white', 'herb'], 11)
    a.drop(-76, -18, 34, 12, 0.3, 4)
    dice(a, -76, -32, 30, 17, 15, 17, [RED, 'herb', RED, 'onion-white'], 7)  # a heap, seen in a small order


def bean_heap(a):
    a.drop(74, -18, 34, 12, 0.3, 4)
    for i, (x, y) in enumerate(scatter(76, -34, 30, 18, 22)):
        a.flat(el(x + 1, y + 3, 8, 5), SHADE, 0.3, 1.2)
        bead(a, x, y, 8.4, 6, BEANS, i * 47, 0.55)


def cheese_crumbs(a):
    for i, (x, y) in enumerate(scatter(-2, -26, 66, 22, 24)):
        cube(a, x, y, 9 + i % 4 * 2.4, WHITE, i * 31)
    for i, (x, y) in enumerate(((-44, -34), (10, -38), (50, -16), (-10, -10))):
        leaf(a, x, y, 22, 12, i * 83)


def scissor_blade(flip, turn=-90):
    a = Food()
    a.group(f'rotate({turn}) scale({flip} 1)')
    blade = 'M-6 -6Q-2 -70 12 -96Q15 -60 9 6Z'
    a.cast(blade, 1, 3, 3, 0.35)
    a.vol(blade, 'steel', edge=4)
    a.pipe('M4 4Q-4 26 -16 34', 'rose', 9)
    a.add(
        f'<path d="{ring(-24, 54, 20, 24, 8, 8)}" fill="{a.lin([(0, "#FFB3C7"), (0.5, "#F2688F"), (1, "#B83A70")], 0, 0, 1, 1)}" fill-rule="evenodd"/>'
    )
    a.ball(0, 0, 6, 'honey')
    return a.end()


def link(a, x, y, turn, l=62, w=25):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    capsule(a, -l / 2, 0, l / 2, 0, w, CHORIZO, 5)
    specks(a, 0, 2, l * 0.44, w * 0.3, 12, '#FFC49A', 1.9, opacity=0.8)
    a.gloss(-l * 0.16, -w * 0.26, l * 0.2, 2.6, 0, 0.7)
    a.end()


def chain(a):
    for i in range(3):
        link(a, 4 - i % 2 * 8, -i * 52, 82 + i % 2 * 16, 46, 24)
        a.ball(0, -26 - i * 52, 4.6, 'bone')


def pan(shut=False):
    a = Food(560, 520)
    a.drop(2, 32, 88, 14, 0.36, 6)
    a.pipe('M-74 22L-104 58', WALNUT, 17)
    a.ball(-106, 60, 6, 'trim')
    a.vol(tub(0, -8, 94, 84, 26, 40, 20), 'iron', edge=8)
    a.vol(ring(0, -8, 96, 41, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -6, 87, 35), 'iron', edge=11)
    a.gloss(-44, -20, 22, 6, -20, 0.25)
    if shut:
        a.cast(el(0, -8, 92, 38), 1, 4, 4, 0.4)
        a.vol(el(0, -10, 94, 39), 'steel', edge=6)
        a.clay(blob([(-86, -12), (-58, -42), (0, -56), (58, -42), (86, -12), (48, 18), (-48, 18)]), 'steel', soft=14)
        lock(a, 0, -30, 0.9)
    return a


def stove():
    """A tiled hearth for three pans; they stand 196 apart, 46 below its (0, 0)."""
    a = Food(760, 560)
    a.drop(2, 150, 300, 15, 0.36, 8)

    def tiles(a):
        for i in range(15):
            x = -300 + i * 41
            a.flat(rr(x + 2, 98, 37, 37, 5), ('#FFF3D8', '#2FC4B0', '#FFC21E')[i % 3], 0.95)
            a.flat(poly([(x + 20, 103), (x + 34, 116), (x + 20, 130), (x + 7, 116)], 3), ('#E8307E', '#FFFFFF', '#2F5FD0')[i % 3], 0.85)

    a.vol(rr(-302, -18, 604, 168, 26), ('#FFE4C4', '#F2BE8E', '#B87A4E'), edge=13, inner=tiles)
    a.vol(rr(-308, -26, 616, 104, 24), 'trim', edge=6)
    a.vol(rr(-300, -22, 600, 92, 20), TERRACOTTA, edge=9)
    for x in (-196, 0, 196):
        a.hole(el(x, 30, 84, 34), 'iron', edge=9)
        [a.ball(x - 52 + i * 21, 34 + i % 2 * 8, 13, ('#FFB84E', '#E8602A', '#8E2A1E'), 9) for i in range(6)]
    return a


def hook():
    a = Food()
    a.drop(2, -2, 32, 8, 0.34, 4)
    a.pipe('M0 -4V-148Q0 -164 16 -164H30', 'trim', 14)
    a.vol(rr(-32, -16, 64, 18, 8), 'trim', edge=5)
    a.group('translate(30 -96) scale(.62)')
    embed(a, scissor_blade(1, 172))
    embed(a, scissor_blade(-1, 188))
    return a.end()


def sun_plate():
    a = Food()
    a.drop(2, 38, 106, 16, 0.34, 5)
    a.vol(el(0, 4, 117, 50), 'trim', edge=5)
    a.vol(el(0, 0, 115, 47), ('#FFF0A8', '#FFCB3E', '#D08A14'), edge=6)
    for i in range(22):
        t = i * math.pi / 11
        a.group(f'translate({n(math.cos(t) * 101)} {n(math.sin(t) * 40)}) rotate({n(math.degrees(t))})')
        a.flat(poly([(-8, -6), (9, 0), (-8, 6)], 2), '#F0641E')
        a.end()
    return a.hole(el(0, 0, 89, 33), WHITE, edge=6, opacity=0.22)


D.update(
    {
        'ranch-eggs': drawn(ranch_eggs),
        'ranch-eggs-grill': drawn(eggs),
        'ranch-eggs-raw': drawn(lambda a: eggs(a, True)),
        'chorizo': drawn(lambda a: [coin(a, x, y) for x, y in ((-4, -36), (14, -24), (-70, 2), (74, -18), (2, 4), (-4, -14))]),
        'ranch-salsa': drawn(ranch_salsa),
        'black-beans': drawn(bean_heap),
        'fresh-cheese': drawn(cheese_crumbs),
        'scissors-left': scissor_blade(1),
        'scissors-right': scissor_blade(-1),
        'chorizo-chain': drawn(chain),
        'chorizo-bits': drawn(lambda a: [coin(a, x, y, 11) for x, y in ((-14, 0), (10, 12), (2, -18))]),
        'egg-pan': pan(),
        'egg-pan-shut': pan(True),
        'hearth': stove(),
        'hook': hook(),
        'sun-plate': sun_plate(),
    }
)


# Churros, three in a paper cone


def churro(a, x0, y0, x1, y1, w=21, colour=CHURRO, sugar=True):
    capsule(a, x0, y0, x1, y1, w, colour)
    dx, dy = x1 - x0, y1 - y0
    l = math.hypot(dx, dy)
    nx, ny = -dy / l, dx / l
    for q in (-0.26, 0.06, 0.32):
        a.line(f'M{n(x0 + nx * w * q)} {n(y0 + ny * w * q)}L{n(x1 + nx * w * q)} {n(y1 + ny * w * q)}', colour[2], 2.6, 0.6, 0.7)
    if sugar:
        [a.flat(el(x0 + dx * u + nx * w * v, y0 + dy * u + ny * w * v, 1.8), '#FFFFFF', 0.95) for u, v in scatter(0.5, 0, 0.48, 0.4, 26)]


def cone(a):
    a.drop(2, 42, 34, 9, 0.36, 4)
    for x, top, lean in ((-18, -84, -12), (20, -78, 12), (2, -98, 2)):
        churro(a, x, 10, x + lean, top)
    paper = poly([(-42, -22), (42, -28), (17, 42), (-15, 42)], 8)
    a.cast(paper, 1, 3, 3, 0.35)
    a.clay(
        paper,
        WHITE,
        soft=8,
        shade=0.5,
        inside=lambda: [a.line(f'M{x} -40L{x * 0.4} 50', FIESTA[i % 5], 7, 0.85) for i, x in enumerate(range(-40, 48, 16))],
    )


def sticks(a, colour=CHURRO):
    for i, (x, y, t) in enumerate(((-34, -14, 8), (4, -18, -6), (36, -8, 10), (-18, 8, -8), (20, 12, 6))):
        churro(a, x - 30, y - t, x + 30, y + t, 19, colour, False)


def cauldron():
    """Copper, with oil; its mouth lies at (0, 0)."""
    a = Food(600, 600)
    a.drop(2, 136, 104, 12, 0.36, 6)
    for side in (-1, 1):
        a.pipe(f'M{side * 66} 76L{side * 88} 132', 'iron', 11)
        a.pipe(f'M{side * 108} -4C{side * 142} -10 {side * 142} 34 {side * 108} 28', 'trim', 10)
    a.vol(
        blob([(-112, 0), (-108, 40), (-70, 88), (0, 100), (70, 88), (108, 40), (112, 0)]),
        COPPER_POT,
        edge=14,
        highlight=[(-76, 40, 7, 24, 18, 0.55)],
    )
    a.vol(ring(0, 0, 114, 46, 10, 7), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 104, 39), COPPER_POT, edge=8)
    a.clay(el(0, 5, 98, 34), 'oil', soft=12, shade=0.5)
    a.shine('M-70 -6Q-40 -20 0 -22', 4, 0.8)
    return a


def cone_stand():
    a = Food()
    a.drop(2, 52, 42, 8, 0.36, 4)
    a.vol(rr(-41, 12, 82, 42, 12), 'trim', edge=4)
    a.vol(rr(-38, 8, 76, 42, 11), 'rose', edge=6)
    a.hole(el(0, 18, 25, 9), WALNUT, edge=4)
    for x in (-22, 0, 22):
        a.flat(el(x, 40, 4), '#FFFFFF')
    return a


# Shell buns


def concha(a, top=SUGAR_PINK, bun=BUN, r=62):
    dome(a, 0, 18, r, r * 1.2, bun, 0.36)
    cap = f'M{-r * 0.86} {n(-2)}C{-r * 0.88} {n(-r * 0.72)} {-r * 0.5} {n(-r * 0.93)} 0 {n(-r * 0.93)}C{r * 0.5} {n(-r * 0.93)} {r * 0.88} {n(-r * 0.72)} {r * 0.86} -2C{r * 0.5} {n(r * 0.24)} {-r * 0.5} {n(r * 0.24)} {-r * 0.86} -2Z'
    a.cast(cap, 0, 2, 2, 0.3)

    def lines():
        for k in (-0.84, -0.5, -0.17, 0.17, 0.5, 0.84):
            a.line(f'M0 {n(-r * 1.0)}Q{n(k * r * 0.9)} {n(-r * 0.62)} {n(k * r * 1.1)} {n(r * 0.26)}', bun[1], 5, 0.95, 0.5)
        a.line(f'M{-r} {n(-r * 0.34)}Q0 {n(-r * 0.1)} {r} {n(-r * 0.34)}', bun[1], 4, 0.7, 0.5)

    a.clay(cap, top, soft=9, inside=lines, shade=0.5).gloss(-r * 0.36, -r * 0.66, r * 0.2, r * 0.08, -24, 0.7)
    specks(a, 0, -r * 0.36, r * 0.7, r * 0.5, 26, '#FFFFFF', 1.8, opacity=0.9)


def bell_plate():
    """A hot stone; the bell comes down on it. Food lies at (0, 0)."""
    a = Food(600, 600)
    a.drop(2, 106, 116, 13, 0.36, 6)
    a.vol(rr(-98, 44, 196, 62, 18), 'paint', edge=10)
    for x in (-54, 0, 54):
        knob(a, x, 82, 13)
    a.vol(el(0, 30, 122, 42), 'trim', edge=6)
    a.vol(el(0, 24, 118, 39), STONE, edge=8)
    specks(a, 0, 24, 100, 30, 40, '#FFFFFF', 1.8, opacity=0.5)
    return a


def bell():
    a = Food(600, 600)
    d = 'M-104 22C-104 -64 -62 -112 0 -112C62 -112 104 -64 104 22C56 50 -56 50 -104 22Z'
    a.cast(d, 2, 4, 4, 0.4)
    a.vol(d, COPPER_POT, edge=16, flat=0.7, highlight=[(-56, -44, 10, 32, 22, 0.65)])
    a.line('M-103 16Q0 62 103 16', RAMP['trim'][1], 9)
    a.pipe('M-18 -112C-18 -146 18 -146 18 -112', 'trim', 10)
    return a


def cake_foot():
    a = Food()
    a.drop(2, 54, 40, 8, 0.36, 4)
    a.vol(poly([(-12, 20), (12, 20), (30, 54), (-30, 54)], 6), CHINA, edge=4)
    a.vol(el(0, 21, 52, 17), 'trim', edge=4)
    a.vol(el(0, 17, 51, 16), CHINA, edge=5)
    for i in range(9):
        a.flat(el(-40 + i * 10, 26 - abs(i - 4) ** 2 * 0.55, 2.8), '#F2688F')
    return a


D.update(
    {
        'churros': drawn(cone),
        'churros-grill': drawn(sticks),
        'churros-raw': drawn(lambda a: sticks(a, DOUGH)),
        'cauldron': cauldron(),
        'cauldron-fire': flames(54, 34),
        'cauldron-bubbles': bubbles(80, 24, ('#FFFBE0', '#FFE79A', '#E8B23E'), 20),
        'cone-stand': cone_stand(),
        'shell-bun': drawn(concha),
        'shell-bun-raw': drawn(lambda a: concha(a, ('#FFF0F6', '#FFD2E4', '#EFA0C0'), DOUGH, 52)),
        'bell-plate': bell_plate(),
        'bell': bell(),
        'cake-foot': cake_foot(),
    }
)


# Toasted rolls, cut open and dressed on their board


def half_roll(a, crumb=CRUMB, crust=CRUST):
    a.group('rotate(-52)')
    p = [(-66, 0), (-50, -24), (-12, -33), (28, -30), (58, -14), (68, 4), (52, 24), (10, 33), (-34, 28)]
    a.slab(p, 13, crust, crust, soft=6)
    a.clay(
        blob([(x * 0.88, y * 0.84) for x, y in p]),
        crumb,
        soft=8,
        inside=lambda: (
            specks(a, 0, 0, 52, 22, 26, crust[1], 2.4, opacity=0.6),
            a.line(blob([(x * 0.84, y * 0.8) for x, y in p]), crust[1], 5, 0.5, 3),
        ),
    )
    a.end()


def spread(colour, more=None):
    def draw(a):
        a.group('rotate(-52)')
        pour(
            a,
            [(-50, 0), (-38, -17), (-8, -22), (24, -21), (46, -9), (50, 6), (38, 18), (18, 14), (4, 23), (-20, 16), (-36, 18)],
            colour,
            soft=7,
        )
        if more:
            more(a)
        a.end()

    return drawn(draw)


def tomato_bits(a):
    for i, (x, y) in enumerate(scatter(0, -2, 36, 12, 11)):
        cube(a, x, y, 12, (RED, RED, 'onion-white', 'herb')[i % 4], i * 31)


def banana(a):
    for x, y in ((-28, 0), (0, -4), (28, 0)):
        a.cast(el(x, y, 13, 12), 1, 3, 2, 0.35)
        a.clay(el(x, y, 14, 13), 'banana', soft=3)
        a.flat(el(x, y, 4), '#D8A848', 0.6, 0.8)


def toaster():
    """Rolls stand in its slot; (0, 0) is the slot's middle."""
    a = Food(600, 600)
    a.drop(2, 116, 122, 13, 0.36, 6)
    a.vol(rr(-122, -28, 244, 144, 44), 'paint', edge=14)
    a.vol(rr(-104, -24, 208, 44, 20), 'trim', edge=6)
    a.hole(rr(-92, -14, 184, 25, 12), 'iron', edge=7)
    return a


def toaster_front():
    a = Food(600, 600)
    d = 'M-122 14H122V72Q122 116 80 116H-80Q-122 116 -122 72Z'
    a.vol(d, 'paint', edge=14)
    a.vol(rr(-122, 4, 244, 15, 7), 'trim', edge=4)
    for i in range(12):
        t = i * math.pi / 6
        a.flat(
            poly(
                [
                    (math.cos(t - 0.16) * 20, 64 + math.sin(t - 0.16) * 20),
                    (math.cos(t) * 36, 64 + math.sin(t) * 36),
                    (math.cos(t + 0.16) * 20, 64 + math.sin(t + 0.16) * 20),
                ],
                2,
            ),
            '#FFE45A',
        )
    a.vol(el(0, 64, 19), 'honey', edge=5)
    a.flat(el(-6, 61, 2.4), '#8E4A14')
    a.flat(el(6, 61, 2.4), '#8E4A14')
    a.line('M-6 70Q0 75 6 70', '#8E4A14', 2.4)
    knob(a, 84, 70, 15)
    knob(a, -84, 70, 15)
    return a


def standing(crumb, crust):
    def draw(a):
        for x in (-44, 44):
            p = blob([(x - 33, 26), (x - 36, -30), (x - 20, -66), (x + 20, -66), (x + 36, -30), (x + 33, 26)])
            a.cast(p, 1, 3, 3, 0.3)
            a.clay(p, crust, soft=7)
            a.clay(
                blob([(x - 25, 22), (x - 27, -28), (x - 14, -55), (x + 14, -55), (x + 27, -28), (x + 25, 22)]),
                crumb,
                soft=8,
                inside=lambda: specks(a, x, -16, 20, 34, 20, crust[1], 2.2, opacity=0.55),
            )

    return drawn(draw)


def roll_boards():
    """Three painted trays, each with the sign of what is on its rolls; the first of three rolls lies at its (x, 0)."""
    a = Food(760, 960)
    for x, sign, colour in (
        (-196, 'melted-cheese', ('#FFE68A', '#FFBE2A', '#CC7E12')),
        (0, 'guava-jam', ('#FFA4C4', '#F0508E', '#A81E58')),
        (196, 'caramel-banana', ('#8EE8D8', '#2CB8A4', '#12746A')),
    ):
        a.drop(x + 2, 288, 84, 11, 0.36, 6)
        a.vol(rr(x - 95, -62, 190, 346, 36), 'trim', edge=5)
        a.vol(rr(x - 92, -68, 184, 344, 34), colour, edge=9)
        for y in range(-40, 262, 25):
            for side in (-1, 1):
                a.flat(el(x + side * 81, y, 4.6), '#FFFFFF', 0.9)
        a.hole(rr(x - 69, -50, 138, 272, 24), CEDAR, edge=6, opacity=0.4)
        for u in (-46, -20, 8, 36):
            a.line(f'M{x + u} -44Q{x + u + 5} 90 {x + u} 216', '#AE7840', 2.2, 0.35)
        tag = rr(x - 32, 220, 64, 50, 16)
        a.cast(tag, 1, 3, 3, 0.35)
        a.vol(tag, 'paper', edge=4)
        embed(a, D[sign], x, 245, 0.44)
    return a


D.update(
    {
        'toasted-roll': drawn(half_roll),
        'toasted-roll-grill': standing(CRUMB, CRUST),
        'toasted-roll-raw': standing(('#FFFFFA', '#FFF4DA', '#E4CCA0'), ('#FFE9C0', '#F2C88A', '#C08E50')),
        'melted-cheese': spread(('#FFF4A8', '#FFD03E', '#E0921A'), tomato_bits),
        'guava-jam': spread(GUAVA, lambda a: specks(a, 0, 0, 36, 12, 12, '#FFE0A8', 2.4, opacity=0.9)),
        'caramel-banana': spread(CAJETA, banana),
        'sun-toaster': toaster(),
        'sun-toaster-front': toaster_front(),
        'sun-toaster-glow': Food().flat(el(0, 0, 88, 16), '#FF8A2E', 0.95, 3).flat(el(0, 0, 66, 9), '#FFE27A', 0.9, 4),
    }
)
D['roll-boards'] = roll_boards()


# Hot chocolate in clay mugs; (0, 0) is the foot of mug and pot.


def clay_mug():
    a = Food()
    a.drop(2, -1, 40, 8, 0.34, 4)
    a.pipe('M36 -74C66 -80 66 -26 36 -28', TERRACOTTA, 11)

    def flowers(a):
        a.line('M-50 -82Q0 -66 50 -82', '#FFF3D8', 4)
        for x, y in ((-22, -40), (18, -38)):
            [a.flat(el(x + math.cos(t * 1.257) * 8, y + math.sin(t * 1.257) * 8, 5.4), '#FFF3D8') for t in range(5)]
            a.flat(el(x, y, 4), '#FFC21E')

    a.vol(blob([(-38, -100), (-42, -54), (-30, -4), (30, -4), (42, -54), (38, -100)], 0.7), TERRACOTTA, edge=10, inner=flowers)
    a.vol(el(0, -100, 40, 12), TERRACOTTA, edge=4)
    return a.hole(el(0, -99, 34, 9), TERRACOTTA, edge=5)


def chocolate_surface():
    a = Food()
    a.clay(el(0, -100, 34, 9.4), 'fill', soft=3)
    for i, (x, y) in enumerate(scatter(0, -101, 25, 5, 12)):
        bead(a, x, y, 5 + i % 3, 3.4, ('#F4D0A8', '#D09A6A', '#8E5434'), 0, 0.6)
    return a


def cream(a):
    swirl(a, 0, -88, 33, CHINA, 2)
    a.pipe('M18 -104L40 -134', ('#E0A06A', '#A8602E', '#5E2E14'), 9)
    specks(a, -4, -108, 18, 12, 12, '#A8602E', 1.8, opacity=0.9)


def chocolate_pot():
    a = Food(560, 900)
    a.drop(3, -2, 168, 16, 0.36, 7)

    def marigolds(a):
        for i, (x, y) in enumerate(((-120, -170), (-60, -120), (0, -172), (60, -120), (120, -170), (-120, -84), (0, -78), (120, -84))):
            blossom(a, x, y, 21, i)

    a.vol(rr(-152, -206, 304, 186, 14), ('#FFF8E4', '#FBE6C2', '#D8B484'), edge=8, inner=marigolds)
    a.flat(el(0, -192, 146, 24), SHADE, 0.4, 10)
    a.vol(rr(-164, -38, 328, 38, 14), 'paint', edge=8)
    a.vol(rr(-160, -56, 320, 30, 12), 'trim', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 116} -372C{side * 176} -390 {side * 176} -290 {side * 124} -286', TERRACOTTA, 18)
    body = blob(
        [(-74, -446), (-92, -412), (-136, -346), (-138, -284), (-96, -222), (96, -222), (138, -284), (136, -346), (92, -412), (74, -446)],
        0.6,
    )

    def paint(a):
        a.line('M-170 -272Q0 -236 170 -272', '#FFF3D8', 6)
        a.line('M-170 -376Q0 -342 170 -376', '#FFF3D8', 6)
        for i, x in enumerate((-92, -46, 0, 46, 92)):
            blossom(a, x, -306 - (x / 92) ** 2 * 10, 19, i)

    a.cast(body, 3, 6, 6, 0.35)
    a.vol(body, ('#E8905E', '#B4522E', '#6A2818'), edge=20, flat=0.6, inner=paint)
    a.vol(el(0, -446, 80, 22), 'trim', edge=5)
    a.hole(el(0, -446, 68, 16), CHOCOLATE, edge=6)
    a.clay(el(0, -442, 62, 12), CHOCOLATE, soft=5)
    a.vol(rr(-160, -232, 320, 36, 14), 'paint', edge=7)
    for x in (-98, 0, 98):
        a.vol(rr(x - 9, -204, 18, 26, 6), 'trim', edge=4)
        a.ball(x, -208, 14, 'trim')
    return a


def blossom(a, x, y, r, i=0):
    colour = (('#FFC86A', '#FF8A1E', '#C2500E'), ('#FFF08A', '#FFC41E', '#D0860E'))[i % 2]
    for k, m in ((1, 11), (0.66, 8), (0.34, 5)):
        for j in range(m):
            t = j * 2 * math.pi / m + k
            bead(a, x + math.cos(t) * r * k * 0.72, y + math.sin(t) * r * k * 0.72, r * 0.3, r * 0.26, colour, math.degrees(t), 0)


def whisk_():
    a = Food()
    a.pipe('M0 40V-140', CEDAR, 11)
    a.vol(rr(-22, 14, 44, 34, 12), WALNUT, edge=5)
    [a.line(f'M{x} 18V44', '#4E2C1A', 3, 0.7) for x in (-12, 0, 12)]
    for y in (-24, -44, -64):
        a.vol(rr(-14, y, 28, 10, 5), 'honey' if y == -44 else WALNUT, edge=3)
    return a.ball(0, -146, 9, WALNUT)


D.update(
    {
        'clay-mug': clay_mug(),
        'clay-mug-filling': chocolate_surface(),
        'cinnamon-cream': drawn(cream),
        'chocolate-pot': chocolate_pot(),
        'chocolate-whisk': whisk_(),
        'pot-tap': Food().pipe('M0 0V-20', 'steel', 8).ball(0, -26, 11, 'honey'),
    }
)


# What the player taps


def eggs_in_shell(a, x, y, rx, ry):
    for i, (u, v) in enumerate(((-0.55, -0.5), (0, -0.75), (0.55, -0.5), (-0.3, 0.1), (0.32, 0.1))):
        p = el(x + u * rx, y + v * ry, 17, 21)
        a.cast(p, 1, 3, 3, 0.35)
        a.clay(p, (('#FFFDF8', '#F6E4D0', '#C8A488'), ('#FFE4C8', '#EDB88E', '#B07A50'))[i % 2], soft=7).gloss(
            x + u * rx - 5, y + v * ry - 9, 4, 6, 20
        )


D.update(
    {
        'supply-ranch-eggs': filled(basket, 144, eggs_in_shell),
        'supply-chorizo': filled(
            board,
            146,
            lambda a, x, y, rx, ry: [link(a, x + u, y + v, t, 54, 22) for u, v, t in ((-22, -14, 10), (22, -10, -12), (0, 8, 4))],
        ),
        'supply-ranch-salsa': cazuela(
            144,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, RED),
                dice(a, x, y, rx * 0.76, ry * 0.7, 14, 30, [RED, RED, RED, 'onion-white', 'herb'], 14),
            ),
        ),
        'supply-black-beans': cazuela(
            144,
            lambda a, x, y, rx, ry: [
                bead(a, u, v, 8.6, 6.4, BEANS, i * 47, 0.55) for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.86, ry * 1.1, 46))
            ],
        ),
        'supply-fresh-cheese': cazuela(
            144,
            lambda a, x, y, rx, ry: [
                cube(a, u, v, 19, WHITE, i * 31) for i, (u, v) in enumerate(scatter(x, y - 8, rx * 0.8, ry * 0.95, 20))
            ],
        ),
        'supply-churros': filled(
            bowl,
            176,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, DOUGH),
                [churro(a, x - 44, y + v, x + 40, y + v - 8, 17, DOUGH, False) for v in (-14, 2)],
            ),
        ),
        'supply-shell-bun': filled(
            crate,
            178,
            lambda a, x, y, rx, ry: [embed(a, D['shell-bun-raw'], x + u, y + v, 0.62) for u, v in ((-38, -14), (38, -14), (0, 0))],
        ),
        'supply-toasted-roll': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({x + u} {y + v}) rotate({t}) scale(.8)'),
                    dome(a, 0, 14, 56, 44, CRUST, 0.4),
                    a.line('M-34 -16Q0 -28 34 -16', CRUMB[1], 8, 0.9, 1),
                    a.end(),
                )
                for u, v, t in ((-38, -20, -8), (38, -18, 8), (0, -2, 0))
            ],
        ),
        'supply-melted-cheese': cazuela(
            170,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFF4A8', '#FFD03E', '#E0921A')),
                tomato_bits(a.group(f'translate({x} {y})')),
                a.end(),
            ),
        ),
        'supply-guava-jam': cazuela(
            170,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, GUAVA), specks(a, x, y, rx * 0.7, ry * 0.6, 16, '#FFE0A8', 3, opacity=0.9)),
        ),
        'supply-caramel-banana': cazuela(
            170, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, CAJETA), banana(a.group(f'translate({x} {y})')), a.end())
        ),
        'supply-cinnamon-cream': cazuela(
            172,
            lambda a, x, y, rx, ry: (
                swirl(a, x, y + ry * 0.6, rx * 0.84, CHINA, 2),
                specks(a, x, y - 16, rx * 0.5, ry * 0.8, 14, '#A8602E', 2.4, opacity=0.9),
            ),
            'paint',
        ),
    }
)


# The room: paper stars and marigolds on a cord


def star(a, i, x):
    if abs(x) > 300:
        return  # behind the lamps
    if i % 2:
        blossom(a, 0, 20, 25, i // 2)
        return
    colours = FIESTA[i // 2 % 5], FIESTA[(i // 2 + 2) % 5]
    for t in range(0, 360, 72):
        a.group(f'translate(0 50) rotate({t})')
        a.vol(poly([(-12, -18), (0, -46), (12, -18)], 3), (colours[1], colours[1], '#5A2F5A'), edge=3, flat=0.3)
        a.line('M0 -46V-58', colours[0], 4)
        a.end()
    a.vol(
        el(0, 50, 24), 'paper', edge=5, inner=lambda a: [a.line(f'M-30 {y}H30', colours[k % 2], 7) for k, y in enumerate(range(30, 76, 7))]
    )


def coffee_mill():
    a = Food()
    a.drop(2, -2, 42, 9, 0.34, 5)
    blossom(a, -16, -96, 22, 0)
    blossom(a, 18, -102, 22, 1)
    blossom(a, 2, -124, 21, 0)
    [leaf(a, 0, -84, 34, 13, t) for t in (-160, -20)]
    return a.vol(
        blob([(-26, -82), (-42, -44), (-26, -2), (26, -2), (42, -44), (26, -82)]),
        COBALT,
        edge=9,
        inner=lambda a: [a.flat(el(x, -40, 8), '#FFFFFF') for x in (-24, 0, 24)],
    )


D['paper-stars'], D['marigolds'] = hung(star, 100, 'leaf'), coffee_mill()

save_restaurant('049-breakfast', D, sys.argv[1:])
