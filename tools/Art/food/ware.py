"""Containers for what the player taps. (0, 0) is the foot, w the width; fill(a, x, y, rx, ry) draws the food into the opening.
`paint` is the restaurant's colour, `trim` the upgrade level."""

import re

from clay.food import ramp
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from event.inlay import Inlays, Light
from food.shapes import cube, hsh, scatter


def embed(a, art, x=0, y=0, k=1, turn=0, flip=False):
    """Puts another drawing into this one, its own (0, 0) at (x, y)."""
    a.emb = getattr(a, 'emb', 0) + 1
    p = f'e{a.emb}'
    fix = lambda t: re.sub(r'(id="|url\(#)([a-z]\d+|e\d+[a-z]\d+)', lambda m: m[1] + p + m[2], t)
    a.defs += [fix(t) for t in art.defs]
    s = f'scale({n2(-k if flip else k)} {n2(k)})'
    a.add(f'<g transform="translate({n(x)} {n(y)}) rotate({n(turn)}) {s}">')
    a.body += [fix(t) for t in art.body]
    return a.add('</g>')


def sights(a, *things, light=Light()):
    """Drawings of the maps, as (name, x, foot, width); "~" mirrors one."""
    a.inlays = getattr(a, 'inlays', None) or Inlays()
    for name, x, y, w in things:
        a.add(a.inlays.use(name.lstrip('~'), x, y, w, light, flip=name[0] == '~'))


def within(a, outline, draw):
    """What draw() draws is cut off outside the outline."""
    clip = a.id('c')
    a.defs.append(f'<clipPath id="{clip}"><path d="{outline}"/></clipPath>')
    a.add(f'<g clip-path="url(#{clip})">')
    draw()
    a.add('</g>')


def ground(a, w, k=1):
    a.drop(3, -w * 0.05, w * 0.5 * k, w * 0.12, 0.36, w * 0.035)


def crate(a, w, fill, boards=2):
    d, f = w * 0.4, w * 0.25
    t = -f - d
    ground(a, w)
    a.vol(rr(-w / 2 + 4, t, w - 8, d + f - 4, w * 0.05), ('#D69A5B', '#A5682F', '#6B3A20'), edge=w * 0.035)
    a.hole(rr(-w / 2 + 14, t + 11, w - 28, d + f * 0.5, w * 0.04), ('#A5682F', '#7C4526', '#4E2817'), edge=w * 0.06)
    fill(a, 0, t + d * 0.62, w * 0.41, d * 0.42)
    h = f / boards
    for i in range(boards):
        q = rr(-w / 2, -f + i * h, w, h - 2, h * 0.28)
        a.cast(q, 0, 1.5, 2.4, 0.3)
        a.vol(q, 'wood', edge=h * 0.22, flat=0.6)
        a.line(
            f'M{n(-w * 0.42)} {n(-f + i * h + h * 0.42)}Q0 {n(-f + i * h + h * 0.62)} {n(w * 0.42)} {n(-f + i * h + h * 0.4)}',
            '#7C4526',
            2.4,
            0.3,
            0.6,
        )
    for s in (-1, 1):
        x = s * (w / 2 - w * 0.055)
        q = rr(x - w * 0.06, -f - 4, w * 0.12, f + 6, w * 0.03)
        a.cast(q, 1, 1.5, 2.4, 0.3)
        a.vol(q, 'trim', edge=w * 0.024, flat=0.6)
        a.ball(x, -f + h * 0.4, w * 0.016, 'trim')
        a.ball(x, -h * 0.45, w * 0.016, 'trim')


