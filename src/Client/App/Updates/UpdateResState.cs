/// <summary>How far the update is, as told with "SET_UPDATE_RES_STATE".</summary>
public enum UpdateResState
{
    WAITING = 0,
    CHECKING_RES = 1,
    DOWNLOADING_RES = 2,
    DECOMRESSING_RES = 3,
    UPDATE_SERVER_LIST = 4,
    PRELOAD_RES = 5,
}
