"""Small parts that many devices share."""

import math

from clay.numbers import tenths as n
from clay.outlines import el, rr


def knob(a, x, y, r, ramp='trim', turn=-30):
    a.cast(el(x, y, r), 2, 5, 3, 0.4)
    a.ball(x, y, r, ramp)
    t = math.radians(turn - 90)
    a.line(
        f'M{n(x + math.cos(t) * r * 0.15)} {n(y + math.sin(t) * r * 0.15)}L{n(x + math.cos(t) * r * 0.68)} {n(y + math.sin(t) * r * 0.68)}',
        '#4A3F69',
        r * 0.22,
        0.75,
    )


def lamp(a, x, y, r, ramp='honey'):
    a.hole(el(x, y, r * 1.35), 'iron', edge=r * 0.5)
    a.ball(x, y, r, ramp)


def foot(a, x, y, w=44, h=22):
    a.vol(rr(x - w / 2, y, w, h, 10), 'iron', edge=5, bounce=0)


def handle(a, x, y, w, ramp='trim', t=18, drop=16):
    """Horizontal bar handle on two pegs."""
    d = rr(x, y, w, t, t / 2)
    a.cast(d, 2, drop * 0.7, 5, 0.4)
    a.vol(d, ramp, edge=t * 0.4, flat=0.6)


ENAMEL = ('#D8A4B4', '#A4708E', '#653F6C')


def chamber(a, d, x, y, w, h, edge=12):
    """The inside of an oven: enamel in the light of its lamp, and an element that stays warm. d is the opening, the rest its bounds."""
    a.hole(d, ENAMEL, edge=edge)
    c = a.clip(d)
    a.add(f'<g clip-path="{c}">')
    a.flat(f'M{x} {n(y + h)}L{n(x + w * 0.1)} {n(y + h * 0.8)}H{n(x + w * 0.9)}L{x + w} {n(y + h)}Z', '#5A3462', 0.5)
    for s in (0.1, 0.9):
        a.line(f'M{n(x + w * s)} {y}V{n(y + h * 0.8)}', '#5A3462', 3, 0.4, 1)
    a.flat(el(x + w / 2, y + h * 0.12, w * 0.46, h * 0.62), a.rad([(0, '#FFEDB4', 0.95), (0.45, '#FFC488', 0.5), (1, '#FF9A70', 0)]))
    a.flat(el(x + w / 2, y + h, w * 0.5, h * 0.26), a.rad([(0, '#FF8A3C', 0.75), (1, '#FF7A3C', 0)]))
    a.flat(rr(x + w / 2 - 20, y - 4, 40, 13, 6), '#FFF8DC')
    a.add('</g>')


def dial(a, x, y, r, v=40):
    a.cast(el(x, y, r), 1, 3, 3, 0.3)
    a.vol(el(x, y, r), 'trim', edge=r * 0.25)
    a.flat(el(x, y, r * 0.74), '#FFF8EA')
    for i in range(5):
        t = math.radians(-210 + i * 60)
        a.line(
            f'M{n(x + math.cos(t) * r * 0.5)} {n(y + math.sin(t) * r * 0.5)}L{n(x + math.cos(t) * r * 0.6)} {n(y + math.sin(t) * r * 0.6)}',
            '#7D89A3',
            r * 0.08,
        )
    t = math.radians(v - 90)
    a.line(f'M{n(x)} {n(y)}L{n(x + math.cos(t) * r * 0.48)} {n(y + math.sin(t) * r * 0.48)}', '#F0523D', r * 0.13)
    a.flat(el(x, y, r * 0.13), '#4A3F69')


def glass(a, d, edge=8, opacity=0.34, tint='#BFE6F5', highlight=()):
    """A see-through pane: faint tint, bright rim, slanted reflections."""
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.flat(d, tint, opacity)
    a.add(f'<g clip-path="url(#{i})">')
    a.add(
        f'<path d="{d}" fill="none" stroke="#fff" stroke-width="{n(edge)}" opacity=".75" transform="translate({n(edge * 0.2)} {n(edge * 0.25)})" filter="{a.blur(edge * 0.25, d, edge)}"/>'
    )
    a.add(
        f'<path d="{d}" fill="none" stroke="#6FAFD6" stroke-width="{n(edge)}" opacity=".5" transform="translate({n(-edge * 0.25)} {n(-edge * 0.3)})" filter="{a.blur(edge * 0.3, d, edge)}"/>'
    )
    for h in highlight:
        a.add(f'<path d="{h}" fill="#fff" opacity=".4" filter="{a.blur(1.5, h)}"/>')
    a.add('</g>')


def streak(x, y, w, h, k=0.55):
    """Slanted reflection."""
    return f'M{n(x + h * k)} {n(y)}H{n(x + h * k + w)}L{n(x + w)} {n(y + h)}H{n(x)}Z'
