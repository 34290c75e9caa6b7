"""The beach grill of Honolulu: lobsters brushed with garlic butter, malasadas, purple potato tarts, a blue drink poured over ice."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled
from food.islands import HIBISCUS, KOA, SUNSHINE, THATCH, frond, hibiscus, lei, plumeria, sea_view, umbrella
from food.shapes import bead, cherry, citrus, cob, crescent_slice, cube, hsh, leaf, parsley, pour, round_, scatter, specks, swirl, wedge
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, jar, liquid, pot, within
from kitchen.parts import foot, glass, knob, streak

SUNSET = ('#FFCF8A', '#FF8E4A', '#C84A34')
UBE = ('#D8A8F4', '#8F45CC', '#521F88')
BLUE = ('#A8F0FF', '#22AEEE', '#1259B4')
SHELL_RAW, SHELL = ('#A8D6EE', '#3C8CC4', '#1A4C84'), ('#FF9A78', '#EE3A24', '#96141E')
CRUST = ('#FFDB96', '#EDA448', '#A85E22')
CREAM = ('#FFFFFD', '#FBF2EC', '#CDB9C4')
DOUGH = ('#FFF9E6', '#F9E6BE', '#D9B582')
D = {}


# Lobster, head on the left


def claw(a, x, y, turn, c, s=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({s})')
    a.pipe('M0 0Q-12 -16 -30 -14', c, 14)
    for d in (
        'M-26 -26C-44 -44 -84 -40 -96 -18C-86 -24 -72 -20 -62 -14C-44 -4 -28 -10 -26 -26Z',
        'M-28 -10C-40 4 -70 8 -90 -8C-74 -8 -62 -14 -50 -18C-40 -20 -30 -18 -28 -10Z',
    ):
        a.cast(d, 2, 6, 3, 0.34)
        a.clay(d, c, soft=9, light=0.7)
    a.gloss(-62, -30, 12, 4, -12, 0.6)
    a.end()


def lobster(raw):
    """Stout, so that it fills a plate and an order."""
    a = Food()
    c = SHELL_RAW if raw else SHELL
    for d in ('M-46 -50C-52 -86 -34 -102 -8 -96', 'M-34 -54C-30 -80 -12 -90 10 -84'):
        a.pipe(d, c, 4.5)
    for x, s in ((-16, -1), (8, -1), (-20, 1), (4, 1)):
        a.pipe(f'M{x} {-20 + s * 18}q{s * -2 + 4} {s * 20} {20} {s * 27}', c, 7)
    claw(a, -38, -44, 56, c, 0.86)
    claw(a, -40, 4, -52, c, 0.84)
    for t in (-44, 44, -16, 16):
        leaf(a, 66, -20, 36, 18, t, c, shadow=t == 44)
    for i in range(4, -1, -1):
        x, r = 20 + i * 12, 37 - i * 4
        d = el(x, -20, 15, r)
        a.cast(d, 2, 6, 3, 0.3)
        a.vol(d, c, edge=7, flat=0.8)
        a.line(f'M{n(x - 6)} {n(-20 - r * 0.8)}Q{n(x - 14)} -20 {n(x - 6)} {n(-20 + r * 0.8)}', c[0], 3.4, 0.8, 0.6)
    head = blob([(-70, -22), (-50, -52), (-12, -60), (22, -50), (30, -20), (22, 12), (-12, 22), (-50, 12)])
    a.cast(head, 2, 7, 4, 0.36)
    a.clay(
        head,
        c,
        soft=16,
        light=0.7,
        inside=lambda: (a.line('M-58 -20Q-20 -27 28 -20', c[2], 3, 0.5, 0.6), specks(a, -10, -26, 46, 26, 16, c[0], 3.6, 3, 0.7)),
    )
    for y in (-34, -8):
        a.flat(el(-56, y, 8), '#FFFFFF')
        a.flat(el(-58, y, 5), '#2B1C3A')
    a.shine('M-36 -46Q-14 -55 12 -46', 6, 0.75)
    return a


def glaze_drops():
    """Garlic butter, on the board, on the grill and on the plate."""
    a = Food()
    butter_ = ('#FFF6B0', '#FFD24A', '#DB901C')
    a.group('translate(2 -10) scale(1 1.25)')
    pour(
        a,
        [
            (-44, -24),
            (-24, -38),
            (6, -36),
            (22, -30),
            (44, -32),
            (70, -24),
            (60, -12),
            (48, -14),
            (42, 2),
            (32, 4),
            (28, -12),
            (8, -10),
            (0, 8),
            (-10, 10),
            (-14, -10),
            (-32, -10),
        ],
        butter_,
        soft=6,
        opacity=0.94,
    )
    for x, y in ((-26, -24), (2, -26), (26, -22), (48, -22), (10, -16)):
        parsley(a, x, y, 8, x)
    for x, y in ((-12, -30), (16, -28), (38, -24)):
        cube(a, x, y, 8, CREAM, x)
    a.end()
    return a


D['lobster'], D['lobster-raw'], D['garlic-butter'] = lobster(False), lobster(True), glaze_drops()
D['corn'] = drawn(lambda a: (leaf(a, 52, -42, 70, 17, -104, 'lime'), leaf(a, 86, -32, 60, 16, -36, 'herb'), cob(a, 74, -64, 100, 25, -62)))
D['lime'] = drawn(lambda a: (wedge(a, 16, 36, 32, 'lime', -12), wedge(a, 58, 30, 30, 'lime', 18)))


def slaw():
    """A heap behind the back, between claw and corn."""
    a = Food()
    R = hsh(6)
    for i, (x, y) in enumerate(scatter(6, -78, 44, 22, 36, 4)):
        c = (
            ('#FFC07A', '#FF8A2C', '#C4521A'),
            ('#EFFBC0', '#A8DC5A', '#5F943A'),
            ('#FFFFFF', '#F4F8E2', '#BCCB9A'),
            ('#EFFBC0', '#BEE67A', '#6FA03A'),
        )[i % 4]
        a.group(f'translate({n(x)} {n(y - 8 * (1 - ((x - 6) / 44) ** 2))}) rotate({R.randint(-70, 70)})')
        a.pipe('M-17 3Q0 -9 17 3', c, 7.4)
        a.end()
    return a


D['papaya-slaw'] = slaw()


# Malasadas

BALLS = ((-40, -10), (40, -10), (0, -38), (0, 8))


def malasada(a, x, y, r, raw):
    sugar = lambda: raw or specks(a, x - 2, y - r * 0.6, r * 0.9, r * 0.74, 40, '#FFFFFF', 2.2, int(x) + 50, 0.95)
    a.cast(el(x, y - r * 0.4, r), 2, 6, 4, 0.34)
    a.clay(
        blob(round_(x, y - r * 0.5, r, r * 0.92, 0.03, x)),
        DOUGH if raw else ('#FFCB7A', '#D98432', '#8E4718'),
        soft=r * 0.34,
        after=sugar,
        inside=None
        if raw
        else lambda: a.line(f'M{x - r} {y - r * 0.4}Q{x} {y - r * 0.1} {x + r} {y - r * 0.4}', '#FFE3A8', r * 0.24, 0.9, 1.6),
    )
    a.gloss(x - r * 0.36, y - r * 0.98, r * 0.24, r * 0.12, -28, 0.6)


def malasadas(raw):
    a = Food()
    for x, y in BALLS:
        malasada(a, x, y, 32, raw)
    return a


D['malasadas'], D['malasadas-raw'] = malasadas(False), malasadas(True)

D['supply-malasadas'] = filled(
    bowl,
    236,
    lambda a, x, y, rx, ry: [malasada(a, x + u, y + v, 30, True) for u, v in ((-46, 6), (46, 6), (0, 0), (-24, 26), (24, 26))],
    c=HIBISCUS,
    h=0.4,
)


# The purple potato tart


def tart():
    a = Food()
    y = -4
    a.drop(3, 26, 88, 21, 0.36, 6)
    p = [
        (math.cos(t) * (92 if i % 2 else 84), y - 8 + math.sin(t) * (46 if i % 2 else 41))
        for i, t in enumerate(i * math.pi / 18 for i in range(36))
    ]
    a.slab(
        p,
        28,
        CRUST,
        ('#F6C070', '#C97C30', '#7E4318'),
        soft=7,
        around_side=lambda: [a.line(f'M{n(u)} -10V60', '#8A4A1C', 3, 0.5, 0.6) for u in range(-88, 92, 16)],
    )
    a.hole(el(0, y - 8, 72, 33), ('#FFE9B4', '#F0BE70', '#B5732E'), edge=8, opacity=0.4)
    return a


def ube_cream():
    a = Food()
    d = el(0, -15, 71, 32)
    a.clay(d, UBE, soft=9)
    for r in (1, 0.68, 0.36):
        a.line(el(0, -17 - (1 - r) * 12, 62 * r, 26 * r), UBE[2], 5, 0.4, 1.4)
        a.line(el(0, -20 - (1 - r) * 12, 62 * r, 26 * r), UBE[0], 5, 0.95, 1)
    return a.gloss(-34, -34, 14, 4, -22, 0.6)


def dollops():
    a = Food()
    for x, y in ((-40, -20), (40, -20), (0, -34), (0, -2)):
        swirl(a, x, y, 23, CREAM, 2)
    return a


def macadamias():
    """All along the near rim."""
    a = Food()
    for i in range(8):
        t = math.radians(172 - i * 23.4)
        x, y = 80 * math.cos(t), -20 + 40 * math.sin(t)
        a.flat(el(x + 2, y + 6, 15, 12), SHADE, 0.45, 3)
        bead(a, x, y, 15.5, 14.5, ('#FFFBE6', '#FAE6B8', '#B07C3C'))
        a.line(f'M{n(x - 9)} {n(y + 4)}Q{n(x)} {n(y + 10)} {n(x + 9)} {n(y + 4)}', '#AD7E42', 2.2, 0.6)
    return a


def mango_rose():
    a = Food()
    for t in range(0, 360, 45):
        leaf(a, 0, -52, 33, 14, t, ('#FFE08A', '#FFA62A', '#DC6F16'), vein=False)
    for t in range(20, 380, 60):
        leaf(a, 0, -58, 22, 11, t, ('#FFEFA8', '#FFB83A', '#E07C1A'), vein=False)
    return a.ball(0, -61, 8, ('#FFE08A', '#FF9A24', '#C85E12'))


D.update(
    {'tart-shell': tart(), 'ube-cream': ube_cream(), 'coconut-dollops': dollops(), 'macadamias': macadamias(), 'mango-rose': mango_rose()}
)


# The blue drink: ice first, then the pour. (0, 0) is the glass's foot.

GLASS = 'M-34 -134C-34 -104 -24 -92 -26 -74C-30 -56 -32 -34 -12 -22H12C32 -34 30 -56 26 -74C24 -92 34 -104 34 -134Z'


def glass_back():
    a = Food()
    a.drop(2, -1, 34, 9, 0.34, 4)
    a.vol(el(0, -4, 30, 9), ('#FFFFFF', '#CDE9F6', '#7DB2D6'), edge=3)
    a.pipe('M0 -24V-8', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 9)
    return a.flat(GLASS, '#DDF3FB', 0.8).flat(el(0, -134, 34, 7), '#9CC9E6', 0.8)


def glass_front():
    return drawn(lambda a: (glass(a, GLASS, 6, 0.06), a.shine('M-27 -122Q-24 -100 -20 -90', 4, 0.8)))


def filling():
    a = Food()
    return a.clay(
        'M-31 -124C-30 -102 -21 -92 -23 -74C-27 -56 -28 -38 -10 -26H10C28 -38 27 -56 23 -74C21 -92 30 -102 31 -124Z',
        'fill',
        soft=9,
        rim=0.05,
        inside=lambda: specks(a, 0, -76, 22, 44, 12, '#FFFFFF', 2, opacity=0.7),
    )


def ice_in_glass():
    a = Food()
    embed(a, glass_back())

    def ice():
        for i, (x, y) in enumerate(scatter(0, -86, 27, 42, 22, 4)):
            cube(a, x, y, 18, ('#FFFFFF', '#DDF4FF', '#8CC4E8'), i * 47)

    within(a, GLASS, ice)
    embed(a, glass_front())
    return a


def topping():
    a = Food()
    a.pipe('M10 -124L26 -182', HIBISCUS, 8)
    crescent_slice(a, -30, -136, 27, -40, ('#FFF08A', '#FFCB2D', '#D98C14'), '#8A5A1C')
    leaf(a, -46, -142, 26, 9, -128)
    leaf(a, -44, -142, 28, 9, -100)
    cherry(a, 2, -142, 10, stem=False)
    umbrella(a, 32, -160, 25, 22, ('#FF5A8A', '#FFE06A'))
    return a


D.update(
    {
        'tall-glass': glass_back(),
        'tall-glass-front': glass_front(),
        'tall-glass-filling': filling(),
        'glass-of-ice': ice_in_glass(),
        'blue-top': topping(),
    }
)


# Ware


def wave_plate():
    a = Food()
    a.drop(3, 24, 102, 24, 0.36, 6)
    a.vol(el(0, 13, 102, 45), 'trim', edge=6)
    a.vol(el(0, 8, 98, 42), ('#FFFFFF', '#F6F4FA', '#B4B2D0'), edge=8)
    for i in range(12):
        t = i * math.pi / 6
        a.group(f'translate({n(math.cos(t) * 84)} {n(7 + math.sin(t) * 33)})')
        a.line('M-9 3Q-4 -7 3 -2T9 2', SUNSET[1], 4, 0.95)
        a.end()
    return a


def paper_tray():
    a = Food()
    a.drop(3, 34, 92, 15, 0.36, 6)
    d = poly([(-94, -18), (94, -18), (80, 36), (-80, 36)], 10)
    a.vol(rr(-98, -30, 196, 24, 10), 'trim', edge=5)
    a.vol(rr(-90, -30, 180, 44, 10), ('#FFFFFF', '#F3EEF6', '#BBAFCB'), edge=6)
    a.vol(
        d,
        ('#FFFFFF', '#FFF6EC', '#D8BFAE'),
        edge=7,
        inner=lambda a: [a.flat(f'M{x} -30L{x + 16} -30L{x + 12} 50H{x + 2}Z', '#FF7E92', 0.85) for x in range(-100, 100, 32)],
    )
    return a


def doily():
    a = Food()
    a.drop(3, 32, 92, 18, 0.32, 6)
    a.vol(el(0, 24, 94, 36), 'trim', edge=5)
    d = blob(
        [(math.cos(i * math.pi / 16) * (90 if i % 2 else 80), 20 + math.sin(i * math.pi / 16) * (34 if i % 2 else 29)) for i in range(32)]
    )
    a.vol(d, ('#FFFFFF', '#FBF3F8', '#C9B4C8'), edge=4)
    [a.flat(el(math.cos(i * math.pi / 8) * 72, 20 + math.sin(i * math.pi / 8) * 25, 4, 3), '#D8B8D4') for i in range(16)]
    return a


D['wave-plate'], D['paper-tray'], D['doily'] = wave_plate(), paper_tray(), doily()


# The kettle grill; (0, 0) is where the lobster lies.


def embers(a, colour):
    for i, (x, y) in enumerate(scatter(0, -4, 88, 44, 30, 4)):
        cube(a, x, y, 25, colour, i * 37, soft=0.3)
    for x in range(-84, 90, 21):
        a.line(f'M{x + 3} -70V60', '#2B2145', 7, 0.45, 2)
        a.pipe(f'M{x} -70V60', ('#F0EAFA', '#A79DC4', '#54486F'), 5)


def kettle(shut=False):
    a = Food()
    a.drop(2, 120, 84, 12, 0.38, 6)
    for x, u in ((-50, -76), (50, 76), (0, 0)):
        a.pipe(f'M{x} 62L{u} 118', ('#FFF3CE', '#E2B878', '#9A6C38'), 13)
    a.vol(
        'M-98 0Q-98 84 0 92Q98 84 98 0Z',
        SUNSET,
        edge=15,
        flat=0.7,
        inner=lambda a: a.flat('M-110 40Q-88 24 -66 40T-22 40T22 40T66 40T110 40V58H-110Z', '#FFFFFF', 0.7),
        highlight=[(-74, 26, 6, 18, 20, 0.6)],
    )
    a.vol(el(0, -6, 101, 60), 'trim', edge=7)
    pit = el(0, -6, 91, 51)
    a.hole(pit, 'iron', edge=12)
    within(a, pit, lambda: embers(a, ('#8478A4', '#4A3F69', '#2A2046')))
    if shut:
        lid = 'M-98 -6C-96 -66 -52 -92 0 -92C52 -92 96 -66 98 -6Q0 50 -98 -6Z'
        a.cast(lid, 2, 6, 5, 0.4)
        a.vol(lid, SUNSET, edge=16, flat=0.7, highlight=[(-48, -54, 24, 8, -26, 0.65)])
        a.vol(rr(-26, -106, 52, 20, 9), KOA, edge=5)
        lock(a, 0, -18, 0.9)
    return a


def kettle_glow():
    a = Food()
    pit = el(0, -6, 89, 49)
    a.flat(pit, a.rad([(0, '#FFD45E'), (0.6, '#F2662B'), (1, '#8E2438')], 0.5, 0.5, 0.72))
    within(a, pit, lambda: embers(a, ('#FFC86A', '#DE5A2E', '#7E2238')))
    return a


D['kettle-grill'], D['kettle-grill-shut'], D['kettle-grill-glow'] = kettle(), kettle(True), kettle_glow()


# The board on which lobsters are buttered


def surf_board():
    a = Food(640, 520)
    a.drop(3, 44, 126, 14, 0.38, 7)
    d = 'M-134 -6C-110 -56 60 -62 134 -6C60 50 -110 44 -134 -6Z'
    a.group('translate(0 13)')
    a.vol(d, 'trim', edge=7)
    a.end()
    a.vol(
        d,
        ('#FFE9C4', '#F3C78C', '#B9824A'),
        edge=10,
        inner=lambda a: (
            a.line('M-140 -6H140', KOA[1], 7, 0.9),
            [a.line(f'M-120 {y}Q0 {y - 6} 120 {y}', '#C98F58', 2.6, 0.45, 0.5) for y in (-36, -22, 10, 26)],
        ),
    )
    hibiscus(a, 104, -6, 17, HIBISCUS)
    return a


def butter_brush():
    a = Food()
    a.pipe('M8 -34L52 -112', KOA, 15)
    a.vol(poly([(-20, -44), (18, -58), (30, -32), (-8, -16)], 5), 'steel', edge=4)
    for i in range(6):
        a.pipe(f'M{n(-10 + i * 7)} {n(-24 - i * 2.6)}L{n(-24 + i * 7.6)} {n(4 - i * 2.4)}', ('#FFF6B0', '#FFD24A', '#C98A1C'), 8)
    return a


def butter_sign():
    a = Food()
    a.cast(el(0, 0, 42), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 42), 'honey', edge=8, flat=0.7)
    a.flat(el(0, 0, 32), '#FFFFFF')
    embed(a, butter_brush(), -8, 26, 0.5)
    return a


D['surf-board'], D['butter-brush'], D['butter-sign'] = surf_board(), butter_brush(), butter_sign()


# The doughnut fryer; (0, 0) is the middle of the oil.


def fryer(shut=False):
    a = Food()
    a.drop(2, 112, 88, 12, 0.38, 6)
    foot(a, -58, 98, 28, 18)
    foot(a, 58, 98, 28, 18)
    a.vol(
        rr(-92, -10, 184, 114, 26),
        ('#FFE0EC', '#FF9EBF', '#C65C8E'),
        edge=12,
        flat=0.7,
        inner=lambda a: [a.flat(rr(x, 0, 17, 130, 0), '#FFFFFF', 0.55) for x in range(-86, 90, 34)],
    )
    a.vol(rr(-96, -60, 192, 104, 26), 'trim', edge=8, flat=0.5)
    tank = rr(-84, -50, 168, 82, 20)
    a.hole(tank, ('#E6C79A', '#B98A5A', '#74502F'), edge=8)
    within(a, tank, lambda: (a.vol(rr(-90, -44, 180, 90, 0), 'oil', edge=0), a.flat(el(-30, -34, 44, 9), '#FFFFFF', 0.5, 4)))
    knob(a, -66, 76, 10)
    knob(a, 66, 76, 10, turn=40)
    if not shut:  # the next dough lies ready
        a.vol(rr(-48, 74, 96, 14, 7), 'trim', edge=4)
        [malasada(a, x, 72, 14, True) for x in (-27, 0, 27)]
    if shut:
        lid = rr(-90, -64, 180, 104, 26)
        a.cast(lid, 2, 6, 5, 0.4)
        a.vol(lid, 'steel', edge=13, flat=0.7, highlight=[(-44, -44, 24, 7, -12, 0.7)])
        a.vol(rr(-28, -74, 56, 18, 8), 'honey', edge=5)
        lock(a, 0, -10, 0.9)
    return a


D['malasada-fryer'], D['malasada-fryer-shut'], D['oil-bubbles'] = fryer(), fryer(True), bubbles(70, 28, ('#FFFFFF', '#FFF0B0', '#E9AE3C'))


# Potatoes and their masher, the ice crusher


def purple(a, x, y, r, cut):
    d = blob(round_(x, y, r, r * 0.74, 0.05, int(x) % 7))
    a.cast(d, 2, 5, 3, 0.34)
    a.clay(d, ('#C98AB8', '#84407A', '#481A48'), soft=r * 0.34)
    if cut:
        a.vol(el(x + 2, y - 3, r * 0.74, r * 0.5), UBE, edge=4)
        a.line(el(x + 2, y - 3, r * 0.4, r * 0.26), UBE[0], 2.4, 0.8)


def mash_board():
    a = Food(560, 520)
    bowl(
        a,
        206,
        lambda a, x, y, rx, ry: [
            purple(a, x + u, y + v, 31, i % 2 == 0) for i, (u, v) in enumerate(((-44, -8), (4, -22), (46, -8), (-20, 10), (26, 12)))
        ],
        c=('#FFE6C4', '#F0BC84', '#AD7440'),
        h=0.44,
    )
    return a


def mash():
    return drawn(
        lambda a: (
            a.clay(blob([(-80, 0), (-62, -24), (-20, -38), (24, -38), (64, -22), (80, 0), (48, 22), (-48, 22)]), UBE, soft=11),
            [a.line(f'M{x - 26} {y}q26 -14 52 0', UBE[0], 6, 0.9, 1) for x, y in ((-28, -8), (26, -12), (-4, 8), (0, -24))],
        )
    )


def masher():
    a = Food()
    a.pipe('M0 -20V-104', 'steel', 10)
    a.vol(rr(-40, -124, 80, 26, 12), KOA, edge=6)
    a.vol(rr(-40, -24, 80, 13, 6), 'steel', edge=4)
    for x in (-30, -15, 0, 15, 30):
        a.vol(rr(x - 3, -16, 6, 26, 3), 'steel', edge=2)
    return a


def crusher():
    a = Food(560, 620)
    a.drop(2, -4, 92, 14, 0.38, 7)
    a.vol(rr(-92, -32, 184, 32, 14), 'trim', edge=7)
    a.vol(poly([(-62, -206), (62, -206), (78, -28), (-78, -28)], 20), SUNSET, edge=12)
    a.hole(rr(-48, -98, 96, 66, 16), 'iron', edge=8)
    for i, (x, y) in enumerate(scatter(0, -52, 38, 12, 12, 3)):
        cube(a, x, y, 20, ('#FFFFFF', '#DDF4FF', '#8CC4E8'), i * 43)
    a.vol(poly([(-82, -268), (82, -268), (56, -200), (-56, -200)], 12), 'trim', edge=8)
    a.hole(el(0, -266, 74, 15), 'iron', edge=5)
    for x, y, t in ((-40, -278, 10), (4, -288, 40), (42, -276, 70)):
        cube(a, x, y, 40, ('#FFFFFF', '#DDF4FF', '#8CC4E8'), t, soft=0.14)
    plumeria(a, 0, -150, 26)
    return a


def crank():
    a = Food()
    a.pipe('M0 0H34V-40', 'steel', 11)
    a.vol(rr(20, -68, 28, 32, 12), HIBISCUS, edge=6)
    a.ball(0, 0, 13, 'honey')
    return a


D['masher'], D['mash'], D['ice-crusher'], D['crusher-crank'] = masher(), mash(), crusher(), crank()


# The blue bar under its parasol; (0, 0) is its foot.


def blue_bar():
    a = Food(640, 900)
    a.drop(3, -4, 158, 20, 0.38, 8)
    a.vol(rr(-156, -38, 312, 38, 14), 'trim', edge=7)
    a.pipe('M0 -330V-470', ('#FFFFFF', '#F0E6D8', '#B9A48C'), 14)
    for s in (-1, 1):
        a.vol(rr(s * 130 - 13, -216, 26, 182, 9), KOA, edge=6)
    tank = rr(-140, -336, 280, 136, 40)
    a.cast(tank, 2, 7, 6, 0.3)
    a.flat(tank, '#E4F6FC', 0.9)

    def sea():
        a.flat(
            'M-150 -302Q-128 -320 -106 -302T-62 -302T-18 -302T26 -302T70 -302T114 -302T158 -302V-190H-150Z',
            a.lin([(0, BLUE[0]), (0.4, BLUE[1]), (1, BLUE[2])], 0, 0, 0, 1),
        )
        [
            a.line(el(x, y, r), '#FFFFFF', 3, 0.8)
            for x, y, r in ((-90, -250, 9), (-70, -276, 6), (40, -240, 8), (88, -268, 11), (100, -240, 5))
        ]
        for x, c in ((-44, 'orange'), (62, 'lime')):
            citrus(a, x, -262, 24, c, 0.94, 0, 10)

    within(a, tank, sea)
    glass(a, tank, 9, 0.07, highlight=[streak(-118, -326, 18, 110, 0.1)])
    a.vol(rr(-150, -216, 300, 30, 13), SUNSET, edge=7)
    for x in (-104, 0, 104):
        a.vol(rr(x - 9, -196, 18, 36, 7), 'trim', edge=4)
        a.ball(x, -196, 16, 'trim')
    r, y = 182, -470
    low = y + 84
    d = (
        f'M{-r} {low}Q{-r * 0.8} {y - 30} 0 {y - 44}Q{r * 0.8} {y - 30} {r} {low}'
        + ''.join(f'Q{n(r - (i + 0.5) * r / 4)} {low + 24} {n(r - (i + 1) * r / 4)} {low}' for i in range(8))
        + 'Z'
    )
    a.cast(d, 2, 10, 7, 0.34)

    def stripes(a):
        for i in range(8):
            if i % 2 == 0:
                u, v = -r + i * r / 4, -r + (i + 1) * r / 4
                a.flat(f'M0 {y - 50}Q{n(u * 0.8)} {y - 20} {n(u)} {low + 30}H{n(v)}Q{n(v * 0.8)} {y - 20} 0 {y - 50}Z', HIBISCUS[1])

    a.vol(d, ('#FFFFFF', '#FFF7EA', '#E3BFA8'), edge=9, inner=stripes)
    a.ball(0, y - 48, 12, 'honey')
    return a


D['blue-bar'] = blue_bar()


# What the player taps

W = 154
D['supply-lobster'] = filled(
    chest, 190, lambda a, x, y, rx, ry: [embed(a, D['lobster-raw'], x + 8, y + v, 0.66, t) for v, t in ((8, -6), (28, 5))]
)
D['supply-garlic-butter'] = filled(
    pot,
    W + 12,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, ('#FFF6B0', '#FFD24A', '#DB901C')),
        [parsley(a, x + u, y + v, 8, u) for u, v in ((-30, 4), (0, -2), (28, 6))],
        a.pipe(f'M{n(x + 12)} {n(y + 4)}L{n(x + 48)} {n(y - 54)}', KOA, 12),
    ),
    c=SUNSET,
)
D['supply-corn'] = filled(crate, W, lambda a, x, y, rx, ry: [cob(a, x + u, y - 6, 76, 18, -90, char=False) for u in (-38, 0, 38)])
D['supply-lime'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [
        (
            a.cast(el(x + u, y + v, 21, 18), 1, 4, 3, 0.3),
            a.clay(el(x + u, y + v, 21, 18), 'lime', soft=7),
            a.gloss(x + u - 7, y + v - 8, 6, 3),
        )
        for u, v in ((-34, -6), (0, -18), (34, -6), (-15, 4), (18, 4))
    ],
)
D['supply-papaya-slaw'] = filled(
    bowl, W, lambda a, x, y, rx, ry: embed(a, D['papaya-slaw'], x - 6, y + 80, 1.08), c=('#FFE6C4', '#F0BC84', '#AD7440'), h=0.42
)
D['supply-tart-shell'] = filled(
    board, W + 8, lambda a, x, y, rx, ry: [embed(a, D['tart-shell'], x + u, y + v, 0.42) for u, v in ((-36, -8), (38, -8), (0, 14))]
)
D['mash-bowl'] = mash_board()
D['supply-coconut-dollops'] = filled(
    bowl, W, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.86, CREAM, 2), c=('#C7946A', '#8B5A3A', '#4E2E1E'), h=0.42
)
D['supply-macadamias'] = filled(
    jar,
    150,
    lambda a, x, y, r, h: [bead(a, u, v, 13, 12, ('#FFF3D2', '#EBCB92', '#AD7E42')) for u, v in scatter(x, y + h * 0.5, r, h * 0.6, 46, 3)],
)
D['supply-mango-rose'] = filled(
    crate,
    W,
    lambda a, x, y, rx, ry: [
        (
            a.cast(el(x + u, y + v, 28, 22), 2, 5, 3, 0.34),
            a.clay(el(x + u, y + v, 28, 22), ('#FFD96A', '#FF9A34', '#D03E3A'), soft=10, axis=(0, 0, 1, 0.6)),
            a.gloss(x + u - 9, y + v - 10, 8, 4),
        )
        for u, v in ((-30, -8), (32, -10), (2, 8))
    ],
)


# Waikiki at sunset


def surfer(a, x, y, s, c):
    a.group(f'translate({x} {y}) scale({s})')
    a.vol('M-46 10Q0 -2 52 2Q10 22 -46 10Z', c, edge=3)
    a.pipe('M-4 2L6 -18L-2 -36', KOA, 7)
    a.pipe('M4 -20L18 2', KOA, 7)
    a.pipe('M-2 -34L-24 -26M-2 -34L22 -40', KOA, 5)
    a.ball(0, -46, 8, KOA)
    a.end()


def waikiki(a):
    a.flat(el(0, 40, 70), '#FFF6C8', 0.95)
    a.flat(el(0, 40, 120), '#FFE08A', 0.4, 18)
    a.flat(blob([(-360, 60), (-330, 10), (-270, -40), (-220, -52), (-180, -30), (-130, -34), (-60, 14), (10, 44), (10, 70)]), '#8A4A8C')
    a.flat(blob([(-360, 66), (-290, 24), (-220, 14), (-140, 34), (-60, 54), (-60, 76)]), '#6A3478')
    a.flat(rr(-340, 40, 680, 170, 0), a.lin([(0, '#FF9A7A'), (0.4, '#C0609E'), (1, '#5A4AA8')], 0, 0, 0, 1))
    [a.line(f'M{-w} {y}H{w}', '#FFE9A8', 5, 0.8, 1) for y, w in ((54, 60), (70, 40), (88, 54), (108, 26), (126, 36))]
    a.flat('M-340 140Q-250 92 -160 130Q-130 96 -96 134Q40 116 130 142Q250 120 340 148V210H-340Z', '#4A3E9C')
    a.line('M-340 140Q-250 92 -160 130Q-130 96 -96 134Q40 116 130 142Q250 120 340 148', '#FFD9E0', 6, 0.9)
    surfer(a, -196, 100, 1, HIBISCUS)
    surfer(a, 150, 122, 0.8, SUNSHINE)
    a.pipe('M276 200Q262 60 236 -60', ('#8A4A6A', '#5A2A52', '#341636'), 18)
    [frond(a, 236, -60, 140, t, ('#8A4A7A', '#54285A', '#2E123A')) for t in (-172, -18, -130, -60, 160, 24)]


def surfboards():
    a = Food(560, 700)
    for x, turn, c, band in ((-26, -7, ('#FFFFFF', '#FFF3E0', '#D8B49A'), HIBISCUS[1]), (30, 6, BLUE, '#FFFFFF')):
        a.group(f'translate({x} 0) rotate({turn})')
        d = 'M0 -190C34 -130 36 60 22 178Q0 190 -22 178C-36 60 -34 -130 0 -190Z'
        a.cast(d, 4, 8, 6, 0.34)
        a.vol(
            d,
            c,
            edge=9,
            flat=0.7,
            inner=lambda a, b=band: (
                a.line('M0 -200V200', '#B98A5A', 3, 0.6),
                a.flat(rr(-50, -40, 100, 26, 0), b),
                a.flat(rr(-50, -4, 100, 10, 0), b),
            ),
        )
        hibiscus(a, 0, 84, 23, SUNSHINE if band != '#FFFFFF' else HIBISCUS)
        a.end()
    return a


def hula():
    """The doll of the counter; her upper half is `hula-top`, which sways."""
    a = Food()
    a.drop(2, -2, 44, 10, 0.36, 5)
    a.vol(el(0, -8, 42, 13), KOA, edge=5)
    d = blob([(-22, -92), (22, -92), (40, -22), (20, -14), (0, -18), (-20, -14), (-40, -22)])
    a.cast(d, 1, 4, 3, 0.3)
    a.vol(d, THATCH, edge=7, inner=lambda a: [a.line(f'M{x * 0.5} -96L{x} -8', THATCH[2], 3, 0.6, 0.3) for x in range(-40, 44, 9)])
    for i in range(-2, 3):
        plumeria(a, i * 10, -90, 9, turn=i * 20)
    return a


def hula_top():
    a = Food()
    skin = ('#E9A878', '#B8704A', '#744028')
    hair = ('#6A4A50', '#33202E', '#180E18')
    a.clay(blob([(-24, -58), (0, -72), (24, -58), (30, -16), (0, -8), (-30, -16)]), hair, soft=7)
    a.pipe('M-14 -24Q-44 -28 -56 -52', skin, 11)
    a.pipe('M14 -24Q42 -12 54 -30', skin, 11)
    a.clay(blob([(-18, -30), (18, -30), (15, 0), (-15, 0)]), skin, soft=6)
    a.vol(rr(-19, -26, 38, 14, 6), HIBISCUS, edge=4)
    a.ball(0, -54, 21, skin)
    a.clay(blob([(-22, -52), (-17, -72), (0, -78), (17, -72), (22, -52), (8, -66), (-8, -66)]), hair, soft=5)
    for x in (-7, 7):
        a.flat(el(x, -53, 2.8, 3.6), '#2B1C3A')
    a.line('M-5 -45Q0 -40 5 -45', '#8E2438', 2.6)
    hibiscus(a, 18, -68, 12)
    [plumeria(a, x, -27 + abs(x) * -0.2, 7) for x in (-12, -4, 4, 12)]
    return a


def ukulele():
    a = Food()
    a.drop(3, -2, 60, 11, 0.36, 6)
    a.group('translate(0 -72) rotate(28)')
    a.vol(rr(-8, -124, 16, 100, 5), ('#B07A48', '#80502C', '#4E2C1A'), edge=4)
    a.vol(rr(-13, -150, 26, 32, 7), KOA, edge=4)
    d = blob([(0, -44), (28, -36), (34, -12), (26, 4), (42, 26), (36, 58), (0, 68), (-36, 58), (-42, 26), (-26, 4), (-34, -12), (-28, -36)])
    a.cast(d, 3, 6, 4, 0.36)
    a.vol(d, SUNSET, edge=10, flat=0.7)
    a.hole(el(0, 2, 13), 'iron', edge=4)
    a.vol(rr(-18, 36, 36, 8, 4), KOA, edge=3)
    for x in (-5, -1.6, 1.6, 5):
        a.line(f'M{x} -130V40', '#FFFFFF', 1.4, 0.9)
    hibiscus(a, 22, 44, 13)
    a.end()
    return a


D['waikiki'] = sea_view(('#7A4AB0', '#FF7E8E', '#FFD28A'), ('#FF9A7A', '#5A4AA8'), waikiki, KOA)
D.update(
    {'surfboards': surfboards(), 'lei': lei([HIBISCUS, None, SUNSHINE, None]), 'hula': hula(), 'hula-top': hula_top(), 'ukulele': ukulele()}
)

save_restaurant('025-honolulu', D, sys.argv[1:])
