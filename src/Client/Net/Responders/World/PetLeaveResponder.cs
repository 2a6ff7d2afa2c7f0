using Message.Gate.Protocol.GateC;

namespace NetWork;

static class PetLeaveResponder
{
    [Unbuilt] public static void OnPetLeave(MSG_ZGC_PET_LEAVE msg) { }
}
