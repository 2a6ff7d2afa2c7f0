/// <summary>The first scene's component: from the start of the program to the title scene.</summary>
[Unbuilt]
public class Launcher : Script;
