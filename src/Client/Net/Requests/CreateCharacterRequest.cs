/*
 * Splits one text into the parts of a new character and hands them to NET.GAME_REQ.
 */
using System.Globalization;

namespace NetWork;

static class CreateCharacterRequest
{
    /// <param name="param">Name, job and sex, joined by |.</param>
    public static void Send(object? param)
    {
        // Further parts are ignored: "Ann|2|1|x" gives Ann, job 2 and sex 1, while "Ann|2" ends
        // here.
        if (param?.ToString()?.Split('|') is not [var name, var job, var sex, ..]) return;
        if (!int.TryParse(job, CultureInfo.InvariantCulture, out var jobId) || !int.TryParse(sex, CultureInfo.InvariantCulture, out var sexId)) return;
        NET.GAME_REQ.ReqCreateCharacter(name, jobId, sexId, 1);
    }
}
