"""Serving bowls that are part of their dish, and small helpers of the restaurants that use them."""
from food.station import lock
from food.ware import *
from kitchen.parts import foot, glass, knob, streak

CHINA = ('#FFFFFF', '#F1F3F8', '#A9B2CC')
BAMBOO = ('#FBE3A6', '#E5B868', '#A9772F')
DARK_WOOD = ('#B07A48', '#80502C', '#4E2C1A')
SILVER = ('#FFFFFF', '#CDD6E4', '#7D89A3')
GREENS = ('#B4EE7C', '#4DB648', '#1F7040')
FLAME = ('#FFF3A0', '#FFA62E', '#F0482E')


def clipped(a, outline, draw):
    a.add(f'<g clip-path="{a.clip(outline)}">'); draw(); a.end()
    return a


def dish_bowl(r, colour, inside=CHINA, fill=None, pattern=None, rim=None):
    """The opening lies about (0, -24), the foot at y 50."""
    a = Food(); ry = r * .5; a.drop(3, 50, r * .62, 11, .36, 5)
    a.vol(rr(-r * .4, 34, r * .8, 20, 9), colour, e=4)
    a.vol(basin(0, -24, r, 56, ry, .46), colour, e=11, flat=.7, inner=pattern, hi=[(-r * .7, 16, 4, 10, -30, .5)])
    a.vol(el(0, -24, r, ry), rim or inside, e=4); opening = el(0, -24, r - 7, ry - 5); a.hole(opening, inside, e=10, o=.45)
    if fill: clipped(a, opening, lambda: fill(a, 0, -21, r - 10, ry - 8))
    return a


def supply(ware, width, fill, **how):
    a = Food(520, 460); ware(a, width, fill, **how)
    return a


def pile(piece, count, lift=10, seed=2):
    """Fills a container with pieces that draw themselves at (x, y)."""
    return lambda a, x, y, rx, ry: [piece(a, u, v - lift * (1 - abs(u - x) / rx)) for u, v in scatter(x, y + 4, rx * .8, ry * .74, count, seed)]


def drawn(draw, *how):
    a = Food(); draw(a, *how)
    return a


def stamped(*layers):
    """One drawing of several: (drawing, x, y, scale)."""
    a = Food(700, 700)
    for layer in layers: embed(a, *layer)
    return a


def flames(half, tall=34):
    a = Food()
    for i, x in enumerate(range(-half, half + 1, 20)):
        top = tall * (1 if i % 2 else .7)
        a.flat(f'M{x - 11} 0Q{x - 13} {n(-top * .5)} {x} {n(-top)}Q{x + 14} {n(-top * .5)} {x + 11} 0Q{x} 8 {x - 11} 0Z', a.lin([(0, FLAME[2]), (.5, FLAME[1]), (1, FLAME[0])], 0, 0, 0, 1))
    return a


def froth(rx, ry, colour, count=16):
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 0, rx, ry, count, 3)): bead(a, x, y, 4 + i * 7 % 5, 3 + i * 7 % 4, colour)
    return a


def shut(body, outline, colour='trim', at=(0, -6)):
    """A machine under its cover, not bought yet."""
    a = stamped((body,)); a.cast(outline, 2, 6, 5, .4); a.vol(outline, colour, e=16, flat=.7, hi=[(-36, at[1] - 24, 24, 7, -14, .55)]); lock(a, *at, .9)
    return a


def ring_of_onion(a, x, y, r=8):
    a.line(el(x, y + 2, r, r * .7), GREENS[2], 5); a.line(el(x, y, r, r * .7), GREENS[0], 4.4)


def view(sky, draw, frame=DARK_WOOD):
    """A window that takes the place of the room's; (0, 0) is its middle."""
    a = Food(900, 800); pane = rr(-330, -190, 660, 380, 26)
    a.vol(rr(-356, -214, 712, 432, 36), frame, e=9); a.flat(pane, a.lin(list(zip((0, .6, 1), sky)), 0, 0, 0, 1))
    return clipped(a, pane, lambda: draw(a))
