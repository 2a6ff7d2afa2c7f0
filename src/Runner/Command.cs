namespace Runner;

/// <summary>One thing that ./play does. Whoever derives a class from it has added a command; nothing else names it.</summary>
public abstract class Command
{
    /// <summary>For whatever keeps something of its own; its folder goes to <see cref="Setup.UseFolder"/>.</summary>
    protected static readonly (string Form, string Help) DataOption = ("--data FOLDER", "settings, downloads and accounts of a second game on one machine");

    /// <summary>As it is typed: its name in small letters, then what follows it, as in "soak battles [N]".</summary>
    public abstract string Form { get; }
    /// <summary>A line for --help.</summary>
    public abstract string Help { get; }
    /// <summary>The help shows these first.</summary>
    public virtual bool IsForPlayers => false;
    /// <summary>Its own options: ("--seed N", what it does). Without a value it is a switch.</summary>
    public virtual (string Form, string Help)[] Options => [];
    /// <summary>Options of a whole family of commands, which the help shows once.</summary>
    public virtual (string Form, string Help)[] FamilyOptions => [];

    /// <returns>What the program returns: 0 when all is well.</returns>
    /// <exception cref="System.FormatException">Something given can't be used; the text says what.</exception>
    public abstract int Run(Arguments given);
}
