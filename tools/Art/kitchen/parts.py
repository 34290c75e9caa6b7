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


ENAMEL = ('#D8A4B4', '#A4708E', '#653F6C')


def chamber(a, d, x, y, w, h, e=12):
    """The inside of an oven: enamel in the light of its lamp, and an element that stays warm. d is the opening, the rest its bounds."""
    a.hole(d, ENAMEL, e=e); c = a.clip(d); a.add(f'<g clip-path="{c}">')
    a.flat(f'M{x} {n(y+h)}L{n(x+w*.1)} {n(y+h*.8)}H{n(x+w*.9)}L{x+w} {n(y+h)}Z', '#5A3462', .5)
    for s in (.1, .9): a.line(f'M{n(x+w*s)} {y}V{n(y+h*.8)}', '#5A3462', 3, .4, 1)
    a.flat(el(x + w / 2, y + h * .12, w * .46, h * .62), a.rad([(0, '#FFEDB4', .95), (.45, '#FFC488', .5), (1, '#FF9A70', 0)]))
    a.flat(el(x + w / 2, y + h, w * .5, h * .26), a.rad([(0, '#FF8A3C', .75), (1, '#FF7A3C', 0)]))
    a.flat(rr(x + w / 2 - 20, y - 4, 40, 13, 6), '#FFF8DC'); a.add('</g>')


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
