/// <summary>The picture server's answer to an upload.</summary>
public class HttpPostGetJson
{
    public int code { get; set; }
    public string? message { get; set; }
}
