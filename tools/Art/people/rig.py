import json

from clay.files import ART
from people.outfit import SL, O
from people.ramps import CLOTHS, HAIRS, IRISES, MARK, SKINS

OUTDIR = str(ART / "customer")
rig = {
    "about": "Puppet space: (0,0) is the middle of the hips at the counter's back edge, y grows downwards, 1 = 1 canvas unit. The viewBox of every file is its place in this space; limbs (arm-*, hand-*) hang down from their own pivot at (0,0).",
    "marks": {k: list(v) for k, v in MARK.items()},
    "skins": {k: list(v) for k, v in SKINS.items()},
    "hairs": {k: list(v) for k, v in HAIRS.items()},
    "cloths": {k: list(v) for k, v in CLOTHS.items()},
    "irises": {k: list(v) for k, v in IRISES.items()},
    "pivots": {
        "body": [0, 0],
        "head": [0, -186],
        "shoulder": [59, -141],
        "elbow": [0, 50],
        "wrist": [0, 42],
        "face": [0, -250],
        "ponytail": [66, -396],
    },
    "layers": [
        "hair-back",
        "neck",
        "outfit",
        "extra-pearls|extra-scarf",
        "arms",
        "head",
        "skin-*",
        "face-beard*",
        "nose",
        "mouth",
        "face-moustache*",
        "eyes",
        "brows",
        "face-glasses*|face-monocle",
        "hair-front",
        "hat-*|extra-*",
        "raised arms",
    ],
    "builds": {
        "regular": {"body": [1, 1], "head": 1},
        "slim": {"body": [0.93, 1.02], "head": 0.98},
        "broad": {"body": [1.13, 1.02], "head": 1.02},
        "tall": {"body": [1.02, 1.10], "head": 1},
        "small": {"body": [0.90, 0.90], "head": 0.96},
        "child": {"body": [0.76, 0.72], "head": 0.90},
    },
    "outfits": {k: {"upper": v[1].replace("wide", "long"), "lower": v[2], "sleeve": SL.get(k, "abc")} for k, v in O.items()},
    "hats": {
        "cap": {"line": -345},
        "beanie": {"line": -340},
        "beret": {"line": -348},
        "straw": {"line": -325},
        "fur": {"line": -345},
        "captain": {"line": -345},
        "helmet": {"line": -335},
        "felt": {"line": -325},
        "party": {},
        "witch": {"line": -325},
        "pumpkin": {"line": -340},
        "cupcake": {"line": -330},
        "turban": {"hair": False},
        "headscarf": {"hair": False},
    },
    "moods": {
        "neutral": ["neutral", "neutral", "neutral"],
        "happy": ["happy", "happy", "happy"],
        "delighted": ["delighted", "delighted", "delighted"],
        "impatient": ["impatient", "impatient", "impatient"],
        "angry": ["angry", "angry", "angry"],
        "eating": ["eating", "eating", "eating"],
        "surprised": ["surprised", "surprised", "surprised"],
        "sad": ["sad", "sad", "sad"],
    },
    "poses": {
        "rest": {"L": [8, -16, 0, "rest"], "R": [8, -16, 0, "rest"]},
        "wave": {"L": [8, -16, 0, "rest"], "R": [108, 40, 10, "open"], "front": "R"},
        "cheer": {"L": [112, 32, 8, "open"], "R": [112, 32, 8, "open"], "front": "LR", "tilt": 0},
        "order": {"L": [8, -16, 0, "rest"], "R": [62, 70, 0, "point"], "front": "R"},
        "impatient": {"L": [44, -98, 0, "rest"], "R": [8, -16, 0, "rest"], "tilt": -4},
        "angry": {"L": [46, -92, 0, "rest"], "R": [46, -92, 0, "rest"]},
        "eat": {"L": [8, -16, 0, "rest"], "R": [26, -148, 0, "rest"], "front": "R", "tilt": 3},
        "surprised": {"L": [54, 92, 0, "open"], "R": [54, 92, 0, "open"], "front": "LR"},
        "sad": {"L": [2, -8, 0, "rest"], "R": [2, -8, 0, "rest"], "tilt": 5, "drop": 5},
        "thumb": {"L": [8, -16, 0, "rest"], "R": [44, -132, -4, "thumb"], "front": "R"},
    },
}
rig["clips"] = {
    "about": "length in seconds; tracks hold [share of the length, value], eased with a sine; body and head values are offsets (y in units, rot in degrees, sx and sy as factors) round their pivots; L.* and R.* are degrees added to the pose; look -1 to 1 moves the face parts 12 units sideways (nose 1.3 times, hair-front 0.35 times); mouths and eyes are swapped at the given shares",
    "idle": {
        "length": 2.4,
        "loop": True,
        "mood": "neutral",
        "pose": "rest",
        "tracks": {
            "body.sy": [[0, 1], [0.5, 1.018], [1, 1]],
            "head.y": [[0, 0], [0.55, -2.5], [1, 0]],
            "head.rot": [[0, -1], [0.5, 1], [1, -1]],
            "L.upper": [[0, 0], [0.5, 3], [1, 0]],
            "R.upper": [[0, 0], [0.5, 3], [1, 0]],
        },
        "eyes": [[0.8, "blink"], [0.85, None]],
    },
    "walk": {
        "length": 0.72,
        "loop": True,
        "mood": "neutral",
        "pose": "rest",
        "tracks": {
            "body.y": [[0, 0], [0.25, -11], [0.5, 0], [0.75, -11], [1, 0]],
            "body.rot": [[0, -3.5], [0.5, 3.5], [1, -3.5]],
            "body.sy": [[0, 0.98], [0.25, 1.02], [0.5, 0.98], [0.75, 1.02], [1, 0.98]],
            "head.rot": [[0, 2.5], [0.5, -2.5], [1, 2.5]],
            "L.upper": [[0, 16], [0.5, -4], [1, 16]],
            "R.upper": [[0, -4], [0.5, 16], [1, -4]],
            "L.lower": [[0, -12], [0.5, 0], [1, -12]],
            "R.lower": [[0, 0], [0.5, -12], [1, 0]],
            "look": [[0, 0.9], [1, 0.9]],
        },
    },
    "wave": {
        "length": 1.0,
        "loop": True,
        "mood": "happy",
        "pose": "wave",
        "tracks": {
            "R.lower": [[0, -16], [0.25, 16], [0.5, -16], [0.75, 16], [1, -16]],
            "R.hand": [[0, -10], [0.25, 10], [0.5, -10], [0.75, 10], [1, -10]],
            "head.rot": [[0, -3], [0.5, 3], [1, -3]],
        },
    },
    "manyi": {
        "length": 0.9,
        "loop": False,
        "mood": "delighted",
        "pose": "cheer",
        "tracks": {
            "body.sy": [[0, 1], [0.12, 0.92], [0.35, 1.06], [0.62, 0.95], [0.8, 1.02], [1, 1]],
            "body.sx": [[0, 1], [0.12, 1.05], [0.35, 0.97], [0.62, 1.04], [1, 1]],
            "body.y": [[0, 0], [0.12, 0], [0.37, -18], [0.6, 0], [1, 0]],
            "L.upper": [[0, -60], [0.3, 6], [1, 0]],
            "R.upper": [[0, -60], [0.3, 6], [1, 0]],
        },
    },
    "manyi_xunhuan": {
        "length": 1.2,
        "loop": True,
        "mood": "happy",
        "pose": "thumb",
        "tracks": {
            "body.y": [[0, 0], [0.25, -7], [0.5, 0], [0.75, -7], [1, 0]],
            "body.rot": [[0, -2.5], [0.5, 2.5], [1, -2.5]],
            "head.rot": [[0, 4], [0.5, -4], [1, 4]],
        },
    },
    "shengqi": {
        "length": 0.8,
        "loop": False,
        "mood": "impatient",
        "pose": "impatient",
        "tracks": {"body.sy": [[0, 1], [0.2, 0.95], [0.45, 1.03], [1, 1]], "head.rot": [[0, 0], [0.3, -7], [0.55, 5], [0.8, -4], [1, -4]]},
    },
    "shengqi_xunhuan": {
        "length": 1.4,
        "loop": True,
        "mood": "angry",
        "pose": "angry",
        "tracks": {
            "body.rot": [[0, 0], [0.1, -1.5], [0.2, 1.5], [0.3, -1.5], [0.4, 1.5], [0.5, 0], [1, 0]],
            "head.y": [[0, 0], [0.5, 3], [1, 0]],
            "L.lower": [[0, 0], [0.5, -6], [1, 0]],
            "R.lower": [[0, 0], [0.5, -6], [1, 0]],
        },
    },
    "eat": {
        "length": 0.6,
        "loop": True,
        "mood": "eating",
        "pose": "eat",
        "tracks": {"head.y": [[0, 0], [0.5, 4], [1, 0]], "R.lower": [[0, 0], [0.5, 6], [1, 0]]},
        "mouths": [[0, "eating"], [0.5, "eating-2"]],
    },
    "surprised": {
        "length": 0.7,
        "loop": False,
        "mood": "surprised",
        "pose": "surprised",
        "tracks": {"body.sy": [[0, 0.94], [0.3, 1.07], [0.6, 0.98], [1, 1]], "head.y": [[0, 4], [0.3, -8], [1, 0]]},
    },
    "sad": {
        "length": 2.6,
        "loop": True,
        "mood": "sad",
        "pose": "sad",
        "tracks": {"body.sy": [[0, 0.99], [0.5, 1.0], [1, 0.99]], "head.rot": [[0, 0], [0.5, 3], [1, 0]]},
    },
}
# ------------------------------------------------------------------ cast
cast = []
HOME_DRESS = (
    "mandarin yukata aloha dirndl braces silk carnival parka puffer hanbok nordic tank sundress".split()
)  # too festive, warm or light for other cities


