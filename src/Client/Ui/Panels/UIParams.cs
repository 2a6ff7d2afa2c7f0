/// <summary>The request to open a panel.</summary>
public class UIParams
{
    public string name = "";
    public object? param;

    public UIParams() { }
    public UIParams(string name, object? param) => (this.name, this.param) = (name, param);
}
