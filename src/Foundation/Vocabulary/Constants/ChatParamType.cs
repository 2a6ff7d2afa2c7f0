/*
 * Fixes the texts that mark team invitations and challenge requests in chat.
 */
namespace EnumerateUtility.Chat;

public static class ChatParamType
{
    public const string INVITE_TEAM_BATTLE = "InviteTeamBattle";
    public const string CHALLENGE_REQUEST = "ChallengeRequest";
}
