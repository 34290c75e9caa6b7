"""Serving bowls that are part of their dish, and small helpers of the restaurants that use them."""

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import basin, el, rr
from food.shapes import bead, scatter
from food.station import lock
from food.ware import embed

CHINA = ('#FFFFFF', '#F1F3F8', '#A9B2CC')
BAMBOO = ('#FBE3A6', '#E5B868', '#A9772F')
DARK_WOOD = ('#B07A48', '#80502C', '#4E2C1A')
SILVER = ('#FFFFFF', '#CDD6E4', '#7D89A3')
GREENS = ('#B4EE7C', '#4DB648', '#1F7040')
FLAME = ('#FFF3A0', '#FFA62E', '#F0482E')


def clipped(a, outline, draw):
    a.add(f'<g clip-path="{a.clip(outline)}">')
    draw()
    a.end()
    return a


def dish_bowl(r, colour, inside=CHINA, fill=None, pattern=None, rim=None):
    """The opening lies about (0, -24), the foot at y 50."""
    a = Food()
    ry = r * 0.5
    a.drop(3, 50, r * 0.62, 11, 0.36, 5)
    a.vol(rr(-r * 0.4, 34, r * 0.8, 20, 9), colour, edge=4)
    a.vol(basin(0, -24, r, 56, ry, 0.46), colour, edge=11, flat=0.7, inner=pattern, highlight=[(-r * 0.7, 16, 4, 10, -30, 0.5)])
    a.vol(el(0, -24, r, ry), rim or inside, edge=4)
    opening = el(0, -24, r - 7, ry - 5)
    a.hole(opening, inside, edge=10, opacity=0.45)
    if fill:
        clipped(a, opening, lambda: fill(a, 0, -21, r - 10, ry - 8))
    return a


def supply(ware, width, fill, **how):
    a = Food(520, 460)
    ware(a, width, fill, **how)
    return a


def pile(piece, count, lift=10, seed=2):
    """Fills a container with pieces that draw themselves at (x, y)."""
    return lambda a, x, y, rx, ry: [
        piece(a, u, v - lift * (1 - abs(u - x) / rx)) for u, v in scatter(x, y + 4, rx * 0.8, ry * 0.74, count, seed)
    ]


def drawn(draw, *how):
    a = Food()
    draw(a, *how)
    return a


def stamped(*layers):
    """One drawing of several: (drawing, x, y, scale)."""
    a = Food(700, 700)
    for layer in layers:
        embed(a, *layer)
    return a


def flames(half, tall=34):
    a = Food()
    for i, x in enumerate(range(-half, half + 1, 20)):
        top = tall * (1 if i % 2 else 0.7)
        a.flat(
            f'M{x - 11} 0Q{x - 13} {n(-top * 0.5)} {x} {n(-top)}Q{x + 14} {n(-top * 0.5)} {x + 11} 0Q{x} 8 {x - 11} 0Z',
            a.lin([(0, FLAME[2]), (0.5, FLAME[1]), (1, FLAME[0])], 0, 0, 0, 1),
        )
    return a


def froth(rx, ry, colour, count=16):
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 0, rx, ry, count, 3)):
        bead(a, x, y, 4 + i * 7 % 5, 3 + i * 7 % 4, colour)
    return a


def shut(body, outline, colour='trim', at=(0, -6)):
    """A machine under its cover, not bought yet."""
    a = stamped((body,))
    a.cast(outline, 2, 6, 5, 0.4)
    a.vol(outline, colour, edge=16, flat=0.7, highlight=[(-36, at[1] - 24, 24, 7, -14, 0.55)])
    lock(a, *at, 0.9)
    return a


def ring_of_onion(a, x, y, r=8):
    a.line(el(x, y + 2, r, r * 0.7), GREENS[2], 5)
    a.line(el(x, y, r, r * 0.7), GREENS[0], 4.4)


def view(sky, draw, frame=DARK_WOOD):
    """A window that takes the place of the room's; (0, 0) is its middle."""
    a = Food(900, 800)
    pane = rr(-330, -190, 660, 380, 26)
    a.vol(rr(-356, -214, 712, 432, 36), frame, edge=9)
    a.flat(pane, a.lin(list(zip((0, 0.6, 1), sky)), 0, 0, 0, 1))
    return clipped(a, pane, lambda: draw(a))
