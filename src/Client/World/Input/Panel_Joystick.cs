/// <summary>Shows at half opacity that the stick can be used.</summary>
[Unbuilt]
public class Panel_Joystick : IPanel;
