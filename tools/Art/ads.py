"""What videos pay from: the television set, soap bubbles, and the keys of the shop's chests."""

from clay.files import ART
from clay.ui import RAMP, Art, ellipse, poly, rrect, star
from icons.things import GOLD, INK, WHITE, Icon, polar, recess, through
from ui.kit import capsule

OUT = ART / 'ads'


def television_set():
    a = Art(640, 560)
    for x, y in (214, 40), (428, 30):
        a.stroke(f"M320 132L{x} {y}", RAMP["steel"][3], 14)
        a.clay(ellipse(x, y, 22), "honey", 8)
    a.clay(ellipse(320, 132, 64, 36), "honey", 10)
    for x, lean in (150, -22), (490, 22):
        a.clay(capsule(x, 480, x + lean, 526, 40), "honey", 9)
    a.clay(rrect(24, 126, 592, 374, 84), "tomato", 26)
    a.clay(rrect(52, 154, 440, 314, 64), WHITE, 8, shadow=0.16)
    screen = rrect(70, 172, 404, 278, 50)
    recess(a, screen, a.radial([(0, "#F4FEFF"), (0.55, "#9BE2F7"), (1, "#3FA6E2")], r=0.7), INK, 8)
    a.open(a.clip(screen))
    for turn in range(0, 360, 30):
        a.path(through([(272, 311), polar(272, 311, 300, turn), polar(272, 311, 300, turn + 14)]) + "Z", "#FFFFFF", 0.26)
    a.close()
    a.gloss(128, 208, 34, 10, 0.9, -24, 3)
    for y, turn in (214, -50), (304, 30):
        a.clay(ellipse(550, y, 34), "honey", 10)
        a.stroke(through([polar(550, y, -17, turn), polar(550, y, 17, turn)]), RAMP["honey"][4], 8, 0.7)
    for y in 376, 402, 428:
        a.stroke(f"M524 {y}H576", RAMP["tomato"][4], 11, 0.6)
    return a


def soap_bubble():
    """Nearly clear: it lies over the prize."""
    a = Art(300, 300)
    ball = ellipse(150, 150, 142)
    a.path(ball, a.radial([(0, "#FFFFFF", 0), (0.66, "#E8FBFF", 0.05), (0.88, "#BDEBFF", 0.5), (1, "#FFFFFF", 0.92)]))
    for start, end, colour in (10, 80, "#FF9BD8"), (90, 150, "#FFE884"), (290, 350, "#8FD8FF"):
        a.stroke(through([polar(150, 150, 126, turn) for turn in range(start, end, 5)]), colour, 13, 0.75, 4)
    a.stroke(ball, "#FFFFFF", 5, 0.95)
    a.stroke(through([polar(150, 150, 116, turn) for turn in range(205, 250, 4)]), "#FFFFFF", 15, 0.95)
    a.path(ellipse(*polar(150, 150, 116, 262), 8), "#FFFFFF")
    return a


def play_badge():
    a = Art(140, 140)
    a.clay(ellipse(70, 66, 58), WHITE, 6)
    a.clay(ellipse(70, 66, 48), "tomato", 9, shadow=0)
    a.clay(poly([(53, 38), (101, 66), (53, 94)], 9), WHITE, 4)
    return a


def chest_key(gem):
    a = Icon()
    a.open(transform="translate(150 150) rotate(-45) translate(-150 -150)")
    a.clay(poly([(110, 130), (292, 130), (292, 214), (226, 214), (226, 172), (110, 172)], 13), GOLD, 9, shade=0.4)
    a.clay(star(80, 150, 92, 0.8, 6, 0.5, 0.2), GOLD, 12, shade=0.4)
    a.clay(ellipse(80, 150, 46), gem, 11)
    a.gloss(84, 124, 18, 7, 0.9, 4, 2)
    a.close()
    return a


OUT.mkdir(exist_ok=True)
television_set().save(OUT / 'television-set.svg')
soap_bubble().save(OUT / 'soap-bubble.svg')
play_badge().save(OUT / 'play-badge.svg')
chest_key('sea').save(OUT / 'key-sea.svg')
chest_key('plum').save(OUT / 'key-plum.svg')
