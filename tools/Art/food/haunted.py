"""What the kitchens of Pumpkin Night have in common: ghosts, pumpkins, bats, eyes, cauldrons, purple enamel."""

import math

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE

GHOST = ('#FFFFFF', '#F0EAFC', '#B4A4DE')
PUMPKIN = ('#FFC268', '#F5862A', '#B04A18')
PURPLE = ('#D0AEF6', '#8A50C2', '#4C2484')
NIGHT = ('#9484C8', '#54408E', '#281C56')
SLIME = ('#E8FF9C', '#A0DC3C', '#4E8C20')
BONE = ('#FFFDF2', '#F4E8D0', '#C6AE92')
INK = '#2E1A5C'


def face(a, x, y, s, mouth='smile'):
    """Two shining eyes, rosy cheeks, a mouth."""
    for q in (-1, 1):
        a.flat(el(x + q * s * 0.42, y, s * 0.15, s * 0.21), INK)
        a.flat(el(x + q * s * 0.42 - s * 0.05, y - s * 0.07, s * 0.05, s * 0.06), '#FFFFFF')
        a.flat(el(x + q * s * 0.74, y + s * 0.26, s * 0.16, s * 0.1), '#FF9EC0', 0.75, s * 0.03)
    if mouth == 'smile':
        a.line(f'M{n(x - s * 0.17)} {n(y + s * 0.26)}Q{n(x)} {n(y + s * 0.46)} {n(x + s * 0.17)} {n(y + s * 0.26)}', INK, s * 0.08)
    else:
        a.flat(el(x, y + s * 0.42, s * 0.2, s * 0.26), INK)
        a.flat(el(x, y + s * 0.54, s * 0.12, s * 0.12), '#F2688F')


def spook(x, y, s):
    """The outline of a ghost whose hem is at y; s is half its width."""
    hem = ''.join(
        f'Q{n(x + s * (u - 0.17))} {n(y + s * 0.26)} {n(x + s * (u - 0.33))} {n(y - s * 0.1)}' for u in (1, 0.667, 0.333, 0, -0.333, -0.667)
    )
    return f'M{n(x - s)} {n(y - s * 0.1)}C{n(x - s * 1.02)} {n(y - s * 1.3)} {n(x - s * 0.74)} {n(y - s * 2.06)} {n(x)} {n(y - s * 2.06)}S{n(x + s * 1.02)} {n(y - s * 1.3)} {n(x + s)} {n(y - s * 0.1)}{hem}Z'


def ghostling(a, x, y, s, c=GHOST, mouth='smile'):
    d = spook(x, y, s)
    a.cast(d, 1, 4, 3, 0.3)
    a.clay(d, c, soft=s * 0.3, light=0.7)
    face(a, x, y - s * 1.2, s * 0.86, mouth)


def pumpkin_of(x, y, rx, ry):
    return blob(
        [
            (x, y - ry * 0.88),
            (x + rx * 0.4, y - ry),
            (x + rx * 0.86, y - ry * 0.78),
            (x + rx, y),
            (x + rx * 0.84, y + ry * 0.8),
            (x + rx * 0.36, y + ry),
            (x, y + ry * 0.94),
            (x - rx * 0.36, y + ry),
            (x - rx * 0.84, y + ry * 0.8),
            (x - rx, y),
            (x - rx * 0.86, y - ry * 0.78),
            (x - rx * 0.4, y - ry),
        ]
    )


def ribs_(a, x, y, rx, ry, opacity=0.45):
    [
        a.line(
            f'M{n(x + q * rx * 0.3)} {n(y - ry * 0.96)}Q{n(x + q * rx * 1.04)} {n(y)} {n(x + q * rx * 0.3)} {n(y + ry * 0.98)}',
            PUMPKIN[2],
            max(2, rx * 0.05),
            opacity,
            rx * 0.02,
        )
        for q in (-0.9, -0.42, 0.42, 0.9)
    ]


def pumpkin(a, x, y, rx, ry=None, lit=True, stalk=True):
    ry = ry or rx * 0.82
    d = pumpkin_of(x, y, rx, ry)
    a.cast(d, 2, 4, 4, 0.3)
    if stalk:
        a.pipe(
            f'M{n(x)} {n(y - ry * 0.84)}Q{n(x + rx * 0.02)} {n(y - ry * 1.2)} {n(x + rx * 0.26)} {n(y - ry * 1.3)}',
            ('#BCD870', '#6E9A3C', '#3E5E28'),
            rx * 0.2,
        )
    a.clay(d, PUMPKIN, soft=rx * 0.3, inside=lambda: ribs_(a, x, y, rx, ry))
    if lit:
        for q in (-1, 1):
            a.flat(
                poly(
                    [
                        (x + q * rx * 0.38 - rx * 0.16, y - ry * 0.04),
                        (x + q * rx * 0.38, y - ry * 0.44),
                        (x + q * rx * 0.38 + rx * 0.16, y - ry * 0.04),
                    ],
                    rx * 0.04,
                ),
                '#FFF08A',
            )
        a.flat(
            f'M{n(x - rx * 0.56)} {n(y + ry * 0.18)}Q{n(x)} {n(y + ry * 0.4)} {n(x + rx * 0.56)} {n(y + ry * 0.18)}Q{n(x + rx * 0.4)} {n(y + ry * 0.72)} {n(x)} {n(y + ry * 0.74)}T{n(x - rx * 0.56)} {n(y + ry * 0.18)}Z',
            '#FFF08A',
        )


