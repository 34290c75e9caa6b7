"""The kitchen on the pier: loco moco, fry baskets out of pots that want scrubbing, fruit bowls, iced coffee."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled, flames
from food.islands import KOA, ROPE, sea_view
from food.shapes import (
    bead,
    citrus,
    crumbs,
    cube,
    disc,
    hsh,
    leaf,
    pour,
    rice,
    ring_,
    round_,
    scatter,
    slice_,
    specks,
    strawberry,
    swirl,
    wedge,
)
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, jar, liquid, pot, within
from kitchen.parts import foot, glass, knob

NAVY = ('#7FA2D8', '#2F5C9E', '#173160')
COPPER = ('#FFC49A', '#E0804A', '#96442A')
COCOS = ('#C7946A', '#8B5A3A', '#4E2E1E')
ACAI = ('#B98BD8', '#64358C', '#351853')
PITAYA = ('#FF9FD6', '#F0389C', '#A81270')
CRUMB = ('#FFE39A', '#EBA33C', '#A65A1C')
ROAST = ('#C98A5E', '#84492E', '#472019')
CREAM = ('#FFFFFD', '#F8EFEA', '#CDB9C4')
D = {}


# Loco moco: rice, a patty on it, gravy over both, an egg on top


def rice_bed():
    a = Food()
    rice(a, -28, 16, 68, 56, seed=2)
    rice(a, 38, 18, 60, 50, seed=5)
    return a


def patty(a, y, c, side):
    disc(
        a,
        0,
        y,
        76,
        18,
        c,
        side,
        wob=0.03,
        seed=4,
        k=0.5,
        inside=lambda: [a.flat(el(-18, y - 28, 36, 12), c[0], 0.6, 8), specks(a, 0, y - 18, 66, 28, 38, side[2], 3.4, 2, 0.45)],
    )


BEEF, RAW = (
    (('#D08C5A', '#985434', '#562820'), ('#A8623C', '#6C3626', '#3B1A1C')),
    (('#FFA8A0', '#EA6068', '#AE3450'), ('#F08088', '#C23E52', '#80203C')),
)


def gravy():
    a = Food()
    pour(
        a,
        [
            (-70, -50),
            (-54, -70),
            (-16, -80),
            (24, -80),
            (60, -68),
            (74, -48),
            (68, -28),
            (60, -6),
            (50, -10),
            (42, -28),
            (24, -26),
            (14, 2),
            (2, 6),
            (-8, -18),
            (-24, -26),
            (-38, -8),
            (-48, -2),
            (-56, -24),
        ],
        ('#E8A468', '#A4572A', '#5A2616'),
        soft=9,
    )
    return a


def egg():
    a = Food()
    y = -76
    a.slab(
        [
            (-58, y),
            (-48, y - 22),
            (-18, y - 30),
            (10, y - 26),
            (38, y - 32),
            (60, y - 14),
            (54, y + 10),
            (26, y + 20),
            (-2, y + 16),
            (-28, y + 22),
            (-50, y + 14),
        ],
        5,
        'egg-white',
        ('#FFF0DC', '#F2CFA0', '#C08A5A'),
        soft=8,
        light=0.9,
        shade=0.5,
    )
    a.flat(el(4, y + 2, 27, 16), SHADE, 0.16, 3)
    a.clay(el(2, y - 6, 25, 20), 'yolk', soft=11, shade=0.7, light=0.6)
    return a.gloss(-7, y - 15, 9, 4.4, -28, 0.9, 1)


D['rice-bed'], D['gravy'], D['egg'] = rice_bed(), gravy(), egg()
for name, y, c in (('patty', -34, BEEF), ('patty-grill', 2, BEEF), ('patty-raw', 2, RAW)):
    D[name] = drawn(lambda a: patty(a, y, *c))


# The fry basket: chips on checked paper, coconut prawns, squid rings, lemon


def chip(a, x, y, r, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    d = blob(round_(0, 0, r, r * 0.62, 0.05, int(x) % 9))
    a.cast(d, 1, 4, 2.5, 0.32)
    a.clay(
        d,
        ('#FBEAFF', '#D9B4E6', '#94649E'),
        soft=6,
        inside=lambda: [
            a.line(f'M{n(u)} {n(v)}l{n(w)} 3', '#8A3C92', 2.2, 0.7, 0.2)
            for u, v, w in ((-16, -6, 7), (-4, 3, 9), (6, -9, 6), (12, 5, 7), (-12, 8, 6), (0, -3, 5))
        ],
    )
    a.end()


def chips():
    a = Food()
    paper = [(-104, -20), (-76, -66), (0, -58), (80, -68), (104, -18), (84, 30), (0, 40), (-86, 30)]
    a.cast(blob(paper, 0.2), 2, 6, 4, 0.3)

    def checks():
        for i in range(-7, 8):
            a.line(f'M{i * 17} -80V60', '#3F8FCB', 7, 0.5)
            a.line(f'M-120 {i * 13 - 10}H120', '#3F8FCB', 6, 0.5)

    a.vol(blob(paper, 0.2), ('#FFFFFF', '#F4F8FC', '#B9CBE0'), edge=6, flat=0.6, inner=lambda a: checks())
    for i, (x, y) in enumerate(
        ((-64, -42), (-26, -56), (14, -58), (54, -48), (-44, -24), (-2, -34), (40, -26), (72, -22), (-66, -6), (-20, -8), (22, -6), (60, 2))
    ):
        chip(a, x, y, 25, i * 53 % 90 - 45)
    return a


def crumbed_prawn(a, x, y, s, turn, raw):
    """A butterflied prawn, its tail up."""
    a.group(f'translate({x} {y}) rotate({turn}) scale({s})')
    tail = ('#E3EAF2', '#A4B6CC', '#64779A') if raw else ('#FF9E74', '#F0482E', '#A81E2C')
    for t in (-122, -58, -90):
        leaf(a, 0, -40, 36, 14, t, tail, shadow=t == -122)
    d = blob([(-11, -44), (11, -44), (21, -16), (25, 14), (15, 40), (-13, 41), (-25, 16), (-21, -16)])
    a.cast(d, 2, 6, 3.5, 0.36)
    if raw:
        a.clay(
            d,
            ('#F2F6FA', '#BFCEDD', '#7F93B2'),
            soft=9,
            inside=lambda: [a.line(f'M-30 {v}Q0 {v + 13} 30 {v}', '#FFC9C2', 4.5, 0.8, 0.8) for v in (-30, -14, 2, 18)],
        )
    else:
        a.clay(
            d,
            CRUMB,
            soft=9,
            inside=lambda: crumbs(
                a, scatter(0, 0, 21, 38, 34, 5), [CREAM, ('#FFF3CE', '#F3CB7A', '#B97A2E'), ('#FFD98A', '#D98A2C', '#8A4A18')], 4, 12, 3
            ),
        )
    a.gloss(-9, -14, 5, 14, 6, 0.5)
    a.end()


def coconut_prawns(raw, spots):
    a = Food()
    for x, y, s, t in spots:
        crumbed_prawn(a, x, y, s, t, raw)
    return a


def squid(a, x, y, r, raw):
    c = ('#FFFFFF', '#F8ECEF', '#C9B2C4') if raw else CRUMB
    ring_(a, x, y, r, r * 0.42, c, 0.66, inside=None if raw else lambda: specks(a, x, y - 8, r, r * 0.7, 30, '#B0661C', 2.6, 4, 0.5))


def squid_rings(raw, spots):
    a = Food()
    for x, y, r in spots:
        squid(a, x, y, r, raw)
    return a


PAN_PRAWNS, PAN_RINGS = ((-44, -4, 1, -16), (44, -4, 1, 16), (0, 0, 1.08, 0)), ((-34, -26, 33), (34, -24, 33), (0, 8, 35))
D['taro-chips'] = chips()
D['coconut-prawns'] = coconut_prawns(False, ((-64, -10, 1.02, -22), (28, -16, 1, 14), (-20, -8, 1.12, -4)))
D['squid-rings'] = squid_rings(False, ((62, -30, 29), (74, 8, 28)))
for raw, end in ((True, '-raw'), (False, '-grill')):
    D['coconut-prawns' + end], D['squid-rings' + end] = coconut_prawns(raw, PAN_PRAWNS), squid_rings(raw, PAN_RINGS)
D['lemon'] = drawn(lambda a: (citrus(a, -68, 30, 30, 'lemon', 0.95, 7), wedge(a, -22, 40, 34, 'lemon', 8)))


# Fruit bowls in half a coconut; their toppings share the surface


def shell(c, seeds):
    a = Food()
    a.drop(3, 46, 62, 13, 0.38, 6)
    a.vol(
        basin(0, -22, 94, 70, 47, 0.4),
        COCOS,
        edge=11,
        flat=0.7,
        inner=lambda a: [a.line(f'M{x} 60Q{x * 1.3 + 6} 20 {x * 1.45} -30', COCOS[2], 2.6, 0.5, 0.4) for x in range(-70, 76, 10)],
    )
    a.vol(el(0, -22, 94, 47), ('#FFFFFF', '#FBF3EC', '#CDB9AE'), edge=5)
    d = el(0, -23, 81, 38)
    a.clay(
        d,
        c,
        soft=11,
        inside=lambda: [
            a.line(f'M{-60 + i * 6} {-26 + i * 9}Q0 {-54 + i * 12} {62 - i * 6} {-24 + i * 8}', c[0], 4, 0.55, 1) for i in range(3)
        ],
    )
    if seeds:
        specks(a, 0, -22, 74, 32, 40, '#3A1030', 2.4, 5, 0.85)
    return a


def bananas():
    a = Food()
    for i in range(4):
        slice_(a, -62 + i * 15, -26 - (i % 2) * 3 - i * 4, 20, ('#FFF0A0', '#FFDA62', '#D9A030'), 'banana', 'core', turn=i * 20, h=7)
    return a


def berries():
    a = Food()
    for x, y, t in ((36, -48, -20), (62, -32, 24), (38, -22, 6)):
        strawberry(a, x, y, 17, t)
    return a


def granola():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -2, 52, 12, 34, 6)):
        cube(
            a,
            x,
            y,
            11 + i % 3 * 2,
            (('#FFE0A0', '#E0A050', '#94581F'), ('#D99A5C', '#9A5A2C', '#562A18'), ('#FFF0C8', '#F3CB84', '#B98038'))[i % 3],
            i * 40,
        )
    return a


def coconut_chips():
    a = Food()
    for i, (x, y, t) in enumerate(((-34, -54, -24), (30, -56, 20), (-2, -66, 0), (14, -44, -10), (-16, -42, 14))):
        a.group(f'translate({x} {y}) rotate({t})')
        d = 'M-27 7Q-14 -17 0 -15Q14 -17 27 7Q0 -3 -27 7Z'
        a.cast(d, 1, 4, 2.5, 0.38)
        a.vol(d, CREAM, edge=4, flat=0.6)
        a.line('M-26 8Q0 -2 26 8', '#7A4A2C', 4)
        a.end()
    return a


D.update(
    {
        'acai': shell(ACAI, False),
        'pitaya': shell(PITAYA, True),
        'banana': bananas(),
        'berries': berries(),
        'granola': granola(),
        'coconut-chips': coconut_chips(),
    }
)


def coffee_top():
    a = Food()
    for x, y, t in ((-16, -108, 10), (14, -104, 40)):
        a.group(opacity=0.8)
        cube(a, x, y, 22, 'ice', t)
        a.end()
    a.pipe('M16 -120L30 -172', NAVY, 8)
    swirl(a, 0, -112, 34, CREAM, 2)
    for x, y, t in ((-12, -138, 20), (14, -130, -30)):
        bean(a, x, y, 8, t)
    return a


def bean(a, x, y, r, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    bead(a, 0, 0, r, r * 0.68, ROAST, 0, 0.5)
    a.line(f'M{n(-r * 0.8)} 0Q0 {n(r * 0.3)} {n(r * 0.8)} 0', '#2E120E', r * 0.18, 0.9)
    a.end()


D['coffee-top'] = coffee_top()


# Ware


def enamel_plate():
    a = Food()
    a.drop(3, 24, 100, 24, 0.36, 6)
    a.vol(el(0, 13, 100, 45), 'trim', edge=6)
    a.vol(el(0, 8, 96, 41), ('#FFFFFF', '#F3F7FB', '#AFC0D6'), edge=8)
    a.line(el(0, 7, 84, 34), NAVY[1], 4, 0.9)
    return a


def wire_basket():
    a = Food()
    a.drop(3, 38, 100, 16, 0.36, 6)
    a.vol(rr(-106, -34, 212, 78, 28), 'trim', edge=8)
    a.hole(rr(-98, -28, 196, 64, 22), ('#E9EEF6', '#AEB9CC', '#6B7896'), edge=8, opacity=0.4)
    return a


def coaster():
    a = Food()
    a.drop(3, 46, 78, 17, 0.32, 6)
    a.vol(el(0, 36, 80, 26), 'trim', edge=5)
    a.vol(el(0, 33, 74, 22), ROPE, edge=4, inner=lambda a: [a.line(el(0, 33, r, r * 0.3), ROPE[2], 2.6, 0.6) for r in (18, 32, 46, 60)])
    return a


D['enamel-plate'], D['wire-basket'], D['coaster'] = enamel_plate(), wire_basket(), coaster()


# The griddle; (0, 0) is where the patty lies.


def griddle(shut=False):
    a = Food()
    a.drop(2, 104, 92, 12, 0.38, 6)
    foot(a, -66, 90, 30, 18)
    foot(a, 66, 90, 30, 18)
    a.vol(
        rr(-99, 18, 198, 80, 16),
        'paint',
        edge=9,
        inner=lambda a: a.flat('M-110 72Q-88 58 -66 72T-22 72T22 72T66 72T110 72V110H-110Z', '#FFFFFF', 0.85),
    )
    knob(a, -58, 44, 11)
    knob(a, 58, 44, 11, turn=50)
    a.vol(rr(-101, -78, 202, 114, 16), 'trim', edge=8, flat=0.5)
    top = rr(-89, -66, 178, 90, 10)
    a.hole(top, ('#8E8AA6', '#5C5878', '#34304E'), edge=8)
    within(
        a,
        top,
        lambda: (
            a.flat(el(-30, -50, 70, 20), '#FFFFFF', 0.22, 12),
            [a.line(f'M{x} -80l-34 120', '#FFFFFF', 5, 0.1, 2) for x in range(-60, 130, 38)],
        ),
    )
    if shut:
        dome_ = 'M-90 24Q-92 -70 0 -78Q92 -70 90 24Z'
        a.cast(dome_, 2, 6, 5, 0.4)
        a.vol(dome_, 'steel', edge=15, flat=0.7, highlight=[(-44, -38, 24, 8, -24, 0.7)])
        a.ball(0, -80, 12, 'honey')
        lock(a, 0, -12, 0.9)
    return a


def griddle_glow():
    a = Food()
    a.flat(rr(-85, -62, 170, 82, 10), '#FF9A4A', 0.32, 6)
    return a


D['griddle'], D['griddle-shut'], D['griddle-glow'] = griddle(), griddle(True), griddle_glow()


# The pots; (0, 0) is the middle of the oil. The stove stands below, on its foot.


def fry_pot():
    a = Food()
    a.drop(2, 74, 78, 12, 0.4, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 88} 4C{s * 116} -6 {s * 116} 34 {s * 86} 30', 'trim', 11)
    a.vol(
        tub(0, -2, 92, 82, 72, 44, 26),
        'paint',
        edge=13,
        flat=0.7,
        highlight=[(-76, 36, 5, 17, 6, 0.6)],
        inner=lambda a: a.flat('M-110 58Q-88 44 -66 58T-22 58T22 58T66 58T110 58V110H-110Z', '#FFFFFF', 0.8),
    )
    a.vol(ring(0, -2, 95, 47, 10, 8), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, -1, 86, 39), ('#E6C79A', '#B98A5A', '#74502F'), edge=8)
    within(a, el(0, -1, 86, 39), lambda: liquid(a, 0, 2, 82, 34, 'oil'))
    return a


def stains():
    """What the frying leaves in an empty pot."""
    a = Food()
    d = el(0, -1, 86, 39)
    a.flat(d, '#5A3B2A')
    a.flat(el(0, 6, 70, 28), '#3B2422', 0.9, 3)

    def muck():
        for i, (x, y) in enumerate(scatter(0, 0, 78, 34, 26, 4)):
            a.flat(blob(round_(x, y, 8 + i % 4 * 4, 5 + i % 3 * 2, 0.2, i, 8)), ('#8A5A34', '#2A1718', '#B57F45')[i % 3], 0.8, 0.6)

    within(a, d, muck)
    for x, w, l in ((-62, 13, 30), (-34, 10, 18), (30, 12, 34), (60, 10, 20)):
        a.line(f'M{x} {n(34 * math.sqrt(max(0, 1 - (x / 90) ** 2)) + 6)}v{l}', '#5A3B2A', w, 0.9)
    return a


def dirty_sign():
    """Over a pot that wants its brush."""
    a = Food()
    a.cast(el(0, 0, 42), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 42), 'tomato', edge=8, flat=0.7)
    a.flat(el(0, 0, 32), '#FFFFFF')
    a.group('rotate(-38) scale(.3)')
    embed(a, D['brush'])
    a.end()
    return a


def brush():
    """A washing-up brush; (0, 0) is its bristles."""
    a = Food()
    a.pipe('M0 -30C14 -70 30 -96 52 -126', 'honey', 17)
    a.flat(el(50, -122, 4, 4), '#9A5A12')
    d = blob([(-42, -28), (-20, -44), (20, -44), (42, -28), (34, -12), (-34, -12)])
    a.cast(d, 2, 5, 3, 0.35)
    for i in range(-6, 7):
        a.pipe(f'M{i * 5.6} -14Q{n(i * 6.4)} 4 {n(i * 7.6)} 15', ('#FFFFFF', '#E6F2FA', '#8FB4D2'), 6.4)
    a.vol(d, 'paint', edge=7, flat=0.8)
    return a


def foam():
    a = Food()
    R = hsh(3)
    for x, y in scatter(0, 2, 74, 30, 34, 3):
        r = R.uniform(9, 17)
        a.cast(el(x, y, r), 1, 3, 2, 0.16)
        a.vol(el(x, y, r), ('#FFFFFF', '#E9F7FF', '#A9D6EE'), edge=3, flat=0.7)
    for x, y, r in ((-46, -30, 10), (38, -38, 8), (66, -24, 6)):
        a.group(opacity=0.8)
        a.ball(x, y, r, ('#FFFFFF', '#D9F2FF', '#9FCBEA'))
        a.end()
    return a


def stove(shut=False):
    a = Food()
    a.drop(2, -4, 96, 13, 0.38, 7)
    foot(a, -66, -16, 28, 16)
    foot(a, 66, -16, 28, 16)
    a.vol(rr(-98, -80, 196, 68, 18), 'paint', edge=9)
    a.vol(rr(-102, -92, 204, 28, 12), 'trim', edge=6)
    for x in (-50, 0, 50):
        knob(a, x, -38, 11, turn=x)
    if shut:
        a.vol(rr(-86, -160, 172, 76, 18), ('#FFFDF8', '#F3E6D6', '#CDB4A2'), edge=9)
        lock(a, 0, -124, 0.9)
    return a


D.update(
    {
        'fry-pot': fry_pot(),
        'stains': stains(),
        'brush': brush(),
        'foam': foam(),
        'stove': stove(),
        'stove-shut': stove(True),
        'stove-flame': flames(52, 26),
        'pot-bubbles': bubbles(72, 26, ('#FFFFFF', '#FFF0B0', '#E9AE3C')),
    }
)
D['dirty-sign'] = dirty_sign()


# The coffee machine; (0, 0) is its foot.


def coffee_machine():
    a = Food(600, 760)
    a.drop(3, -4, 168, 20, 0.38, 8)
    a.vol(rr(-164, -44, 328, 44, 16), 'trim', edge=8)
    [a.flat(rr(x - 3, -56, 6, 16, 3), '#4A3F69', 0.45) for x in range(-140, 141, 20)]
    a.vol(rr(-158, -230, 316, 196, 20), NAVY, edge=12, flat=0.7)
    a.hole(rr(-142, -172, 284, 128, 16), ('#274A80', '#172F58', '#0D1C38'), edge=10)
    a.box(-168, -312, 336, 130, 44, 'paint', r=24, edge=11)
    a.flat('M-166 -202Q-144 -216 -122 -202T-78 -202T-34 -202T10 -202T54 -202T98 -202T142 -202T166 -206V-186H-166Z', '#FFFFFF', 0.9)
    for x in (-104, 0, 104):
        a.vol(rr(x - 17, -196, 34, 30, 8), 'trim', edge=5)
        a.pipe(f'M{x} -176V-160', 'trim', 11)
        knob(a, x, -238, 14, turn=x)
    jar_ = 'M-62 -420H62L50 -300H-50Z'
    a.cast(jar_, 2, 6, 4, 0.3)
    a.flat(jar_, '#E4F6FC', 0.9)
    within(a, jar_, lambda: [bean(a, x, y, 12, i * 47) for i, (x, y) in enumerate(scatter(0, -346, 56, 46, 46, 4))])
    glass(a, jar_, 6, 0.08)
    a.vol(rr(-68, -436, 136, 24, 11), 'trim', edge=6)
    a.ball(0, -446, 14, 'honey')
    dial_(a, -112, -330)
    dial_(a, 112, -330)
    return a


def dial_(a, x, y):
    a.cast(el(x, y, 24), 1, 4, 3, 0.35)
    a.vol(el(x, y, 24), 'honey', edge=6)
    a.flat(el(x, y, 16), '#FFFFFF')
    a.line(f'M{x} {y}l8 -9', '#E0283C', 4)


D['coffee-machine'] = coffee_machine()


# What the player taps

W = 158
D['supply-rice-bed'] = filled(bowl, W, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.8, rx, 58, seed=3), c=NAVY, h=0.42)
D['supply-patty'] = filled(
    board, W + 6, lambda a, x, y, rx, ry: [disc(a, x + u, y + v, 36, 11, *RAW, k=0.56, seed=u) for u, v in ((-26, -8), (28, -12), (2, 18))]
)
D['supply-egg'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [
        (a.cast(el(x + u, y + v, 19, 24), 1, 4, 3, 0.3), a.clay(el(x + u, y + v, 19, 24), c, soft=9), a.gloss(x + u - 6, y + v - 11, 5, 4))
        for u, v, c in (
            (-30, -10, 'egg-white'),
            (4, -20, ('#FFE9D2', '#F6C9A0', '#C98A62')),
            (34, -8, 'egg-white'),
            (-8, 6, ('#FFE9D2', '#F6C9A0', '#C98A62')),
        )
    ],
)
D['supply-gravy'] = filled(
    pot,
    W + 10,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, ('#E8A468', '#A4572A', '#5A2616')),
        a.pipe(f'M{n(x + 12)} {n(y + 4)}L{n(x + 46)} {n(y - 54)}', KOA, 12),
    ),
    c='paint',
)
D['supply-taro-chips'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [chip(a, x + u, y + v, 21, u * 3) for u, v in ((-36, -10), (-6, -22), (28, -14), (-22, 4), (10, -2), (38, 4))],
)
D['supply-coconut-prawns'] = filled(
    chest,
    W,
    lambda a, x, y, rx, ry: [crumbed_prawn(a, n(x + u), n(y + v), 0.68, t, True) for u, v, t in ((-34, 0, -14), (34, 0, 14), (0, 4, 2))],
)
D['supply-squid-rings'] = filled(
    chest, W, lambda a, x, y, rx, ry: [squid(a, x + u, y + v, 22, True) for u, v in ((-34, 4), (32, 2), (0, 16), (0, -8))], seed=4
)
D['supply-lemon'] = filled(
    crate,
    W,
    lambda a, x, y, rx, ry: [
        (
            a.clay(
                blob(
                    [
                        (x + u - 28, y + v),
                        (x + u - 16, y + v - 15),
                        (x + u + 14, y + v - 15),
                        (x + u + 28, y + v),
                        (x + u + 14, y + v + 15),
                        (x + u - 16, y + v + 15),
                    ]
                ),
                'lemon',
                soft=9,
            ),
            a.gloss(x + u - 10, y + v - 7, 7, 3),
        )
        for u, v in ((-32, -10), (30, -12), (0, 10))
    ],
)


def tub_of(c, seeds):
    a = Food(560, 460)
    bowl(
        a,
        214,
        lambda a, x, y, rx, ry: (
            liquid(a, x, y, rx, ry, c),
            seeds and specks(a, x, y + 6, rx * 0.86, ry * 0.8, 40, '#3A1030', 2.8, 5, 0.85),
        ),
        c='trim',
        h=0.4,
    )
    fruit = ACAI if not seeds else PITAYA
    for x in (-30, 0, 30):
        a.cast(el(x, -34, 15), 1, 4, 3, 0.3)
        a.ball(x, -34, 15, fruit)
    return a


D['supply-acai'], D['supply-pitaya'] = tub_of(ACAI, False), tub_of(PITAYA, True)


def hand_of_bananas(a, x, y, rx, ry):
    for i, t in enumerate((-34, -12, 10, 32)):
        a.group(f'translate({n(x - 4 + i * 5)} {n(y - 8)}) rotate({t})')
        a.pipe('M0 -30Q-22 -4 -6 30', ('#FFF08A', '#FFCF33', '#CF8E18'), 22)
        a.end()
    a.ball(x, y - 36, 9, COCOS)


D['supply-banana'] = filled(crate, W, hand_of_bananas)
D['supply-berries'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [
        strawberry(a, x + u, y + v, 19, t) for u, v, t in ((-34, -10, -14), (0, -20, 6), (34, -10, 16), (-16, 4, 10), (18, 4, -8))
    ],
)
D['supply-granola'] = filled(
    jar,
    160,
    lambda a, x, y, r, h: [
        cube(
            a,
            u,
            v,
            15,
            (('#FFE0A0', '#E0A050', '#94581F'), ('#D99A5C', '#9A5A2C', '#562A18'), ('#FFF0C8', '#F3CB84', '#B98038'))[i % 3],
            i * 40,
        )
        for i, (u, v) in enumerate(scatter(x, y + h * 0.5, r, h * 0.58, 110, 4))
    ],
)


def half_coconuts(a, x, y, rx, ry):
    for u, v in ((-26, -8), (28, -4)):
        a.cast(el(x + u, y + v, 33, 26), 1, 5, 3, 0.35)
        a.vol(el(x + u, y + v, 33, 26), COCOS, edge=5)
        a.vol(el(x + u, y + v - 3, 27, 20), CREAM, edge=4)
        a.hole(el(x + u, y + v - 1, 18, 12), ('#FFFFFF', '#EFE3DE', '#BDA9A6'), edge=5)


D['supply-coconut-chips'] = filled(bowl, W, half_coconuts, c=NAVY, h=0.4)


# The harbour


def buoys():
    a = Food(1100, 700)
    a.pipe('M-402 0Q0 120 402 0', ROPE, 9)
    for i, x in enumerate(range(-350, 351, 100)):
        y = 60 * (1 - (x / 400) ** 2)
        a.group(f'translate({x} {n(y)}) rotate({n(-x / 30)})')
        if i % 2:
            a.cast(ring(0, 44, 42, 42, 17), 2, 6, 4, 0.14)
            a.vol(
                ring(0, 44, 42, 42, 17),
                ('#FFFFFF', '#F6F4FA', '#B9B4CE'),
                edge=6,
                rule='evenodd',
                inner=lambda a: [
                    a.flat(
                        poly(
                            [
                                (0, 44),
                                (math.cos(t - 0.34) * 60, 44 + math.sin(t - 0.34) * 60),
                                (math.cos(t + 0.34) * 60, 44 + math.sin(t + 0.34) * 60),
                            ],
                            0,
                        ),
                        '#F0523D',
                    )
                    for t in (0.78, 2.35, 3.93, 5.5)
                ],
            )
        else:
            d = blob([(-19, 20), (0, 6), (19, 20), (23, 52), (0, 78), (-23, 52)])
            a.cast(d, 2, 6, 4, 0.26)
            a.vol(d, ('honey', 'sea', 'tomato', 'leaf')[i // 2], edge=8, inner=lambda a: a.flat(rr(-30, 34, 60, 15, 0), '#FFFFFF', 0.9))
        a.end()
    return a


def sail(a, x, y, s, c):
    a.group(f'translate({x} {y}) scale({s})')
    a.flat('M-4 -120V0H-66Q-40 -50 -4 -120Z', '#FFFFFF')
    a.flat('M6 -128V0H74Q52 -60 6 -128Z', c)
    a.pipe('M1 -132V8', KOA, 7)
    a.vol('M-74 8H78Q66 40 44 40H-46Q-66 40 -74 8Z', ('#FFFFFF', '#F2F0F8', '#A9B0CE'), edge=6)
    a.line('M-70 18H74', c, 6)
    a.end()


def harbour(a):
    a.flat(blob([(-340, 46), (-300, 4), (-230, -26), (-150, -4), (-60, 30), (-20, 44)]), '#7FBE9A')
    a.flat(el(250, -110, 46), '#FFF0B0', 0.9)
    for x, y, w in ((-200, -130, 70), (40, -150, 90)):
        a.flat(el(x, y, w, 17), '#FFFFFF', 0.85, 3)
        a.flat(el(x + 20, y - 14, w * 0.5, 17), '#FFFFFF', 0.85, 3)
    a.vol(
        poly([(196, 44), (208, -92), (246, -92), (258, 44)], 4),
        ('#FFFFFF', '#F6F2F8', '#B9B4CE'),
        edge=6,
        inner=lambda a: [a.flat(rr(180, y, 100, 26, 0), '#F0523D') for y in (-62, -8)],
    )
    a.vol(rr(204, -122, 46, 32, 8), 'honey', edge=5)
    a.vol(poly([(198, -118), (227, -146), (256, -118)], 4), NAVY, edge=4)
    sail(a, -190, 66, 0.8, '#F0523D')
    sail(a, -20, 88, 1, '#35A9D8')
    sail(a, 110, 56, 0.55, '#FFB52E')
    for y, x in ((96, -260), (128, 60), (110, 180), (152, -120), (160, 240)):
        a.line(f'M{x} {y}q16 -8 32 0t32 0', '#FFFFFF', 4, 0.7)


def gull():
    a = Food()
    a.drop(2, -3, 44, 10, 0.36, 5)
    a.vol(rr(-26, -98, 52, 96, 10), KOA, edge=8)
    a.vol(el(0, -98, 26, 9), ('#F3C797', '#C98C58', '#84502E'), edge=3)
    [a.pipe(f'M-28 {y}Q0 {y + 10} 28 {y}', ROPE, 8) for y in (-50, -40)]
    for x in (-9, 9):
        a.pipe(f'M{x} -128V-102', 'honey', 6)
    body = blob([(-58, -150), (-30, -176), (14, -178), (36, -196), (46, -222), (66, -226), (74, -204), (60, -160), (28, -128), (-20, -126)])
    a.cast(body, 2, 5, 4, 0.35)
    a.clay(body, ('#FFFFFF', '#F6F4FA', '#B4B2D0'), soft=14)
    a.clay(blob([(-78, -150), (-40, -166), (14, -166), (22, -146), (-10, -136), (-44, -142)]), ('#D3DCEC', '#94A4C2', '#56678C'), soft=8)
    a.clay(blob([(68, -214), (94, -204), (68, -198)]), 'honey', soft=4)
    a.flat(el(60, -210, 4.6), '#2B1C3A')
    a.flat(el(58.6, -211.6, 1.6), '#FFFFFF')
    return a


D['buoys'], D['harbour'], D['gull'] = (
    buoys(),
    sea_view(('#8ED8F6', '#CDEFFB', '#FFF6DC'), ('#58C2E0', '#1F7FBE'), harbour, ('#FFFFFF', '#EEF3F9', '#A9BAD2')),
    gull(),
)

save_restaurant('023-pier', D, sys.argv[1:])
