"""The balloon van: long balloons are blown up and twisted into figures; shaved ice, chicken legs, lemonade."""

import math
import sys

from clay.food import save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.keepsakes import table_end
from food.shapes import bead, blueberry, capsule, citrus, cube, pour, scatter, sesame, slice_, specks, strawberry
from food.sweetshop import MINTY, PINK, SILVER, WHITE, bumpy, enamel, lace_plate, star_of, striped
from food.ware import bowl, crate, liquid, within
from kitchen.parts import glass, knob

AIR = {'blue': ('#C8F0FF', '#42B4F6', '#1A66C0'), 'green': ('#E0FFB4', '#74D24A', '#2C8A3C'), 'red': ('#FFC4BC', '#F8505A', '#AE1C40')}
CRUST = ('#FFDC94', '#E8983C', '#A2541C')
SKIN = ('#FFE4C4', '#F2B888', '#B87850')
TIN = ('#FFFFFF', '#DCE4F0', '#8C98B4')
SUN = ('#FFF3A8', '#FFCB3C', '#D98E18')
ICE = ('#FFFFFF', '#E4F4FC', '#A4CCE4')
DARK = ('#A87CC8', '#5E3486', '#341850')
MILK = ('#FFFFFF', '#FFF4E0', '#DDC4A0')
D = {}


# Long balloons and what is twisted out of them


