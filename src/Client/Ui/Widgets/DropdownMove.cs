/// <summary>Unfolds a list and folds it up again. It goes on while the game's time stands still.</summary>
class DropdownMove
{
    Tween? stretch, tween;

    public void Open(SceneObject panel, Action done)
    {
        panel.Transform.LocalScale = new Vector3(1, 0, 1);
        Begin(panel, panel.Transform.ScaleYTo(1, 0.2f), 1, 0.2f, Ease.OutSine, done);
    }

    public void Close(SceneObject panel, Action done) => Begin(panel, panel.Transform.ScaleYTo(0.3f, 0.2f), 0, 0.15f, Ease.InQuad, done);

    /// <summary>The list has its full size again.</summary>
    /// <returns>False when nothing moved.</returns>
    public bool End(SceneObject panel)
    {
        if (tween == null) return false;
        stretch!.Kill();
        tween.Kill();
        (stretch, tween) = (null, null);
        panel.Transform.LocalScale = Vector3.One;
        return true;
    }

    // The fade says when it is over; a list without a picture has only the other one.
    void Begin(SceneObject panel, Tween scale, float alpha, float length, Ease ease, Action done)
    {
        stretch = scale.Unscaled();
        var image = panel.Get<Image>();
        tween = image == null ? stretch : image.FadeTo(alpha, length).Eased(ease).Unscaled();
        tween.OnComplete(() =>
        {
            End(panel);
            done();
        });
    }
}
