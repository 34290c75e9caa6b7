"""The coffee house under the cherry trees: matcha bowls, coffee cups, iced coffee, blossom biscuits, cherry mousse."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.event_sweets import (
    BERRY,
    BISCUIT,
    DOUGH,
    GOLD,
    ICING,
    MILK,
    MINT,
    PETAL,
    PINK,
    SILVER,
    blossom,
    closed,
    heart,
    lamp_glow,
    latte,
    petals,
    plate,
    small_door,
    small_oven,
    surface,
    swap,
)
from food.new_york import OAK
from food.shapes import bead, cherry, cube, disc, dome, hsh, leaf, scatter, specks, swirl
from food.ware import board, bowl, embed, within
from kitchen.parts import glass

MATCHA = ('#DDF29A', '#9CCB52', '#558A2E')
COFFEE = ('#C08A5E', '#74452C', '#3A1C12')
CREMA = ('#E8B47C', '#B87A44', '#744422')
BOWL = ('#FFD2E0', '#F587AC', '#B23E74')
CUP = ('#C2F6E4', '#52C4A6', '#1E7C70')
GLASS_TINT = ('#F2FBFF', '#CFEAF6', '#86B8D2')
D = {}


# Three cups. What is poured in lies in the same opening, or in the glass.


def tea_bowl(a, inside=True):
    a.drop(3, 44, 44, 11, 0.36, 5)
    a.vol(rr(-26, 30, 52, 16, 7), BOWL, edge=4)
    a.vol(
        basin(0, -16, 62, 56, 23, 0.46),
        BOWL,
        edge=11,
        flat=0.7,
        inner=lambda a: [blossom(a, x, y, r, ICING, 0.9, t) for x, y, r, t in ((-32, 12, 13, -80), (8, 20, 15, -96), (42, 6, 11, -70))],
        highlight=[(-46, 6, 4, 10, -24, 0.6)],
    )
    a.vol(el(0, -16, 62, 23), 'trim', edge=4)
    a.vol(el(0, -16, 58, 20), ICING, edge=3)
    a.hole(el(0, -15, 52, 17), ('#FFFFFF', '#F6E2EA', '#C89AB0'), edge=7, opacity=0.45)


def coffee_cup(a):
    a.drop(3, 44, 74, 16, 0.36, 6)
    a.vol(el(0, 40, 80, 22), 'trim', edge=5)
    a.vol(el(0, 37, 77, 20), MILK, edge=5)
    a.hole(el(0, 37, 46, 11), MILK, edge=4, opacity=0.3)
    a.pipe('M50 -24C84 -34 88 16 42 14', CUP, 13)
    a.vol(
        basin(0, -34, 56, 72, 20, 0.5),
        CUP,
        edge=11,
        flat=0.7,
        highlight=[(-42, -8, 4, 14, -12, 0.7)],
        inner=lambda a: (a.line('M-60 2Q0 26 60 2', '#FFFFFF', 5, 0.85), a.flat(heart(0, 18, 8, 1), '#FFFFFF', 0.95)),
    )
    a.vol(el(0, -34, 56, 20), MILK, edge=4)
    a.hole(el(0, -33, 49, 15.5), MILK, edge=6, opacity=0.42)


TALL = 'M-42 -122L-33 34Q-32 46 -20 48H20Q32 46 33 34L42 -122Z'
WITHIN = 'M-37 -118L-28 32Q-27 41 -18 42H18Q27 41 28 32L37 -118Z'


def tall_glass(a):
    a.drop(3, 46, 38, 10, 0.36, 5)
    a.vol(rr(-34, 38, 68, 13, 6), 'trim', edge=4)
    a.flat(TALL, '#E6F6FC', 0.62)
    a.flat(el(0, -122, 42, 10), '#FFFFFF', 0.5)
    a.line(el(0, -122, 41, 10), '#FFFFFF', 3, 0.8)


def glass_front(a):
    glass(a, TALL, 6, 0.05)
    a.shine('M-31 -100L-25 14', 6, 0.85)
    a.shine('M30 -96L27 -50', 3.4, 0.6)
    a.line('M-42 -122A42 10 0 0 0 42 -122', '#FFFFFF', 3.6, 0.9)
    blossom(a, 8, 18, 11, PETAL, 1, -80)


def in_glass(a, d, draw):
    within(a, WITHIN, lambda: draw())


def iced(a, spots):
    [cube(a, x, y, s, ('#FFFFFF', '#DFF4FC', '#93C6E2'), t) for x, y, s, t in spots]


def coffee_glass(a):
    def drink():
        a.flat('M-60 -66H60V60H-60Z', a.lin([(0, '#8A5636', 0.93), (0.5, '#5A301E', 0.94), (1, '#341810', 0.97)], 0, 0, 0.3, 1))
        a.flat(el(0, -66, 37, 8), '#A46C44')
        a.shine('M-24 -58V20', 7, 0.18)
        for x, y, t in ((-14, -40, 20), (12, -14, 60), (-8, 14, 40)):
            a.group(f'translate({x} {y}) rotate({t})')
            a.flat(rr(-12, -12, 24, 24, 5), '#D8B498', 0.34)
            a.line('M-8 -8H6', '#FFFFFF', 2.4, 0.4)
            a.end()

    in_glass(a, WITHIN, drink)
    iced(a, ((-13, -70, 24, 10), (13, -66, 22, 50)))


def milk_glass(a, low):
    """It turns the whole glass from dark to light, which is seen from afar."""

    def drink():
        top = -98
        a.flat(f'M-60 {top}H60V60H-60Z', a.lin([(0, '#FFEFD6'), (0.3, '#F4CE9C'), (0.75, '#DFA467'), (1, '#C0803F')], 0, 0, 0, 1))
        a.line('M-26 -60Q-10 -36 -22 -12T-12 26M12 -74Q28 -44 14 -20T20 18', '#FFF6E6', 9, 0.75, 2.4)
        a.flat(el(0, top, 39, 8.5), '#FFF6E6')
        a.line(el(0, top, 35, 7), '#F0C898', 2.4, 0.8)

    in_glass(a, WITHIN, drink)
    if not low:
        iced(a, ((10, -102, 20, 34),))


def cream_glass(a, y):
    within(
        a,
        'M-38 -300V-118L-30 34H30L38 -118V-300Z',
        lambda: a.clay(f'M-44 {y - 20}H44V{y + 14}Q20 {y + 24} 0 {y + 12}T-44 {y + 14}Z', MILK, soft=8),
    )
    swirl(a, 0, min(y, -108), 35, MILK, 2, 0.46)
    a.line('M14 -140Q2 -147 -12 -138M18 -126Q0 -134 -22 -124', '#B8683A', 5, 0.85, 0.5)
    cherry(a, 2, min(y, -108) - 40, 11, stem=False)


def foam_on(a, y, rx, ry, s):
    a.clay(el(0, y, rx, ry), ('#FFFDF6', '#F6E6CC', '#D0AC82'), soft=4, light=0.4)
    latte(a, 0, y + 1, s)


def wide(draw):
    return drawn(lambda a: (a.group('translate(0 3) scale(1.2 .94)'), draw(a), a.end()))


D.update(
    {
        'tea-bowl': drawn(tea_bowl),
        'coffee-cup': drawn(coffee_cup),
        'tall-glass': wide(tall_glass),
        'tall-glass-front': wide(glass_front),
        'matcha': drawn(
            lambda a: (
                surface(a, 0, -13, 51, 16, MATCHA),
                [
                    bead(a, x, y, r, r * 0.6, ('#F2FBC8', '#CBE58A', '#8CB84E'))
                    for x, y, r in ((-34, -14, 4), (-26, -8, 3), (-38, -9, 2.4), (30, -19, 3), (36, -13, 4))
                ],
            )
        ),
        'coffee': drawn(lambda a: surface(a, 0, -31, 48, 14.5, CREMA)),
        'coffee-in-glass': wide(coffee_glass),
        'milk-foam': drawn(lambda a: (surface(a, 0, -14, 47, 14, ('#F4FAD8', '#D2E6A4', '#9CBE66')), latte(a, 0, -13, 30))),
        'milk-foam-in-cup': drawn(lambda a: (surface(a, 0, -32, 45, 13.4, ('#F6DCB8', '#D8A874', '#A06A3E')), latte(a, 0, -31, 28))),
        'ice-cubes': wide(
            lambda a: within(
                a, WITHIN, lambda: iced(a, ((-13, 26, 25, 12), (14, 22, 24, 52), (0, -2, 26, 30), (-14, -26, 24, 66), (13, -30, 25, 14)))
            )
        ),
        'cold-milk': wide(lambda a: milk_glass(a, False)),
        'cold-milk-below': wide(lambda a: milk_glass(a, True)),
        'whipped-cream': wide(lambda a: cream_glass(a, -84)),
        'whipped-cream-above': wide(lambda a: cream_glass(a, -110)),
    }
)


# Blossom biscuits and cherry mousse


def biscuit(a, x, y, r, turn=0, top=PINK, base=BISCUIT, iced_=True):
    a.flat(petals(x + 2, y + 9, r, 0.72, turn), SHADE, 0.34, 4)
    a.clay(petals(x, y + 5, r, 0.72, turn), base, soft=5)
    a.clay(petals(x, y, r, 0.72, turn), base, soft=6, light=0.5)
    if iced_:
        a.clay(petals(x, y - 2, r * 0.86, 0.72, turn), top, soft=6, light=0.75)
        a.gloss(x - r * 0.34, y - r * 0.3, r * 0.2, r * 0.07, -20, 0.8)
        for i in range(5):
            t = math.radians(turn + i * 72 + 36)
            a.line(
                f'M{n(x)} {n(y - 2)}L{n(x + math.cos(t) * r * 0.42)} {n(y - 2 + math.sin(t) * r * 0.42 * 0.72)}', '#FFFFFF', r * 0.06, 0.9
            )
        bead(a, x, y - 3, r * 0.12, r * 0.1, GOLD)


def biscuits(*how):
    return drawn(
        lambda a: [biscuit(a, x, y, 44, t, c, *how) for x, y, t, c in ((-34, -10, -90, PINK), (36, -6, -76, ICING), (-2, 22, -100, PETAL))]
    )


def plain(c):
    return drawn(lambda a: [biscuit(a, x, y, 34, t, c, c, False) for x, y, t in ((-42, 8, -90), (42, 8, -80), (0, 20, -96))])


def mousse(a, y=30, k=1, c=BERRY, dressed=True):
    a.group(f'translate(0 {y}) scale({k})')
    disc(a, 0, 8, 66, 12, BISCUIT, BISCUIT, k=0.36)
    dome(a, 0, -6, 58, 76, c, 0.32, inside=lambda: a.flat('M-70 -60Q-20 -96 30 -78L-10 0H-80Z', '#FFFFFF', 0.12, 6))
    a.shine('M-42 -30Q-38 -60 -12 -70', 8, 0.8)
    a.shine('M42 -22Q44 -36 38 -46', 4, 0.5)
    if dressed:
        a.line('M-54 -2Q-30 12 0 13T54 -2', '#FFFFFF', 5, 0.7, 0.6)
        blossom(a, 2, -80, 22, PETAL, 0.66, -90)
        leaf(a, 22, -76, 24, 11, 10)
        [bead(a, x, v, 3.4, 3, GOLD) for x, v in ((-30, -58), (-36, -36), (28, -56), (40, -30))]
    a.end()


D.update(
    {
        'blossom-biscuits': biscuits(),
        'blossom-biscuits-raw': plain(DOUGH),
        'blossom-biscuits-grill': plain(BISCUIT),
        'cherry-mousse': drawn(mousse),
        'cherry-mousse-grill': drawn(lambda a: mousse(a, 34, 0.86, BERRY, False)),
        'cherry-mousse-raw': drawn(
            lambda a: (
                disc(a, 0, 40, 56, 10, BISCUIT, BISCUIT, k=0.36),
                dome(a, 0, 28, 44, 34, PINK, 0.36),
                a.shine('M-28 16Q-24 0 -8 -2', 6, 0.8),
            )
        ),
    }
)


# Machines


def brewer(a, paint, top, sign):
    """A pot stands in the niche at (0, 0)."""
    a.drop(3, 92, 88, 13, 0.38, 7)
    a.vol(rr(-84, -126, 168, 216, 40), paint, edge=13, flat=0.5, highlight=[(-62, -96, 11, 6, -36, 0.75)])
    top(a)
    a.vol(rr(-74, -104, 148, 32, 15), MILK, edge=5)
    sign(a)
    a.hole(rr(-60, -62, 120, 126, 26), ('#8C7A8E', '#5C4A60', '#32243A'), edge=10)
    a.vol(rr(-70, 56, 140, 30, 12), 'trim', edge=6)
    [a.line(f'M{x} 66h14', '#4A3A56', 4, 0.5) for x in range(-52, 42, 22)]
    a.vol(rr(-20, -72, 40, 22, 8), 'trim', edge=5)
    a.vol(rr(-9, -54, 18, 14, 5), SILVER, edge=3)


def beans(a):
    cone = 'M-52 -186H52L34 -124H-34Z'
    a.flat(cone, '#E4F5FB', 0.8)
    within(a, cone, lambda: [bead(a, x, y, 9, 6.4, COFFEE, t * 40) for t, (x, y) in enumerate(scatter(0, -146, 46, 26, 26, 4))])
    glass(a, cone, 5, 0.08)
    a.vol(rr(-60, -200, 120, 19, 9), 'trim', edge=6)
    a.ball(0, -204, 9, 'trim')


def milk_bottle(a):
    bottle_ = 'M-38 -214Q-38 -226 -26 -226H26Q38 -226 38 -214V-168Q38 -154 20 -144V-124H-20V-144Q-38 -154 -38 -168Z'
    a.flat(bottle_, '#E8F6FC', 0.85)
    within(a, bottle_, lambda: a.clay('M-60 -204H60V-120H-60Z', MILK, soft=10))
    glass(a, bottle_, 6, 0.06)
    a.shine('M-26 -206V-170', 6, 0.8)
    a.vol(rr(-26, -140, 52, 18, 7), 'trim', edge=5)


def pot(a, full=None, foam=False):
    d = 'M-30 -22H30L40 34Q42 52 26 54H-26Q-42 52 -40 34Z'
    a.drop(2, 54, 38, 7, 0.4, 4)
    a.line('M34 -12Q64 -8 60 18T38 36', '#3A2E48', 9)
    a.line('M34 -13Q62 -9 59 17', '#8A7C9C', 3, 0.7)
    a.flat(d, '#E4F4FA', 0.7)
    if full:
        within(a, d, lambda: (a.clay('M-60 -12H60V70H-60Z', full, soft=9), a.flat(el(0, -12, 32, 6), ramp(full)[0])))
    if foam:
        a.clay(blob([(-30, -16), (-32, -30), (-14, -40), (6, -36), (24, -40), (33, -26), (30, -14), (0, -8)]), MILK, soft=8)
    glass(a, d, 5, 0.05)
    a.shine('M-26 -8L-30 34', 5, 0.8)
    a.vol(rr(-34, -29, 68, 10, 5), 'trim', edge=3) if not foam else None


def ice_maker(a):
    a.drop(3, 92, 106, 14, 0.38, 7)
    a.vol(rr(-104, -112, 208, 202, 38), ('#D8F4FF', '#8ACBEC', '#3C84B8'), edge=13, flat=0.5, highlight=[(-82, -84, 11, 6, -36, 0.75)])
    pane = rr(-82, -94, 164, 70, 22)
    a.hole(pane, ('#BFE6F8', '#7AB6DC', '#2E6C9E'), edge=8)
    within(
        a,
        pane,
        lambda: [cube(a, x, y, 26, ('#FFFFFF', '#E2F5FD', '#98CCE8'), t * 23) for t, (x, y) in enumerate(scatter(0, -38, 74, 26, 16, 5))],
    )
    glass(a, pane, 6, 0.08)
    a.shine('M-66 -50L-42 -82M-48 -44L-18 -84', 7, 0.4)
    for t in range(6):
        a.line(f'M0 -128L{n(math.cos(math.radians(t * 60)) * 17)} {n(-128 + math.sin(math.radians(t * 60)) * 17)}', '#FFFFFF', 6)
        a.line(f'M0 -128L{n(math.cos(math.radians(t * 60)) * 17)} {n(-128 + math.sin(math.radians(t * 60)) * 17)}', '#4AA8DC', 2.6)
    a.vol(rr(-94, -14, 188, 82, 22), 'trim', edge=7)
    a.hole(rr(-84, -5, 168, 62, 17), ('#E2F5FD', '#9CCBE6', '#4A86B0'), edge=8, opacity=0.5)


def mousse_maker(a):
    """A big cherry full of mousse over the niche with the mould, which stands at (0, 0)."""
    a.drop(3, 108, 168, 18, 0.4, 8)
    a.vol(rr(-158, -176, 316, 240, 54), PINK, edge=15, flat=0.5, highlight=[(-128, -140, 14, 7, -36, 0.75)])
    a.hole(rr(-116, -138, 232, 196, 40), ('#A87890', '#74485E', '#40223A'), edge=12)
    [a.line(f'M{x} -118V20', '#FFFFFF', 7, 0.07) for x in range(-84, 90, 34)]
    a.vol(rr(-168, 36, 336, 74, 30), 'trim', edge=10, flat=0.5)
    a.vol(rr(-150, 64, 300, 32, 14), MILK, edge=5)
    for x, c in ((-122, 'rose'), (-90, 'honey'), (-58, 'leaf')):
        a.vol(el(x, 80, 10), c, edge=3)
    a.flat(rr(-28, 70, 90, 20, 7), '#3A2E48')
    a.flat(rr(-23, 74, 56, 12, 4), '#FFB0D0')
    a.vol(el(104, 80, 13), 'trim', edge=4)
    a.line('M104 71V80', '#FFFFFF', 3)
    a.vol(el(0, 42, 104, 25), 'trim', edge=6)
    a.vol(el(0, 37, 92, 21), SILVER, edge=5)
    a.vol(rr(-52, -152, 104, 36, 14), 'trim', edge=6)
    for s_ in (-1, 1):
        blossom(a, s_ * 136, -22, 19, PETAL, 1, -80)
        blossom(a, s_ * 138, 18, 12, ICING, 1, -60)
    a.vol(rr(-126, -196, 252, 34, 16), 'trim', edge=7)
    ball = blob([(-98, -236), (-84, -292), (-34, -318), (0, -304), (34, -318), (84, -292), (98, -236), (66, -192), (0, -182), (-66, -192)])
    a.flat(ball, '#FFE4EC', 0.9)
    within(
        a,
        ball,
        lambda: (
            a.clay('M-120 -252Q-60 -268 0 -254T120 -254V-160H-120Z', BERRY, soft=18),
            a.line('M-110 -250Q-60 -266 0 -252T110 -252', '#FFC2D6', 7, 0.9),
            [
                bead(a, x, y, r, r, ('#FFB8CC', '#F0688E', '#B02A58'))
                for x, y, r in ((-40, -222, 7), (30, -214, 9), (56, -236, 5), (-8, -234, 5))
            ],
        ),
    )
    glass(a, ball, 9, 0.05)
    a.shine('M-72 -232Q-72 -276 -40 -292', 11, 0.85)
    a.pipe('M0 -304Q8 -348 44 -362', GREEN, 11)
    leaf(a, 30, -352, 64, 32, 8, GREEN)


GREEN = ('#B8EC7A', '#5CB644', '#267038')


def nozzle(a):
    a.vol(rr(-24, -50, 48, 22, 8), 'trim', edge=5)
    a.clay('M-20 -30H20L8 6H-8Z', SILVER, soft=6)
    a.flat(el(0, 6, 8, 3), '#D85A8C')


OVEN = drawn(
    lambda a: small_oven(
        a,
        PINK,
        MILK,
        30,
        lambda a: (
            a.vol(
                rr(-104, -118, 208, 42, 18),
                MILK,
                edge=6,
                inner=lambda a: [a.flat(rr(x, -124, 26, 60, 0), '#F587AC') for x in range(-104, 104, 52)],
            ),
            blossom(a, 0, -100, 24, PETAL, 1),
        ),
    )
)
D.update(
    {
        'coffee-machine': drawn(
            lambda a: (
                brewer(
                    a, 'paint', beans, lambda a: (a.clay(el(0, -88, 13, 9), COFFEE, soft=3), a.line('M-9 -91Q0 -84 9 -87', '#F2D0A4', 2.4))
                ),
                pot(a),
            )
        ),
        'coffee-portion': drawn(lambda a: pot(a, COFFEE)),
        'milk-machine': drawn(lambda a: (brewer(a, PINK, milk_bottle, lambda a: a.clay(heart(0, -89, 12, 1), 'berry', soft=3)), pot(a))),
        'milk-foam-portion': drawn(lambda a: pot(a, MILK, True)),
        'coffee-drip': drawn(lambda a: (a.line('M0 0V70', '#74452C', 7), a.line('M-1 2V66', '#C08A5E', 2.4, 0.8))),
        'milk-drip': drawn(lambda a: (a.line('M0 0V70', '#F0DCC8', 8), a.line('M-1 2V66', '#FFFFFF', 4))),
        'ice-maker': drawn(ice_maker),
        'ice-cubes-portion': drawn(
            lambda a: [cube(a, x, y, 30, ('#FFFFFF', '#E6F7FE', '#9CD0EA'), t) for x, y, t in ((-12, 4, 12), (13, 6, 48), (0, -12, 30))]
        ),
        'biscuit-oven': OVEN,
        'biscuit-oven-shut': closed(OVEN),
        'biscuit-oven-glow': lamp_glow(rr(-74, -45, 148, 96, 24)),
        'biscuit-oven-door': small_door(),
        'mousse-machine': drawn(mousse_maker, 760, 1000),
        'mousse-nozzle': drawn(nozzle),
        'coaster': drawn(
            lambda a: (
                a.drop(2, 50, 66, 13, 0.34, 5),
                a.vol(el(0, 45, 68, 20), 'trim', edge=5),
                a.vol(
                    el(0, 41, 65, 18),
                    OAK,
                    edge=5,
                    inner=lambda a: [a.line(el(0, 41, r, r * 0.28), '#8A5228', 2, 0.35) for r in (18, 34, 50)],
                ),
            )
        ),
        'biscuit-plate': drawn(
            lambda a: (
                plate(a, 176, PINK, y=22),
                [
                    a.flat(el(math.cos(t / 9 * math.pi) * 74, 22 + math.sin(t / 9 * math.pi) * 25, 5, 3.4), '#FFFFFF', 0.9)
                    for t in range(18)
                ],
            )
        ),
        'mousse-plate': drawn(lambda a: (plate(a, 170, MILK, y=34), a.line(el(0, 34, 70, 25), '#F4C04A', 3, 0.9))),
    }
)


# What the player taps


def shelf(a, w, draw):
    """A wooden tray with cups."""
    a.drop(2, -2, w * 0.5, 12, 0.38, 6)
    a.vol(rr(-w / 2, -34, w, 34, 12), OAK, edge=6, flat=0.6)
    a.vol(rr(-w / 2 + 4, -50, w - 8, 26, 11), ('#F8D2A0', '#DCA468', '#A06C38'), edge=5)
    draw(a)
    a.vol(rr(-w / 2 - 2, -26, w + 4, 16, 7), 'trim', edge=4)


def stacked(art, spots):
    return drawn(lambda a: shelf(a, 150, lambda a: swap(a, art, *spots)), 520, 560)


def whisk_(a, x, y):
    a.group(f'translate({x} {y}) rotate(24)')
    a.vol(rr(-9, -76, 18, 42, 7), ('#FBE8B0', '#E2BC6E', '#A87E34'), edge=4)
    a.clay(
        'M-9 -38H9L19 0Q0 10 -19 0Z',
        ('#FFF4CC', '#F0D48E', '#B88E44'),
        soft=5,
        inside=lambda: [a.line(f'M{u * 0.5} -40L{u} 6', '#A87E34', 1.8, 0.6) for u in range(-16, 17, 5)],
    )
    a.line('M-11 -34H11', '#5A3E6A', 3.4)
    a.end()


def jug(a):
    a.drop(2, -2, 50, 12, 0.38, 5)
    a.pipe('M40 -104Q84 -100 74 -56T38 -34', 'sea', 14)
    d = 'M-36 -128Q-52 -134 -54 -122L-40 -108Q-58 -60 -48 -14Q-44 0 0 0T48 -14Q58 -60 38 -112L40 -126Q0 -116 -36 -128Z'
    a.clay(
        d,
        ('#FFFFFF', '#EAF6FC', '#9CC2DC'),
        soft=14,
        inside=lambda: (
            a.line('M-60 -44Q0 -28 60 -44', '#35A9D8', 8, 0.8),
            a.line('M-60 -30Q0 -14 60 -30', '#35A9D8', 3, 0.8),
            a.flat(heart(0, -72, 13, 1), '#35A9D8', 0.85),
        ),
    )
    a.clay(el(-2, -121, 37, 9), MILK, soft=3)
    a.gloss(-34, -70, 5, 20, 8, 0.8)


D.update(
    {
        'supply-tea-bowl': stacked(D['tea-bowl'], ((-26, -72, 0.74), (30, -70, 0.74), (2, -104, 0.74))),
        'supply-coffee-cup': stacked(D['coffee-cup'], ((-30, -74, 0.66), (32, -70, 0.66), (2, -112, 0.66))),
        'supply-tall-glass': drawn(
            lambda a: shelf(
                a,
                150,
                lambda a: [
                    (embed(a, D['tall-glass'], x, y, 0.68), embed(a, D['tall-glass-front'], x, y, 0.68))
                    for x, y in ((-36, -76), (36, -76), (0, -68))
                ],
            ),
            520,
            560,
        ),
        'supply-matcha': drawn(
            lambda a: (
                bowl(
                    a,
                    140,
                    lambda a, x, y, rx, ry: (
                        a.clay(
                            blob(
                                [(x - rx, y + 6), (x - rx * 0.6, y - 16), (x, y - 32), (x + rx * 0.6, y - 16), (x + rx, y + 6), (x, y + ry)]
                            ),
                            MATCHA,
                            soft=10,
                        ),
                        specks(a, x, y - 8, rx * 0.7, 14, 22, '#EAF8B8', 2.6),
                    ),
                    c=MINT,
                ),
                whisk_(a, 34, -72),
            ),
            520,
            460,
        ),
        'supply-cold-milk': drawn(jug, 520, 460),
        'supply-whipped-cream': filled(bowl, 140, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.8, MILK, 2), c=PINK),
        'supply-blossom-biscuits': filled(
            board,
            186,
            lambda a, x, y, rx, ry: [
                biscuit(a, x + u, y + v, 26, t, DOUGH, DOUGH, False)
                for u, v, t in ((-44, -10, -90), (4, -16, -70), (50, -8, -100), (-22, 16, -84), (28, 16, -94))
            ],
        ),
    }
)


# On the counter


def vase(a):
    a.drop(2, 0, 40, 10, 0.36, 5)
    R = hsh(5)
    a.group('translate(0 -44) scale(1.12)')
    coffee_cup(a)
    a.clay(el(0, -33, 47, 14), COFFEE, soft=4)
    [blossom(a, x, y, r, c, 0.5, x) for x, y, r, c in ((-24, -31, 11, PETAL), (20, -28, 12, ICING))]
    a.end()
    for d in ('M-6 -84C-14 -140 -60 -150 -84 -206', 'M6 -84C14 -140 50 -160 62 -226', 'M0 -84C0 -130 -10 -180 -14 -240'):
        a.pipe(d, ('#B08060', '#7A4E38', '#4A2A20'), 7)
    for i, (x, y) in enumerate(
        (
            (-84, -206),
            (-60, -170),
            (-44, -196),
            (-36, -146),
            (62, -226),
            (46, -184),
            (70, -190),
            (30, -158),
            (-14, -240),
            (-8, -196),
            (-28, -218),
            (10, -216),
            (84, -212),
            (-98, -184),
        )
    ):
        blossom(a, x, y, 16 + i * 5 % 7, (PETAL, PINK, ICING)[i % 3], 0.9, R.uniform(0, 70))


def pitcher(a):
    a.clay('M-26 -40L30 -46L38 20Q4 34 -26 20Z', SILVER, soft=9)
    a.pipe('M32 -36Q62 -30 56 -2T34 14', SILVER, 9)
    a.clay('M-26 -40L-40 -46L30 -46Z', SILVER, soft=3)


D.update(
    {
        'blossom-vase': drawn(vase, 620, 700),
        'pouring-jug': drawn(pitcher),
        'milk-stream': drawn(lambda a: a.line('M0 0V60', '#FFFFFF', 8)),
        'matcha-stream': drawn(lambda a: a.line('M0 0V60', '#9CCB52', 8)),
        'falling-ice': drawn(
            lambda a: [cube(a, x, y, 22, ('#FFFFFF', '#E2F5FD', '#98CCE8'), t) for x, y, t in ((-10, 0, 12), (12, -8, 50), (0, -26, 30))]
        ),
        'piping-bag': drawn(
            lambda a: (
                a.clay('M-34 -96Q0 -112 34 -96L10 -10H-10Z', PINK, soft=10),
                a.vol('M-10 -12H10L5 8H-5Z', SILVER, edge=3),
                a.pipe('M-30 -94Q0 -82 30 -94', BERRY, 7),
            )
        ),
    }
)

if __name__ == '__main__':
    save_restaurant('706-big-cup-coffee', D, sys.argv[1:])
