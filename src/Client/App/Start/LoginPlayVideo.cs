/// <summary>The film behind the login: one once, then another over and over.</summary>
public class LoginPlayVideo : Script
{
    public string video1Path = "";
    public string video2Path = "";
    public FilmPlayer? movieControl;

    [Unbuilt] public void PlayVideo() { }
}
