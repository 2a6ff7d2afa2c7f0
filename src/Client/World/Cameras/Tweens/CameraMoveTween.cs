/*
 * Reads a camera move from the editor's XML and plays it through the steps of CameraTween. A move
 * has three parts: a first step, a list of steps in the middle and a last step that returns to the
 * fixed pose in the static fields. BeginMove plays one part or all of them, PlayIdleMove repeats
 * them, and both chain the parts by passing the start of the next as the callback of the one
 * before.
 */
using System.Globalization;
using SimpleEasing;

namespace CustomTween;

/// <summary>Plays the moves that the editor of battle maps has written.</summary>
public class CameraMoveTween : CameraTween
{
    public static int ID_CAMERA_DEFAULLT_LOOP = 1;
    public static int ID_CAMERA_BATTLE_START = 2;
    public static int ID_CAMERA_LEFT_NORMAL = 3;
    public static int ID_CAMERA_LEFT_SKILL = 4;
    public static int ID_CAMERA_LEFT_HORI = 5;
    public static int ID_CAMERA_RIGHT_NORMAL = 6;
    public static int ID_CAMERA_RIGHT_SKILL = 7;
    public static int ID_CAMERA_RIGHT_HORI = 8;

    // Where every third part ends.
    public static Vector3 _CameraPos;
    public static Vector3 _CameraRange = new(4.7f, 0, 0);
    public static float _FieldOfView = 35;
    public static float _StopTime;

    /// <summary>Below the data folder.</summary>
    public static string _Outputpath = "/Resources/XML/Client/FightMapEditor/CameraMoveEdt.xml";

    static CameraMoveTween() => Statics.Reset(typeof(CameraMoveTween));

    public void BeginMove(int id, float delayTime, MoveIndex index)
    {
        if (ReadMove(id) is not { } move) return;
        var (first, list, last) = move;
        switch (index)
        {
            case MoveIndex.Part1: Begin(delayTime, first); break;
            case MoveIndex.Part2: BeginAll(list); break;
            // Played alone, the last part waits as long as the delayed first part takes: a delay
            // of .2, a duration of 1 and a rest of .5 make 1.7 seconds. The middle part is not
            // counted.
            case MoveIndex.Part3: BeginLast(first.duration + delayTime + first.stopTime, last); break;
            // Only the first part gets the delay; the last starts with none, and so from wherever
            // the middle part has left the camera.
            case MoveIndex.All: Begin(delayTime, first, () => BeginAll(list, () => BeginLast(0, last))); break;
        }
    }

    /// <summary>Without end, unless there is no second part.</summary>
    public void PlayIdleMove(float delayTime)
    {
        if (ReadMove(ID_CAMERA_DEFAULLT_LOOP) is not { } move) return;
        var (first, list, last) = move;
        Begin(delayTime, first, Middle);

        // The last part leads to the first again, this time without a delay, and the first leads
        // back here.
        void Middle() => BeginAll(list, () => BeginLast(0, last, () => Begin(0, first, Middle)));
    }

    void Begin(float delayTime, CameraMoveEdtInfo step, TweenDone? curTweenDone = null) =>
        Begin(delayTime, step.postion, step.angle, step.fieldOfView, step.duration, step.easeType, step.stopTime, curTweenDone);

    /// <summary>
    /// Only duration and easing come from the text; pose, field of view and rest are the static
    /// fields, read when the part begins.
    /// </summary>
    void BeginLast(float delayTime, CameraMoveEdtInfo last, TweenDone? curTweenDone = null) =>
        Begin(delayTime, _CameraPos, _CameraRange, _FieldOfView, last.duration, last.easeType, _StopTime, curTweenDone);

    // Read anew each time, since the editor may have changed it.
    static (CameraMoveEdtInfo First, List<CameraMoveEdtInfo> List, CameraMoveEdtInfo Last)? ReadMove(int id)
    {
        DataListManager.Inst.Parse(App.DataFolder + _Outputpath, null);
        // All three parts are parsed whichever is to be played. Only the second may be empty; an
        // empty first or third throws.
        if (DataListManager.Inst.GetData("CameraMoveEdt", id) is { } row)
            return (ReadStep(row.GetString("part1")), ReadSteps(row.GetString("part2")), ReadLast(row.GetString("part3")));
        EngineLog.Error($"CameraMoveTween: table CameraMoveEdt has no row {id}");
        return null;
    }

    // A separator in front counts for nothing.
    static List<CameraMoveEdtInfo> ReadSteps(string text) =>
        text == "" ? [] : text.IndexOf(';') <= 0 ? [ReadStep(text.TrimStart(';'))] : [.. Array.ConvertAll(text.Split(';', StringSplitOptions.RemoveEmptyEntries), ReadStep)];

    /// <summary>"position|angle|field of view|duration|easing|rest".</summary>
    static CameraMoveEdtInfo ReadStep(string text)
    {
        // All six fields are required. A text ending in "|35|0.5|1|2" gives a field of view of 35,
        // half a second, easing number 1 and a rest of 2 seconds.
        var parts = text.Split('|');
        var step = ReadLast(text);
        (step.postion, step.angle, step.fieldOfView, step.stopTime) = (VectParse(parts[0]), VectParse(parts[1]), Number(parts[2]), Number(parts[5]));
        return step;
    }

    // Its target is always the same.
    static CameraMoveEdtInfo ReadLast(string text)
    {
        var parts = text.Split('|');
        // The positions are those of a full step, so three fields must stand in front even though
        // they are not read here.
        return new() { duration = Number(parts[3]), easeType = (EasingTypes)int.Parse(parts[4], CultureInfo.InvariantCulture) };
    }

    /// <summary>
    /// The invariant culture keeps "0.5" one half on systems that write a decimal comma.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
