/*
 * Spreads a bundle of map events over the responders for the single events, entry by entry in list
 * order. An entry can carry several parts at once, and those that are null are skipped. Within an
 * entry the order of the lines in Handle decides, not that of the message.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

/// <summary>Handles what has happened in the map since the last bundle: in each entry the arrivals first.</summary>
static class BroadcastListResponder
{
    public static void OnBroadcastList(MSG_GC_BROADCAST_LIST msg)
    {
        // By index: the enumerator would be garbage.
        for (var i = 0; i < msg.List.Count; i++) Handle(msg.List[i]);
    }

    static void Handle(MSG_GC_BROADCAST_INFO info)
    {
        if (info.CharSimpleInfo is { } character) CharacterEnterResponder.BindCharacterInfo(character);
        if (info.CharLeave is { } characterLeave) CharacterLeaveResponder.OnCharacterLeave(characterLeave);
        if (info.MonsterInfo is { } monster) MonsterEnterResponder.BindMonsterInfo(monster);
        if (info.MonsterLeave is { } monsterLeave) MonsterLeaveResponder.OnMonsterLeave(monsterLeave);
        // For heroes the leave comes before the arrival, so an id that is in both parts is removed
        // and then bound again.
        if (info.HeroLeave is { } heroLeave) HeroLeaveResponder.OnHeroLeave(heroLeave);
        if (info.HeroSimpleInfo is { } hero) HeroEnterResponder.BindHeroInfo(hero);
        if (info.PetLeave is { } petLeave) PetLeaveResponder.OnPetLeave(petLeave);
        // From here on the parts look for their actor by id, so they follow the arrivals. Move
        // comes before Stop, so that the stop has the last word.
        if (info.Move is { } move) CharacterMoveResponder.OnCharacterMove(move);
        if (info.Stop is { } stop) CharacterStopResponder.OnCharacterStop(stop);
        if (info.SkillStart is { } skill) SkillStartResponder.OnPlayerCastSkillStart(skill);
        if (info.SkillEff is { } effect) SkillEffectResponder.OnCastSkillEffect(effect);
        if (info.Hp is { } hp) HpResponder.OnBroadcastHp(hp);
        if (info.AddBuff is { } buff) BuffResponder.OnBroadcastAddBuff(buff);
        if (info.RemoveBuff is { } buffEnd) BuffResponder.OnBroadcastRemoveBuff(buffEnd);
        if (info.UpdateNature is { } nature) NatureResponder.OnBroadcastUpdateNature(nature);
        if (info.ReviveInfo is { } revive) ReviveResponder.OnFieldObjectRevive(revive);
    }
}
