using System.Linq;

/// <summary>An image that goes through the drawings of a row of "DynamicEmoticon".</summary>
public abstract class BaseEmoticon : Script
{
    protected DataList? emoData;
    protected Image? emoticon;
    protected Sequence? seq;

    /// <summary>Where the image lies below this object.</summary>
    protected abstract string ImagePath { get; }

    protected override void OnCreate()
    {
        emoData = DataListManager.Inst.GetDataList("DynamicEmoticon");
        emoticon = Transform.Find(ImagePath).OrNull()?.Object.Get<Image>();
    }

    /// <returns>Seconds after which a finite play may be hidden; 0 if there is no such row.</returns>
    protected float PlayRow(string name, bool infiniteLoop, string atlas, Func<Data, string> sprites)
    {
        if (emoticon == null) return 0;
        if (infiniteLoop) emoticon.Color = emoticon.Color.WithAlpha(1);
        if (emoData?.Get(name) is not { } row)
        {
            EngineLog.Error($"DynamicEmoticon has no row {name}");
            return 0;
        }
        int loop = row.GetInt("loop"), total = row.GetInt("total");
        var time = row.GetFloat("per_time");
        string stem = sprites(row), queue = row.GetString("queue");
        var frames = queue != "" ? queue.Split(',') : [.. Enumerable.Range(1, Math.Max(0, total)).Select(static i => $"{i}")];

        seq?.Kill();
        seq = new Sequence(emoticon);
        Show(frames.Length > 0 ? frames[0] : "1");
        // The first drawing is set again by its own step, so in the first pass it stays twice as long.
        foreach (var frame in frames) seq.Append(emoticon.FadeTo(1, time).OnComplete(() => Show(frame)));
        seq.Repeat(infiniteLoop ? -1 : loop);
        return loop * time * frames.Length + .2f;

        void Show(string frame) => UI.UpdateSpriteImage(emoticon, atlas, stem + frame);
    }
}