def chest(a, w, fill, ice=True, seed=1):
    """Enamel box, with crushed ice for what comes from the sea."""
    d, f = w * 0.44, w * 0.22
    t = -f - d
    ground(a, w)
    a.vol(rr(-w / 2, t, w, d + f, w * 0.1), 'trim', edge=w * 0.04, flat=0.45)
    a.hole(
        rr(-w / 2 + w * 0.055, t + w * 0.05, w * 0.89, d + f * 0.4, w * 0.07),
        ('#BFE6F5', '#6FAFD6', '#2269A8') if ice else ('#9A8DBC', '#655888', '#3B3060'),
        edge=w * 0.06,
    )
    if ice:
        R = hsh(seed, w)
        for i, (x, y) in enumerate(scatter(0, t + d * 0.56, w * 0.4, d * 0.4, 34, seed)):
            cube(a, x, y, w * R.uniform(0.085, 0.12), 'ice', R.uniform(0, 90))
    fill(a, 0, t + d * 0.58, w * 0.4, d * 0.4)
    q = f'M{n(-w / 2)} {n(-f)}Q0 {n(-f + w * 0.05)} {n(w / 2)} {n(-f)}V{n(-w * 0.11)}Q{n(w / 2)} 0 {n(w / 2 - w * 0.12)} 0H{n(-w / 2 + w * 0.12)}Q{n(-w / 2)} 0 {n(-w / 2)} {n(-w * 0.11)}Z'
    a.cast(q, 0, -3, 4, 0.3)
    a.vol(q, 'paint', edge=w * 0.04, flat=0.5)
    a.vol(rr(-w * 0.15, -f * 0.62, w * 0.3, w * 0.075, w * 0.035), 'trim', edge=w * 0.016)


def bowl(a, w, fill, c='paint', h=0.5, foot=0.46, front=False):
    """Round bowl; front: food that reaches below the rim is covered by the wall."""
    r = w / 2
    ry = r * 0.42
    H = w * h
    y = -H - ry * foot * 0.4
    a.drop(2, -1, r * 0.7, r * 0.17, 0.38, w * 0.035)
    a.vol(basin(0, y, r, H, ry, foot), c, edge=w * 0.06, flat=0.6, highlight=[(-r * 0.68, y + H * 0.42, w * 0.035, H * 0.22, -16, 0.5)])
    a.vol(ring(0, y, r, ry, w * 0.045, w * 0.032), 'trim', edge=w * 0.02, rule='evenodd', flat=0.8)
    a.hole(el(0, y + 1, r - w * 0.04, ry - w * 0.026), ('#E2DAF2', '#A597C6', '#655888'), edge=w * 0.06, opacity=0.5)
    i = a.id('c')
    R, Q = r - w * 0.04, ry - w * 0.026
    a.defs.append(
        f'<clipPath id="{i}"><path d="M{n(-r * 1.6)} {n(y - w * 1.2)}H{n(r * 1.6)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-r * 1.6)}Z"/></clipPath>'
    )
    a.add(f'<g clip-path="url(#{i})">')
    fill(a, 0, y, R, Q)
    a.add('</g>')


def pot(a, w, fill, c='iron', handles=True):
    """Low pot with two handles, or one long one."""
    r = w * 0.42
    ry = r * 0.4
    H = w * 0.34
    y = -H - ry * 0.62
    a.drop(2, -4, r * 0.95, r * 0.22, 0.4, w * 0.035)
    for s in (-1, 1) if handles else ():
        a.pipe(
            f'M{n(s * r * 0.96)} {n(y + H * 0.3)}C{n(s * r * 1.3)} {n(y + H * 0.08)} {n(s * r * 1.3)} {n(y + H * 0.66)} {n(s * r * 0.95)} {n(y + H * 0.6)}',
            'trim',
            w * 0.05,
        )
    a.vol(
        tub(0, y, r, r * 0.86, H, ry, H * 0.42),
        c,
        edge=w * 0.055,
        flat=0.6,
        highlight=[(-r * 0.72, y + H * 0.5, w * 0.025, H * 0.22, 4, 0.5)],
    )
    a.vol(ring(0, y, r, ry, w * 0.04, w * 0.03), 'trim', edge=w * 0.018, rule='evenodd', flat=0.8)
    R, Q = r - w * 0.035, ry - w * 0.024
    a.hole(el(0, y + 1, R, Q), 'iron', edge=w * 0.05)
    i = a.id('c')
    a.defs.append(
        f'<clipPath id="{i}"><path d="M{n(-w)} {n(y - w * 1.2)}H{n(w)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-w)}Z"/></clipPath>'
    )
    a.add(f'<g clip-path="url(#{i})">')
    fill(a, 0, y, R, Q)
    a.add('</g>')


