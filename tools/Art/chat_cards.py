"""The notices of the guild's chat: their boards, and cards with a piece of sky for whatever stands on them."""
import json
import sys

from clay.files import write
from meta.toy import *

HOME = ART / "chat"

# Sky from the top to the horizon, then ground from light to deep
CARDS = {
    "christmas": "#24408C #4C84CC #B4E0F8 #FFFFFF #F0F6FF #B4C6EC", "valentine": "#FF9CC0 #FFD0E0 #FFF4F0 #FFD9E6 #FFA9C6 #DB6A9C",
    "wild-west": "#58B8E8 #B4E4F0 #FFF0C0 #FFE9A0 #F0C25C #BF8433", "easter": "#8CD4F8 #D0F0FC #FFFCE0 #C3F07C #8CCB4E #4C9445",
    "sweets": "#C79BE8 #FFC4DC #FFF0DC #FFE4EA #FFB3C7 #E57BA6",
    "season": "#5A2F8C #B04E9C #FFB070 #FFD978 #FFB52E #E08A12", "mini": "#2269A8 #35A9D8 #B4F0F0 #9BE07A #4FB35A #2A7F55",
    "jackpot": "#3A1C66 #8A3A8C #FF8A70 #FFD978 #E08A12 #A9560F", "puzzle": "#35A9D8 #8FE0F0 #E8FBFF #9BE07A #4FB35A #2A7F55",
    "burger": "#B92C3A #F0523D #FFC078 #FFF8EA #E8C79A #B98A5A", "gift": "#B83A70 #F2688F #FFD0DC #FFD978 #FFB52E #E08A12",
    "cup": "#121A52 #3056AE #A9C8FF #FFE27A #FFC02E #F08A1A",
}
events = ART / "event/event.json"
if events.exists():
    for event in json.loads(events.read_text("utf-8"))["events"]:
        CARDS[event["key"]] = " ".join(event["palette"]["sky"] + event["palette"]["ground"])

W, H = 420, 200
for i, (name, colours) in enumerate(CARDS.items()):
    if sys.argv[1:] and name not in sys.argv[1:]: continue
    top, middle, low, light, ground, deep = colours.split()
    a = Toy(f"card-{name}", W, H, 0, 0)
    a.box(8, 4, 404, 184, 30, "white", 6, .34, 5)
    d = rrect(18, 14, 384, 164, 22)
    a.path(d, a.fade(top, middle, low))
    with a.inside(d):
        a.rays(210, 150, "#FFFFFF", .34, 13, 320); a.glow(210, 130, 170, "#FFFFFF", .5)
        a.specks(9, 24, 18, 370, 80, 10, seed=i + 3)
        a.path("M0 146Q90 116 210 134Q330 152 430 122V210H0Z", a.fade(light, ground)); a.path("M0 168Q120 142 240 160Q340 172 430 152V210H0Z", a.fade(ground, deep), .8)
        a.path(a.outside(d), SHADOW, .5, 5, "translate(0 3)", EO)
    write(HOME / f"card-{name}.svg", a.text())

for i, ramp in enumerate(("plum", "sea", "leaf", "rose", "honey", "tomato")):
    if sys.argv[1:] and ramp not in sys.argv[1:]: continue
    a = Toy(f"board-{ramp}", 1420, 270, 710, 125); a.open(tr="translate(710 125)")
    a.solid(rrect(-680, -105, 1360, 210, 46), ramp, 10, lip=7)
    with a.inside(rrect(-672, -97, 1344, 192, 40)):
        a.path("".join(wedge(1700, t, t + 5, -440, 250) for t in range(-60, 100, 11)), "#FFFFFF", .07)
        a.glow(-420, 10, 420, RAMP[ramp][0], .55, 190); a.specks(26, -200, -84, 860, 164, 11, seed=i + 1)
        a.path(ellipse(0, -150, 900, 90), "#FFFFFF", .13)
    a.close(); write(HOME / f"board-{ramp}.svg", a.text())
