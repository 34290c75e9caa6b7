"""What only the festivals' lands have."""

import math

from city.works import Site, deep, form, spread
from clay.map import RAMP

RAMP.update(
    frost=('#DCE9FF', '#A9C0F0', '#7388CC'),
    canyon=('#FFB680', '#E87C4C', '#A8453F'),
    mauve=('#E9C0D8', '#C98BB0', '#93588A'),
    cocoa=('#C08A66', '#8A5640', '#54302E'),
)


@form
def steam_train(engine, trim, load='passengers'):
    """It runs to the left; the chimney stands 332 left of the middle."""
    s = Site(820, 150, shadow=0.46)
    s.box(-320, 18, 136, 46, engine, 20)
    s.box(-238, 18, 66, 92, engine, 8)
    s.box(-238, 104, 84, 14, trim, 6)
    s.pane(-240, 58, 30, 30, lit=True)
    s.taper(-352, 60, 18, 30, 42, trim)
    s.ball(-296, 68, 15, 'gold')
    s.ball(-390, 40, 9, 'honey')
    s.shape([(-420, 8), (-384, 8), (-384, 30)], trim, 3)
    for i, x in enumerate((-108, 72, 252)):
        s.rod([(x - 112, 24), (x - 70, 24)], 'dark', 7)
        if load == 'gifts':
            for j, dx in enumerate((-44, 4, 48)):
                c, ribbon, h = (('tomato', 'gold'), ('leaf', 'white'), ('sea', 'gold'), ('plum', 'honey'))[(i + j) % 4] + (
                    38 + 12 * (j % 2),
                )
                s.box(x + dx, 50, 44, h, c, 6)
                s.box(x + dx, 50, 9, h, ribbon, 2)
                s.ball(x + dx - 7, 54 + h, 8, ribbon, 6)
                s.ball(x + dx + 7, 54 + h, 8, ribbon, 6)
            s.box(x, 18, 154, 44, (engine, trim)[i % 2], 10)
        else:
            s.box(x, 18, 156, 78, (trim, engine)[i % 2], 10)
            s.panes(x, 48, 146, 4, w=22, h=28, frame='cream')
            s.box(x, 92, 168, 13, 'dark', 6)
    for x in (-366, -320, -268, -224, -154, -62, 26, 118, 206, 298):
        s.ball(x, 14, 16, 'dark')
        s.ball(x, 14, 8, 'gold')
    return s


@form
def snug(wall, door, roof='rust'):
    """A cottage deep in snow."""
    s = Site(220, 230)
    s.box(56, 128, 26, 66, 'rust', 4)
    s.ball(56, 196, 18, 'snow', 9)
    s.twin(0, [(80, 0), (80, 96), (0, 166)], wall, inside=lambda: s.bands(0, 14, 170, 170, 15, deep(wall), 3, 0.35))
    s.pane(0, 100, 30, 30, 'arch')
    s.gate(-34, 0, 40, 66, door, frame='white')
    s.pane(36, 26, 38, 36)
    s.shape([(-104, 84), (0, 186), (104, 84), (94, 72), (0, 160), (-94, 72)], roof)
    edge = [(-112, 92), (-66, 118), (-50, 146), (-22, 152), (0, 176), (22, 152), (50, 146), (66, 118), (112, 92)]
    s.shape(edge + [(0, 214, 22)], 'snow', 12)
    for i, x in enumerate(spread(7, 170)):
        s.ball(x, 96 + (85 - abs(x)) * 0.84 - 12, 6, ('tomato', 'gold', 'leaf', 'sea')[i % 4])
    s.ball(-88, 4, 26, 'snow', 12)
    s.ball(84, 4, 30, 'snow', 13)
    return s


@form
def corral(c='wood'):
    """A piece of fence with horses behind it."""
    from city.sights import horse

    s = Site(420, 170, shadow=0.4)
    for x, coat in (-96, 'brown'), (60, 'ochre'):
        horse(s, x, 12, coat, 0.9)
    for x in spread(6, 400):
        s.box(x, 0, 13, 66, c, 4)
    for y in 20, 46:
        s.box(0, y, 390, 11, c, 5)
    return s


@form
def mine(rock='canyon'):
    s = Site(380, 290, shadow=0.46)
    s.soft([(-178, 0), (-160, 120), (-96, 212), (10, 258), (110, 204), (168, 108), (180, 0), (0, -8)], rock)
    s.gate(0, 0, 120, 116, 'dark')
    for x in -62, 62:
        s.box(x, 0, 20, 124, 'wood', 4)
    s.box(0, 116, 166, 24, 'wood', 6)
    s.box(0, 146, 96, 32, 'honey', 6)
    s.rod([(-28, 162), (28, 162)], 'bark', 8)
    for x in -40, -14, 12:
        s.ball(x, 52, 15, 'gold')
    s.taper(-14, 12, 76, 96, 38, 'steel')
    for x in -36, 10:
        s.ball(x, 10, 11, 'dark')
    return s


@form
def rose_bed(*colours):
    """A long bed of one or more colours of tulips, for the edges of paths."""
    s = Site(260, 80, shadow=0.46)
    s.ball(0, 16, 120, 'tree', 18)
    for i, x in enumerate(spread(13, 226)):
        s.ball(x, 24 + 14 * (i % 2), 11, colours[i % len(colours)], 12)
    return s


@form
def sweet_peak(c, icing):
    """A mountain of ice cream."""
    s = Site(760, 470, shadow=0)
    for x, half, high, a, b in (200, 180, 250, icing, 'white'), (-180, 200, 290, icing, 'white'), (0, 250, 430, c, icing):

        def frosting():
            drips = [(px, high * (0.5 + 0.1 * (i % 2))) for i, px in enumerate(spread(7, half * 1.9, x))]
            s.soft(drips + [(x + half * 1.1, high * 1.1), (x - half * 1.1, high * 1.1)], b)
            for i in range(11):
                px, py = x + half * 0.7 * math.sin(i * 2.4), high * (0.56 + 0.36 * (i * 0.618 % 1))
                s.rod([(px, py), (px + 12, py + 9 * (-1) ** i)], ('honey', 'sea', 'tomato', 'white')[i % 4], 8)

        s.soft(
            [
                (x - half, 0),
                (x - half * 0.84, high * 0.4),
                (x - half * 0.46, high * 0.86),
                (x, high),
                (x + half * 0.46, high * 0.86),
                (x + half * 0.84, high * 0.4),
                (x + half, 0),
                (x, -8),
            ],
            a,
            frosting,
        )
    for i, x in enumerate(spread(12, 700)):
        s.ball(x, 14, 26, ('white', 'pink')[i % 2], 18)
    s.ball(0, 448, 20, 'tomato')
    return s
