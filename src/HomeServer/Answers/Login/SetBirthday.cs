/*
 * Takes a birthday as text and stores it unchanged once Do has parsed it as a real date within
 * range; Done sends the player the same text with the character's sex.
 */
using System.Globalization;

namespace HomeServer;

sealed class SetBirthday(Database database, Characters characters, HomeClock clock) : Deed<MSG_CG_SET_BIRTHDAY, MSG_ZGC_SET_BIRTHDAY>(database)
{
    protected override MSG_ZGC_SET_BIRTHDAY Echo(MSG_CG_SET_BIRTHDAY ask) => new();

    protected override ErrorCode Do(Player player, MSG_CG_SET_BIRTHDAY ask, MSG_ZGC_SET_BIRTHDAY reply)
    {
        if (!DateOnly.TryParseExact(ask.Birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)) return ErrorCode.Fail;
        // One day of grace serves places ahead of UTC: on May 1st UTC, May 2nd still passes and
        // May 3rd fails.
        if (day.Year < 1900 || day > DateOnly.FromDateTime(DateTime.UnixEpoch.AddSeconds(clock.Date).AddDays(1))) return ErrorCode.Fail;
        characters.SaveBirthday(player.Uid, ask.Birthday);
        return ErrorCode.Success;
    }

    protected override void Done(Player player, MSG_CG_SET_BIRTHDAY ask) => player.Send(new SHOW_SPACEINFO { Sex = player.Character.Sex, Birthday = ask.Birthday });
}
