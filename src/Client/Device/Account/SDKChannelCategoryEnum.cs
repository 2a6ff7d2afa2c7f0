/// <summary>
/// SDKUtil casts parsed numbers to these and derives an abbreviation from them.
/// </summary>
public enum SDKChannelCategoryEnum { COMMON = 0, HF = 1, YH = 2, YYB = 3, HUAWEI = 4, DRUS_AD = 100, SG_AD = 101 }