def who(
    id,
    name,
    city,
    skin,
    hair,
    outfit,
    eyes="plain brown",
    wear="",
    build="regular",
    head="round",
    nose="button",
    brows=None,
    special=None,
    skinx="",
):
    """hair 'style colour'; outfit 'style a b c'; eyes 'set iris'; wear 'part a b c, part a b c'"""
    h = hair.split()
    o = outfit.split()
    e = eyes.split()
    d = {
        "id": id,
        "name": name,
        "city": city,
        "build": build,
        "skin": skin,
        "head": head,
        "nose": nose,
        "eyes": {
            "set": e[0],
            "iris": e[1],
            "size": [0.94, 0.86] if "elder" in skinx else ([0.96, 0.92] if e[0] == "plain" and build != "child" else [1, 1]),
        },
        "brows": brows or ("fine" if e[0] == "lash" else "bold"),
        "hair": {"style": h[0], "colour": h[1]},
        "outfit": dict(zip(("style", "a", "b", "c"), o)),
    }
    if skinx:
        d["marks"] = skinx.split()
    if wear:
        d["wear"] = [{k: v for k, v in zip(("part", "a", "b", "c"), w.split()) if k != v} for w in wear.split(",")]
    if special:
        d["special"] = special
    if o[0] in HOME_DRESS or "hat-fur" in wear:
        d["staysHome"] = True
    cast.append(d)


