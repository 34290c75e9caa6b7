"""The restaurant below the sea: poke bowls with fish from the ice chest, mahi-mahi and scallops, rainbow ice, pineapple shakes."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled, hung
from food.islands import ROPE, sea_view, umbrella
from food.shapes import (
    bead,
    bottle,
    can2,
    cherry,
    citrus,
    cube,
    dice,
    disc,
    frill,
    grains,
    grooves,
    hsh,
    leaf,
    parsley,
    pour,
    rice,
    roast,
    scatter,
    sesame,
    specks,
    strawberry,
    swirl,
)
from food.station import lock
from food.ware import basket, bowl, chest, crate, embed, jar, within
from kitchen.parts import foot, glass, knob, streak

CORAL = ('#FFC0A8', '#FF7A66', '#C23A4C')
REEF = ('#FFD6E6', '#F58AB4', '#B04484')
LAGOON = ('#B8F6F0', '#3CC8C8', '#157E96')
PEARL = ('#FFFFFF', '#F6EFFA', '#BBAAD2')
SAND = ('#FFF3D2', '#F3D59A', '#B98F55')
SHAKE = ('#FFFBD0', '#FFE36A', '#E2A428')
ICE = ('#FFFFFF', '#E4F6FF', '#9CCBEA')
BEAN = ('#F0FFA0', '#A8E03C', '#4E9420')
D = {}


# The poke bowl: greens in a shell bowl, rice, fish in front, toppings behind it


def poke_bowl():
    a = Food()
    a.drop(3, 48, 62, 12, 0.38, 6)
    a.vol(
        basin(0, -20, 95, 72, 46, 0.4),
        LAGOON,
        edge=12,
        flat=0.7,
        inner=lambda a: [a.line(f'M{n(x * 0.5)} 60Q{x} 30 {n(x * 1.3)} -20', '#FFFFFF', 5, 0.5, 0.8) for x in range(-66, 70, 22)],
        highlight=[(-68, 12, 6, 16, -28, 0.5)],
    )
    a.vol(el(0, -20, 95, 46), PEARL, edge=5)
    a.hole(el(0, -20, 85, 38), LAGOON, edge=8, opacity=0.4)
    for i in range(11):
        t = i * 2 * math.pi / 11 + 0.3
        frill(a, math.cos(t) * 58, -22 + math.sin(t) * 23, 30, 17, ('lime', 'herb')[i % 2], i, 8, i * 33 % 60 - 30)
    return a


def bowl_rice():
    return drawn(lambda a: rice(a, 0, 2, 66, 44, seed=4, k=0.42))


def cubes(c, lines, seed):
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -8, 45, 15, 13, seed)):
        cube(a, x, y - 7 * (1 - (x / 48) ** 2), 25, c, i * 41 % 70 - 35, soft=0.2)
        if lines:
            a.line(f'M{n(x - 7)} {n(y - 15)}l13 5', '#FFE9DC', 2.6, 0.85, 0.3)
    sesame(a, 0, -20, 40, 9, 9, seed)
    return a


def octopus():
    a = Food()
    for i, (x, y) in enumerate(((-40, -14), (-14, -24), (16, -24), (42, -13), (-24, -2), (4, -6), (28, 0))):
        a.flat(el(x + 2, y + 5, 19, 12), SHADE, 0.34, 3)
        a.vol(can2(x, y - 6, 19, 12.5, 8), ('#E0A0D0', '#A8488E', '#6A1F5E'), edge=4)
        a.vol(el(x, y - 6, 15, 9.6), ('#FFFFFF', '#FBEEF6', '#DDB9D2'), edge=3)
        a.flat(el(x, y - 6, 4.5, 3), '#E3B6D2')
        for t in range(0, 360, 60):
            a.flat(el(x + math.cos(math.radians(t)) * 17.5, y - 2 + math.sin(math.radians(t)) * 11.5, 2.6, 2.2), '#FFE3F4')
    return a


D['poke-bowl'], D['sushi-rice'] = poke_bowl(), bowl_rice()
D['sushi-rice-raw'] = drawn(
    lambda a: (
        a.clay(el(0, -8, 66, 26), ('#FFFFFF', '#E4EEF6', '#A6BDD4'), soft=9),
        grains(a, scatter(0, -8, 60, 21, 70, 3), 'rice-white', 4.6),
    )
)
D['ahi'], D['salmon'], D['octopus'] = (
    cubes(('#FF8C9A', '#DC2A4C', '#8A0F36'), False, 3),
    cubes(('#FFC29A', '#FF8448', '#D04E26'), True, 5),
    octopus(),
)


def half_avocado(a, x, y, k=1, turn=0):
    """With its stone."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    pear = lambda q, v=0: blob(
        [
            (u * q, w * q + v)
            for u, w in ((0, -38), (13, -30), (20, -10), (28, 8), (24, 26), (0, 34), (-24, 26), (-28, 8), (-20, -10), (-13, -30))
        ]
    )
    a.cast(pear(1), 2, 6, 4, 0.4)
    a.vol(pear(1), ('#7CB36A', '#3A7340', '#1B4428'), edge=5)
    a.vol(pear(0.84), ('#FBFFC8', '#E4F08A', '#A8C84E'), edge=6)
    a.ball(0, 8, 12, ('#D9A06A', '#9A5A30', '#562C18'))
    a.end()


