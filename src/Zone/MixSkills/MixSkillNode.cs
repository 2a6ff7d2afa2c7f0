namespace ZoneServerLib;

/// <summary>A job that must strike next. A leaf holds the buff that the whole path earns.</summary>
public class MixSkillNode
{
    public MixSkillNode? Parent { get; set; }
    public MixSkillNode? Left { get; set; }
    public MixSkillNode? Right { get; set; }

    /// <summary>The job.</summary>
    public int Value { get; set; }

    /// <summary>0 for none.</summary>
    public int BuffId { get; set; }

    /// <summary>Lit: somebody of that job has struck.</summary>
    public bool Enabled { get; set; }

    public MixSkillNode(MixSkillNode? parent, int min_value, int max_value)
    {
        Parent = parent;
        SetValue(min_value, max_value);
    }

    public void SetValue(int min_value, int max_value) => Value = BaseApi.Random.Next(min_value, max_value);

    public void SetLeft(MixSkillNode? node) => Left = node;

    public void SetRight(MixSkillNode? node) => Right = node;

    public void SetBuffId(int buffId) => BuffId = buffId;

    public void SetEnabled(bool enabled) => Enabled = enabled;

    public bool IsLeaf() => Left == null && Right == null;
}
