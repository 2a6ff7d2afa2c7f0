/*
 * Hands a change of the worship data to CampWorshipManager as a whole message.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CampWorshipShowUpdateResponder
{
    public static void OnCampWorshipShowUpdate(MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE msg) => CampWorshipManager.UpdateCampWorshipShowData(msg);
}