def pod(a, x, y, turn, k=1):
    """A pod on its stalk, with three beans in it."""
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    a.pipe('M-50 0L-38 0', BEAN, 5)
    d = blob(
        [
            (-42, 0),
            (-32, -12),
            (-20, -16),
            (-9, -13),
            (2, -17),
            (13, -13),
            (24, -15),
            (36, -8),
            (48, 2),
            (34, 9),
            (24, 14),
            (12, 12),
            (2, 16),
            (-9, 12),
            (-20, 15),
            (-32, 10),
        ]
    )
    a.cast(d, 2, 6, 4, 0.42)
    a.clay(d, BEAN, soft=6)
    [bead(a, u, 0, 10.5, 11, BEAN) for u in (-20, 2, 24)]
    a.end()


def edamame():
    """Whole pods that stand over the rim: loose beans are lost among the leaves."""
    return drawn(lambda a: [pod(a, x, y, t, k) for x, y, t, k in ((38, -60, -74, 0.86), (62, -54, -48, 0.92), (76, -32, -22, 0.92))])


def wakame():
    a = Food()
    R = hsh(4)
    for i, (x, y) in enumerate(scatter(2, -64, 36, 14, 24, 6)):
        a.group(f'translate({n(x)} {n(y)}) rotate({R.randint(-60, 60)})')
        a.pipe('M-15 4C-6 -11 4 9 15 -4', (('#8FE0B0', '#1F9A6C', '#0B5A48'), ('#5CC78E', '#0E7A5A', '#06443C'))[i % 2], 6.5)
        a.end()
    sesame(a, 2, -70, 28, 8, 8, 2)
    return a


D['avocado'], D['edamame'], D['wakame'] = drawn(lambda a: half_avocado(a, -70, -48, 1, -26)), edamame(), wakame()


# Mahi-mahi with its sides, scallops with caviar


def mahi(raw):
    a = Food()
    c = ('#FFF6F2', '#F8D9D2', '#CC9C9C') if raw else ('#FFE2A0', '#EDA544', '#A85A20')
    p = [(-94, -16), (-62, -44), (-10, -54), (50, -46), (96, -20), (66, 6), (6, 18), (-58, 12)]

    def marks():
        if raw:
            [a.line(f'M{x} -60Q{x + 22} -18 {x - 4} 22', '#F0A9A4', 4, 0.7, 0.8) for x in range(-74, 90, 24)]
        else:
            grooves(a, 0, -18, 0, 46, 6, 26, '#6B2A14', 8, 0.75, 29)

    a.slab(p, 15, c, ('#C9D6E2', '#8FA6BE', '#566E90') if raw else ('#C98A4A', '#8E5426', '#4E2A18'), soft=11, inside=marks, light=0.65)
    if not raw:
        parsley(a, -20, -32, 8, 2)
        parsley(a, 24, -28, 8, 5)
    return a


def mango_salsa():
    return drawn(
        lambda a: (
            dice(a, 0, -30, 46, 15, 17, 36, ['mango', 'pineapple', ('#FF8C7A', '#EE3A3A', '#A81830'), 'mango'], 15, 4),
            [leaf(a, x, -46, 16, 7, t) for x, t in ((-12, -140), (10, -40))],
        )
    )


