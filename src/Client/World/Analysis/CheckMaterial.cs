/// <summary>Logs the material of every mesh in the scene when A is pressed. For test scenes.</summary>
public class CheckMaterial : Script
{
    [Unbuilt] public void GetObjMaterial() { }
}
