/// <summary>
/// Channel numbers are written out, so reordering the names changes none.
/// </summary>
public enum SDKChannelEnum { NONE = 0, IOS = 1, HW = 2437 }