def pak_choi():
    a = Food()
    for x, y, t in ((-66, -28, -118), (-46, -34, -100), (-84, -16, -140)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.pipe('M-8 0H30', ('#FFFFFF', '#EAF6D8', '#A9CC84'), 14)
        a.end()
        frill(a, x + math.cos(math.radians(t)) * 46, y + math.sin(math.radians(t)) * 44, 23, 27, 'herb', x, 8, t + 90)
    return a


def purple_potato():
    a = Food()
    for x, y in ((48, -76), (80, -62), (56, -56)):
        disc(
            a,
            x,
            y + 14,
            28,
            9,
            ('#C78BEA', '#8238B4', '#4A1A70'),
            ('#B56A5A', '#7C3A3A', '#47202A'),
            k=0.62,
            inside=lambda x=x, y=y: a.line(el(x, y + 5, 17, 10), '#E3BDF6', 2.6, 0.7),
        )
    return a


def scallop_shell(a, x, y, r, c=CORAL):
    d = blob(
        [
            (x - r * 0.3, y + r * 0.62),
            (x - r, y + r * 0.1),
            (x - r * 0.94, y - r * 0.46),
            (x - r * 0.5, y - r * 0.76),
            (x, y - r * 0.86),
            (x + r * 0.5, y - r * 0.76),
            (x + r * 0.94, y - r * 0.46),
            (x + r, y + r * 0.1),
            (x + r * 0.3, y + r * 0.62),
        ]
    )
    a.cast(d, 2, 6, 4, 0.36)
    a.clay(
        d,
        c,
        soft=r * 0.2,
        inside=lambda: [
            a.line(f'M{n(x)} {n(y + r * 0.66)}L{n(x + u * r * 1.1)} {n(y - r * 0.9)}', c[0], r * 0.09, 0.75, 0.5)
            for u in (-1.1, -0.66, -0.22, 0.22, 0.66, 1.1)
        ],
    )


def scallops(raw, shells):
    a = Food()
    for x, y in ((-48, -24), (48, -24), (0, 6)):
        if shells:
            scallop_shell(a, x, y, 49, (CORAL, REEF, CORAL)[(x > 0) + (y > 0)])
        disc(
            a,
            x,
            y + 10,
            28,
            15,
            PEARL if raw else ('#F9C778', '#C97E34', '#7E4118'),
            ('#FFFFFF', '#FBEEDD', '#D2B69E'),
            k=0.58,
            wob=0.03,
            seed=x,
        )
        if not raw:
            a.flat(el(x - 7, y - 9, 9, 4), '#FFE9B8', 0.7, 2)
    return a


def caviar():
    a = Food()
    for x, y in ((-48, -38), (48, -38), (0, -8)):
        [bead(a, u, v, 6.2, None, ('#FFD08A', '#FF7A22', '#C23E0C')) for u, v in scatter(x, y, 15, 7, 10, x)]
        leaf(a, x + 4, y - 6, 17, 6, -50)
    return a


D.update(
    {
        'mahi': mahi(False),
        'mahi-raw': mahi(True),
        'mango-salsa': mango_salsa(),
        'pak-choi': pak_choi(),
        'purple-potato': purple_potato(),
        'scallops': scallops(False, True),
        'scallops-raw': scallops(True, False),
        'scallops-grill': scallops(False, False),
        'caviar': caviar(),
    }
)


# Rainbow ice: each syrup runs down its third of the snow

SNOW = 'M-62 -2C-74 -44 -50 -96 0 -98C50 -96 74 -44 62 -2Q0 22 -62 -2Z'


def snow():
    a = Food()
    a.drop(3, 50, 38, 9, 0.36, 5)
    a.clay(SNOW, ICE, soft=15, light=0.9, inside=lambda: specks(a, 0, -44, 60, 50, 70, '#FFFFFF', 3.4, 3, 0.95))
    cone = 'M-66 -8Q0 18 66 -8L36 46Q0 58 -36 46Z'
    a.cast(cone, 1, 4, 3, 0.3)
    a.vol(
        cone,
        PEARL,
        edge=8,
        inner=lambda a: [
            a.flat(f'M{x} -12L{n(x * 0.55)} 58H{n((x + 13) * 0.55)}L{x + 13} -12Z', '#FF8FB0' if x % 4 else '#5CCBE0', 0.9)
            for x in range(-66, 66, 26)
        ],
    )
    return a


def syrup(c, x0, x1, drip):
    a = Food()
    d = f'M{x0} -106H{x1}L{x1 + 3} {-18 + drip}Q{n((x0 + x1) / 2 + 7)} {4 + drip} {n((x0 + x1) / 2)} {-14 + drip}T{x0 - 3} {-20 + drip}Z'

    def colour():
        a.flat(d, a.lin([(0, c[0]), (0.5, c[1]), (1, c[2])], 0, 0, 0, 1), 0.93)
        a.flat(el((x0 + x1) / 2 - 5, -76, 8, 20), '#FFFFFF', 0.5, 3)
        specks(a, (x0 + x1) / 2, -50, (x1 - x0) / 2, 40, 24, '#FFFFFF', 2.4, x0, 0.5)

    within(a, SNOW, colour)
    return a


RED, YELLOW, BLUE = ('#FF9A9E', '#F5304E', '#B01240'), ('#FFF49A', '#FFCF22', '#E88A10'), ('#9AE6FF', '#1FA2F0', '#1656B8')
D.update(
    {
        'snow': snow(),
        'guava-syrup': syrup(RED, -76, -21, 2),
        'lilikoi-syrup': syrup(YELLOW, -22, 22, 9),
        'ocean-syrup': syrup(BLUE, 21, 76, 0),
    }
)


# The shake, in its own pineapple; (0, 0) is its foot.


def shake():
    a = Food()
    a.drop(2, 0, 44, 10, 0.36, 5)
    for t, l in ((-150, 44), (-30, 44), (-128, 58), (-52, 58)):
        leaf(a, math.cos(math.radians(t)) * 20, -104, l, 15, t)
    a.pipe('M16 -104L36 -168', REEF, 8)
    d = 'M-46 -96C-58 -60 -52 -16 -30 -2Q0 8 30 -2C52 -16 58 -60 46 -96Q0 -112 -46 -96Z'
    a.cast(d, 2, 6, 4, 0.3)

    def scales():
        for i in range(-8, 9):
            a.line(f'M{i * 17 - 60} -120l120 130M{i * 17 + 60} -120l-120 130', '#B4600F', 3.4, 0.6, 0.4)
        for i, (x, y) in enumerate((u * 17 + v % 2 * 8.5, -92 + v * 9) for v in range(11) for u in range(-3, 4)):
            a.flat(el(x, y, 2.4), '#7A9A2A', 0.6)

    a.clay(d, ('#FFE98A', '#F5AE28', '#B0600F'), soft=15, inside=scales)
    a.vol(el(0, -97, 45, 14), ('#FFF6C0', '#FFD65A', '#C98A1C'), edge=4)
    a.clay(el(0, -99, 37, 10), SHAKE, soft=5)
    swirl(a, -8, -96, 23, ('#FFFFFD', '#FFF8E0', '#E2CFA0'), 2)
    cherry(a, -8, -134, 9)
    umbrella(a, -34, -140, 25, -20)
    return a


D['pineapple-shake'] = shake()


# Ware


def shell_plate():
    a = Food()
    a.drop(3, 26, 100, 22, 0.36, 6)
    a.vol(el(0, 14, 100, 44), 'trim', edge=6)
    a.vol(
        el(0, 8, 96, 41),
        PEARL,
        edge=8,
        inner=lambda a: [
            a.line(f'M0 46L{n(math.cos(t) * 110)} {n(8 - math.sin(t) * 56)}', '#D9C2EC', 4, 0.6, 0.8)
            for t in (i * 0.3 for i in range(-1, 13))
        ],
    )
    return a


def sea_mat(w=80):
    a = Food()
    a.drop(3, 46, w * 0.96, 16, 0.32, 6)
    a.vol(el(0, 38, w, 25), 'trim', edge=5)
    a.vol(el(0, 35, w - 7, 21), SAND, edge=5)
    [a.flat(el(x, y, 2.4, 1.7), '#B98F55', 0.6) for x, y in scatter(0, 35, w - 14, 17, 22, 3)]
    return a


def shake_place():
    a = Food()
    a.drop(2, 8, 42, 11, 0.3, 5)
    a.vol(el(0, 2, 44, 16), 'trim', edge=4)
    a.vol(el(0, 0, 38, 12), LAGOON, edge=4)
    return a


D['shell-plate'], D['sea-mat'], D['ice-stand'], D['shake-place'] = shell_plate(), sea_mat(), sea_mat(58), shake_place()


# The rice cooker; (0, 0) is the middle of the rice.


def cooker():
    a = Food()
    a.drop(2, 104, 96, 13, 0.38, 7)
    a.vol(tub(0, -4, 104, 94, 104, 48, 34), 'paint', edge=15, flat=0.7, highlight=[(-86, 44, 5, 22, 5, 0.6)])
    a.vol(ring(0, -4, 107, 51, 12, 9), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, -3, 96, 42), ('#D8D2E6', '#9C92B8', '#5C5280'), edge=9)
    panel = rr(-38, 62, 76, 36, 14)
    a.vol(panel, PEARL, edge=5)
    a.ball(-16, 80, 8, 'leaf')
    a.ball(14, 80, 8, 'honey')
    return a


