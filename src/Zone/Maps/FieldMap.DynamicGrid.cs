namespace ZoneServerLib;

// Nothing creates the two dynamic grids yet; all of this is harmless without them.
public partial class FieldMap
{
    public bool UseDynamicGrid { get; private set; }

    public virtual void InitDynamicGrid() => UseDynamicGrid = false;

    public void EnableDynamicGrid(bool value) => UseDynamicGrid = value;

    public virtual void UpdateDynamicGrid() { }

    public void SetFieldObjectObstract(FieldObject? fieldObject, bool obstacle) => throw new NotImplementedException();

    public Vec2[]? GetPath_New(Vec2 from, Vec2 to, bool useDynamic) => throw new NotImplementedException();
}
