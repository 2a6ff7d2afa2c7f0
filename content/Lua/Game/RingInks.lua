-- How old a ring is shows in its colour: white, yellow, violet, black, red. By the numbers of SoulRingTool.
return { Palette.Mist, Palette.Amber, Palette.Violet, Palette.Ink, Palette.Vermilion }