def cooker_lid():
    a = Food()
    d = 'M-106 2C-102 -44 -60 -62 0 -62C60 -62 102 -44 106 2Q0 56 -106 2Z'
    a.cast(d, 2, 7, 5, 0.38)
    a.vol(d, 'paint', edge=14, flat=0.7, highlight=[(-56, -34, 26, 7, -22, 0.6)])
    a.vol(rr(-32, -84, 64, 24, 11), 'trim', edge=6)
    scallop_shell(a, 0, -14, 24, PEARL)
    return a


D['rice-cooker'], D['rice-lid'] = cooker(), cooker_lid()


# The ice chest; (0, 0) is the middle of its opening, 420 wide. Three trays of fish lie in it.


def ice_chest():
    a = Food(640, 560)
    a.drop(3, 116, 218, 17, 0.38, 8)
    a.vol(
        rr(-222, 10, 444, 104, 30),
        'paint',
        edge=13,
        inner=lambda a: a.flat(
            'M-230 84'
            + 'Q-212 66 -194 84'
            + 'T-158 84T-122 84T-86 84T-50 84T-14 84T22 84T58 84T94 84T130 84T166 84T202 84T238 84V130H-230Z',
            '#FFFFFF',
            0.8,
        ),
    )
    a.vol(rr(-226, -88, 452, 140, 36), 'trim', edge=9, flat=0.5)
    a.hole(rr(-212, -76, 424, 112, 26), ('#DDF5FF', '#8CC9EC', '#3C82BE'), edge=12)
    a.vol(rr(-132, 58, 264, 26, 13), 'iron', edge=5)
    return a


