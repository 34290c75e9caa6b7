"""The yacht's slot machine: an enamel stove whose oven shows three reels."""

from clay.ui import ellipse, poly, rrect, star
from toy import Toy, W, arch, backdrop, polar, rect, wedge

with backdrop("slots-back") as a:
    a.wash("#0C3E4E", "#146A72", "#0F5060")
    for row in range(9):
        a.stroke(
            "".join(f"M{x - 90} {row * 150}Q{x} {row * 150 + 190} {x + 90} {row * 150}" for x in range(row % 2 * 90, W + 90, 180)),
            "#4FD0B0",
            4,
            0.16,
        )
    a.rays(1365, 700, "#B8FFE8", 0.22, 14, 1500)
    a.glow(1365, 700, 1100, "#7FF0D0", 0.45)
    for x in (290, 2440):
        a.solid(ellipse(x, 500, 215), "gold", 14, 0.4)
        d = ellipse(x, 500, 165)
        a.sunk(d, "#2A2C8C", "#F08AA8", "#181143")
        with a.inside(d):
            a.ball(x + 50, 450, 44, 44, "lemon", 0, 0)
            a.specks(9, x - 150, 350, 300, 170, 11, seed=x)
            a.path(f"M{x - 170} 560Q{x - 85} 520 {x} 560T{x + 170} 560V700H{x - 170}Z", a.fade("#35A9D8", "#1C437F"))
            a.stroke(f"M{x - 110} 470L{x - 30} 390M{x - 100} 520L{x + 20} 400", "#FFFFFF", 14, 0.2)
        for t in range(0, 360, 45):
            a.ball(*polar(190, t, x, 500), 10, 10, "copper")
    a.path(rect(0, 1050, W, 240), a.fade("#7C4526", "#54291D"))
    a.tube(f"M-20 1050H{W + 20}", "gold", 22)
    a.boards(1280, "#B02248", "#470E30", "#470E30")
    a.glow(1365, 1440, 900, "#FFC890", 0.45, 140)
    a.vignette("#062430", 0.55)

with Toy(
    "slots-body", 1500, 1640, 750, 720, reels=[[-300, 0], [0, 0], [300, 0]], window=[276, 440], lever=[640, 150], button=[0, 420]
) as a:
    a.ground(0, 730, 660, 0.55)
    for x in (-450, 450):
        a.box(x - 60, 660, 120, 76, 26, "gold", 10, fill=a.barrel("gold"))
    a.box(540, 50, 130, 200, 44, "silver", 14)
    a.solid("M-500 -330C-500 -760 500 -760 500 -330Z", "gold", 18, 0.4)
    d = "M-440 -330C-440 -680 440 -680 440 -330Z"
    a.sunk(d, "#5A2F8C", "#B83A90", "#2A1140")
    with a.inside(d):
        a.rays(0, -330, "#FFD0F0", 0.5, 16, 520)
    a.box(-580, -370, 1160, 1050, 130, "tomato", 36, 0.4, fill=a.fade("#FF7A60", "#F0523D", "#C42F3A"))
    a.gloss(-500, -300, 46, 17, 0.8, -44)
    a.stroke("M-548 -200V200", "#FFFFFF", 14, 0.35, 4)
    a.box(-500, -282, 1000, 564, 76, "gold", 14, 0.35)
    a.sunk(rrect(-462, -244, 924, 488, 46), "#3A1C46", "#5A2F5C", "#170F2C")
    a.solid(poly([(-570, 310), (570, 310), (630, 520), (-630, 520)], 44), "cream", 18, 0.4, lip=22)
    for x in (-490, -370, 370, 490):
        a.ball(x, 414, 46, 44, "silver", 0.3, 0)
        with a.at(x, 412, 1, x / 9):
            a.box(-10, -40, 20, 80, 10, "mint", 5)
    a.sunk(rrect(-250, 572, 500, 84, 36), "#470E30", "#78163C", "#22041C", 10, 0.3)
    for q in (-1, 1):
        a.tube("".join(f"M{q * 330} {y}H{q * 480}" for y in (584, 612, 640)), "gold", 12)
with Toy("slots-reel", 276, 440) as a:
    a.path(rrect(-138, -220, 276, 440, 26), a.fade("#E4CDB8", "#FFFBF2", "#FFFFFF", "#FFFBF2", "#E4CDB8"))
    a.stroke("M-124 -210V210M124 -210V210", "#F2688F", 5, 0.5)
with Toy("slots-glass", 1020, 560) as a:
    for x in (-300, 0, 300):
        a.path(
            rrect(x - 138, -220, 276, 440, 26),
            a.grad([(0, "#3A1C46", 0.8), (0.26, "#3A1C46", 0), (0.74, "#3A1C46", 0), (1, "#3A1C46", 0.8)]),
        )
    a.solid(rrect(-500, -274, 1000, 548, 76) + "M-446 -214V214H446V-214Z", "gold", 11, 0)
    with a.inside(rect(-446, -214, 892, 428)):
        a.path(
            poly([(-330, -220), (-210, -220), (-400, 220), (-520, 220)], 1)
            + poly([(-170, -220), (-130, -220), (-320, 220), (-360, 220)], 1),
            "#FFFFFF",
            0.16,
        )
    for q in (-1, 1):
        a.solid(poly([(q * 490, -44), (q * 410, 0), (q * 490, 44)], 12), "mint", 7, 0.4)
