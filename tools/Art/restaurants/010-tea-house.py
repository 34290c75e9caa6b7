"""The tea house of Hong Kong: rice rolls and siu mai in bamboo baskets, radish cakes, oolong from clay pots."""

import math
import sys

from clay.food import Food, around, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import blob, el, puff, rr, tub
from food.bowls import BAMBOO, CHINA, DARK_WOOD, GREENS, SILVER, clipped, drawn, flames, pile, ring_of_onion, shut, stamped, supply, view
from food.shapes import bead, block, can2, capsule, cube, disc, frill, leaf, parsley, pour, prawn, round_, scatter, specks
from food.ware import basket, board, bowl, chest, crate, embed, liquid
from kitchen.parts import foot, glass, knob, streak

RICE = ('#FFFFFF', '#FBF6EE', '#C9BCC0')
WRAPPER = ('#FFF59A', '#FFD232', '#CF9216')
PORK = ('#FFEADA', '#E8BCA4', '#A87460')
ROE = ('#FFB060', '#FF5A1A', '#BE2A0E')
SOY = ('#A8622E', '#62300F', '#341608')
CLAY = ('#D98A66', '#A8523A', '#642C26')
JADE = ('#D2F5DE', '#7FCCA4', '#3A8A6C')
CHILLI = ('#FF8660', '#E8301E', '#961420')
OOLONG = ('#FFD67A', '#E08E24', '#9A5014')
D = {}


# Baskets


def steamer():
    a = Food()
    a.drop(3, 56, 92, 14, 0.3, 5)

    def bands(a):
        for y in (4, 16):
            a.line(f'M-100 {y - 16}A100 44 0 0 0 100 {y - 16}', BAMBOO[2], 2.6, 0.7)
        for x in (-60, 56):
            a.line(f'M{x} 22v26M{x + 8} 22v26', '#8A5A22', 3, 0.7)

    a.vol(can2(0, -16, 98, 44, 34), BAMBOO, edge=9, flat=0.8, inner=bands)
    a.vol(el(0, -16, 98, 44), BAMBOO, edge=4)
    floor = el(0, -16, 88, 36)
    a.hole(floor, DARK_WOOD, edge=9)
    return clipped(a, floor, lambda: [a.line(f'M{x} -40l-14 64', BAMBOO[2], 3, 0.6) for x in range(-70, 90, 20)])


def roll(a, x, y, half=66):
    body = puff(x - half, y - 17, 2 * half, 34, 16, 1)
    a.cast(body, 1, 5, 3, 0.4)

    def through():
        for u in (-0.55, 0, 0.55):
            a.flat(el(x + u * half, y, 13, 8), '#FF9A80', 0.6, 4)
            a.line(f'M{n(x + u * half + 18)} {y - 16}q6 16 0 32', RICE[2], 2, 0.5, 0.6)

    a.clay(body, RICE, soft=9, inside=through).shine(f'M{x - half + 14} {y - 9}H{x - 4}', 3.6)


def rolls(a):
    frill(a, 0, -16, 84, 32, GREENS, 2, 11)
    for x, y in ((4, -42), (-2, -22), (2, -2)):
        roll(a, x, y, 64 if y != -22 else 74)


DUMPLINGS = ((0, -38), (-46, -8), (46, -8))


def dumpling_case(a, x, y):
    side = tub(x, y - 28, 33, 29, 28, 17, 12)
    a.cast(side, 1, 5, 3, 0.4)
    a.clay(
        side,
        WRAPPER,
        soft=8,
        inside=lambda: [a.line(f'M{x + u} {y - 20}l{-u * 0.12} 38', WRAPPER[2], 2.6, 0.6, 0.6) for u in range(-24, 25, 12)],
    )
    frill(a, x, y - 30, 37, 21, WRAPPER, 3, 8)


def meat(a, x, y, r=26):
    a.clay(
        blob(round_(x, y, r, r * 0.66, 0.07, x)),
        PORK,
        soft=6,
        inside=lambda: specks(a, x, y, r * 0.8, r * 0.5, 9, '#FFF1E8', 2.6, opacity=0.8),
    )


def roe(a, x, y, rx=14, ry=9, count=14):
    for u, v in scatter(x, y, rx, ry, count):
        bead(a, u, v, 5, 5, ROE)