def chest_ice():
    a = Food(640, 560)
    R = hsh(5)
    for x, y in [(-196 + i * 28 + j % 2 * 14, -58 + j * 20) for j in range(5) for i in range(15)]:
        cube(a, min(x, 196), y, R.uniform(25, 34), ICE, R.uniform(0, 90))
    return a


def chest_lid():
    a = Food(640, 560)
    d = rr(-216, -82, 432, 124, 28)
    a.cast(d, 1, 6, 5, 0.3)
    a.vol(d, ('#FFFFFF', '#DDF1FC', '#9CC8E8'), edge=12, flat=0.7)

    def frost():
        for x, y, r in ((-140, -20, 30), (0, -22, 34), (140, -20, 30), (-72, 18, 15), (74, 16, 15), (-196, 20, 14), (196, -56, 14)):
            snowflake(a, x, y, r)

    within(a, d, frost)
    a.vol(rr(-46, 24, 92, 17, 8), 'trim', edge=4)
    return a


def snowflake(a, x, y, r, c='#FFFFFF'):
    for t in range(0, 180, 60):
        u, v = math.cos(math.radians(t + 90)), math.sin(math.radians(t + 90))
        a.line(f'M{n(x - u * r)} {n(y - v * r)}L{n(x + u * r)} {n(y + v * r)}', c, r * 0.17)
        for s in (-1, 1):
            for k in (-1, 1):
                w = math.radians(t + 90 + k * 50)
                a.line(
                    f'M{n(x + s * u * r * 0.55)} {n(y + s * v * r * 0.55)}l{n(s * math.cos(w) * r * 0.34)} {n(s * math.sin(w) * r * 0.34)}',
                    c,
                    r * 0.13,
                )


def tray_of(fish, thawed):
    a = Food()
    a.drop(2, -4, 60, 9, 0.3, 4)
    a.vol(rr(-62, -58, 124, 56, 17), 'trim', edge=5)
    a.hole(rr(-55, -53, 110, 42, 12), ('#FFFFFF', '#DCEAF4', '#9DB6CC'), edge=6, opacity=0.4)
    if thawed:
        a.group(opacity=0.96)
    embed(a, D[fish], 0, -22, 0.86)
    if thawed:
        a.end()
        a.flat(el(0, -30, 58, 28), '#8A8A6A', 0.42, 4)
        pour(
            a,
            [(-58, -4), (-30, -12), (20, -12), (58, -4), (44, 12), (6, 8), (-20, 16)],
            ('#DDF6FF', '#8FD0F0', '#4A9AD0'),
            soft=6,
            opacity=0.85,
        )
        for x, y in ((-34, -46), (8, -54), (38, -40)):
            a.clay(f'M{x} {y - 11}Q{x + 10} {y + 3} {x} {y + 7}Q{x - 10} {y + 3} {x} {y - 11}Z', ('#EAFBFF', '#7CC8F0', '#2E86C8'), soft=4)
    return a


for raw in ('ahi', 'salmon', 'octopus'):
    D['tray-' + raw], D['thawed-' + raw] = tray_of(raw, False), tray_of(raw, True)
D['ice-chest'], D['chest-ice'], D['chest-lid'] = ice_chest(), chest_ice(), chest_lid()
D['cold-mark'] = drawn(lambda a: (a.flat(el(0, 0, 30), '#FFFFFF'), snowflake(a, 0, 0, 22, '#2C9AE8')))


def gauge(c):
    a = Food()
    a.vol(rr(-120, -9, 240, 18, 9), c, edge=4)
    return a


D['cold-bar'] = gauge(('#C6F4FF', '#2FB8F5', '#1670C0'))


def ice_bucket():
    a = Food()
    a.drop(2, -3, 66, 12, 0.38, 6)
    a.vol(tub(0, -100, 66, 54, 96, 24, 18), 'paint', edge=10, flat=0.7, highlight=[(-54, -56, 4, 22, 5, 0.6)])
    a.vol(ring(0, -100, 69, 27, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -100, 60, 20), 'iron', edge=5)
    R = hsh(2)
    for x, y in sorted(scatter(0, -112, 46, 18, 20, 3), key=lambda p: p[1]):
        cube(a, x, y, R.uniform(24, 31), ICE, R.uniform(0, 90))
    snowflake(a, 0, -46, 24)
    a.pipe('M20 -126L70 -178', 'steel', 12)
    a.vol(rr(54, -200, 34, 24, 10), 'honey', edge=4)
    return a


