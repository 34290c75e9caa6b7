"""The hunter's hut: roast venison with corn and asparagus, glazed legs, forest pies, hot cider."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import RED, drawn, filled, piled
from food.event_sweets import GOLD, SILVER, lamp_glow, plate, small_door
from food.shapes import (
    bead,
    blueberry,
    can2,
    capsule,
    citrus,
    cob,
    grooves,
    leaf,
    mushroom,
    pour,
    ring_,
    round_,
    scatter,
    spear,
    specks,
    swirl,
)
from food.station import lock
from food.ware import basket, bowl, crate, embed, liquid, pot, within

LOG = ('#E8B27A', '#B0703C', '#643418')
BARK = ('#A87A56', '#6C4630', '#3A241C')
IRON = ('#857A9C', '#4C4362', '#241E34')
STONE = ('#E0DAE0', '#ACA2B4', '#685E78')
MOSS = ('#D6EC98', '#86B84C', '#41702E')
GAME = ('#D08A5C', '#94472C', '#4C1E1C')
RARE = ('#F4948A', '#D04A4C', '#8C2434')
ROSE = ('#FFB4A0', '#E8604E', '#9C2834')
BERRIES = ('#C47AB4', '#742068', '#3A0E3C')
CRUST = ('#FFE0A0', '#EAAC54', '#A8642A')
PALE = ('#FFF8E0', '#F6DEB0', '#CEA870')
SYRUP = ('#FFF6CC', '#FAD88C', '#D49C48')
GLAZE = ('#FFC06A', '#D8681E', '#8A3210')
MAPLE = ('#FFC88A', '#F27C2C', '#B23A1C')
COPPERY = ('#FFD0A4', '#E2844C', '#95442A')
CIDER = ('#FFE6A0', '#F0AC3C', '#B06A18')
D = {}


def maple_leaf(a, x, y, s, t=0, c=MAPLE, shade=True):
    half = [
        (0, -1),
        (0.16, -0.62),
        (0.42, -0.74),
        (0.36, -0.34),
        (0.86, -0.46),
        (0.78, -0.18),
        (1, -0.02),
        (0.5, 0.3),
        (0.56, 0.48),
        (0.1, 0.4),
    ]
    pts = half + [(-u, v) for u, v in half[::-1][:-1]]
    a.group(f'translate({n(x)} {n(y)}) rotate({t}) scale({n2(s / 20)})')
    d = poly([(u * 20, v * 20) for u, v in pts], 2.4)
    if shade:
        a.flat(d, SHADE, 0.3, 1.6, ' transform="translate(1 3)"')
    a.line('M0 6V20', ramp(c)[2], 2.4)
    a.clay(d, c, soft=4)
    [a.line(f'M0 8L{u} {v}', ramp(c)[0], 1.4, 0.8) for u, v in ((0, -15), (13, -4), (-13, -4))]
    a.end()


# Venison with its sides


def loin(a, raw=False):
    """A saddle of venison, tied."""
    d = blob([(-72, 6), (-70, -24), (-36, -42), (12, -44), (54, -32), (74, -8), (64, 18), (20, 30), (-36, 28)])
    a.flat(d, SHADE, 0.4, 6, ' transform="translate(3 10)"')
    a.clay(
        d,
        ('#FFC6BE', '#EE6C78', '#A83854') if raw else GAME,
        soft=15,
        inside=lambda: (
            [a.line(s, '#FFD9CE', 4, 0.8, 0.6) for s in ('M-52 -18q14 -10 28 -2t26 -4', 'M-44 8q16 8 32 -2t24 6', 'M20 -26q16 4 22 14')]
            if raw
            else (a.flat(el(-24, -20, 42, 13), '#F0A468', 0.5, 9), grooves(a, 0, -6, 0, 60, 6, 30, width=8, step=24))
        ),
    )
    for x in (-38, 0, 38):
        a.line(f'M{x} -43Q{x + 16} -6 {x + 2} 29', '#FFF0D0', 4.4, 0.95)
    a.gloss(-40, -28, 15, 5, -24, 0.65)


def venison(a):
    """Sliced, and pink inside."""
    for i, x in enumerate((44, 16, -13, -42)):
        y = -22 + i * 6
        a.flat(el(x + 4, y + 23, 31, 15), SHADE, 0.4, 4)
        a.clay(
            blob(round_(x - 7, y + 3, 32, 34, 0.05, i)),
            GAME,
            soft=9,
            inside=lambda x=x, y=y: specks(a, x - 20, y + 4, 16, 30, 10, '#3E1818', 3, 4, 0.5),
        )
        a.clay(blob(round_(x, y, 29, 31, 0.05, i + 3)), GAME, soft=4)
        a.clay(blob(round_(x, y, 25, 27, 0.05, i + 3)), ('#E8A284', '#BC6048', '#7A2E28'), soft=4, light=0.3)
        a.clay(
            blob(round_(x, y + 1, 19, 21, 0.06, i + 5)),
            RARE,
            soft=7,
            light=0.3,
            shade=0.5,
            inside=lambda x=x, y=y: [
                a.line(f'M{x + u} {y + v}q4 -5 9 -3', '#F0B0A0', 2, 0.55, 0.5) for u, v in ((-12, -6), (2, -10), (-8, 6), (5, 4), (-2, 15))
            ],
        )
        a.gloss(x - 10, y - 16, 8, 3, -30, 0.6)
        [leaf(a, x - 18 + u, y - 24 + v, 13, 3.4, t, 'herb', False, False) for u, v, t in ((0, 0, -50), (7, -5, -10))]


def wheels(a, spots=((46, 22, 0), (72, 4, 20)), r=21):
    for x, y, t in spots:
        a.flat(el(x + 2, y + 16, r, 8), SHADE, 0.36, 3)
        cob(a, x, y, 34, r, 74 + t, rows=7, tip=False)
        a.clay(el(x, y - 17, r * 0.86, 9), ('#FFF7C8', '#FFDE7A', '#D89A2A'), soft=3)
        a.line(el(x, y - 17, r * 0.4, 4), '#C8862A', 2, 0.6)


def spears(a, spots, w=13, c='herb'):
    [spear(a, *spot, w, c) for spot in spots]


GREENS_ = ((-78, 30, -30, -72), (-62, 32, -10, -80), (-46, 36, 12, -76))
D.update(
    {
        'venison': drawn(venison),
        'venison-raw': drawn(lambda a: loin(a, True)),
        'venison-grill': drawn(loin),
        'corn-wheels': drawn(wheels),
        'corn-wheels-raw': drawn(lambda a: cob(a, 0, -8, 132, 28, -8, ('#FFFFEC', '#FBF3C0', '#C4B472'), False)),
        'corn-wheels-grill': drawn(lambda a: cob(a, 0, -8, 132, 28, -8)),
        'corn-wheels-portion': drawn(lambda a: wheels(a, ((-20, 4, -8), (22, 0, 12)), 23)),
        'green-spears': drawn(lambda a: spears(a, ((30, -34, 84, -92), (44, -28, 98, -80), (56, -20, 108, -64)))),
        'green-spears-raw': drawn(
            lambda a: spears(a, [(-64, y + 8, 66, y - 6) for y in (-26, -10, 6, 22)], 15, ('#F0FFC8', '#C0EC8C', '#72B458'))
        ),
        'green-spears-grill': drawn(
            lambda a: (
                spears(a, [(-64, y + 8, 66, y - 6) for y in (-26, -10, 6, 22)], 15),
                [a.line(f'M{x} -34L{x - 14} 34', '#2E3A1E', 5, 0.5, 0.8) for x in (-28, 2, 32)],
            )
        ),
        'green-spears-portion': drawn(
            lambda a: (spears(a, [(-52, y + 8, 54, y - 6) for y in (-18, 0, 18)], 17), a.line('M0 -30Q10 0 -2 34', '#FFF0D0', 5))
        ),
        'berry-sauce': drawn(
            lambda a: (
                pour(
                    a,
                    [(-66, 0), (-52, -20), (-20, -26), (6, -34), (22, -24), (14, -10), (2, 0), (-4, 16), (-16, 10), (-30, 24), (-46, 16)],
                    BERRIES,
                    7,
                ),
                [blueberry(a, x, y, 8) for x, y in ((-44, -4), (-26, -12), (-8, -18))],
                [bead(a, x, y, 7, 6.6, RED) for x, y in ((-30, 6), (2, -20))],
            )
        ),
        'chanterelles': drawn(
            lambda a: [
                (
                    a.flat(el(x + 2, y + 18 * s, 14 * s, 6 * s), SHADE, 0.34, 3),
                    a.clay(
                        f'M{n(x - 5 * s)} {n(y + 20 * s)}Q{n(x - 4 * s)} {n(y)} {n(x - 22 * s)} {n(y - 12 * s)}Q{n(x)} {n(y - 26 * s)} {n(x + 22 * s)} {n(y - 12 * s)}Q{n(x + 4 * s)} {n(y)} {n(x + 6 * s)} {n(y + 20 * s)}Q{n(x)} {n(y + 25 * s)} {n(x - 5 * s)} {n(y + 20 * s)}Z',
                        ('#FFE08A', '#F8AC2C', '#B8681A'),
                        soft=5 * s,
                    ),
                    a.clay(el(x, y - 13 * s, 17 * s, 5.6 * s), ('#FFC860', '#E88E1E', '#A0560E'), soft=3),
                    [
                        a.line(f'M{n(x + u * s)} {n(y - 7 * s)}L{n(x + u * 0.3 * s)} {n(y + 8 * s)}', '#B8681A', 1.8, 0.6)
                        for u in (-10, -3, 4, 11)
                    ],
                )
                for x, y, s in ((-66, 20, 1), (-34, 32, 1.1), (2, 36, 0.94))
            ]
        ),
    }
)


# Glazed legs


def drumstick(a, c='chicken', glazed=0, raw=False):
    capsule(a, 30, -30, 82, -72, 17, 'bone', 0, 14)
    bead(a, 80, -80, 10, 9, 'bone')
    bead(a, 91, -70, 10, 9, 'bone')
    d = blob([(-74, 14), (-76, -20), (-50, -50), (-8, -58), (28, -54), (52, -40), (48, -20), (28, 6), (-4, 30), (-44, 36)])
    a.flat(d, SHADE, 0.4, 6, ' transform="translate(3 10)"')
    a.clay(
        d,
        c,
        soft=18,
        inside=None
        if raw
        else lambda: (
            a.flat(el(-26, -20, 36, 22), '#FFE9B8', 0.5, 9),
            a.flat(el(-34, 24, 38, 14), '#9A4A1C', 0.5, 8),
            specks(a, -14, -8, 46, 30, 14, '#7E3A1A', 2.4, 3, 0.5),
        ),
    )
    a.gloss(-42, -32, 14, 6, -35, 0.65)


def glaze_on(a, c=GLAZE):
    pour(
        a,
        [
            (-68, -8),
            (-56, -36),
            (-24, -52),
            (16, -50),
            (42, -38),
            (34, -24),
            (26, -8),
            (14, -16),
            (4, 2),
            (-4, 18),
            (-14, 4),
            (-28, 6),
            (-38, 24),
            (-46, 8),
        ],
        c,
        9,
    )
    specks(a, -16, -22, 38, 16, 12, '#FFF0C8', 3, 4, 0.95)
    [leaf(a, -8, -30, 22, 6, t, 'herb', False) for t in (-150, -30, -90)]


def apple_ring(a):
    [
        (
            ring_(a, x, y, 25, 14, ('#FFF2B8', '#F6CC66', '#C08A2C'), 0.62),
            a.line(f'M{x - 22} {y - 8}Q{x} {y - 24} {x + 22} {y - 8}', '#D8403A', 4, 0.9),
        )
        for x, y in ((-66, 40), (-34, 48))
    ]


def dumpling_(a):
    [
        (
            a.flat(el(x + 2, y + 17, 21, 9), SHADE, 0.36, 3),
            a.clay(
                blob(round_(x, y, 23, 20, 0.03, i)),
                ('#FFFBEA', '#FBE6B8', '#D0A468'),
                soft=8,
                inside=lambda x=x, y=y: specks(a, x, y, 19, 16, 9, '#7EA83E', 2.6, 3, 0.9),
            ),
            a.gloss(x - 8, y - 9, 6, 3, -28, 0.8),
        )
        for i, (x, y) in enumerate(((40, 34), (76, 20)))
    ]


D.update(
    {
        'hunter-leg': drawn(drumstick),
        'hunter-leg-raw': drawn(lambda a: (drumstick(a, 'raw-chicken', raw=True), glaze_on(a, SYRUP))),
        'hunter-leg-grill': drawn(lambda a: (drumstick(a), glaze_on(a))),
        'raw-leg': drawn(lambda a: drumstick(a, 'raw-chicken', raw=True)),
        'leg-glaze': drawn(glaze_on),
        'leg-glaze-raw': drawn(lambda a: (drumstick(a, 'raw-chicken', raw=True), glaze_on(a, SYRUP))),
        'leg-glaze-grill': drawn(lambda a: (drumstick(a), glaze_on(a))),
        'apple-rings': drawn(apple_ring),
        'bread-dumplings': drawn(dumpling_),
    }
)


# Pies


def pie(c, filling, raw=False):
    def draw(a):
        crust = PALE if raw else CRUST
        a.flat(el(3, 24, 74, 22), SHADE, 0.38, 6)
        a.vol(can2(0, -6, 70, 30, 26), ('#E8EDF4', '#AEBACB', '#66748F'), edge=7)
        a.clay(el(0, -8, 74, 33), crust, soft=9)
        a.clay(el(0, -11, 58, 24), c, soft=7)
        filling(a)
        [a.line(d, ramp(crust)[2], 13, 0.9) for d in ('M-46 -22L30 10', 'M-20 -32L50 -4', 'M46 -22L-30 10', 'M20 -32L-50 -4')]
        [a.line(d, ramp(crust)[1], 10) for d in ('M-46 -24L30 8', 'M-20 -34L50 -6', 'M46 -24L-30 8', 'M20 -34L-50 -6')]
        [a.line(d, ramp(crust)[0], 3.6, 0.8, 0.8) for d in ('M-46 -26L30 6', 'M-20 -36L50 -8', 'M46 -26L-30 6', 'M20 -36L-50 -8')]
        for i in range(18):
            t = i / 9 * math.pi
            x, y = math.cos(t) * 65, -10 + math.sin(t) * 28
            a.clay(el(x, y, 12, 8.4), crust, soft=4)
        a.shine('M-58 -20Q-44 -36 -18 -39', 4, 0.7)

    return draw


def pastry_mushroom(a, cap_colour=('#D89A62', '#9A552A', '#562814')):
    """Baked on the crust, so that it is known from afar."""
    a.group('translate(0 -22)')
    stem = 'M-10 -6C-9 6 -13 16 -14 22Q0 30 14 22C13 16 9 6 10 -6Z'
    a.cast(stem, 1, 4, 3, 0.4)
    a.clay(stem, ('#FFFCEC', '#FFEBC0', '#D0A060'), soft=5)
    cap = 'M-40 -4C-40 -44 40 -44 40 -4Q36 6 20 5Q0 1 -20 5Q-36 6 -40 -4Z'
    a.cast(cap, 1, 5, 3, 0.4)
    a.clay(cap, cap_colour, soft=9)
    [a.flat(el(x, y, r, r * 0.7), '#FFE9BE', 0.95, 0.6) for x, y, r in ((-20, -14, 5.4), (2, -25, 6), (22, -12, 5), (0, -8, 4))]
    a.gloss(-16, -28, 10, 3.6, -20, 0.6)
    a.end()


def berries(a):
    for i, (x, y) in enumerate(
        ((-34, -16), (-8, -24), (18, -22), (40, -8), (-48, -4), (-18, -2), (8, 0), (30, 8), (-2, -40), (-24, -34), (22, -38))
    ):
        blueberry(a, x, y, 11) if i % 2 else bead(a, x, y, 10.5, 10, RED)


def juice(a):
    """It has boiled over the crust and down the tin."""
    for p in (
        [(-60, -14), (-44, -26), (-22, -20), (-24, -4), (-38, 8), (-42, 30), (-50, 36), (-57, 28), (-58, 10), (-70, 2)],
        [
            (18, -10),
            (40, -18),
            (58, -8),
            (62, 8),
            (56, 18),
            (54, 38),
            (46, 44),
            (38, 36),
            (36, 20),
            (20, 12),
            (16, 26),
            (8, 30),
            (2, 22),
            (4, 4),
        ],
    ):
        pour(a, p, BERRIES, 5)
    berries(a)


MUSHROOM = pie(
    ('#F0D0A0', '#B88450', '#6E4426'),
    lambda a: [mushroom(a, x, y, 11, t) for x, y, t in ((-28, -12, 10), (0, -24, -14), (28, -12, 20), (0, 2, 4), (-6, -10, 40))],
)
BERRY = pie(
    BERRIES,
    lambda a: [(blueberry(a, x, y, 9) if i % 2 else bead(a, x, y, 8.6, 8, RED)) for i, (x, y) in enumerate(scatter(0, -11, 46, 17, 17, 3))],
)
RAW_MUSHROOM = pie(
    ('#F8E4C0', '#D8AC78', '#94683E'),
    lambda a: [mushroom(a, x, y, 11, t) for x, y, t in ((-28, -12, 10), (0, -24, -14), (28, -12, 20), (0, 2, 4), (-6, -10, 40))],
    True,
)
RAW_BERRY = pie(('#E8A8D0', '#B04C94', '#662456'), lambda a: [blueberry(a, x, y, 9) for x, y in scatter(0, -11, 46, 17, 15, 3)], True)
D.update(
    {
        **{
            f'{name}{end}': drawn(lambda a: (baked(a), top(a)))
            for name, baked, top in (('mushroom-pie', MUSHROOM, pastry_mushroom), ('berry-pie', BERRY, juice))
            for end in ('', '-grill')
        },
        'mushroom-pie-raw': drawn(lambda a: (RAW_MUSHROOM(a), pastry_mushroom(a, ('#F8C07C', '#D08440', '#8A4E22')))),
        'berry-pie-raw': drawn(lambda a: (RAW_BERRY(a), berries(a))),
        'pie-cream': drawn(lambda a: (swirl(a, 0, -12, 30, ('#FFFFFF', '#FFF8EA', '#DCC8B0'), 2), maple_leaf(a, 24, -30, 15, 24))),
    }
)


# Fires and ovens


def hearth(a, shut=False):
    """A place on the long hearth; the food lies at (0, 0) on its bars."""
    a.drop(2, 104, 92, 13, 0.38, 7)
    a.vol(
        rr(-90, 18, 180, 84, 18),
        STONE,
        edge=10,
        flat=0.45,
        inner=lambda a: [
            a.line(d, '#685E78', 3, 0.45, 0.7) for d in ('M-90 62H90', 'M-30 18V62', 'M34 18V62', 'M-58 62V102', 'M4 62V102', 'M60 62V102')
        ],
    )
    a.vol(rr(-93, -72, 186, 128, 30), 'trim', edge=8, flat=0.4)
    a.hole(rr(-81, -61, 162, 106, 22), ('#6A4A56', '#3E2638', '#1E121E'), edge=12)
    [a.ball(x, y, 15, IRON, 11) for x, y in scatter(0, -4, 62, 36, 15, 5)]
    a.vol(rr(-34, 70, 68, 20, 9), LOG, edge=5)
    a.clay(el(-34, 80, 7, 10), PALE, soft=2)
    a.line(el(-34, 80, 3, 5), '#A8642A', 1.6)
    if shut:
        d = rr(-85, -66, 170, 118, 24)
        a.cast(d, 2, 7, 6, 0.45)
        a.vol(d, LOG, edge=10, flat=0.5, inner=lambda a: [a.line(f'M{x} -70V60', '#643418', 2.8, 0.6) for x in (-51, -17, 17, 51)])
        a.vol(rr(-85, -26, 170, 18, 7), BARK, edge=4)
        lock(a, 0, -14)


def embers(a):
    d = rr(-81, -61, 162, 106, 22)
    within(
        a,
        d,
        lambda: (
            a.flat(d, '#8E2A2E'),
            [a.ball(x, y, 15, ('#FFD480', '#F47E34', '#B8382C'), 11) for x, y in scatter(0, -4, 62, 36, 15, 5)],
            a.flat(d, a.rad([(0, '#FFB23E', 0.45), (1, '#6B2440', 0.4)], 0.5, 0.5, 0.72)),
        ),
    )


def hearth_bars(a):
    [a.pipe(f'M{x} -62V44', ('#CFC6E4', '#8E84AE', '#4A3F69'), 8) for x in range(-64, 65, 32)]


def tiled_stove(a, c, panel):
    """A tiled stove; the food lies at (0, 0) behind its door."""
    a.drop(2, 112, 96, 13, 0.38, 7)
    a.vol(rr(-92, -126, 184, 44, 16), c, edge=9)
    a.vol(
        rr(-98, -98, 196, 200, 22),
        c,
        edge=12,
        flat=0.5,
        inner=lambda a: [
            a.line(d, ramp(c)[2], 2.6, 0.4, 0.6)
            for d in ('M-98 68H98', 'M-50 68V102', 'M0 68V102', 'M50 68V102', 'M-98 -58H98', 'M-50 -98V-58', 'M0 -98V-58', 'M50 -98V-58')
        ],
    )
    [maple_leaf(a, x, y, 13, t, panel, False) for x, y, t in ((-74, -78, -8), (-25, -79, 10), (25, -78, -12), (74, -79, 8))]
    a.vol(rr(-84, -54, 168, 114, 30), 'trim', edge=6)
    a.hole(rr(-74, -45, 148, 96, 24), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-66 38H66', '#D8C8D8', 3.4, 0.7)
    a.vol(rr(-104, 96, 208, 17, 8), 'trim', edge=5)


PIE_OVEN = drawn(lambda a: tiled_stove(a, ('#FFC4A0', '#E07C4C', '#98402A'), ('#FFF4D0', '#FFDC92', '#DCA048')))
LEG_OVEN = drawn(lambda a: tiled_stove(a, 'paint', MAPLE))


def boards(a):
    embed(a, PIE_OVEN)
    d = rr(-84, -54, 168, 114, 14)
    a.cast(d, 2, 6, 5, 0.4)
    for i in range(4):
        q = rr(-86, -54 + i * 29, 172, 27, 8)
        a.cast(q, 0, 2, 2, 0.3)
        a.vol(q, LOG, edge=6, flat=0.6)
        [a.ball(x, -40 + i * 29, 3.4, 'steel') for x in (-74, 74)]
    lock(a, 0, -2, 0.9)


D.update(
    {
        'hearth': drawn(hearth),
        'hearth-shut': drawn(lambda a: hearth(a, True)),
        'embers': drawn(embers),
        'hearth-bars': drawn(hearth_bars),
        'leg-oven': LEG_OVEN,
        'pie-oven': PIE_OVEN,
        'pie-oven-shut': drawn(boards, 760, 900),
        'stove-glow': lamp_glow(rr(-74, -45, 148, 96, 24)),
        'stove-door': small_door(),
    }
)


# Ware


def slice_of_log(a):
    """The serving board: a slice of a trunk."""
    a.drop(4, 40, 150, 42, 0.36, 8)
    a.clay(can2(0, 8, 150, 60, 22), BARK, soft=9, inside=lambda: [a.line(f'M{x} 0V100', BARK[2], 3, 0.5, 1) for x in range(-140, 150, 16)])
    a.clay(el(0, 8, 148, 59), PALE, soft=9)
    a.clay(el(0, 8, 138, 53), ('#FFE8BC', '#F0C484', '#B8864A'), soft=10)
    [a.line(el(4, 9, r, r * 0.38), '#B8783C', 2.4, 0.5, 0.5) for r in (116, 92, 66, 40)]


def side_dish(a):
    a.drop(3, 36, 84, 22, 0.36, 6)
    a.vol(el(0, 26, 86, 32), BARK, edge=6)
    a.vol(el(0, 18, 84, 31), 'trim', edge=6)
    a.hole(el(0, 19, 68, 23), IRON, edge=6, opacity=0.5)


def leaf_plate(a):
    plate(a, 164, ('#FFFFFF', '#FFF6E4', '#D8BE98'), MAPLE, y=18, k=0.38)
    [maple_leaf(a, x, y, 8, t, MAPLE, False) for x, y, t in ((-66, 16, -30), (66, 16, 30), (0, 42, 0))]


def pie_board(a):
    a.drop(3, 34, 82, 20, 0.34, 6)
    a.vol(rr(-84, 0, 168, 42, 20), BARK, edge=6)
    a.vol(rr(-84, -8, 168, 42, 20), LOG, edge=6, flat=0.5)
    a.line('M-66 6Q0 16 66 4M-60 20Q0 28 60 18', '#643418', 2.4, 0.45)
    a.vol(rr(70, 4, 30, 16, 8), LOG, edge=4)


D.update(
    {
        'log-board': drawn(slice_of_log, 560, 400),
        'side-dish': drawn(side_dish),
        'leaf-plate': drawn(leaf_plate),
        'pie-board': drawn(pie_board),
    }
)


# Hot cider


def still(a):
    """A copper kettle of cider over three taps."""
    a.drop(3, 24, 186, 18, 0.38, 9)
    a.vol(
        rr(-184, -26, 368, 50, 18),
        LOG,
        edge=9,
        flat=0.5,
        inner=lambda a: [a.line(f'M-184 {y}Q0 {y + 9} 184 {y}', '#643418', 2.6, 0.4) for y in (-6, 8)],
    )
    [(a.clay(el(x, -1, 13, 22), PALE, soft=4), a.line(el(x, -1, 6, 11), '#A8642A', 2, 0.7)) for x in (-178, 178)]
    for x in (-164, 142):
        a.vol(rr(x, -134, 22, 112, 8), BARK, edge=5)
    a.vol(rr(-176, -148, 352, 34, 14), 'trim', edge=7)
    body = 'M-150 -146C-176 -216 -120 -252 -60 -258H60C120 -252 176 -216 150 -146Z'
    a.vol(
        body,
        COPPERY,
        edge=18,
        flat=0.55,
        highlight=[(-104, -216, 30, 10, -36, 0.75)],
        inner=lambda a: [a.flat(el(x, y, 3.4), '#95442A', 0.7) for x in range(-140, 150, 28) for y in (-160,)],
    )
    a.vol('M-62 -254Q-50 -290 0 -290T62 -254Q0 -240 -62 -254Z', COPPERY, edge=8, flat=0.6)
    a.ball(0, -298, 13, 'trim')
    a.vol(el(0, -200, 62, 34), 'paint', edge=7, flat=0.5)
    a.clay(el(0, -196, 26, 22), 'apple', soft=9)
    a.pipe('M0 -214Q2 -224 9 -228', 'wood', 5)
    leaf(a, 3, -221, 24, 9, -24)
    a.gloss(-10, -204, 6, 4, -40, 0.8)
    [maple_leaf(a, x, y, 17, t) for x, y, t in ((-96, -196, -20), (98, -192, 24))]
    for x in (-112, 0, 112):
        a.vol(rr(x - 16, -124, 32, 22, 8), GOLD, edge=5)
        a.vol(rr(x - 7, -106, 14, 16, 5), GOLD, edge=3)
        a.pipe(f'M{x} -126V-136', GOLD, 7)
        a.ball(x, -142, 9, MAPLE)


TANKARD = 'M-36 -72H36L33 -10Q0 0 -33 -10Z'
D.update(
    {
        'cider-still': drawn(still, 760, 900),
        'tankard': drawn(
            lambda a: (
                a.drop(2, -2, 42, 9, 0.34, 4),
                a.pipe('M32 -60Q64 -62 60 -38T30 -22', LOG, 10),
                a.clay(TANKARD, LOG, soft=8),
                a.hole(el(0, -72, 36, 9), BARK, edge=5, opacity=0.5),
            )
        ),
        'tankard-filling': drawn(
            lambda a: (a.clay('M-32 -70H32V-30H-32Z', 'fill', soft=6, rim=0.05), a.clay(el(0, -70, 32, 7.4), CIDER, soft=3))
        ),
        'tankard-front': drawn(
            lambda a: (
                a.clay(
                    'M-36 -64Q0 -54 36 -64L33 -10Q0 0 -33 -10Z',
                    LOG,
                    soft=8,
                    inside=lambda: [a.line(f'M{x} -66L{n(x * 0.92)} -6', '#643418', 2.2, 0.5) for x in (-20, -4, 12, 26)],
                ),
                [a.pipe(f'M{-35 + k} {y}Q0 {y + 10} {35 - k} {y}', 'steel', 5) for k, y in ((0, -54), (2, -22))],
                maple_leaf(a, 0, -32, 13, 0, shade=False),
            )
        ),
        'cider-top': drawn(
            lambda a: (
                a.pipe('M12 -70L28 -104', ('#D89A62', '#9A5A30', '#5E3018'), 8),
                a.pipe('M17 -70L33 -103', ('#E8AE76', '#B06C3C', '#6C3A1E'), 6),
                citrus(a, -18, -74, 17, ('#FFF2B8', '#F6CC66', '#C0502C'), 0.5, 4, 10),
            )
        ),
    }
)


# What the player taps


def chopping(a):
    a.drop(3, 64, 158, 17, 0.38, 8)
    a.vol(rr(-158, -40, 316, 104, 24), BARK, edge=9)
    a.vol(
        rr(-158, -54, 316, 98, 24),
        LOG,
        edge=9,
        flat=0.5,
        inner=lambda a: [a.line(f'M-158 {y}Q0 {y + 12} 158 {y - 4}', '#643418', 2.4, 0.4) for y in (-30, -6, 18)],
    )
    [a.vol(rr(s * 142 - 8, -26, 16, 42, 6), 'trim', edge=4) for s in (-1, 1)]
    embed(a, D['venison-raw'], 56, -14, 0.8)
    [embed(a, D['venison-raw'], x, -12, 0.56, t) for x, t in ((-74, 12),)]


def cleaver(a):
    a.vol(rr(28, -40, 84, 17, 8), LOG, edge=4)
    [a.ball(x, -32, 3, 'steel') for x in (50, 74, 96)]
    a.clay(poly([(-64, -46), (32, -46), (32, -22), (24, 4), (-64, 4)], 8), SILVER, soft=7)
    a.line('M-60 2H22', '#FFFFFF', 3, 0.95)
    a.flat(el(-50, -34, 6), '#54607C')


def rack(a):
    a.drop(3, -4, 74, 12, 0.36, 6)
    a.vol(rr(-74, -46, 148, 46, 16), LOG, edge=7)
    a.vol(rr(-74, -64, 148, 46, 18), PALE, edge=7, flat=0.5)
    a.hole(el(0, -42, 56, 15), IRON, edge=6, opacity=0.4)


def brush(a):
    a.pipe('M0 0L0 -64', LOG, 10)
    a.vol(rr(-13, -14, 26, 18, 6), 'trim', edge=4)
    a.clay('M-15 2H15Q18 24 9 32H-9Q-18 24 -15 2Z', GLAZE, soft=5)


def bundle(a, x, y, rx, ry):
    [spear(a, x + u * rx, y + 10, x + u * rx * 1.5 + 4, y - 66 + abs(u) * 16, 15) for u in (-0.8, -0.5, -0.2, 0.1, 0.4, 0.7)]


FIVE = [(-0.56, -0.6, -12), (0.56, -0.6, 12), (0, -0.2, 2), (-0.5, 0.5, 8), (0.5, 0.5, -10)]
D.update(
    {
        'supply-venison': drawn(chopping, 760, 500),
        'cleaver': drawn(cleaver),
        'supply-corn-wheels': filled(
            basket,
            168,
            lambda a, x, y, rx, ry: [
                (leaf(a, x + u * rx, y + 12, 34, 11, t - 30, 'lime'), cob(a, x + u * rx, y - 18, 76, 16, t, 'corn', False))
                for u, t in ((-0.66, -108), (0.66, -72), (-0.24, -96), (0.24, -84))
            ],
        ),
        'supply-green-spears': filled(crate, 168, bundle),
        'supply-berry-sauce': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, BERRIES, swirl=False),
                [
                    (blueberry(a, u, v, 9) if i % 2 else bead(a, u, v, 8, 7.6, RED))
                    for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.66, ry * 0.56, 12, 3))
                ],
            ),
            c=PALE,
        ),
        'supply-chanterelles': filled(basket, 142, piled(D['chanterelles'], 0.62, [(0.1, -1.1, 0), (0.62, -0.4, 8), (0.3, 0.1, -4)])),
        'supply-hunter-leg': drawn(rack, 520, 460),
        'glaze-brush': drawn(brush),
        'supply-leg-glaze': filled(pot, 132, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, GLAZE), c=COPPERY),
        'supply-apple-rings': filled(
            bowl,
            126,
            lambda a, x, y, rx, ry: [ring_(a, x + u * rx, y + v * ry, 21, 12, ('#FFF2B8', '#F6CC66', '#C08A2C'), 0.62) for u, v, _ in FIVE],
            c=MOSS,
        ),
        'supply-bread-dumplings': filled(
            bowl,
            126,
            lambda a, x, y, rx, ry: [
                a.clay(
                    blob(round_(x + u * rx, y + v * ry - 4, 19, 16, 0.03, i)),
                    ('#FFFBEA', '#FBE6B8', '#D0A468'),
                    soft=7,
                    inside=lambda u=u, v=v: specks(a, x + u * rx, y + v * ry - 4, 15, 12, 7, '#7EA83E', 2.4, 3, 0.9),
                )
                for i, (u, v, _) in enumerate(FIVE)
            ],
            c=ROSE,
        ),
        'supply-mushroom-pie': filled(crate, 160, piled(D['mushroom-pie-raw'], 0.62, [(-0.48, -0.2, 0), (0.48, -0.2, 0)])),
        'supply-berry-pie': filled(crate, 160, piled(D['berry-pie-raw'], 0.62, [(-0.48, -0.2, 0), (0.48, -0.2, 0)])),
        'supply-pie-cream': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: (
                swirl(a, x - 6, y + 12, 42, ('#FFFFFF', '#FFF8EA', '#DCC8B0'), 2),
                maple_leaf(a, x + 34, y - 10, 18, 24),
            ),
            c=MAPLE,
        ),
    }
)

if __name__ == '__main__':
    save_restaurant('730-hunters-hut', D, sys.argv[1:])
