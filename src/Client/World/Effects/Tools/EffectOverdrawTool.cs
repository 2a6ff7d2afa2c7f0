/*
 * Draws a panel with the highest and the average overdraw that the shared OverdrawMeter gathers,
 * coloured against two limits. Enabling the tool starts the measuring and clears the old numbers,
 * and disabling stops it; in between the meter samples by itself and the panel just reads it. The
 * mode button changes the view of this object's own camera and has no part in the numbers.
 */
using System.Globalization;

namespace EffectProfiler;

/// <summary>Shows how often the pixels of this view are painted over.</summary>
public class EffectOverdrawTool : Script
{
    const float MostAtOnce = 1, MostOnAverage = .3f;

    public bool isOverdrawMode;

    OverdrawMeter meter = null!;

    protected override void OnEnable()
    {
        meter = OverdrawMeter.Inst;
        meter.StartMeasuring();
        Reset();
    }

    protected override void OnDisable()
    {
        if (meter != null) meter.StopMeasuring();
    }

    protected override void OnTool(ToolPanel panel)
    {
        (panel.FontSize, panel.Color) = (26, Color.White);
        panel.BeginRow();
        panel.BeginColumn();
        panel.Label("  使用1920x1080分辨率进行测试：");
        panel.Label("  最大Overdraw填充数：" + Judge(meter.MaxOverdraw, MostAtOnce, "(建议最大值小于1.0)"));
        panel.FlexibleSpace();
        panel.Label("  平均Overdraw填充数：" + Judge(meter.AccumulatedAverageOverdraw, MostOnAverage, "(建议平均值小于0.3)"));
        panel.Space(20);
        panel.BeginRow();
        if (panel.Button("重置", 200, 50)) Reset();
        if (panel.Button("Overdraw模式", 200, 50)) SwitchMode();
        panel.End();
        panel.End();
        panel.End();
    }

    void Reset()
    {
        meter.ResetSampling();
        meter.ResetExtremes();
    }

    void SwitchMode()
    {
        isOverdrawMode = !isOverdrawMode;
        // Null gives the camera its usual shaders back.
        Object.Get<Camera>()!.Replacement = isOverdrawMode ? Shader.Find("EffectProfiler/OverDraw") : null;
        if (Object.Get<Bloom>() is { } bloom) bloom.Enabled = !isOverdrawMode;
    }

    static string Judge(float value, float most, string tip)
    {
        var text = value.ToString("0.000", CultureInfo.InvariantCulture);
        // The unrounded value is compared, so .3004 against .3 is red though it reads 0.300; a
        // value equal to the limit stays green.
        return value > most ? $"<color=#FF0000>{text}</color>{tip}" : $"<color=#00FF00>{text}</color>";
    }
}
