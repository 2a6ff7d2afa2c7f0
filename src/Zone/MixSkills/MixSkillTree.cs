namespace ZoneServerLib;

/// <summary>The jobs that lead to a combined skill: one path from the root to a leaf has to be lit.</summary>
public class MixSkillTree
{
    readonly int maxDepth;
    readonly Queue<int> buffQueue;

    public int MinValue { get; }
    public int MaxValue { get; }

    /// <summary>Always 0; ask <see cref="GetNodeDepth"/>.</summary>
    public int Depth { get; }
    public MixSkillNode Root { get; }

    /// <summary>Each node before its children, left before right.</summary>
    public List<MixSkillNode> ToList { get; } = new(8);

    public MixSkillTree(int min_value, int max_value, int max_depth, List<int> buffList)
    {
        MinValue = min_value;
        MaxValue = max_value;
        maxDepth = max_depth;
        buffQueue = new(buffList);
        Root = new(null, min_value, max_value);
        BuildTree(Root);
        BindBuff(Root);
        TreeToList(Root);
    }

    public void BuildTree(MixSkillNode parent)
    {
        if (GetNodeDepth(parent) >= maxDepth) return;
        parent.Left = new(parent, MinValue, MaxValue);
        parent.Right = new(parent, MinValue, MaxValue);
        while (parent.Right.Value == parent.Left.Value && MinValue < MaxValue)
            parent.Right.SetValue(MinValue, MaxValue);
        BuildTree(parent.Left);
        BuildTree(parent.Right);
    }

    /// <summary>Gives the leaves their buffs from left to right, as far as there are any.</summary>
    public void BindBuff(MixSkillNode? node)
    {
        if (node == null) return;
        if (node.IsLeaf() && buffQueue.TryDequeue(out var buffId)) node.BuffId = buffId;
        BindBuff(node.Left);
        BindBuff(node.Right);
    }

    public void TreeToList(MixSkillNode? node)
    {
        if (node == null) return;
        ToList.Add(node);
        TreeToList(node.Left);
        TreeToList(node.Right);
    }

    /// <summary>Lights the next node on the lit path, if it has that value. Of two children only one can be lit.</summary>
    public MixSkillNode? EnbaleNodeByValue(MixSkillNode? node, int value)
    {
        if (node == null) return null;
        if (node.Enabled) return EnbaleNodeByValue(node.Left, value) ?? EnbaleNodeByValue(node.Right, value);
        if (node.Value != value || GetBrotherNode(node) is { Enabled: true }) return null;
        node.Enabled = true;
        return node;
    }

    /// <returns>The leaf at the end of the lit path.</returns>
    public MixSkillNode? CheckEnbaledLeaf(MixSkillNode? node) =>
        node is not { Enabled: true } ? null
        : node.IsLeaf() ? node
        : CheckEnbaledLeaf(node.Left) ?? CheckEnbaledLeaf(node.Right);

    /// <summary>1 for the root.</summary>
    public int GetNodeDepth(MixSkillNode? node) => node == null ? 0 : GetNodeDepth(node.Parent) + 1;

    public MixSkillNode? GetBrotherNode(MixSkillNode node) =>
        node.Parent is { } parent ? parent.Left == node ? parent.Right : parent.Left : null;
}
