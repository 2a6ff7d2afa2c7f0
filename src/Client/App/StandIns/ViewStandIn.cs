using Looks;

/// <summary>Holds its camera where the eye stands at first in the current place.</summary>
[Unbuilt]
public class ViewStandIn : Script
{
    protected override void OnLateUpdate()
    {
        var view = Landscape.Current.OrNull()?.Transform.Find("View");
        if (view != null) (Transform.Position, Transform.Rotation) = (view.Position, view.Rotation);
    }
}