D['ice-bucket'] = ice_bucket()


# The pan on its clam-shell stove; (0, 0) is where the fish lies.


def pan(shut=False):
    a = Food()
    a.drop(2, 106, 90, 12, 0.38, 6)
    foot(a, -60, 92, 28, 18)
    foot(a, 60, 92, 28, 18)
    a.vol(
        rr(-95, 26, 190, 72, 30),
        'paint',
        edge=10,
        inner=lambda a: [a.line(f'M{x * 0.5} 110L{x} 20', '#FFFFFF', 5, 0.4, 0.8) for x in range(-90, 96, 30)],
    )
    knob(a, 0, 70, 12)
    a.pipe('M84 10L112 34', 'iron', 17)
    a.vol(el(0, -6, 100, 56), 'trim', edge=7)
    a.hole(el(0, -7, 90, 48), ('#8A84A6', '#55507A', '#2E2850'), edge=10)
    a.flat(el(-30, -28, 36, 9), '#FFFFFF', 0.22, 6)
    if shut:
        d = 'M-96 -6C-92 -62 -50 -82 0 -82C50 -82 92 -62 96 -6Q0 44 -96 -6Z'
        a.cast(d, 2, 6, 5, 0.4)
        a.vol(
            d,
            REEF,
            edge=14,
            flat=0.7,
            inner=lambda a: [a.line(f'M0 -90L{x} 30', '#FFFFFF', 5, 0.4, 1) for x in range(-120, 130, 40)],
            highlight=[(-46, -46, 22, 7, -24, 0.6)],
        )
        lock(a, 0, -16, 0.9)
    return a


D['sea-pan'], D['sea-pan-shut'], D['pan-glow'] = pan(), pan(True), drawn(lambda a: a.flat(el(0, -7, 84, 43), '#FF8A4A', 0.4, 7))


# The ice shaver and the blender, on their feet


def shaver():
    a = Food(560, 760)
    a.drop(2, -4, 96, 14, 0.38, 7)
    a.vol(rr(-98, -38, 196, 38, 16), 'trim', edge=7)
    a.vol(rr(-88, -262, 40, 236, 14), 'paint', edge=8)
    a.vol(rr(48, -262, 40, 236, 14), 'paint', edge=8)
    a.vol(rr(-98, -290, 196, 56, 24), 'paint', edge=10)
    a.vol(rr(-56, -182, 112, 30, 10), 'trim', edge=6)
    a.vol(rr(-12, -240, 24, 30, 6), 'steel', edge=4)
    cube(a, 0, -206, 66, ICE, 20, soft=0.14)
    a.gloss(-16, -232, 12, 5)
    snowflake(a, 0, -262, 17)
    return a


def wheel():
    a = Food()
    a.cast(ring(0, 0, 42, 42, 11), 2, 5, 3, 0.12)
    for t in (0, 60, 120):
        a.group(f'rotate({t})')
        a.pipe('M-36 0H36', 'trim', 8)
        a.end()
    a.pipe(el(0, 0, 38), CORAL, 12)
    a.ball(0, 0, 11, 'honey')
    a.ball(0, -38, 12, 'honey')
    return a


def flurry():
    a = Food()
    for x, y in scatter(0, 46, 40, 44, 30, 2):
        a.flat(el(x, y, 6, 5), '#FFFFFF', 0.95)
    a.clay(blob([(-46, 104), (-30, 80), (0, 70), (30, 80), (46, 104), (0, 112)]), ICE, soft=6)
    return a


def blender():
    a = Food(560, 760)
    a.drop(2, -4, 92, 14, 0.38, 7)
    a.vol(poly([(-70, -106), (70, -106), (92, -10), (-92, -10)], 22), 'paint', edge=11)
    a.vol(rr(-94, -26, 188, 26, 12), 'trim', edge=6)
    for x, c in ((-34, 'leaf'), (0, 'honey'), (34, 'tomato')):
        a.ball(x, -58, 12, c)
    jar_ = 'M-78 -340H78L60 -112H-60Z'
    a.cast(jar_, 2, 7, 5, 0.3)
    a.flat(jar_, '#DDF3FB', 0.75)
    a.vol(rr(-66, -122, 132, 24, 9), 'trim', edge=5)
    a.pipe('M74 -316H104Q118 -316 114 -296L100 -176Q98 -162 84 -162H66', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 13)
    return a