def board(a, w, fill):
    """Butcher's board with paper."""
    d = w * 0.5
    h = w * 0.08
    ground(a, w)
    p = [(-w * 0.47, -h - d), (w * 0.47, -h - d), (w * 0.5, -h), (-w * 0.5, -h)]
    a.vol(poly([(-w * 0.47, -h - d), (w * 0.47, -h - d), (w * 0.5, 0), (-w * 0.5, 0)], w * 0.07), 'wood', edge=w * 0.03)
    a.vol(poly(p, w * 0.07), ('#F3C58C', '#DB9F61', '#A5682F'), edge=w * 0.035, flat=0.5)
    for s in (-1, 1):
        a.vol(rr(s * w * 0.45 - w * 0.035, -h - d * 0.72, w * 0.07, d * 0.44, w * 0.03), 'trim', edge=w * 0.014)
    q = blob(
        [
            (-w * 0.4, -h - d * 0.86),
            (-w * 0.2, -h - d * 0.93),
            (w * 0.16, -h - d * 0.9),
            (w * 0.38, -h - d * 0.95),
            (w * 0.36, -h - d * 0.5),
            (w * 0.41, -h - d * 0.1),
            (w * 0.1, -h - d * 0.04),
            (-w * 0.2, -h - d * 0.09),
            (-w * 0.42, -h - d * 0.05),
            (-w * 0.37, -h - d * 0.48),
        ]
    )
    a.flat(q, SHADE, 0.28, 3, ' transform="translate(2 4)"')
    a.vol(q, 'paper', edge=w * 0.03, flat=0.5)
    fill(a, 0, -h - d * 0.46, w * 0.36, d * 0.36)


def basket(a, w, fill, c=('#F3C98B', '#D69A4E', '#9A6128')):
    """Woven basket with a cloth."""
    r = w / 2
    ry = r * 0.36
    H = w * 0.37
    y = -H - ry * 0.6
    L, B, D = c
    a.drop(2, -4, r * 0.9, r * 0.2, 0.38, w * 0.035)
    b = tub(0, y, r * 0.98, r * 0.8, H, ry, H * 0.35)

    def weave(a):
        s = w * 0.078
        for q in range(6):
            for i in range(-8, 9):
                x, v = i * s + (q % 2) * s / 2, y + ry * 0.3 + q * s * 0.8
                a.add(
                    f'<path d="{rr(x - s * 0.47, v, s * 0.94, s * 0.68, s * 0.3)}" fill="{a.lin([(0, L), (0.5, B), (1, D)], 0, 0, 0.5, 1)}"/>'
                )

    a.vol(b, ('#9A6128', '#7A4A1E', '#54300F'), edge=w * 0.045, inner=weave)
    a.hole(el(0, y, r * 0.92, ry * 0.9), c, edge=w * 0.05)
    cl = blob(
        [
            (-r * 0.96, y),
            (-r * 0.7, y - ry * 0.7),
            (0, y - ry * 1.02),
            (r * 0.7, y - ry * 0.7),
            (r * 0.96, y),
            (r * 0.74, y + ry * 1.16),
            (r * 0.4, y + ry * 0.92),
            (0, y + ry * 1.5),
            (-r * 0.42, y + ry * 0.94),
            (-r * 0.76, y + ry * 1.12),
        ]
    )
    a.flat(cl, SHADE, 0.3, 3, ' transform="translate(1 4)"')
    a.vol(
        cl,
        'paper',
        edge=w * 0.035,
        flat=0.5,
        inner=lambda a: [
            a.line(f'M{n(i * w * 0.12 - w)} {n(y - ry * 1.5)}l{n(w * 0.1)} {n(ry * 4)}', '#F1526B', w * 0.025, 0.35) for i in range(16)
        ],
    )
    a.hole(el(0, y + 1, r * 0.78, ry * 0.72), ('#F6EBD8', '#D6BF9E', '#A98A66'), edge=w * 0.04, opacity=0.4)
    i = a.id('c')
    R, Q = r * 0.8, ry * 0.76
    a.defs.append(
        f'<clipPath id="{i}"><path d="M{n(-w)} {n(y - w * 1.2)}H{n(w)}V{n(y)}H{n(R)}A{n(R)} {n(Q)} 0 0 1 {n(-R)} {n(y)}H{n(-w)}Z"/></clipPath>'
    )
    a.add(f'<g clip-path="url(#{i})">')
    fill(a, 0, y, R, Q)
    a.add('</g>')
    for s in (-1, 1):
        a.pipe(
            f'M{n(s * r * 0.95)} {n(y + H * 0.2)}C{n(s * r * 1.16)} {n(y + H * 0.1)} {n(s * r * 1.14)} {n(y + H * 0.56)} {n(s * r * 0.9)} {n(y + H * 0.56)}',
            'trim',
            w * 0.035,
        )