def in_basket(draw):
    a = steamer()
    draw(a)
    return a


def sheets(a, x, y, colour, wide, count=1):
    for i in range(count):
        a.slab(
            around(
                x,
                y - 6 - i * 7,
                [
                    (u * wide, v * wide)
                    for u, v in ((-1, -0.6), (-0.8, -0.72), (0.8, -0.72), (1, -0.6), (1, 0.6), (0.8, 0.72), (-0.8, 0.72), (-1, 0.6))
                ],
                0.66,
                i * 5 - 4,
            ),
            5,
            colour,
            shadow=0.25,
        )


D['basket'], D['rice-roll'] = steamer(), in_basket(rolls)
D['siu-mai'] = in_basket(lambda a: (frill(a, 0, -14, 84, 32, GREENS, 4, 11), [dumpling_case(a, *at) for at in DUMPLINGS]))
D['roll-prawns'] = drawn(lambda a: [prawn(a, x, y, 0.52, turn) for x, y, turn in ((-42, -52, -10), (44, -50, 10))])
D['sweet-soy'] = drawn(
    lambda a: (
        a.pipe('M-62 -8Q-48 -46 -34 -20T-8 -20T18 -20T44 -20T64 -14', SOY, 11),
        [ring_of_onion(a, x, y, 6) for x, y in ((-24, 2), (6, -34), (30, 2))],
    )
)
D['pork'] = drawn(lambda a: [meat(a, x, y - 35) for x, y in DUMPLINGS])
D['crab-roe'] = drawn(lambda a: [roe(a, x, y - 43, 19, 12, 24) for x, y in DUMPLINGS])
D['rice-roll-fresh'] = drawn(sheets, 0, 4, RICE, 88)
D['roll-prawns-fresh'] = drawn(lambda a: [prawn(a, x, -8, 0.52) for x in (-52, 0, 52)])
D['siu-mai-fresh'] = drawn(lambda a: [disc(a, x, y + 22, 42, 4, WRAPPER, wob=0.04) for x, y in DUMPLINGS])
D['pork-fresh'] = drawn(lambda a: [meat(a, x, y + 12, 23) for x, y in DUMPLINGS])
D['one-roll'] = drawn(lambda a: (a.group('rotate(90)'), roll(a, 0, 0, 46), a.end()))
D['wrapped-rolls'], D['wrapped-siu-mai'] = stamped((D['rice-roll'],), (D['roll-prawns'],)), stamped((D['siu-mai'],), (D['pork'],))
D['pinched'] = drawn(lambda a: [(dumpling_case(a, x, y + 26), meat(a, x, y - 9)) for x, y in DUMPLINGS])
D['supply-rice-roll'] = supply(chest, 164, lambda a, x, y, rx, ry: sheets(a, x, y + 6, RICE, 60, 4), ice=False)
D['supply-roll-prawns'] = supply(
    chest, 164, lambda a, x, y, rx, ry: [prawn(a, x + u, y + v, 0.62) for u, v in ((-32, -14), (32, -12), (0, 4))]
)
D['supply-siu-mai'] = supply(
    crate, 160, lambda a, x, y, rx, ry: [disc(a, x + u, y + 8 - i * 7, 38, 4, WRAPPER, shadow=0.2) for u in (-28, 28) for i in range(4)]
)
D['supply-pork'] = supply(bowl, 158, pile(meat, 9, 18), c=CHINA, h=0.42)
D['supply-crab-roe'] = supply(
    bowl, 146, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, ROE), roe(a, x, y - 5, rx * 0.9, ry, 110)), c=JADE, h=0.42
)


def cruet(colour, label):
    a = Food()
    a.drop(2, -3, 56, 10, 0.36, 5)
    a.pipe('M-36 -70Q-62 -78 -70 -112', CHINA, 15)
    a.pipe('M40 -96C84 -104 78 -40 46 -40', 'trim', 10)
    a.clay(blob([(-26, -120), (26, -120), (50, -62), (46, -10), (0, 0), (-46, -10), (-50, -62)]), colour, soft=15).gloss(
        -26, -74, 6, 18, 14
    )
    a.vol(el(0, -50, 27), 'paper', edge=4)
    label(a)
    return a.vol(rr(-32, -136, 64, 24, 11), 'trim', edge=5)


