namespace ZoneServerLib;

/// <summary>The marks that a fighter bears.</summary>
public class MarkManager
{
    readonly FieldObject owner;

    public MarkManager(FieldObject owner) => this.owner = owner;

    /// <param name="field">Who gives the mark.</param>
    public void AddMark(FieldObject field, int id, int count) => throw new NotImplementedException();

    public Mark? GetMark(int id) => throw new NotImplementedException();

    public void RemoveMark(int id) => throw new NotImplementedException();

    public void ReduceMarkCount(int markId, int num) => throw new NotImplementedException();

    public void BroadcastMark(Mark? mark) => throw new NotImplementedException();

    public void Update(float dt) => throw new NotImplementedException();
}
