"""What the kitchens of Venice have in common: brass, glasses, taps, bowls of toppings."""

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import rr
from clay.ramps import SHADE
from food.cookshop import filled
from food.shapes import scatter
from food.station import lock
from food.ware import embed

BRASS = ('#FFEBA0', '#E9B23E', '#A06E1C')
MARBLE = ('#FFFFFF', '#EFE9F2', '#B9AECB')
CRYSTAL = ('#FFFFFF', '#CDE9F6', '#7DB2D6')
OLIVE = ('#7C6690', '#3E2C52', '#1E142C')
COCOA = ('#B57A52', '#7E4A30', '#4A2820')


def heap(a, x, y, rx, ry, count, one, seed=1):
    """Calls one(x, y, i) for the pieces of a mound, the far ones first."""
    spots = sorted(scatter(x, y, rx, ry, count, seed), key=lambda spot: spot[1])
    for i, (u, v) in enumerate(spots):
        one(u, v - 16 * (1 - ((u - x) / rx) ** 2), i)


def heaped(ware, width, count, one, **how):
    return filled(
        ware, width, lambda a, x, y, rx, ry: heap(a, x, y + 6, rx * 0.74, ry * 0.62, count, lambda u, v, i: one(a, u, v, i)), **how
    )


def spouts(a, y, step, colour=BRASS):
    for x in (-step, 0, step):
        a.vol(rr(x - 9, y - 28, 18, 30, 6), colour, edge=4)
        a.ball(x, y - 30, 14, colour)


def drip_tray(a, half):
    a.drop(2, -4, half + 8, 16, 0.4, 8)
    a.box(-half, -62, half * 2, 62, 36, 'trim', r=14)
    for x in range(-half + 30, half - 20, 20):
        a.line(f'M{x} -52v16', SHADE, 4, 0.22)


def niche(a, x, y, w, h):
    """A dark opening with a round top; y is its sill."""
    a.hole(arch(x, y, w, h), ('#5A3A4E', '#38222F', '#1E1220'), edge=10)


def arch(x, y, w, h, rise=0.42):
    r = w * rise
    return f'M{n(x - w / 2)} {n(y)}V{n(y - h + r)}A{n(w / 2)} {n(r)} 0 0 1 {n(x + w / 2)} {n(y - h + r)}V{n(y)}Z'


def shut(art, y=-10, lid=None):
    """The same machine, not bought yet."""
    a = Food()
    embed(a, art)
    if lid:
        embed(a, lid)
    lock(a, 0, y, 1)
    return a
