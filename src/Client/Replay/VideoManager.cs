using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>Plays kept battles: their messages reach the client as if the server sent them just now.</summary>
public class VideoManager : Singleton<VideoManager>
{
    /// <summary>Plays a battle by its name on the server. One that isn't here yet is fetched instead: ask again when it has come.</summary>
    [Unbuilt] public void ReadVideoFile(string fileName, int videoType) { }

    /// <summary>Plays a file of this device.</summary>
    [Unbuilt] public void ReadVideoFile(string path) { }

    /// <summary>For developers.</summary>
    [Unbuilt] public void LoadLocalVideo(string localVideoFilePath) { }

    /// <summary>Plays the current battle from its start.</summary>
    [Unbuilt] public void Replay() { }

    [Unbuilt] public void StartLoadingVideoMap(MSG_GC_ENTER_ZONE enterZoneMsg) { }

    /// <summary>Gives the player their own record back after the battle's map.</summary>
    [Unbuilt] public void RecoveryCurrentActorInfo() { }

    [Unbuilt] public void StopVideo() { }

    /// <summary>From the moment a file is opened.</summary>
    [Unbuilt] public bool IsPlayVideo() => false;

    /// <summary>A file is open whose map hasn't begun to load.</summary>
    [Unbuilt] public bool IsWaitingForMap() => false;

    /// <returns>-1 before the battle's map loads.</returns>
    [Unbuilt] public int GetAttackerUid() => -1;

    /// <returns>-1 before the battle's map loads.</returns>
    [Unbuilt] public int GetDefenderUid() => -1;

    /// <summary>Whose view is shown.</summary>
    [Unbuilt] public int GetHomeUid() => -1;

    public int GetPlaySpeed() => 1;

    /// <summary>Fetches one battle, after those asked for before it.</summary>
    [Unbuilt] public void DownloadVideo(string fileName, int videoType) => EventManager.Dispatch(EventConst.DOWNLOAD_VIDEO_FINISH, fileName);

    /// <returns>0 to 1.</returns>
    [Unbuilt] public float GetDownloadProcess() => 0;

    [Unbuilt] public string GetDownloadFileName() => "";
}
