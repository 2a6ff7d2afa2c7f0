/*
 * Hands the message's worships to CampWorshipManager as its show data.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CampWorshipShowResponder
{
    public static void OnCampWorshipShow(MSG_ZGC_CAMP_WORSHIP_SHOW msg) => CampWorshipManager.SetCampWorshipShowData(msg.Worships);
}
