/// <summary>The fixed colours of glows, life bars and soul rings.</summary>
public static class COLOR
{
    public static readonly Color WHITE_COLOR = Of(255, 255, 255, 255);
    public static readonly Color HIT_COLOR = Of(255, 105, 105, 255);
    public static readonly Color SOULRING_WHITE = Of(255, 255, 255, 255);
    public static readonly Color SOULRING_YELLOW = Of(131, 108, 34, 150);
    public static readonly Color SOULRING_PURPLE = Of(76, 30, 255, 120);
    public static readonly Color SOULRING_RED = Of(253, 47, 94, 90);
    public static readonly Color PLAYER_HP_COLOR = Of(151, 210, 192, 255);
    public static readonly Color MONSTER_HP_COLOR = Of(255, 135, 46, 255);
    public static readonly Color PARTNER_HP_COLOR = Of(109, 158, 232, 255);

    /// <summary>
    /// Scales each channel from the range 0 to 255 down to 0 to 1: an alpha of 150 becomes about
    /// 0.59. The parameters are floats so that the division keeps its fraction; whole numbers would
    /// give 0 for everything below 255.
    /// </summary>
    static Color Of(float red, float green, float blue, float alpha) => new(red / 255, green / 255, blue / 255, alpha / 255);
}
