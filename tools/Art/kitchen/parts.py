"""Small parts that many devices share."""
from clay.kitchen import *


def knob(a, x, y, r, ramp='trim', turn=-30):
    a.cast(el(x, y, r), 2, 5, 3, .4)
    a.ball(x, y, r, ramp)
    t = math.radians(turn - 90)
    a.line(f'M{n(x+math.cos(t)*r*.15)} {n(y+math.sin(t)*r*.15)}L{n(x+math.cos(t)*r*.68)} {n(y+math.sin(t)*r*.68)}', '#4A3F69', r * .22, .75)


def lamp(a, x, y, r, ramp='honey'):
    a.hole(el(x, y, r * 1.35), 'iron', e=r * .5)
    a.ball(x, y, r, ramp)


def foot(a, x, y, w=44, h=22):
    a.vol(rr(x - w / 2, y, w, h, 10), 'iron', e=5, bounce=0)


def handle(a, x, y, w, ramp='trim', t=18, drop=16):
    """Horizontal bar handle on two pegs."""
    d = rr(x, y, w, t, t / 2)
    a.cast(d, 2, drop * .7, 5, .4)
    a.vol(d, ramp, e=t * .4, flat=.6)


def dial(a, x, y, r, v=40):
    a.cast(el(x, y, r), 1, 3, 3, .3)
    a.vol(el(x, y, r), 'trim', e=r * .25)
    a.flat(el(x, y, r * .74), '#FFF8EA')
    for i in range(5):
        t = math.radians(-210 + i * 60)
        a.line(f'M{n(x+math.cos(t)*r*.5)} {n(y+math.sin(t)*r*.5)}L{n(x+math.cos(t)*r*.6)} {n(y+math.sin(t)*r*.6)}', '#7D89A3', r * .08)
    t = math.radians(v - 90)
    a.line(f'M{n(x)} {n(y)}L{n(x+math.cos(t)*r*.48)} {n(y+math.sin(t)*r*.48)}', '#F0523D', r * .13)
    a.flat(el(x, y, r * .13), '#4A3F69')


def glass(a, d, e=8, o=.34, tint='#BFE6F5', hi=()):
    """A see-through pane: faint tint, bright rim, slanted reflections."""
    i = a.id('c'); a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.flat(d, tint, o)
    a.add(f'<g clip-path="url(#{i})">')
    a.add(f'<path d="{d}" fill="none" stroke="#fff" stroke-width="{n(e)}" opacity=".75" transform="translate({n(e*.2)} {n(e*.25)})" filter="{a.blur(e*.25, d, e)}"/>')
    a.add(f'<path d="{d}" fill="none" stroke="#6FAFD6" stroke-width="{n(e)}" opacity=".5" transform="translate({n(-e*.25)} {n(-e*.3)})" filter="{a.blur(e*.3, d, e)}"/>')
    for h in hi:
        a.add(f'<path d="{h}" fill="#fff" opacity=".4" filter="{a.blur(1.5, h)}"/>')
    a.add('</g>')


def streak(x, y, w, h, k=.55):
    """Slanted reflection."""
    return f'M{n(x+h*k)} {n(y)}H{n(x+h*k+w)}L{n(x+w)} {n(y+h)}H{n(x)}Z'
