namespace NetWork;

static class MapLoadingDoneRequest
{
    [Unbuilt] public static void Send(int mapId, int channel) { }
}