def blend():
    a = Food(560, 760)
    d = 'M-70 -284Q-40 -302 0 -286T70 -288L59 -122H-59Z'

    def chunks():
        for x, y, c in (
            (-34, -246, 'pineapple'),
            (24, -226, 'mango'),
            (-10, -190, 'pineapple'),
            (36, -166, 'pineapple'),
            (-38, -158, 'mango'),
        ):
            cube(a, x, y, 22, c, x)
        for i in range(3):
            a.line(f'M-60 {-250 + i * 44}Q0 {-228 + i * 44} 60 {-252 + i * 44}', '#FFFFFF', 6, 0.55, 1.4)

    return a.clay(d, SHAKE, soft=13, inside=chunks)


def blender_front():
    a = Food(560, 760)
    glass(a, 'M-78 -340H78L60 -112H-60Z', 8, 0.06, highlight=[streak(-66, -320, 14, 170, -0.1)])
    a.vol(rr(-86, -364, 172, 32, 14), 'paint', edge=8)
    a.vol(rr(-28, -384, 56, 26, 10), 'trim', edge=5)
    return a


D.update(
    {
        'ice-shaver': shaver(),
        'shaver-wheel': wheel(),
        'flurry': flurry(),
        'blender': blender(),
        'blend': blend(),
        'blender-front': blender_front(),
    }
)


# What the player taps

W = 154
D['supply-poke-bowl'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [
        frill(a, x + u, y + v, 27, 19, ('lime', 'herb')[i % 2], i, 8, u)
        for i, (u, v) in enumerate(((-34, -8), (0, -22), (34, -8), (-16, 0), (18, 2)))
    ],
)
D['supply-avocado'] = filled(
    crate, W, lambda a, x, y, rx, ry: [half_avocado(a, x + u, y + v, 0.92) for u, v in ((-32, -6), (32, -6), (0, 4))]
)
D['supply-edamame'] = filled(
    bowl,
    W,
    lambda a, x, y, rx, ry: [
        bead(a, u, v - 8 * (1 - ((u - x) / rx) ** 2), 12, 9, ('#E8FFA8', '#9ADB4A', '#4C8F2C'), u * 3)
        for u, v in scatter(x, y, rx * 0.84, ry * 0.76, 26, 3)
    ],
    c=CORAL,
    h=0.42,
)
D['supply-wakame'] = filled(bowl, W, lambda a, x, y, rx, ry: embed(a, D['wakame'], x, y + 66, 1.18), c=PEARL, h=0.42)
D['supply-mahi'] = filled(chest, W, lambda a, x, y, rx, ry: [embed(a, D['mahi-raw'], x, y + v, 0.52, t) for v, t in ((4, -6), (22, 5))])
D['supply-mango-salsa'] = filled(
    bowl,
    W,
    lambda a, x, y, rx, ry: dice(
        a, x, y + 2, rx * 0.86, ry * 0.78, 17, 50, ['mango', 'pineapple', ('#FF8C7A', '#EE3A3A', '#A81830'), 'mango', 'lime'], 16, 4
    ),
    c=LAGOON,
    h=0.42,
)
D['supply-pak-choi'] = filled(
    crate,
    W,
    lambda a, x, y, rx, ry: [
        (
            a.pipe(f'M{n(x + u)} {n(y + 22)}V{n(y - 4)}', ('#FFFFFF', '#EAF6D8', '#A9CC84'), 24),
            frill(a, x + u, y - 20, 25, 25, 'herb', u, 9, u),
        )
        for u in (-36, 0, 36)
    ],
)
D['supply-purple-potato'] = filled(
    basket,
    W,
    lambda a, x, y, rx, ry: [
        roast(a, x + u, y + v, 25, 17, u, ('#C99AB8', '#8A4A7A', '#4E2248'), u) for u, v in ((-32, -8), (30, -12), (0, 4))
    ],
)
D['supply-scallops'] = filled(
    chest,
    W,
    lambda a, x, y, rx, ry: [scallop_shell(a, x + u, y + v, 25, c) for u, v, c in ((-34, 0, CORAL), (34, 0, REEF), (0, 10, CORAL))],
    seed=6,
)
D['supply-caviar'] = filled(
    jar,
    150,
    lambda a, x, y, r, h: [
        bead(a, u, v, 9, None, ('#FFD08A', '#FF7A22', '#C23E0C')) for u, v in scatter(x, y + h * 0.5, r, h * 0.6, 90, 3)
    ],
)


def syrup_bottle(c, fruit):
    a = Food()
    bottle(a, c, 'honey', 'paper', 76, 158)
    fruit(a)
    return a


D['supply-guava-syrup'] = syrup_bottle(RED, lambda a: strawberry(a, 0, -62, 14))
D['supply-lilikoi-syrup'] = syrup_bottle(YELLOW, lambda a: citrus(a, 0, -56, 17, 'orange', 1, 0, 12))
D['supply-ocean-syrup'] = syrup_bottle(
    BLUE, lambda a: (a.line('M-18 -52Q-9 -66 0 -54T18 -56', BLUE[1], 7), a.line('M-16 -40Q-8 -52 0 -42T16 -44', BLUE[2], 6))
)