def jar(a, w, fill, c='glass'):
    """Glass jar filled to the brim; the lid ring shows the level."""
    r = w * 0.36
    H = w * 0.62
    y = -H
    ry = r * 0.34
    a.drop(2, -1, r * 1.0, r * 0.26, 0.38, w * 0.035)
    b = tub(0, y, r, r * 0.96, H, ry, H * 0.3)
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{b}"/></clipPath>')
    a.flat(b, '#DDF3FB', 0.7)
    a.add(f'<g clip-path="url(#{i})">')
    fill(a, 0, y, r, H)
    a.add('</g>')
    from kitchen.parts import glass

    glass(a, b, w * 0.05, 0.08, highlight=[f'M{n(-r * 0.74)} {n(y + H * 0.2)}h{n(r * 0.16)}v{n(H * 0.62)}h{n(-r * 0.12)}Z'])
    a.vol(ring(0, y, r * 1.04, ry * 1.08, w * 0.05, w * 0.04), 'trim', edge=w * 0.02, rule='evenodd', flat=0.8)


def liquid(a, x, y, rx, ry, c, drop=0.16, swirl=True):
    """Surface of a soup, sauce or batter in a bowl or pot."""
    L, B, D = ramp(c)
    a.clay(el(x, y + ry * drop, rx * 0.99, ry * 0.96), c, soft=ry * 0.34, shade=0.6, light=0.6, rim=0.1)
    if swirl:
        for q in (0.7, 0.42):
            a.line(
                f'M{n(x - rx * q)} {n(y + ry * drop)}C{n(x - rx * q)} {n(y + ry * (drop - q * 0.9))} {n(x + rx * q)} {n(y + ry * (drop - q * 0.9))} {n(x + rx * q)} {n(y + ry * drop)}S{n(x - rx * q * 0.4)} {n(y + ry * (drop + q * 0.9))} {n(x - rx * q * 0.8)} {n(y + ry * (drop + q * 0.42))}',
                '#FFFFFF',
                max(2, ry * 0.09),
                0.42,
                0.8,
            )
    a.shine(
        f'M{n(x - rx * 0.74)} {n(y + ry * 0.02)}Q{n(x - rx * 0.5)} {n(y - ry * 0.5)} {n(x - rx * 0.06)} {n(y - ry * 0.58)}',
        max(2.4, ry * 0.12),
        0.8,
        0.8,
    )


def whisk(a, l=190):
    """Wire whisk, its tip at (0, 0): it stirs in a small ellipse."""
    a.group('rotate(24)')
    for q in (-1, 1, -0.5, 0.5, 0):
        a.pipe(
            f'M0 {n(-l * 0.5)}C{n(q * l * 0.24)} {n(-l * 0.4)} {n(q * l * 0.2)} {n(-l * 0.04)} 0 {n(-l * 0.02)}',
            ('#FFFFFF', '#CDD6E4', '#7D89A3'),
            l * 0.026,
        )
    a.pipe(f'M0 {n(-l * 0.5)}V{n(-l * 0.56)}', 'steel', l * 0.075)
    a.pipe(f'M0 {n(-l * 0.6)}V{n(-l)}', 'wood', l * 0.085)
    a.end()
