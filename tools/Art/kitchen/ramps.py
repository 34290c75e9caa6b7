"""Every colour ramp of the kitchen by name: light, base, deep."""

from clay.kitchen import RAMP

R = {k: list(v) for k, v in RAMP.items() if k not in ('glow', 'glass', 'oil')}
# looks for rooms
R.update(
    {
        'wall-mint': ['#E9F7EE', '#CBE8D8', '#9CC7B4'],
        'wall-sky': ['#E6F3F8', '#C6E1EC', '#98BDD0'],
        'wall-rose': ['#FDE9EE', '#F8CFDA', '#DFA3B5'],
        'wall-honey': ['#FFF3D6', '#FBE0AE', '#DDB57A'],
        'wall-lilac': ['#F1EAFA', '#DCCDF0', '#B3A0D2'],
        'wall-clay': ['#F9DCC8', '#E9B899', '#C08A6C'],
        'wall-teal': ['#D8ECE9', '#A9D0CB', '#78A7A3'],
        'wood-dark': ['#C98F63', '#95603F', '#5E3524'],
        'wood-light': ['#FBE3BF', '#EAC594', '#BF9160'],
        'stone': ['#F4F1F6', '#DCD6E4', '#AFA5C2'],
        'terracotta': ['#F3C0A2', '#DE9573', '#AC6449'],
        'mint': ['#B7F0DC', '#5CC9AE', '#2F8A84'],
        'cola': ['#A9694A', '#6E3426', '#3F1A16'],
        'lemon': ['#FFF3A0', '#FFD83F', '#DDA01A'],
        'berry': ['#FF9DB5', '#E8416F', '#A31F52'],
        'broth': ['#FFE3A6', '#F2B657', '#B9772A'],
        'matcha': ['#D6EBA0', '#93BF57', '#55873A'],
        'coffee': ['#C99A74', '#7A4A33', '#43231A'],
        'milk-tea': ['#F3D7B4', '#D9A876', '#A06E45'],
        'cocoa-cream': ['#C58E6E', '#8A553D', '#522B22'],
        'vanilla': ['#FFFBEA', '#FFEFC4', '#E3C386'],
        # work tables
        'table-mint': ['#DCF5E6', '#B0E0C8', '#6FB296'],
        'table-sky': ['#DDF0FC', '#AFD6F2', '#6FA2D0'],
        'table-rose': ['#FFE6E8', '#FAC2CA', '#D08498'],
        'table-honey': ['#FFF1CC', '#FBD994', '#D0984C'],
        'table-lilac': ['#EFE6FE', '#D0BCF2', '#957CC8'],
        'table-oak': ['#FCDDAE', '#EBB67A', '#B27A44'],
        'table-walnut': ['#E2AE84', '#BE8458', '#84543A'],
        'table-slate': ['#E6ECF6', '#C0CCE0', '#8290B2'],
        # rooms of the events
        'dusk-stone': ['#C8B8EA', '#9C88CE', '#64509C'],
        'wall-haunted': ['#C4B0E8', '#9C84D0', '#6C54A4'],
        'wall-swamp': ['#B4DCCC', '#84B8AC', '#548488'],
        'wall-pumpkin': ['#FFDCB0', '#F8B87C', '#D08850'],
        'wall-ice': ['#F4FCFF', '#D4ECFA', '#A0C4E8'],
        'wall-fir': ['#C4E8CC', '#94CCA8', '#5C9C80'],
        'wall-berry': ['#FFD8D4', '#F6ACA8', '#D07C80'],
        'floor-dusk': ['#B8A8D4', '#8C7CB4', '#5C4C88'],
        'pumpkin': ['#FFC06A', '#FF8A26', '#CF5418'],
    }
)
