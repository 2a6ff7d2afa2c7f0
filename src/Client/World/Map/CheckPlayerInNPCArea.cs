/// <summary>As <see cref="CheckPlayerInArea"/>, before somebody to talk to.</summary>
public class CheckPlayerInNPCArea : PlayerArea
{
    public int cameraStateId;

    protected override int State => cameraStateId;
}
