using Message.Gate.Protocol.GateC;

namespace NetWork;

static class RecallPetResponder
{
    /// <summary>For whoever wants it: the message belongs to the scripts.</summary>
    public static void OnRecRecallPet(MSG_ZGC_RECALL_PET msg) =>
        EngineLog.Info($"[OnRecRecallPet] {(msg.Result == (int)ErrorCode.Success ? "success" : "failure")} petId:{msg.PetId}");
}
