/// <summary>The name is the end of the names of localised files, pictures and columns.</summary>
public enum LocalizationType
{
    NONE = -1,
    CN = 1,
    HK = 2,
    EN = 3,
}
