"""The snow bar: fondue over wood fires, snowmen of rice, puddings that are set alight, hot chocolate."""

import math
import sys

from clay.food import save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import COPPER, drawn, filled, flames, piece, wooden_lid
from food.shapes import bead, blueberry, capsule, cube, disc, frill, grains, hsh, leaf, pour, rice, round_, scatter, slice_of, specks, swirl
from food.sweetshop import candy_cane, heart_of, lace_plate
from food.ware import basket, bowl, crate, liquid, pot, within
from kitchen.parts import glass, knob

SNOW = ('#FFFFFF', '#F2F8FF', '#B4CCEC')
PINE = ('#9AD88A', '#3F9A5A', '#1C5A48')
RED_ = ('#FF9A88', '#E8443C', '#9A1C30')
STONE = ('#E4E8F2', '#AAB4CC', '#66708E')
FROST = ('#F4FCFF', '#BEE4FA', '#74ACDA')
FONDUE = ('#FFF2A8', '#FFD04C', '#DE9018')
PUD = ('#A8705A', '#6A3830', '#381A20')
CURRY = ('#FFC870', '#E08A2A', '#98500F')
COAL = ('#6C6480', '#3A3450', '#1C182C')
BARK = ('#C89468', '#8C5A38', '#50301E')
D = {}


def snow(a, x, y, w, h=16, seed=1):
    """Snow on a ledge; y is its lower edge."""
    r = hsh(seed, w)
    m = max(3, round(w / 34))
    top = [(x + w * i / m, y - h * r.uniform(0.75, 1.2)) for i in range(m + 1)]
    low = [(x + w * (m - i - 0.5) / m, y + h * r.uniform(-0.05, 0.75)) for i in range(m)]
    d = blob([(x - 5, y - h * 0.3)] + top + [(x + w + 5, y - h * 0.3)] + low)
    a.cast(d, 1, 4, 3, 0.25)
    a.clay(d, SNOW, soft=6, light=0.9)


# Fondue


def caquelon(a, k=1, cheese=FONDUE, handle=True):
    a.group(f'scale({k})')
    if handle:
        a.pipe('M76 -14L128 -26', BARK, 15)
        a.ball(130, -27, 8, 'trim')
    d = basin(0, -22, 84, 62, 30, 0.66)
    a.vol(d, RED_, edge=11, highlight=[(-58, 8, 6, 16, -20, 0.6)])
    within(
        a,
        d,
        lambda: [
            (a.line(f'M{x - 8} {y}h16M{x} {y - 8}v16M{x - 6} {y - 6}l12 12M{x - 6} {y + 6}l12 -12', '#FFFFFF', 2.6, 0.85))
            for x, y in ((-38, 14), (0, 24), (38, 14))
        ],
    )
    a.vol(ring(0, -22, 85, 31, 8, 6), SNOW, edge=4, rule='evenodd')
    a.clay(el(0, -21, 76, 25), cheese, soft=9, rim=0)
    a.gloss(-26, -30, 22, 6, -8, 0.85)
    a.end()


def drips(a, k=1):
    a.group(f'scale({k})')
    [a.clay(f'M{x - 9} -2C{x - 9} {h} {x + 9} {h} {x + 9} -2Z', FONDUE, soft=4, rim=0) for x, h in ((-52, 26), (28, 34), (50, 20))]
    a.end()


def toast(a, x, y, s, t=0):
    cube(a, x, y, s, ('#FFE4A8', '#E8A850', '#A4642A'), t)
    a.gloss(x - s * 0.1, y - s * 0.5, s * 0.2, s * 0.08, -20, 0.6)


