namespace HomeServer;

sealed class CharacterList(Characters characters) : Answer<MSG_CG_CHARACTER_LIST>
{
    protected override void Take(Link link, MSG_CG_CHARACTER_LIST ask)
    {
        if (link.Account is not { } account) return;
        link.Send(new MSG_GC_CHARACTER_LIST { Result = (int)ErrorCode.Success, List = { characters.Of(account).Select(character => character.ToChoice()) } });
    }
}
