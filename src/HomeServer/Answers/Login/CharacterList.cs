namespace HomeServer;

sealed class CharacterList(Characters characters) : Answer<MSG_CG_CHARACTER_LIST>
{
    /// <summary>As many as surely fit into a frame. The screen shows the first ones; the game looks among all for whom the title names.</summary>
    const int Most = 50;

    protected override void Take(Link link, MSG_CG_CHARACTER_LIST ask)
    {
        if (link.Account is not { } account) return;
        link.Send(new MSG_GC_CHARACTER_LIST { Result = (int)ErrorCode.Success, List = { characters.OfOwner(account).Take(Most).Select(character => character.ToChoice()) } });
    }
}