D['supply-sweet-soy'] = cruet(SOY, lambda a: a.clay('M0 -70Q26 -36 0 -33Q-26 -36 0 -70Z', SOY, soft=4))


def boiler():
    """The water under a stack."""
    a = Food()
    a.drop(2, -4, 112, 14, 0.36, 6)
    a.vol(
        tub(0, -84, 112, 104, 44, 46, 20),
        'paint',
        edge=12,
        inner=lambda a: [a.line(f'M{x - 10} {n(-10 - x * x / 330)}v-12h18v9h-9', '#FFE9B0', 3) for x in range(-84, 85, 28)],
    )
    a.vol(el(0, -86, 116, 52), 'trim', edge=6)
    a.vol(el(0, -88, 100, 42), SILVER, edge=6)
    for x, y in scatter(0, -88, 84, 33, 30):
        a.flat(el(x, y, 6, 3.6), '#4A5678', 0.8)
    return a


MOUTH = rr(-108, -78, 216, 132, 26)


def oven():
    a = Food(620, 700)
    a.drop(2, 124, 150, 14, 0.36, 7)
    foot(a, -104, 108)
    foot(a, 104, 108)
    a.vol(rr(76, -160, 36, 50, 8), 'trim', edge=5)
    a.vol(rr(66, -168, 56, 18, 8), 'trim', edge=4)
    a.box(-152, -134, 304, 250, 26, 'paint', r=30, edge=13)
    a.pipe(MOUTH, 'trim', 18)
    a.hole(MOUTH, ('#C4CEE0', '#8592B0', '#4A5678'), edge=16)
    a.vol(rr(-116, 44, 232, 18, 8), SILVER, edge=4)
    knob(a, -92, 90, 14)
    knob(a, 92, 90, 14, turn=40)
    for x in (-30, 0, 30):
        a.line(f'M{x} 102q-9 -7 0 -13t0 -13', '#FFE9B0', 4)
    return a


def oven_door():
    a = Food()
    a.flat(MOUTH, '#FFFFFF', 0.4)
    glass(a, MOUTH, 7, 0.1, highlight=[streak(-70, -76, 20, 128), streak(-38, -76, 8, 128)])
    for x, y in scatter(0, -12, 92, 52, 16):
        bead(a, x, y, 3, 4.4, ('#FFFFFF', '#E6F6FF', '#A8D0EA'))
    return a.pipe(MOUTH, 'trim', 13).pipe('M-44 -62H44', DARK_WOOD, 14)


def worktop():
    a = Food()
    a.drop(3, 66, 122, 14, 0.36, 6)
    a.vol(can2(0, 0, 128, 62, 20), DARK_WOOD, edge=8)
    a.line('M-128 10A128 62 0 0 0 128 10', RAMP['trim'][1], 7)
    return a.vol(
        el(0, 0, 128, 62), 'wood', edge=6, inner=lambda a: [a.line(el(4, 0, r, r * 0.48), '#7C4526', 2.4, 0.3) for r in range(20, 124, 22)]
    )


D.update(
    {
        'boiler': boiler(),
        'steam-oven': oven(),
        'steam-oven-door': oven_door(),
        'worktop': worktop(),
        'steam-oven-glow': drawn(lambda a: a.flat(MOUTH, '#FFE6A0', 0.8)),
    }
)


# Radish cakes


def radish_cakes(top, side, seared):
    a = Food()
    for x, y, turn in ((-38, -2, -12), (36, 14, 10)):
        block(a, x, y, 88, 20, top, side, turn)
        if seared:
            a.flat(el(x, y - 20, 26, 13), seared, 0.5, 6)
        for i, (u, v) in enumerate(scatter(x, y - 21, 28, 15, 8, x)):
            cube(a, u, v, 7, CHILLI if i % 2 else GREENS, i * 40)
    return a


