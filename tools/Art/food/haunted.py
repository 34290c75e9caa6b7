"""What the kitchens of Pumpkin Night have in common: ghosts, pumpkins, bats, eyes, cauldrons, purple enamel."""
from food.event_sweets import *

GHOST = ('#FFFFFF', '#F0EAFC', '#B4A4DE')
PUMPKIN = ('#FFC268', '#F5862A', '#B04A18')
PURPLE = ('#D0AEF6', '#8A50C2', '#4C2484')
NIGHT = ('#9484C8', '#54408E', '#281C56')
SLIME = ('#E8FF9C', '#A0DC3C', '#4E8C20')
BONE = ('#FFFDF2', '#F4E8D0', '#C6AE92')
INK = '#2E1A5C'


def face(a, x, y, s, mouth='smile'):
    """Two shining eyes, rosy cheeks, a mouth."""
    for q in (-1, 1): a.flat(el(x + q * s * .42, y, s * .15, s * .21), INK); a.flat(el(x + q * s * .42 - s * .05, y - s * .07, s * .05, s * .06), '#FFFFFF'); a.flat(el(x + q * s * .74, y + s * .26, s * .16, s * .1), '#FF9EC0', .75, s * .03)
    if mouth == 'smile': a.line(f'M{n(x - s * .17)} {n(y + s * .26)}Q{n(x)} {n(y + s * .46)} {n(x + s * .17)} {n(y + s * .26)}', INK, s * .08)
    else: a.flat(el(x, y + s * .42, s * .2, s * .26), INK); a.flat(el(x, y + s * .54, s * .12, s * .12), '#F2688F')


def spook(x, y, s):
    """The outline of a ghost whose hem is at y; s is half its width."""
    p = [(-1, -.2), (-.96, -1.1), (-.6, -1.75), (0, -2), (.6, -1.75), (.96, -1.1), (1, -.2)]
    hem = ''.join(f'Q{n(x + s * (u - .17))} {n(y + s * .26)} {n(x + s * (u - .33))} {n(y - s * .1)}' for u in (1, .667, .333, 0, -.333, -.667))
    return f'M{n(x - s)} {n(y - s * .1)}C{n(x - s * 1.02)} {n(y - s * 1.3)} {n(x - s * .74)} {n(y - s * 2.06)} {n(x)} {n(y - s * 2.06)}S{n(x + s * 1.02)} {n(y - s * 1.3)} {n(x + s)} {n(y - s * .1)}{hem}Z'


def ghostling(a, x, y, s, c=GHOST, mouth='smile'): d = spook(x, y, s); a.cast(d, 1, 4, 3, .3); a.clay(d, c, soft=s * .3, light=.7); face(a, x, y - s * 1.2, s * .86, mouth)


def pumpkin_of(x, y, rx, ry): return blob([(x, y - ry * .88), (x + rx * .4, y - ry), (x + rx * .86, y - ry * .78), (x + rx, y), (x + rx * .84, y + ry * .8), (x + rx * .36, y + ry), (x, y + ry * .94), (x - rx * .36, y + ry), (x - rx * .84, y + ry * .8), (x - rx, y), (x - rx * .86, y - ry * .78), (x - rx * .4, y - ry)])


def ribs_(a, x, y, rx, ry, o=.45): [a.line(f'M{n(x + q * rx * .3)} {n(y - ry * .96)}Q{n(x + q * rx * 1.04)} {n(y)} {n(x + q * rx * .3)} {n(y + ry * .98)}', PUMPKIN[2], max(2, rx * .05), o, rx * .02) for q in (-.9, -.42, .42, .9)]


def pumpkin(a, x, y, rx, ry=None, lit=True, stalk=True):
    ry = ry or rx * .82; d = pumpkin_of(x, y, rx, ry); a.cast(d, 2, 4, 4, .3)
    if stalk: a.pipe(f'M{n(x)} {n(y - ry * .84)}Q{n(x + rx * .02)} {n(y - ry * 1.2)} {n(x + rx * .26)} {n(y - ry * 1.3)}', ('#BCD870', '#6E9A3C', '#3E5E28'), rx * .2)
    a.clay(d, PUMPKIN, soft=rx * .3, inside=lambda: ribs_(a, x, y, rx, ry))
    if lit:
        for q in (-1, 1): a.flat(poly([(x + q * rx * .38 - rx * .16, y - ry * .04), (x + q * rx * .38, y - ry * .44), (x + q * rx * .38 + rx * .16, y - ry * .04)], rx * .04), '#FFF08A')
        a.flat(f'M{n(x - rx * .56)} {n(y + ry * .18)}Q{n(x)} {n(y + ry * .4)} {n(x + rx * .56)} {n(y + ry * .18)}Q{n(x + rx * .4)} {n(y + ry * .72)} {n(x)} {n(y + ry * .74)}T{n(x - rx * .56)} {n(y + ry * .18)}Z', '#FFF08A')