def potato(a, x, y, r, t=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({t})')
    piece(
        a,
        blob(round_(0, 0, r * 1.2, r * 0.86, 0.05, x)),
        ('#FFEFB0', '#F2C860', '#B8842C'),
        6,
        inside=lambda: specks(a, 0, 0, r, r * 0.7, 9, '#9A6420', 2.6, 2, 0.5),
    )
    a.end()


def frank(a, x, y, t):
    a.group(f'translate({n(x)} {n(y)}) rotate({t})')
    capsule(a, -22, 0, 22, 0, 19, ('#FF9A78', '#D8502E', '#8C2418'), 4)
    [a.line(f'M{u} -8l7 13', '#7A2014', 3, 0.6) for u in (-13, 0, 13)]
    a.end()


def pick(a, x, y, t=24):
    a.group(f'translate({n(x)} {n(y)}) rotate({t})')
    a.pipe('M0 0V-48', BARK, 4)
    a.ball(0, -50, 6, RED_)
    a.end()


D.update(
    {
        'cheese-fondue': drawn(
            lambda a: (a.drop(2, 20, 56, 9, 0.3, 4), a.group('translate(0 -8)'), caquelon(a, 0.68, handle=False), drips(a, 0.68), a.end())
        ),
        'bread-cubes': drawn(
            lambda a: [toast(a, x, y, 23, t) for x, y, t in ((-76, -16, 12), (-90, 6, 40), (-62, 10, -8))] + [pick(a, -74, -22, -18)]
        ),
        'little-potatoes': drawn(lambda a: [potato(a, x, y, 15, t) for x, y, t in ((76, -14, -20), (92, 6, 10), (64, 12, 30))]),
        'little-franks': drawn(lambda a: (frank(a, -24, 38, -10), frank(a, 22, 40, 12), pick(a, 0, 34, 4))),
        'fondue-board': drawn(
            lambda a: (
                a.drop(3, 40, 112, 15, 0.36, 6),
                a.vol(el(0, 20, 118, 42), 'trim', edge=5),
                disc(
                    a,
                    0,
                    12,
                    118,
                    12,
                    BARK,
                    k=0.36,
                    inside=lambda: [a.line(f'M{x} -60V60', BARK[2], 2.4, 0.3) for x in range(-105, 110, 21)],
                ),
                a.hole(el(0, 3, 58, 19), BARK, edge=5, opacity=0.35),
            )
        ),
        'fondue-pot': drawn(lambda a: (a.drop(2, 38, 62, 8, 0.45, 4), caquelon(a, 0.98))),
        'fondue-frozen': drawn(
            lambda a: (
                a.clay(el(0, -20, 74, 24), ('#FFFBE4', '#F0E2B0', '#BCA86C'), soft=9, rim=0),
                [
                    a.line(f'M{x - 11} {y}h22M{x - 7} {y - 6}l14 12M{x + 7} {y - 6}l-14 12', '#FFFFFF', 4, 0.95)
                    for x, y in ((-34, -22), (6, -14), (38, -26))
                ],
                [
                    a.clay(f'M{x - 7} 4L{x} {h}L{x + 7} 4Z', FROST, soft=4, light=0.95)
                    for x, h in ((-60, 34), (-40, 26), (-8, 44), (20, 30), (52, 36))
                ],
            )
        ),
        'fondue-bubbles': drawn(
            lambda a: [
                bead(a, x, y, r, r * 0.8, ('#FFFCD8', '#FFE07A', '#E8A42C'))
                for x, y, r in ((-44, -24, 10), (-16, -14, 12), (14, -28, 9), (38, -18, 11), (0, -32, 7), (-30, -34, 6))
            ]
        ),
    }
)


def fire_place(a):
    """A hearth of stone with an iron plate for the pot; its fire burns at (0, 136)."""
    a.drop(4, 142, 122, 15, 0.42, 7)
    a.vol(rr(-108, 124, 216, 22, 9), STONE, edge=6)
    wall = rr(-100, 26, 200, 106, 12)
    a.vol(wall, STONE, edge=10)
    for y, row in ((40, ((-94, 52), (-38, 76), (42, 52))), (69, ((-94, 34), (60, 34))), (98, ((-94, 42), (52, 42)))):
        for x, w in row:
            a.vol(rr(x, y, w, 26, 9), ('#FFFFFF', '#CBD5EA', '#8A98BC'), edge=4)
    arch = lambda w, top: f'M{-w} 136V{top + 46}C{-w} {top - 8} {w} {top - 8} {w} {top + 46}V136Z'
    a.vol(arch(64, 50), ('#F8C8A0', '#D08858', '#8C4C34'), edge=5)
    a.hole(arch(53, 62), COAL, edge=9)
    [capsule(a, -38, 130 - v, 38, 126 - v, 14, BARK) for v in (0, 11)]
    top = rr(-106, -14, 212, 42, 15)
    a.cast(rr(-106, 0, 212, 42, 13), 1, 6, 5, 0.4)
    a.vol(rr(-106, 0, 212, 42, 13), 'trim', edge=6)
    a.vol(top, ('#FFFFFF', '#DCE4F4', '#9CAACC'), edge=6)
    a.vol(el(0, 7, 72, 15), COAL, edge=5)
    snow(a, -109, 6, 42, 13, 2)
    snow(a, 72, 4, 36, 12, 3)


def logs(a):
    a.drop(4, 88, 98, 12, 0.42, 6)
    [a.pipe(f'M{s * 82} 82L{s * 90} -8', 'trim', 12) for s in (-1, 1)]
    for x, y in ((-52, 50), (0, 50), (52, 50), (-26, 8), (26, 8), (0, -34)):
        a.vol(el(x, y, 28, 27), BARK, edge=5)
        a.clay(el(x, y, 22, 21), ('#FFE8BC', '#EEC080', '#B88448'), soft=4, rim=0)
        [a.line(el(x, y, r, r * 0.95), '#B07A40', 2.4, 0.6) for r in (7, 15)]
    a.vol(rr(-92, 70, 184, 17, 8), 'trim', edge=5)
    snow(a, -26, -52, 52, 14, 4)
    snow(a, -52, -13, 26, 9, 5)
    snow(a, 28, -13, 26, 9, 6)


D.update({'fire-place': drawn(fire_place), 'wood-pile': drawn(logs), 'wood-fire': flames(45, 52)})


# Snowmen of rice


def ball_(a, x, y, r, c='rice-white', seed=1):
    d = el(x, y, r, r * 0.9)
    a.flat(d, SHADE, 0.26, 4, ' transform="translate(2 5)"')
    a.clay(d, c, soft=r * 0.4, light=0.9, inside=lambda: grains(a, scatter(x, y - 2, r * 0.9, r * 0.8, int(r * 1.5), seed), c, s=6))


def snowman(a, c='rice-white', face=True):
    ball_(a, 0, -12, 46, c, 2)
    ball_(a, 0, -66, 31, c, 3)
    if face:
        [a.flat(el(x, -72, 4, 5), '#2C2438') for x in (-11, 11)]
        [a.flat(el(0, y, 3.6), '#2C2438') for y in (-26, -10)]
        a.vol('M-2 -66L24 -60L-2 -56Z', ('#FFB870', '#F47E24', '#B84C0C'), edge=3)
        a.line('M-9 -54Q0 -48 9 -54', '#2C2438', 2.6)
        a.flat(el(-19, -62, 6, 4), '#FFA0A8', 0.6, 1)
        a.flat(el(21, -62, 5, 4), '#FFA0A8', 0.5, 1)


def scarf(a):
    d = 'M-30 -48Q0 -32 30 -48L33 -36Q0 -18 -33 -36Z'
    a.cast(d, 1, 3, 2, 0.3)
    a.vol(d, RED_, edge=4)
    a.vol('M12 -34L30 -38L38 -6L20 -2Z', RED_, edge=4)
    [a.line(f'M{x} -44l3 12', '#FFFFFF', 3.4, 0.9) for x in (-22, -8, 6)]
    a.line('M16 -22L34 -26M19 -12L36 -16', '#FFFFFF', 3.4, 0.9)


def tree(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.pipe('M0 0V-22', ('#E4F4B0', '#A8CC68', '#6A923C'), 13)
    for u, v, r in ((-16, -26, 15), (16, -26, 15), (0, -32, 17), (-9, -44, 14), (10, -45, 13), (0, -58, 11)):
        frill(a, u, v, r, r * 0.86, PINE, int(u + v), 8)
    a.end()


def steam_pot(a, c):
    a.drop(3, 146, 112, 13, 0.4, 7)
    a.vol(rr(-108, 78, 216, 68, 20), c, edge=9)
    a.vol(rr(-114, 70, 228, 20, 9), 'trim', edge=5)
    a.hole(rr(-40, 100, 80, 28, 12), COAL, edge=6)
    knob(a, -72, 114, 12)
    knob(a, 72, 114, 12)


def rice_steamer(a):
    steam_pot(a, ('#A8DCF8', '#4A9CDC', '#24589C'))
    a.vol(can(0, -6, 94, 78, 38), ('#FFE8BC', '#E8BC80', '#AA7C44'), edge=8)
    [a.line(f'M{x} {n(-2 + math.sqrt(max(0, 1 - (x / 94) ** 2)) * 34)}v74', '#8C6030', 2.4, 0.4) for x in range(-78, 90, 20)]
    [a.line(f'M-93 {y}Q0 {y + 50} 93 {y}', '#8C9CC0', 6, 0.95) for y in (14, 50)]
    a.vol(ring(0, -6, 95, 39, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -5, 86, 31), ('#F0D8A8', '#BE945C', '#7C5630'), edge=8)


D.update(
    {
        'rice-snowman': drawn(snowman),
        'rice-snowman-grill': drawn(
            lambda a: [ball_(a, x, y, r, 'rice-white', i) for i, (x, y, r) in enumerate(((-38, -4, 30), (38, -4, 30), (0, 8, 34)))]
        ),
        'rice-snowman-raw': drawn(lambda a: rice(a, 0, 10, 74, 22, ('#F4EEDC', '#DCD0B0', '#A8987A'))),
        'curry-ice': drawn(
            lambda a: (
                pour(a, [(-70, 8), (-50, -8), (-10, -4), (30, -6), (66, 0), (72, 18), (40, 34), (0, 38), (-44, 32)], CURRY, soft=8),
                [
                    cube(a, x, y, 14, c, t)
                    for x, y, c, t in ((-48, 14, 'carrot', 10), (-24, 24, 'potato', 40), (34, 22, 'carrot', 60), (52, 10, 'potato', 20))
                ],
            )
        ),
        'ham-scarf': drawn(scarf),
        'broccoli-trees': drawn(lambda a: (tree(a, -62, 2, 0.86), tree(a, 64, 6, 0.74))),
        'rice-steamer': drawn(rice_steamer),
        'snow-plate': lace_plate(176, 100, FROST),
    }
)


# Puddings


def pudding(a, c=PUD, k=1):
    a.group(f'scale({k})')
    d = 'M-58 16C-64 -22 -46 -70 0 -72C46 -70 64 -22 58 16C34 34 -34 34 -58 16Z'
    a.flat(d, SHADE, 0.34, 5, ' transform="translate(3 7)"')
    a.clay(
        d,
        c,
        soft=17,
        inside=lambda: [
            bead(a, x, y, 5.5, 4.6, (('#E8604C', '#A82C30', '#5C1020'), ('#FFD890', '#E0A040', '#98601C'))[i % 2])
            for i, (x, y) in enumerate(scatter(0, -18, 48, 38, 17, 3))
        ],
    )
    a.gloss(-24, -50, 14, 8, -30, 0.6)
    a.end()


def blaze(a):
    a.flat(el(0, -52, 60, 44), '#7CC8FF', 0.4, 10)
    for x, y, h, w in ((-44, -4, 56, 14), (44, -4, 60, 14), (-26, -34, 72, 17), (26, -36, 76, 17), (0, -52, 84, 20)):
        for k, c, o in ((1, '#3F8CF4', 0.8), (0.72, '#9ADcFF', 0.9), (0.42, '#FFF2B0', 0.95)):
            a.flat(
                f'M{n(x - w * k)} {y}Q{n(x - w * 1.2 * k)} {n(y - h * k * 0.5)} {x} {n(y - h * k)}Q{n(x + w * 1.2 * k)} {n(y - h * k * 0.5)} {n(x + w * k)} {y}Q{x} {n(y + 9 * k)} {n(x - w * k)} {y}Z',
                c,
                o,
                1,
            )


def icing(a):
    pour(
        a,
        [(-44, -36), (-26, -66), (0, -76), (26, -66), (44, -36), (40, -10), (28, -26), (16, -2), (2, -22), (-12, 2), (-24, -20), (-36, -8)],
        SNOW,
        soft=9,
    )
    [leaf(a, 0, -72, 36, 18, t, PINE) for t in (-164, -16)]
    [a.ball(x, y, 7, RED_) for x, y in ((-6, -78), (7, -78), (0, -86))]


def pudding_pot(a):
    steam_pot(a, RED_)
    [a.pipe(f'M{s * 90} 18C{s * 122} 10 {s * 122} 50 {s * 86} 44', 'trim', 10) for s in (-1, 1)]
    a.vol(tub(0, -6, 96, 86, 82, 38, 24), COPPER, edge=12, flat=0.6, highlight=[(-68, 38, 6, 22, 4, 0.75)])
    a.vol(ring(0, -6, 97, 39, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -5, 88, 32), COPPER, edge=9)


D.update(
    {
        'plum-pudding': drawn(pudding),
        'plum-pudding-grill': drawn(
            lambda a: [(a.group(f'translate({x} {y})'), pudding(a, k=0.54), a.end()) for x, y in ((-38, -4), (38, -4), (0, 12))]
        ),
        'plum-pudding-raw': drawn(
            lambda a: [
                (a.group(f'translate({x} {y})'), pudding(a, ('#FFE0B0', '#DCA86C', '#A06E3C'), 0.48), a.end())
                for x, y in ((-38, -2), (38, -2), (0, 12))
            ]
        ),
        'blue-flames': drawn(lambda a: (a.group('translate(0 -4) scale(.84)'), blaze(a), a.end())),
        'snow-icing': drawn(icing),
        'winter-berries': drawn(
            lambda a: (
                [a.ball(x, y, 10, RED_) for x, y in ((-66, 18), (-50, 26), (54, 26))],
                [blueberry(a, x, y, 10) for x, y in ((-34, 30), (36, 31), (68, 16))],
                leaf(a, -60, 12, 30, 13, -130, 'herb'),
                leaf(a, 62, 10, 30, 13, -50, 'herb'),
            )
        ),
        'pudding-pot': drawn(pudding_pot),
        'pudding-plate': lace_plate(176, 100, RED_),
        'copper-lid': drawn(
            lambda a: (
                a.clay('M-98 -6C-90 -56 90 -56 98 -6A98 36 0 0 1 -98 -6Z', COPPER, soft=14, light=0.8),
                a.gloss(-40, -32, 22, 7, -16, 0.8),
                a.ball(0, -50, 12, 'trim'),
            )
        ),
        'wood-lid': drawn(lambda a: wooden_lid(a, 92, 37, -4)),
        'steam-fire': flames(26, 20),
    }
)


def match(a):
    a.group('rotate(24)')
    a.pipe('M0 0V-92', ('#FFE8C0', '#E8BC84', '#A87C48'), 9)
    a.clay(el(0, -96, 8, 12), RED_, soft=4)
    a.end()


def match_fire(a):
    a.group('translate(38 -90)')
    [
        a.flat(f'M{-15 * k} 4Q{-19 * k} {-26 * k} 0 {-56 * k}Q{19 * k} {-26 * k} {15 * k} 4Q0 {14 * k} {-15 * k} 4Z', c, 1, 0.8)
        for k, c in ((1, '#FF8A2E'), (0.68, '#FFC94C'), (0.36, '#FFF8D0'))
    ]
    a.end()


def match_box(a):
    a.drop(2, -2, 64, 11, 0.36, 5)
    a.vol(rr(-62, -58, 124, 56, 8), RED_, edge=6)
    a.flat(rr(-50, -50, 100, 34, 6), '#FFF6E4')
    tree(a, -26, -18, 0.42)
    tree(a, 0, -18, 0.5)
    tree(a, 26, -18, 0.42)
    a.vol(rr(-62, -14, 124, 12, 3), COAL, edge=2)
    a.vol(rr(-54, -80, 108, 26, 6), ('#FFF0D0', '#E8CC98', '#B4925C'), edge=4)
    a.hole(rr(-47, -76, 94, 16, 4), ('#C8A878', '#90704C', '#5C4028'), edge=4)
    [(a.pipe(f'M{x} -64L{x + 5} -84', ('#FFE8C0', '#E8BC84', '#A87C48'), 6), a.ball(x + 5, -88, 6, RED_)) for x in (-36, -20, -4, 12, 28)]


D.update({'supply-blue-flames': drawn(match_box), 'match': drawn(match), 'match-fire': drawn(match_fire)})


# Hot chocolate

MUG = 'M-38 -92H38L34 -8Q33 0 22 0H-22Q-33 0 -34 -8Z'


def hut(a):
    a.drop(4, -4, 192, 18, 0.4, 9)
    a.vol(rr(-186, -64, 372, 62, 16), BARK, edge=8)
    a.vol(rr(-194, -80, 388, 24, 9), 'trim', edge=6)
    [a.line(f'M{x} -54V-12', BARK[2], 3, 0.5) for x in range(-168, 180, 28)]
    for x in (-180, 146):
        a.vol(rr(x, -312, 34, 236, 9), BARK, edge=7)
        [a.line(f'M{x + 5} {y}h24', BARK[2], 3, 0.4) for y in range(-290, -90, 34)]
    a.hole(rr(-148, -294, 296, 216, 8), ('#FFE8BC', '#E8B878', '#A87444'), edge=10, opacity=0.5)
    [a.line(f'M-148 {y}H148', '#8C5A30', 2.6, 0.35) for y in range(-260, -80, 34)]
    a.vol('M-176 -296H176V-330H-176Z', BARK, edge=6)
    for x in (-108, 0, 108):
        a.vol(rr(x - 20, -304, 40, 34, 9), COPPER, edge=6)
        a.vol(poly([(x - 12, -272), (x + 12, -272), (x + 6, -250), (x - 6, -250)], 3), 'trim', edge=4)
        a.ball(x, -318, 10, RED_)
    roof = poly([(-226, -312), (0, -454), (226, -312), (206, -292), (0, -420), (-206, -292)], 12)
    front = poly([(-180, -326), (0, -436), (180, -326)], 6)
    a.vol(front, BARK, edge=6)
    within(a, front, lambda: [a.line(f'M{x} -440V-320', BARK[2], 3, 0.4) for x in range(-160, 170, 26)])
    a.clay(poly(heart_of(0, -366, 44), 2), RED_, soft=8)
    a.cast(roof, 2, 6, 5, 0.35)
    a.vol(roof, ('#A8DCF8', '#4A9CDC', '#24589C'), edge=9)
    top = blob(
        [
            (-232, -318),
            (-170, -370),
            (-90, -418),
            (0, -478),
            (90, -418),
            (170, -370),
            (232, -318),
            (214, -314),
            (176, -332),
            (140, -350),
            (96, -386),
            (50, -404),
            (0, -440),
            (-46, -408),
            (-92, -384),
            (-136, -352),
            (-178, -334),
            (-216, -310),
        ]
    )
    a.cast(top, 1, 5, 4, 0.25)
    a.clay(top, SNOW, soft=10, light=0.95)
    [
        a.clay(f'M{x - 6} {y}L{x} {y + h}L{x + 6} {y}Z', FROST, soft=3, light=0.95)
        for x, y, h in ((-196, -312, 34), (-160, -332, 26), (170, -330, 30), (200, -312, 24))
    ]


D.update(
    {
        'cocoa-hut': drawn(hut, 760, 980),
        'cocoa-mug': drawn(
            lambda a: (
                a.drop(2, -1, 38, 8, 0.32, 4),
                a.pipe('M34 -74C66 -78 64 -26 31 -28', FROST, 10),
                a.flat(MUG, '#EEF8FF', 0.78),
                glass(a, MUG, 6, 0.16),
                a.line('M-38 -92Q0 -83 38 -92', '#FFFFFF', 4, 0.9),
            )
        ),
        'cocoa-mug-filling': drawn(lambda a: a.clay('M-35 -82H35L31 -7Q30 -4 22 -4H-22Q-30 -4 -31 -7Z', 'fill', soft=9)),
        'cocoa-mug-front': drawn(
            lambda a: (
                [a.line(f'M{x - 8} -38h16M{x} -46v16M{x - 6} -44l12 12M{x - 6} -32l12 -12', '#FFFFFF', 2.6, 0.85) for x in (-17, 15)],
                a.shine('M-28 -78L-24 -18', 5, 0.7),
            )
        ),
        'marshmallows': drawn(
            lambda a: (
                swirl(a, 0, -86, 58, SNOW, 2, tip=False),
                ball_(a, -2, -118, 15, SNOW),
                [a.flat(el(x, -120, 2.4, 3), '#2C2438') for x in (-7, 4)],
                a.vol('M-2 -116L12 -113L-2 -110Z', ('#FFB870', '#F47E24', '#B84C0C'), edge=2),
                candy_cane(a, 'M22 -84L34 -138Q38 -156 22 -152', 8),
            )
        ),
    }
)


# Boxes


def wheel(a, x, y, rx, ry):
    a.vol(el(x, y - 2, rx * 0.92, ry * 0.95), FONDUE, edge=5)
    slice_of(a, [(FONDUE, 26)], FONDUE, x - 4, y + 10, 86)
    [a.hole(el(x + u, y + v, r, r * 0.8), FONDUE, edge=3, opacity=0.4) for u, v, r in ((-26, -18, 6), (0, -10, 8), (22, -18, 5))]


D.update(
    {
        'supply-cheese-fondue': filled(crate, 146, wheel),
        'supply-bread-cubes': filled(
            basket,
            142,
            lambda a, x, y, rx, ry: [toast(a, u, v, 24, i * 37) for i, (u, v) in enumerate(scatter(x, y, rx * 0.66, ry * 0.6, 10, 3))],
        ),
        'supply-little-potatoes': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: [
                potato(a, u, v - 4, 17, i * 53 % 60) for i, (u, v) in enumerate(scatter(x, y, rx * 0.6, ry * 0.56, 9, 3))
            ],
            c=('#B4E890', '#5CB050', '#2C7048'),
            h=0.42,
        ),
        'supply-little-franks': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: [
                frank(a, u, v - 4, i * 47 % 60 - 30) for i, (u, v) in enumerate(scatter(x, y, rx * 0.56, ry * 0.56, 6, 3))
            ],
            h=0.42,
        ),
        'supply-rice-snowman': filled(
            basket, 142, lambda a, x, y, rx, ry: rice(a, x, y + 10, rx * 0.84, 34, ('#FFFCF0', '#F0E4C8', '#C0AA80'))
        ),
        'supply-curry-ice': filled(
            pot,
            142,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, CURRY),
                [cube(a, x + u, y + v, 14, c, t) for u, v, c, t in ((-24, 2, 'carrot', 10), (4, -4, 'potato', 40), (26, 4, 'carrot', 60))],
            ),
        ),
        'supply-ham-scarf': filled(
            crate,
            142,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({x + u} {y + v}) rotate({t})'),
                    a.cast(rr(-30, -8, 60, 16, 7), 1, 3, 2, 0.3),
                    a.vol(rr(-30, -8, 60, 16, 7), RED_, edge=4),
                    [a.line(f'M{q} -7l4 14', '#FFFFFF', 4, 0.9) for q in (-18, -2, 14)],
                    a.end(),
                )
                for u, v, t in ((-20, -12, -8), (20, -8, 10), (-12, 4, 4), (22, 10, -6))
            ],
        ),
        'supply-broccoli-trees': filled(
            crate, 142, lambda a, x, y, rx, ry: [tree(a, x + u, y + v, k) for u, v, k in ((-34, 2, 0.7), (32, 2, 0.7), (0, 10, 0.84))]
        ),
        'supply-plum-pudding': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: (
                a.clay(
                    el(x, y, rx, ry),
                    PUD,
                    soft=8,
                    inside=lambda: [
                        bead(a, u, v, 6, 5, (('#E8604C', '#A82C30', '#5C1020'), ('#FFD890', '#E0A040', '#98601C'))[i % 2])
                        for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.8, 18, 3))
                    ],
                ),
                a.pipe(f'M{x + 6} {y}L{x + 44} {y - 52}', BARK, 9),
            ),
            h=0.42,
        ),
        'supply-snow-icing': filled(bowl, 138, lambda a, x, y, rx, ry: swirl(a, x, y + 8, rx * 1.2, SNOW, 2), h=0.42),
        'supply-winter-berries': filled(
            basket,
            138,
            lambda a, x, y, rx, ry: [
                (a.ball(u, v - 5, 11, RED_) if i % 2 else blueberry(a, u, v - 5, 11))
                for i, (u, v) in enumerate(scatter(x, y + 2, rx * 0.76, ry * 0.74, 15, 3))
            ],
        ),
    }
)

save_restaurant('734-snow-bar', D, sys.argv[1:])