def griddle():
    a = Food()
    a.drop(2, 112, 100, 12, 0.36, 6)
    a.vol(rr(-104, 30, 208, 82, 20), 'paint', edge=9)
    knob(a, -60, 88, 11)
    a.hole(rr(-24, 76, 100, 22, 10), 'iron', edge=4)
    a.vol(rr(-110, -66, 220, 132, 30), 'trim', edge=7)
    return a.hole(rr(-98, -56, 196, 108, 22), 'iron', edge=9).flat(el(0, 2, 80, 38), '#E9B850', 0.3, 8)


def daikon(a, x, y):
    for turn in (-40, -10, 20):
        leaf(a, x + 44, y - 16, 36, 14, turn - 20, GREENS)
    capsule(a, x + 44, y - 14, x - 58, y + 4, 32, RICE, w2=14)


D.update(
    {
        'radish-cake': radish_cakes(('#FFE9A8', '#F2B552', '#BC7228'), ('#FFFBEA', '#F5E4BC', '#C9A470'), '#B4581C'),
        'radish-cake-raw': radish_cakes(RICE, RICE, None),
        'griddle': griddle(),
    }
)
D['griddle-shut'], D['griddle-heat'] = (
    shut(D['griddle'], rr(-102, -70, 204, 124, 34), SILVER),
    drawn(lambda a: (a.flat(rr(-92, -50, 184, 96, 20), '#FF7A3C', 0.45, 7), embed(a, flames(40, 16), 26, 95, 0.9))),
)
D['chilli-sauce'] = drawn(
    lambda a: (
        pour(a, [(-40, -40), (-14, -56), (14, -46), (40, -34), (52, -14), (30, -4), (10, -18), (-12, -12), (-32, -20)], CHILLI),
        specks(a, 4, -30, 32, 12, 9, '#FFE9A0', 2.6, opacity=0.95),
        parsley(a, 0, -54, 18),
    )
)
D['supply-radish-cake'] = supply(
    board, 210, lambda a, x, y, rx, ry: (daikon(a, x - 6, y - 26), embed(a, D['radish-cake-raw'], x, y + 18, 0.72))
)
D['supply-chilli-sauce'] = supply(
    bowl,
    160,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, CHILLI),
        specks(a, x, y + 4, rx * 0.7, ry * 0.6, 16, '#FFE9A0', opacity=0.95),
        a.pipe(f'M{x + 16} {y + 4}L{x + 50} {y - 46}', CHINA, 13),
    ),
    c=CHINA,
    h=0.42,
)


# Oolong: a clay pot tips over each cup

CUP = 'M-50 -92H50Q52 -24 22 -10V0H-22V-10Q-52 -24 -50 -92Z'


def teapot():
    """(0, 0) is the tip of its spout."""
    a = Food()
    a.pipe('M0 0Q-4 22 -22 26', CLAY, 12)
    a.pipe('M-62 -2C-66 -52 -14 -52 -20 -2', BAMBOO, 6)
    a.clay(el(-41, 18, 34, 28), CLAY, soft=9).gloss(-53, 6, 9, 4)
    a.vol(el(-41, -6, 19, 7), 'trim', edge=3)
    return a.ball(-41, -13, 6, CLAY)


def tea_table():
    a = Food(620, 760)
    a.drop(2, -4, 170, 16, 0.36, 7)
    back = rr(-172, -340, 344, 290, (90, 90, 10, 10))
    a.vol(back, DARK_WOOD, edge=10)
    pane = rr(-154, -322, 308, 250, (76, 76, 6, 6))
    a.hole(pane, 'paper', edge=10, opacity=0.35)

    def painting():
        for x in (-110, -84, 96, 122):
            a.line(f'M{x} -60L{x + 8} -330', '#7FBE8A', 7, 0.8)
            for y in (-130, -220, -290):
                leaf(a, x + 4, y, 36, 9, -30 if x < 0 else -150, JADE, False, False)
        a.flat(el(0, -282, 24), '#F0705A', 0.8)

    clipped(a, pane, painting)
    a.vol(rr(-176, -158, 352, 14, 6), 'trim', edge=4)
    a.vol(rr(-182, -76, 364, 76, 18), 'paint', edge=9)
    return a.vol(
        rr(-176, -82, 352, 52, 14),
        BAMBOO,
        edge=5,
        inner=lambda a: [a.line(f'M{x} -74v36', BAMBOO[2], 4, 0.6) for x in range(-156, 160, 24)],
    )