# The reef behind the glass


def coral(a, x, y, h, c, seed):
    R = hsh(seed)

    def branch(u, v, length, turn, w):
        p, q = u + math.cos(turn) * length, v + math.sin(turn) * length
        a.pipe(f'M{n(u)} {n(v)}L{n(p)} {n(q)}', c, w)
        if w > 8:
            for s in (-1, 1):
                branch(p, q, length * R.uniform(0.66, 0.8), turn + s * R.uniform(0.3, 0.6), w * 0.7)

    branch(x, y, h, -math.pi / 2, h * 0.34)


def reef(a):
    for x, w in ((-250, 60), (-90, 40), (80, 70), (240, 44)):
        a.flat(f'M{x} -200L{x + w} -200L{x + w - 90} 200H{x - 150}Z', '#FFFFFF', 0.13, 8)
    a.flat(
        blob([(-350, 220), (-340, 134), (-210, 112), (-60, 142), (90, 118), (230, 140), (350, 112), (350, 220)]),
        a.lin([(0, SAND[0]), (1, SAND[1])], 0, 0, 0, 1),
    )
    coral(a, -232, 146, 50, CORAL, 2)
    coral(a, 208, 156, 56, REEF, 5)
    coral(a, -90, 160, 32, ('#FFE38A', '#F8B432', '#C0761A'), 8)
    for x in (70, 92, 112):
        a.pipe(f'M{x} 170C{x - 26} 110 {x + 28} 70 {x - 4} 10', ('#8FE0B0', '#1F9A6C', '#0B5A48'), 13)
    scallop_shell(a, 20, 176, 26, PEARL)
    [
        a.line(el(x, y, r), '#FFFFFF', 3, 0.8)
        for x, y, r in ((-20, 60, 9), (-6, 20, 6), (-26, -30, 11), (270, 30, 8), (258, -20, 5), (-290, -60, 9))
    ]


D['reef'] = sea_view(('#4FC9E6', '#2497CC', '#1A64A8'), ('#1F86C0', '#164F96'), reef, PEARL)


def little_fish(c, band):
    a = Food()
    a.group('scale(.62)')
    tail = blob([(44, 0), (80, -32), (74, 0), (80, 32)])
    a.clay(tail, c, soft=7)
    a.clay(blob([(-20, -30), (6, -56), (30, -26)]), c, soft=6)
    a.clay(
        blob([(-66, 2), (-34, -34), (14, -36), (52, 0), (14, 36), (-34, 34)]),
        c,
        soft=13,
        inside=lambda: [a.line(f'M{x} -50Q{x - 12} 0 {x} 50', band, 13, 0.95) for x in (-22, 18)],
    )
    a.flat(el(-42, -8, 9), '#FFFFFF')
    a.flat(el(-44, -7, 5.4), '#2B1C3A')
    return a.end()


D['clownfish'], D['tang'] = (
    little_fish(('#FFB27A', '#FF6E22', '#C23A12'), '#FFFFFF'),
    little_fish(('#8AC8FF', '#2A6AE8', '#1A2F96'), '#FFE03A'),
)


def coral_lamp():
    a = Food(560, 700)
    a.drop(2, -3, 62, 12, 0.36, 6)
    a.vol(blob([(-60, -6), (-40, -40), (0, -50), (44, -38), (62, -6), (0, 6)]), SAND, edge=9)
    coral(a, -12, -40, 62, CORAL, 11)
    coral(a, 26, -36, 36, REEF, 4)
    scallop_shell(a, 24, -14, 22, PEARL)
    return a


D['coral-piece'] = coral_lamp()


def shells():
    return hung(
        lambda a, i, x: starfish(a, 0, 22, 27, i * 31) if i % 2 else scallop_shell(a, 0, 18, 29, (CORAL, PEARL, REEF)[i // 2 % 3]), 74, ROPE
    )


def starfish(a, x, y, r, turn):
    d = blob(
        [
            (
                x + math.cos(math.radians(t + turn)) * r * (1.1 if i % 2 == 0 else 0.48),
                y + math.sin(math.radians(t + turn)) * r * (1.1 if i % 2 == 0 else 0.48),
            )
            for i, t in enumerate(range(0, 360, 36))
        ],
        0.35,
    )
    a.cast(d, 2, 5, 3, 0.3)
    a.clay(d, ('#FFE08A', '#FFA83A', '#D0621C'), soft=7, inside=lambda: specks(a, x, y, r * 0.8, r * 0.8, 16, '#FFF6D0', 2.4, 3, 0.9))


D['shells'] = shells()

save_restaurant('024-coral-reef', D, sys.argv[1:])
