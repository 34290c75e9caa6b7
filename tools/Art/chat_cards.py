"""The notices of the guild's chat: their boards, and cards with a piece of sky for whatever stands on them."""

import json
import sys

from clay.files import ART, CONTENT, write
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, ellipse, rrect
from meta.toy import EO, Toy, wedge

HOME = ART / "chat"

# Sky from the top to the horizon, then ground from light to deep
CARDS = {
    "christmas": "#24408C #4C84CC #B4E0F8 #FFFFFF #F0F6FF #B4C6EC",
    "valentine": "#FF9CC0 #FFD0E0 #FFF4F0 #FFD9E6 #FFA9C6 #DB6A9C",
    "wild-west": "#58B8E8 #B4E4F0 #FFF0C0 #FFE9A0 #F0C25C #BF8433",
    "easter": "#8CD4F8 #D0F0FC #FFFCE0 #C3F07C #8CCB4E #4C9445",
    "sweets": "#C79BE8 #FFC4DC #FFF0DC #FFE4EA #FFB3C7 #E57BA6",
    "season": "#5A2F8C #B04E9C #FFB070 #FFD978 #FFB52E #E08A12",
    "mini": "#2269A8 #35A9D8 #B4F0F0 #9BE07A #4FB35A #2A7F55",
    "jackpot": "#3A1C66 #8A3A8C #FF8A70 #FFD978 #E08A12 #A9560F",
    "puzzle": "#35A9D8 #8FE0F0 #E8FBFF #9BE07A #4FB35A #2A7F55",
    "burger": "#B92C3A #F0523D #FFC078 #FFF8EA #E8C79A #B98A5A",
    "gift": "#B83A70 #F2688F #FFD0DC #FFD978 #FFB52E #E08A12",
    "cup": "#121A52 #3056AE #A9C8FF #FFE27A #FFC02E #F08A1A",
}
events = ART / "event/event.json"
if events.exists():
    for event in json.loads(events.read_text("utf-8"))["events"]:
        CARDS[event["key"]] = " ".join(event["palette"]["sky"] + event["palette"]["ground"])

W, H = 420, 200
for i, (name, colours) in enumerate(CARDS.items()):
    if sys.argv[1:] and name not in sys.argv[1:]:
        continue
    top, middle, low, light, ground, deep = colours.split()
    a = Toy(f"card-{name}", W, H, 0, 0)
    a.box(8, 4, 404, 184, 30, "white", 6, 0.34, 5)
    d = rrect(18, 14, 384, 164, 22)
    a.path(d, a.fade(top, middle, low))
    with a.inside(d):
        a.rays(210, 150, "#FFFFFF", 0.34, 13, 320)
        a.glow(210, 130, 170, "#FFFFFF", 0.5)
        a.specks(9, 24, 18, 370, 80, 10, seed=i + 3)
        a.path("M0 146Q90 116 210 134Q330 152 430 122V210H0Z", a.fade(light, ground))
        a.path("M0 168Q120 142 240 160Q340 172 430 152V210H0Z", a.fade(ground, deep), 0.8)
        a.path(a.outside(d), SHADOW, 0.5, 5, "translate(0 3)", EO)
    write(HOME / f"card-{name}.svg", a.text())

for i, ramp in enumerate(("plum", "sea", "leaf", "rose", "honey", "tomato")):
    if sys.argv[1:] and ramp not in sys.argv[1:]:
        continue
    a = Toy(f"board-{ramp}", 1420, 270, 710, 125)
    a.open(transform="translate(710 125)")
    a.solid(rrect(-680, -105, 1360, 210, 46), ramp, 10, lip=7)
    with a.inside(rrect(-672, -97, 1344, 192, 40)):
        a.path("".join(wedge(1700, t, t + 5, -440, 250) for t in range(-60, 100, 11)), "#FFFFFF", 0.07)
        a.glow(-420, 10, 420, RAMP[ramp][0], 0.55, 190)
        a.specks(26, -200, -84, 860, 164, 11, seed=i + 1)
        a.path(ellipse(0, -150, 900, 90), "#FFFFFF", 0.13)
    a.close()
    write(HOME / f"board-{ramp}.svg", a.text())

# Each event's finished street, and each of its restaurants
if events.exists() and not sys.argv[1:]:
    OLD = {1: "valentine", 2: "wildwest", 3: "easter", 4: "candyland"}
    data = json.loads(events.read_text("utf-8"))
    lines = ["<!-- Written by tools/Art/redraw chat_cards -->", '<pictures later="true">']

    def card(name, event, *layers):
        lines.extend(
            [
                f'  <picture name="{name}" size="430 236">',
                f'    <layer draw="chat/card-{event["key"]}" width="430" pivot="centre" at="0 16" />',
                *(f"    <layer {layer} />" for layer in layers),
                "  </picture>",
            ]
        )

    for event in data["events"]:
        number, places = event["id"], event["restaurants"]
        draw = lambda place: data["buildings"][place["building"]]["draw"]
        emblem = f'draw="{event["emblem"]}" pivot="centre"'
        if number:
            sides = [f'draw="{draw(place)}" fit="150 150" pivot="foot 6" at="{x} 92"' for place, x in zip(places[1:3], (-126, 126))]
            card(f"guild_map_complete_{OLD.get(number, f'{number}_0')}", event, *sides, f'{emblem} fit="196 196" at="0 0"')
        for place in places:
            name = OLD.get(number) if number in (2, 3, 4) else f'{number}_{place["id"]}' if number > 4 else None
            if name:
                card(
                    f"guild_map_purchase_{name}",
                    event,
                    f'draw="{draw(place)}" fit="214 214" pivot="foot 8" at="28 98"',
                    f'{emblem} fit="104 104" at="-134 48"',
                )
    write(CONTENT / "Assets/Guild/Textures/AssetBundle/Map/pictures.xml", "\n".join([*lines, "</pictures>", ""]))
