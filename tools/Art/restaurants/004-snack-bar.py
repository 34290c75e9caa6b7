"""London's snack bar: burgers, hot dogs, soft ice from a toy van and soda from a telephone box."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr, tub
from clay.ramps import SHADE
from food.london import ENAMEL, NAVY, STEEL, checks, crown, drawn, drink, drip_tray, heap, part, piece, raised, supply
from food.shapes import bottle, cherry, cube, disc, dome, frill, grooves, scatter, sesame, slice_, specks, swirl
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, jar, liquid, within
from kitchen.parts import foot, glass, knob, streak

BUN = ('#FFD98E', '#EDA245', '#B0601F')
CUT = ('#FFF6DA', '#F8DFA6', '#D9AA62')
LEAF = ('#D4F58A', '#7ACB45', '#358A3C')
GHERKIN = ('#7FB23E', '#44822E', '#24522A')
WAFER = ('#FFDE9A', '#E9AC52', '#B0702A')
D = {}


# The burger is drawn fully piled: the game lowers the lid by what is missing, and the cheese where there is no lettuce.


def heel():
    a = Food()
    disc(a, 0, 18, 72, 21, CUT, BUN, 0.3)
    return a


def lid():
    a = Food()
    dome(a, 0, -70, 72, 54, BUN, 0.17, after=lambda: sesame(a, 2, -97, 50, 18, 13), shadow=0)
    return a


def patty(colour, y, k):
    a = Food()
    crumbly = lambda: (specks(a, 0, y - 18, 66, 66 * k, 30, colour[2], 3.4), specks(a, 2, y - 18, 62, 60 * k, 16, colour[0], 3, 4))
    disc(a, 0, y, 80, 19, colour, None, k, 0.035, inside=crumbly)
    return a


def lettuce():
    a = Food()
    edge = [(-92 + i * 15.3, -30 + 22 * math.sin(math.pi * i / 12) + (7 if i % 2 else -4)) for i in range(13)]
    veins = lambda: [a.line(f'M{n(x * 0.6)} -42L{n(x)} {n(y - 7)}', '#E9FFB8', 2.6, 0.7, 0.5) for x, y in edge[1::2]]
    return piece(a, blob(edge + [(80, -48), (0, -56), (-80, -48)]), LEAF, 6, inside=veins)


def cheese():
    a = Food()
    piece(
        a,
        poly([(-86, -34), (-66, -58), (66, -58), (88, -32), (56, -38), (18, -12), (-18, -38), (-52, -36)], 6),
        ('#FFF08A', '#FFC81E', '#E08A10'),
        5,
    )
    return a.shine('M-2 -36L16 -23', 3, 0.7)


SEARED, MINCE = ('#C98450', '#8C4C2A', '#4C2418'), ('#FFA79C', '#E95A62', '#AE3048')
D.update(
    {
        'burger-bun': heel(),
        'burger-bun-front': lid(),
        'burger-patty': patty(SEARED, -2, 0.27),
        'burger-lettuce': lettuce(),
        'burger-cheese': cheese(),
    }
)
D['burger-patty-raw'], D['burger-patty-grill'] = patty(MINCE, 12, 0.56), patty(SEARED, 12, 0.56)
within(D['burger-patty-grill'], el(0, -7, 72, 39), lambda: grooves(D['burger-patty-grill'], 0, -7, 0, 70, 5, c='#24100F'))
D['burger-patty-burnt'] = patty(('#4E4048', '#261C26', '#100A12'), 12, 0.56)


# The hot dog: the game lowers the sausage by 39, the mustard by 52 and the gherkins by 20; the far half of the bun rises as it fills.


def half_bun(y, colour=BUN):
    a = Food()
    outline = blob([(-88, y), (-72, y - 20), (0, y - 20), (72, y - 20), (88, y), (70, y + 22), (0, y + 26), (-70, y + 22)])
    piece(a, outline, colour, 12, inside=lambda: a.line(f'M-84 {y - 20}H84', CUT[0], 11, 0.9, 2))
    return a.gloss(-40, y + 1, 26, 4, 2, 0.5)


def far_bun():
    a = Food()
    return a.clay(rr(-84, -74, 168, 56, 28), BUN, soft=10, inside=lambda: a.flat(rr(-74, -60, 148, 50, 22), CUT[1], 1, 2))


def frankfurter(colour, marks):
    a = Food()
    outline = blob([(-100, -2), (-88, -16), (0, -20), (88, -16), (100, -2), (88, 14), (0, 13), (-88, 14)])
    piece(a, outline, colour, 9, axis=(0, 0, 0.1, 1), inside=lambda: marks and grooves(a, 0, -3, 0, 24, 5, 24, colour[2], 6, 0.7, 32))
    return a.shine('M-80 -9Q-40 -14 -8 -14', 4, 0.7)


def mustard():
    a = Food()
    zigzag = 'M-70 -68Q-60 -88 -48 -72T-24 -72T0 -73T24 -73T48 -72T70 -70'
    a.group('translate(1 4)')
    a.line(zigzag, SHADE, 11, 0.35, 2)
    a.end()
    return a.pipe(zigzag, ('#FFF79A', '#FFD21E', '#C98A0C'), 11)


def gherkin(a, x, y, k=0.95):
    slice_(a, x, y, 24, GHERKIN, ('#C4E070', '#86B43A', '#54842A'), 'seeds', k, 4)


D.update({'long-bun': half_bun(10), 'long-bun-front': far_bun(), 'mustard': mustard()})
D['frankfurter-grill'], D['frankfurter-raw'] = (
    frankfurter(('#F58A5E', '#CC402A', '#7E1E1E'), True),
    frankfurter(('#FFD2C4', '#F7A096', '#CC6A70'), False),
)
D['frankfurter'], D['frankfurter-burnt'] = raised(D['frankfurter-grill'], 51), frankfurter(('#5E4E58', '#382C38', '#1E1622'), True)
D['gherkins'] = drawn(lambda a: [gherkin(a, x, y) for x, y in ((-54, -62), (54, -62), (-19, -68), (19, -68))])


# Soft ice and soda


def soft_ice():
    a = Food()
    wafer = poly([(-36, -88), (36, -88), (0, 8)], 9)
    a.clay(
        wafer,
        WAFER,
        soft=8,
        inside=lambda: [a.line(f'M{x} -90l{60 * way} 100', WAFER[2], 2.6, 0.6) for x in range(-80, 81, 19) for way in (-1, 1)],
    )
    a.group('translate(22 -130) rotate(28)')
    piece(a, rr(-9, -54, 18, 64, 4), 'chocolate', 4)
    a.line('M-3 -48V0M3 -44V0', '#42191E', 1.6, 0.6)
    a.end()
    swirl(a, 0, -80, 46, ('#FFFFFF', '#FFF4DA', '#DDBE94'))
    a.pipe('M-30 -104Q-6 -92 30 -112M-20 -128Q0 -120 20 -134', 'berry', 6)
    return a


def soda_top():
    a = Food()
    a.pipe('M6 -100L18 -152L38 -160', 'milk', 8)
    a.line('M10 -118L12 -126M15 -138L17 -146', '#F0523D', 7, cap='butt')
    cube(a, -14, -104, 22, 'ice', 20)
    cherry(a, -26, -122, 13)
    return a


D['soft-ice'], D['soda-top'] = soft_ice(), soda_top()
D.update(
    drink(
        'soda-glass',
        'M-38 -120H38Q42 -80 26 -52L28 -8Q28 0 20 0H-20Q-28 0 -28 -8L-26 -52Q-42 -80 -38 -120Z',
        'M-34 -108H34Q35 -80 22 -54L23 -9H-23L-22 -54Q-35 -80 -34 -108Z',
        fizz=(0, -64, 18, 36),
    )
)


# Machines

PLATE = rr(-94, -80, 188, 140, 16)


def cell(face, shut=False):
    a = Food()
    a.drop(2, 122, 104, 12, 0.36, 6)
    foot(a, -72, 106, 34, 20)
    foot(a, 72, 106, 34, 20)
    a.vol(rr(-110, 30, 220, 84, 18), 'paint', edge=9, inner=lambda a: [a.line(f'M-110 {y}H110', '#FFF7E8', 4, 0.9) for y in (88, 99)])
    knob(a, 0, 94, 15)
    part(a, rr(-110, -96, 220, 170, 22), 'trim', 8, flat=0.4)
    face(a)
    if shut:
        part(a, rr(-100, -92, 200, 156, 28), ENAMEL, 14, flat=0.6, highlight=[(-52, -62, 30, 8, -12, 0.7)])
        part(a, rr(-38, -62, 76, 16, 8), 'paint', 4)
        lock(a, 0, -8)
    return a


def flat_top(a):
    a.vol(
        PLATE,
        ('#80769E', '#52486F', '#2F2648'),
        edge=10,
        flat=0.8,
        inner=lambda a: [a.flat(streak(x, -80, w, 140), '#FFFFFF', 0.1, 2) for x, w in ((-100, 36), (-52, 12))],
    )
    a.hole(rr(-80, 44, 160, 9, 4), 'iron', edge=3)


def rollers(a):
    a.hole(PLATE, 'iron', edge=10)
    for y in range(-76, 50, 27):
        a.vol(rr(-90, y, 180, 23, 9), STEEL, edge=3, flat=1, direction=(0, 0, 0, 1), bounce=0)


def heat(a):
    a.flat(PLATE, a.rad([(0, '#FFC24A', 0.95), (0.6, '#F2662B', 0.7), (1, '#C9302E', 0.15)], 0.5, 0.5, 0.7))


def roller_heat(a):
    for y in range(-51, 50, 27):
        a.line(f'M-84 {y}H84', '#FF7A2B', 11, 0.8, 3)
        a.line(f'M-80 {y}H80', '#FFE07A', 3)


def phone_box():
    a = Food(520, 940)
    a.drop(3, -4, 172, 20, 0.36, 8)
    part(a, 'M-150 -450Q-140 -530 0 -540Q140 -530 150 -450Z', 'paint', 14)
    crown(a, 0, -496)
    a.vol(rr(-160, -452, 320, 430, 20), 'paint', edge=14)
    part(a, rr(-170, -466, 340, 26, 11), 'trim')
    a.hole(rr(-126, -428, 252, 46, 9), ('#FFFFFF', '#FFF3D0', '#E9C98E'), edge=5, opacity=0.3)
    for x in (-84, -28, 28, 84):
        cherry(a, x, -400, 11)
    tank = rr(-134, -368, 268, 138, 12)
    a.hole(tank, ('#FF8FA6', '#E0285A', '#8E1240'), edge=10)
    specks(a, 0, -296, 122, 56, 34, '#FFFFFF', 4, opacity=0.5)
    glass(a, tank, 6, 0.08, highlight=[streak(-130, -368, 30, 140)])
    for bar in ('M-45 -368V-230', 'M45 -368V-230', 'M-134 -322H134', 'M-134 -276H134'):
        a.pipe(bar, 'paint', 10)
    a.hole(rr(-144, -214, 288, 170, 18), ('#FFF3E0', '#E9CDB4', '#A87C78'), edge=14)
    for x in (-94, 0, 94):
        part(a, rr(x - 17, -220, 34, 36, 10), 'trim', 5)
    drip_tray(a, 170, -70)
    return a


def van():
    a = Food(620, 620)
    a.drop(3, -4, 196, 18, 0.36, 8)
    body = 'M-196 -60V-200Q-196 -236 -160 -236H84Q112 -236 126 -208L156 -146Q204 -138 204 -92V-60Q204 -34 180 -34H-170Q-196 -34 -196 -60Z'
    a.vol(
        body,
        ENAMEL,
        edge=14,
        inner=lambda a: (
            a.vol(rr(-210, -104, 430, 90, 4), ('#B8F0DC', '#5CC9AE', '#2E8C80'), edge=8),
            a.pipe('M-200 -104H210', 'trim', 10),
        ),
    )
    cab = poly([(74, -212), (106, -212), (138, -144), (74, -144)], 12)
    a.hole(cab, ('#EAF9FF', '#A8DCF2', '#5A9CCC'), edge=6)
    glass(a, cab, 5, 0.1, highlight=[streak(66, -212, 12, 70)])
    a.hole(rr(-170, -206, 222, 92, 14), ('#9A6A8C', '#6B3F68', '#3E2148'), edge=10)
    for x in (-130, -60, 10):
        a.vol(poly([(x - 17, -190), (x + 17, -190), (x + 9, -160), (x - 9, -160)], 5), STEEL, edge=4)
    for i, x in enumerate(range(-182, 60, 31)):
        part(a, rr(x, -226, 31, 42, (3, 3, 15, 15)), ENAMEL if i % 2 else 'paint', 3, bounce=0)
    part(a, rr(-180, -122, 242, 16, 8), 'trim', 4)
    a.ball(192, -116, 13, 'honey')
    part(a, rr(170, -52, 44, 20, 9), 'trim', 4)
    part(a, rr(-208, -52, 40, 20, 9), 'trim', 4)
    for x in (-112, 116):
        a.flat(el(x, -36, 46), SHADE, 0.4, 3)
        a.ball(x, -34, 37, 'iron')
        a.ball(x, -34, 21, 'trim')
        a.ball(x, -34, 8, 'paint')
    return a


def roof_cone():
    a = Food()
    a.vol(rr(-22, -22, 44, 26, 8), 'trim', edge=4)
    embed(a, D['soft-ice'], -58, -24, 0.72, 72)
    return a


def cone_rack(a):
    a.drop(2, -2, 210, 14, 0.36, 6)
    a.vol(rr(-216, -44, 432, 44, 16), 'paint', edge=8)
    a.vol(rr(-212, -70, 424, 52, 18), ENAMEL, edge=7)


def holder(a):
    a.drop(2, 0, 36, 10, 0.34, 3)
    a.vol(el(0, -4, 34, 11), 'trim', edge=4)
    a.pipe('M-18 -6L-30 -54M18 -6L30 -54', 'trim', 6)
    a.pipe(el(0, -56, 31, 9), 'trim', 7)


def basket_(a):
    a.drop(2, 40, 98, 18, 0.34, 6)
    a.vol(
        tub(0, -4, 106, 88, 36, 44), 'paint', edge=7, inner=lambda a: [a.line(f'M{x} 30v28', '#7A1826', 5, 0.5) for x in range(-84, 90, 14)]
    )
    a.vol(el(0, -4, 107, 45), 'trim', edge=4)
    paper = poly([(-100, -22), (-40, -36), (6, -58), (46, -36), (102, -18), (84, 20), (0, 42), (-84, 22)], 8)
    part(a, paper, ENAMEL, 7, inner=lambda a: checks(a, '#F0523D', 18, 0.6))


def tray(a):
    a.drop(2, 44, 98, 14, 0.34, 6)
    a.vol(poly([(-94, -40), (94, -40), (106, 26), (-106, 26)], 12), 'trim', edge=5)
    a.hole(poly([(-87, -33), (87, -33), (97, 24), (-97, 24)], 9), ENAMEL, edge=7, opacity=0.3)
    a.vol(
        poly([(-107, 22), (107, 22), (94, 54), (-94, 54)], 8),
        ENAMEL,
        edge=5,
        inner=lambda a: [a.line(f'M{x} 20L{x * 0.88} 56', '#2F6FC8', 11, 0.9, cap='butt') for x in range(-96, 100, 24)],
    )


D.update(
    {
        'griddle': cell(flat_top),
        'griddle-shut': cell(flat_top, True),
        'griddle-heat': drawn(heat),
        'roller-grill': cell(rollers),
        'roller-heat': drawn(roller_heat),
        'phone-box': phone_box(),
        'ice-van': van(),
        'roof-cone': roof_cone(),
        'cone-rack': drawn(cone_rack),
        'cone-holder': drawn(holder),
        'burger-basket': drawn(basket_),
        'paper-tray': drawn(tray),
    }
)
D['holder-ring'] = Food().pipe('M-31 -56A31 9 0 0 0 31 -56', 'trim', 7)
D['soda-bubbles'] = drawn(
    lambda a: [a.line(el(x, y, 5 + i % 3), '#FFFFFF', 2.4, 0.85) for i, (x, y) in enumerate(scatter(0, -292, 120, 48, 16, 3))]
)
D['twirls'] = drawn(lambda a: [swirl(a, x, 0, 22, 'vanilla-ice') for x in (-70, 0, 70)])
D['notes'] = drawn(lambda a: (a.pipe('M8 0V-36L38 -44V-8', 'plum', 6), a.ball(0, 0, 11, 'plum', 9), a.ball(30, -8, 11, 'plum', 9)))


# What the player taps

whole_bun = drawn(lambda a: (embed(a, D['burger-bun']), embed(a, D['burger-bun-front'], 0, 58)))
closed_bun = drawn(lambda a: (embed(a, D['long-bun-front'], 0, 40), embed(a, D['long-bun'])))
ROWS = ((0.03, -0.62), (-0.04, 0.06), (0.03, 0.74))


def cheese_slices(a, x, y, rx, ry):
    for i in range(4):
        piece(
            a,
            poly([(x - 56, y + 8 - i * 8), (x + i * 3, y - 22 - i * 8), (x + 58, y + 6 - i * 8), (x - i * 3, y + 34 - i * 8)], 6),
            ('#FFF08A', '#FFC81E', '#E08A10'),
            4,
        )


def bottles():
    a = Food()
    a.drop(2, -6, 74, 16, 0.36, 5)
    a.vol(el(0, -18, 76, 24), 'trim', edge=6)
    for x, y in ((-28, -22), (26, -12)):
        embed(a, drawn(bottle, 'mustard'), x, y, 0.8)
    return a


D['supply-burger-bun'] = supply(basket, 160, heap(whole_bun, 0.52))
D['supply-burger-patty'] = supply(board, 166, heap(D['burger-patty-raw'], 0.56, ((0, 0.5), (0.04, 0), (-0.03, -0.5)), 0))
D['supply-burger-lettuce'] = supply(
    bowl,
    156,
    lambda a, x, y, rx, ry: [frill(a, x + u, y + v, 40, 27, LEAF, u, turn=u / 2) for u, v in ((0, -30), (-34, -12), (34, -12), (0, 4))],
    c=ENAMEL,
    h=0.42,
)
D['supply-burger-cheese'] = supply(board, 166, cheese_slices)
D['supply-long-bun'] = supply(crate, 164, heap(closed_bun, 0.66, ((0, -0.6), (0, 0.4))))
D['supply-frankfurter'] = supply(chest, 166, heap(D['frankfurter-raw'], 0.64, ROWS, 0), ice=False)
D['supply-mustard'] = bottles()
D['supply-gherkins'] = supply(
    jar,
    184,
    lambda a, x, y, rx, h: (
        a.flat(rr(-rx, y, 2 * rx, h + 30, 4), '#C9DC78', 0.8),
        [gherkin(a, u, v + y * 0.52) for u, v in scatter(0, 0, 50, 54, 12)],
    ),
)
liquid(D['supply-gherkins'], 0, -116, 62, 19, 'pickle')
for x, y in ((-26, -116), (24, -118), (0, -110)):
    gherkin(D['supply-gherkins'], x, y, 0.6)


def bus(a):
    a.drop(2, -2, 84, 10, 0.36, 4)
    a.vol(rr(-84, -132, 168, 118, (26, 30, 10, 10)), 'paint', edge=8)
    a.line('M-80 -78H80', '#FFF7E8', 9, cap='butt')
    for x, y in [(x, y) for x in range(-70, 60, 29) for y in (-116, -66)]:
        a.hole(rr(x, y, 24, 26, 6), ('#EAF9FF', '#A8DCF2', '#5A9CCC'), edge=3, opacity=0.3)
    for x in (-46, 48):
        a.ball(x, -16, 17, 'iron')
        a.ball(x, -16, 8, STEEL)


D['bus'] = drawn(bus)


# The neon burger on the wall: a board, and a tube for each layer


def neon(path, colour):
    return Food().line(path, colour, 20, 0.55, 7).line(path, colour, 9).line(path, '#FFFFFF', 3.4, 0.95)


TUBES = {
    'heel': ('M-66 38H66Q66 62 44 62H-44Q-66 62 -66 38Z', '#FFB23E'),
    'meat': ('M-70 22H70', '#FF4F6E'),
    'leaf': ('M-76 2Q-63 -10 -51 2T-25 2T0 2T25 2T51 2T76 2', '#5FF07A'),
    'lid': ('M-68 -16Q-68 -68 0 -68Q68 -68 68 -16ZM-26 -42l6 -3M2 -50l6 1M24 -38l6 2', '#FFB23E'),
}
D['neon-board'] = drawn(
    lambda a: (
        a.pipe('M-60 -90V-210M60 -90V-210', STEEL, 5),
        part(a, el(0, 0, 116, 108), 'paint', 8),
        a.hole(el(0, 0, 103, 95), NAVY, edge=12),
        [a.line(path, '#8FA0D0', 6, 0.5) for path, _ in TUBES.values()],
    )
)
for name, (path, colour) in TUBES.items():
    D['neon-' + name] = neon(path, colour)

save_restaurant('004-snack-bar', D, sys.argv[1:])
