/// <summary>The film behind the login: one once, then another over and over.</summary>
public class LoginPlayVideo : Script
{
    public string video1Path = "";
    public string video2Path = "";
    public FilmPlayer? movieControl;

    public void PlayVideo()
    {
        if (movieControl == null) return;
        movieControl.Volume = SettingConfig.BGMOn ? SettingConfig.BGMValue : 0;
        // In place of what was cut short.
        movieControl.SetFile(video1Path, FilmQueue.New);
        movieControl.Play();
        movieControl.SetFile(video2Path, FilmQueue.AppendRepeatedly);
        movieControl.Play();
    }
}
