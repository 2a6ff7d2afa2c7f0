using Platform.Core;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.Basics;

/// <summary>Lights up in one colour after the other; everything it needs comes from its template.</summary>
public sealed class Lantern : Script
{
    public Image? Light;
    public Label? Count;
    public Color[] Colors = [];
    int lit;

    public void Next()
    {
        Light!.Color = Colors[lit++ % Colors.Length];
        Count!.Text = $"{lit}";
    }
}
