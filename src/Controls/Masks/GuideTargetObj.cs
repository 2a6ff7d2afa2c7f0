/// <summary>Marks an element that guidance may point at.</summary>
public class GuideTargetObj : Script;
