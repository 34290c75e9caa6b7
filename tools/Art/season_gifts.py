"""What only the season pass gives: portraits of its pets, its frames, and the pictures that its screens ask for by name."""

import sys
from pathlib import Path

sys.path.append(str(Path(__file__).resolve().parent / 'yacht'))
from clay.files import ART, write
from pets import COMPANION, PETS, swap
from tables import rows

PANELS = ART.parent / 'ui/Events/Pass/tables'
ASSETS = '../../Assets'
PROPS, PHOTOS = f'{ASSETS}/Common/Textures/PropIcons/Icons/Prop', f'{ASSETS}/CommonPanel/Texture/Profile/Photos'
FRAMES, SEASONS = f'{ASSETS}/CommonPanel/Texture/Profile/Frames', f'{ASSETS}/Activity/BattlePassEvent'
AVATAR, FIRST_PET, FIRST_AVATAR = 34, 101400, 103400
FRAME = 102401
GROUNDS = 'sea plum leaf rose honey tomato'.split()

# Season: its pets in turn (as in content/services/seasons.json), the rim of its frame, the pet that sits on it
GIVEN = {
    103: (101413, 101423, 101402),
    104: (101427, 101409, 101418),
    105: (101428, 101410, 101419),
    106: (101422, 101403, 101431),
    107: (101420, 101411, 101429),
    108: (101424, 101405, 101415),
    109: (101430, 101404, 101414),
    110: (101421, 101412, 101401),
    111: (101426, 101407, 101417),
    112: (101425, 101406, 101416),
}
LOOKS = {
    103: ('rose', 'meta/pass-mascot'),
    104: ('sea', 'pet/penguin-happy'),
    105: ('plum', 'pet/ghost-happy'),
    106: ('honey', 'pet/dog-happy'),
    107: ('sea', 'pet/turtle-happy'),
    108: ('honey', 'pet/parrot-happy'),
    109: ('rose', 'pet/bunny-happy'),
    110: ('rose', 'pet/cat-happy'),
    111: ('plum', 'pet/clownfish-happy'),
    112: ('honey', 'pet/raccoon-happy'),
}


def portrait(pet, side):
    id, _, kind, coat, *_ = pet
    layer = f'<layer draw="pet/{kind}-happy" height="{side * 1.2:.0f}" pivot="centre" at="0 {side * 0.16:.0f}"{swap(kind, coat)} />'
    return f' size="{side} {side}" clip="circle" scale="2"><layer draw="profile/ground-{GROUNDS[id % len(GROUNDS)]}" fit="{side + 4} {side + 4}" />{layer}</picture>'


def face(season, cook, ground):
    """The cook's head, for the hub."""
    return (
        f'<picture name="{SEASONS}/BattlePass_{season}/Dynamic/face" size="176 176" clip="circle"><layer draw="profile/ground-{ground}" fit="180 180" />'
        f'<layer draw="{cook}" width="300" pivot="centre" at="0 48" /></picture>'
    )


def pictures():
    for pet in PETS + [COMPANION]:
        avatar = pet[0] - FIRST_PET + FIRST_AVATAR
        yield f'<picture name="{PHOTOS}/season-{avatar}"{portrait(pet, 180)}'
        yield f'<picture name="{PROPS}/Normal/prop_{avatar}"{portrait(pet, 160)}'
        yield f'<picture name="{PROPS}/BigProp/prop_big_{avatar}"{portrait(pet, 300)}'
    for season, (rim, sitter) in LOOKS.items():
        frame = f'<layer draw="ui/portrait-{rim}" fit="{{0}} {{1}}" pivot="centre" /><layer draw="{sitter}" height="{{2}}" pivot="centre" at="{{3}} {{4}}" /><layer draw="ui/star" fit="{{5}} {{5}}" pivot="centre" at="{{6}} {{7}}" />'
        yield f'<picture name="{FRAMES}/Frame_{season}" size="176 182" scale="2.5">{frame.format(170, 176, 62, 50, 54, 40, -56, -58)}</picture>'
        yield f'<picture name="{PROPS}/SpecialProp/special_prop_{FRAME}_{season}" size="520 540">{frame.format(500, 520, 190, 150, 160, 120, -168, -174)}</picture>'
        ending = '' if season == 103 else f'-{season}'
        for name, scale in (('back', 0.7), ('mascot', 1)):
            yield f'<picture name="{SEASONS}/BattlePass_{season}/Dynamic/{name}" draw="meta/pass-{name}{ending}" scale="{scale}" />'
        yield face(season, f'meta/pass-mascot{ending}', GROUNDS[season % len(GROUNDS)])
    yield face('mini', 'meta/pass-mascot-mini', 'leaf')
    for name, scale in (('back', 0.7), ('mascot', 1)):
        yield f'<picture name="{SEASONS}/BattlePass_mini/Dynamic/{name}" draw="meta/pass-{name}-mini" scale="{scale}" />'
    yield f'<picture name="{FRAMES}/Frame_9" size="176 182" scale="2.5"><layer draw="ui/portrait-sea" fit="170 176" pivot="centre" /><layer draw="pet/cat-happy" height="62" pivot="centre" at="50 54" /></picture>'
    for name in 'box-base box-lid dish-free dish-golden dish-silver dome lane-free lane-golden lane-silver ring-off ring-on rope-off rope-on shade stand ticket-free ticket-golden ticket-silver'.split():
        yield f'<picture name="{name}" draw="meta/pass-{name}" />'
    for name in ('padlock-body', 'padlock-shackle'):
        yield f'<picture name="{name}" draw="meta/{name}" />'
    # The first gift behind a ticket: hearts, a frame and diamonds on a plate.
    for name, ticket in (('firstgiftgolden', 'golden'), ('firstgiftsilver', 'silver'), ('firstgift', 'golden')):
        yield (
            f'<picture name="{SEASONS}/BattlePass_103/Dynamic/{name}" size="240 240"><layer draw="ui/heart" fit="120 120" pivot="centre" at="-44 -40" turn="-12" />'
            f'<layer draw="ui/diamond" fit="96 96" pivot="centre" at="60 -44" turn="14" /><layer draw="meta/pass-ticket-{ticket}" fit="190 140" pivot="centre" at="0 50" turn="-8" /></picture>'
        )


write(
    ART / 'pass/pictures.xml',
    '<!-- Written by tools/Art/redraw season_gifts -->\n<pictures later="true">\n'
    + ''.join(f'  {line}\n' for line in pictures())
    + '</pictures>\n',
)
avatars = sorted((pet - FIRST_PET + FIRST_AVATAR, season) for season, pets in GIVEN.items() for pet in pets)
rows(
    PANELS / 'BoosterInfo.json',
    'The frame that comes with a ticket, and portraits of the pets.',
    [{'id': FRAME, 'type': 24, 'textId': 210301, 'desTextId': 210302, 'storeImg': 'prop_big_frame', 'useImg': 'prop_frame'}]
    + [
        {'id': id, 'type': AVATAR, 'textId': 210303, 'minLevel': 1, 'storeImg': f'prop_big_{id}', 'useImg': f'prop_{id}'}
        for id, _ in avatars
    ],
)
rows(
    PANELS / 'HeadImageInfo.json',
    'OutputType 0: given by that season.',
    [
        {
            'id': 100 + id % 100,
            'itemID': id,
            'route': f'season-{id}',
            'OutputType': [0],
            'OutputTypeParam': [str(season)],
            'Access': [210304],
        }
        for id, season in avatars
    ],
)
