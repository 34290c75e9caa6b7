"""The harbour grill's own: its roaster, and the cheesecake in its tin."""

import sys

from clay.food import Food, save_restaurant
from clay.outlines import can, cut, el, ring, rr
from food.station import K, lock
from kitchen.parts import chamber, foot, glass, handle, knob, streak

WINDOW = (-82, -74, 164, 124, 24)


def roaster(shut=False, door=False, glow=False):
    """Roasting oven cell with a glass door; (0, 0) is the middle of the rack."""
    a = Food()
    a.group(f'scale({K})')
    x, y, w, h = -103, -128, 206, 256
    d = rr(*WINDOW)
    if glow:
        a.flat(d, a.rad([(0, '#FFF3B0', 0.95), (0.5, '#FFB23E', 0.85), (1, '#F0523D', 0.6)], 0.5, 0.1, 0.95))
        a.line('M-58 -64H58', '#FFF8EA', 7, 0.95, 2.5)
        return a.end()
    if door:
        f = rr(-90, -82, 180, 142, 30)
        a.vol(f + cut(-70, -62, 140, 96, 18), 'trim', edge=7, rule='evenodd')
        glass(a, rr(-70, -62, 140, 96, 18), 7, 0.16, '#DDF3FB', [streak(-46, -70, 26, 116), streak(-8, -70, 10, 116)])
        handle(a, -44, 40, 88, 'paint', 14)
        return a.end()
    a.drop(2, 128, 98, 14, 0.36, 7)
    foot(a, -66, 114, 40, 20)
    foot(a, 66, 114, 40, 20)
    a.box(x, y, w, h, 34, 'paint', r=34, edge=12)
    f = rr(-92, -84, 184, 146, 32)
    a.cast(f, 2, 5, 5, 0.35)
    a.vol(f, 'trim', edge=9)
    chamber(a, d, *WINDOW[:4])
    for yy in (28, 36):
        a.line(f'M-76 {yy}H76', '#E4DCF4' if yy == 28 else '#2B2145', 5 if yy == 28 else 4, 0.9)
    knob(a, -40, 92, 14, turn=-40)
    a.hole(rr(-14, 80, 74, 24, 12), 'iron', edge=5)
    for i in range(3):
        a.flat(el(4 + i * 19, 92, 4.6), '#FFD978', 0.9)
    if shut:
        l = rr(-88, -80, 176, 138, 30)
        a.cast(l, 2, 5, 5, 0.4)
        a.vol(l, 'steel', edge=12, flat=0.6, highlight=[(-50, -54, 26, 8, -16, 0.6)])
        for i in range(4):
            a.line(f'M-66 {-52 + i * 30}H66', '#7D89A3', 5, 0.4, 1.2)
            a.line(f'M-66 {-48 + i * 30}H66', '#FFFFFF', 3.4, 0.7, 0.8)
        lock(a, 0, -4)
    return a.end()


def whole():
    """Round cheesecake in its tin."""
    a = Food()
    a.drop(2, 0, 104, 20, 0.35, 6)
    a.vol(can(0, -52, 104, 50, 34, 100), 'steel', edge=10, flat=0.6)
    a.vol(ring(0, -52, 104, 34, 7, 5), 'steel', edge=3, rule='evenodd')
    a.clay(el(0, -54, 97, 30), ('#FFF3C0', '#F9CF80', '#CF8A3E'), soft=10, shade=0.6)
    a.flat(el(-14, -58, 56, 14), '#FFFBE6', 0.7, 7)
    return a


save_restaurant(
    '003-harbour-grill',
    {
        'roaster-cell': roaster(),
        'roaster-cell-shut': roaster(shut=True),
        'roaster-cell-door': roaster(door=True),
        'roaster-cell-glow': roaster(glow=True),
        'cheesecake-whole': whole(),
    },
    sys.argv[1:],
)