def bat_of(x, y, s):
    p = [(0, -.3), (.1, -.52), (.2, -.3), (.5, -.62), (1.15, -.5), (1, 0), (.78, -.1), (.6, .16), (.36, .02), (0, .42)]; return poly([(x + u * s, y + v * s) for u, v in p] + [(x - u * s, y + v * s) for u, v in reversed(p[1:-1])], s * .07)


def bat(a, x, y, s, c=NIGHT, turn=0):
    a.group(f'rotate({turn} {n(x)} {n(y)})'); d = bat_of(x, y, s); a.cast(d, 1, 3, 2.4, .35); a.clay(d, c, soft=s * .16, light=.7); [a.flat(el(x + q * s * .1, y - s * .12, s * .06, s * .07), '#FFF08A') for q in (-1, 1)]; a.end()


def eyeball(a, x, y, r, c=SLIME, look=(0, 0)):
    a.flat(el(x + 1, y + r * .4, r, r * .86), SHADE, .35, r * .16); a.ball(x, y, r, ('#FFFFFF', '#FBF8FF', '#C0B2DC')); u, v = x + look[0] * r * .3, y + look[1] * r * .3
    a.ball(u, v, r * .52, c); a.flat(el(u, v, r * .27), INK); a.flat(el(u - r * .14, v - r * .16, r * .13), '#FFFFFF')


def hat_of(x, y, s): return f'M{n(x - s * .56)} {n(y - s * .1)}Q{n(x - s * .2)} {n(y - s * .9)} {n(x + s * .1)} {n(y - s * 1.5)}Q{n(x + s * .3)} {n(y - s * 1.8)} {n(x + s * .66)} {n(y - s * 1.52)}Q{n(x + s * .4)} {n(y - s * 1.44)} {n(x + s * .36)} {n(y - s * 1.2)}Q{n(x + s * .42)} {n(y - s * .5)} {n(x + s * .56)} {n(y - s * .1)}Z'


def hat(a, x, y, s, c=PURPLE, band=PUMPKIN):
    """A witch's hat; the middle of its brim is at (x, y)."""
    e = el(x, y, s, s * .26); a.cast(e, 1, s * .08, s * .06, .35); a.clay(e, c, soft=s * .1); d = hat_of(x, y, s); a.clay(d, c, soft=s * .18, inside=lambda: a.line(f'M{n(x - s * .7)} {n(y - s * .3)}Q{n(x)} {n(y - s * .08)} {n(x + s * .7)} {n(y - s * .3)}', band[1], s * .2)); a.gloss(x - s * .14, y - s * .7, s * .06, s * .22, 22, .5)


def cauldron(a, x, y, r, h, c='iron', feet=True):
    """Belly, rim and opening; the middle of its rim is at (x, y)."""
    k = .3
    if feet: [a.vol(rr(x + q * r * .6 - r * .12, y + h - r * .16, r * .24, r * .26, r * .08), c, e=r * .05) for q in (-1, 1)]
    d = f'M{n(x - r * .88)} {n(y)}C{n(x - r * 1.3)} {n(y + h * .4)} {n(x - r * .98)} {n(y + h)} {n(x)} {n(y + h)}S{n(x + r * 1.3)} {n(y + h * .4)} {n(x + r * .88)} {n(y)}Z'
    a.vol(d, c, e=r * .14, flat=.7, hi=[(x - r * .72, y + h * .42, r * .06, h * .17, 12, .55)]); a.vol(el(x, y, r, r * k), 'trim', e=r * .07); a.hole(el(x, y, r * .86, r * k * .8), c, e=r * .1); return el(x, y, r * .86, r * k * .8)


def web(a, x, y, r, o=.8):
    """A quarter of a cobweb, from its corner."""
    for t in (2, 24, 46, 68, 90): a.line(f'M{x} {y}L{n(x + math.cos(math.radians(t)) * r)} {n(y + math.sin(math.radians(t)) * r)}', '#FFFFFF', 2, o)
    for q in (.34, .6, .86):
        p = [(x + math.cos(math.radians(t)) * r * q, y + math.sin(math.radians(t)) * r * q) for t in (2, 24, 46, 68, 90)]; a.line(f'M{n(p[0][0])} {n(p[0][1])}' + ''.join(f'Q{n((u + s) / 2 * .92 + x * .08)} {n((v + w) / 2 * .92 + y * .08)} {n(s)} {n(w)}' for (u, v), (s, w) in zip(p, p[1:])), '#FFFFFF', 1.8, o)


def lanterns():
    """What stands at the end of the table: carved pumpkins with a light in them, and a ghost who looks over them."""
    a = Food(); a.drop(2, -2, 130, 13, .38, 6); ghostling(a, -14, -34, 34)
    for x, r in ((-84, 48), (66, 42), (-8, 30)): a.flat(el(x, -r * .8, r * 1.3), '#FFB23E', .28, 12); pumpkin(a, x, -r * .82, r)
    return a