with Toy("slots-lever", 300, 680, 80, 620) as a:
    a.tube("M0 0Q74 -10 84 -120L104 -470", "silver", 36)
    a.ball(0, 0, 44, 44, "gold")
    a.leaf(110, -560, 70, 50)
    a.ball(106, -500, 84, 80, "tomato")
with Toy("slots-lever-down", 300, 400, 80, 70) as a:
    a.tube("M0 0Q74 10 90 190", "silver", 40)
    a.ball(0, 0, 44, 44, "gold")
    a.ball(96, 210, 98, 94, "tomato")


# The games room's jukebox, which pulls three songs a day.
def shell(inset, top=-690):
    return arch(-540 + inset, top + inset, 1080 - 2 * inset, 1270 - inset)


with Toy("jukebox-body", 1300, 1480, 650, 760, reels=[[-270, 96], [0, 96], [270, 96]]) as a:
    a.ground(0, 690, 600, 0.55)
    for x in (-420, 420):
        a.box(x - 80, 590, 160, 90, 30, "gold", 12, fill=a.barrel("gold"))
    a.solid(shell(0) + "Z", "ginger", 34, 0.4, fill=a.fade("#D98A46", "#B8622E", "#8A4426"))
    a.gloss(-380, -520, 70, 22, 0.7, -48)
    a.solid(shell(64), "wine", 16, 0, fill=a.fade("#F0523D", "#C42F3A", "#8E1F3E"))
    d = shell(158)
    a.sunk(d, "#4A2A86", "#B83A90", "#2A1140")
    with a.inside(d):
        a.rays(0, -250, "#FFD0F0", 0.45, 18, 620)
        a.specks(26, -360, -520, 720, 420, 9, seed=4)
    a.solid("M-430 -86H430V278H-430Z", "gold", 22, 0.4, fill=a.fade("#FFE88A", "#FFC02E", "#F08A1A"))
    for x in (-270, 0, 270):
        a.sunk(rrect(x - 118, -22, 236, 236, 40), "#E4CDB8", "#FFFFFF", "#C9AE9C")
    for x in range(-390, 391, 60):
        a.ball(x, -56, 11, 11, "lemon", 0.15, 0)
        a.ball(x, 248, 11, 11, "lemon", 0.15, 0)
    a.solid(poly([(-500, 330), (500, 330), (540, 590), (-540, 590)], 44), "cream", 18, 0.4, lip=18)
with Toy("jukebox-neon", 1300, 1480, 650, 760) as a:
    for inset, foot, colour, light in (
        (40, 300, "#7FF0D0", "#E8FFF8"),
        (104, -104, "#FFE27A", "#FFFBE0"),
        (136, -104, "#FF9AC8", "#FFF0F8"),
    ):
        d = shell(inset)[:-1].replace("580", str(foot))
        a.stroke(d, colour, 34, 0.55, 12)
        a.stroke(d, colour, 20)
        a.stroke(d, light, 8)
with Toy("jukebox-record", 380, 380) as a:
    a.solid(ellipse(0, 0, 180), "ink", 10, 0.3)
    for r in (160, 144, 128, 112, 96):
        a.stroke(ellipse(0, 0, r), "#8A80B4", 3, 0.45)
    for t in (40, 220):
        a.path(wedge(172, t, t + 34), "#FFFFFF", 0.16)
    a.solid(ellipse(0, 0, 78), "tomato", 9, 0)
    with a.inside(ellipse(0, 0, 70)):
        a.path(wedge(80, 180, 360), "#FFE27A")
    a.path(star(0, -1, 34), "#FFFFFF")
    a.ball(0, 0, 11, 11, "ink", 0, 0)
with Toy("jukebox-arm", 240, 240, 200, 40) as a:
    a.ball(0, 0, 32, 32, "gold")
    a.tube("M0 0L-60 90L-130 130", "silver", 18)
    a.box(-168, 112, 56, 40, 12, "gold", 8)
with Toy("jukebox-glass", 270, 270) as a:
    a.path(rrect(-118, -118, 236, 236, 40), a.grad([(0, "#3A1C46", 0.6), (0.24, "#3A1C46", 0), (0.76, "#3A1C46", 0), (1, "#3A1C46", 0.6)]))
    with a.inside(rrect(-118, -118, 236, 236, 40)):
        a.path(poly([(-40, -118), (40, -118), (-70, 118), (-118, 118), (-118, 60)], 1), "#FFFFFF", 0.18)
    a.solid(
        rrect(-128, -128, 256, 256, 48)
        + "M-106 -70V70A36 36 0 0 0 -70 106H70A36 36 0 0 0 106 70V-70A36 36 0 0 0 70 -106H-70A36 36 0 0 0 -106 -70Z",
        "copper",
        8,
        0,
    )
