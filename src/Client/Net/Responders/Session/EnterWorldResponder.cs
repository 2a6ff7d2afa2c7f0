using Google.Protobuf;

namespace NetWork;

static class EnterWorldResponder
{
    /// <summary>Takes the stream itself: the scripts get the raw body.</summary>
    [Unbuilt] public static bool OnEnterWorld(CodedInputStream stream) => true;
}
