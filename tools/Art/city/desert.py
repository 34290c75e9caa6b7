"""What stands in Mexico's dry north."""

from city.works import Site, form, spread
from clay.map import SHADE


@form
def mesa(c, wide=520, high=300):
    """A table of rock in red and golden layers, with cactuses at its foot."""
    s, half = Site(wide, high + 40, shadow=0), wide / 2 - 14

    def layers():
        for i, colour in enumerate(('sandstone', 'tile', 'straw', 'tile', 'sandstone')):
            y = high * (0.34 + i * 0.13)
            s.rod([(-half, y), (-half * 0.4, y + 9), (half * 0.2, y - 5), (half, y + 7)], colour, high * 0.045, 0.75, True)
        for i, x in enumerate(spread(9, wide * 0.7)):
            s.flat(s.corners([(x + 5, high), (x * 1.2 + 20, 0), (x * 1.2 - 8, 0)], 6), SHADE, 0.13 + 0.05 * (i % 2))
        s.flat(s.corners([(half * 0.34, high), (half, high), (half, 0), (half * 0.5, 0)], 8), SHADE, 0.12)

    s.twin(0, [(half, 0, 20), (half * 0.8, high * 0.3, 26), (half * 0.68, high * 0.36, 12), (half * 0.62, high, 16)], c, inside=layers)
    s.ball(0, high - 2, half * 0.6, 'sandstone', 13)
    for i, x in enumerate(spread(7, wide * 0.86)):
        if i % 3:
            s.ball(x, 14, 27, ('leaf', 'tree')[i % 2], 19)
        else:
            cactus(s, x, 2, 62 + i * 4)
    return s


def cactus(s, x, y, high, bloom='pink'):
    for side, low, top in (-1, 0.34, 0.72), (1, 0.46, 0.86):
        s.rod(
            [(x, y + high * low), (x + side * high * 0.25, y + high * low), (x + side * high * 0.25, y + high * top)], 'pine', high * 0.15
        )
        s.ball(x + side * high * 0.25, y + high * top, high * 0.08, bloom)
    s.box(
        x,
        y,
        high * 0.2,
        high,
        'leaf',
        high * 0.1,
        inside=lambda: [s.rod([(x + dx * high, y), (x + dx * high, y + high)], 'pine', 2.5, 0.6) for dx in (-0.04, 0.04)],
    )
    s.ball(x, y + high, high * 0.09, bloom)


@form
def saguaro(bloom='pink'):
    """Tall cactuses in flower, round ones and a red stone."""
    s = Site(220, 250)
    cactus(s, -24, 4, 206, bloom)
    cactus(s, 56, 2, 118, 'honey')
    s.ball(-78, 16, 30, 'rust', 20)
    for x, r in (8, 19), (88, 15):
        s.ball(x, r, r, 'leaf')
        for dx in -0.4, 0, 0.4:
            s.rod([(x + dx * r, 4), (x + dx * r, r * 1.8)], 'pine', 2.5, 0.6)
        s.ball(x, r * 2, 7, bloom, 5)
    return s


@form
def rock_arch(c='tile'):
    """The wind has made a gate of it."""
    s = Site(420, 290, shadow=0.46)
    s.soft(
        [
            (-186, 0),
            (-178, 92),
            (-130, 188),
            (-40, 240),
            (60, 236),
            (142, 176),
            (178, 84),
            (188, 0),
            (104, 0),
            (98, 74),
            (60, 140),
            (-4, 156),
            (-66, 130),
            (-96, 66),
            (-98, 0),
        ],
        c,
    )
    for y, x0, x1 in (200, -96, 106), (218, -64, 84), (60, -176, -108), (92, -168, -100), (60, 108, 176), (92, 102, 170):
        s.rod([(x0, y), ((x0 + x1) / 2, y + 7), (x1, y)], 'straw', 8, 0.65, True)
    for x in -140, 146:
        s.ball(x, 8, 44, 'rust', 17)
    cactus(s, 186, 0, 74)
    return s


@form
def hacienda(wall, trim='tomato'):
    """A long white house behind arches, with a bell and a well."""
    s = Site(340, 250)
    s.box(0, 120, 74, 92, wall, (34, 34, 4, 4))
    s.flat(s.arched(0, 150, 30, 44), 'dark')
    s.ball(0, 166, 11, 'gold')
    s.box(0, 0, 300, 112, wall, 9)
    s.roof('hip', 0, 108, 296, 'tile', 36)
    s.arcade(0, 0, 288, 6, 74, frame='white', c=trim)
    for x in -142, 142:
        s.ball(x, 14, 21, 'rose', 15)
    s.bunting(-140, 140, 108)
    return s
