/*
 * Watches the Stage each late frame and compares its round and result with what has been told
 * already. A new round, or the first result within it, goes to Tell, which sets the words and the
 * time they stay. The rest of OnLateUpdate moves two values between 0 and 1, one for the scroll
 * and one for the veil, and draws both from them.
 */
using System.Linq;
using Controls;

namespace Today;

/// <summary>Unrolls a scroll when a battle begins and when it is decided, and draws a veil of paper between two battles.</summary>
sealed class Herald : Script
{
    // Seconds.
    const float Unrolling = 0.35f, Veiling = 0.5f, Greeting = 1.9f;
    const float Rolled = 93, LongestStep = 0.1f;

    public Stage Stage = null!;
    public string Place = "";

    RectTransform scroll = null!;
    CanvasGroup words = null!;
    Image veil = null!, seal = null!;
    Label sign = null!, title = null!, note = null!;
    /// <summary>
    /// The veil starts fully drawn, so the first battle is uncovered gradually.
    /// </summary>
    float width, open, thick = 1, until;
    int told;
    bool decided;

    protected override void OnCreate()
    {
        scroll = (RectTransform)Transform.Find("Scroll")!;
        words = Object.Part<CanvasGroup>("Scroll/Words");
        (veil, seal) = (Object.Part<Image>("Veil"), Object.Part<Image>("Scroll/Words/Seal"));
        (sign, title, note) = (Object.Part<Label>("Scroll/Words/Seal/Sign"), Object.Part<Label>("Scroll/Words/Title"), Object.Part<Label>("Scroll/Words/Note"));
        width = scroll.Size.X;
    }

    protected override void OnLateUpdate()
    {
        if (told != Stage.Round)
        {
            (told, decided) = (Stage.Round, false);
            Tell("战", Place, $"第 {told} 战", Greeting);
        }
        else if (!decided && Stage.Result is { } result)
        {
            // Keeps the result from being told again each frame; a new round clears it.
            decided = true;
            var won = result == DungeonResult.Success;
            Tell(won ? "胜" : "败", won ? "大获全胜" : "来日再战", $"用时 {Stage.Clock}" + (won ? $"　尚立 {Stage.Standing.Count()} 人" : ""), float.MaxValue);
            // This must follow Tell, which puts the ordinary seal back.
            seal.Sprite = Resources.Load<SpriteSheet>("UI/Skin")!.Find(won ? "Seal" : "SealInk");
            SoundManager.Inst.PlayCue(won ? "UI_win" : "UI_loss");
        }
        // After a long frame the scroll still opens by at most 0.1 / 0.35, about 29%, instead of
        // jumping.
        var step = MathF.Min(Time.UnscaledDelta, LongestStep);
        // In the last half second of Rest the veil thickens and the scroll closes, even if its
        // words had no end.
        var ends = Stage.Rest < Veiling;
        thick = Math.Clamp(thick + (ends ? step : -step) / Veiling, 0, 1);
        open = Math.Clamp(open + (Time.RealNow < until && !ends ? step : -step) / Unrolling, 0, 1);
        veil.Color = veil.Color.WithAlpha(thick);
        veil.Object.SetActive(thick > 0);
        scroll.Object.SetActive(open > 0);
        // Eases both ends of the movement: a quarter open shows as about 0.16, half as 0.5.
        var soft = open * open * (3 - 2 * open);
        scroll.Size = scroll.Size with { X = float.Lerp(Rolled, width, soft) };
        // The words stay hidden until the scroll is two thirds open; at 0.8 they are at 0.4.
        words.Alpha = Math.Clamp(open * 3 - 2, 0, 1);
    }

    void Tell(string mark, string head, string below, float seconds)
    {
        (sign.Text, title.Text, note.Text, until) = (mark, head, below, Time.RealNow + seconds);
        seal.Sprite = Resources.Load<SpriteSheet>("UI/Skin")!.Find("Seal");
        // Starting from closed makes the scroll unroll again even if an earlier one is still open.
        open = 0;
        SoundManager.Inst.PlayCue("UI_general_manu");
    }
}