def bubble(a, x, y, l, r, turn, c):
    """One part of a twisted balloon, its middle at (x, y)."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    d = (
        f'M{n(-l)} 0C{n(-l)} {n(-r * 1.75)} {n(l)} {n(-r * 1.75)} {n(l)} 0C{n(l)} {n(r * 1.75)} {n(-l)} {n(r * 1.75)} {n(-l)} 0Z'
        if l > r * 1.2
        else el(0, 0, l, r)
    )
    a.cast(d, 1.5, 4, 3, 0.3)
    a.clay(d, c, soft=r * 0.55, light=0.85)
    a.gloss(-l * 0.35, -r * 0.45, l * 0.3, r * 0.2, -6, 0.95)
    a.end()


def stick(a, c):
    a.drop(0, 60, 20, 5, 0.3, 3)
    a.pipe('M0 -10V58', WHITE, 8)
    a.vol(el(0, 20, 17, 7), c, edge=4)
    [a.clay(f'M0 22C{s * 8} 16 {s * 30} 20 {s * 27} 34C{s * 18} 36 {s * 6} 32 0 22Z', c, soft=4) for s in (-1, 1)]


def long_(a, c, k=1):
    a.group(f'scale({k})')
    d = 'M-17 -128C-17 -158 17 -158 17 -128V2C17 18 6 20 3 26H-3C-6 20 -17 18 -17 2Z'
    a.cast(d, 2, 5, 4, 0.28)
    a.clay(d, c, soft=10, light=0.85)
    a.gloss(-7, -98, 4, 32, 3, 0.9)
    a.vol(poly([(-7, 32), (7, 32), (0, 20)], 2), c, edge=2)
    a.end()


def dog(a, c):
    for x, y, l, r, t in (
        (-30, -26, 17, 10, 84),
        (-14, -24, 17, 10, 96),
        (30, -26, 17, 10, 84),
        (46, -24, 17, 10, 96),
        (56, -66, 20, 7, -56),
    ):
        bubble(a, x, y, l, r, t, c)
    bubble(a, 10, -50, 34, 14, 0, c)
    bubble(a, -32, -74, 20, 11, 70, c)
    for x, y, t in ((-30, -104, 64), (-46, -104, 108)):
        bubble(a, x, y, 18, 10, t, c)
    bubble(a, -60, -90, 25, 13, 12, c)
    a.flat(el(-52, -96, 3.4, 4.2), '#3A2040')
    a.ball(-85, -96, 5, ('#8A70A0', '#4A2E60', '#2A1640'))


def sword(a, c):
    bubble(a, 2, -92, 62, 14, -78, c)
    [bubble(a, x, y, 19, 11, t, c) for x, y, t in ((-30, -18, -8), (30, -26, -8), (-14, -32, -78), (8, -12, -78))]
    bubble(a, -6, 8, 22, 11, -78, c)


def flower(a, c):
    for i in range(6):
        t = math.radians(i * 60 - 90)
        bubble(a, math.cos(t) * 36, -72 + math.sin(t) * 36, 24, 15, i * 60 - 90, c)
    a.cast(el(0, -72, 17), 1, 3, 3, 0.3)
    a.clay(el(0, -72, 17), SUN, soft=6)
    a.gloss(-5, -78, 5, 3, -20, 0.9)
    [bubble(a, s * 20, -10, 18, 8, s * -34, AIR['green'] if c != AIR['green'] else SUN) for s in (-1, 1)]


def crown(a, c):
    for x, y, t in ((-46, -82, 66), (46, -82, 114), (-17, -94, 82), (17, -94, 98)):
        bubble(a, x, y, 27, 11, t, c)
    for x, y in ((-57, -110), (57, -110), (0, -124)):
        bubble(a, x, y, 12, 12, 0, SUN if c != SUN else c)
    for x in (-48, -16, 16, 48):
        bubble(a, x, -46 + (10 - abs(x) * 0.16), 20, 14, x * -0.2, c)


SHAPES = {'dog': dog, 'sword': sword, 'flower': flower, 'crown': crown}
for colour, c in AIR.items():
    D[f'{colour}-balloon'] = drawn(lambda a: stick(a, c))
    D[f'long-{colour}'] = drawn(lambda a: long_(a, c))
    D[f'{colour}-balloon-portion'] = drawn(lambda a: long_(a, c, 0.6))
    for shape, draw in SHAPES.items():
        D[f'{shape}-{colour}'] = drawn(lambda a: draw(a, c))
for shape, draw in SHAPES.items():
    D[f'{shape}-balloon'] = D[f'{shape}-red']
D['pop'] = drawn(
    lambda a: (a.flat(poly(star_of(0, -50, 84, 8, 0.5), 8), '#FFFFFF', 0.95), a.flat(poly(star_of(0, -50, 58, 30, 0.5), 6), SUN[1]))
)


# Shaved ice


def shaved(a):
    p = [(-62, 10), (-56, -24), (-34, -54), (0, -70), (34, -54), (56, -24), (62, 10), (0, 24)]
    a.clay(
        bumpy([q for i, u in enumerate(p) for q in (u, ((u[0] + p[(i + 1) % 8][0]) / 2, (u[1] + p[(i + 1) % 8][1]) / 2))], 5, 16, 0.6),
        ICE,
        soft=14,
        inside=lambda: [cube(a, x, y, 6 + i % 4, ICE, i * 37) for i, (x, y) in enumerate(scatter(0, -18, 54, 40, 60, 3))],
    )


def syrup(c, bits):
    def draw(a):
        pour(
            a,
            [
                (-46, -30),
                (-32, -54),
                (0, -72),
                (32, -54),
                (46, -30),
                (40, -6),
                (28, -20),
                (18, 2),
                (6, -16),
                (-6, 6),
                (-18, -14),
                (-30, 0),
                (-36, -18),
            ],
            c,
            soft=8,
        )
        [bits(a, x, y) for x, y in ((-18, -38), (14, -46), (24, -24), (-4, -22))]

    return drawn(draw)


def ice_bowl(a):
    a.drop(2, 52, 50, 9, 0.32, 5)
    a.vol(el(0, 46, 36, 10), 'trim', edge=4)
    d = basin(0, 2, 72, 44, 24, 0.42)
    a.flat(d, '#E6F8FF', 0.92)
    within(
        a,
        d,
        lambda: [
            a.flat(el(x, 22 + abs(x) * -0.1, 7), c[1], 0.8)
            for x, c in ((-48, AIR['red']), (-24, SUN), (0, AIR['blue']), (24, AIR['green']), (48, AIR['red']))
        ],
    )
    glass(a, d, 7, 0.12)
    a.vol(ring(0, 2, 73, 24, 6, 4), 'trim', edge=3, rule='evenodd')
    a.flat(el(0, 4, 66, 19), '#D8EEFA', 0.9)


def mochi(a):
    [
        (a.cast(el(x, y, 14, 11), 1, 3, 3, 0.3), a.clay(el(x, y, 14, 11), c, soft=6), a.gloss(x - 4, y - 5, 4, 2, -20, 0.8))
        for x, y, c in ((-44, -14, PINK), (-26, -1, MINTY), (-56, 4, WHITE))
    ]


def fruit(a):
    slice_(a, 40, -18, 19, ('#B89868', '#7F6038', '#4E3820'), 'kiwi', 'kiwi', 0.8, 4)
    strawberry(a, 22, -2, 13, 20)
    blueberry(a, 52, 4, 9)
    blueberry(a, 38, 9, 9)


D.update(
    {
        'shaved-ice': drawn(shaved),
        'berry-syrup': syrup(DARK, lambda a, x, y: blueberry(a, x, y, 8)),
        'milk-syrup': syrup(MILK, lambda a, x, y: bead(a, x, y, 6, 6, SUN)),
        'mochi': drawn(mochi),
        'ice-fruit': drawn(fruit),
        'shaved-ice-bubble': drawn(lambda a: (a.group('translate(0 8)'), ice_bowl(a), shaved(a), a.end())),
        'ice-bowl': drawn(ice_bowl),
    }
)


# Chicken legs


def leg(a, x, y, k, c, flip=1):
    a.group(f'translate({x} {y}) scale({k * flip} {k})')
    a.pipe('M34 -18L74 -44', ('#FFFFFF', '#F8ECD8', '#CBB090'), 13)
    [a.ball(78 + u, -48 + v, 9, ('#FFFFFF', '#F8ECD8', '#CBB090')) for u, v in ((0, -4), (4, 6))]
    d = blob([(-66, 2), (-54, -34), (-18, -48), (20, -36), (44, -20), (36, -4), (10, 14), (-30, 28), (-58, 20)])
    a.flat(d, SHADE, 0.32, 5, ' transform="translate(2 6)"')
    a.clay(d, c, soft=14, inside=lambda: specks(a, -16, -10, 50, 32, 26, c[2], 4, 3, 0.4))
    a.gloss(-30, -26, 16, 6, -24, 0.75)
    a.end()


def legs(a, c):
    leg(a, 8, -22, 0.82, c, -1)
    leg(a, -6, 12, 0.82, c)


D.update(
    {
        'chicken-leg': drawn(lambda a: legs(a, CRUST)),
        'chicken-leg-raw': drawn(lambda a: legs(a, SKIN)),
        'honey-glaze': drawn(
            lambda a: (
                pour(
                    a,
                    [(-52, 4), (-38, -16), (-8, -22), (14, -10), (4, 4), (-4, 18), (-12, 8), (-26, 24), (-34, 12)],
                    ('#FFD890', '#E88A20', '#A84E0C'),
                    soft=6,
                ),
                sesame(a, -20, 0, 24, 12, 12, 3),
            )
        ),
        'herb-fries': drawn(
            lambda a: (
                [
                    capsule(a, x, 36, x + t, 6, 10, ('#FFF0A0', '#FFCC48', '#D08A1C'))
                    for x, t in ((30, -8), (42, 0), (54, 8), (36, 6), (48, -6))
                ],
                a.vol(poly([(22, 18), (64, 18), (58, 46), (28, 46)], 5), AIR['red'], edge=4),
                a.line('M26 30H60', '#FFFFFF', 5, 0.9),
            )
        ),
    }
)


# Lemonade

CUP = 'M-38 -112H38L29 -5Q28 0 20 0H-20Q-28 0 -29 -5Z'
D['lemonade-cup'] = drawn(
    lambda a: (
        a.drop(2, -1, 34, 8, 0.32, 4),
        a.flat(CUP, '#F4FCFF', 0.7),
        glass(a, CUP, 6, 0.14),
        a.line('M-38 -112Q0 -103 38 -112', '#FFFFFF', 4, 0.9),
    )
)
D['lemonade-cup-filling'] = drawn(lambda a: a.clay('M-35 -104H35L27 -5Q26 -3 20 -3H-20Q-26 -3 -27 -5Z', 'fill', soft=8))
D['lemonade-cup-front'] = drawn(
    lambda a: ([a.flat(rr(x, -66, 9, 34, 2), AIR['red'][1], 0.85) for x in range(-30, 30, 18)], a.shine('M-28 -96L-23 -20', 5, 0.7))
)
D['lemonade-top'] = drawn(
    lambda a: (
        a.line('M12 -90L26 -160', AIR['blue'][1], 9),
        a.line('M12 -90L26 -160', '#FFFFFF', 3, 0.8),
        citrus(a, -22, -112, 19, 'lemon', 1, 4),
        [cube(a, x, y, 18, 'ice', t) for x, y, t in ((-4, -98, 20), (16, -96, 50))],
    )
)


# Machines


def pennants(a, y, half, high, colours, drop=0):
    """Points that hang round the top of a drum."""
    for i, x in enumerate(range(-half, half, 28)):
        sag = lambda u: drop * math.sqrt(max(0, 1 - (u / half) ** 2))
        d = f'M{x} {n(y + sag(x))}Q{x + 14} {n(y + sag(x + 14))} {x + 28} {n(y + sag(x + 28))}L{x + 14} {n(y + sag(x + 14) + high)}Z'
        a.flat(d, colours[i % len(colours)])


def tank(a):
    """A circus drum full of air; its nozzle is at (0, -40)."""
    a.drop(3, 118, 88, 14, 0.4, 7)
    body = tub(0, 24, 82, 74, 84, 22, 14)
    a.vol(
        body,
        WHITE,
        edge=12,
        flat=0.5,
        inner=lambda a: [a.flat(f'M{x} 0L{n(x * 0.9)} 140H{n(x * 0.9 + 18)}L{x + 20} 0Z', AIR['red'][1]) for x in range(-90, 90, 40)],
        highlight=[(-60, 66, 6, 26, 3, 0.7)],
    )
    a.vol(rr(-80, 96, 160, 20, 10), 'trim', edge=5)
    a.vol('M-84 26C-80 -30 80 -30 84 26Q0 52 -84 26Z', SUN, edge=12, flat=0.7, highlight=[(-46, 2, 13, 6, -30, 0.9)])
    a.vol('M-84 22Q0 50 84 22L82 38Q0 66 -82 38Z', 'trim', edge=4)
    a.vol(rr(-24, -22, 48, 18, 8), SILVER, edge=5)
    a.vol(rr(-12, -42, 24, 26, 8), 'trim', edge=4)
    a.cast(el(0, 76, 28), 1, 4, 3, 0.3)
    a.vol(el(0, 76, 28), 'trim', edge=6)
    a.flat(el(0, 76, 20), '#FFF8EA')
    [a.line(f'M{n(math.cos(u) * 15)} {n(76 + math.sin(u) * 15)}l.1 0', AIR['green'][1], 5) for u in (-2.6, -1.9, -1.2)]
    a.line('M0 78L9 66', AIR['red'][1], 5)
    a.ball(0, 78, 4, AIR['red'])


def rack(a):
    """A striped stand for balloons of one colour."""
    a.drop(2, 56, 70, 11, 0.36, 6)
    a.vol(
        tub(0, 12, 70, 58, 42, 20, 10),
        WHITE,
        edge=8,
        inner=lambda a: [a.flat(rr(x, 0, 15, 80, 0), SUN[1], 0.9) for x in range(-75, 80, 30)],
    )
    a.vol(ring(0, 12, 72, 20, 7, 5), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 13, 63, 14), ('#FFFFFF', '#E4D4C0', '#A88C70'), edge=6)


def table(a):
    """The ring where balloons perform."""
    a.drop(3, 118, 112, 15, 0.38, 7)
    body = tub(0, 62, 114, 96, 46, 34, 12)
    a.vol(body, 'paint', edge=9)
    within(a, body, lambda: pennants(a, 62, 112, 40, (SUN[1], AIR['red'][1]), 32))
    a.vol(el(0, 58, 120, 37), 'trim', edge=6)
    a.vol(el(0, 51, 113, 34), WHITE, edge=6)
    a.vol(el(0, 52, 86, 24), ('#FFE0E8', '#FFB8CC', '#E07A9C'), edge=5)
    [a.flat(poly(star_of(x, y, 12, 0, 0.5), 3), SUN[1]) for x, y in ((-56, 54), (56, 54), (-24, 66), (24, 66))]
    a.vol(el(0, 52, 24, 9), 'trim', edge=3)
    a.hole(el(0, 51, 16, 5), 'iron', edge=3)
    for t in range(0, 360, 30):
        a.flat(el(math.cos(math.radians(t)) * 100, 51 + math.sin(math.radians(t)) * 29, 5, 3.6), SUN[1])


def ice_machine(animal, c, sweet):
    """An ice shaver in the shape of an animal, with ice in its hat."""

    def draw(a):
        a.drop(3, -2, 92, 14, 0.4, 7)
        a.vol(rr(-88, -30, 176, 30, 13), 'paint', edge=6)
        a.vol(rr(-92, -42, 184, 17, 8), 'trim', edge=5)
        hat = 'M-52 -214L-40 -268H40L52 -214Z'
        a.flat(hat, '#E8F8FF', 0.95)
        within(
            a,
            hat,
            lambda: [
                cube(a, x, y, 25, ICE, i * 31)
                for i, (x, y) in enumerate(((-30, -222), (0, -218), (30, -222), (-18, -242), (14, -244), (-2, -258)))
            ],
        )
        glass(a, hat, 7, 0.1)
        a.vol(rr(-46, -276, 92, 14, 7), 'trim', edge=4)
        sweet(a)
        if animal == 'bear':
            [(a.vol(el(s * 56, -212, 21), c, edge=6), a.flat(el(s * 56, -210, 10), '#FFC2CC')) for s in (-1, 1)]
        for s in (-1, 1):
            d = f'M{s * 70} -150C{s * 108} -130 {s * 106} -78 {s * 84} -66Q{s * 74} -100 {s * 66} -110Z'
            a.cast(d, 1, 4, 3, 0.3)
            a.vol(d, c, edge=6)
        body = blob([(-80, -44), (-86, -110), (-78, -176), (-46, -222), (0, -232), (46, -222), (78, -176), (86, -110), (80, -44), (0, -36)])
        a.cast(body, 2, 6, 5, 0.3)
        a.vol(body, c, edge=15, flat=0.6, highlight=[(-50, -186, 8, 20, 24, 0.6)])
        if animal == 'penguin':
            a.clay(
                blob(
                    [(-58, -44), (-62, -110), (-52, -168), (-24, -190), (0, -172), (24, -190), (52, -168), (62, -110), (58, -44), (0, -38)]
                ),
                WHITE,
                soft=9,
            )
        for s in (-1, 1):
            a.flat(el(s * 26, -166, 8, 10.5), '#2E2040')
            a.flat(el(s * 26 - 3, -170, 3), '#FFFFFF')
            a.flat(el(s * 42, -148, 9, 6), '#FF9EB4', 0.8, 1.5)
        if animal == 'penguin':
            a.vol(poly([(-15, -156), (15, -156), (0, -138)], 5), SUN, edge=3)
        else:
            a.clay(el(0, -147, 20, 14), WHITE, soft=4)
            a.flat(el(0, -153, 8, 5.5), '#3A2448')
            a.line('M-7 -143Q0 -137 7 -143', '#3A2448', 2.6)
        a.hole('M-46 -42V-92C-46 -134 46 -134 46 -92V-42Z', ('#EAF8FF', '#A8D4EE', '#5C94C4'), edge=8, opacity=0.5)
        a.vol(poly([(-20, -122), (20, -122), (11, -104), (-11, -104)], 5), SILVER, edge=4)
        [a.vol(el(s * 46, -40, 27, 12), SUN if animal == 'penguin' else c, edge=5) for s in (-1, 1)]

    return drawn(draw, 460, 640)


D.update(
    {
        'balloon-tank': drawn(tank),
        'balloon-rack': drawn(rack),
        'balloon-table': drawn(table),
        'supply-berry-syrup': ice_machine(
            'penguin', DARK, lambda a: [blueberry(a, x, y, 11) for x, y in ((-14, -282), (12, -280), (0, -294))]
        ),
        'supply-milk-syrup': ice_machine(
            'bear', ('#FFFFFF', '#F6EEDC', '#CDB694'), lambda a: [a.ball(x, y, 11, SUN) for x, y in ((-14, -280), (12, -279), (0, -292))]
        ),
        'flakes': drawn(lambda a: [cube(a, x, y, 8 + i % 3 * 2, ICE, i * 41) for i, (x, y) in enumerate(scatter(0, -78, 24, 24, 18, 3))]),
        'ice-crank': drawn(lambda a: (a.pipe('M0 0L24 -22', 'trim', 10), a.ball(0, 0, 11, 'trim'), a.ball(26, -24, 10, AIR['red']))),
    }
)


def roaster(a):
    a.drop(3, 118, 118, 14, 0.4, 7)
    enamel(a, rr(-120, -92, 240, 210, 30), SUN, 12, flat=0.6)
    a.vol(rr(-126, -100, 252, 20, 9), AIR['red'], edge=5)
    [a.flat(rr(x, -99, 20, 18, 3), '#FFFFFF', 0.9) for x in range(-110, 116, 40)]
    a.vol(rr(-124, 100, 248, 18, 8), 'trim', edge=5)
    a.hole(rr(-100, -66, 200, 128, 22), ('#9A6A5C', '#5E3436', '#321820'), edge=12)
    [a.pipe(f'M-92 {y}H92', TIN, 4) for y in (34, 44)]
    [knob(a, x, 82, 12) for x in (-70, 70)]
    [a.ball(x, 82, 7, c) for x, c in ((-20, AIR['green']), (20, AIR['red']))]


def roaster_door(a):
    a.flat(rr(-100, -66, 200, 128, 22), '#FFC070', 0.22)
    a.vol(rr(-105, -71, 210, 138, 25) + rr(-84, -50, 168, 96, 15), AIR['red'], edge=6, rule='evenodd')
    a.line('M-66 14L-24 -34M-62 34L6 -36', '#FFF6DC', 7, 0.42)
    a.pipe('M-38 58H38', 'trim', 9)


D.update(
    {
        'roaster': drawn(roaster, 560, 560),
        'roaster-door': drawn(roaster_door),
        'roaster-glow': drawn(lambda a: a.flat(rr(-96, -62, 192, 120, 20), '#FF9A34', 0.6, 9)),
    }
)


def bar(a):
    a.drop(4, -4, 196, 20, 0.4, 9)
    a.vol(rr(-196, -62, 392, 60, 20), 'paint', edge=9)
    a.vol(rr(-202, -78, 404, 26, 11), 'trim', edge=6)
    [a.flat(rr(x, -72, 24, 10, 5), '#3A5A88', 0.5) for x in range(-176, 180, 44)]
    for x in (-186, 150):
        striped(a, rr(x, -290, 36, 220, 12), (WHITE, AIR['red']), 24, 14, 8)
    a.hole(rr(-148, -276, 296, 202, 12), (WHITE[0], '#E4F2FC', '#A8CCE8'), edge=12, opacity=0.5)
    enamel(a, rr(-198, -384, 396, 116, 34), SUN, 13, flat=0.6)
    for x in (-108, 0, 108):
        a.vol(rr(x - 20, -278, 40, 20, 8), 'trim', edge=5)
        a.vol(poly([(x - 13, -260), (x + 13, -260), (x + 7, -242), (x - 7, -242)], 4), SILVER, edge=4)
        citrus(a, x, -326, 24, 'lemon', 1, 3)
    for i in range(8):
        x = -198 + i * 49.5
        d = f'M{n(x)} -392H{n(x + 49.5)}V-362Q{n(x + 24.7)} -334 {n(x)} -362Z'
        a.vol(d, (AIR['red'], WHITE)[i % 2], edge=5)
    a.vol(rr(-204, -408, 408, 22, 9), 'trim', edge=5)
    for x, y, c in ((-46, -470, AIR['blue']), (46, -470, AIR['green']), (0, -496, AIR['red'])):
        a.line(f'M{x} {y + 32}Q{x * 0.4} {y + 60} 0 -406', '#FFFFFF', 3, 0.9)
        a.cast(el(x, y, 31, 35), 2, 5, 4, 0.24)
        a.clay(el(x, y, 31, 35), c, soft=11, light=0.85)
        a.gloss(x - 11, y - 14, 8, 5, -36, 0.95)


D.update({'lemonade-bar': drawn(bar, 700, 940), 'leg-plate': lace_plate(184, 106, SUN)})


# Boxes


def packet(c):
    """Balloons that wait for air."""
    return lambda a, x, y, rx, ry: [
        (
            a.group(f'translate({n(u)} {n(v)}) rotate({i * 67 % 120 - 60}) scale(.46)'),
            a.cast('M-14 -60C-14 -80 14 -80 14 -60L10 40H-10Z', 1, 5, 4, 0.3),
            a.clay('M-14 -60C-14 -80 14 -80 14 -60L10 40H-10Z', c, soft=8),
            a.pipe('M-11 42H11', c, 7),
            a.end(),
        )
        for i, (u, v) in enumerate(scatter(x, y, rx * 0.7, ry * 0.7, 8, 3))
    ]


def twist_button(draw):
    return drawn(
        lambda a: (
            within(a, rr(-80, -240, 160, 212, 0) + el(0, -28, 57, 37), lambda: a.vol(can(0, -46, 51, 34, 33), AIR['blue'], edge=6)),
            a.vol(el(0, -46, 51, 33), (AIR['blue'][0], AIR['blue'][0], AIR['blue'][1]), edge=6),
            a.group('translate(0 -28) scale(.54)'),
            draw(a, AIR['red']),
            a.end(),
        )
    )


D['twist-ring'] = drawn(
    lambda a: (
        a.drop(2, 2, 62, 15, 0.34, 6),
        a.vol(el(0, -22, 67, 46), 'trim', edge=7),
        a.hole(el(0, -28, 58, 38), ('#A0C0E4', '#5C84B8', '#284878'), edge=7),
    )
)
for shape, draw in SHAPES.items():
    D[f'{shape}-button'] = twist_button(draw)


def some(draw, k, m=4, x0=0, y0=0):
    return lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 40 - 20}) scale({k}) translate({x0} {y0})'), draw(a), a.end())
        for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.62, ry * 0.7, m, 3))
    ]


D.update(
    {
        **{f'supply-{colour}-balloon': filled(bowl, 146, packet(c), c=WHITE, h=0.4) for colour, c in AIR.items()},
        'supply-mochi': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: [
                (a.clay(el(u, v - 5, 15, 12), (PINK, MINTY, WHITE)[i % 3], soft=6), a.gloss(u - 4, v - 10, 4, 2, -20, 0.8))
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.78, ry * 0.8, 9, 3))
            ],
            h=0.42,
        ),
        'supply-ice-fruit': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: [
                (
                    strawberry(a, u, v - 6, 14, 20)
                    if i % 3 == 0
                    else blueberry(a, u, v - 4, 10)
                    if i % 3 == 1
                    else slice_(a, u, v - 4, 16, ('#B89868', '#7F6038', '#4E3820'), 'kiwi', 'kiwi', 0.8, 4)
                )
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.78, ry * 0.8, 11, 3))
            ],
            h=0.42,
        ),
        'supply-chicken-leg': filled(
            crate, 160, lambda a, x, y, rx, ry: [leg(a, u, y + v, 0.5, SKIN, f) for u, v, f in ((-26, -8, 1), (30, -6, -1), (-4, 12, 1))]
        ),
        'supply-honey-glaze': filled(
            bowl,
            146,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFD890', '#E88A20', '#A84E0C')),
                sesame(a, x, y + 6, rx * 0.6, ry * 0.5, 10, 3),
            ),
            h=0.42,
        ),
        'supply-herb-fries': filled(
            bowl,
            146,
            lambda a, x, y, rx, ry: [
                capsule(a, u, v + 12, u + (i % 5 - 2) * 5, v - 24, 11, ('#FFF0A0', '#FFCC48', '#D08A1C'))
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.74, ry * 0.6, 14, 3))
            ],
            h=0.42,
        ),
    }
)
D['table-end'] = table_end('horse -92', 'cloths 62')

save_restaurant('733-balloon-car', D, sys.argv[1:])
