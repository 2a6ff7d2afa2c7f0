namespace CommonUtility.Jps;

/// <summary>A cell that a search has reached.</summary>
public class SearchNode(int id)
{
    public int Id { get; } = id;

    /// <summary><see cref="G"/> plus the estimate to the goal, as it was when the node was made.</summary>
    public int F { get; private set; } = Constants.INF;

    /// <summary>Cost of the best way known from the start.</summary>
    public int G { get; private set; } = Constants.INF;

    public SearchNode? Parent { get; private set; }

    public void SetF(int f) => F = f;
    public void SetG(int g) => G = g;
    public void SetParent(SearchNode? parent) => Parent = parent;

    /// <summary>1 for the node to be taken first. Never 0, so it must not be handed to a library sort.</summary>
    public int CompareTo(SearchNode other) => F != other.F ? (F > other.F ? -1 : 1) : G < other.G ? 1 : -1;
}