LA, LO, HK, VE, JA, PA, HA, MU, BA, BR, MO, ND, ME, SE, CO, NY = (
    "Los Angeles,London,Hong Kong,Venice,Japan,Paris,Hawaii,Munich,Bangkok,Brazil,Moscow,New Delhi,Mexico,Seoul,Copenhagen,New York".split(
        ","
    )
)
who("maya", "Maya", LA, "caramel", "curls espresso", "tank coral white honey", "lash brown", "extra-earrings")
who(
    "cody",
    "Cody",
    LA,
    "peach",
    "messy blond",
    "hoodie mint white honey",
    "plain blue",
    "extra-headphones plum white",
    head="long",
    build="tall",
)
who(
    "dario",
    "Dario",
    LA,
    "chestnut",
    "locs black",
    "tee honey white tomato",
    "plain dark",
    "face-beard-short",
    nose="wide",
    build="broad",
    head="strong",
)
who("edith", "Edith", LO, "porcelain", "perm silver", "trench sand cream rose", "lash blue", "extra-pearls", build="small", skinx="elder")
who(
    "oscar",
    "Oscar",
    LO,
    "peach",
    "short ginger",
    "suit night white wine",
    "plain green",
    "face-glasses-round a b coal",
    head="long",
    nose="long",
    build="slim",
)
who("amara", "Amara", LO, "cocoa", "afro black", "raincoat honey cream wood", "lash dark", "", nose="wide")
who("lily", "Lily", HK, "peach", "bob black", "mandarin tomato gold gold", "lash dark", "extra-flower rose b honey")
who(
    "ken",
    "Ken",
    HK,
    "honey",
    "slick black",
    "blazer steel night gold",
    "plain dark",
    "face-glasses-square a b coal",
    head="long",
    build="slim",
)
who(
    "auntie-wong",
    "Auntie Wong",
    HK,
    "peach",
    "bun grey",
    "blouse plum lilac gold",
    "lash dark",
    "face-glasses-reading a b gold",
    build="small",
    skinx="elder",
)
who("giulia", "Giulia", VE, "peach", "waves auburn", "breton tomato white honey", "lash green", "hat-straw tomato cream honey")
who(
    "marco",
    "Marco",
    VE,
    "honey",
    "curly-top espresso",
    "linen white sea honey",
    "plain amber",
    "face-moustache",
    nose="long",
    head="strong",
)
who(
    "nonna-rosa",
    "Nonna Rosa",
    VE,
    "peach",
    "chignon grey",
    "shawl wine cream honey",
    "lash brown",
    "face-glasses-round a b gold",
    build="small",
    skinx="elder",
)
who("hana", "Hana", JA, "porcelain", "buns black", "yukata sky white rose", "lash dark", "extra-flower tomato b honey")
who("riku", "Riku", JA, "peach", "curtain espresso", "cardigan night cream tomato", "plain dark", "", build="slim")
who(
    "kenji",
    "Kenji",
    JA,
    "honey",
    "crop grey",
    "yukata night white honey",
    "plain dark",
    "face-glasses-square a b wood",
    skinx="elder",
    head="long",
)
who(
    "camille",
    "Camille",
    PA,
    "porcelain",
    "pixie brown",
    "breton night white honey",
    "lash green",
    "hat-beret tomato b c,extra-earrings",
    build="slim",
    skinx="freckles",
)
who(
    "luc", "Luc", PA, "almond", "quiff black", "blazer wood cream gold", "plain brown", "extra-scarf wine cream c", nose="long", head="long"
)
who("fatou", "Fatou", PA, "cocoa", "bun black", "blouse honey cream tomato", "lash dark", "extra-earrings", nose="wide")
who("leilani", "Leilani", HA, "almond", "waves black", "sundress coral white honey", "lash brown", "extra-flower tomato b honey")
who(
    "keoni", "Keoni", HA, "caramel", "curly-top black", "aloha sea white honey", "plain dark", "", build="broad", head="strong", nose="wide"
)
who(
    "bruce",
    "Bruce",
    HA,
    "peach",
    "bald grey",
    "aloha tomato cream honey",
    "plain blue",
    "face-glasses-sun a b gold,hat-straw sea cream honey",
    build="broad",
    nose="round",
)
who("greta", "Greta", MU, "porcelain", "braids blond", "dirndl leaf white rose", "lash blue", "", skinx="freckles")
who(
    "sepp",
    "Sepp",
    MU,
    "peach",
    "short brown",
    "braces tomato white honey",
    "plain blue",
    "face-moustache-curl,hat-felt moss wood tomato",
    build="broad",
    nose="round",
    head="strong",
)
who("jonas", "Jonas", MU, "peach", "curtain blond", "hoodie plum lilac honey", "plain green", "face-glasses-round a b coal", build="slim")
who("mali", "Mali", BA, "almond", "sweep black", "silk plum cream gold", "lash dark", "extra-flower honey b tomato")
who("somchai", "Somchai", BA, "almond", "short black", "linen mint white wood", "plain dark", "", head="strong", nose="wide")
who("ploy", "Ploy", BA, "honey", "ponytail espresso", "tee rose white honey", "lash brown", "extra-headphones sea white")
who("bianca", "Bianca", BR, "caramel", "curls black", "carnival leaf honey tomato", "lash green", "extra-earrings")
who("thiago", "Thiago", BR, "chestnut", "curly-top black", "jersey honey leaf sea", "plain brown", "", build="tall", nose="wide")
who(
    "dona-lucia",
    "Dona Lucia",
    BR,
    "caramel",
    "perm grey",
    "sundress sea white honey",
    "lash brown",
    "face-glasses-square a b tomato",
    build="broad",
    skinx="elder",
    nose="round",
)
who("anya", "Anya", MO, "porcelain", "braids blond", "shawl tomato cream honey", "lash blue", "hat-fur wine cream c")
who(
    "boris",
    "Boris",
    MO,
    "peach",
    "short grey",
    "parka night cream gold",
    "plain grey",
    "face-beard,hat-fur coal steel c",
    build="broad",
    nose="round",
    head="strong",
)
who("mila", "Mila", MO, "porcelain", "bob auburn", "puffer lilac white gold", "lash green", "hat-beanie plum white c")
who("priya", "Priya", ND, "caramel", "sweep black", "sari rose honey gold", "lash dark", "extra-earrings")
who(
    "arjun", "Arjun", ND, "caramel", "short black", "kurta teal cream gold", "plain dark", "hat-turban tomato b c,face-beard", head="strong"
)
who(
    "dev",
    "Dev",
    ND,
    "almond",
    "quiff black",
    "denim denim white honey",
    "plain brown",
    "face-glasses-square a b coal",
    build="slim",
    nose="long",
)
who("lupita", "Lupita", ME, "almond", "braids black", "embroidered tomato honey rose", "lash dark", "extra-flower rose b honey")
who("diego", "Diego", ME, "caramel", "messy black", "denim night cream honey", "plain dark", "face-moustache", nose="round")
who(
    "abuela-carmen",
    "Abuela Carmen",
    ME,
    "caramel",
    "chignon silver",
    "embroidered plum honey tomato",
    "lash brown",
    "extra-earrings",
    build="small",
    skinx="elder",
    nose="round",
)
who("ji-woo", "Ji-woo", SE, "porcelain", "curtain black", "puffer sky white gold", "plain dark", "", build="slim")
who("min-seo", "Min-seo", SE, "porcelain", "bob espresso", "hanbok rose sky tomato", "lash brown", "extra-bow tomato")
who("hae-in", "Hae-in", SE, "peach", "buns pink", "cardigan lilac white rose", "lash brown", "extra-headphones rose white")
who("freja", "Freja", CO, "porcelain", "ponytail blond", "nordic tomato white honey", "lash blue", "", skinx="freckles")
who(
    "magnus",
    "Magnus",
    CO,
    "peach",
    "short ginger",
    "nordic night cream honey",
    "plain blue",
    "face-beard,hat-beanie honey cream c",
    build="broad",
    head="strong",
)
who("samira", "Samira", CO, "almond", "sweep black", "raincoat leaf cream wood", "lash dark", "hat-headscarf sand b gold")
who("jasmine", "Jasmine", NY, "chestnut", "locs espresso", "denim denim honey tomato", "lash brown", "extra-earrings", nose="wide")
who("tony", "Tony", NY, "honey", "slick espresso", "suit coal white tomato", "plain brown", "", build="broad", nose="round", head="strong")
who(
    "ruth",
    "Ruth",
    NY,
    "peach",
    "bob silver",
    "blazer wine cream gold",
    "lash grey",
    "face-glasses-round a b tomato,extra-pearls",
    skinx="elder",
)
S = "Special guest"
who(
    "stella",
    "Stella Nova",
    S,
    "chestnut",
    "waves pink",
    "singer plum white gold",
    "lash amber",
    "face-glasses-sun a b gold,extra-earrings",
    special=46,
)
who(
    "grandpa-theo",
    "Grandpa Theo",
    S,
    "peach",
    "bald silver",
    "granddad leaf white tomato",
    "plain blue",
    "face-moustache,face-glasses-round a b gold",
    build="small",
    nose="round",
    skinx="elder",
    special=48,
)
who(
    "monsieur-gourmand",
    "Mr Truffle",
    S,
    "porcelain",
    "slick espresso",
    "critic wine cream plum",
    "plain green",
    "face-moustache-curl,face-monocle",
    build="broad",
    nose="long",
    head="long",
    special=49,
)
who("pip", "Pip", S, "honey", "pigtails auburn", "dungarees sea white honey", "lash green", "", build="child", skinx="freckles", special=55)
who("flash", "Flash", S, "caramel", "crop black", "courier tomato white honey", "plain brown", "hat-helmet tomato white c", special=56)
who(
    "captain-marlow",
    "Captain Marlow",
    S,
    "almond",
    "short silver",
    "captain night white gold",
    "plain blue",
    "face-beard,hat-captain night b c",
    build="broad",
    nose="round",
    special=64,
)
who(
    "leo",
    "Leo",
    S,
    "chestnut",
    "curly-top black",
    "tee leaf white honey",
    "plain dark",
    "hat-party tomato white honey",
    build="child",
    nose="button",
)
who("dj-bao", "DJ Bao", S, "honey", "messy blue", "hoodie coal mint tomato", "plain dark", "extra-headphones tomato coal")
who("nina", "Nina", S, "almond", "pixie ginger", "trench moss sand gold", "lash green", "hat-beret wood b c,face-glasses-round a b coal")
who(
    "dr-okoro",
    "Dr Okoro",
    S,
    "cocoa",
    "crop black",
    "suit steel white sea",
    "plain dark",
    "face-glasses-square a b gold,face-beard-short",
    build="tall",
    nose="wide",
    head="long",
)
who("ingrid", "Ingrid", S, "porcelain", "chignon blond", "captain white sky gold", "lash blue", "", build="tall")
who("birthday-bea", "Bea", S, "peach", "sweep auburn", "sundress plum honey rose", "lash green", "hat-party honey white tomato")
# Voices are found by the place in this list, so newcomers stand at its end.
who("poppy", "Poppy", LO, "porcelain", "pixie ginger", "cardigan moss cream honey", "lash green", "hat-beret wine b c", skinx="freckles")
who("imran", "Imran", LO, "caramel", "quiff black", "trench night cream tomato", "plain dark", "face-beard-short", build="tall")
who("mei", "Mei", HK, "porcelain", "ponytail black", "blazer rose white gold", "lash dark", "extra-earrings", build="slim")
who(
    "uncle-lam",
    "Uncle Lam",
    HK,
    "honey",
    "crop silver",
    "mandarin night cream gold",
    "plain dark",
    "face-glasses-round a b coal",
    skinx="elder",
    nose="round",
)
who("chiara", "Chiara", VE, "honey", "curls brown", "sundress honey white tomato", "lash amber", "extra-earrings")
who(
    "beppe",
    "Beppe",
    VE,
    "peach",
    "short grey",
    "breton night white tomato",
    "plain brown",
    "hat-straw tomato cream honey",
    build="broad",
    nose="round",
)
who("yui", "Yui", JA, "peach", "bob espresso", "blouse mint white rose", "lash brown", "extra-bow rose")
who(
    "obaa-sumi",
    "Sumi",
    JA,
    "peach",
    "chignon silver",
    "yukata plum cream gold",
    "lash dark",
    "face-glasses-reading a b gold",
    build="small",
    skinx="elder",
)
who(
    "odette",
    "Odette",
    PA,
    "porcelain",
    "chignon silver",
    "trench cream sand wine",
    "lash grey",
    "extra-pearls",
    build="slim",
    skinx="elder",
)
who("karim", "Karim", PA, "almond", "curly-top espresso", "breton sea white honey", "plain brown", "face-beard-short")
who("malia", "Malia", HA, "caramel", "bun black", "aloha rose white honey", "lash dark", "extra-flower honey b tomato", build="broad")
who("kai", "Kai", HA, "honey", "messy espresso", "tank teal white honey", "plain brown", "", build="tall")
who(
    "resi",
    "Resi",
    MU,
    "peach",
    "bun grey",
    "dirndl wine white sky",
    "lash green",
    "face-glasses-round a b gold",
    build="small",
    skinx="elder",
)
who("emre", "Emre", MU, "almond", "quiff black", "jersey tomato white night", "plain brown", "face-beard-short")
who("yai-noi", "Yai Noi", BA, "almond", "perm silver", "silk teal cream gold", "lash dark", "extra-earrings", build="small", skinx="elder")
who("niran", "Niran", BA, "honey", "curtain black", "mandarin cream gold gold", "plain dark", "", build="slim")
who("luana", "Luana", BR, "cocoa", "afro espresso", "tank honey white leaf", "lash brown", "extra-earrings", nose="wide")
who("rafa", "Rafa", BR, "honey", "messy brown", "linen sky white honey", "plain green", "face-beard-short")
who(
    "galina",
    "Galina",
    MO,
    "porcelain",
    "perm silver",
    "shawl sea cream tomato",
    "lash grey",
    "face-glasses-round a b gold",
    build="broad",
    skinx="elder",
)
who("timur", "Timur", MO, "honey", "crop black", "puffer moss white gold", "plain dark", "hat-beanie tomato white c", build="tall")
who(
    "kamala",
    "Kamala",
    ND,
    "almond",
    "bun grey",
    "sari teal cream gold",
    "lash dark",
    "face-glasses-round a b gold",
    build="small",
    skinx="elder",
)
who("anika", "Anika", ND, "chestnut", "ponytail black", "kurta honey rose gold", "lash brown", "extra-earrings", build="slim")
who("ximena", "Ximena", ME, "honey", "waves espresso", "sundress teal white rose", "lash brown", "extra-earrings")
who(
    "don-mateo",
    "Don Mateo",
    ME,
    "caramel",
    "short grey",
    "linen white sand honey",
    "plain dark",
    "face-moustache,hat-straw wood cream honey",
    skinx="elder",
)
who("soon-ja", "Soon-ja", SE, "peach", "perm black", "hanbok mint plum honey", "lash dark", "", build="small", skinx="elder")
who("tae-ho", "Tae-ho", SE, "honey", "short black", "blazer night white gold", "plain dark", "face-glasses-round a b coal", build="tall")
who(
    "birthe",
    "Birthe",
    CO,
    "porcelain",
    "bob silver",
    "raincoat honey cream wood",
    "lash blue",
    "face-glasses-square a b tomato",
    skinx="elder",
)
who("emil", "Emil", CO, "peach", "messy blond", "cardigan teal cream honey", "plain grey", "extra-scarf tomato cream c", build="tall")
who(
    "marcus",
    "Marcus",
    NY,
    "cocoa",
    "crop black",
    "jersey night white tomato",
    "plain dark",
    "hat-cap night white c",
    build="tall",
    nose="wide",
)
who("sofia", "Sofia", NY, "almond", "curls auburn", "trench coal cream tomato", "lash green", "extra-earrings")
# Dressed up for an event
who("candy-cara", "Cara", S, "peach", "pigtails pink", "sundress rose white mint", "lash blue", "hat-cupcake rose honey tomato")
who("witch-wanda", "Wanda", S, "porcelain", "waves auburn", "blouse plum honey lilac", "lash green", "hat-witch plum honey gold")
who("pumpkin-paul", "Paul", S, "honey", "curly-top brown", "tee leaf honey white", "plain brown", "hat-pumpkin honey leaf c", build="child")
who(
    "count-carlo",
    "Count Carlo",
    S,
    "porcelain",
    "slick black",
    "critic coal tomato wine",
    "plain grey",
    "face-monocle",
    build="slim",
    nose="long",
    head="long",
)
who(
    "wizard-will",
    "Will",
    S,
    "peach",
    "short silver",
    "granddad night gold white",
    "plain blue",
    "face-beard,hat-witch night gold honey",
    skinx="elder",
)


def save():
    json.dump(rig, open(OUTDIR + "/rig.json", "w"), indent=1, ensure_ascii=False)
    t = "[\n" + ",\n".join(json.dumps(c, ensure_ascii=False) for c in cast) + "\n]\n"
    open(OUTDIR + "/cast.json", "w").write(t)
    print(len(cast))