def flower(a, x, y, r=32):
    a.cast(el(x, y, r, r * 0.7), 1, 4, 3, 0.35)
    for k, colour in ((1, RICE), (0.66, WRAPPER)):
        for i in range(12):
            t = math.radians(i * 30 + k * 45)
            bead(a, x + math.cos(t) * r * k * 0.62, y + math.sin(t) * r * k * 0.5, r * k * 0.42, r * 0.15, colour, math.degrees(t), 0)
    bead(a, x, y, r * 0.22, r * 0.19, 'orange')


D.update(
    {
        'teapot': teapot(),
        'tea-table': tea_table(),
        'chrysanthemum': drawn(flower, 6, -100, 40),
        'supply-chrysanthemum': supply(basket, 170, pile(lambda a, x, y: flower(a, x, y - 4, 28), 7)),
    }
)
D['tea-glass'] = drawn(
    lambda a: (
        a.drop(2, 2, 50, 8, 0.34, 4).vol(el(0, -2, 54, 12), JADE, edge=4).flat(CUP, '#E4F4FA', 0.9).flat(el(0, -92, 50, 10), '#A8D0E6', 0.9)
    )
)
D['tea-glass-filling'] = drawn(
    lambda a: a.clay('M-46 -84H46Q46 -22 0 -13Q-46 -22 -46 -84Z', 'fill', soft=11, rim=0.05).flat(el(0, -84, 46, 8), OOLONG[0])
)
D['tea-glass-front'] = drawn(lambda a: (glass(a, CUP, 5, 0.05), a.shine('M-39 -72Q-37 -46 -26 -32', 4, 0.8)))
D['tea-leaves'] = drawn(lambda a: [leaf(a, x, y, 26, 10, turn, GREENS, shadow=False) for x, y, turn in ((-16, -30, -50), (4, -28, -20))])


# The room: round windows in carved screens, and the guests' songbirds


def screen():
    def draw(a):
        for x, top, colour in ((-110, -70, '#9CCFC0'), (90, -110, '#8AC4B4'), (0, 10, '#5FAE94'), (150, 50, '#4C9E80')):
            a.flat(blob([(x - 130, 220), (x - 50, top + 50), (x, top), (x + 54, top + 60), (x + 130, 220)]), colour)
        a.flat(el(-70, -104, 30), '#FF9A78')
        a.add(
            f'<clipPath id="round"><path clip-rule="evenodd" d="{rr(-340, -200, 680, 400, 4)}{el(0, 0, 182)}"/></clipPath><g clip-path="url(#round)">'
        )
        a.flat(rr(-340, -200, 680, 400, 4), '#FBEBC4')
        for x in range(-330, 340, 66):
            for y in range(-198, 200, 66):
                a.line(
                    f'M{x} {y}h66M{x} {y}v66M{x + 17} {y + 17}h32v32h-32ZM{x + 33} {y}v17M{x + 33} {y + 49}v17M{x} {y + 33}h17M{x + 49} {y + 33}h17',
                    '#A8523A',
                    6,
                )
        a.end()
        a.pipe(el(0, 0, 180), CLAY, 20)

    return view(('#CFEFF5', '#FFF6DC', '#FFE2B8'), draw, CLAY)


def cage():
    a = Food()
    a.line('M0 -300V-130', '#80502C', 4)
    a.pipe('M-34 -26H34', DARK_WOOD, 5)
    a.clay(blob([(-34, -26), (-12, -56), (2, -76), (20, -70), (20, -46), (4, -30)]), WRAPPER, soft=7)
    a.flat(el(12, -65, 2.6), '#3A2030').flat('M20 -68l11 4l-11 4Z', '#F0702E')
    for x in range(-54, 55, 18):
        a.line(f'M{x} 0V-84Q{x} -126 0 -132', BAMBOO[2], 3.6)
    return a.pipe('M-55 -84H55', BAMBOO, 6).vol(rr(-62, -8, 124, 18, 7), BAMBOO, edge=4).ball(0, -134, 9, 'honey')


D['screen'], D['cage'] = screen(), cage()

save_restaurant('010-tea-house', D, sys.argv[1:])
