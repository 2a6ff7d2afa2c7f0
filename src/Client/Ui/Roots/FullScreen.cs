/// <summary>Marks an element that fills the screen.</summary>
public class FullScreen : Script;