def bat_of(x, y, s):
    p = [(0, -0.3), (0.1, -0.52), (0.2, -0.3), (0.5, -0.62), (1.15, -0.5), (1, 0), (0.78, -0.1), (0.6, 0.16), (0.36, 0.02), (0, 0.42)]
    return poly([(x + u * s, y + v * s) for u, v in p] + [(x - u * s, y + v * s) for u, v in reversed(p[1:-1])], s * 0.07)


def bat(a, x, y, s, c=NIGHT, turn=0):
    a.group(f'rotate({turn} {n(x)} {n(y)})')
    d = bat_of(x, y, s)
    a.cast(d, 1, 3, 2.4, 0.35)
    a.clay(d, c, soft=s * 0.16, light=0.7)
    [a.flat(el(x + q * s * 0.1, y - s * 0.12, s * 0.06, s * 0.07), '#FFF08A') for q in (-1, 1)]
    a.end()


def eyeball(a, x, y, r, c=SLIME, look=(0, 0)):
    a.flat(el(x + 1, y + r * 0.4, r, r * 0.86), SHADE, 0.35, r * 0.16)
    a.ball(x, y, r, ('#FFFFFF', '#FBF8FF', '#C0B2DC'))
    u, v = x + look[0] * r * 0.3, y + look[1] * r * 0.3
    a.ball(u, v, r * 0.52, c)
    a.flat(el(u, v, r * 0.27), INK)
    a.flat(el(u - r * 0.14, v - r * 0.16, r * 0.13), '#FFFFFF')


def hat_of(x, y, s):
    return f'M{n(x - s * 0.56)} {n(y - s * 0.1)}Q{n(x - s * 0.2)} {n(y - s * 0.9)} {n(x + s * 0.1)} {n(y - s * 1.5)}Q{n(x + s * 0.3)} {n(y - s * 1.8)} {n(x + s * 0.66)} {n(y - s * 1.52)}Q{n(x + s * 0.4)} {n(y - s * 1.44)} {n(x + s * 0.36)} {n(y - s * 1.2)}Q{n(x + s * 0.42)} {n(y - s * 0.5)} {n(x + s * 0.56)} {n(y - s * 0.1)}Z'


def hat(a, x, y, s, c=PURPLE, band=PUMPKIN):
    """A witch's hat; the middle of its brim is at (x, y)."""
    e = el(x, y, s, s * 0.26)
    a.cast(e, 1, s * 0.08, s * 0.06, 0.35)
    a.clay(e, c, soft=s * 0.1)
    d = hat_of(x, y, s)
    a.clay(
        d,
        c,
        soft=s * 0.18,
        inside=lambda: a.line(
            f'M{n(x - s * 0.7)} {n(y - s * 0.3)}Q{n(x)} {n(y - s * 0.08)} {n(x + s * 0.7)} {n(y - s * 0.3)}', band[1], s * 0.2
        ),
    )
    a.gloss(x - s * 0.14, y - s * 0.7, s * 0.06, s * 0.22, 22, 0.5)


def cauldron(a, x, y, r, h, c='iron', feet=True):
    """Belly, rim and opening; the middle of its rim is at (x, y)."""
    k = 0.3
    if feet:
        [a.vol(rr(x + q * r * 0.6 - r * 0.12, y + h - r * 0.16, r * 0.24, r * 0.26, r * 0.08), c, edge=r * 0.05) for q in (-1, 1)]
    d = f'M{n(x - r * 0.88)} {n(y)}C{n(x - r * 1.3)} {n(y + h * 0.4)} {n(x - r * 0.98)} {n(y + h)} {n(x)} {n(y + h)}S{n(x + r * 1.3)} {n(y + h * 0.4)} {n(x + r * 0.88)} {n(y)}Z'
    a.vol(d, c, edge=r * 0.14, flat=0.7, highlight=[(x - r * 0.72, y + h * 0.42, r * 0.06, h * 0.17, 12, 0.55)])
    a.vol(el(x, y, r, r * k), 'trim', edge=r * 0.07)
    a.hole(el(x, y, r * 0.86, r * k * 0.8), c, edge=r * 0.1)
    return el(x, y, r * 0.86, r * k * 0.8)


def web(a, x, y, r, opacity=0.8):
    """A quarter of a cobweb, from its corner."""
    for t in (2, 24, 46, 68, 90):
        a.line(f'M{x} {y}L{n(x + math.cos(math.radians(t)) * r)} {n(y + math.sin(math.radians(t)) * r)}', '#FFFFFF', 2, opacity)
    for q in (0.34, 0.6, 0.86):
        p = [(x + math.cos(math.radians(t)) * r * q, y + math.sin(math.radians(t)) * r * q) for t in (2, 24, 46, 68, 90)]
        a.line(
            f'M{n(p[0][0])} {n(p[0][1])}'
            + ''.join(
                f'Q{n((u + s) / 2 * 0.92 + x * 0.08)} {n((v + w) / 2 * 0.92 + y * 0.08)} {n(s)} {n(w)}' for (u, v), (s, w) in zip(p, p[1:])
            ),
            '#FFFFFF',
            1.8,
            opacity,
        )


def lanterns():
    """What stands at the end of the table: carved pumpkins with a light in them, and a ghost who looks over them."""
    a = Food()
    a.drop(2, -2, 130, 13, 0.38, 6)
    ghostling(a, -14, -34, 34)
    for x, r in ((-84, 48), (66, 42), (-8, 30)):
        a.flat(el(x, -r * 0.8, r * 1.3), '#FFB23E', 0.28, 12)
        pumpkin(a, x, -r * 0.82, r)
    return a
