/// <summary>The order in which a frame's picture is made, for <see cref="RunOrderAttribute"/>.</summary>
/// <remarks>Whoever isn't named here takes his step at 0, as do those who lead the cameras.</remarks>
static class PictureOrder
{
    /// <summary>The battle's camera goes back to where it is led.</summary>
    public const int Unframed = -500;
    /// <summary>Fighters step aside for each other, before a camera follows them.</summary>
    public const int Crowd = -100;
    /// <summary>A test scene begins, after the cameras, which start with none in use.</summary>
    public const int TestScene = 1;
    /// <summary>What shakes a camera or holds its heading comes on top of who leads it.</summary>
    public const int Shaken = 100;
    /// <summary>The battle's camera makes room for all who fight.</summary>
    public const int Framed = 500;
    /// <summary>Victors look into the camera, wherever that has put it.</summary>
    public const int LastPicture = 501;
    /// <summary>Souls stand behind the party, as the camera sees it.</summary>
    public const int Souls = 600;
    /// <summary>Names, bars and numbers follow whoever bears them on the screen; earlier they would lag behind.</summary>
    public const int Titles = 1000;
    /// <summary>Names that have found their place make room for each other and for the town's signs.</summary>
    public const int Names = 1001;
    /// <summary>Numbers make room for each other, and take their seals along.</summary>
    public const int Numbers = 1001;
}
